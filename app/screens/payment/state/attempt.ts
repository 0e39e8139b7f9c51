import * as v from "valibot";
import { listOf, text } from "../../../api/reading";
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { warnBeforeLeaving } from "../../../platform/leaveWarning";
import { dispatch, getState } from "../../../store/holder";
import { SessionApi } from "../../../store/session";
import { underLoader } from "../../../store/underLoader";
import { isSameId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/messages";
import { toTime } from "../../../utils/times";
import { showToast } from "../../../utils/toast";
import { setAddressConfirmedInfo } from "../../account/addressSlice";
import type { SoldOut } from "../../bag/bagGroups";
import {
  handlePaymentError,
  setAvailableUpiApps,
  setPaymentError,
  setPaymentOffer,
  setSavedCardList,
} from "../paymentSlice";
import { reportOrder } from "../reports";
import { loadSavedCards } from "../savedCards";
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
  type CreatedPaymentOrder,
  createOrder,
  getOrderStatus,
  getPaymentMethodsApi,
  initiateTransactionApi,
} from "./paymentsClient";
import { type BuyNowFlag, cartIn, payableIn, setAddress } from "./purchase";
import { clearPurchase } from "./purchaseSlice";
import { restoreCart } from "./restoreCart";
import {
  canPay,
  getAvailableUpiApps,
  getCardInfo,
  initializePaymentSDK,
  processTransaction,
} from "./sdkSession";
import { forgetAttempt, readAttempt, storeAttempt } from "./storedAttempt";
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
/** So long an undecided payment bars another one. */
const LOCK = 30 * 60_000;

let host: PaymentHost | undefined;
/** The order with the SDK's token, which stays out of the store. */
let created: CreatedPaymentOrder | undefined;
let preparations = 0;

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

async function confirm(order: AttemptOrder) {
  const owner = customer();
  if (!step({ type: "paid" })) return;
  const answer = await confirmOrderApi(order.orderId);
  if (!answer?.success || !answer.results) return void step({ type: "stalled" });
  await forgetAttempt(owner);
  if (step({ type: "confirmed" })) orderSuccess(order, answer.results);
}

/** No way leads back from the placed order to where it could be paid. */
function orderSuccess({ orderNumber, buyNow }: AttemptOrder, results: OrderConfirmation) {
  reportOrder(orderNumber, results, cartIn(getState().PurchaseReducer, buyNow));
  host?.setModalVisibility?.(false);
  NavigationService.openOnMenu(navigationRef, ROUTE_NAMES.THANKS, { data: { results } });
  dispatch(clearPurchase());
  setTimeout(() => showToast(UIStrings.ORDER_SUCCESS), 200);
}

async function checkStatus(order: AttemptOrder) {
  const owner = customer();
  if (!step({ type: "check" })) return;
  const answer = await getOrderStatus(order.orderId);
  const { status, bank_error_message } = (answer?.success && answer.results) || {};
  if (status === PaymentConstants.CHARGED) return confirm(order);

  if (!status || UNDECIDED.includes(status)) {
    // Time alone lifts no lock: the service must have been reached.
    const since = answer ? (await readAttempt(owner))?.since : undefined;
    if (!since || Date.now() - since < LOCK) return void step({ type: "undecided" });
  }
  if (customer() !== owner) return;
  await forgetAttempt(owner);
  if (step({ type: "failed" })) setError(bank_error_message);
}

let settling: Promise<void> | undefined;

