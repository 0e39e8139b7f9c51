/*
 * Sends requests for addresses, stores, the cart, captchas, employee offers and reviews, and hands
 * the answer back to the caller. Most go through `post`, which wraps `postDataApi` in
 * `runRequest`; the coupon terms are fetched with `getDataApi` and show the loader. Since
 * `dispatch` and `getState` come from the holder, `injectStore` must have run before any request
 * is made. A refusal also resolves with an answer, so callers have to look at `success` and not
 * just for null.
 */
import type { InferOutput } from "valibot";
import { af_remove_from_cart_bn } from "../../analytics/attribution";
import { CTRemovedCart } from "../../analytics/crm/products";
import { API_CONSTANTS } from "../../api/constants";
import type { ApiResponse } from "../../api/http";
import type { HttpHeaders } from "../../api/httpClient";
import { recordOf, text } from "../../api/reading";
import { getDataApi, postDataApi } from "../../api/requests";
import { BrandConstants } from "../../config/brandConstants";
import { addressListsReader } from "../../screens/location/state/addressSlice";
import { type StoreDetail, storesReader } from "../../screens/location/state/stores";
import { dispatch, getState } from "../holder";
import { ensureRegistered } from "../session/device";
import { type Request, runRequest } from "./request";

// Calls that many features share and that keep nothing in the store.
// Each resolves with the answer, or with null when none came; none rejects.

const BRAND = BrandConstants.BRAND_KEY_ULMORA;
type Id = number | string;

/**
 * No loader and no slice actions are passed, so these calls run without a visible sign and leave
 * no error message in the store. `thunk` only names the call in the log. As `reader` comes after
 * `headers`, a call that has a reader but no headers of its own passes `{}`.
 */
const post = <Results = unknown>(
  thunk: string,
  route: string,
  body: Record<string, unknown>,
  headers?: HttpHeaders,
  reader?: Request<Results>["reader"],
) =>
  dispatch(
    runRequest<Results>({
      slice: "commonCalls",
      thunk,
      reader,
      // Called inside the `try` of `runRequest`, so a failed request is logged and becomes null.
      call: () => postDataApi(route, body, headers),
    }),
  );

type Position = { latitude?: Id; longitude?: Id };

export const getSavedAddress = ({
  customerId,
  latitude = "",
  longitude = "",
}: Position & { customerId: number }) =>
  post(
    "getSavedAddress",
    API_CONSTANTS.GET_ADDRESS,
    { brand: BRAND, page: API_CONSTANTS.CHECKOUT, latitude, longitude, customerId },
    {},
    addressListsReader,
  );

/**
 * Every field is optional, so the type alone does not ensure that there is something to search by;
 * `storeApi` checks that.
 */
type StoreQuery = Position & {
  isStoreMode?: unknown;
  pincode?: Id;
  searchWord?: string;
  brand?: string;
  category?: string;
  services?: string;
  brandShopIds?: string;
};

/** Finds stores near a position, a pincode or a name. */
export async function storeApi(query: StoreQuery): Promise<ApiResponse<StoreDetail[]> | null> {
  const { latitude, longitude, isStoreMode, pincode, searchWord, brand } = query;
  // A brand or category alone is not enough: `{ brand, category }` gives null without a request,
  // while a pincode alone is sent. Callers can't tell this null from that of a failed call.
  if (!latitude && !longitude && !pincode && !searchWord) return null;
  const { category, services, brandShopIds } = query;
  // An empty category, service or shop list is left out of the body, whereas a missing pincode
  // goes as an empty text. The `shopid` header is set only when a brand is given.
  return post<StoreDetail[]>(
    "storeApi",
    API_CONSTANTS.STORE_LOCATION,
    {
      latitude,
      longitude,
      isStoreMode,
      pincode: pincode || "",
      searchWord,
      brand,
      ...(category && { category }),
      ...(services && { services }),
      ...(brandShopIds && { brandShopIds }),
    },
    brand ? { shopid: BrandConstants.ID_BRAND_MAPPING[brand] } : {},
    storesReader,
  );
}

/** Asks a store to call back. */
export const storeCall = (mobile: string) =>
  post("storeCall", API_CONSTANTS.STORE_CALL, { mobile, brand: BRAND });

type CartRow = {
  customerId: number;
  cartId: number;
  productId: Id;
  productAttributeId: Id;
  /** Tells rows of one size apart. */
  id_cart_product?: Id;
};

