/*
 * Turns two required colours into styles for ButtonHighlight, which does the drawing and the
 * pressing. The fixed corners and both colours stand after the caller's styles, so those can't
 * change them. The label goes through in `rest`, and without one nothing is drawn here either.
 */
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from "react-native";
import { themeColors } from "../../theme/palette";
import { ButtonHighlight } from "./ButtonHighlight";

type Props = {
  label?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  buttonColor: ColorValue;
  buttonTextColor: ColorValue;
  underlayColor?: ColorValue;
  underlayTextColor?: ColorValue;
  onPress?: () => void;
};

export const ButtonTLM = ({
  buttonStyle,
  textStyle,
  buttonColor,
  buttonTextColor,
  underlayColor = themeColors.tlm_light_blue,
  underlayTextColor = themeColors.tlm_navy_blue,
  ...rest
}: Props) => (
  <ButtonHighlight
    {...rest}
    style={[buttonStyle, { borderRadius: 5, backgroundColor: buttonColor }]}
    textStyle={[textStyle, { color: buttonTextColor }]}
    underlayColor={underlayColor}
    underlayTextColor={underlayTextColor}
  />
);
