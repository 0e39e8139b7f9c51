/*
 * Shows the input for a one-time password and, apart from it, the way to ask for another. Both
 * parts work on the one object from `useOtp`, which holds the typed code, the error and the
 * seconds left, so they must be given the same one to stay in step.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { LoginTextInput } from "../../../components/inputs/LoginTextInput";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { numberPad } from "../../../utils/text/times";
import type { useOtp } from "../state/useOtp";
import { loginModalStyles } from "../styles";

type Otp = ReturnType<typeof useOtp>;

export const OtpField = ({ otp, label }: { otp: Otp; label: string }) => (
  <LoginTextInput
    label={label}
    labelColor={themeColors.textGray2}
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
  const styles = loginModalStyles("VERIFY_OTP");
  // This goes before the countdown: when no further code can be had, waiting for one mustn't be
  // suggested either.
  if (!otp.hasMore) return null;
  // The minutes are a fixed "00", so the text suits waits of less than 60 seconds.
  if (otp.seconds > 0) {
    return (
      <View style={styles.countdown}>
        <Text style={[styles.ResendOTP, styles.counter]}>
          {UIStrings.RESEND_OTP} in 00:{numberPad(otp.seconds)}
        </Text>
      </View>
    );
  }
  return (
    <Touch onPress={otp.resend} hitSlop={12} style={[styles.countdown, styles.countdownTouch]}>
      <Text style={styles.ResendOTP}>{UIStrings.RESEND_OTP}</Text>
    </Touch>
  );
}
