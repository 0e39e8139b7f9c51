import { decodeEntities } from "../../platform/html";

/** Back ends write a missing value in many ways, the word "undefined" among them. */
export const isEmpty = (value: unknown) =>
  !value || value === "undefined" || (typeof value === "string" && !value.trim());

export const htmlToPlainText = (html?: string | null) =>
  (html ?? "")
    .trim()
    .replace(/<br\s*\/?>|<\/(p|div|li|h\d)>/gi, "\n")
    .replace(/<[^>]*>/g, "")
    .replaceAll("||", "\n")
    .trim();

/** Texts from the CMS are often encoded twice. */
export const htmlDecode = (html?: string | null) =>
  htmlToPlainText(decodeEntities(htmlToPlainText(decodeEntities(html ?? ""))));

/** The values aren't encoded: the services that take such queries want them so. */
export function convertJsonToQuery(fields?: Record<string, unknown> | null, prefix = "?") {
  const pairs = Object.entries(fields ?? {}).map(([name, value]) => `${name}=${value}`);
  return pairs.length > 0 ? prefix + pairs.join("&") : "";
}

const ADDRESS_LINES = [
  "address1",
  "address2",
  "landmark",
  "city",
  "state",
  "country",
  "postcode",
] as const;
type AddressLines = Partial<Record<(typeof ADDRESS_LINES)[number], string | number | null>>;

export const getformattedAddress = (address?: AddressLines | null) =>
  ADDRESS_LINES.map((line) => address?.[line])
    .filter((text) => !isEmpty(text))
    .join(", ");

/** Takes the encoding of addresses off a text that may have it, unlike "50% off". */
export function decodeSafely(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** What a slug of a link says in words. */
export const getSearchWord = (slug = "") => slug?.replace(/[-_]/g, " ");

export const capitalizeFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : "";

/**
 * Each word with a capital. Not by style where a text has capitals of its own: on iOS, React Native 0.86 would make
 * "Xl" of "XL" and "Mg Road" of "MG Road".
 */
export const capitalizeWords = (text?: string | null) =>
  (text ?? "").replace(/(^|\s)\S/g, (start) => start.toUpperCase());
