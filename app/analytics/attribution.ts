/*
 * Reports shop events to the attribution service and opens the pages that its short links stand
 * for. Product and purchase events go through `S2S`, over HTTP, to the account of the installed
 * app and to that of the product's brand; sign-in and sign-up go through the SDK. Both ways rest
 * on `AfSlice` in the store: `afInit` has the installation's id put there for the requests, and
 * the sign-in events take the link's campaign from it. The id arrives by callback, so a request
 * sent earlier carries whatever the store holds by then.
 */
import { send } from "../api/httpClient";
import { BrandConstants } from "../config/brandConstants";
import { BrandTable } from "../config/brands";
import { getAppBrandConfig } from "../config/environment";
import { SERVER } from "../config/hosts";
import { SETTINGS } from "../config/settings";
import { PLATFORM } from "../platform/device";
import { getLaunchLink, onLink } from "../platform/links";
import type { AttributionOptions, DeepLinkResult, Fields } from "../platform/sdks/interfaces";
import { sdks } from "../platform/sdks/sdks";
import { dispatch, getState } from "../store/holder";
import { toId } from "../utils/ids";
import { logDebug, logError, logInfo } from "../utils/logging/log";
import { generateLinkFromAFOnelinkObj, isAFOnelink } from "../utils/text/links";
import { set_af_utm_parameters, set_appsflyer_id } from "./attributionSlice";
import { type Item, productOf } from "./item";
import { reporter } from "./reporter";

const INNERWEAR = BrandTable.GRIW;
/**
 * A configured address comes first, and only a DEV build falls back to the server's own path. With
 * neither, `S2S` sends nothing.
 */
const EVENT_SERVICE =
  SETTINGS.attributionUrl || (SETTINGS.buildMode === "DEV" ? `${SERVER}/attribution` : "");
const TIMEOUT = 15000;

/** The brand whose own app this is; none in the app with all brands. */
const getInstalledApp = () => getAppBrandConfig().brandKey;

/**
 * The wider type lets any string be looked up, so a brand that isn't in the table gives undefined
 * and has to be checked for.
 */
const ownApps = BrandTable as Partial<Record<string, { bundleId?: string }>>;

/** What the service calls a brand's own app. */
function get_current_app_id(brand = ""): string | null {
  // Innerwear is counted under the app of its parent brand.
  const key = brand === INNERWEAR.brandKey ? BrandTable.GR.brandKey : brand;
  const bundleId = ownApps[key.toUpperCase()]?.bundleId;
  if (!bundleId || PLATFORM === "android") return bundleId ?? null;
  // The setting is written like a query string: with `bn=111&gr=222`, the key "gr" gives "id222".
  // A brand that isn't listed gives null, which `S2S` leaves out.
  const storeId = new URLSearchParams(SETTINGS.appStoreIds).get(key);
  return storeId && `id${storeId}`;
}

/** Asks what the service calls this installation, and says at once what it calls the brand's app. */
function FIND_AF_APP_ID(brand?: string) {
  sdks.attribution.getAppsFlyerUID((error, id) => {
    if (id) {
      dispatch(set_appsflyer_id({ data: id }));
      logDebug(`on getAppsFlyerUID: ${id}`);
    } else logError(error, "getAppsFlyerUID");
  });
  return get_current_app_id(brand);
}

/**
 * The caller's options are spread last and so replace the defaults. In the app with all brands no
 * account is found, and `appId` stays undefined.
 */
export const afInit = (options: Partial<AttributionOptions> = {}) =>
  sdks.attribution.initSdk(
    {
      devKey: SETTINGS.attributionKey,
      isDebug: false,
      appId: FIND_AF_APP_ID(getInstalledApp()) ?? undefined,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      ...options,
    },
    (result) => logInfo("appsFlyer.initSdk ", result),
    (error) => logError(error, "appsFlyer.initSdk"),
  );

export const AF_performOnAppAttribution = (link: string) =>
  sdks.attribution.performOnAppAttribution(link);

type OpenLink = (link: string) => void;

