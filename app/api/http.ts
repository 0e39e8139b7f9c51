/*
 * Sends requests for the rest of the app and tells observers about them. A call is first checked
 * against network and configuration, then announced, sent, completed with its outcome and logged.
 * Callers must handle three results: a reply, null when nothing was sent, and a rejection when the
 * call failed. The exported client fixes the HTTP method and leaves the rest to one shared
 * function.
 */
import { isOnline } from "../platform/network";
import { getReduxStore } from "../store/holder";
import { logDebug, logError } from "../utils/logging/log";
import {
  type Fields,
  HttpError,
  type HttpHeaders,
  type HttpResponse,
  type Method,
  mergeHeaders,
  send,
  withParams,
} from "./httpClient";
import { type ApiCall, eachObserver } from "./observers";

/** The envelope in which all back ends answer. `msg` is a code, a list of codes, or the JSON text of such a list. */
export type ApiResponse<Results = unknown> = {
  success?: boolean;
  msg?: string | string[];
  results?: Results;
  rcs?: string;
};

export type Reply<Results = unknown> = HttpResponse<ApiResponse<Results>>;

/**
 * Milliseconds. It applies when a caller passes no time-out or undefined.
 */
const TIMEOUT = 15000;
const JSON_HEADERS = { "Content-Type": "application/json", Accept: "application/json" };
// The boundary belongs to the content type, and only the sender of the form knows it.
const FORM_HEADERS = { Accept: "application/json" };

/** Sends one request. Resolves with null, and sends nothing, while the phone is offline or the app not yet configured. */
async function api<Data = ApiResponse>(
  host: string,
  method: Method,
  route?: string,
  headers?: HttpHeaders | null,
  params?: Fields | null | "",
  data?: unknown,
  timeout = TIMEOUT,
  isMultipart = false,
): Promise<HttpResponse<Data> | null> {
  const state = getReduxStore()?.getState();
  // The main service's address stands for the whole configuration, so its absence also holds back
  // calls to other hosts.
  if (!isOnline() || !state?.ConfigReducer.AppConfig?.APIBaseUrl) return null;

  const url = host + (route ?? "");
  const request = {
    url: withParams(url, params),
    method,
    headers: mergeHeaders(isMultipart ? FORM_HEADERS : JSON_HEADERS, headers),
    data,
  };
  // One record serves the call from start to end. `url` is without the parameters, while
  // `request.url` includes them. `succeeded` starts as false, so the failing branch needn't set
  // it.
  const call: ApiCall = {
    host,
    method,
    route: route ?? "",
    url,
    headers: request.headers,
    params,
    data,
    timeout,
    screen: state.CoreReducers.currentRouteName,
    startedAt: Date.now(),
    succeeded: false,
    request,
  };
  // Observers may return a function from `started`, which is kept here to be told the final
  // status.
  const onEnd: ((status: number) => void)[] = [];
  eachObserver(({ started }) => {
    const ended = started?.(url, call.route, method);
    if (ended) onEnd.push(ended);
  });
  // The outcome is written into the record first, so observers see the finished call. Without a
  // response, as after a time-out, the end functions get status 0.
  const finish = (outcome: Partial<ApiCall>) => {
    Object.assign(call, outcome);
    eachObserver(({ finished }) => finished?.(call));
    for (const ended of onEnd) ended(call.response?.status ?? 0);
  };

  try {
    const response = await send<Data>(request, timeout);
    finish({ succeeded: true, response });
    logDebug("api", { method, url, params, data, response });
    return response;
  } catch (error) {
    finish({ response: error instanceof HttpError ? error.response : undefined, error });
    logApiError(error, call);
    // Rethrown so that the caller's promise rejects after observers and the log have been served.
    throw error;
  }
}

const logApiError = (error: unknown, { request, params, response }: ApiCall) =>
  logError("API Error - Details are below:", {
    reason: String(error),
    url: request.url,
    method: request.method,
    params,
    data: request.data,
    headers: request.headers,
    status: response?.status,
    response: response?.data,
    responseHeaders: response?.headers,
  });

type Headers = HttpHeaders | null;
type Params = Fields | null | "";

const withBody =
  (method: Method) =>
  <Data = ApiResponse>(
    host: string,
    route?: string,
    headers?: Headers,
    params?: Params,
    data?: unknown,
    timeout?: number,
    isMultipart?: boolean,
  ) =>
    api<Data>(host, method, route, headers, params, data, timeout, isMultipart);

/**
 * `get` has no place for a body, so its time-out is the fifth argument, but the sixth for the
 * other methods.
 */
export const apiClient = {
  get: <Data = ApiResponse>(
    host: string,
    route?: string,
    headers?: Headers,
    params?: Params,
    timeout?: number,
  ) => api<Data>(host, "get", route, headers, params, undefined, timeout),
  post: withBody("post"),
  put: withBody("put"),
  deleteRequest: withBody("delete"),
  patch: withBody("patch"),
};
