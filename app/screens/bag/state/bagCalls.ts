import type { GenericSchema } from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import type { Fields, HttpHeaders } from "../../../api/httpClient";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { dispatch } from "../../../store/holder";
import { runRequest } from "../../../store/requests/request";
import { toId } from "../../../utils/ids";
import { type Estimates, estimatesReader } from "../../productPage/delivery/promise";

// Calls around the bag that keep nothing in the store. Null when no answer came; none rejects.

type Id = number | string;

const post = <Results>(
  thunk: string,
  route: string,
  body: Fields,
  headers?: HttpHeaders,
  reader?: GenericSchema<unknown, Results>,
) =>
  dispatch(
    runRequest<Results>({
      slice: "bagCalls",
      thunk,
      reader,
      call: () => postDataApi(route, body, headers),
    }),
  );

type Coupon = {
  route: "/coupon/applyPromo" | "/coupon/deletePromo";
  cartId: Id;
  customerId: Id;
  /** The shop that gives the coupon. */
  brandId: Id;
  promocode: string;
  /** Only needed to take it off. */
  offerId?: Id;
  buyNow?: 0 | 1 | boolean;
  /** An employee's offer is made of several. */
  specificCouponIds?: readonly Id[];
};

type CouponAnswer = ApiResponse & {
  payableAmount?: { preCoupon?: Id; postCoupon?: Id };
};

/** Applies a coupon to the bag, or takes it off. To be run by `changeBag`. */
export const couponOperations = ({
  route,
  customerId,
  offerId,
  specificCouponIds,
  ...more
}: Coupon): Promise<CouponAnswer | null> =>
  post("couponOperations", route, {
    ...more,
    customerId: toId(customerId),
    brand: BrandConstants.BRAND_ID_MAPPING[toId(more.brandId)],
    ...(specificCouponIds && { specificCouponId: specificCouponIds }),
    ...(route === API_CONSTANTS.COUPON_REMOVE_PROMO && { offerId }),
  });

type PincodeQuery = { pincode?: Id; storeId?: Id; storeCode?: string; customerId?: Id };

/** When the warehouse, an express delivery and a monogram reach a pincode. */
export const getDeliveryPincode = (
  { pincode, storeId = "", storeCode = "", customerId = "" }: PincodeQuery,
  headers?: HttpHeaders,
) =>
  post<Estimates>(
    "getDeliveryPincode",
    API_CONSTANTS.SERVICE,
    { postcode: toId(pincode), storeId, storeCode, customerId },
    headers,
    estimatesReader,
  );

/**
 * Stores near a place.
 * @public
 */
export const getLocationData = (query: Fields) =>
  post("getLocationData", API_CONSTANTS.STORE_LOCATION, query);
