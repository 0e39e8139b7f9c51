/*
 * Gives the shopper another try at paying for an order by having the back end turn it into a cart.
 * The steps build on each other: an earlier payment attempt is settled, the order is sent for
 * reordering, the new cart id is stored, and then the bag is read and the checkout opened. The
 * slice's loading flag spans the whole chain and doubles as the lock against a second run.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { asSent } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import type { Navigation } from "../../../navigation/service";
import { customerRequest } from "../../../store/requests/customerRequest";
import { hideLoader, showLoader } from "../../../store/requests/loaderSlice";
import { updateCartId } from "../../../store/session/cartId";
import { getCartFORequest } from "../../../store/signIn/login";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { duringChange } from "../../bag/state/answerOrder";
import { groupRows } from "../../bag/state/bagGroups";
import { openCheckout } from "../../bag/state/checkout";
import { settleOpenAttempt } from "../../payment/state/followUp";
import { reloadOrders } from "./detailCalls";
import { OrderCompletePaymentSlice } from "./orderSlices";

const { startLoading, stopLoading } = OrderCompletePaymentSlice.actions;
/**
 * The first entry must carry a `cartId`; further entries and fields are let through.
 */
const cartReader = v.looseTuple([v.looseObject({ cartId: asSent })]);
const soldOutReader = v.looseTuple([
  v.looseObject({ msg: v.literal("FEW_PRODUCTS_OUT_OF_STOCK") }),
]);

/** Opens the checkout for the bag, or the bag itself when that can't be read or bought. */
const oderPayNowApi =
  (navigation: Navigation): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(getCartFORequest());
    const bag = answer?.success ? answer.results?.[0] : undefined;
    const rows = bag?.products ?? [];
    // One unavailable row is enough to lead to the bag: with three rows of which one can't be had,
    // the checkout stays closed.
    if (!bag || groupRows(rows).unavailableRows.length > 0) return openCartScreen(navigation);
    await openCheckout(bag, rows);
  };

type ReOrder = { orderId: number | string; navigation: Navigation };

const reOrder =
  ({ orderId, navigation }: ReOrder): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // What looks failed may still be paid, and nobody shall pay twice.
    const earlier = await settleOpenAttempt();
    if (earlier === "open") showToast(UIStrings.EARLIER_PAYMENT_OPEN, "error");
    // Any result but "none" ends the run before a cart is made, though only "open" brings a
    // message here.
    if (earlier !== "none") return;

    const { customerId } = getState().CoreUserReducer;
    const body = { customerId, orderId, brand: BrandConstants.BRAND_KEY_ULMORA };
    const answer = await duringChange(() =>
      dispatch(
        customerRequest<v.InferOutput<typeof cartReader>>({
          slice: "OrderCompletePaymentSlice",
          thunk: "oderReOrderApi",
          call: () => postDataApi(API_CONSTANTS.ORDER_REORDER, body),
          reader: cartReader,
          // Stored as part of the request, hence before the bag is read for the checkout.
          onSuccess: ([{ cartId }]) => dispatch(updateCartId(cartId)),
        }),
      ),
    );
    if (answer?.success) return dispatch(oderPayNowApi(navigation));
    // Checked ahead of the general message because this refusal is recognised by a code in
    // `results`, not by `msg`. `v.is` only tests and doesn't throw, so missing results simply fall
    // through.
    if (v.is(soldOutReader, answer?.results))
      return showToast(UIStrings.SOME_OUT_OF_STOCK, "error");
    showToast(answer && parseErrfromList(answer.msg), "error");
    // Only a refusal reloads the orders; without an answer they stay as they are.
    if (answer) dispatch(reloadOrders());
  };

/** Puts an order whose payment failed back into the bag, and leads to the checkout. One at a time. */
export const oderReOrderApi =
  (request: ReOrder): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Nothing is awaited between this check and `startLoading`, so a second tap can't slip in
    // between.
    if (getState().OrderCompletePaymentReducer.isLoading) return;
    dispatch(startLoading());
    dispatch(showLoader({ common: true, backopacity: 0.1 }));
    try {
      await dispatch(reOrder(request));
    } finally {
      // In `finally` because `reOrder` may return early or throw. If the flag stayed set, each
      // later call would end at the check above.
      dispatch(stopLoading());
      dispatch(hideLoader());
    }
  };
