import { parse } from "valibot";
import { AppConstants } from "../config/appConstants";
import { BrandConstants } from "../config/brandConstants";
import type { BrandRecord } from "../config/brands";
import { GET_APP_CONFIG, GET_BUILD_MODE } from "../config/environment";
import { UIStrings } from "../config/uiStrings";
import { getAppVersion } from "../platform/device";
import { getState } from "../store/holder";
import { getBrandNameByKey } from "../utils/brands";
import { type Engagement, type RecomWidget, railsReader } from "../utils/catalogue/recommendations";
import { API_CONSTANTS } from "./constants";
import { type ApiResponse, apiClient, type Reply } from "./http";
import { type Fields, type HttpHeaders, mergeHeaders } from "./httpClient";
import { isRecord } from "./reading";
import { getDataApi, postDataApi } from "./requests";
import { inStoreChoice, region, type ShopOptions, selectedShopId, sessionId } from "./standard";

// The engine of lists, search and recommendations: its field names differ from the main service's in their case.

export function getHeaderForPlpEngine({ productShopId, productConfig }: ShopOptions = {}) {
  const state = getState();
  const { deviceId, deviceData } = state.CoreReducers;
  return {
    shopId: productShopId || productConfig?.shop_id || selectedShopId(state),
    deviceId,
    deviceToken: deviceData.deviceToken,
    hash: deviceData.hash,
    deviceType: "app",
    device: "app",
    secureKey: GET_APP_CONFIG()?.PLPEngineSecureKey,
    requestBrand: BrandConstants.BRAND_MQ,
  };
}

export const getBrandNameForPlpEngine = (title = "") =>
  BrandConstants.BRAND_NAME_PLP_ENGINE[title] ?? title;

type EngineOptions = Pick<ShopOptions, "productShopId"> & {
  productConfig?: Partial<BrandRecord>;
  shopid?: unknown;
  brandShopId?: unknown;
};

export function getRequestDataForPlpEngine(options: EngineOptions = {}) {
  const state = getState();
  const { deviceId, deviceData, prefUrlValue } = state.CoreReducers;
  const brand = options.productConfig ?? state.BrandReducer.selectedBrandConfig;
  return {
    appVersion: getAppVersion(),
    otaVersion: state.ConfigReducer.BUILD_VERSION,
    deviceId,
    deviceType: "app",
    shopId: options.productShopId || options.shopid || options.brandShopId || brand.shop_id,
    hash: deviceData.hash,
    brand: getBrandNameForPlpEngine(brand.brandTitle),
    deviceToken: deviceData.deviceToken,
    sessionId: sessionId(deviceData.deviceToken),
    regionID: region(state),
    pref: prefUrlValue,
    utmSource: prefUrlValue,
  };
}

// Without a configuration the HTTP core sends nothing, so the missing host is never used.
const host = () => GET_APP_CONFIG()?.PLPEngineBaseUrl ?? "";

export const postPLPEngineDataApi = <Results = unknown>(
  route = "",
  body: Fields = {},
  headers: HttpHeaders = {},
  timeout?: number,
) =>
  apiClient.post<ApiResponse<Results>>(
    host(),
    route,
    mergeHeaders(getHeaderForPlpEngine(), headers),
    null,
    { ...getRequestDataForPlpEngine(body), ...body },
    timeout,
  );

export const getPLPEngineDataApi = <Results = unknown>(
  route = "",
  params: Fields = {},
  headers: HttpHeaders = {},
) =>
  apiClient.get<ApiResponse<Results>>(
    host(),
    route,
    mergeHeaders(getHeaderForPlpEngine(), headers),
    { ...getRequestDataForPlpEngine(), ...params },
  );

/** The payload over the defaults of a list request; a field without a value counts as not given. */
export function getEnginePayload(payload: Fields): Fields {
  const given = Object.entries(payload).filter(([, value]) => value !== undefined);
  return {
    searchWord: "",
    categoryId: -1,
    categoryName: "",
    sorting: "",
    fp: "",
    storeId: inStoreChoice(getState())?.store?.storeId ?? 0,
    limit: 24,
    offset: 0,
    pageNo: 1,
    validateHash: false,
    ...Object.fromEntries(given),
  };
}

/** What a recommendation depends on: the value of the bag in paise, and where the shopper came from. */
export function engineContext() {
  const { CartReducers, CoreReducers, CoreUserReducer } = getState();
  const { prefUrlValue } = CoreReducers;
  return {
    cv: Math.round((Number(CartReducers.cartData[0]?.finalcartvalue) || 0) * 100),
    pref: prefUrlValue,
    referer: prefUrlValue,
    cartId: CoreUserReducer.cartId,
    regionID: region(getState()),
  };
}

