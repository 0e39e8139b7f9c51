import { type StyleProp, StyleSheet, type TextInputProps, type ViewStyle } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";
import { LoginTextInput } from "../inputs/LoginTextInput";

type Props = Omit<TextInputProps, "style"> & {
  label: string;
  error?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Any but the empty one shows the error without a star. */
  type?: string;
  textColor?: string;
  /** Of the placeholder. */
  labelColor?: string;
  /** Shows the mark after the label: `mandatoryLabel`, or a star. */
  isMandatory?: boolean;
  mandatoryLabel?: string;
  /** The mark is a word, and keeps its distance. */
  isOptional?: boolean;
  /** "mailbox" stays white although it can't be edited. */
  usage?: "mailbox" | "";
};

/** The field of the account's forms: details, cards and addresses. */
export function ProfileTextInput({
  type,
  textColor,
  labelColor = themeColors.textGray2,
  isMandatory,
  mandatoryLabel,
  isOptional,
  usage,
  ...rest
}: Props) {
  const mark = `${isOptional ? " " : ""}${mandatoryLabel || UIStrings.STAR}`;
  return (
    <LoginTextInput
      {...rest}
      placeholderTextColor={labelColor}
      labelStyle={profileInputStyles.inputLabel}
      labelColor={themeColors.textInputBorderError}
      mark={isMandatory ? { text: mark, color: themeColors.textOrange } : undefined}
      isPlainError={Boolean(type)}
      boxStyle={profileInputStyles.textInput}
      lockedStyle={usage === "mailbox" && profileInputStyles.mailbox}
      textStyle={textColor ? { color: textColor } : undefined}
    />
  );
}

const profileInputStyles = StyleSheet.create({
  inputLabel: { color: themeColors.textBlack },
  textInput: { borderColor: themeColors.textInputBorderDefault },
  mailbox: { backgroundColor: themeColors.textInputBg },
});
