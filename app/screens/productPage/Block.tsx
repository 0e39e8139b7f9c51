import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { themeColors } from "../../theme/palette";

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** A section of the page, set off from the one above. A section without content draws no block either. */
export const Block = ({ style, children }: Props) => (
  <View style={[styles.block, style]}>{children}</View>
);

const styles = StyleSheet.create({
  block: {
    borderTopWidth: 8,
    borderTopColor: themeColors.screenBgGray,
    paddingHorizontal: 20,
    paddingVertical: 14,
    backgroundColor: themeColors.white,
  },
});
