import type { ComponentProps } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { themeColors } from "../../theme/palette";
import { Gradient } from "../media/Gradient";
import { Label } from "../texts/Label";

type Look = {
  backgroundColor?: ComponentProps<typeof Gradient>["colors"];
  angle?: number;
  textColor?: string;
};

type Props = {
  text: string;
  look?: Look;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
};

/** A brand's colours for a label, from its table of them. */
export const labelLook = (looks: Record<string, Look | undefined>, text: string) =>
  looks[text.toLowerCase().replaceAll(" ", "")];

/** A product's label, as cards and the product's page lay it on a picture. */
export const LabelBadge = ({ text, look, style, textStyle }: Props) => (
  <Gradient
    colors={look?.backgroundColor ?? themeColors.black}
    angle={look?.angle || 106}
    style={style}
  >
    <Label style={[textStyle, { color: look?.textColor ?? themeColors.white }]}>{text}</Label>
  </Gradient>
);