/** Opens the page that a resolved short link stands for. */
const initAFOneLinkListioner =
  (openLink: OpenLink) =>
  ({ deepLinkStatus, data }: DeepLinkResult) => {
    // Any status but FOUND gives false, so a link that couldn't be resolved opens nothing.
    const link = deepLinkStatus === "FOUND" && generateLinkFromAFOnelinkObj(data);
    if (link) openLink(link);
  };

/** Has short links resolved and opened, the one that launched the app too. Gives the function that ends it. */
export function initAfListeners(openLink: OpenLink) {
  const resolve = (link?: string | null) => {
    if (link && isAFOnelink(link)) AF_performOnAppAttribution(link);
  };
  // Listening for results starts before any link is resolved, so that no answer comes unheard. The
  // answer doesn't return through `resolve` but through this listener.
  const stopResults = sdks.attribution.onDeepLink(initAFOneLinkListioner(openLink));
  const stopLinks = onLink(resolve);
  getLaunchLink()
    .then(resolve)
    .catch((error) => logError(error, "initAfListeners"));
  return () => {
    stopResults();
    stopLinks();
  };
}

/**
 * Maps shop ids to brand keys, with innerwear's shop added. Integer keys are walked in ascending
 * order however they were put in, which settles the order of the events in `af_purchase`.
 */
const keys: Partial<Record<number, string>> = {
  ...BrandConstants.BRAND_ID_MAPPING,
  [INNERWEAR.shop_id]: INNERWEAR.brandKey,
};

/** The brand of a shop; without one, the selected brand. */
const GetBrand = (shopId?: unknown) =>
  shopId ? keys[toId(shopId)] : (getState().BrandReducer.selectedApp ?? "");

/** Names the installed app, and the product's brand when that is another one. */
const FIND_AF_EVENT_NAME = (base: string, brand?: string) =>
  [base, ...new Set([getInstalledApp(), brand])].filter(Boolean).join("_");

/** Tells the installed app's account, and that of the product's brand. */
function S2S(eventName: string, eventValue: Fields, brand?: string) {
  if (!EVENT_SERVICE) return;
  // The set merges equal accounts: a product of the installed app's own brand, or innerwear in its
  // parent's app, is sent once, and another brand's product twice. Null stands for a brand without
  // an account and is removed.
  const accounts = new Set([get_current_app_id(getInstalledApp()), get_current_app_id(brand)]);
  accounts.delete(null);
  const data = {
    appsflyer_id: getState().AfSlice.appsflyer_id,
    eventName,
    eventValue,
    eventCurrency: "INR",
  };
  for (const account of accounts) {
    const request = {
      url: `${EVENT_SERVICE}/inappevent/${account}`,
      method: "post" as const,
      headers: {
        accept: "application/json",
        "content-type": "application/json",
        authentication: SETTINGS.attributionKey,
      },
      data,
    };
    // Not awaited: the requests run side by side, and a failed one is logged without stopping the
    // other or reaching the caller.
    send(request, TIMEOUT).catch((error) => logError(error, "S2S", eventName));
  }
}

/**
 * Given for events whose item is a bag line; without it the item is read as a product. The readers
 * below choose their field by this alone, not by looking at the item.
 */
type Kind = "remove_from_cart" | "cart_to_wishlist";

/** A value that products and bag lines keep in different fields. */
const field =
  <T>(ofProduct: (product: Item) => T, ofLine: (line: Item) => T) =>
  (item: Item, kind?: Kind) =>
    kind ? ofLine(item) : ofProduct(item);
/**
 * For values that both shapes keep under one name.
 */
const same = <T>(read: (item: Item) => T) => field(read, read);

const getContentType = field(
  (product) => product.GenericNameOfProduct,
  (line) => line.producttype,
);
const getSubContentType = field(
  (product) => product.DefaultCategoryName,
  (line) => line.category_name,
);
const getContentName = field(
  (product) => product.Name,
  (line) => line.name,
);
const getSize = same((item) => item.size || "");
const getColor = field(
  (product) => product.Color,
  (line) => line.color,
);
const getPrice = field(
  (product) => Number(product.SellingPrice),
  (line) => Number(line.unitproductprice),
);
const getContentDetails = same((item) => item);
const getActualPrice = field(
  (product) => Number(product.Price),
  (line) => Number(line.mrpproductPrice),
);
/**
 * For a product this equals `getPrice`; a bag line's value is passed on as it comes, unconverted.
 */
