/*
 * Translates between brand keys, shop ids and names through the tables of `BrandConstants`. Ids go
 * through `toId` first, so 6 and "6" find the same entry. A miss gives an empty text, or an empty
 * object for a record, never undefined.
 */
import { BrandConstants } from "../config/brandConstants";
import type { AnyBrandKey } from "../config/brandKeys";
import type { BrandRecord } from "../config/brands";
import { getReduxStore } from "../store/holder";
import { toId } from "./ids";

type Id = number | string | null;
const { BRAND_ID_GRAVELL, BRAND_ID_GRAVELL_INNERWEAR, BRAND_KEY_GRAVELL_INNERWEAR } =
  BrandConstants;

const brandNameShopId = BrandConstants.ID_BRAND_MAPPING_SIMILAR;

export const getBrandNameByKey = (key = ""): string => BrandConstants.BRAND_TITLE_BY_KEY[key] ?? "";

export const getBrandNameById = (shopId: Id = ""): string =>
  BrandConstants.BRAND_NAME_MAPPING[toId(shopId)] ?? "";

export const getBrandIdByKey = (key = "") => brandNameShopId[key] ?? "";

export const getBrandKeyById = (shopId: Id = "") =>
  BrandConstants.BRAND_ID_MAPPING[toId(shopId)] ?? "";

export const brandConfigData = (shopId: Id = ""): Partial<BrandRecord> =>
  BrandConstants.BRAND_DATA_BY_ID[toId(shopId)] ?? {};

type ProductPage = { PDPReducers?: { selectedPdpApp?: string } };
/** The shop of the product on show. */
export const getCurrentScreenBrandId = () => {
  // With no store yet, or no product app selected, the key is undefined and the lookup falls back
  // to its default.
  const state = getReduxStore()?.getState() as ProductPage | undefined;
  return getBrandIdByKey(state?.PDPReducers?.selectedPdpApp);
};

/** Similar products of the innerwear line come from its parent's shop. */
export function getBrandNameAndShopIdForSimilarProduct(shopId: Id) {
  const isInnerwear = toId(shopId) === BRAND_ID_GRAVELL_INNERWEAR;
  const brandName: AnyBrandKey | "" = isInnerwear
    ? BRAND_KEY_GRAVELL_INNERWEAR
    : getBrandKeyById(shopId);
  // Shop 17 gives shop 6 but keeps the key `griw`. Other ids are returned as they came, number or
  // text.
  return { shopID: isInnerwear ? BRAND_ID_GRAVELL : shopId, brandName };
}

/** Zennor was withdrawn: its orders remain, its shop is closed. */
export const checkBrandRemoved = (shopId: Id = null) =>
  toId(shopId) === BrandConstants.BRAND_ID_ZNR;
