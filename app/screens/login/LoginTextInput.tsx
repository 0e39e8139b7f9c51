/*
 * Provides a labelled text field with an optional prefix, hint and error, and a variant for mobile
 * numbers. Other props go through to the native input, while focus is tracked here to colour the
 * label and the box. The error text may contain links, which FieldError cuts out and draws.
 */
import { useState } from "react";
import { StyleSheet, Text, TextInput, type TextInputProps, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

/**
 * The style prop is left out because the look is decided here.
 */
type Props = Omit<TextInputProps, "style"> & {
  /**
   * A star at the end is shown but removed from the spoken name: "Name*" is read as "Name".
   */
  label: string;
  /** Parts in braces are links. */
  error?: string;
  /**
   * Shared by all links in the error text; it is not told which one was pressed.
   */
  onErrorLinkPress?: () => void;
  /** A hint below the field. */
  description?: string;
  /** Stands before the text. */
  prefix?: string;
};

/** The field of the sign-in and of the forms about the shopper. */
export function LoginTextInput({
  label,
  error,
  onErrorLinkPress,
  description,
  prefix,
  editable = true,
  onFocus,
  onBlur,
  ...rest
}: Props) {
  // The label changes colour only if value is filled as well, so a field used without value keeps
  // the plain label.
  const [isFocused, setFocused] = useState(false);
  // Later styles in the box win, so the disabled look covers the focused one, and an error
  // thickens the bottom edge whatever the rest. The disabled look follows editable; readOnly
  // merely passes through to the input.
  return (
    <View style={styles.container}>
      <Text style={[styles.label, isFocused && rest.value ? styles.labelFocused : null]}>
        {label}
      </Text>
      <View
        style={[
          styles.box,
          isFocused && !error && styles.focused,
          !editable && styles.disabled,
          Boolean(error) && styles.wrong,
        ]}
      >
        {prefix && <Text style={[styles.text, styles.prefix]}>{prefix}</Text>}
        <TextInput
          aria-label={label.replace(/ ?\*$/, "")}
          placeholderTextColor={themeColors.textGray2}
          {...rest}
          editable={editable}
          onFocus={(event) => {
            // Passing editable keeps a disabled field from looking focused should it receive
            // focus. The caller's handler runs in either case.
            setFocused(editable);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[styles.text, styles.input]}
        />
      </View>
      {description && <Text style={styles.description}>{description}</Text>}
      <FieldError text={error} onLinkPress={onErrorLinkPress} />
    </View>
  );
}

type ErrorProps = { text?: string; onLinkPress?: () => void };

/**
 * The capturing group makes split keep the braced parts: "Expired. {Resend} it" gives "Expired. ",
 * "{Resend}" and " it", and the slice strips the braces. Link texts serve as keys, so they must
 * differ within one error.
 */
const FieldError = ({ text, onLinkPress }: ErrorProps) =>
  text ? (
    <Text role="alert" style={styles.error}>
      {UIStrings.STAR}{" "}
      {text.split(/(\{[^}]*\})/).map((part) =>
        part.startsWith("{") ? (
          <Text key={part} role="link" onPress={onLinkPress} style={styles.link}>
            {part.slice(1, -1)}
          </Text>
        ) : (
          part
        ),
      )}
    </Text>
  ) : null;

/**
 * Label and prefix are fixed and come after the spread in the component below, whereas a caller
 * may replace the placeholder, input mode and autocompletion.
 */
type MobileProps = Omit<Props, "label" | "prefix">;

/** A mobile number; the country's code stands before it. */
export const LoginTextInputMobile = (props: MobileProps) => (
  <LoginTextInput
    placeholder={UIStrings.ENTER_MOB_NUMBER}
    inputMode="numeric"
    autoComplete="tel"
    {...props}
    label={`${UIStrings.MOBILE_NUMBER}*`}
    prefix={`+${UIStrings.NINTY_ONE}`}
  />
);

/**
 * In the input, minWidth 0 lets it shrink beside the prefix; in the box, overflow clips the
 * contents to the rounded corners.
 */
const styles = StyleSheet.create({
  container: { marginTop: 8, marginBottom: 9 },
  label: {
    marginBottom: 8,
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    color: themeColors.textGray2,
    textTransform: "uppercase",
  },
  labelFocused: { color: themeColors.gr_gold },
  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 46,
    borderWidth: 1,
    borderColor: themeColors.black,
    borderRadius: 5,
    backgroundColor: themeColors.textInputBg,
    overflow: "hidden",
  },
  focused: { borderColor: themeColors.textInputBorderFocus },
  disabled: {
    borderColor: themeColors.textInputBorderDisabled,
    backgroundColor: themeColors.textInputBgDisabled,
  },
  wrong: { borderBottomWidth: 3, borderBottomColor: themeColors.textInputBorderError },
  text: { fontFamily: themeFonts.heebo_medium, fontSize: 14, color: themeColors.textBlack },
  prefix: { paddingStart: 15 },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    paddingVertical: 10,
    paddingHorizontal: 15,
    outlineColor: themeColors.fullTransparent, // the box shows the focus
  },
  description: {
    marginTop: 3,
    marginHorizontal: 4,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    color: themeColors.textGray2,
  },
  error: {
    marginTop: 3,
    marginHorizontal: 4,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    color: themeColors.textRed,
  },
  link: { textDecorationLine: "underline" },
});
