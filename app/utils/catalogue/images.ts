/*
 * Puts together picture addresses from a host, a path and a query for size or format. `imageHost`
 * chooses the host from the key it is given, else from the brand selected in the store, and falls
 * back to ULMORA; `buildHost` asks for the app's configured brand first. Without a host,
 * `getProductImagePath` logs and returns undefined, while the builders that use `?? ""` return a
 * path with no host.
 */
import { API_CONSTANTS } from "../../api/constants";
import type { AnyBrandName } from "../../config/brandKeys";
import { GET_APP_BRAND_CONFIG, GET_APP_CONFIG } from "../../config/environment";
import { getReduxStore } from "../../store/holder";
import { logError } from "../logging/log";
import type { ProductRecord } from "./product";

type Id = number | string | null;

/** Where a brand's pictures lie. The marketplace has everything, also while no brand is selected. */
function imageHost(brandKey?: string | null) {
  const hosts = GET_APP_CONFIG()?.ImageBaseUrl;
  // `||` lets an empty key, like a missing one, fall through to the selected brand. Hosts are
  // listed in capitals, so "klv" is looked up as "KLV".
  const key = brandKey || getReduxStore()?.getState().BrandReducer.selectedApp || "";
  return hosts?.[key.toUpperCase() as AnyBrandName] ?? hosts?.ULMORA;
}
/** Pictures of a brand's own app lie with that brand, whatever is selected. */
const buildHost = () => imageHost(GET_APP_BRAND_CONFIG()?.brandName);

/**
 * The folder is the first character of the product id: product 4512 with image 7 and "jpg" gives
 * "/img/app/product/4/4512-7.jpg".
 */
const productFile = (id: unknown, imageId: Id | undefined, extension: string | undefined) =>
  `/img/app/product/${String(id).charAt(0)}/${id}-${imageId}.${extension}`;
const brandFile = (path: string) => `${imageHost() ?? ""}${API_CONSTANTS.BRAND_IMAGE_URL}${path}`;

export function getProductImagePath(
  productId?: Id,
  imageId?: Id,
  extension?: string,
  brandKey?: string | null,
  width = 390,
) {
  const host = imageHost(brandKey);
  if (host) return `${host}${productFile(productId, imageId, extension)}?auto=format&w=${width}`;
  logError("No image host", "getProductImagePath", productId);
}

export function getProductMediaPath(file?: unknown) {
  // Two different empty answers: null when there is no file name, an empty text when there is no
  // host.
  if (typeof file !== "string") return null;
  const host = imageHost();
  return host ? `${host}/img/app/categorymedia/production/${file.charAt(0)}/${file}` : "";
}

/** Adds a wish for the picture server, such as "auto=format". */
export const withQuery = (address: string | undefined, query: string) =>
  address && `${address}${address.includes("?") ? "&" : "?"}${query}`;

/** Asks for a picture that keeps its transparency. */
export const withAlpha = (address?: string) => withQuery(address, "fmt=png8-alpha");

/** For records that name the picture's file. Test systems keep theirs apart. */
export const getProductFileImage = (file: string, isTesting: boolean) =>
  `${imageHost() ?? ""}/img/app/product/${isTesting ? "testing/" : ""}${file.charAt(0)}/${file}`;

export const getCustomSelectionImage = (brandKey: string, path: string) =>
  `${imageHost(brandKey) ?? ""}/uploads/mallora/customselection/${brandKey.toUpperCase()}/${path}`;

export const getIconSrc = (file: string) => brandFile(`/Icons/${file}`);
export const getImageSrc = (file: string) => brandFile(`/${file}`);
export const getCDNImage = (path: string) => brandFile(path);

export const getMonogramProductImagePath = (
  productId?: Id,
  imageId?: Id,
  extension?: string,
  width = 350,
) => `${buildHost() ?? ""}${productFile(productId ?? null, imageId, extension)}?w=${width}`;

export const getProductFontImagePath = (file: string, width = 500, quality = 100) =>
  `${buildHost() ?? ""}${API_CONSTANTS.BRAND_IMAGE_URL}/${file}?q=${quality}&auto=format&w=${width}`;

/**
 * `Number` accepts the flag as 1 or "1".
 */
const getSfoEnabledProductImages = (product?: ProductRecord | null) =>
  (product?.Media?.Images ?? []).filter(({ SFO }) => Number(SFO) === 1);

/**
 * The first flagged picture wins, else the first of all; undefined when the product has none.
 */
const sfoImage = (product?: ProductRecord | null) =>
  getSfoEnabledProductImages(product)[0] ?? product?.Media?.Images?.[0];

export function getSfoProductImage(product?: ProductRecord | null, brandKey?: string) {
  const image = sfoImage(product);
  return getProductImagePath(product?.ProductID, image?.ID, image?.Extension, brandKey);
}

export function getSfoMonogramProductImage(product?: ProductRecord | null) {
  const image = sfoImage(product);
  return getMonogramProductImagePath(product?.ProductID, image?.ID, image?.Extension);
}
