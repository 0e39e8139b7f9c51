import { useState } from "react";
import {
  type ColorValue,
  type StyleProp,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";
import { SpokenText } from "../texts/Spoken";
import { submitKey } from "./Input";
import { loginInputMobileStyles, loginInputStyles } from "./loginInputStyles";

type Props = Omit<TextInputProps, "style"> & {
  /** Without one the field needs a name for screen readers. */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Of the label while the field is in use. */
  labelColor?: ColorValue;
  /** Parts in braces are links. */
  error?: string;
  onErrorLinkPress?: () => void;
  /** Stands before the text. */
  prefix?: string;
  /** A hint below the field. */
  inputDesc?: string;
  /** Stands after the label, and has this colour while the field is in use. */
  mark?: { text: string; color: ColorValue };
  /** No star stands before the error. */
  isPlainError?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the box at rest, and of one that can't be edited. */
  boxStyle?: StyleProp<ViewStyle>;
  lockedStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The field of the sign-in and of the forms about the shopper. */
export function LoginTextInput({
  label = "",
  labelStyle,
  labelColor = themeColors.gr_gold,
  error,
  onErrorLinkPress,
  prefix,
  inputDesc,
  mark,
  isPlainError,
  containerStyle,
  boxStyle,
  lockedStyle,
  textStyle,
  editable = true,
  onFocus,
  onBlur,
  ...rest
}: Props) {
  const [isFocused, setFocused] = useState(false);
  const styles = prefix ? loginInputMobileStyles : loginInputStyles;
  const isInUse = isFocused && Boolean(prefix || rest.value);
  return (
    <View style={[styles.containerStyle, containerStyle]}>
      {Boolean(label) && (
        <Text style={[styles.inputLabel, labelStyle, isInUse && { color: labelColor }]}>
          {label}
          {mark && <Text style={isInUse && { color: mark.color }}>{mark.text}</Text>}
        </Text>
      )}
      <View
        style={[
          styles.inputContainer,
          boxStyle,
          isFocused && !error && { borderColor: themeColors.textInputBorderFocus },
          !editable && {
            borderColor: themeColors.textInputBorderDisabled,
            backgroundColor: themeColors.textInputBgDisabled,
          },
          !editable && lockedStyle,
        ]}
      >
        {prefix && <Text style={styles.nintyOneText}>{prefix}</Text>}
        <TextInput
          aria-label={label.replace(/ ?\*$/, "")}
          placeholderTextColor={themeColors.textGray2}
          // Names, addresses and codes are in no dictionary.
          autoCorrect={false}
          returnKeyType={submitKey(rest)}
          {...rest}
          editable={editable}
          onFocus={(event) => {
            setFocused(editable);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[styles.textInput, textStyle]}
        />
        {Boolean(error) && <View style={styles.textInputErrorLine} />}
      </View>
      {inputDesc && <Text style={styles.inputDescription}>{inputDesc}</Text>}
      <FieldError text={error} isPlain={isPlainError} onLinkPress={onErrorLinkPress} />
    </View>
  );
}

type ErrorProps = { text?: string; isPlain?: boolean; onLinkPress?: () => void };

export const FieldError = ({ text, isPlain, onLinkPress }: ErrorProps) =>
  text ? (
    <SpokenText style={loginInputStyles.errorMessage}>
      {!isPlain && `${UIStrings.STAR} `}
      {text.split(/(\{[^}]*\})/).map((part) =>
        part.startsWith("{") ? (
          <Text key={part} role="link" onPress={onLinkPress} style={loginInputStyles.textUnderLine}>
            {part.slice(1, -1)}
          </Text>
        ) : (
          part
        ),
      )}
    </SpokenText>
  ) : null;

/** A mobile number; the country's code stands before it. */
export const LoginTextInputMobile = ({
  labelEnd = "*",
  ...props
}: Omit<Props, "label" | "prefix"> & { labelEnd?: string }) => (
  <LoginTextInput
    placeholder={UIStrings.ENTER_MOB_NUMBER}
    inputMode="numeric"
    autoComplete="tel"
    labelColor={themeColors.textOrange}
    {...props}
    label={UIStrings.MOBILE_NUMBER + labelEnd}
    prefix={`+${UIStrings.NINTY_ONE} `}
  />
);
