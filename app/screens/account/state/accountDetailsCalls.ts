/*
 * Holds the account's server calls: arriving orders, profile update and deletion, and the change
 * of e-mail address. Each thunk hands customerRequest a call and, where the store must change, an
 * onSuccess that dispatches the result. The address change runs in order: getUpdateEmailMobileOTP,
 * getMobileOTPVerify, getEmailUpdateOtp, getEmailOTPVerify and last getEmailupdateSuccesfully. The
 * profile update and that last step both fetch the profile again, so the rest of the app sees the
 * new values.
 */
import { CTProfileUpdated } from "../../../analytics/crm/account";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { listOf } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { GET_APP_BRAND_CONFIG } from "../../../config/environment";
import { customerRequest } from "../../../store/requests/customerRequest";
import { LoginRequestHeader } from "../../../store/signIn/loginHeaders";
import {
  type OtpAllowance,
  otpAllowanceReader,
  sendsLeft,
} from "../../../store/signIn/otpAllowance";
import type { AppThunk } from "../../../store/store";
import {
  AccountDetailsSlice,
  type ArrivingOrder,
  arrivingOrderReader,
  setArrivingOrderList,
  setCompletedOTPAttempts,
  setmMaxOtpAllowed,
  setUpdateEmail,
} from "./accountDetailsSlice";
import { getUserInfo } from "./profileCalls";

/**
 * Spread into each request below, so that they all report to the same slice through its actions.
 */
const SLICE = { slice: "AccountDetailsSlice", actions: AccountDetailsSlice.actions };
const brand = BrandConstants.BRAND_KEY_ULMORA;

/** The orders on their way. */
export const getArrivingOrderListApi =
  (customerId: number, offSet = 0, limit = 10): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      customerRequest<ArrivingOrder[]>({
        ...SLICE,
        reader: listOf(arrivingOrderReader),
        thunk: "getArrivingOrderListApi",
        call: () =>
          postDataApi(API_CONSTANTS.GET_ORDER_ARRIVING, { customerId, brand, offSet, limit }),
        // The new page replaces the stored list; a caller that raises offSet doesn't get the pages
        // joined.
        onSuccess: (data) => dispatch(setArrivingOrderList({ data })),
      }),
    );

export type ProfileChange = {
  customerId: number;
  firstName: string;
  lastName: string;
  /** An id of `genderList`, or nothing when unknown. */
  gender?: number | "";
  /** "YYYY-MM-DD", or nothing when unknown. */
  dateOfBirth?: string;
  /**
   * Left out of the request when empty or missing.
   */
  email?: string;
  profileVerified?: number;
};

export const updateUserProfileApi =
  (change: ProfileChange): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch, getState) =>
    dispatch(
      customerRequest({
        ...SLICE,
        thunk: "updateUserProfileApi",
        call: () => {
          // The birth date and address are taken out because they are treated differently when
          // unknown: dateOfBirth goes as "", email not at all. With email "" the spread adds
          // nothing, so the body has no such key.
          const { email, dateOfBirth = "", ...others } = change;
          return postDataApi(API_CONSTANTS.USER_PROFILE_UPDATE, {
            ...others,
            dateOfBirth,
            email_subscription: 0,
            brand,
            ...(email && { email }),
          });
        },
        onSuccess: () => {
          const { customerId, firstName, lastName, gender } = change;
          // Not awaited: the update's promise can resolve before the fresh profile has arrived.
          dispatch(getUserInfo({ customerId }));
          const { selectedApp } = getState().BrandReducer;
          CTProfileUpdated({ firstName, lastName, gender }, selectedApp);
        },
      }),
    );

/**
 * Changes no account data in the store on success; the caller gets the answer, or null, and acts
 * on it.
 */
export const deleteUserProfileApi =
  (customerId: number): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest({
        ...SLICE,
        thunk: "deleteUserProfileApi",
        call: () => postDataApi(API_CONSTANTS.USER_PROFILE_DELETE, { customerId, brand }),
      }),
    );

// A new address takes two one-time passwords: one to the registered number, one to the address itself.

const sendOtp =
  (
    thunk: string,
    call: () => ReturnType<typeof postDataApi<OtpAllowance>>,
  ): AppThunk<Promise<ApiResponse<OtpAllowance> | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest<OtpAllowance>({
        ...SLICE,
        thunk,
        reader: otpAllowanceReader,
        call,
        // Both passwords share these two fields, so the later send overwrites the counts of the
        // earlier one. What is stored as completed is the number of sends left: 2 after the first
        // of 3.
        onSuccess: (allowance) => {
          dispatch(setmMaxOtpAllowed(allowance.MaxOtpAllowed));
          dispatch(setCompletedOTPAttempts(sendsLeft(allowance)));
        },
      }),
    );

/**
 * A function, so that the shop id is read from the brand configuration at each send and not once
 * when the module loads.
 */
const purpose = () => ({
  supportonlynewerversion: 1,
  mode: "emailUpdate",
  brand,
  brandShopIds: GET_APP_BRAND_CONFIG()?.shop_id,
});

export const getUpdateEmailMobileOTP = (to: { mobileNo: string; hashCode?: string }) =>
  sendOtp("getUpdateEmailMobileOTP", () =>
    postDataApi(
      API_CONSTANTS.OTP,
      { mobile: to.mobileNo, ...purpose(), SMSAutoPopulateCode: to.hashCode ?? "" },
      LoginRequestHeader,
    ),
  );

export const getEmailUpdateOtp = ({ email }: { email: string }) =>
  sendOtp("getEmailUpdateOtp", () => postDataApi(API_CONSTANTS.EMAIL_OTP, { email, ...purpose() }));

type OtpCheck = { mobileNo: string; otp: string; email: string };

/**
 * The rest tuple makes the route required and the headers optional, which lets the e-mail check
 * leave them out. There is no onSuccess: a check's outcome reaches the caller only through the
 * promise.
 */
const checkOtp =
  (
    thunk: string,
    { mobileNo, otp, email }: OtpCheck,
    ...[route, headers]: [route: string, headers?: typeof LoginRequestHeader]
  ): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest({
        ...SLICE,
        thunk,
        call: () =>
          postDataApi(route, { mobile: mobileNo, otp, email, type: "emailUpdate", brand }, headers),
      }),
    );

export const getMobileOTPVerify = (check: OtpCheck) =>
  checkOtp("getMobileOTPVerify", check, API_CONSTANTS.OTP_VERIFY, LoginRequestHeader);

export const getEmailOTPVerify = (check: OtpCheck) =>
  checkOtp("getEmailOTPVerify", check, API_CONSTANTS.EMAIL_OTP_VERIFY);

/** Makes the change. Only then does the new address count anywhere in the app. */
export const getEmailupdateSuccesfully =
  ({ email }: { email: string }): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch, getState) =>
    dispatch(
      customerRequest({
        ...SLICE,
        thunk: "getEmailupdateSuccesfully",
        call: () => postDataApi(API_CONSTANTS.UPDATE_SUCCESS, { email, brand }),
        // The address is stored first, then the profile is fetched. The customer id is read from
        // the store at this point, since the argument carries only the address.
        onSuccess: () => {
          dispatch(setUpdateEmail(email));
          dispatch(getUserInfo({ customerId: getState().CoreUserReducer.customerId }));
        },
      }),
    );
