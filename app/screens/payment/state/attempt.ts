import { UIStrings } from "../../../config/uiStrings";
import { warnBeforeLeaving } from "../../../platform/leaveWarning";
import { dispatch, getState } from "../../../store/holder";
import {
  type AttemptEvent,
  type AttemptOrder,
  attemptMoved,
  isRunning,
  transition,
} from "./attemptSlice";
import { handlePaymentError } from "./paymentSlice";
import type { CreatedPaymentOrder } from "./paymentsClient";
import type { BuyNowFlag } from "./purchase";

/*
 * The app's one payment, from the making of its order to the page that thanks for it. It lives outside the screens,
 * so that nothing which happens to them can lose it. Here are the current attempt and its steps: `startPayment.ts`
 * prepares and starts it, and `followUp.ts` finds out what became of it.
 */

/** The checkout or the buy-now sheet, while it is in view. */
export type PaymentHost = {
  buyNow: BuyNowFlag;
  addressId: number | string;
  /** Brings the address into view. */
  showAddress: () => void;
  /** The sheet's: it closes, or hands a failed payment over to the checkout. */
  setModalVisibility?: (visible: boolean) => void;
  navigateToCheckout?: () => void;
};

/** Gets the attempt ready for one screen. Each landing there begins a new one; leaving the screen ends it. */
export type Preparation = {
  host: PaymentHost;
  /** The order with the SDK's token, which stays out of the store. */
  created?: CreatedPaymentOrder;
  renewal?: Promise<{ results: CreatedPaymentOrder; order: AttemptOrder } | undefined>;
};
/** Nothing while no screen offers to pay. */
export const preparation: { current?: Preparation } = {};

export const current = () => getState().PaymentAttemptReducer.attempt;
export const customer = () => getState().CoreUserReducer.customerId;
export const setError = (message?: string) =>
  dispatch(handlePaymentError(message || UIStrings.MSG_SOMETHING_WENT_WRONG));

/** False when the event has no place now: a second press, or an answer for a customer who has left. */
export function step(event: AttemptEvent) {
  const isDue = !!transition(current(), event);
  if (isDue) dispatch(attemptMoved(event));
  warnBeforeLeaving(isRunning(current()));
  return isDue;
}

/** While it is open, no other payment starts. */
export const keepOpen = (order: AttemptOrder) =>
  step({ type: order.isPaid ? "unconfirmed" : "undecided", order });
