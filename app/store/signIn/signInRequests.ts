import type { GenericSchema, InferOutput } from "valibot";
import { API_CONSTANTS } from "../../api/constants";
import type { ApiResponse } from "../../api/http";
import { asSent, listOf, recordOf, text } from "../../api/reading";
import { postDataApi } from "../../api/requests";
import { BrandConstants } from "../../config/brandConstants";
import { GET_APP_BRAND_CONFIG, GET_BUILD_MODE } from "../../config/environment";
import { toId } from "../../utils/ids";
import { parseErrorMsg } from "../../utils/text/messages";
import { runRequest } from "../requests/request";
import type { AppThunk } from "../store";
import { type LoginRecord, loginReader } from "./coreUserSlice";
import { successLoginUpdate } from "./login";
import { LoginRequestHeader } from "./loginHeaders";
import {
  LoginSlice,
  setCaptchaError,
  setCompletedOTPAttempts,
  setmMaxOtpAllowed,
} from "./loginSlice";
import { type OtpAllowance, otpAllowanceReader, sendsLeft } from "./otpAllowance";
import { shopsExplored } from "./profileValidation";
import { signInMark } from "./signInMark";

type Answer<Results> = Promise<ApiResponse<Results> | null>;

const BRAND = BrandConstants.BRAND_KEY_ULMORA;
const INVALID_CAPTCHA = "INVALID_CAPTCHA";

/** All steps of a sign-in go to the marketplace. */
const ask = <Results>(
  thunk: string,
  route: string,
  body: Record<string, unknown>,
  reader: GenericSchema<unknown, Results>,
  onSuccess?: (results: Results) => unknown,
  showsLoader = true,
) =>
  runRequest<Results>({
    slice: "LoginSlice",
    thunk,
    ...(showsLoader && { loader: {}, actions: LoginSlice.actions }),
    call: () => postDataApi(route, body, LoginRequestHeader),
    reader,
    onSuccess,
  });

const personReader = recordOf(
  {
    svo_customer_id: asSent,
    firstname: text,
    lastname: text,
    email: text,
    gender: text,
    dob: text,
  },
  { customer_id: asSent },
);
/** `customer_id` is 0 when nobody has the number or address; then the other fields are of no customer. */
export type UserExistRecord = InferOutput<typeof personReader>;

type Candidate = { mobileNo?: string; email?: string; socialLogin?: boolean; loader?: boolean };

export const checkUserExist =
  ({ mobileNo, email = "", socialLogin, loader }: Candidate): AppThunk<Answer<UserExistRecord[]>> =>
  (dispatch) => {
    const inputType = mobileNo ? "mobile" : "email";
    const body = {
      brand: BRAND,
      encodeData: false,
      mobileoremail: mobileNo || email,
      inputType: socialLogin ? "" : inputType,
    };
    const reader = listOf(personReader);
    return dispatch(
      ask("checkUserExist", API_CONSTANTS.USER_EXIST, body, reader, undefined, loader),
    );
  };

type OtpRequest = {
  mobileNo: string;
  /** Android hands the app only a message that contains this hash. */
  hashCode?: string;
  isRegister?: boolean;
  /** Left out while no captcha is asked for. */
  captchaText?: string;
  requestId?: string;
  resendOtp?: boolean;
  captchaValidation?: boolean;
};
const modeOf = (isRegister?: boolean) => (isRegister ? "register" : "loginWithOTP");

export const getLoginOTP =
  (request: OtpRequest): AppThunk<Answer<OtpAllowance>> =>
  async (dispatch) => {
    const { mobileNo, hashCode = "", isRegister, captchaText = "x".repeat(12) } = request;
    const { requestId = "", resendOtp, captchaValidation = true } = request;
    const body = {
      mobile: mobileNo,
      supportonlynewerversion: 1,
      mode: modeOf(isRegister),
      brand: BRAND,
      brandShopIds: GET_APP_BRAND_CONFIG()?.shop_id,
      SMSAutoPopulateCode: hashCode,
      ...(GET_BUILD_MODE() === "SIT" && { captchaValidation }),
      captcha: resendOtp ? "" : captchaText,
      requestId,
    };
    const answer = await dispatch(
      ask("getLoginOTP", API_CONSTANTS.OTP, body, otpAllowanceReader, (allowance) => {
        dispatch(setmMaxOtpAllowed(allowance.MaxOtpAllowed));
        dispatch(setCompletedOTPAttempts(sendsLeft(allowance)));
      }),
    );
    if (answer && !answer.success && parseErrorMsg(answer.msg) === INVALID_CAPTCHA) {
      dispatch(setCaptchaError("Invalid Captcha. Retry or refresh"));
    }
    return answer;
  };

