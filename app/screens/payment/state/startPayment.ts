import * as v from "valibot";
import { listOf, text } from "../../../api/reading";
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { dispatch, getState } from "../../../store/holder";
import { underLoader } from "../../../store/requests/underLoader";
import { SessionApi } from "../../../store/session/session";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { toTime } from "../../../utils/text/times";
import type { SoldOut } from "../../bag/state/bagGroups";
import { setAddressConfirmedInfo } from "../../location/state/addressSlice";
import {
  current,
  customer,
  keepOpen,
  type PaymentHost,
  type Preparation,
  preparation,
  setError,
  step,
} from "./attempt";
import { follow, settleOpenAttempt } from "./followUp";
import { getFilterPaymentMethods } from "./methods";
import {
  setAvailableUpiApps,
  setPaymentError,
  setPaymentOffer,
  setSavedCardList,
} from "./paymentSlice";
import { createOrder, getPaymentMethodsApi, initiateTransactionApi } from "./paymentsClient";
import { type BuyNowFlag, cartIn, payableIn, rowsIn, setAddress } from "./purchase";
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

/* Gets a payment ready, and starts it when the shopper presses a button that pays. */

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
  preparation.current?.host.setModalVisibility?.(false);
  // A checkout left beneath the bag would send whoever goes back to the bag again.
  const { currentRouteName } = getState().CoreReducers;
  if (currentRouteName === ROUTE_NAMES.CHECKOUT) NavigationService.pop(navigationRef);
  if (!outOfStockProducts) openCartScreen(navigationRef);
  else NavigationService.navigate(navigationRef, ROUTE_NAMES.CART_SCREEN, { outOfStockProducts });
}

/** The cart is restored, gets its address, and then its order. False when something is missing for paying. */
async function prepare(mine: Preparation) {
  const { buyNow, addressId } = mine.host;
  const isWanted = () => preparation.current === mine;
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
  const mine = preparation.current && { host: preparation.current.host };
  preparation.current = mine;
  if ((await settleOpenAttempt()) !== "none" || !mine || preparation.current !== mine) return;
  if (current().hasFailed && mine.host.navigateToCheckout) return mine.host.navigateToCheckout();
  if (!step({ type: "prepare" })) return;
  if (!(await prepare(mine)) && preparation.current === mine) step({ type: "stalled" });
}

/** For as long as a screen offers to pay. Gives the function that ends it. */
export function offerPayment(host: PaymentHost) {
  preparation.current = { host };
  // An order that is ready was made for whoever offered before.
  step({ type: "left" });
  landingOnPaymentPage();
  return () => {
    if (preparation.current?.host !== host) return;
    preparation.current = undefined;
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
  const mine = preparation.current;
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
  preparation.current?.host.showAddress();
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
  const mine = preparation.current;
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
