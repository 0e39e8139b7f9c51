import * as v from "valibot";
import { listOf, text } from "../../../api/reading";
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { warnBeforeLeaving } from "../../../platform/leaveWarning";
import { dispatch, getState } from "../../../store/holder";
import { underLoader } from "../../../store/requests/underLoader";
import { SessionApi } from "../../../store/session/session";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { DAY, toTime } from "../../../utils/text/times";
import type { SoldOut } from "../../bag/state/bagGroups";
import { setAddressConfirmedInfo } from "../../location/state/addressSlice";
import { reportOrder } from "../reports";
import {
  type AttemptEvent,
  type AttemptOrder,
  attemptMoved,
  isOpen,
  isRunning,
  transition,
} from "./attemptSlice";
import { confirmOrderApi, type OrderConfirmation } from "./mainCalls";
import { getFilterPaymentMethods } from "./methods";
import {
  handlePaymentError,
  setAvailableUpiApps,
  setPaymentError,
  setPaymentOffer,
  setSavedCardList,
} from "./paymentSlice";
import {
  type CreatedPaymentOrder,
  createOrder,
  getOrderStatus,
  getPaymentMethodsApi,
  initiateTransactionApi,
} from "./paymentsClient";
import { type BuyNowFlag, cartIn, payableIn, rowsIn, setAddress } from "./purchase";
import { clearPurchase } from "./purchaseSlice";
import { restoreCart } from "./restoreCart";
import { loadSavedCards } from "./savedCards";
import {
  canPay,
  getAvailableUpiApps,
  getCardInfo,
  initializePaymentSDK,
  processTransaction,
} from "./sdkSession";
import { forgetAttempt, readAttempts, readBarringAttempt, storeAttempt } from "./storedAttempt";
import { obstacleTo, type TransactionRequest } from "./transaction";

/*
 * The app's one payment, from the making of its order to the page that thanks for it. It lives outside the screens,
 * so that nothing which happens to them can lose it. Whether an order is paid, only the payments service says.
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

const UNDECIDED = ["STARTED", "PENDING", "PENDING_VBV", "AUTHORIZING"];
/** How long an undecided payment keeps others from starting. */
const UNDECIDED_BARS = 30 * 60_000;
/** The same for one that is paid but not confirmed, or whose state can't be found out. */
const OPEN_BARS = DAY;
/** A payment that is older is asked about once more, in the next checkout. */
const FOLLOWED_FOR = 7 * DAY;

/** Gets the attempt ready for one screen. Each landing there begins a new one; leaving the screen ends it. */
type Preparation = {
  host: PaymentHost;
  /** The order with the SDK's token, which stays out of the store. */
  created?: CreatedPaymentOrder;
  renewal?: ReturnType<typeof createOrderApi>;
};
let preparation: Preparation | undefined;

const current = () => getState().PaymentAttemptReducer.attempt;
const customer = () => getState().CoreUserReducer.customerId;
const setError = (message?: string) =>
  dispatch(handlePaymentError(message || UIStrings.MSG_SOMETHING_WENT_WRONG));

/** False when the event has no place now: a second press, or an answer for a customer who has left. */
function step(event: AttemptEvent) {
  const isDue = !!transition(current(), event);
  if (isDue) dispatch(attemptMoved(event));
  warnBeforeLeaving(isRunning(current()));
  return isDue;
}

// After the hand-over

/** No way leads back from the placed order to where it could be paid. */
function orderSuccess({ orderNumber, buyNow }: AttemptOrder, results: OrderConfirmation) {
  reportOrder(orderNumber, results, cartIn(getState().PurchaseReducer, buyNow));
  preparation?.host.setModalVisibility?.(false);
  NavigationService.openOnMenu(navigationRef, ROUTE_NAMES.THANKS, { data: { results } });
  dispatch(clearPurchase());
  setTimeout(() => showToast(UIStrings.ORDER_SUCCESS), 200);
}

/** While it is open, no other payment starts. */
const keepOpen = (order: AttemptOrder) =>
  step({ type: order.isPaid ? "unconfirmed" : "undecided", order });

