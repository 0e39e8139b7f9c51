import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { asSent } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { dispatch } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";
import { updateCartId } from "../../../store/session/cartId";
import { duringChange } from "../../bag/state/answerOrder";

const reader = v.looseTuple([v.looseObject({ cartId: asSent })]);

/** Has the back end make the cart payable again, and takes over its id, which may be new. Null without an answer. */
export const restoreCart = (buyNow: 0 | 1) =>
  // A read of the bag that is on its way would bring the old id back.
  duringChange(() =>
    dispatch(
      customerRequest<v.InferOutput<typeof reader>>({
        slice: "OrderCompletePaymentSlice",
        thunk: "restoreCart",
        call: () =>
          postDataApi(API_CONSTANTS.CART_RESTORE, {
            cartId: 0,
            page: API_CONSTANTS.CHECKOUT_PAYMENT,
            brand: BrandConstants.BRAND_KEY_ULMORA,
            buyNow,
          }),
        reader,
        onSuccess: ([{ cartId }]) => dispatch(updateCartId(cartId)),
      }),
    ),
  );
