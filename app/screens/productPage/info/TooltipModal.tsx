import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Overlay } from "../../../components/overlays/Overlay";
import { themeColors } from "../../../theme/palette";

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  children: ReactNode;
};

/** A short explanation over the page. */
export const TooltipModal = ({ visibility, onChangeVisibility, children }: Props) => (
  <Overlay visible={visibility} onClose={() => onChangeVisibility(false)}>
    <View role="dialog" aria-modal style={styles.box}>
      {children}
    </View>
  </Overlay>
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
