import { useSelector } from "react-redux";
import { BrandConstants } from "../config/brandConstants";
import type { AnyBrandKey, AnyShopId } from "../config/brandKeys";
import { useBrandState } from "../store/accessors";
import { brandThemes } from "./brands";

const { BRAND_DATA_BY_ID, BRAND_ID_MAPPING } = BrandConstants;

/** A shop without a pack of its own is drawn in Gravell's look. */
const packOfShop = (shopId?: number | string) =>
  brandThemes[BRAND_ID_MAPPING[Number(shopId)] ?? "gr"] ?? brandThemes.gr;

export const getBrandColors = (shopId?: number | string) => packOfShop(shopId).colors;
export const getBrandFonts = (shopId?: number | string) => packOfShop(shopId).fonts;

/** The look of a shop's brand, or of the selected one. */
export function useBrandTheme(shopId?: AnyShopId | number | string) {
  const { selectedBrandConfig } = useBrandState();
  const record = shopId ? BRAND_DATA_BY_ID[Number(shopId)] : selectedBrandConfig;
  return {
    colors: getBrandColors(record?.shop_id),
    fonts: getBrandFonts(record?.shop_id),
    selectedApp: record?.brandKey,
    selectedBrand: record?.brandKey && brandThemes[record.brandKey],
    selectedStoreId: record?.shop_id,
    selectedBrandConfig: record,
  };
}

/** Colours and faces of the selected brand. */
export function useAppTheme() {
  const { selectedStoreId } = useBrandState();
  return { colors: getBrandColors(selectedStoreId), fonts: getBrandFonts(selectedStoreId) };
}

type ProductPage = { PDPReducers?: { selectedPdpApp?: AnyBrandKey } };

/** The look of the brand whose product is on show, whatever is selected. */
export function usePdpTheme() {
  const key = useSelector((state: ProductPage) => state.PDPReducers?.selectedPdpApp);
  const selectedPdpBrand = key && brandThemes[key];
  const { colors, fonts, pdp_style } = selectedPdpBrand || brandThemes.gr;
  return { colors, fonts, pdp_style, selectedPdpBrand };
}
