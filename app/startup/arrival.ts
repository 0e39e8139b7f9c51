import type { BrandKey, BrandName } from "../config/brandKeys";
import { BrandTable } from "../config/brands";
import { withoutAuthKey } from "../navigation/links";
import { getLaunchLink, onLink } from "../platform/links";
import { getCurrentStore } from "../screens/location/state/storeChoice";
import { setDeepLinkQr, setFromUrlFlag } from "../store/brand/brandSlice";
import { changeAppBrand } from "../store/brand/brandThunks";
import { dispatch, getState } from "../store/holder";
import { setDeliveryOptions } from "../store/requests/loaderSlice";
import { resetPrefUrlValue, setPrefUrlValue } from "../store/session/coreSlice";
import { logError } from "../utils/logging/log";
import { isAFOnelink } from "../utils/text/links";

/** Whether a link has just come. The screen that it opens keeps it as the way there, the next one clears it. */
let isJustSet = false;

export function leaveReferrer() {
  if (isJustSet) isJustSet = false;
  else dispatch(resetPrefUrlValue());
}

/** The brand and store that a "/store" link names, if both are real. */
function storeOfLink(link: string) {
  try {
    const { pathname, searchParams } = new URL(link);
    const brandKey = searchParams.get("brand") ?? "";
    const storeId = searchParams.get("storeId") ?? "";
    const brand = BrandTable[brandKey.toUpperCase() as BrandName];
    const isSelectable = getState().ConfigReducer.BrandConfigList.some(
      (record) => record.brandKey === brandKey,
    );
    return pathname === "/store" && isSelectable && /^\d+$/.test(storeId)
      ? { brand, storeId }
      : undefined;
  } catch {
    return undefined;
  }
}

/** Turns to the brand and store of a store's own link, as on a poster in that store. */
function handleStoreBrandOn(link: string) {
  const found = storeOfLink(link);
  if (!found) return;
  const { brand, storeId } = found;
  dispatch(setFromUrlFlag(true));
  dispatch(changeAppBrand(brand.brandKey));
  dispatch(getCurrentStore(brand.brandKey as BrandKey, storeId));
}

function arriveBy(link: string) {
  if (link.includes("/qrscan")) dispatch(setDeepLinkQr(true));
  dispatch(setPrefUrlValue(withoutAuthKey(link)));
  isJustSet = true;
  if (!isAFOnelink(link)) handleStoreBrandOn(link);
}

/** Notes how the shopper came, with the launch and with every later link. Which page opens is the link router's. */
export function watchArrivals() {
  getLaunchLink()
    .then((link) => link && arriveBy(link))
    .catch((error) => logError(error, "App", "getLaunchLink"));
  return onLink((link) => {
    dispatch(setDeliveryOptions({}));
    arriveBy(link);
  });
}
