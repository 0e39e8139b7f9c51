import { CTOTADownloadEvent, CTOTAEvent } from "../../analytics/crm/app";
import { BUILD_VERSION, GET_BUILD_MODE } from "../../config/environment";
import { getAppVersion } from "../../platform/device";
import { downloadUpdate, findUpdate, restartWithUpdate } from "../../platform/updates";
import { isRunning } from "../../screens/payment/state/attemptSlice";
import { getState } from "../../store/holder";
import { logError } from "../../utils/logging/log";
import { ROUTE_NAMES } from "../routes";
import { navigationRef } from "../service";

const build = () => ({
  appVersion: getAppVersion(),
  apiMode: GET_BUILD_MODE(),
  otaVersion: BUILD_VERSION,
});

const PAYING: readonly string[] = [ROUTE_NAMES.CHECKOUT, ROUTE_NAMES.PAYMENT_POLLING_PAGE];

/** Shoppers leave the app to read a one-time password or to confirm a payment, and come back to go on. */
const isBusy = () =>
  getState().LoginReducer.loginModalVisible ||
  isRunning(getState().PaymentAttemptReducer.attempt) ||
  !!navigationRef.getRootState()?.routes.some(({ name }) => PAYING.includes(name));

/**
 * Milliseconds. Whoever is back sooner goes on with what they did, and no update restarts the app. To Android the app
 * is left also while a permission is asked for, a photo is picked or another's sign-in lies over it.
 */
const ERRAND = 5 * 60_000;

let isChecking = false;
let isWaiting = false;

async function synchronise(awayFor: number) {
  if (isWaiting) {
    if (awayFor >= ERRAND && !isBusy()) await restartWithUpdate();
    return;
  }
  const found = await findUpdate();
  if (!found) {
    CTOTAEvent("UP_TO_DATE", build());
    return;
  }
  CTOTAEvent("DOWNLOADING_PACKAGE", build());
  await downloadUpdate();
  CTOTADownloadEvent("DownloadProgress", found.bytes, found.bytes, build());
  CTOTAEvent("INSTALLING_UPDATE", build());
  isWaiting = !found.isMandatory;
  CTOTAEvent("UPDATE_INSTALLED", build());
}

/** Looks for newer scripts each time the shopper comes back to the app. They install at the next return. */
export async function checkAppVersion(awayFor = Infinity) {
  if (isChecking) return;
  isChecking = true;
  try {
    await synchronise(awayFor);
  } catch (error) {
    logError(error, "checkAppVersion");
    CTOTAEvent("UNKNOWN_ERROR", build());
  } finally {
    isChecking = false;
  }
}
