/*
 * Takes a mobile number and asks the back end to send a one-time password to it. `getOtp` leads
 * from the local checks through the captcha to the request, and the kind of answer decides between
 * an error at the field, a toast and the next step. With `socialLoginData` the same view completes
 * an account from elsewhere, without terms or captcha. The error text also steers the button:
 * while it says that the number is registered, the button leads back to the plain login.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
} from "../../../analytics/pages/vocabulary";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { LoginTextInputMobile } from "../../../components/inputs/LoginTextInput";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useAppDispatch, useLoginState } from "../../../store/accessors";
import { showToast } from "../../../utils/device/toast";
import { isMobile, typedMobile } from "../../../utils/text/inputs";
import { useOnce } from "../../../utils/useOnce";
import { CaptchaField } from "../fields/CaptchaField";
import { askForOtp } from "../state/askForOtp";
import { analyticsPress } from "../state/reports";
import { useCaptcha } from "../state/useCaptcha";
import type { SignIn } from "../state/useSignIn";
import { loginModalStyles, unbroken } from "../styles";

const { TERMS_AND_CONDITION, PRIVACY_POLICY, CONTACT_US } = ROUTE_NAMES;
const { TERMS_CONDITION, POLICY, MOBILE_ALREADY_REGISTERED_RES } = UIStrings;

/**
 * `before` is drawn outside the link, so the " & " cannot be pressed. `as const` keeps the pages
 * as literal types, from which `navigatePage` takes its parameter.
 */
const TERMS = [
  { text: TERMS_CONDITION, page: TERMS_AND_CONDITION, report: "terms cta", before: "" },
  { text: POLICY, page: PRIVACY_POLICY, report: "privacy cta", before: " & " },
] as const;

/**
 * The first check that fails gives the message, and an empty string means no mistake. "98765" is
 * told about the 10 digits; a number of full length that `isMobile` rejects gets the general
 * message.
 */
function mistakeIn(mobileNo: string) {
  if (!mobileNo) return "Mobile number cannot be empty";
  if (mobileNo.length < 10) return "Mobile Number should be 10 digits";
  return isMobile(mobileNo) ? "" : UIStrings.MSG_ENTER_VALID_MOBILE_NUMBER;
}

/**
 * Page and channel are fixed here and do not follow `signIn.place`, unlike those of the other step
 * reports.
 */
function reportGetOtp() {
  const { LOGIN_SIGNUP_PAGE } = ADOBE_PAGE_NAME;
  buttonClick(ADOBE_LINK_NAME.GET_OTP, LOGIN_SIGNUP_PAGE, ADOBE_PAGE_CHANNEL.LOGIN_SIGNUP);
}

type Props = { signIn: SignIn; scrollToTop: (offset: number) => void };

/** Asks for the number to sign in with, or for the one that an account from elsewhere lacks. */
export function LoginViewMobileNo({ signIn, scrollToTop }: Props) {
  const dispatch = useAppDispatch();
  const { prefillMobile, showCaptcha } = useLoginState();
  // A prefilled number wins over the one entered earlier in this sign-in. Both count only when the
  // view mounts; later changes of them leave the field alone.
  const [mobileNo, setMobileNo] = useState(typedMobile(prefillMobile || signIn.mobileNumber));
  const [error, setError] = useState("");
  const captcha = useCaptcha();
  const [once] = useOnce();
  const joinsAccount = Boolean(signIn.socialLoginData);
  const showsCaptcha = Boolean(showCaptcha);
  const styles = loginModalStyles("LOGIN");
  // Derived from the text itself, so whatever replaces or clears the error also gives the button
  // its usual label and action back.
  const isTaken = error === MOBILE_ALREADY_REGISTERED_RES;

  const navigatePage = (page: (typeof TERMS)[number]["page"] | typeof CONTACT_US) => {
    NavigationService.navigate(navigationRef, page);
    signIn.onCloseModal();
  };

  const getOtp = () =>
    once(async () => {
      const mistake = mistakeIn(mobileNo);
      setError(mistake);
      // One to nine digits stop here without a captcha check or a report. An empty field is not
      // half typed: its captcha is checked as well, so both errors can show at once, and the press
      // is reported.
      const isHalfTyped = mobileNo.length > 0 && mobileNo.length < 10;
      // Undefined only if the number is half typed, or if a needed captcha has no picture or no
      // text. Where none is needed, an object still comes back.
      const solved = isHalfTyped ? undefined : await captcha.answer(showsCaptcha && !joinsAccount);
      if (mistake || !solved) {
        scrollToTop(90);
        if (!isHalfTyped) reportGetOtp();
        return;
      }
      const { requestId } = solved;
      // `solved` brings `captchaText` and `requestId`. The latter is also kept for the next step,
      // which sends it again when another password is asked for.
      const request = { mobileNo, ...solved, showsCaptcha, joinsAccount };
      const answer = await signIn.stayFor(dispatch(askForOtp(request)));
      // A case that returns skips the report at the end, and one that breaks or falls out reaches
      // it: "taken" and "inactive" are not reported, the others are.
      switch (answer.kind) {
        case "taken":
          return setError(MOBILE_ALREADY_REGISTERED_RES);
        case "inactive":
          return setError(answer.message);
        case "refused":
          setError(answer.message);
          break;
        case "unanswered":
          showToast();
          break;
        case "sent":
        // Too many passwords also lead to the next step, as the last one sent may still serve.
        case "exceeded": {
          const isExhausted = answer.kind === "exceeded";
          const { userInfo } = answer;
          signIn.onGetOtpButtonPress({ mobileNumber: mobileNo, userInfo, isExhausted, requestId });
        }
      }
      reportGetOtp();
    });

  // The error has to go as well, or the button would go on offering the login.
  const toLogin = () => {
    setError("");
    signIn.toLogin();
  };

  const label = joinsAccount ? UIStrings.CONTINUE : UIStrings.GET_OTP;
  const { belowGetOtp } = signIn.words;
  const hint = UIStrings.OTP_SENT_TO_YOUR_NUMBER_FOR_VERIFICATION;
  return (
    <View style={styles.mobileNoInputContainer}>
      <LoginTextInputMobile
        labelEnd={signIn.words.mark}
        value={mobileNo}
        onChangeText={(text) => {
          // Any edit clears the error, and with it the button's way back to the login.
          setError("");
          setMobileNo((held) => typedMobile(text, held));
        }}
        onSubmitEditing={getOtp}
        error={error}
        onErrorLinkPress={() => navigatePage(CONTACT_US)}
        inputDesc={joinsAccount && !error ? hint : undefined}
      />
      {!joinsAccount && (
        <Text style={styles.privacyStyle}>
          {UIStrings.TERMS_PRIVACY}
          {TERMS.map(({ text, page, report, before }) => (
            <Text key={page}>
              {before}
              <Text
                role="link"
                style={styles.privacyLinkStyle}
                onPress={() => {
                  analyticsPress(report);
                  navigatePage(page);
                }}
              >
                {unbroken(text)}
              </Text>
            </Text>
          ))}
        </Text>
      )}
      {showsCaptcha && !joinsAccount && <CaptchaField captcha={captcha} onSubmit={getOtp} />}
      <ButtonHighlight
        label={isTaken ? UIStrings.LOGIN : label}
        onPress={isTaken ? toLogin : getOtp}
        style={styles.buttonView}
        textStyle={styles.buttonText}
      >
        {!!belowGetOtp && !isTaken && <Text style={styles.secondLine}>{`\n${belowGetOtp}`}</Text>}
      </ButtonHighlight>
    </View>
  );
}
