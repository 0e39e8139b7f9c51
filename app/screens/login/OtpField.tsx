/*
 * Shows the input for a one-time code and, separately, the way to get another. Both parts are
 * plain views of the object from useOtp: they keep no state and pass typing, submitting and
 * resending straight back to it.
 */
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { numberPad } from "../../utils/times";
import { LoginTextInput } from "./LoginTextInput";
import type { useOtp } from "./useOtp";

/**
 * Taken from the hook itself, so a change to what it returns shows up here as a type error.
 */
type Otp = ReturnType<typeof useOtp>;

export const OtpField = ({ otp, label }: { otp: Otp; label: string }) => (
  <LoginTextInput
    label={label}
    inputMode="numeric"
    // Browsers and phones offer the code from the message by this.
    autoComplete="one-time-code"
    value={otp.otp}
    onChangeText={otp.type}
    onSubmitEditing={otp.check}
    error={otp.error}
  />
);

/** The way to another code, or how long it takes until there is one. */
export function ResendOtp({ otp }: { otp: Otp }) {
  // The minutes are a fixed 00, so the text is a right time only while the count stays below 60.
  if (otp.state === "counting") {
    return (
      <View style={styles.row}>
        <Text style={[styles.text, styles.counter]}>
          {UIStrings.RESEND_OTP} in 00:{numberPad(otp.seconds)}
        </Text>
      </View>
    );
  }
  // In any state other than "counting" and "open" this is false, which React draws as nothing.
  return (
    otp.state === "open" && (
      <Touch onPress={otp.resend} style={styles.row}>
        <Text style={[styles.text, styles.link]}>{UIStrings.RESEND_OTP}</Text>
      </Touch>
    )
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, justifyContent: "center", alignSelf: "flex-start" },
  text: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.extraLight },
  counter: { color: themeColors.textGray2 },
  link: { textDecorationLine: "underline" },
});
