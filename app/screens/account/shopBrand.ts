/*
 * Switches the app to the chosen brand and clears the from-URL flag, dispatching both before it
 * opens the home screen, without awaiting the brand change.
 */
import type { BrandKey } from "../../config/brandKeys";
import { openHomeScreen } from "../../navigation/openers";
import { setFromUrlFlag } from "../../store/brandSlice";
import { changeAppBrand } from "../../store/brandThunks";
import { dispatch } from "../../store/holder";

/** Leaves the account for a brand's home page. */
export function shopBrand(navigation: Parameters<typeof openHomeScreen>[0], brandKey: BrandKey) {
  dispatch(changeAppBrand(brandKey));
  dispatch(setFromUrlFlag(false));
  openHomeScreen(navigation);
}
