/*
 * Measures how long pages and back-end calls take, through the performance SDK. Page traces are
 * either started and stopped by the screen, or sent in one go with a time that was measured
 * elsewhere; both are built by trace, so their names and attributes agree. Requests are measured
 * by an observer of the API client, which starts a metric per call and stops it with the status of
 * the answer.
 */
import { observeApi } from "../api/observers";
import { GET_BUILD_MODE, GET_BUILD_VERSION } from "../config/environment";
import type { HttpMetric, Trace } from "../platform/sdks/interfaces";
import { sdks } from "../platform/sdks/sdks";
import { logError } from "../utils/logging/log";

export const PERFORM_PAGE_NAME = {
  HOME_PAGE: "Home Page",
  CLP: "CLP Page",
  BLP: "BLP Page",
  PLP: "PLP Page",
  PDP: "PDP page",
  CART_PAGE: "Cart Page",
  CHECKOUT_PAGE: "Checkout Page",
  WEDDING_PAGE: "Wedding Page",
  COLLECTION_PAGE: "Collection Page",
  SALE_PAGE: "Sale Page",
  LOOKBOOOK_PAGE: "Lookbook Page",
  ACCOUNT_PAGE: "Account Page",
  ADDRESS_PAGE: "Address Page",
  WISHLIST_PAGE: "Wishlist Page",
  MY_ACCOUNT: "My Account",
  ORDER_DETAIL_PAGE: "Order Detail",
  LOGIN_PAGE: "Login ",
  ORDER_PAGE: "Order Page",
  REVIEW_PAGE: "Review Page",
  RETURN_PAGE: "Return Page",
  SETTING_PAGE: "Setting Page",
  PROFILE_PAGE: "My Profile",
} as const;

/** The mode that the build started in: traces don't follow a switch to another environment. */
const buildMode = GET_BUILD_MODE();

/**
 * Outside of PROD the mode becomes part of the name, as in "HOME PAGE - DEV", which keeps those
 * traces apart from production's. Attributes given by the caller are spread last and win over the
 * standard ones.
 */
function trace(page: string, attributes = {}, metrics?: { time: number }) {
  const screenName = page.toUpperCase();
  return sdks.performance.startTrace(
    buildMode === "PROD" ? screenName : `${screenName} - ${buildMode}`,
    { screenName, buildMode, buildVersion: `v${GET_BUILD_VERSION()}`, ...attributes },
    metrics,
  );
}

/** Measures until `stopTrace`; a trace that is never stopped isn't reported. */
export const startTrace = (page: string) => trace(page);
/**
 * Accepts undefined, so a screen can call it even when no trace was started.
 */
export const stopTrace = async (started?: Trace) => started?.stop();

/**
 * The trace is stopped as soon as it has started, so its own duration means nothing; the measured
 * time travels as the metric, and cycle tells a first render from an update.
 */
const measured = (cycle: "mount" | "update") => async (page: string, time: number) => {
  const finished = await trace(page, { cycle }, { time });
  await finished.stop();
  return finished;
};
/** Reports a time that was measured already. */
export const startTraceLoadTime = measured("mount");
/** @public */
export const startTraceUpdateTime = measured("update");

/**
 * The url attribute is the route without its query, so "/menu?new=1" is reported as "/menu" and
 * calls that differ only in parameters share one value. The SDK still gets the full address as its
 * first argument.
 */
const startHttpMetric = (url: string, route: string, method = "") =>
  sdks.performance.startHttpMetric(url, method.toUpperCase(), { url: route.split("?")[0] ?? "" });
/**
 * A status that is missing or no number is reported as 0.
 */
const stopHttpMetric = async (metric?: HttpMetric, status?: number | string) =>
  metric?.stop(Number(status) || 0);

/** Measures every call to a back end from now on. */
export const measureApiCalls = () =>
  observeApi({
    started: (url, route, method) => {
      // Left as a promise so the request doesn't wait for the SDK. The answer may come before the
      // metric has started, so stopping is chained to that promise, and a failure of either step
      // is logged rather than thrown into the API call.
      const metric = startHttpMetric(url, route, method);
      return (status) => {
        metric
          .then((started) => stopHttpMetric(started, status))
          .catch((error) => logError(error, "measureApiCalls"));
      };
    },
  });
