/*
 * Builds the app's calls to its several hosts. Each function picks a host, adds the standard
 * headers and fields where its service gets them, and hands the result to `apiClient`. The
 * standard values are read from the store during the call, so a change of brand or shopper shows
 * in the next one.
 */
import { BrandConstants } from "../config/brandConstants";
import { GET_APP_CONFIG } from "../config/environment";
import { SETTINGS } from "../config/settings";
import { getState } from "../store/holder";
import { API_CONSTANTS } from "./constants";
import { type ApiResponse, apiClient } from "./http";
import { type Fields, type HttpHeaders, mergeHeaders } from "./httpClient";
import {
  type BodyOptions,
  getHeader,
  getJuspayHeader,
  getRequestData,
  getRequestDataForGet,
} from "./standard";

// The answer is null when nothing was sent; a failed call rejects. Thunks handle both.

// Without a configuration the HTTP core sends nothing, so the missing host is never used.
const host = (name: "APIBaseUrl" | "AEMApiBaseUrl" | "PrimeAiUrl" | "juspayAPIBaseUrl"): string =>
  GET_APP_CONFIG()?.[name] ?? "";

/** These belong to the shop of the brand in the body, not to the selected one. */
const ROUTES_OF_BODY_BRAND: readonly string[] = [
  API_CONSTANTS.GET_PDP_RATING_REVIEW,
  API_CONSTANTS.GET_PRODUCT_SIZE,
  API_CONSTANTS.NOTIFY_EMAIL,
  API_CONSTANTS.PRODUCT_LOYALTY,
];

/**
 * The body is used twice: its fields first steer `getRequestData`, then are laid over the result.
 * With brand "x" the standard part holds the selected brand's key, yet "x" is what gets sent. A
 * field that is present but undefined also replaces the standard one.
 */
const standardBody = (body: Fields) => ({ ...getRequestData(body as BodyOptions), ...body });

export function postDataApi<Results = unknown>(
  route = "",
  body: Fields = {},
  headers: HttpHeaders = {},
  timeout?: number,
) {
  const data = standardBody(body);
  // Merged last, so it beats even a `shopid` from the caller. A brand without a mapping gives
  // undefined, which `mergeHeaders` skips, and the earlier shop id stays.
  const shop = ROUTES_OF_BODY_BRAND.includes(route) && {
    shopid: BrandConstants.ID_BRAND_MAPPING[String(data.brand)],
  };
  return apiClient.post<ApiResponse<Results>>(
    host("APIBaseUrl"),
    route,
    mergeHeaders(getHeader(), headers, shop || null),
    null,
    data,
    timeout,
  );
}

/**
 * Goes to `SETTINGS.validationUrl` when that is set, else to the usual host. The brand in the body
 * has no influence on the shop id here.
 */
export const postValidateApi = <Results = unknown>(
  route = "",
  body: Fields = {},
  headers: HttpHeaders = {},
  timeout?: number,
) =>
  apiClient.post<ApiResponse<Results>>(
    SETTINGS.validationUrl || host("APIBaseUrl"),
    route,
    mergeHeaders(getHeader(), headers),
    null,
    standardBody(body),
    timeout,
  );

/** Uploads: the device travels in the form instead of the headers. */
export function postFormDataApi<Results = unknown>(
  route: string,
  form: FormData,
  timeout?: number,
) {
  const { deviceData, deviceId } = getState().CoreReducers;
  // These go into the caller's own form, and `append` adds without replacing: a form that is
  // passed a second time carries each of them twice.
  form.append("deviceToken", deviceData.deviceToken);
  form.append("hash", deviceData.hash);
  form.append("deviceId", deviceId);
  form.append("validateHash", "false");
  form.append("brand", "ulmora");
  return apiClient.post<ApiResponse<Results>>(
    host("APIBaseUrl"),
    route,
    null,
    null,
    form,
    timeout,
    true,
  );
}

/**
 * The caller's params win over standard ones of exactly the same spelling, whereas headers are
 * matched without regard to case.
 */
export const getDataApi = <Results = unknown>(
  route = "",
  params: Fields = {},
  headers: HttpHeaders = {},
) =>
  apiClient.get<ApiResponse<Results>>(
    host("APIBaseUrl"),
    route,
    mergeHeaders(getHeader(), headers),
    {
      ...getRequestDataForGet(),
      ...params,
    },
  );

/**
 * Neither the device headers nor the standard params are added, so the caller must pass each param
 * that the route needs.
 */
export const getJuspayApiData = <Results = unknown>(
  route = "",
  params: Fields = {},
  headers: HttpHeaders = {},
) =>
  apiClient.get<ApiResponse<Results>>(
    host("juspayAPIBaseUrl"),
    route,
    mergeHeaders(getJuspayHeader(), headers),
    params,
  );

/**
 * Only the path is passed on, and the answer is typed as the page itself, without the
 * `ApiResponse` wrapper.
 */
export const aemDataApi = <Page = unknown>(path = "") =>
  apiClient.get<Page>(host("AEMApiBaseUrl"), path);

export const primeAiApi = <Data = unknown>(path: string) =>
  apiClient.get<Data>(host("PrimeAiUrl"), path);
