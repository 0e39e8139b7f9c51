// biome-ignore lint/style/noRestrictedImports: the try-on keeps its own records, and is no slice
import { forgetFittings } from "../../components/virtualTryOn/state/vtrStorage";
import { deleteEntry } from "../../screens/location/state/storeEntry";
import { CacheHelper } from "../../utils/storage/cache";
import { customerLeft } from "../actions";
import type { AppThunk } from "../store";

/** When a customer signs out, or another one in: what the store and the device know of them goes. */
export const forgetCustomer = (): AppThunk => (dispatch) => {
  dispatch(customerLeft());
  deleteEntry();
  CacheHelper.clearAll(); // it holds the places that they looked up
  forgetFittings();
};
