import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

type Props = Omit<TextInputProps, "style"> & {
  placeholder: string;
  style?: StyleProp<TextStyle>;
};

/** In React Native 0.86 an iPhone's number pad has a key to submit with only where that key has a name. */
export const submitKey = ({ onSubmitEditing }: TextInputProps) =>
  onSubmitEditing ? "done" : undefined;

/** A text field. Its owner keeps the text. */
export const Input = ({ placeholder, value = "", style, ...rest }: Props) => (
  <TextInput
    aria-label={placeholder}
    placeholderTextColor={themeColors.textGray2}
    returnKeyType={submitKey(rest)}
    {...rest}
    placeholder={placeholder}
    value={value}
    style={[styles.input, style]}
  />
);

const styles = StyleSheet.create({
  input: {
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: themeColors.textInputBorderDefault,
    borderRadius: 6,
    backgroundColor: themeColors.textInputBg,
    color: themeColors.textBlack,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
  },
});
