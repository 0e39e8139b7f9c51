import type { BrandKey } from "../config/brandKeys";
import { setFromUrlFlag } from "../store/brand/brandSlice";
import { changeAppBrand } from "../store/brand/brandThunks";
import { dispatch } from "../store/holder";
import { openHomeScreen } from "./openers";

/** Leaves the shopper's own pages for a brand's home page: the selected one's, unless another is named. */
export function shopBrand(navigation: Parameters<typeof openHomeScreen>[0], brandKey?: BrandKey) {
  if (brandKey) dispatch(changeAppBrand(brandKey));
  dispatch(setFromUrlFlag(false));
  openHomeScreen(navigation);
}
