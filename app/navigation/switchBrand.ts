/*
 * Runs a fixed series of store updates for the new brand, then calls the CRM's profile check. The
 * shop id for the product page and the app's brand both derive from brandKey, so they change
 * together. Nothing is awaited between the steps.
 */
import { CTCheckProfileExists } from "../analytics/crm/account";
import { BrandConstants } from "../config/brandConstants";
import type { BrandKey } from "../config/brandKeys";
import { setHomeRefresh } from "../screens/home/state/homeSlice";
import { setSelectedPdpShopId } from "../screens/productPage/state/pdpSlice";
import { resetIsNavigated, setFromUrlFlag, setZNROpen } from "../store/brand/brandSlice";
import { changeAppBrand } from "../store/brand/brandThunks";
import { dispatch } from "../store/holder";
import { checkBrandRemoved } from "../utils/brands";

/** The shopper chose a brand: the whole app turns to it, and its home page loads anew. */
export function switchBrand(brandKey: BrandKey) {
  const shopId = BrandConstants.ID_BRAND_MAPPING[brandKey];
  dispatch(setSelectedPdpShopId(shopId));
  dispatch(changeAppBrand(brandKey));
  dispatch(resetIsNavigated());
  dispatch(setFromUrlFlag(false));
  dispatch(setHomeRefresh(true));
  // A brand that checkBrandRemoved reports leaves this flag as it was.
  if (!checkBrandRemoved(shopId)) dispatch(setZNROpen(false));
  CTCheckProfileExists(brandKey);
}
