import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { themeColors } from "../../../theme/palette";

/** The styles that a kind of block reads: those of its boxes and those of its texts. A sheet may lack any. */
export type BlockSheet<Boxes extends string, Texts extends string> = {
  readonly [Key in Boxes]?: StyleProp<ViewStyle>;
} & { readonly [Key in Texts]?: StyleProp<TextStyle> };

/** A text's face, size, line height and colour, for the sheets of blocks. */
export const face = (
  fontFamily: string,
  fontSize: number,
  lineHeight: number,
  color = themeColors.textBlack3,
) => ({
  fontFamily,
  fontSize,
  lineHeight,
  color,
});
