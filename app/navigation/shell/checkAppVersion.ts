import { CTOTADownloadEvent, CTOTAEvent } from "../../analytics/crm/app";
import { BUILD_VERSION, GET_BUILD_MODE } from "../../config/environment";
import { getAppVersion } from "../../platform/device";
import { downloadUpdate, findUpdate, restartWithUpdate } from "../../platform/updates";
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
  !!navigationRef.getRootState()?.routes.some(({ name }) => PAYING.includes(name));

let isRunning = false;
let isWaiting = false;

async function synchronise() {
  if (isWaiting) {
    if (!isBusy()) await restartWithUpdate();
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
export async function checkAppVersion() {
  if (isRunning) return;
  isRunning = true;
  try {
    await synchronise();
  } catch (error) {
    logError(error, "checkAppVersion");
    CTOTAEvent("UNKNOWN_ERROR", build());
  } finally {
    isRunning = false;
  }
}
