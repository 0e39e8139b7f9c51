import { PLATFORM } from "../../platform/device";
import { sdks } from "../../platform/sdks/sdks";
import { log, logError } from "../../utils/logging/log";
import { isAFOnelink } from "../../utils/text/links";
import { installedApp } from "./engine";

const IMPORTANCE = 5;
const DEBUG_LEVEL = 3;

/** Starts messages for the selected brand: each brand has a channel of its own. */
export function initCleverTap(brand?: string | null) {
  try {
    sdks.crm.registerForPush();
    if (!brand) return;
    const key = brand.toUpperCase();
    sdks.crm.createNotificationChannel(
      `${key}_CT_Channel_ID`,
      `${key}_CT Channel`,
      `${key}_CT Channel Description`,
      IMPORTANCE,
      true,
    );
    sdks.crm.setDebugLevel(DEBUG_LEVEL);
    if (brand === installedApp) shareAttributionId();
  } catch (error) {
    logError(error, "init CleverTap Error", "initCleverTap");
  }
}

/** Lets the attribution service know the customer as the CRM service does. */
function shareAttributionId() {
  sdks.crm.profileGetCleverTapAttributionIdentifier((error, id) => {
    if (id) sdks.attribution.setCustomerUserId(id, (result) => log("setCustomerUserId", result));
    else logError(error, "profileGetCleverTapAttributionIdentifier");
  });
}

type OpenLink = (link: string) => void;

// Android opens the link of a notification itself. Short links come back through the attribution service.
const opener = (openLink: OpenLink) => (link?: string) => {
  if (PLATFORM === "ios" && link && !isAFOnelink(link)) openLink(link);
};

/** Opens the links of tapped notifications. Gives the function that ends it. */
export function addCleverTapAPIListeners(openLink: OpenLink) {
  const open = opener(openLink);
  return sdks.crm.addListener("CleverTapPushNotificationClicked", (payload) => {
    log("addCleverTapAPIListeners", payload);
    open(payload.customExtras?.wzrk_dl);
  });
}

/** Opens the link of the notification that launched the app. */
export function initCleverTapListeners(openLink: OpenLink) {
  const open = opener(openLink);
  sdks.crm.getInitialUrl((_error, link) => {
    log("initCleverTapListeners", link);
    open(link);
  });
}