type Recommendations = { products?: RecomWidget[]; [more: string]: unknown };

/** Rails stand on most screens, so they are read here, for all who ask. Unreadable ones reject, as a failed call does. */
function withRailsRead(reply: Reply | null): Reply<Recommendations> | null {
  if (!isRecord(reply?.data)) return null;
  const { success, results } = reply.data;
  return {
    ...reply,
    data: { ...reply.data, results: success ? parse(railsReader, results) : undefined },
  };
}

export function recommendationDataEngineApi(payload: Fields = {}, headers: HttpHeaders = {}) {
  const { BrandReducer, CoreReducers } = getState();
  const brandKey = String(payload.brand || BrandReducer.selectedApp || "");
  const shared = engineContext();
  return postPLPEngineDataApi(
    API_CONSTANTS.FETCH_PRODUCTS,
    {
      ...getEnginePayload(payload),
      ...shared,
      brand: getBrandNameForPlpEngine(getBrandNameByKey(brandKey)),
      isVisualSearch: "0",
      pref: CoreReducers.secPrefUrlValue || shared.pref,
    },
    headers,
  ).then(withRailsRead);
}

export const engageDataPlpEngineApi = (payload: Fields) =>
  getPLPEngineDataApi<Engagement>(API_CONSTANTS.GET_ENGAGE_DATA, {
    ...getEnginePayload(payload),
    ...engineContext(),
    brand: getState().BrandReducer.selectedApp,
    excludeHtml: true,
  });

// The main service answers the same questions, under its own names.

function mainContext(payload: Fields) {
  const { cv, pref, referer } = engineContext();
  const { BrandReducer, HomeReducers } = getState();
  return {
    ...payload,
    brand: BrandReducer.selectedApp,
    rcs: payload.rcs || HomeReducers.rcsValue,
    cv,
    pref,
    referer,
  };
}

/** Only the live service knows the regions. */
function liveRegion() {
  const regionId =
    GET_BUILD_MODE() === "PROD" ? region(getState()) : AppConstants.DEFAULT_REGION_ID;
  return { regionId, rid: regionId };
}

/** @public */
export const recommendationDataApi = (payload: Fields = {}, headers: HttpHeaders = {}) =>
  postDataApi(
    `${API_CONSTANTS.PRODUCTS}/${payload.path || payload.pageName}`,
    {
      ...mainContext(payload),
      brand: payload.brand || getState().BrandReducer.selectedApp,
      requestMode: API_CONSTANTS.RECOMMENDED,
      isVisualSearch: "0",
      regionId: region(getState()),
    },
    headers,
  ).then(withRailsRead);

/** @public */
export const micrositeRecommendationDataApi = (payload: Fields = {}, headers: HttpHeaders = {}) =>
  postDataApi(
    `${API_CONSTANTS.PRODUCTS}/${payload.pageName}`,
    {
      ...mainContext(payload),
      ...liveRegion(),
      requestMode: API_CONSTANTS.CONTEXT,
      isVisualSearch: "0",
    },
    headers,
  ).then(withRailsRead);

/** @public */
export function engageDataApi({ pageName, ...payload }: Fields) {
  const token = getState().CoreReducers.deviceData.deviceToken;
  const isRegistered = token && token !== AppConstants.DEFAULT_DEVICE_TOKEN;
  return getDataApi<Engagement>(`${API_CONSTANTS.ENGAGE}/${pageName}`, {
    ...mainContext(payload),
    ...liveRegion(),
    excludeHtml: true,
    ...(isRegistered && { sessionId: sessionId(token) }),
  });
}

const TRACKING_DELAY = 2000;
const NO_LINK: readonly string[] = [UIStrings.NA, UIStrings.N_SLASH_A];

type Tracked = {
  trackingUrl?: string;
  clickTrackingURL?: string;
  clickURL?: string;
  productsClickAndLabelData?: { clickURL?: string };
};

/** Tells the engine that a product or banner was pressed, once the page that it opens has had time to load. */
export function parseTrackingData(item?: Tracked | null) {
  const url =
    item?.trackingUrl ||
    item?.clickTrackingURL ||
    item?.clickURL ||
    item?.productsClickAndLabelData?.clickURL;
  if (!url || NO_LINK.includes(url)) return;
  // The local back end has no certificate.
  const isSafe = GET_BUILD_MODE() === "PROD" ? /^https:/i : /^https?:/i;
  if (!isSafe.test(url)) return;
  // The address came with a banner and may be anybody's: it gets neither headers nor cookies of the app.
  setTimeout(() => {
    fetch(url, { credentials: "omit" }).catch(() => {});
  }, TRACKING_DELAY);
}