const getDiscountedPrice = field<unknown>(
  (product) => Number(product.SellingPrice),
  (line) => line.unitproductprice,
);
/**
 * A missing price counts as 0, so the difference remains a number. For a product at "2999" sold
 * for 1799 it is 1200; a bag line brings its discount ready-made.
 */
const getDiscount = field(
  (product) => Number(product.Price || 0) - Number(product.SellingPrice || 0),
  (line) => Number(line.totalproductleveldiscount),
);
/**
 * Only a discount given as a percentage counts: "10" of type "percentage" gives 10, and a fixed
 * amount gives 0.
 */
const getDiscountPercentage = field(
  ({ Discount }) => (Discount?.Type === "percentage" ? Number(Discount.Amount) : 0),
  (line) => (line.discounttype === "percentage" ? Number(line.reduction_percent) : 0),
);
const getContentId = field(
  (product) => product.ProductID,
  (line) => line.id_product,
);
const getSubContentId = field(
  (product) => product.DefaultCategoryID,
  (line) => line.default_categoryId,
);

/**
 * `kind` must reach every reader, or one event would mix the fields of a product with those of a
 * bag line.
 */
const getAfProductData = (item: Item, brand?: string, kind?: Kind) => ({
  af_content_type: getContentType(item, kind),
  af_sub_content_type: getSubContentType(item, kind),
  af_content_name: getContentName(item, kind),
  af_size: getSize(item, kind),
  af_color: getColor(item, kind),
  af_price: getPrice(item, kind),
  af_content_details: getContentDetails(item, kind),
  af_actual_price: getActualPrice(item, kind),
  af_discounted_price: getDiscountedPrice(item, kind),
  af_discount: getDiscount(item, kind),
  af_discount_percentage: getDiscountPercentage(item, kind),
  af_content_id: getContentId(item, kind),
  af_sub_content_id: getSubContentId(item, kind),
  af_installed_app: getInstalledApp(),
  af_brand: brand,
});

const report = reporter("enableAppsFlyer");

const productEvent = (base: string, kind?: Kind) =>
  report(base, (given: Item) => {
    const item = productOf(given);
    // Products carry `ShopID` and bag lines `id_shop`. With neither, `GetBrand` takes the selected
    // brand.
    const brand = GetBrand(item.ShopID || item.id_shop);
    S2S(FIND_AF_EVENT_NAME(base, brand), getAfProductData(item, brand, kind), brand);
  });

/**
 * The names of these exports don't limit the brand: the suffix sent comes from the installed app
 * and the item, so `af_add_to_cart_bn` can send "af_add_to_cart_dv".
 */
export const af_content_view = productEvent("af_content_view");
export const af_add_to_wishlist_bn = productEvent("af_add_to_wishlist");
export const af_remove_from_wishlist_bn = productEvent("af_remove_from_wishlist");
export const af_add_to_cart_bn = productEvent("af_add_to_cart");
/**
 * Removal starts from a bag line, hence the kind.
 */
export const af_remove_from_cart_bn = productEvent("af_remove_from_cart", "remove_from_cart");
/** @public */
export const af_cart_to_wishlist_bn = productEvent("af_cart_to_wishlist", "cart_to_wishlist");
/** @public */
export const af_wishlist_to_cart_bn = productEvent("af_wishlist_to_cart");

/**
 * Cuts off the fraction without rounding: "199.90" becomes 199.
 */
const whole = (amount: unknown) => Math.trunc(Number(amount));

/**
 * Lines of an order have field names of their own, so the readers above don't fit them. The actual
 * price is put together from two parts, each cut to a whole number first: a discount of "200.50"
 * and a unit price of "799.75" give 200 + 799 = 999.
 */
