import { initAfListeners } from "../analytics/attribution";
import { type LinkRecord, set_af_utm_parameters } from "../analytics/attributionSlice";
import { addCleverTapAPIListeners, initCleverTapListeners } from "../analytics/crm/push";
import { getLaunchLink, onLink } from "../platform/links";
import { isRunning } from "../screens/payment/state/attemptSlice";
import { setIsNavigated } from "../store/brand/brandSlice";
import { dispatch, getReduxStore } from "../store/holder";
import { logError } from "../utils/logging/log";
import { isAFOnelink } from "../utils/text/links";
import { handleAEMNavigation } from "./linkRouter";
import { getPathName, parseLink, rawQuery, withoutAuthKey } from "./links";
import { ROUTE_NAMES } from "./routes";
import { navigationRef } from "./service";

/** Milliseconds in which a link counts once: the system and the attribution service can both report it. */
const SAME_WISH = 3000;

/** Links on their way, the first being opened. */
const inbox: string[] = [];
let isOpening = false;
let last = { link: "", at: 0 };

/**
 * A link waits until the splash is over, and where it depends on the brand, until there is one. It also waits for a
 * payment: the page on which that ends would replace the link's, and an iPhone would close the bank's page instead of
 * the sheet beneath it.
 */
function canOpen(link: string) {
  const isStarted =
    navigationRef.isReady() && navigationRef.getRootState()?.routes[0]?.name !== ROUTE_NAMES.SPLASH;
  const state = getReduxStore()?.getState();
  if (!isStarted || !state || isRunning(state.PaymentAttemptReducer.attempt)) return false;
  const { host, isKnownHost, brandKey } = parseLink(link) ?? {};
  const isForeign = host && !isKnownHost;
  return !!(brandKey || isForeign || state.BrandReducer.selectedApp);
}

/** What later events name as the campaign that led here. */
function toLinkRecord(link: string): LinkRecord {
  const url = withoutAuthKey(link);
  return { url, path: getPathName(url).split("/").filter(Boolean), query: rawQuery(url) };
}

async function openNext() {
  const [link] = inbox;
  if (!link || isOpening || !canOpen(link)) return;
  isOpening = true;
  dispatch(set_af_utm_parameters({ data: toLinkRecord(link) }));
  dispatch(setIsNavigated());
  await handleAEMNavigation(navigationRef, link);
  inbox.shift();
  last = { link, at: Date.now() };
  isOpening = false;
  openNext();
}

/** Every link that reaches the app from outside goes through here: one after the other, and each once. */
export function handleDeepLinking(event?: string | { url?: string } | null) {
  const link = (typeof event === "string" ? event : event?.url)?.trim();
  if (!link || inbox.includes(link)) return;
  if (link === last.link && Date.now() - last.at < SAME_WISH) return;
  inbox.push(link);
  openNext();
}

let isListening = false;

/** Listens for links as long as the app runs; the one that launched it opens once. */
export function initializeDeepLink() {
  if (isListening) return;
  isListening = true;
  // Short links come back from the attribution service with the address that they stand for.
  const receive = (link: string | null) => {
    if (link && !isAFOnelink(link)) handleDeepLinking(link);
  };
  getLaunchLink()
    .then(receive)
    .catch((error) => logError(error, "initializeDeepLink"));
  onLink(receive);
  initAfListeners(handleDeepLinking);
  addCleverTapAPIListeners(handleDeepLinking);
  initCleverTapListeners(handleDeepLinking);
  // A link may wait for another page or for the store. The time-out lets a payment that has just ended open its page
  // first.
  navigationRef.addListener("state", openNext);
  getReduxStore()?.subscribe(() => {
    if (inbox.length > 0) setTimeout(openNext);
  });
}
