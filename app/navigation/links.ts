import type { BrandKey, ShopId } from "../config/brandKeys";
import { BrandTable } from "../config/brands";
import { getBrandConfigData } from "../config/environment";
import type { UrlParams } from "./params";
import { ROUTE_NAMES } from "./routes";

const VERIFICATION_KEY = "authkey";

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text; // a malformed value is still the best there is
  }
};

/** The parts of a query between the "&", with and without their encoding. */
const pieces = (query: string) =>
  query
    .replace("?", "")
    .split("&")
    .map((raw) => {
      const cut = raw.indexOf("=");
      return { raw, name: decoded(raw.slice(0, cut)), value: raw.slice(cut + 1), isPair: cut > 0 };
    });

/** The parameters of a query text, which may begin with "?". Those without a value are left out. */
function convertQueryToObject(query: string): UrlParams {
  const pairs = pieces(query).filter(({ isPair, value }) => isPair && value);
  // The codes on store shelves name a product and a store. Their values go into addresses, so they stay encoded.
  if (pairs.some(({ name }) => name === "ean")) {
    return Object.fromEntries(
      pairs.slice(0, 2).map(({ name, value }) => [name, encodeURIComponent(decoded(value))]),
    );
  }
  return Object.fromEntries(pairs.map(({ name, value }) => [name, decoded(value)]));
}