/** Stands in place of a code: the back end reported success and named nobody. */
const NOBODY_SIGNED_IN = "We could not sign you in. Please try again.";

type SignIn = { isSignUp?: boolean; opensRegistration?: boolean };

/** Signs in whom the answer names. Unless a registration follows, an answer that names nobody is a refusal. */
const signIn =
  (
    thunk: string,
    route: string,
    body: Record<string, unknown>,
    { isSignUp, opensRegistration }: SignIn = {},
  ): AppThunk<Answer<LoginRecord>> =>
  async (dispatch) => {
    const wasMarked = await signInMark.isSet();
    await signInMark.set();
    const answer = await dispatch(
      ask(thunk, route, body, loginReader, async (customer) => {
        if (toId(customer.customerId)) await dispatch(successLoginUpdate(customer, body, isSignUp));
      }),
    );
    const isSignedIn = answer?.success && toId(answer.results?.customerId);
    // Without an answer, now or at an earlier try, nobody knows what the back end did.
    if (answer && !isSignedIn && !wasMarked) await signInMark.clear();
    if (!answer?.success || opensRegistration || isSignedIn) return answer;
    return { success: false, msg: [NOBODY_SIGNED_IN] };
  };

type OtpCheck = { mobileNo: string; otp: string; isRegister?: boolean };

export const getLoginOTPVerify =
  ({ mobileNo, otp, isRegister }: OtpCheck): AppThunk<Answer<LoginRecord>> =>
  (dispatch) => {
    const type = modeOf(isRegister);
    const body = { mobile: mobileNo, otp, email: "", type, brand: BRAND };
    const follows = { opensRegistration: isRegister };
    return dispatch(signIn("getLoginOTPVerify", API_CONSTANTS.OTP_VERIFY, body, follows));
  };

type Registration = {
  mobileNo: string;
  firstName: string;
  lastName: string;
  emailId: string;
  dob: string;
  genderKey?: number | string;
  svoId?: number | string;
  /** The account at another service with which the registration began. */
  socialLoginData?: object | null;
  profileVerified?: number;
};

export const userRegister =
  (person: Registration): AppThunk<Answer<LoginRecord>> =>
  (dispatch, getState) => {
    const body = {
      mobile: person.mobileNo,
      email: person.emailId,
      firstName: person.firstName,
      lastName: person.lastName,
      password: "",
      socialLogin: person.socialLoginData ? 1 : 0,
      socialLoginId: 0,
      socialLoginType: 0,
      dateOfBirth: person.dob,
      gender: person.genderKey,
      email_subscription: "",
      brandShopIds: shopsExplored(getState()),
      profileVerified: person.profileVerified ?? 0,
      SVOId: person.svoId ?? 0,
      customerId: 0,
      referralCode: "",
      brand: BRAND,
    };
    return dispatch(signIn("userRegister", API_CONSTANTS.USER_REGISTER, body, { isSignUp: true }));
  };

/** A customer who comes with an account at another service. */
export type SocialLoginRequest = {
  socialLogin: 1;
  socialLoginId: string;
  socialLoginType: "google" | "facebook";
  mobileoremail: string;
  socialAuthCode: string;
  [more: string]: unknown;
};

export const performLogin =
  (request: SocialLoginRequest): AppThunk<Answer<LoginRecord>> =>
  (dispatch) => {
    const body = { ...request, brand: BRAND, shopId: BrandConstants.BRAND_ID_ULMORA };
    return dispatch(signIn("performLogin", API_CONSTANTS.USER_LOGIN, body));
  };
