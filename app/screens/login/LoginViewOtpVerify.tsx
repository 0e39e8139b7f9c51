/*
 * Checks the one-time code sent to a mobile number and offers to send another. The useOtp hook
 * holds the state of the field and is handed two functions, one that sends and one that verifies,
 * which turn the answers of the back end into outcomes it can act on. A verified code either
 * finishes the sign-in or, when the answer names no customer, moves on to registration. The field,
 * the resend link and the button all work on the one object the hook returns.
 */
import { StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useLoginState } from "../../store/accessors";
import { getLoginOTP, getLoginOTPVerify } from "../../store/signInRequests";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { toId } from "../../utils/ids";
import { parseErrfromList, parseErrorMsg } from "../../utils/messages";
import { showToast } from "../../utils/toast";
import { isNew, smsHash } from "./askForOtp";
import { LoginTextInputMobile } from "./LoginTextInput";
import { OtpField, ResendOtp } from "./OtpField";
import { reportOtpAnswer, reportPress, reportResend, reportView } from "./reports";
import { styles, unbroken } from "./styles";
import { type OtpOutcome, useOtp } from "./useOtp";
import type { SignIn } from "./useSignIn";

const { INCORRECT_OTP, INVALID_OTP, OTP_EXP, VALID_OTP, ATTEMPT_EXHAUST } = UIStrings;
/**
 * Turns the code of a refused check into the text under the field. Both a wrong and an invalid
 * code end as VALID_OTP, and the view compares the error with that same text to hide the line of
 * remaining attempts, so the two places must change together. Codes without an entry go through
 * parseErrfromList.
 */
const REFUSALS: Record<string, string> = {
  [INCORRECT_OTP]: VALID_OTP,
  [INVALID_OTP]: VALID_OTP,
  [OTP_EXP]: UIStrings.OTP_EXPIRED,
};

type Props = { signIn: SignIn; scrollTo: (offset: number) => void };

/** Signs a customer in, or lets a newcomer register. */
export function LoginViewOtpVerify({ signIn, scrollTo }: Props) {
  const { mobileNumber: mobileNo, record, isExhausted, sentAt, place } = signIn;
  const dispatch = useAppDispatch();
  const { completedOTPAttempts: sendsLeft, MaxOtpAllowed } = useLoginState();
  const isRegister = isNew(record);

  // Asks for another code. A refusal with INVALID_CAPTCHA isn't reported as a resend and shows its
  // own text from the list, whereas any other code shows ATTEMPT_EXHAUST. Without success and
  // without a code there is only a toast, and the outcome is "unanswered".
  const send = async (): Promise<OtpOutcome> => {
    const { requestId } = signIn;
    const hashCode = await smsHash();
    const request = { mobileNo, hashCode, isRegister, requestId, resendOtp: true };
    const answer = await dispatch(getLoginOTP(request));
    const code = parseErrorMsg(answer?.msg);
    const isWrongCaptcha = !answer?.success && code === "INVALID_CAPTCHA";
    if (!isWrongCaptcha) {
      reportView("resend otp cta");
      reportResend(place);
    }
    if (answer?.success) return "done";
    if (code) return { refusal: isWrongCaptcha ? parseErrfromList(code) : ATTEMPT_EXHAUST };
    showToast();
    return "unanswered";
  };

  const verify = async (otp: string): Promise<OtpOutcome> => {
    // whenSignedIn is called before the request goes out, and the function it returns runs only
    // after a success that carries a customer id. The other ways of signing in keep the same
    // order.
    const finish = signIn.whenSignedIn();
    const answer = await dispatch(getLoginOTPVerify({ mobileNo, otp, isRegister }));
    if (answer?.success) {
      reportOtpAnswer(place, { isDone: true, loginMethod: "login with otp" });
      reportPress("verify otp cta");
      // A right code proves the number, not that an account exists. Without a customer id the
      // customer goes on to register, and both branches count as "done" for the field.
      if (toId(answer.results?.customerId)) finish();
      else signIn.register();
      return "done";
    }
    // No answer at all says nothing about the code, so it is neither reported as a wrong one nor
    // shown as a mistake.
    if (!answer) {
      showToast();
      return "unanswered";
    }
    scrollTo(90);
    reportView("incorrect otp load");
    // The fallback gives the report and the lookup a string even when the message holds no code.
    const code = parseErrorMsg(answer.msg) ?? "";
    reportOtpAnswer(place, { isDone: false, error: code });
    return { refusal: REFUSALS[code] ?? parseErrfromList(code) };
  };

  // The exhausted text is passed only when signIn already says so. The same text serves as
  // noneLeft, so the customer reads one message whichever way the sends run out.
  const otp = useOtp({
    sentAt,
    exhausted: isExhausted ? ATTEMPT_EXHAUST : undefined,
    sendsLeft,
    texts: { incomplete: UIStrings.EMPTY_OTP, noneLeft: ATTEMPT_EXHAUST },
    send,
    verify,
  });

  // The last five characters of the number are masked in the sentence: 0123456789 reads
  // 01234*****. A number shorter than five characters would stay as it is, since the pattern needs
  // all five. The line of attempts also disappears once the field is locked.
  return (
    <View style={styles.step}>
      <Text style={[styles.text, own.sentTo]}>
        {UIStrings.OTP_TEXT} +{UIStrings.NINTY_ONE} {mobileNo.replace(/.{5}$/, "*****")}
        {"  "}
        <Text role="link" style={own.change} onPress={signIn.changeNumber}>
          {unbroken(UIStrings.CHANGE_NUMBER)}
        </Text>
      </Text>
      <LoginTextInputMobile value={mobileNo} editable={false} />
      <OtpField otp={otp} label={`${UIStrings.ONE_TIME_PASSWORD}*`} />
      {!otp.isLocked && otp.error !== VALID_OTP && (
        <Text style={own.attempts}>
          {sendsLeft}/{MaxOtpAllowed} {UIStrings.OTP_ATTEMPT}
        </Text>
      )}
      <ResendOtp otp={otp} />
      <ButtonHighlight
        label={UIStrings.VERIFY}
        onPress={otp.check}
        disabled={otp.isLocked}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

const own = StyleSheet.create({
  sentTo: { marginBottom: 10 },
  change: { fontFamily: themeFonts.heebo_medium, textDecorationLine: "underline" },
  attempts: {
    marginBottom: 8,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    color: themeColors.black,
  },
});
