import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { IconButton } from "../buttons/IconButton";
import { Overlay } from "./Overlay";

type Props = {
  visible: boolean;
  onClose: () => void;
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** A press beside it leaves it open. */
  isInsistent?: boolean;
  dim?: number;
  children: ReactNode;
};

/** A box in the middle of the screen, whose look and content are its owner's. `title` is only told to screen readers. */
export const BareDialog = ({ title, style, children, ...overlay }: Props) => (
  <Overlay {...overlay}>
    <View role="dialog" aria-label={title} aria-modal style={style}>
      {children}
    </View>
  </Overlay>
);

/** The same under a title and a cross, for a question or a short notice. */
export const Dialog = ({ style, children, ...dialog }: Props) => (
  <BareDialog {...dialog} style={[styles.box, style]}>
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {dialog.title}
      </Text>
      <IconButton icon="IC_CROSS" label="Close" onPress={dialog.onClose} />
    </View>
    {children}
  </BareDialog>
);

const styles = StyleSheet.create({
  box: {
    width: "85%",
    maxHeight: "80%",
    paddingBottom: 20,
    borderRadius: 10,
    backgroundColor: themeColors.white,
  },
  header: { flexDirection: "row", alignItems: "center", paddingStart: 20, paddingTop: 4 },
  title: {
    flex: 1,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 18,
    color: themeColors.textBlack,
  },
});
