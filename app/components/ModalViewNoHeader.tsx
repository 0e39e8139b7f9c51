/*
 * Puts content in a `BottomSheet` without title or close icon, and turns the sheet's request to
 * close into `onChangeVisibility(false)`.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { BottomSheet } from "./Sheet";

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  /**
   * Goes to the sheet itself, while `contentContainer` styles the view inside it.
   */
  modalViewStyle?: StyleProp<ViewStyle>;
  contentContainer?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * With no header passed on, the sheet falls back to its bare grip for dragging.
 */
export const ModalViewNoHeader = ({
  visibility,
  onChangeVisibility,
  modalViewStyle,
  contentContainer,
  children,
}: Props) => (
  <BottomSheet
    visible={visibility}
    onClose={() => onChangeVisibility(false)}
    style={modalViewStyle}
  >
    <View style={[styles.content, contentContainer]}>{children}</View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  content: { flexShrink: 1, paddingBottom: 15 },
});
