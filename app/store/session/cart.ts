import { requestCart, setCardSummaryRequest } from "../../screens/bag/state/cartRequests";
import { getCartCount } from "../../screens/home/state/cartCount";
import { dispatch, getState } from "../holder";

/** Has a new cart opened for the customer, or for a guest with 0. From now on it is the one that the bag shows. */
export const getNewCartId = (customerId: number) =>
  dispatch(requestCart(setCardSummaryRequest({ customerId, cartId: 0 }), { isMain: true }));

export function getCartCountAPI() {
  const { CoreUserReducer, BrandReducer } = getState();
  dispatch(
    getCartCount(CoreUserReducer.customerId, CoreUserReducer.cartId, BrandReducer.selectedApp),
  );
}
