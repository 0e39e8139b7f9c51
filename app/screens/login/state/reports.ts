import { screenViewAnalytics } from "../../../analytics/appAnalytics";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
  EVENT_NAME,
} from "../../../analytics/pages/vocabulary";
import { UIStrings } from "../../../config/uiStrings";
import { reportClick } from "../../../navigation/reports";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { PLATFORM } from "../../../platform/device";
import { getState } from "../../../store/holder";

export type Step = "LOGIN" | "VERIFY_OTP" | "REGISTER";

const PAGES = {
  LOGIN: ADOBE_PAGE_NAME.LOGIN_SIGNUP_PAGE,
  VERIFY_OTP: ADOBE_PAGE_NAME.ENTER_OTP_PAGE,
  REGISTER: ADOBE_PAGE_NAME.USER_REGISTRATION_PAGE,
};

/** The part of the app in which the shopper signs in, as reports on pages and on answers name it. */
export type Place = {
  channel: string;
  parentPage: string;
  answerChannel: string;
  answerParent: string;
  /** The step on whose page the answer to a one-time password is reported. */
  otpAnswerStep: Step;
  /** Answers name their parent page, and a refused registration its reason. */
  hasFullAnswers: boolean;
  /** Also reports that a password is sent again, and the page of the registration. */
  reportsAllSteps: boolean;
};

/** On the page of a scanned garment. */
export const AFTER_SCAN: Place = {
  channel: ADOBE_PAGE_CHANNEL.INTERMEDIATE,
  parentPage: ADOBE_PAGE_NAME.INTERMEDIATE,
  answerChannel: ADOBE_PAGE_CHANNEL.INTERMEDIATE,
  answerParent: ADOBE_PAGE_NAME.INTERMEDIATE,
  otpAnswerStep: "LOGIN",
  hasFullAnswers: true,
  reportsAllSteps: false,
};

/** `opener` is the page word of whoever asked for the sign-in. */
export function getAnalyticsData(route: string, opener = ""): Place {
  const { TAB_HOME, TAB_PROFILE, CART_SCREEN } = ROUTE_NAMES;
  const { LOGIN_SIGNUP, CHECKOUT } = ADOBE_PAGE_CHANNEL;
  const channels: Record<string, string> = {
    [TAB_HOME]: LOGIN_SIGNUP,
    [TAB_PROFILE]: LOGIN_SIGNUP,
    [CART_SCREEN]: CHECKOUT,
  };
  const parents: Record<string, string> = {
    [TAB_HOME]: ADOBE_PAGE_NAME.HOME_PAGE,
    [CART_SCREEN]: ADOBE_PAGE_NAME.CHECKOUT_PAGE,
  };
  const known = getCurrentPage(route);
  return {
    channel: channels[route] ?? known.channel,
    parentPage: parents[route] ?? known.pageName,
    answerChannel: channels[route] ?? opener,
    answerParent: parents[route] ?? opener,
    otpAnswerStep: "VERIFY_OTP",
    hasFullAnswers: false,
    reportsAllSteps: true,
  };
}

// All these reports name a guest, even those sent right after a sign-in.
const guest = { login_status: UIStrings.GUEST, customer_id: "", dob: "" };

export const analyticsPress = (name: string) => reportClick("profile", name, guest);

export const onLoadOtpAnalytics = (click_name: string, more: object = {}) =>
  screenViewAnalytics({
    page_name: "login",
    click_name,
    platform: PLATFORM,
    brand: getState().BrandReducer.selectedApp,
    ...guest,
    ...more,
  });

export const reportStep = (step: Step, { channel, parentPage }: Place) =>
  adobeLoadCommon(PAGES[step], channel, step === "VERIFY_OTP" ? {} : { parentPage });

export const adobeClick = (linkName: string, step: Step, { channel }: Place, loginMethod = "") =>
  buttonClick(linkName, PAGES[step], channel, loginMethod ? { loginMethod } : {});

export function reportSheetLoad() {
  const { isLoggedIn } = getState().CoreUserReducer;
  const login_status = isLoggedIn ? UIStrings.LOGGED_IN : UIStrings.GUEST;
  onLoadOtpAnalytics("login modal load", { login_status });
}

export function reportClose(step: Step, place: Place) {
  adobeClick("close", step, place);
  analyticsPress("login close cta");
}

const { EVENTS_AMP, EVENT_45, EVENT_46, EVENT_47, EVENT_48 } = EVENT_NAME;
type Outcome = { isDone: boolean; error?: string | null; loginMethod?: string };

/** What the back end said to a one-time password or a registration. */
const answerReport =
  (linkName: string, step: Step, success: string, failure: string) =>
  (
    { answerChannel, answerParent, hasFullAnswers }: Place,
    { isDone, error, loginMethod }: Outcome,
  ) => {
    if (error) {
      const context = { parentPage: answerParent };
      adobeLoadCommon(ADOBE_PAGE_NAME.INCORRECT_OTP_PAGE, answerChannel, context);
    }
    buttonClick(linkName, PAGES[step], answerChannel, {
      [EVENTS_AMP]: isDone ? success : failure,
      ...(error && { error }),
      ...(loginMethod && { loginMethod }),
      ...(hasFullAnswers && { parentPage: answerParent }),
    });
  };

export const adobeBtnEvent = (place: Place, outcome: Outcome) =>
  answerReport(ADOBE_LINK_NAME.OTP_VERIFY, place.otpAnswerStep, EVENT_45, EVENT_46)(place, outcome);

export const adobeBtnEventSignUp = (place: Place, { isDone, error }: Outcome) =>
  answerReport(
    "save",
    "REGISTER",
    EVENT_47,
    EVENT_48,
  )(place, { isDone, error: place.hasFullAnswers ? error : "" });

export function adobeClickResendOtp({ answerChannel, reportsAllSteps }: Place) {
  if (reportsAllSteps) buttonClick(ADOBE_LINK_NAME.RESEND_OTP, PAGES.VERIFY_OTP, answerChannel);
}
