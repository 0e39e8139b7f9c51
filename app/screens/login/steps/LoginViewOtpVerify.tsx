/*
 * Shows the step of the one-time password and connects `useOtp` with the back end. The hook owns
 * the typed code, the pause and the error, and calls `send` and `verify` from here, which turn
 * each answer into an outcome and report it. A refusal's text becomes the hook's error, so this
 * view sets none itself. An accepted code ends the sign-in if the answer names a customer, and
 * otherwise leads to the registration.
 */
import { Text, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { LoginTextInputMobile } from "../../../components/inputs/LoginTextInput";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useLoginState } from "../../../store/accessors";
import { getLoginOTP, getLoginOTPVerify } from "../../../store/signIn/signInRequests";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { parseErrfromList, parseErrorMsg } from "../../../utils/text/messages";
import { OtpField, ResendOtp } from "../fields/OtpField";
import { isNew, smsHash } from "../state/askForOtp";
import {
  adobeBtnEvent,
  adobeClickResendOtp,
  analyticsPress,
  onLoadOtpAnalytics,
} from "../state/reports";
import { type OtpOutcome, useOtp } from "../state/useOtp";
import type { SignIn } from "../state/useSignIn";
import { loginModalStyles, unbroken } from "../styles";

const { INCORRECT_OTP, INVALID_OTP, OTP_EXP, VALID_OTP, ATTEMPT_EXHAUST } = UIStrings;
/**
 * Texts of the back end and what the shopper reads instead. Texts not listed here go through
 * `parseErrfromList`.
 */
const REFUSALS: Record<string, string> = {
  [INCORRECT_OTP]: VALID_OTP,
  [INVALID_OTP]: VALID_OTP,
  [OTP_EXP]: UIStrings.OTP_EXPIRED,
};

type Props = { signIn: SignIn; scrollToTop: (offset: number) => void };

/** Signs a customer in, or lets a newcomer register. */
export function LoginViewOtpVerify({ signIn, scrollToTop }: Props) {
  const { mobileNumber: mobileNo, userInfo, isExhausted, sentAt, place, words } = signIn;
  const dispatch = useAppDispatch();
  const { completedOTPAttempts: sendsLeft, MaxOtpAllowed } = useLoginState();
  const styles = loginModalStyles("VERIFY_OTP");
  // Goes into both requests, so that sending again and verifying treat the number alike.
  const isRegister = isNew(userInfo);

  // A refused captcha returns before the reports, so it does not count as a password sent again.
  // An unanswered request does.
  const send = async (): Promise<OtpOutcome> => {
    const { requestId } = signIn;
    const hashCode = await smsHash();
    const request = { mobileNo, hashCode, isRegister, requestId, resendOtp: true };
    const answer = await dispatch(getLoginOTP(request));
    // A failure without a code is treated like no answer: a toast, and the shopper may try again.
    const code = answer?.success ? "" : parseErrorMsg(answer?.msg);
    if (code === "INVALID_CAPTCHA") return { refusal: parseErrfromList(code) };
    onLoadOtpAnalytics("resend otp cta");
    adobeClickResendOtp(place);
    if (answer?.success) return "done";
    if (code) return { refusal: ATTEMPT_EXHAUST };
    showToast();
    return "unanswered";
  };

  const verify = async (otp: string): Promise<OtpOutcome> => {
    // Fetched before the request, while the store still knows the reason for the sign-in, but
    // called only once a customer id has come.
    const finish = signIn.whenSignedIn(false);
    const answer = await dispatch(getLoginOTPVerify({ mobileNo, otp, isRegister }));
    if (answer?.success) {
      adobeBtnEvent(place, { isDone: true, loginMethod: "login with otp" });
      analyticsPress("verify otp cta");
      // Success without a customer id proves the number but finds no account for it.
      if (toId(answer.results?.customerId)) finish();
      else signIn.register();
      return "done";
    }
    if (!answer) {
      showToast();
      return "unanswered";
    }
    // No answer has returned above, so only a code that was really refused scrolls up and is
    // reported as incorrect.
    scrollToTop(90);
    onLoadOtpAnalytics("incorrect otp load");
    const code = parseErrorMsg(answer.msg) ?? "";
    // The report carries the back end's code, not the text shown to the shopper.
    adobeBtnEvent(place, { isDone: false, error: code });
    return { refusal: REFUSALS[code] ?? parseErrfromList(code) };
  };

  // While `MaxOtpAllowed` is undefined, no count is passed and the hook sets no limit by it. With
  // 3 allowed and 0 left, it offers no other code. `refusal` is only read at the first render.
  const otp = useOtp({
    sentAt,
    refusal: isExhausted ? ATTEMPT_EXHAUST : undefined,
    sendsLeft: MaxOtpAllowed && sendsLeft,
    incomplete: UIStrings.EMPTY_OTP,
    send,
    verify,
  });

  // The slice's counts are of the last number that got a password. An exhausted number got none.
  const isCounted = !isExhausted && Boolean(MaxOtpAllowed);
  // Compares the shown texts, so a refusal that should hide the count must use one of these two
  // strings.
  const showsSendsLeft = isCounted && otp.error !== VALID_OTP && otp.error !== ATTEMPT_EXHAUST;

  // Only the last five digits are masked: 9876543210 becomes 98765*****. An exhausted number loses
  // the words before it, as no password was sent.
  return (
    <View style={styles.mobileNoInputContainer}>
      <Text style={styles.nintyOneText}>
        {!isExhausted && UIStrings.OTP_TEXT} +{UIStrings.NINTY_ONE}{" "}
        {mobileNo.replace(/.{5}$/, "*****")}
        {"  "}
        <Text
          role="link"
          style={styles.changenumberText}
          onPress={signIn.onMobileNumberChangePress}
        >
          {unbroken(UIStrings.CHANGE_NUMBER)}
        </Text>
      </Text>
      <LoginTextInputMobile labelEnd={words.mark} value={mobileNo} editable={false} />
      <OtpField otp={otp} label={UIStrings.ONE_TIME_PASSWORD + words.mark} />
      {showsSendsLeft && (
        <Text style={styles.attemtstyle}>
          {sendsLeft}/{MaxOtpAllowed} {UIStrings.OTP_ATTEMPT}
        </Text>
      )}
      <ResendOtp otp={otp} />
      <ButtonHighlight
        label={words.verify}
        onPress={otp.check}
        style={styles.buttonView}
        textStyle={styles.buttonText}
      />
    </View>
  );
}
