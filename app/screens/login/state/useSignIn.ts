import { useState } from "react";
import { UIStrings } from "../../../config/uiStrings";
import type { UserExistRecord } from "../../../store/signIn/signInRequests";
import {
  adobeClick,
  analyticsPress,
  onLoadOtpAnalytics,
  type Place,
  reportStep,
  type Step,
} from "./reports";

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
  userInfo?: UserExistRecord;
  /** No password was sent: there were too many. */
  isExhausted: boolean;
  /** The captcha that was solved for it. */
  requestId: string;
};

type Progress = SentOtp & {
  currentStep: Step;
  sentAt: number;
  /** The account at Google or Apple that still needs a mobile number. */
  socialLoginData?: SocialIdentity;
};

const START: Progress = {
  currentStep: "LOGIN",
  mobileNumber: "",
  isExhausted: false,
  requestId: "",
  sentAt: 0,
};

/** `mark` stands behind the labels of fields that must be filled in. */
type Words = { mark: string; verify: string; belowGetOtp?: string };
const USUAL_WORDS: Words = { mark: "*", verify: UIStrings.VERIFY };

/** What a sheet gives in which shoppers sign in. */
export type Shell = {
  place: Place;
  words?: Words;
  /**
   * Called before a request that may sign the shopper in. The function that it returns is called after the sign-in, by
   * which time the store has forgotten why it was asked for. `isSocial`: with an account at Google or Apple.
   */
  whenSignedIn: (isSocial: boolean) => () => void;
  /** The shopper leaves without having signed in. */
  onCloseModal: () => void;
};

export type SignIn = ReturnType<typeof useSignIn>;

/** The way through a sign-in: number, one-time password and, for newcomers, registration. */
export function useSignIn(shell: Shell) {
  const [progress, setProgress] = useState(START);
  const [isAsking, setAsking] = useState(false);
  const { currentStep } = progress;
  const { place } = shell;
  const go = (change: Partial<Progress>) => setProgress((before) => ({ ...before, ...change }));

  return {
    ...progress,
    ...shell,
    isAsking,
    /** Keeps the sheet open until the answer, whose next step or error would else come over another page. */
    async stayFor<Answer>(request: Promise<Answer>) {
      setAsking(true);
      try {
        return await request;
      } finally {
        setAsking(false);
      }
    },
    words: shell.words ?? USUAL_WORDS,
    onGetOtpButtonPress(sent: SentOtp) {
      go({ ...sent, currentStep: "VERIFY_OTP", sentAt: Date.now() });
      onLoadOtpAnalytics("otp verify load");
      analyticsPress("get otp cta");
      reportStep("VERIFY_OTP", place);
    },
    onMobileNumberChangePress() {
      adobeClick("change mobile number", currentStep, place);
      go({ currentStep: "LOGIN" });
    },
    /** The number is the shopper's, and nobody's account yet. */
    register() {
      go({ currentStep: "REGISTER" });
      analyticsPress("register page load");
      if (place.reportsAllSteps) reportStep("REGISTER", place);
    },
    startAgain: () => go({ currentStep: "LOGIN" }),
    onSocialLoginRegister(socialLoginData: SocialIdentity) {
      analyticsPress("social login cta");
      go({ socialLoginData });
    },
    toLogin: () => go({ socialLoginData: undefined }),
  };
}