/** Keeps a payment that has come to no end. Once it has barred others for long enough, the shopper is told and may pay. */
async function postpone(owner: number, order: AttemptOrder, barsFor: number) {
  const stored = (await readAttempts(owner)).find((one) => one.order.orderId === order.orderId);
  const now = Date.now();
  // The phone's clock may have been ahead.
  const since = Math.min(stored?.since ?? now, now);
  const age = now - since;
  // A lapsed payment keeps others from starting only if its money has come after all.
  const isLapsed = age >= barsFor || (!!stored?.isLapsed && !order.isPaid);
  if (age >= FOLLOWED_FOR && preparation) await forgetAttempt(owner, order);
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
async function follow(known: AttemptOrder) {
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

// Before the hand-over

const historyReader = v.fallback(
  v.object({ lastTransaction: v.object({ upiIntents: listOf(text) }) }),
  { lastTransaction: { upiIntents: [] } },
);

async function getPaymentMethodsFromServer() {
  const [answer, cards] = await Promise.all([getPaymentMethodsApi(), loadSavedCards()]);
  if (cards) dispatch(setSavedCardList(cards));
  if (!answer?.success || !answer.results) return false;
  const { upiIntents } = v.parse(historyReader, answer).lastTransaction;
  dispatch(setPaymentOffer({ ...getFilterPaymentMethods(answer.results), upiIntents }));
  return true;
}

async function createOrderApi(buyNow: BuyNowFlag) {
  const { cartId } = getState().CoreUserReducer;
  const answer = await createOrder();
  if (!answer?.success || !answer.results) return undefined;
  const { orderId, orderNumber } = answer.results;
  return { results: answer.results, order: { orderId, orderNumber, cartId, buyNow } };
}

export function backToBag(outOfStockProducts?: SoldOut[]) {
  preparation?.host.setModalVisibility?.(false);
  // A checkout left beneath the bag would send whoever goes back to the bag again.
  const { currentRouteName } = getState().CoreReducers;
  if (currentRouteName === ROUTE_NAMES.CHECKOUT) NavigationService.pop(navigationRef);
  if (!outOfStockProducts) openCartScreen(navigationRef);
  else NavigationService.navigate(navigationRef, ROUTE_NAMES.CART_SCREEN, { outOfStockProducts });
}

/** The cart is restored, gets its address, and then its order. False when something is missing for paying. */
async function prepare(mine: Preparation) {
  const { buyNow, addressId } = mine.host;
  const isWanted = () => preparation === mine;
  const methods = getPaymentMethodsFromServer();

  if (!buyNow || current().hasFailed) {
    const restored = await restoreCart(buyNow);
    if (!restored || !isWanted()) return false;
    if (!restored.success) {
      showToast(parseErrfromList(restored.msg), "error");
      if (buyNow) SessionApi();
      else backToBag();
      return false;
    }
  }
  if (!(await setAddress(buyNow, addressId)) || !isWanted()) return false;

  const made = await createOrderApi(buyNow);
  if (!isWanted()) return false;
  if (!made) {
    showToast();
    backToBag();
    return false;
  }
  if (canPay()) {
    if (!(await initializePaymentSDK(made.results.customer_id))) return false;
    getAvailableUpiApps().then((apps) => dispatch(setAvailableUpiApps(apps)));
  }
  if (!(await methods) || !isWanted()) return false;
  mine.created = made.results;
  return step({ type: "ordered", order: made.order });
}

/** Gets everything ready for paying, or, while an earlier payment is open, asks what has become of that. */
export async function landingOnPaymentPage() {
  const mine = preparation && { host: preparation.host };
  preparation = mine;
  if ((await settleOpenAttempt()) !== "none" || !mine || preparation !== mine) return;
  if (current().hasFailed && mine.host.navigateToCheckout) return mine.host.navigateToCheckout();
  if (!step({ type: "prepare" })) return;
  if (!(await prepare(mine)) && preparation === mine) step({ type: "stalled" });
}

/** For as long as a screen offers to pay. Gives the function that ends it. */
export function offerPayment(host: PaymentHost) {
  preparation = { host };
  // An order that is ready was made for whoever offered before.
  step({ type: "left" });
  landingOnPaymentPage();
  return () => {
    if (preparation?.host !== host) return;
    preparation = undefined;
    step({ type: "left" });
  };
}

/** An order belongs to one cart, and its token runs out. Nothing when no order is to be had. */
async function renewOrder(mine: Preparation, isFree = false) {
  const { buyNow } = mine.host;
  const { order } = current();
  const isOwn = order?.cartId === getState().CoreUserReducer.cartId && order.buyNow === buyNow;
  const session = mine.created?.juspay;
  const isHeld = !!session && !(toTime(session.client_auth_token_expiry) <= Date.now());
  if (isOwn && (isFree || isHeld)) return order;
  mine.renewal ??= createOrderApi(buyNow).finally(() => {
    mine.renewal = undefined;
  });
  const made = await mine.renewal;
  if (!made || !step({ type: "ordered", order: made.order })) return undefined;
  mine.created = made.results;
  return made.order;
}

const tokenOf = ({ created }: Preparation) => created?.juspay.client_auth_token ?? "";

/** The scheme, type and country of a card. Nothing without an answer. */
export async function askCardInfo(number: string) {
  const mine = preparation;
  const isReady = mine && current().phase === "ready" && (await renewOrder(mine));
  return isReady ? getCardInfo(number, tokenOf(mine)) : undefined;
}

/** Whether the order would go to the address on show, and the shopper has confirmed it. If not, they are told. */
export function passesAddressGate() {
  const { ManageAddressReducer, AddressReducer } = getState();
  if (ManageAddressReducer.addressTabOpen) {
    showToast(UIStrings.CONFIRM_ADDRESS_CHECKOUT, "error");
    return false;
  }
  if (AddressReducer.addressConfirmedInfo === "confirmed") return true;
  dispatch(setAddressConfirmedInfo("error"));
  preparation?.host.showAddress();
  return false;
}

/** What the shopper sees of the purchase: its rows and its sum. */
function onShow(buyNow: BuyNowFlag) {
  const kept = getState().PurchaseReducer;
  const rows = rowsIn(cartIn(kept, buyNow)).map((row) => [row.id_product_attribute, row.quantity]);
  return JSON.stringify([payableIn(kept, buyNow), rows]);
}

/** Registers the transaction. Gives what the SDK needs for it, or nothing when the shopper was told why not. */
async function start(
  request: TransactionRequest,
  mine: Preparation,
  isFree: boolean,
  pgId: number | string,
) {
  const { buyNow, addressId } = mine.host;
  const owner = customer();
  const refuse = (message?: string) => void (step({ type: "refused" }) && setError(message));

  // No payment call names sum or address, and another device may have changed either since they were shown.
  const shown = onShow(buyNow);
  if (!(await setAddress(buyNow, addressId))) return refuse();
  if (getState().PurchaseReducer.isOutdated) return refuse();
  if (onShow(buyNow) !== shown) return refuse(UIStrings.PURCHASE_CHANGED);
  const made = await renewOrder(mine, isFree);
  if (!made) return refuse();
  const order = { ...made, isFree };
  const { orderId } = order;

  // Another window's payment, or a free order that got no answer. Only the free order may be asked for again.
  const earlier = (await readBarringAttempt(owner))?.order;
  if (earlier && !(isFree && earlier.orderId === orderId)) {
    if (keepOpen(earlier)) await landingOnPaymentPage();
    return;
  }

  // A free order is placed by this very call, also when its answer is lost.
  if (isFree) await storeAttempt(owner, order);
  const answer = await initiateTransactionApi(request, { orderId, pgId, buyNow });
  const isPlaced = answer.redirectUrl?.includes(PaymentConstants.ORDER_CONFIRMATION);
  if (answer.success && (!isFree || isPlaced)) {
    const taken = { ...order, isPaid: isFree };
    await storeAttempt(owner, taken);
    return { order: taken, SDKParams: answer.SDKParams };
  }
  if (isFree && answer.isRefused && !earlier) await forgetAttempt(owner, order);
  const message = parseErrfromList(answer.msg);
  // The service also refuses when the money of a lapsed payment has come after all.
  const hasLapsed = (await readAttempts(owner)).some(({ isLapsed }) => isLapsed);
  if (answer.OutOfStockProducts.length > 0) {
    if (!step({ type: "refused" })) return;
    backToBag(answer.OutOfStockProducts);
    showToast(PaymentConstants.OOS, "error");
  } else if (answer.refresh || hasLapsed) {
    if (!step({ type: "failed" })) return;
    showToast(message, "error");
    landingOnPaymentPage();
  } else refuse(message);
}

/** Every button that pays ends here. It works only while the attempt is ready, so a second press does nothing. */
export async function initiateTransaction(request: TransactionRequest, onStart?: () => void) {
  const mine = preparation;
  if (!mine || current().phase !== "ready" || !passesAddressGate()) return;
  const { PurchaseReducer, PaymentReducer } = getState();
  const payable = payableIn(PurchaseReducer, mine.host.buyNow);
  const { offer } = PaymentReducer;
  if (payable === undefined || !offer?.pgId) return setError();
  const { pgId } = offer;
  const obstacle = obstacleTo(request, payable, offer);
  if (obstacle) return setError(obstacle);
  if (payable > 0 && !canPay()) return setError(UIStrings.PAYING_UNAVAILABLE);

  const owner = customer();
  step({ type: "start" });
  dispatch(setPaymentError(""));
  onStart?.();
  const started = await dispatch(underLoader(() => start(request, mine, payable === 0, pgId)));
  if (!started) return;
  const { order, SDKParams } = started;
  if (order.isFree) return dispatch(underLoader(() => follow(order)));

  if (!step({ type: "handedOver" })) return;
  await processTransaction(order.orderNumber, tokenOf(mine), SDKParams);
  // The wait for the bank's word counts from here, however long the shopper was away.
  await storeAttempt(owner, order);
  if (step({ type: "check" })) await dispatch(underLoader(() => follow(order)));

  if (current().phase === "waiting") {
    NavigationService.navigate(navigationRef, ROUTE_NAMES.PAYMENT_POLLING_PAGE, {
      orderId: order.orderId,
    });
  } else if (current().hasFailed) await landingOnPaymentPage();
}
