import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { dispatch, getState } from "../../../store/holder";
import { underLoader } from "../../../store/requests/underLoader";
import { showToast } from "../../../utils/device/toast";
import { DAY } from "../../../utils/text/times";
import { reportOrder } from "../reports";
import { current, customer, keepOpen, preparation, setError, step } from "./attempt";
import { type AttemptOrder, isOpen, isRunning } from "./attemptSlice";
import { confirmOrderApi, type OrderConfirmation } from "./mainCalls";
import { getOrderStatus } from "./paymentsClient";
import { cartIn } from "./purchase";
import { clearPurchase } from "./purchaseSlice";
import { forgetAttempt, readAttempts, storeAttempt } from "./storedAttempt";

/* What becomes of a payment after the hand-over. Whether an order is paid, only the payments service says. */

const UNDECIDED = ["STARTED", "PENDING", "PENDING_VBV", "AUTHORIZING"];
/** How long an undecided payment keeps others from starting. */
const UNDECIDED_BARS = 30 * 60_000;
/** The same for one that is paid but not confirmed, or whose state can't be found out. */
const OPEN_BARS = DAY;
/** A payment that is older is asked about once more, in the next checkout. */
const FOLLOWED_FOR = 7 * DAY;

/** No way leads back from the placed order to where it could be paid. */
function orderSuccess({ orderNumber, buyNow }: AttemptOrder, results: OrderConfirmation) {
  reportOrder(orderNumber, results, cartIn(getState().PurchaseReducer, buyNow));
  preparation.current?.host.setModalVisibility?.(false);
  NavigationService.openOnMenu(navigationRef, ROUTE_NAMES.THANKS, { data: { results } });
  dispatch(clearPurchase());
  setTimeout(() => showToast(UIStrings.ORDER_SUCCESS), 200);
}

/** Keeps a payment that has come to no end. Once it has barred others for long enough, the shopper is told and may pay. */
async function postpone(owner: number, order: AttemptOrder, barsFor: number) {
  const stored = (await readAttempts(owner)).find((one) => one.order.orderId === order.orderId);
  const now = Date.now();
  // The phone's clock may have been ahead.
  const since = Math.min(stored?.since ?? now, now);
  const age = now - since;
  // A lapsed payment keeps others from starting only if its money has come after all.
  const isLapsed = age >= barsFor || (!!stored?.isLapsed && !order.isPaid);
  if (age >= FOLLOWED_FOR && preparation.current) await forgetAttempt(owner, order);
  else await storeAttempt(owner, order, { since, isLapsed });

  if (customer() !== owner) return;
  if (!isLapsed) return void keepOpen(order);
  step({ type: "lapsed" });
  const notice = order.isPaid ? UIStrings.PAYMENT_UNPLACED : UIStrings.PAYMENT_LAPSED;
  if (order.isPaid || !order.isFree) setError(notice.replace("{order}", order.orderNumber));
}

/** No order will come of the payment. */
async function giveUp(owner: number, order: AttemptOrder, reason?: string) {
  await forgetAttempt(owner, order);
  if (step({ type: "failed" })) setError(reason || UIStrings.PAYMENT_FAILURE);
}

/** Asks what has become of a payment, and takes its order as far as it goes. */
export async function follow(known: AttemptOrder) {
  const owner = customer();
  // No bank knows of a free order: only its confirmation tells whether it was placed.
  const answer = known.isFree ? null : await getOrderStatus(known.orderId);
  if (customer() !== owner) return;
  const { status, bank_error_message } = (answer?.success && answer.results) || {};
  const isCharged = status === PaymentConstants.CHARGED;
  if (status && !isCharged && !UNDECIDED.includes(status)) {
    return giveUp(owner, known, bank_error_message);
  }

  const order = { ...known, isPaid: known.isPaid || isCharged };
  if (!order.isPaid && !order.isFree) {
    return postpone(owner, order, status ? UNDECIDED_BARS : OPEN_BARS);
  }
  step({ type: "paid" });
  const confirmation = await confirmOrderApi(order.orderId);
  if (!confirmation?.success || !confirmation.results) {
    // A free order may have been cancelled since, though hardly while it is being placed.
    const mayBeCancelled = order.isFree && customer() === owner && !isRunning(current());
    const later = mayBeCancelled ? await getOrderStatus(order.orderId) : null;
    if (later?.success && later.results?.status === "REFUNDED") {
      return giveUp(owner, order, later.results.bank_error_message);
    }
    // A free order whose own answer was lost was most likely never placed.
    return postpone(owner, order, confirmation && !order.isPaid ? 0 : OPEN_BARS);
  }
  await forgetAttempt(owner, order);
  if (step({ type: "confirmed" })) orderSuccess(order, confirmation.results);
}

let settling: Promise<void> | undefined;

async function settle() {
  const owner = customer();
  const attempts = await readAttempts(owner);
  const { phase, order } = current();
  const isOver = phase === "idle" || phase === "placed";
  if (customer() !== owner || !(isOver || isOpen(current()))) return;

  const barring = isOver ? attempts.find(({ isLapsed }) => !isLapsed)?.order : order;
  if (barring) {
    keepOpen(barring);
    await follow(barring);
    if (current().phase !== "idle") return;
  }
  // The money of a lapsed payment may have come after all.
  const before = current();
  for (const { order, isLapsed } of attempts) {
    if (isLapsed && current() === before && customer() === owner) await follow(order);
  }
}

/**
 * Follows up a payment that was left open, in this run or an earlier one. "placed": it was paid, and its page is on
 * show. "open": it is still undecided or unconfirmed, and no other may start. "none": the way is free.
 */
export async function settleOpenAttempt(): Promise<"none" | "open" | "placed"> {
  const before = current();
  settling ??= settle().finally(() => {
    settling = undefined;
  });
  const settled = settling;
  // The loader shows only to a shopper who sees the open payment and asks about it.
  await (isOpen(before) ? dispatch(underLoader(() => settled)) : settled);
  const after = current();
  if (after.phase === "placed" && after !== before) return "placed";
  return isOpen(after) || isRunning(after) ? "open" : "none";
}
