import { AppConstants } from "../../config/appConstants";
import { toId } from "../../utils/ids";
import { StorageHelper } from "../../utils/storage/storage";
import { setCartId } from "../signIn/coreUserSlice";
import type { AppThunk } from "../store";

/** Takes over the cart that the back end named. The choice of a store belongs to the old one. */
export const updateCartId =
  (cartId: number | string | undefined): AppThunk =>
  (dispatch, getState) => {
    const before = getState().CoreUserReducer.cartId;
    dispatch(setCartId(cartId));
    if (before && before !== toId(cartId)) {
      StorageHelper.deleteItem(AppConstants.HYPERLOCAL_STORE_KEY);
    }
  };
