/*
 * Walks the shopper through a change of e-mail address in a modal: the new address, a password
 * sent to the phone, a password sent to the new mailbox, then a confirmation. One `Progress`
 * object holds the current step and what the later steps need, and `go` moves it on. The step
 * components do the asking, while this one supplies the requests and decides what follows a
 * correct password. A code is sent before the step that asks for it opens, so each check also sets
 * off the next request.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Icon } from "../../../components/media/Icon";
import { ModalView } from "../../../components/overlays/ModalView";
import { useAppDispatch } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { smsHash } from "../../login/state/askForOtp";
import {
  getEmailOTPVerify,
  getEmailUpdateOtp,
  getEmailupdateSuccesfully,
  getMobileOTPVerify,
  getUpdateEmailMobileOTP,
} from "../state/accountDetailsCalls";
import { hiddenMobile, UpdateEmail, updatemailStyle, VerifyOtp } from "./UpdateMailSteps";

/**
 * The whole state of the dialogue, kept in one object so that a step and its data change in a
 * single update.
 */
type Progress = {
  step: "address" | "mobile" | "email" | "done";
  updatedEmail: string;
  /**
   * When the current step was entered, in milliseconds. It is handed to the password field as the
   * time of sending.
   */
  sentAt: number;
  /**
   * Why the back end sent no password to the phone. The mobile step opens all the same and shows
   * it.
   */
  refusal?: string;
};
/**
 * Closing goes back to this object, so a reopened dialogue starts at the address with nothing
 * kept.
 */
const START: Progress = { step: "address", updatedEmail: "", sentAt: 0 };

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  /** The registered number. A one-time password goes to it first, and then one to the new address. */
  mobileNumber?: string;
  /** The pop-up that opened this, if one did: then this is a centred box instead of a sheet. */
  from?: string;
  /** Clears the error that the pop-up beneath shows for the old address. */
  setInputEmailError?: (error: string) => void;
};

/** Changes the shopper's e-mail address. */
export function UpdateMailModal({
  visibility,
  onChangeVisibility,
  mobileNumber = "",
  from = "",
  setInputEmailError,
}: Props) {
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState(START);
  const { step, updatedEmail: email, sentAt, refusal } = progress;
  // The order of the spreads matters: the old refusal is dropped and the time renewed first, and
  // `change` comes last so that it can set a refusal of its own.
  const go = (change: Partial<Progress>) =>
    setProgress({ ...progress, refusal: undefined, sentAt: Date.now(), ...change });
  // Also given to `ModalView`, whose argument it ignores: a change of visibility reported from
  // there ends the dialogue just as CANCEL does.
  const close = () => {
    onChangeVisibility(false);
    setProgress(START);
  };

  // Checks the phone's password and, if it is right, sends one to the new address. The answer
  // returned is that of the last request made, so step 2 opens only when both succeeded, and
  // otherwise the reason shows in step 1.
  const verifyMobile = async (otp: string) => {
    const answer = await dispatch(getMobileOTPVerify({ mobileNo: mobileNumber, otp, email }));
    return answer?.success ? dispatch(getEmailUpdateOtp({ email })) : answer;
  };
  // The same chain for the mailbox's password: the new address is recorded only after the check
  // succeeds, and a failure of either request keeps the shopper on step 2.
  const verifyEmail = async (otp: string) => {
    const answer = await dispatch(getEmailOTPVerify({ mobileNo: mobileNumber, otp, email }));
    return answer?.success ? dispatch(getEmailupdateSuccesfully({ email })) : answer;
  };

  return (
    <ModalView
      visibility={visibility}
      onChangeVisibility={close}
      title={step === "mobile" || step === "email" ? "VERIFY OTP" : "UPDATE EMAIL"}
      isCommon
      dim={0.8}
      isCentered={Boolean(from)}
    >
      <View style={own.content}>
        {step === "address" && (
          <UpdateEmail
            mobileNumber={mobileNumber}
            onSent={(address, reason) =>
              go({ step: "mobile", updatedEmail: address, refusal: reason })
            }
          />
        )}
        {step === "mobile" && (
          <VerifyOtp
            key={step}
            title="STEP 1"
            text="Please enter OTP sent to mobile number"
            to={hiddenMobile(mobileNumber)}
            sentAt={sentAt}
            refusal={refusal}
            isSms
            send={async () =>
              dispatch(
                getUpdateEmailMobileOTP({ mobileNo: mobileNumber, hashCode: await smsHash() }),
              )
            }
            verify={verifyMobile}
            onVerified={() => go({ step: "email" })}
          />
        )}
        {step === "email" && (
          <VerifyOtp
            key={step}
            title="STEP 2"
            text="Please enter OTP sent to your email address"
            to={`*****${email.slice(-15)}`}
            sentAt={sentAt}
            isSms={false}
            send={() => dispatch(getEmailUpdateOtp({ email }))}
            verify={verifyEmail}
            onVerified={() => {
              go({ step: "done" });
              // Other openers may pass the setter too, but it is called just for this one.
              if (from === "profileverify") setInputEmailError?.("");
            }}
          />
        )}
        {step === "done" ? (
          <SuccesfullyEmailupdate />
        ) : (
          <ListButton buttonText="CANCEL" onPress={close} />
        )}
      </View>
    </ModalView>
  );
}

const SuccesfullyEmailupdate = () => (
  <View style={own.done}>
    <Icon name="IC_TICK" size={48} color={themeColors.darkGreen_2} />
    <Text style={[updatemailStyle.text, updatemailStyle.strong]}>
      EMAIL ADDRESS UPDATED SUCCESSFULLY
    </Text>
    <Text style={updatemailStyle.text}>You have successfully updated your email address.</Text>
  </View>
);

const own = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: 20 },
  done: { alignItems: "center", gap: 10, paddingVertical: 20 },
});