async function settle() {
  const owner = customer();
  if (["idle", "placed"].includes(current().phase)) {
    const stored = await readAttempt(owner);
    if (stored && customer() === owner) step({ type: "resumed", order: stored.order });
  }
  const { order, phase } = current();
  if (!order || !isOpen(current())) return;
  await dispatch(underLoader(() => (phase === "waiting" ? checkStatus(order) : confirm(order))));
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
  await settling;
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

function backToBag(outOfStockProducts?: SoldOut[]) {
  host?.setModalVisibility?.(false);
  if (!outOfStockProducts) openCartScreen(navigationRef);
  else NavigationService.navigate(navigationRef, ROUTE_NAMES.CART_SCREEN, { outOfStockProducts });
}

/** The cart is restored, gets its address, and then its order. False when something is missing for paying. */
async function prepare({ buyNow, addressId }: PaymentHost, isWanted: () => boolean) {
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
  created = made.results;
  return step({ type: "ordered", order: made.order });
}

/** Gets everything ready for paying, or, while an earlier payment is open, asks what has become of that. */
export async function landingOnPaymentPage() {
  const turn = ++preparations;
  const isWanted = () => turn === preparations;
  if ((await settleOpenAttempt()) !== "none" || !isWanted() || !host) return;
  if (current().hasFailed && host.navigateToCheckout) return host.navigateToCheckout();
  if (!step({ type: "prepare" })) return;
  if (!(await prepare(host, isWanted)) && isWanted()) step({ type: "stalled" });
}

/** For as long as a screen offers to pay. Gives the function that ends it. */
export function offerPayment(by: PaymentHost) {
  host = by;
  // An order that is ready was made for whoever offered before.
  step({ type: "left" });
  landingOnPaymentPage();
  return () => {
    if (host !== by) return;
    host = undefined;
    preparations++;
    step({ type: "left" });
  };
}

/** The scheme, type and country of a card. */
export const askCardInfo = (number: string) =>
  getCardInfo(number, created?.juspay.client_auth_token ?? "");

/** Whether the order would go to the address on show, and the shopper has confirmed it. If not, they are told. */
export function passesAddressGate() {
  const { ManageAddressReducer, AddressReducer } = getState();
  if (ManageAddressReducer.addressTabOpen) {
    showToast(UIStrings.CONFIRM_ADDRESS_CHECKOUT, "error");
    return false;
  }
  if (AddressReducer.addressConfirmedInfo === "confirmed") return true;
  dispatch(setAddressConfirmedInfo("error"));
  host?.showAddress();
  return false;
}

/** An order belongs to one cart and its address, and its token runs out. False when no order is to be had. */
async function renewOrder({ buyNow, addressId }: PaymentHost, payable: number) {
  const { CoreUserReducer, PurchaseReducer } = getState();
  const isSameCart = current().order?.cartId === CoreUserReducer.cartId;
  if (!isSameCart || !isSameId(PurchaseReducer.acceptedAddressId, addressId)) {
    if (!(await setAddress(buyNow, addressId))) return false;
    if (payableIn(getState().PurchaseReducer, buyNow) !== payable) return false;
  }
  const isExpired = payable > 0 && toTime(created?.juspay.client_auth_token_expiry) <= Date.now();
  if (isSameCart && !isExpired) return true;
  const made = await createOrderApi(buyNow);
  if (made) created = made.results;
  return !!made && step({ type: "ordered", order: made.order });
}

/** Registers the transaction. Gives what the SDK needs for it, or nothing when the shopper was told why not. */
async function start(
  request: TransactionRequest,
  by: PaymentHost,
  payable: number,
  pgId: number | string,
) {
  const refuse = (message?: string) => void (step({ type: "refused" }) && setError(message));
  const order = (await renewOrder(by, payable)) && current().order;
  if (!order) return refuse();

  const { orderId, buyNow } = order;
  const answer = await initiateTransactionApi(request, { orderId, pgId, buyNow });
  const isPlaced = answer.redirectUrl?.includes(PaymentConstants.ORDER_CONFIRMATION);
  if (answer.success && (payable > 0 || isPlaced)) {
    await storeAttempt(customer(), order);
    return { order, SDKParams: answer.SDKParams };
  }
  const message = parseErrfromList(answer.msg);
  if (answer.OutOfStockProducts.length > 0) {
    if (!step({ type: "refused" })) return;
    backToBag(answer.OutOfStockProducts);
    showToast(PaymentConstants.OOS, "error");
  } else if (answer.refresh) {
    if (!step({ type: "failed" })) return;
    showToast(message, "error");
    landingOnPaymentPage();
  } else refuse(message);
}

/** Every button that pays ends here. It works only while the attempt is ready, so a second press does nothing. */
export async function initiateTransaction(request: TransactionRequest, onStart?: () => void) {
  const by = host;
  if (!by || current().phase !== "ready" || !passesAddressGate()) return;
  const { PurchaseReducer, PaymentReducer } = getState();
  const payable = payableIn(PurchaseReducer, by.buyNow);
  const { offer } = PaymentReducer;
  if (payable === undefined || !offer?.pgId) return setError();
  const { pgId } = offer;
  const obstacle = obstacleTo(request, payable, offer);
  if (obstacle) return setError(obstacle);
  if (payable > 0 && !canPay()) return setError(UIStrings.PAYING_UNAVAILABLE);

  step({ type: "start" });
  dispatch(setPaymentError(""));
  onStart?.();
  const started = await dispatch(underLoader(() => start(request, by, payable, pgId)));
  if (!started) return;
  const { order, SDKParams } = started;
  if (payable === 0) return dispatch(underLoader(() => confirm(order)));

  if (!step({ type: "handedOver" })) return;
  await processTransaction(order.orderNumber, created?.juspay.client_auth_token ?? "", SDKParams);
  await dispatch(underLoader(() => checkStatus(order)));

  if (current().phase === "waiting") {
    NavigationService.navigate(navigationRef, ROUTE_NAMES.PAYMENT_POLLING_PAGE, {
      orderId: order.orderId,
    });
  } else if (current().hasFailed) await landingOnPaymentPage();
}
