import { REQUEST_VOCABULARY as PAGES } from "../../api/vocabulary";
import { BRANDS } from "../../config/brandKeys";
import { shortLinkHost } from "../../config/hosts";
import { UIStrings } from "../../config/uiStrings";

export function toUrl(text: string | null | undefined) {
  try {
    return new URL(text ?? "");
  } catch {
    return undefined;
  }
}

/** Whether it names a web page, and not a script, a file or another app. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Links that the attribution service shortened must first be resolved. */
export function isAFOnelink(link = "") {
  const host = toUrl(link)?.hostname ?? "";
  return host === UIStrings.ONELINK_ME || host.endsWith(`.${UIStrings.ONELINK_ME}`);
}

const NOT_IN_QUERY = new Set([
  "path",
  "scheme",
  "media_source",
  "link",
  "campaign",
  "host",
  "deep_link_sub1",
  "deep_link_value",
  "is_deferred",
]);

/** The page of a brand's web shop for which a resolved short link stands; empty when there is none. */
export function generateLinkFromAFOnelinkObj(data: Record<string, unknown> = {}) {
  const host = toUrl(String(data.link))?.hostname;
  const brand = BRANDS.find((key) => shortLinkHost(key) === host);
  if (!brand) return "";
  const query = Object.entries(data)
    .filter(([name]) => !name.includes("af_") && !NOT_IN_QUERY.has(name))
    .map(([name, value]) => `${name}=${value}`)
    .join("&")
    .trim();
  const path = `${data.deep_link_value}/${data.deep_link_sub1}`;
  const link = `${UIStrings.HTTPS}${brand}${UIStrings.DORVANE_IN}/${path}?${query}`;
  return toUrl(link) ? link : "";
}

/** Pages of the innerwear line, by a part of their path. The first match counts. */
const INNERWEAR_PAGES = [
  ["/intimates/air", PAGES.GRIW_INTIMATES_AIR_LANDING_PAGE],
  ["/innerwear/air", PAGES.GRIW_AIR_LANDING_PAGE],
  ["/innerwear/sale/", PAGES.GRIW_MICROSITE],
] as const;

export function getPageNameFromPath(path = "", isInnerwearHost = false) {
  if (path === "/" && isInnerwearHost) return PAGES.GRIW_HOME;
  return INNERWEAR_PAGES.find(([part]) => path.includes(part))?.[1] ?? "";
}

export const getPdpPageUrlGeneration = ({
  Name,
  ProductID,
}: {
  Name?: string;
  ProductID?: number | string;
}) => (Name && ProductID ? `p/${Name.replace(/\s+/g, "-").toLowerCase()}-${ProductID}.html` : null);
