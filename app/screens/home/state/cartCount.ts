/*
 * Asks the back end for the number of products in a cart and puts the record into the home slice.
 * The request goes through runRequest, which is handed the reader for the answer and the action
 * that stores it.
 */
import { API_CONSTANTS } from "../../../api/constants";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { runRequest } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";
import { type CartCountRecord, cartCountReader, setCartCount } from "./homeSlice";

/** How many products the toolbar shows on the bag. */
export const getCartCount =
  (customerId: number, cartId: number, shopName?: string): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    // One id is enough to ask: customer 5 with cart 0 sends a request. With both at 0 the count is
    // emptied without one.
    if (!customerId && !cartId) return dispatch(setCartCount({}));
    return dispatch(
      runRequest<CartCountRecord>({
        slice: "HomeSlice",
        thunk: "getCartCount",
        reader: cartCountReader,
        call: () =>
          postDataApi(
            API_CONSTANTS.CART_COUNT,
            { customerId, cartId, shopName },
            { shopid: BrandConstants.BRAND_ID_ULMORA },
          ),
        onSuccess: (count) => dispatch(setCartCount(count)),
      }),
    );
  };
