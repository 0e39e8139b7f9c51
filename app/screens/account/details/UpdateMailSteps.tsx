/*
 * The two forms of the address change: one takes the new address and has a password sent to the
 * phone, the other takes a password and is used for both phone and mailbox. Requests end in an
 * answer that may be null, and `outcomeOf` turns it into the three cases the forms act on: done,
 * refused with a reason, or unanswered. Moving to another step is left to the parent, which learns
 * of results through `onSent` and `onVerified`.
 */
import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { LoginTextInput } from "../../../components/inputs/LoginTextInput";
import { Loader } from "../../../components/loading/Loader";
import { UIStrings } from "../../../config/uiStrings";
import { useAccountDetailsState, useAppDispatch } from "../../../store/accessors";
import { checkUserExist } from "../../../store/signIn/signInRequests";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { isEmail, typedEmail } from "../../../utils/text/inputs";
import { parseErrfromList } from "../../../utils/text/messages";
import { useOnce } from "../../../utils/useOnce";
import { OtpField, ResendOtp } from "../../login/fields/OtpField";
import { isNew, smsHash } from "../../login/state/askForOtp";
import { type OtpOutcome, useOtp } from "../../login/state/useOtp";
import { getUpdateEmailMobileOTP } from "../state/accountDetailsCalls";

/**
 * Null stands for a request that brought no answer.
 */
type Answer = { success?: boolean; msg?: string | string[] } | null;

/** An answer in the form that `useOtp` expects. */
function outcomeOf(answer: Answer): OtpOutcome {
  // Success is tested first, so a message that comes with it isn't taken for a refusal. Without
  // success, a readable message becomes the refusal, and with none the shopper gets the general
  // toast.
  if (answer?.success) return "done";
  const refusal = parseErrfromList(answer?.msg);
  if (refusal) return { refusal };
  showToast();
  return "unanswered";
}

/**
 * Replaces each character that has at least four more after it: 9876543210 becomes ******3210. A
 * number of four characters or fewer stays as it is.
 */
export const hiddenMobile = (mobile: string) => mobile.replace(/.(?=.{4})/g, "*");

type AddressProps = {
  mobileNumber: string;
  /** A refusal means that no password was sent. */
  onSent: (email: string, refusal?: string) => void;
};

/** Asks for the new address. */
export function UpdateEmail({ mobileNumber, onSent }: AddressProps) {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState("");
  const [error, setError] = useState("");
  const [once, isBusy] = useOnce();

  // Runs from the cheapest check to the costliest: the form of the address, then whether an
  // account has it, and only then the password to the phone. Each failure ends the run, so no
  // password goes out for an address that can't be used.
  const ask = async () => {
    if (!isEmail(email)) return setError(UIStrings.EMAIL_ERROR);
    const found = await dispatch(checkUserExist({ email, loader: false }));
    // No answer says nothing about the address, so a toast appears instead of an error at the
    // field.
    if (!found) return showToast();
    // An address that already belongs to an account is refused here, with the back end's own words
    // if it sent any.
    if (!isNew(found.results?.[0])) {
      return setError(parseErrfromList(found.msg) || UIStrings.EMAIL_ALREADY_USE);
    }
    const hashCode = await smsHash();
    const answer = await dispatch(getUpdateEmailMobileOTP({ mobileNo: mobileNumber, hashCode }));
    const outcome = outcomeOf(answer);
    // A refusal also leads on to the password step, where an earlier password may still be typed.
    // When no answer came, the form stays so that the shopper can try again.
    if (outcome === "done") onSent(email);
    else if (outcome !== "unanswered") onSent(email, outcome.refusal);
  };
  // The keyboard's submit key and CONTINUE share this one guarded call, and its busy flag drives
  // the loader.
  const send = () => once(ask);

  return (
    <>
      <Text style={updatemailStyle.text}>2- Step verification required</Text>
      <Text style={updatemailStyle.text}>
        For better security, OTP will be sent to your mobile number{" "}
        <Text style={updatemailStyle.strong}>{hiddenMobile(mobileNumber)}</Text> and your new email
        address
      </Text>
      <LoginTextInput
        label="NEW EMAIL ADDRESS *"
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        value={email}
        onChangeText={(text) => {
          // The error belongs to the text it was raised for, so it goes as soon as that text
          // changes.
          setError("");
          setEmail(typedEmail(text));
        }}
        onSubmitEditing={send}
        error={error}
      />
      <ListButton buttonText="CONTINUE" mode="filled" onPress={send} />
      <Loader loading={isBusy} type="nonmodal" />
    </>
  );
}

type OtpProps = {
  title: string;
  text: string;
  to: string;
  /**
   * The time of the first send, which happened before this form was shown.
   */
  sentAt: number;
  refusal?: string;
  isSms: boolean;
  /**
   * Used to send the password again, not for the first one.
   */
  send: () => Promise<Answer>;
  /** Checks the password and does what follows. */
  verify: (otp: string) => Promise<Answer>;
  onVerified: () => void;
};

/**
 * `calls` gathers `send`, `verify` and `onVerified`, which keeps them apart from the methods of
 * the same names given to `useOtp`.
 */
export function VerifyOtp({ title, text, to, sentAt, refusal, isSms, ...calls }: OtpProps) {
  const { completedOTPAttempts, MaxOtpAllowed } = useAccountDetailsState();
  // `useOtp` runs the field, the check and the resending. This call only translates: the parent's
  // requests go in and their answers come back as outcomes. While `MaxOtpAllowed` is zero or not
  // set, `sendsLeft` takes that value and the attempts line below is hidden.
  const otp = useOtp({
    sentAt,
    refusal,
    sendsLeft: MaxOtpAllowed && completedOTPAttempts,
    isSms,
    incomplete: UIStrings.VALID_OTP,
    send: async () => outcomeOf(await calls.send()),
    async verify(code) {
      const outcome = outcomeOf(await calls.verify(code));
      // The parent hears of success alone. After any other outcome the form stays open for another
      // try.
      if (outcome === "done") calls.onVerified();
      return outcome;
    },
  });
  return (
    <>
      <Text style={[updatemailStyle.text, updatemailStyle.strong]}>{title}</Text>
      <Text style={updatemailStyle.text}>
        {text} <Text style={updatemailStyle.strong}>{to}</Text>
      </Text>
      <OtpField otp={otp} label="OTP" />
      {!!MaxOtpAllowed && (
        <Text style={updatemailStyle.attempts}>
          {completedOTPAttempts}/{MaxOtpAllowed} {UIStrings.OTP_ATTEMPT}
        </Text>
      )}
      <ResendOtp otp={otp} />
      <ListButton buttonText="CONTINUE" mode="filled" onPress={otp.check} />
    </>
  );
}

export const updatemailStyle = StyleSheet.create({
  text: {
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.textBlack1,
    textAlign: "center",
  },
  strong: { fontFamily: themeFonts.heebo_bold },
  attempts: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack1 },
});
