/*
 * Fetches coupons, loyalty points and product rails from the server and puts them into the cart
 * slice. Each exported loader is a thunk: it builds a payload from the bag's rows or from the
 * customer in the store, sends it through a shared request helper, and stores the result in the
 * success callback. The rails share one request builder and one way of picking a placement out of
 * the answer. One loader stores nothing and hands its rail to the caller instead. The screens read
 * the results from the cart state, so the loaders resolve without a value otherwise.
 */
import type { InferOutput } from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { recommendationDataEngineApi } from "../../../api/engine";
import type { Fields } from "../../../api/httpClient";
import { asSent, listOf, recordOf, text } from "../../../api/reading";
import { aemDataApi, getDataApi, postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { Request } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";
import { shopOf } from "../../../utils/catalogue/product";
import {
  createCartObj,
  createWidgetObject,
  getCombinedRecommendations,
  getPlacementvalue,
  getRecommendationData,
  type RecomWidget,
} from "../../../utils/catalogue/recommendations";
import { type AemPageModel, componentAemMapping } from "../../../utils/cms";
import { type CartItem, type CartRecord, type CouponData, couponDataReader } from "./cartRecords";
import {
  setCouponData,
  setProductLoyalty,
  setRecentAndTopPickPlacement,
  setRecentlyViewed,
  setTopPicks,
} from "./cartSlice";

// What comes with a bag: coupons, points and products that may please as well. Failures leave what is there.

const { BRAND_ID_ULMORA, BRAND_KEY_ULMORA, BRAND_ID_MAPPING, BRAND_ID_CART } = BrandConstants;
const slice = "CartSlice";
const HEADERS = { shopid: BRAND_ID_ULMORA };

type Load = AppThunk<Promise<void>>;

type CouponQuery = {
  cartId: number | string;
  customerId: number;
  buyNow: boolean;
  /** Shops and brand keys, each joined by commas. */
  brandId: string;
  brand: string;
};

const getCoupons =
  (query: CouponQuery): Load =>
  async (dispatch) => {
    const { brand, brandId } = query;
    // An empty bag has no shops, so both strings are empty and no request goes out; the coupons in
    // the store stay as they are. The same happens with a single shop that has no brand key. Two
    // such shops give "," and pass this check.
    if (!brand || !brandId) return;
    const answer = await dispatch(
      customerRequest<CouponData>({
        slice,
        thunk: "getCoupons",
        reader: couponDataReader,
        call: () =>
          getDataApi(API_CONSTANTS.COUPON_ELIGIBILE, query, { brand, brandId, ...HEADERS }),
        onSuccess: (coupons) => dispatch(setCouponData(coupons ?? {})),
      }),
    );
    // Only a missing answer empties the coupons here. An answer that came back, whatever it says,
    // doesn't reach this dispatch.
    if (!answer) dispatch(setCouponData({}));
  };

/** The coupons that hold for the bag, or for what is bought at once. */
export const getCouponList =
  ({ id_cart, products }: CartRecord, buyNow = false): Load =>
  (dispatch, getState) => {
    // The set names a shop once however many rows it has, in the order of the rows. Both lists
    // below are built from it, so the second brand key belongs to the second shop. A shop without
    // a key leaves an empty place, which keeps the positions in step.
    const shops = [...new Set(products?.map(shopOf))];
    return dispatch(
      getCoupons({
        cartId: id_cart,
        customerId: getState().CoreUserReducer.customerId,
        buyNow,
        brandId: shops.join(),
        brand: shops.map((shop) => BRAND_ID_MAPPING[shop] ?? "").join(),
      }),
    );
  };

const pointsReader = listOf(
  recordOf({
    brandPoints: listOf(recordOf({ name: text, points: asSent })),
    totalpoints: asSent,
  }),
);

/** What the bag would earn. */
const fetchCartProductLoyality = (): Load => async (dispatch, getState) => {
  const { customerId, cartId } = getState().CoreUserReducer;
  await dispatch(
    customerRequest<InferOutput<typeof pointsReader>>({
      slice,
      reader: pointsReader,
      thunk: "fetchCartProductLoyality",
      call: () => postDataApi(API_CONSTANTS.CART_PRODUCT_LOYALITY, { customerId, cartId }),
      // Only the first entry of the list is used. An empty list stores nothing, and then the check
      // after the request fills in an empty object if there were no points before.
      onSuccess: ([points]) => {
        if (points) dispatch(setProductLoyalty(points));
      },
    }),
  );
  // Until something is known, the notice keeps its place.
  if (getState().CartReducers.totalCartLoyalty === undefined) dispatch(setProductLoyalty({}));
};

type Rails = { products?: RecomWidget[] };

/** Asks the engine for rails of products. */
const askForRails = (
  thunk: string,
  payload: Fields,
  then?: Pick<Request<Rails>, "onSuccess" | "onRefusal">,
) =>
  customerRequest<Rails>({
    slice,
    thunk,
    // Callers that want the answer itself, such as getRecentlyViewedProducts, leave out `then` and
    // read what the dispatch resolves to.
    call: () => recommendationDataEngineApi(payload, HEADERS),
    ...then,
  });

/** One rail out of those that each shop has for a placement. */
const combined = (results: Rails | undefined, placement: string) =>
  getCombinedRecommendations(createCartObj(results?.products ?? []), placement);

type BrandStores = Record<string, { productIds: string; storeId?: string }>;

/** The products of each shop, and the store from which its first one comes. */
export function brandStoresOf(rows: readonly CartItem[]) {
  const stores: BrandStores = {};
  for (const row of rows) {
    // For a shop's first row `known` is undefined, which makes an empty set. Ids are compared as
    // strings because split gives strings; a number would slip in as a duplicate. Rows of one shop
    // with products 5, 7 and 5 from stores A, B and B give productIds "5,7" and storeId "A". If
    // the first row has no store code, a later one doesn't supply it.
    const known = stores[shopOf(row)];
    const ids = new Set(known?.productIds.split(",")).add(String(row.id_product));
    stores[shopOf(row)] = {
      storeId: known ? known.storeId : row.store_code,
      productIds: [...ids].join(),
    };
  }
  return stores;
}

const getTopPicks =
  (rows: readonly CartItem[]): Load =>
  async (dispatch) => {
    // Without rows `brandStoreIds` is left out altogether, since spreading false adds no key.
    const payload = {
      pageName: API_CONSTANTS.CART_PAGE_NAME,
      brand: BRAND_KEY_ULMORA,
      shopid: BRAND_ID_ULMORA,
      ...(rows.length > 0 && { brandStoreIds: brandStoresOf(rows) }),
    };
    await dispatch(
      askForRails("getTopPicks", payload, {
        // One answer fills two rails, each picked by its placement name.
        onSuccess: (results) => {
          dispatch(setTopPicks(combined(results, "recs_2_app")));
          dispatch(setRecentlyViewed(combined(results, "recs_1_app")));
        },
      }),
    );
  };

/** What may fill an empty bag. */
export const getEmptyCartProducts = (): Load => async (dispatch) => {
  const payload = {
    pageName: API_CONSTANTS.EMPTY_CART,
    brandIds: BRAND_ID_CART,
    brandStoreIds: BRAND_ID_CART,
  };
  await dispatch(
    askForRails("getEmptyCartProducts", payload, {
      onSuccess: (results) =>
        dispatch(setRecentlyViewed(combined(results, "recs_2_empty_cart_app"))),
      // A refusal empties the rail, so products stored earlier don't stay on show.
      onRefusal: () => dispatch(setRecentlyViewed({})),
    }),
  );
};

/**
 * The rail of one placement; nothing is stored.
 * @public
 */
export const getRecentlyViewedProducts =
  (placement: string, storeId?: number | string): AppThunk<Promise<RecomWidget | null>> =>
  async (dispatch) => {
    if (!placement) return null;
    // A store id that is missing, 0 or empty adds no filter to the payload, and the rail isn't
    // tied to a store.
    const ofStore = storeId && { rfm: `StoreIds:${storeId}`, rfb: false };
    const payload = { placements: placement, pageName: API_CONSTANTS.CART_PAGE_NAME, ...ofStore };
    const answer = await dispatch(askForRails("getRecentlyViewedProducts", payload));
    const rails = createWidgetObject(answer?.success ? answer.results : null);
    return getRecommendationData(rails, getPlacementvalue(placement));
  };

/**
 * Where the bag's rails stand, as a page of the CMS has it.
 * @public
 */
export const getRecentAndTopPicksPlacement =
  ({ uri }: { uri: string }): Load =>
  async (dispatch) => {
    // A failed call becomes null and the stored placement stays. A page that arrives without a
    // usable mapping does replace it, with an empty object.
    const page = await aemDataApi<AemPageModel>(uri).catch(() => null);
    if (page) dispatch(setRecentAndTopPickPlacement(componentAemMapping(page.data) ?? {}));
  };

/** All that the bag screen shows beside the rows. */
export const loadCompanions =
  (bag: CartRecord): AppThunk =>
  (dispatch) => {
    // Neither request is awaited, so they run side by side and may finish in either order. The
    // points are asked for by the cart id in the store, the rails by the rows passed in.
    dispatch(fetchCartProductLoyality());
    dispatch(getTopPicks(bag.products ?? []));
  };
