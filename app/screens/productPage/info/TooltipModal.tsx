/*
 * Puts its children in a white box on a dialog that keeps no state of its own: closing only
 * reports false to the parent, and the box goes once the parent passes that back as `visibility`.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { BareDialog } from "../../../components/overlays/Dialog";
import { themeColors } from "../../../theme/palette";

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  children: ReactNode;
};

/** A short explanation over the page. */
export const TooltipModal = ({ visibility, onChangeVisibility, children }: Props) => (
  <BareDialog visible={visibility} onClose={() => onChangeVisibility(false)} style={styles.box}>
    {children}
  </BareDialog>
);

const styles = StyleSheet.create({
  box: {
    width: "85%",
    gap: 14,
    padding: 22,
    borderRadius: 10,
    backgroundColor: themeColors.white,
  },
});
