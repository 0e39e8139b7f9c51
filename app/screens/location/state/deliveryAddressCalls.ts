/*
 * Thunks that post address requests for a purchase and keep the answers in the ManageAddressSlice
 * state. Each request goes through customerRequest, which is given the slice, a thunk name, the
 * call to make and what to do with a success. The thunks return what that dispatch returns, so a
 * caller can await a request as well as read the state. The last export resets what the delivery
 * check and the address change have stored.
 */
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import type { HttpHeaders } from "../../../api/httpClient";
import { postDataApi } from "../../../api/requests";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import { parseErrfromList } from "../../../utils/text/messages";
import { type AddressList, addressListsReader } from "./addressSlice";
import {
  ManageAddressSlice,
  setDeliveryPinCodeResponse,
  setHyperlocalUpdateData,
  setManageAddressErrorMessage,
  setSavedAddressResponse,
  setUpdateAddressResponse,
} from "./manageAddressSlice";

/**
 * Spread into every request below, so that they all report to the same slice.
 */
const SLICE = { slice: "ManageAddressSlice", actions: ManageAddressSlice.actions };

type SavedAddressQuery = {
  customerId: number;
  latitude?: number | string;
  longitude?: number | string;
};

/** @public */
export const getSavedAddressApi =
  ({ customerId, latitude = "", longitude = "" }: SavedAddressQuery): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      customerRequest<AddressList[]>({
        ...SLICE,
        thunk: "getSavedAddressApi",
        reader: addressListsReader,
        call: () =>
          postDataApi(API_CONSTANTS.GET_ADDRESS, {
            customerId,
            latitude,
            longitude,
            page: API_CONSTANTS.CHECKOUT,
          }),
        // Only the first list is used. The reader turns null into an empty array, in which case
        // list is undefined and an empty address list is stored.
        onSuccess: ([list]) => dispatch(setSavedAddressResponse({ data: list?.addresses ?? [] })),
      }),
    );

type PincodeQuery = {
  pincode?: number | string;
  storeId?: number | string;
  storeCode?: string;
  /** Empty for a guest. */
  customerId?: number | "";
  buyNow?: number | boolean;
};

/** Whether orders reach a pincode, and when. */
export const getDeliveryPincodeApi =
  (query: PincodeQuery, headers?: HttpHeaders): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest({
        ...SLICE,
        thunk: "getDeliveryPincodeApi",
        // The back end gets the code as a number named postcode, and pincode itself is taken out
        // of the body: "560038" is sent as 560038. A missing or non-numeric code becomes 0. The
        // other fields pass through unchanged.
        call: () => {
          const { pincode, ...others } = query;
          const postcode = Number(pincode) || 0;
          return postDataApi(API_CONSTANTS.SERVICE, { ...others, postcode }, headers);
        },
        // Stores the whole response body, not just its results.
        onSuccess: (_results, data) => dispatch(setDeliveryPinCodeResponse({ data })),
      }),
    );

type DeliveryAddress = {
  customerId: number;
  cartId: number;
  shippingAddressId?: number | string;
  invoiceAddressId?: number | string;
  buyNow?: number | boolean;
  globalExpress?: unknown;
};

/** Sends the bag to another address. */
export const updateAddressApi =
  (choice: DeliveryAddress): AppThunk<Promise<ApiResponse<unknown[]> | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest<unknown[]>({
        ...SLICE,
        thunk: "updateAddressApi",
        // The shipping id is made a number, with 0 for a missing one, while the invoice id goes
        // out as given. buyNow falls back to 0 only when it is undefined.
        call: () => {
          const { customerId, cartId, shippingAddressId, invoiceAddressId } = choice;
          const { buyNow = 0, globalExpress } = choice;
          const body = {
            customerId,
            cartId,
            shippingAddressId: Number(shippingAddressId) || 0,
            invoiceAddressId,
            geoLocation: AppConstants.DEFAULT_GEO_LOCATION_DATA,
            buyNow,
            globalExpress,
          };
          return postDataApi(API_CONSTANTS.SELECT_ADDRESS_CHECKOUT, body, {
            shopid: BrandConstants.BRAND_ID_ULMORA,
          });
        },
        // A success without results counts as a refusal: the message from the answer is stored as
        // the error, and the previous update response stays untouched.
        onSuccess: (results, data) => {
          if (results?.length) dispatch(setUpdateAddressResponse({ data }));
          else dispatch(setManageAddressErrorMessage(parseErrfromList(data.msg)));
        },
      }),
    );

/**
 * Empties the error, both responses and the hyperlocal flag, so that an earlier answer isn't taken
 * for a new one. The saved address response isn't reset here.
 */
export const clearUpdateAddress = (): AppThunk => (dispatch) => {
  dispatch(setManageAddressErrorMessage(""));
  dispatch(setUpdateAddressResponse({ data: {} }));
  dispatch(setDeliveryPinCodeResponse({ data: {} }));
  dispatch(setHyperlocalUpdateData(false));
};
