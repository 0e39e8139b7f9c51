/*
 * Maps a mode and a text onto ButtonHighlight, with fixed colours for the held look. The outlined
 * styles are the base of both modes, and the filled ones only lie over them, so a change to the
 * base shows in both. An empty `buttonText` draws nothing, as ButtonHighlight then returns null.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { ButtonHighlight } from "./ButtonHighlight";

type Props = {
  buttonText: string;
  mode?: "outlined" | "filled";
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the text, not to the box, which takes `containerStyle`.
   */
  buttonStyle?: StyleProp<TextStyle>;
};

/** The button of forms and lists, alike in all brands. */
export function ListButton({
  buttonText,
  mode = "outlined",
  onPress,
  disabled = false,
  containerStyle,
  buttonStyle,
}: Props) {
  // Fading stands after `containerStyle` in the list below, so a disabled button has 0.3 whatever
  // opacity the caller or ButtonHighlight sets.
  const isFilled = mode === "filled";
  return (
    <ButtonHighlight
      label={buttonText}
      onPress={onPress}
      disabled={disabled}
      style={[
        listButtonStyles.buttonContainerOutlined,
        isFilled && listButtonStyles.buttonContainerFilled,
        containerStyle,
        disabled && { opacity: 0.3 },
      ]}
      textStyle={[
        listButtonStyles.buttonOutlined,
        isFilled && listButtonStyles.buttonFilled,
        buttonStyle,
      ]}
      underlayColor={themeColors.textBlack3}
      underlayTextColor={themeColors.textWhite}
    />
  );
}

const listButtonStyles = StyleSheet.create({
  buttonContainerOutlined: {
    minWidth: 100,
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: themeColors.black,
  },
  buttonContainerFilled: { backgroundColor: themeColors.black, overflow: "hidden" },
  buttonOutlined: {
    color: themeColors.textBlack,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 14,
    textAlign: "center",
    textTransform: "uppercase",
  },
  buttonFilled: { color: themeColors.textWhite },
});
