import { useState } from "react";
import type { UserExistRecord } from "../../store/signInRequests";
import { type Place, reportLink, reportPress, reportStep, reportView, type Step } from "./reports";

/** An account at Google or Apple that no customer has yet. */
export type SocialIdentity = {
  socialLoginId: string;
  email: string;
  firstName: string;
  lastName: string;
};

type SentOtp = {
  mobileNumber: string;
  /** Whom the back end knows by the number. */
  record?: UserExistRecord;
  /** No password was sent: there were too many. */
  isExhausted: boolean;
  /** The captcha that was solved for it. */
  requestId: string;
};

type Progress = SentOtp & {
  step: Step;
  sentAt: number;
  /** It waits for the mobile number that an account needs. */
  identity?: SocialIdentity;
};

const START: Progress = {
  step: "LOGIN",
  mobileNumber: "",
  isExhausted: false,
  requestId: "",
  sentAt: 0,
};

/** What a sheet gives in which shoppers sign in. */
export type Shell = {
  place: Place;
  /**
   * Called when a request starts that may sign the shopper in; calls back what it gives once it did. By then the
   * store has forgotten why the sign-in was asked for.
   */
  whenSignedIn: () => () => void;
  close: () => void;
};

export type SignIn = ReturnType<typeof useSignIn>;

/** The way through a sign-in: number, one-time password and, for newcomers, registration. */
export function useSignIn(shell: Shell) {
  const [progress, setProgress] = useState(START);
  const { step } = progress;
  const { place } = shell;
  const go = (change: Partial<Progress>) => setProgress((before) => ({ ...before, ...change }));

  return {
    ...progress,
    ...shell,
    otpSent(sent: SentOtp) {
      go({ ...sent, step: "VERIFY_OTP", sentAt: Date.now() });
      reportView("otp verify load");
      reportPress("get otp cta");
      reportStep("VERIFY_OTP", place);
    },
    changeNumber() {
      reportLink("change mobile number", step, place);
      go({ step: "LOGIN" });
    },
    register() {
      go({ step: "REGISTER" });
      reportPress("register page load");
      reportStep("REGISTER", place);
    },
    startAgain: () => go({ step: "LOGIN" }),
    join(identity: SocialIdentity) {
      reportPress("social login cta");
      go({ identity });
    },
    forgetAccount: () => go({ identity: undefined }),
  };
}
