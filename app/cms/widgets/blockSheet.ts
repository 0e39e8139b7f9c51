import type { StyleProp, TextStyle, ViewStyle } from "react-native";

/** The styles that a kind of block reads: those of its boxes and those of its texts. A sheet may lack any. */
export type BlockSheet<Boxes extends string, Texts extends string> = {
  readonly [Key in Boxes]?: StyleProp<ViewStyle>;
} & { readonly [Key in Texts]?: StyleProp<TextStyle> };