/** The link as it may be kept, logged and sent on: the key that verifies an e-mail address is a secret. */
export function withoutAuthKey(link: string) {
  const [, address = "", query, fragment = ""] = /^([^?#]*)(\?[^#]*)?(#.*)?$/s.exec(link) ?? [];
  if (!query) return link;
  const kept = pieces(query).filter(({ name }) => name.toLowerCase() !== VERIFICATION_KEY);
  const rest = kept.map(({ raw }) => raw).join("&");
  return address + (rest && `?${rest}`) + fragment;
}

const NO_HOST = "https://no-host.invalid";

/** A link of an app's own scheme is a path, unless it begins with a host: "qelmallora-nq://c/men-shirts". */
const withoutOwnScheme = (link: string) =>
  link.replace(/^qelmallora(?:-\w+)?:\/*(?=([^/?#]*))/i, (_, first) =>
    first.includes(".") ? "https://" : "/",
  );

/** Reads a web address or a bare path as a browser would; nothing when it can't be read. */
function parseUrl(link: string) {
  try {
    const { origin, hostname, pathname, search, hash } = new URL(withoutOwnScheme(link), NO_HOST);
    if (!hostname) return undefined; // no place: a script, a telephone number
    const host = origin === NO_HOST ? "" : hostname.toLowerCase();
    return { host, path: pathname || "/", query: search, origin, hash };
  } catch {
    return undefined;
  }
}

export const getUrlParams = (link: string) => convertQueryToObject(parseUrl(link)?.query ?? "");

export const getPathName = (link: string) => (parseUrl(link)?.path ?? "").replace("//", "/");

const lastWord = (path: string) => path.replace(/\/$/, "").split("/").pop() ?? "";

/** The parameters of a link with their values as they stand there. */
export const rawQuery = (link: string) =>
  Object.fromEntries(
    pieces(parseUrl(link)?.query ?? "")
      .filter(({ isPair }) => isPair)
      .map(({ name, value }) => [name, value]),
  );

/** The last segment of a link's path. */
export const getUrlParamInfo = (link: string) => lastWord(getPathName(link));

/** The CMS knows some brands by a second key. */
export function getBrandAEMKey(text: string) {
  const { GR, DV, BN, NQ } = BrandTable;
  const named = text && [GR, DV, BN, NQ].find(({ brand_api_key }) => text.includes(brand_api_key));
  return named ? named.aem_key_2 : text;
}

/** What kind of page a path names. The first row that fits decides; a text fits when it occurs anywhere. */
const PAGE_KEYS = [
  [/^\/$/, ROUTE_NAMES.HOME_PAGE],
  ["/velmoorprogram", ROUTE_NAMES.HOME_PAGE],
  ["/p/", ROUTE_NAMES.PDP_PAGE],
  ["/qrscan", ROUTE_NAMES.PDP_PAGE],
  ["/b/", ROUTE_NAMES.BLP_PAGE],
  ["/blog", ROUTE_NAMES.BLOG_PAGE],
  ["/lookbook", ROUTE_NAMES.LOOKBOOK_PAGE],
  ["/campaign/kids", ROUTE_NAMES.KIDS_CAMPAIGN_PAGE],
  ["/campaign/flex", ROUTE_NAMES.FLEX_CAMPAIGN_PAGE],
  ["/campaign/tribe", ROUTE_NAMES.TRIBE_CAMPAIGN_PAGE],
  ["/campaign", ROUTE_NAMES.OTHER_CAMPAIGN_PAGE],
  ["/shop/", ROUTE_NAMES.CLP_PAGE, "shop"],
  ["/c/search", ROUTE_NAMES.SEARCH_PAGE],
  ["/c/recommendations", ROUTE_NAMES.RECOM_PAGE],
  ["/c/allproducts", ROUTE_NAMES.PLP_ALL],
  ["/c/", ROUTE_NAMES.PLP_CLP],
  [/^(\/innerwear)?\/sale\//, ROUTE_NAMES.MICROSITE_PAGE],
  ["/sale/", ROUTE_NAMES.SALE_LANDING_PAGE],
  ["/m/sale", ROUTE_NAMES.SALE_LANDING_PAGE],
  ["/m/", ROUTE_NAMES.CLP_PAGE, "m"],
  ["/styleup/", ROUTE_NAMES.STYLE_UP_PAGE],
  ["/checkout", ROUTE_NAMES.CHECKOUT_PAGE],
  ["/paynow", ROUTE_NAMES.CHECKOUT_PAGE],
  ["/cart", ROUTE_NAMES.CART_PAGE],
  ["/orders", ROUTE_NAMES.ORDER_PAGE],
  ["/wishlist", ROUTE_NAMES.WISHLIST_PAGE],
  ["/aboutus", ROUTE_NAMES.ABOUT_US_PAGE],
  ["/myaccount/", ROUTE_NAMES.MY_ACCOUNT_PAGE],
  ["/info", ROUTE_NAMES.MY_ACCOUNT_PAGE],
  ["/monogram", ROUTE_NAMES.MONOGRAM_PAGE],
  ["/contactus", ROUTE_NAMES.CONTACT_US_PAGE],
  ["/intimates/air", ROUTE_NAMES.INTIMATES_AIR_PAGE],
  ["/innerwear/air", ROUTE_NAMES.INTIMATES_AIR_PAGE],
  ["/storelocator", ROUTE_NAMES.STORE_LOCATOR_PAGE],
  ["/content/store-locators-9", ROUTE_NAMES.STORE_LOCATOR_PAGE],
  ["/bollywood-wedding", ROUTE_NAMES.BW_LANDING_SCREEN],
] as const;

export type PageKey = (typeof PAGE_KEYS)[number][1];

function getPageName(path: string): { pageKey?: PageKey; path?: "shop" | "m" } {
  const row = PAGE_KEYS.find(([test]) =>
    typeof test === "string" ? path.includes(test) : test.test(path),
  );
  return row ? { pageKey: row[1], path: row[2] } : {};
}

const hostsOf = ({ brand_host = [] }: { brand_host?: readonly string[] }) => brand_host;
const { DEFAULT: _, ...brands } = BrandTable;
const knownHosts = new Set<string>(Object.values(brands).flatMap(hostsOf));
const innerwearHosts: readonly string[] = BrandTable.GRIW.brand_host;

/** The brand whose host the link's host is or contains: innerwear lies below a host of Gravell. The last one counts. */
function brandOfHost(host: string): { brandKey?: BrandKey; shopId: ShopId | 0 } {
  const brand = getBrandConfigData().findLast((record) =>
    hostsOf(record).some((known) => host.includes(known)),
  );
  return { brandKey: brand?.brandKey as BrandKey | undefined, shopId: (brand?.shop_id ?? 0) as 0 };
}

export type Link = NonNullable<ReturnType<typeof parseLink>>;

/** Takes a link apart: a web address, or a bare path within the selected brand. Nothing when it can't be read. */
export function parseLink(link: string, ownOrigin = globalThis.location?.origin) {
  const url = parseUrl(link);
  if (!url) return undefined;
  const { path } = url;
  const query = withoutAuthKey(url.query);
  let { host } = url;
  let text = withoutAuthKey(withoutOwnScheme(link));
  // In a browser the page's own address is a link of whatever brand is selected.
  if (url.origin === ownOrigin && !knownHosts.has(host)) {
    host = "";
    text = path + query;
  }
  const { [VERIFICATION_KEY]: authKey, ...params } = convertQueryToObject(url.query);
  const isHostGRIW = innerwearHosts.includes(host);
  const { pageKey: named, path: kind = "" } = getPageName(path);
  const lastSegment = lastWord(path);
  return {
    /** The link without what must not be kept. */
    text,
    /**
     * The link as it was understood here: others may read another host out of `text`. In a browser the page's own
     * origin is the app's and not the shop's, so there it is a bare path.
     */
    address: (host && url.origin !== ownOrigin ? url.origin : "") + path + query + url.hash,
    isHttps: /^https:/i.test(text),
    host,
    isKnownHost: knownHosts.has(host),
    isHostGRIW,
    ...brandOfHost(host),
    path,
    query,
    /** Which of the two generations of category pages the link names: "shop" or "m". */
    kind,
    pageKey: isHostGRIW ? innerwearPage(path, named) : named,
    params,
    authKey,
    lastSegment,
    words: lastSegment.split("-"),
  } as const;
}

/** The innerwear line's own site has a home page and a campaign that look like nothing elsewhere. */
function innerwearPage(path: string, pageKey?: PageKey): PageKey | undefined {
  if (pageKey === ROUTE_NAMES.HOME_PAGE) return ROUTE_NAMES.MICROSITE_PAGE;
  return path === ROUTE_NAMES.AIR_PATH ? ROUTE_NAMES.INTIMATES_AIR_PAGE : pageKey;
}
