/*
 * Fetches what surrounds the bag and puts it into the cart slice through thunks that hand a `call`
 * and its handlers to `customerRequest` or `runRequest`. `loadCompanions` starts the coupons, the
 * points and the top picks side by side without waiting, so they may arrive in any order, and each
 * fills its own part of the state. The loads for an empty bag and for an empty list are started
 * separately. `getTopPicks` and `getEmptyCartProducts` both write the recently viewed products, so
 * the later answer stays. `getDeliveryDays` stores nothing here and returns its result to the
 * caller.
 */
import { API_CONSTANTS } from "../../api/constants";
import { recommendationDataEngineApi } from "../../api/engine";
import { getDataApi, postDataApi } from "../../api/requests";
import { BrandConstants } from "../../config/brandConstants";
import { customerRequest } from "../../store/customerRequest";
import { runRequest } from "../../store/request";
import type { AppThunk } from "../../store/store";
import { toId } from "../../utils/ids";
import { shopOf } from "../../utils/product";
import {
  createCartObj,
  createWidgetObject,
  getCombinedRecommendations,
  getRecommendationData,
} from "../../utils/recommendations";
import type { CartItem, CartRecord, CouponData } from "./cartRecords";
import {
  setCouponData,
  setProductLoyalty,
  setRecentlyViewed,
  setTopPicks,
  setTopSellers,
} from "./cartSlice";

// What comes with a bag: coupons, points and products that may please as well. Failures leave what is there.

const { BRAND_ID_ULMORA, BRAND_KEY_ULMORA, BRAND_ID_MAPPING, BRAND_ID_CART } = BrandConstants;
const slice = "CartSlice";
const HEADERS = { shopid: BRAND_ID_ULMORA };

type Load = AppThunk<Promise<void>>;

type CouponQuery = {
  /**
   * The whole query is passed to the request as it is, so a field added to this type is sent along
   * too.
   */
  cartId: number | string;
  customerId: number;
  buyNow: boolean;
  /** Shops and brand keys, each joined by commas. */
  brandId: string;
  brand: string;
};

export const getCoupons =
  (query: CouponQuery): Load =>
  async (dispatch) => {
    const { brand, brandId } = query;
    // An empty bag gives two empty lists, and so does a lone shop without a mapped key for
    // `brand`. Nothing is asked then, and the stored coupons stay as they are.
    if (!brand || !brandId) return;
    const answer = await dispatch(
      customerRequest<CouponData>({
        slice,
        thunk: "getCoupons",
        // The brand fields travel twice, in the query and in the headers. `HEADERS` is spread
        // last, so its `shopid` would win over an earlier one.
        call: () =>
          getDataApi(API_CONSTANTS.COUPON_ELIGIBILE, query, { brand, brandId, ...HEADERS }),
        onSuccess: (coupons) => dispatch(setCouponData(coupons ?? {})),
      }),
    );
    // With no answer the coupons are emptied, so those of an earlier state of the bag aren't
    // offered any longer.
    if (!answer) dispatch(setCouponData({}));
  };

/** What the bag would earn. */
export const getBagPoints = (): Load => async (dispatch, getState) => {
  // Both ids come from the user's state and not from a bag passed in, so they must be up to date
  // before this is dispatched.
  const { customerId, cartId } = getState().CoreUserReducer;
  await dispatch(
    customerRequest<Parameters<typeof setProductLoyalty>[0][]>({
      slice,
      thunk: "getBagPoints",
      call: () => postDataApi(API_CONSTANTS.CART_PRODUCT_LOYALITY, { customerId, cartId }),
      onSuccess: (results) => {
        // The results are a list of which the first entry counts. An empty one leaves the points
        // that are already shown.
        if (results?.[0]) dispatch(setProductLoyalty(results[0]));
      },
    }),
  );
};

type BrandStores = Record<string, { productIds: string; storeId?: string }>;

/** The products of each shop, and the store from which its first one comes. */
export function brandStoresOf(rows: readonly CartItem[]) {
  const stores: BrandStores = {};
  for (const row of rows) {
    const known = stores[shopOf(row)];
    // The ids are kept as joined text, so they are split, completed and joined again for each row.
    // Rows of one shop with the products 5, 7 and "5" give "5,7", because the set compares texts.
    // A new shop starts from an empty set. The store code of its first row stays, even when that
    // row had none and a later one has.
    const ids = new Set(known?.productIds.split(",")).add(String(row.id_product));
    stores[shopOf(row)] = {
      storeId: known ? known.storeId : row.store_code,
      productIds: [...ids].join(),
    };
  }
  return stores;
}

