import { type StyleProp, Text, type TextStyle } from "react-native";
import { themeColors } from "../../../theme/palette";

type Props = { value: string; placeholder: string; style: StyleProp<TextStyle> };

/** Looks like a field, but what is in it is changed by a dialog. */
export const ReadOnlyBox = ({ value, placeholder, style }: Props) => (
  <Text style={[style, !value && { color: themeColors.textGray2 }]}>{value || placeholder}</Text>
);
