import type { BrandKey } from "./brandKeys";
import { SETTINGS } from "./settings";

// Without an address of its own, a development build takes everything from the local back end;
// on the web that is the server that the page came from.
const local = process.env.EXPO_OS === "web" ? globalThis.location.origin : "http://localhost:3000";
export const SERVER = SETTINGS.endPoint || local;
const serverPort = /:\d+$/.exec(SERVER)?.[0] ?? "";

export const MAKER_DOMAIN = "mallora.example";
export const MARKETPLACE_DOMAIN = "ulmora.example";
/** Links that the attribution service shortened lie below this host. */
export const SHORT_LINK_DOMAIN = "onelink.me";
export const shortLinkHost = (brand: BrandKey) => `mallora-${brand}.${SHORT_LINK_DOMAIN}`;

/** The game microsite of Dravemont. */
export const GAME_DOMAIN = "quorrel.example";

export const ASSET_CDN = SETTINGS.cdnUrl || `${SERVER}/cdn/`;
export const IMAGE_CDN = SETTINGS.imageCdnUrl || `${SERVER}/cdn/`;
export const TNBApiBaseUrl = SETTINGS.tnbApiBaseUrl || `${SERVER}/stitching`;
export const SUPPORT_SURVEY = SETTINGS.supportSurveyUrl || `${SERVER}/survey`;
export const MAPS_SERVICE = SETTINGS.mapsUrl || SERVER;
export const MAP_TILES = SETTINGS.mapTilesUrl || `${SERVER}/maps/tiles/{z}/{x}/{y}.svg`;

export const BRAND_DOMAINS = {
  bn: "brenvik.example",
  tlm: "tolmere.example",
  znr: "zennor.example",
  dv: "dravemont.example",
  nq: "norquay.example",
  klv: "kelvo.example",
  ql: "quillan.example",
  gr: "gravell.example",
} as const satisfies Record<BrandKey, string>;

/** The brand's web shop, with a closing slash. */
export const webRoot = (brand: BrandKey) =>
  SETTINGS.buildMode === "DEV"
    ? `http://${brand}.localhost${serverPort}/`
    : `https://www.${BRAND_DOMAINS[brand]}/`;

/**
 * An address as a page within the app can show it. A phone finds itself under `localhost`, so in development it gets
 * the brands' own pages from the server. All others have to come by HTTPS.
 */
export function reachable(url: string) {
  if (process.env.EXPO_OS === "web") return url;
  const found = url.replace(/^http:\/\/(\w+)\.localhost(:\d+)?\//, `${SERVER}/shops/$1/`);
  return found.startsWith(SERVER) ? found : found.replace(/^http:/i, "https:");
}