const purchasedLine = (line: Item): Fields => ({
  af_content_type: line.DefaultCategoryname,
  af_sub_content_type: line.DefaultCategoryname,
  af_content_name: line.ProductName,
  af_size: line.size,
  af_color: line.ColorName,
  af_price: Number(line.totalPrice),
  af_content_details: line.strProductFit || "",
  af_actual_price: whole(line.totalProductDiscount) + whole(line.unitPrice),
  af_discounted_price: Number(line.unitPrice),
  af_discount: Number(line.totalProductDiscount),
  af_discount_percentage: Number(line.discountPercent),
  af_content_id: line.productId,
  af_sub_content_id: line.productId,
});

/** A single line's values as they are; of several lines, each value is a list. */
function purchasedLines(lines: Item[]): Fields {
  const all = lines.map(purchasedLine);
  const [first = {}] = all;
  if (all.length === 1) return first;
  // The names can be taken from the first line because `purchasedLine` gives each line the same
  // ones. Position n in every list belongs to the same line.
  return Object.fromEntries(
    Object.keys(first).map((name) => [name, all.map((line) => line[name])]),
  );
}

type Order = {
  results?: {
    order?: { orderNo?: unknown } | null;
    productDetails?: readonly Item[] | null;
  } | null;
};

/** One event for each brand of the order. */
export const af_purchase = report("af_purchase", (order: Order) => {
  for (const [shopId, brand] of Object.entries(keys)) {
    // `Object.entries` gives the shop id as text, so it is turned back into a number to compare.
    // Lines from a shop that isn't in `keys` match no round and go unreported.
    const lines = order.results?.productDetails?.filter((line) => toId(line.shopId) === +shopId);
    if (!lines?.length) continue;
    // The revenue covers this brand's lines only, not the order: lines of "800" and "700" give
    // 1500.
    const values = {
      af_receipt_id: order.results?.order?.orderNo,
      af_installed_app: getInstalledApp(),
      af_currency: "INR",
      af_brand: brand,
      ...purchasedLines(lines),
      af_revenue: lines.reduce((sum, line) => sum + Number(line.totalPrice), 0),
    };
    S2S(FIND_AF_EVENT_NAME("af_purchase", brand), values, brand);
  }
});

/** The campaign of the link that led here. It counts for one event only. */
function takeCampaign() {
  const url = getState().AfSlice.utmParameters?.url;
  // Cleared before the link is even looked at, so a second event finds no campaign. It is called
  // from inside the reported functions, so an event that is switched off leaves the campaign in
  // place.
  dispatch(set_af_utm_parameters({}));
  if (!url) return {};
  // The fragment is cut off first, so that it doesn't end up in the last value. A link without a
  // query gives no parameters, and all four values are then empty.
  const query = new URLSearchParams(url.split("#")[0]?.split("?")[1]);
  // The `utm_` form wins: `source=paper&utm_source=mail` gives "mail".
  const value = (name: string) => query.get(`utm_${name}`) || query.get(name) || "";
  return {
    Source: value("source"),
    Channel: value("channel"),
    Medium: value("medium"),
    Campaign: value("campaign"),
  };
}

/**
 * The callers' arguments are positional, so the unused ones keep the places of `user` and
 * `request`.
 */
export const af_login = report(
  "af_login",
  (
    _login: unknown,
    user: { capillary_user_id?: number | string } | null | undefined,
    _brand: unknown,
    request: { type?: string },
  ) =>
    sdks.attribution.logEvent("af_login", {
      "user id": String(user?.capillary_user_id ?? ""),
      "registration method": request.type === "loginWithOTP" ? "mobile" : "email",
      ...takeCampaign(),
    }),
);

/**
 * The reporter knows this as "af_signup", but the SDK is sent "af_complete_registration". `Number`
 * lets 1 and "1" both mean email; any other value, or none, counts as mobile.
 */
export const af_signup = report(
  "af_signup",
  (_login: unknown, _user: unknown, _brand: unknown, request: { socialLogin?: number | string }) =>
    sdks.attribution.logEvent("af_complete_registration", {
      "registration method": Number(request.socialLogin) === 1 ? "email" : "mobile",
      ...takeCampaign(),
    }),
);