export const getTopPicks =
  (rows: readonly CartItem[]): Load =>
  async (dispatch) => {
    const brandStoreIds = brandStoresOf(rows);
    // Without rows `brandStoreIds` is left out of the request altogether, since spreading `false`
    // adds no field.
    await dispatch(
      customerRequest({
        slice,
        thunk: "getTopPicks",
        call: () =>
          recommendationDataEngineApi(
            {
              pageName: API_CONSTANTS.CART_PAGE_NAME,
              brand: BRAND_KEY_ULMORA,
              shopid: BRAND_ID_ULMORA,
              ...(rows.length > 0 && { brandStoreIds }),
            },
            HEADERS,
          ),
        // One answer fills two rails: the groups are built once, then `recs_2_app` goes to the top
        // picks and `recs_1_app` to the recently viewed products.
        onSuccess: (results) => {
          const groups = createCartObj(results?.products ?? []);
          dispatch(setTopPicks(getCombinedRecommendations(groups, "recs_2_app")));
          dispatch(setRecentlyViewed(getCombinedRecommendations(groups, "recs_1_app")));
        },
      }),
    );
  };

/** What may fill an empty bag. */
export const getEmptyCartProducts = (): Load => async (dispatch) => {
  await dispatch(
    customerRequest({
      slice,
      thunk: "getEmptyCartProducts",
      call: () =>
        recommendationDataEngineApi(
          {
            pageName: API_CONSTANTS.EMPTY_CART,
            brandIds: BRAND_ID_CART,
            brandStoreIds: BRAND_ID_CART,
          },
          HEADERS,
        ),
      onSuccess: (results) => {
        const groups = createCartObj(results?.products ?? []);
        dispatch(setRecentlyViewed(getCombinedRecommendations(groups, "recs_2_empty_cart_app")));
      },
      // A refusal empties the rail here, whereas `getTopPicks` has no such handler and keeps the
      // earlier products.
      onRefusal: () => dispatch(setRecentlyViewed({})),
    }),
  );
};

/** What may please where a list found nothing. */
export const getTopSellers =
  (categoryId?: number | string): Load =>
  async (dispatch) => {
    await dispatch(
      runRequest({
        slice,
        thunk: "getTopSellers",
        call: () =>
          recommendationDataEngineApi({ pageName: API_CONSTANTS.EMPTY_PLP_PAGE, categoryId }),
        onSuccess: (results) =>
          dispatch(setTopSellers(getRecommendationData(createWidgetObject(results)))),
        onRefusal: () => dispatch(setTopSellers({})),
      }),
    );
  };

type Timelines = { postcode?: { timelines?: { estimated_delivery?: number | string } } };

/** Days until the warehouse delivers to a pincode; null when nobody said. */
export const getDeliveryDays =
  (pincode?: number | string): AppThunk<Promise<number | null>> =>
  async (dispatch) => {
    const answer = await dispatch(
      runRequest<Timelines>({
        slice,
        thunk: "getDeliveryDays",
        call: () =>
          postDataApi(API_CONSTANTS.SERVICE, {
            postcode: toId(pincode),
            storeId: "",
            storeCode: "",
          }),
      }),
    );
    // A caller must compare the result with null, because 0 days is a valid answer and falsy as
    // well.
    if (!answer?.success) return null;
    // A missing estimate becomes the text "undefined", which parses to NaN and so ends as null.
    // The parser stops at the first character that isn't a digit: "3-5" gives 3.
    const days = Number.parseInt(
      String(answer.results?.postcode?.timelines?.estimated_delivery),
      10,
    );
    return Number.isNaN(days) ? null : days;
  };

/** All that the bag screen shows beside the rows. */
export const loadCompanions =
  (bag: CartRecord): AppThunk =>
  (dispatch, getState) => {
    const rows = bag.products ?? [];
    // Both lists below are built from this one, so a shop and its key stand at the same position.
    // Rows of the shops 1, 1 and 6 give "1,6"; a shop without a key leaves its place empty rather
    // than moving the others up.
    const shops = [...new Set(rows.map(shopOf))];
    dispatch(
      getCoupons({
        cartId: bag.id_cart,
        customerId: getState().CoreUserReducer.customerId,
        buyNow: false,
        brandId: shops.join(),
        brand: shops.map((shop) => BRAND_ID_MAPPING[shop] ?? "").join(),
      }),
    );
    dispatch(getBagPoints());
    dispatch(getTopPicks(rows));
  };
