import { HttpError, type HttpRequest, send } from "../../api/httpClient";
import { BrandConstants } from "../../config/brandConstants";
import { BRANDS } from "../../config/brandKeys";
import { BrandTable } from "../../config/brands";
import { getAppBrandConfig } from "../../config/environment";
import { SERVER } from "../../config/hosts";
import { SETTINGS } from "../../config/settings";
import type { Fields } from "../../platform/sdks/interfaces";
import { sdks } from "../../platform/sdks/sdks";
import { getState } from "../../store/holder";
import { toId } from "../../utils/ids";
import { logDebug, logError } from "../../utils/logging/log";
import { htmlDecode } from "../../utils/text/texts";
import type { Item } from "../item";
import { isOn } from "../reporter";
import { CLEVERTAP_EVENT_NAME } from "./vocabulary";

const { GR, GRIW } = BrandTable;

/** The brand whose own app this is; none in the app with all brands. Only its account has an SDK here. */
export const installedApp = getAppBrandConfig().brandKey;

/** The brand of a shop, none for the marketplace. Innerwear counts as its parent brand, which has the account. */
export const getBrandName = (shopId: unknown): string | undefined =>
  toId(shopId) === GRIW.shop_id ? GR.brandKey : BrandConstants.BRAND_ID_MAPPING[toId(shopId)];

const brands = Object.values(BrandTable).filter((row) => "shop_id" in row);
const checkBrandKey = (title: unknown) =>
  getBrandName(brands.find(({ brandTitle }) => brandTitle === title)?.shop_id);

export const checkProductBrand = (product?: Item | null, fallback?: string | null) =>
  getBrandName(product?.ShopID || product?.id_shop) ||
  checkBrandKey(product?.brand) ||
  fallback ||
  getState().BrandReducer.selectedApp;

const text = (value: unknown) => htmlDecode(String(value ?? ""));

function flattened(value: unknown) {
  if (value === 0) return 0; // says something, unlike other empty values
  if (Array.isArray(value)) return value.map(text).join(",");
  if (typeof value !== "object" || value === null) return text(value);
  return Object.entries(value)
    .map(([key, entry]) => `${key}:${text(entry)}`)
    .join(",");
}

/** The service takes flat properties only; empty ones are left out. */
export const filterObject = (properties: Fields): Fields =>
  Object.fromEntries(
    Object.entries(properties)
      .map(([name, value]) => [name, flattened(value)])
      .filter(([, value]) => value !== ""),
  );

const { ProductViewed, AddWishlist, RemoveWishlist, AddCart, RemoveCart, Charged } =
  CLEVERTAP_EVENT_NAME;
/** The lists of product ids that the profile keeps, and what events do to them. */
const PROFILE_LISTS: Partial<Record<string, { add?: string; remove?: string }>> = {
  [ProductViewed]: { add: "Viewed_product_ids" },
  [AddWishlist]: { add: "Wishlist_product_ids" },
  [RemoveWishlist]: { remove: "Wishlist_product_ids" },
  [AddCart]: { add: "Cart_product_ids" },
  [RemoveCart]: { remove: "Cart_product_ids" },
  [Charged]: { add: "Charged_Product_ids", remove: "Cart_product_ids" },
};

export function userProfileProperties(event = "", productId: unknown = 0) {
  const { add, remove } = PROFILE_LISTS[event] ?? {};
  if (add) sdks.crm.profileAddMultiValueForKey(String(productId), add);
  if (remove) sdks.crm.profileRemoveMultiValueForKey(String(productId), remove);
}

export type CrmProfile = { Identity?: number | string; Email?: string } & Fields;

/** Sends an event to its brand's account: through the SDK when that is the installed app's own. */
export function cleverTapFunction(
  event: string,
  properties: Fields,
  brand: string | null = "",
  productId?: unknown,
  profile?: CrmProfile,
) {
  if (!isOn("enableCT")) return;
  const data = filterObject(properties);
  if (brand && brand === installedApp) {
    logDebug("CT SDK EVENT", event, data);
    sdks.crm.recordEvent(event, data);
    userProfileProperties(event, productId);
    return;
  }
  cleverTapCrossBrandCall({
    event_name: event,
    event_data: data,
    brandNow: brand,
    profileParams: profile,
  });
}

/** The relay adds the passcode of a brand's account: that opens all its customers' data, and so isn't in the app. */
const RELAY = SETTINGS.crmRelayUrl || (SETTINGS.buildMode === "DEV" ? `${SERVER}/crm` : "");
const TIMEOUT = 15000;

type CrossBrandCall = {
  event_name?: string;
  event_data?: Fields;
  /** Without one, the selected brand. */
  brandNow?: string | null;
  profileParams?: CrmProfile;
  /** Only sees to it that the customer has a profile there. */
  checkProfile?: boolean;
};

/** Uploads an event to the account of a brand whose own app isn't this one. */
export async function cleverTapCrossBrandCall({
  event_name = "",
  event_data = {},
  brandNow,
  profileParams = {},
  checkProfile = false,
}: CrossBrandCall) {
  const { BrandReducer, ConfigReducer, CoreUserReducer } = getState();
  const brand = brandNow ?? BrandReducer.selectedApp;
  if (!RELAY || !BRANDS.some((key) => key === brand)) return;

  const headers = { "content-type": "application/json", "x-build-mode": ConfigReducer.BUILD_MODE };
  const call = (method: HttpRequest["method"], path: string, data?: unknown) =>
    send<unknown>({ url: `${RELAY}/${brand}/1/${path}`, method, headers, data }, TIMEOUT);
  const upload = (record: Fields) => call("post", "upload", { d: [record] });
  const identity =
    CoreUserReducer.capillary_user_id ||
    CoreUserReducer.email ||
    profileParams.Email ||
    profileParams.Identity ||
    "";

  const { Login, SignUp } = CLEVERTAP_EVENT_NAME;
  try {
    if (checkProfile || event_name === Login || event_name === SignUp) {
      const { Email = "" } = profileParams;
      if (
        !(await hasProfile(
          () => call("get", `profile.json?email=${encodeURIComponent(Email)}`),
          Email,
        ))
      )
        await upload({ type: "profile", identity, profileData: profileParams });
    }
    if (!checkProfile) {
      await upload({ type: "event", evtName: event_name, evtData: event_data, identity });
    }
    logDebug("CT Event Upload", brand, event_name, event_data);
  } catch (error) {
    logError(error, "CleverTapProvider", "cleverTapCrossBrandCall");
  }
}

async function hasProfile(lookUp: () => Promise<{ data: unknown }>, email: string) {
  const answer = await lookUp().catch((error) => {
    // A refusal is an answer too: there is no such profile.
    if (error instanceof HttpError && error.response) return error.response;
    throw error;
  });
  if (typeof answer.data !== "object") throw new Error("The profile look-up gave no record");
  const { record } = (answer.data ?? {}) as { record?: { email?: string } };
  return record?.email === email;
}