export async function deleteCart(row: CartRow, product: Parameters<typeof CTRemovedCart>[0]) {
  const answer = await post("deleteCart", API_CONSTANTS.CART_DELETE, row);
  // Only a confirmed removal is tracked; a refused or unanswered one leaves analytics untouched.
  // The brand is read after the answer, so it is the one selected by then.
  if (answer?.success) {
    CTRemovedCart(product, getState().BrandReducer.selectedApp);
    af_remove_from_cart_bn(product);
  }
  return answer;
}

type Move = { customerId: number; cartId: number; storeId?: Id; products: unknown[] };

export const moveToCart = (move: Move) => post("moveToCart", API_CONSTANTS.MOVE_TO_CART, move);

type Notice = {
  productId: Id;
  productAttributeId: Id;
  emailId: string;
  mobile: string;
  productShopId?: Id;
};

/** Has the shopper told when a size is back. */
export const getNotifyEmail = (notice: Notice) =>
  post("getNotifyEmail", API_CONSTANTS.NOTIFY_EMAIL, notice);

const captchaReader = recordOf({}, { image: text, requestId: text });
/**
 * Derived from the reader, so the type follows when the fields that are read change.
 */
export type Captcha = InferOutput<typeof captchaReader>;

/** The picture with which a sign-in begins. */
export async function getCaptchaApi() {
  await dispatch(ensureRegistered());
  // Read only after the wait above; taken earlier, the hash would be the one from before
  // `ensureRegistered` had finished.
  const { hash } = getState().CoreReducers.deviceData;
  return post("getCaptchaApi", API_CONSTANTS.GET_CAPTCHA_IMAGE, { hash }, {}, captchaReader);
}

/** An employee, and the offer that they ask for. */
export type EmployeePromoRequest = {
  vantiroId: string;
  discountType: Id;
  brandName: string;
  storeCode: string;
  organization: string;
  mobileNo: string;
};

/**
 * The three employee calls send the same details as their body, and verifying adds `customerOTP`
 * to them.
 */
export const employeeValidate = (employee: EmployeePromoRequest) =>
  post("employeeValidate", API_CONSTANTS.EMPLOYEE_VALIDATE, employee);

export const employeeVerifyOtp = (employee: EmployeePromoRequest & { customerOTP: string }) =>
  post("employeeVerifyOtp", API_CONSTANTS.EMPLOYEE_VERIFY_OTP, employee);

export const employeeResendOtp = (employee: EmployeePromoRequest) =>
  post("employeeResendOtp", API_CONSTANTS.EMPLOYEE_RESEND_OTP, employee);

/**
 * `brand` may be undefined but must be named, so a caller can't leave it out unnoticed.
 */
type AppliedPromo = {
  customerId: number;
  cartId: number;
  promocode: string;
  affliatecode: string;
  organization: string;
  /** Undefined keeps the standard one out of the body. */
  brand: string | undefined;
  brandId: Id;
  buyNow?: Id | boolean;
};

export const employeeApplyPromo = (promo: AppliedPromo) =>
  post("employeeApplyPromo", API_CONSTANTS.COUPON_APPLY_PROMO, promo);

type Reaction = { reviewId: Id; customerId: number; reaction: Id; type: string };

/** The shopper finds a review helpful, or not. */
export const addReactionReview = (reaction: Reaction) =>
  post("addReactionReview", API_CONSTANTS.ADD_REACTION_REVIEW, reaction);

/** A guest's order, for whom the number was given with it. */
export const guestUserContactUsApi = <Lines>(
  query: { orderId?: Id; mobile: number },
  reader: Request<Lines>["reader"],
) =>
  post<Lines>(
    "guestUserContactUsApi",
    API_CONSTANTS.GUEST_USER_CONTACTUS,
    { orderId: Number(query.orderId) || 0, mobile: query.mobile },
    {},
    reader,
  );

/**
 * This doesn't use `post`, as it reads with a get and wants the loader. The empty `loader` still
 * counts as given and shows the default look, a modal overlay; leaving it out would show none. The
 * caller brings the reader that fits `Terms`; with undefined, the results come back unchecked.
 */
export const fetchCouponTermAndConditions = <Terms>(
  promoCode: string,
  brand: string,
  brandId: Id,
  reader: Request<Terms>["reader"],
) =>
  dispatch(
    runRequest<Terms>({
      slice: "apis",
      thunk: "fetchCouponTermAndConditions",
      loader: {},
      reader,
      call: () =>
        getDataApi(API_CONSTANTS.COUPON_TERMS_AND_CONDITIONS, { promoCode, brand, brandId }),
    }),
  );
