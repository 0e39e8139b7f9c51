import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice, setter } from "../featureSlice";

/** The back end's switches arrive as numbers, texts or flags; only whether they are set counts. */
type Flag = boolean | number | string | undefined;

type LoginState = {
  loginModalVisible: boolean;
  /** What the opener wants done after the sign-in. */
  doAction: (() => void) | null;
  /** What the opener wants done when the prompt closes without one. */
  denyAction: (() => void) | null;
  prefillMobile: string;
  /** The opener's page, as analytics name it. */
  currentPage?: string;
  /** The prompt may be closed: always, until the back end forbids it. */
  isInitialLogin: Flag;
  showCaptcha: Flag;
  captchaError: string;
  MaxOtpAllowed?: number;
  /** One-time passwords that may still be sent, in spite of its name. */
  completedOTPAttempts?: number;
  /** 0: details are missing, which buying asks for first. */
  isProfileVerified: number;
  profileValPopUp: boolean;
  visibleLoginPerSession: boolean;
};

const initialState: LoginState = {
  loginModalVisible: false,
  doAction: null,
  denyAction: null,
  prefillMobile: "",
  currentPage: "",
  isInitialLogin: 1,
  showCaptcha: 0,
  captchaError: "",
  MaxOtpAllowed: undefined,
  completedOTPAttempts: 0,
  isProfileVerified: 1,
  profileValPopUp: false,
  visibleLoginPerSession: true,
};

export type LoginPrompt = {
  page?: string;
  doAction?: () => void;
  denyAction?: () => void;
  prefillMobile?: string;
};

const set = setter<LoginState>();

export const LoginSlice = createFeatureSlice({
  storeKey: "LoginReducer",
  initialState,
  ofCustomer: ["isProfileVerified", "profileValPopUp"],
  reducers: {
    showLoginModal: (state, { payload = {} }: PayloadAction<LoginPrompt | undefined>) => {
      state.loginModalVisible = true;
      state.currentPage = payload.page;
      if (payload.doAction) state.doAction = payload.doAction;
      if (payload.denyAction) state.denyAction = payload.denyAction;
      if (payload.prefillMobile) state.prefillMobile = payload.prefillMobile;
    },
    hideLoginModal: (state) => {
      state.loginModalVisible = false;
      state.doAction = null;
      state.denyAction = null;
      state.prefillMobile = "";
    },
    setInitialLogin: set("isInitialLogin"),
    setShowCaptcha: set("showCaptcha"),
    setCaptchaError: set("captchaError"),
    setmMaxOtpAllowed: set("MaxOtpAllowed"),
    setCompletedOTPAttempts: set("completedOTPAttempts"),
    setIsProfileVerified: set("isProfileVerified"),
    setProfileValPopUp: set("profileValPopUp"),
    setVisibleLoginPerSession: set("visibleLoginPerSession"),
  },
});

export const {
  showLoginModal,
  hideLoginModal,
  setInitialLogin,
  setShowCaptcha,
  setCaptchaError,
  setmMaxOtpAllowed,
  setCompletedOTPAttempts,
  setIsProfileVerified,
  setProfileValPopUp,
  setVisibleLoginPerSession,
} = LoginSlice.actions;
