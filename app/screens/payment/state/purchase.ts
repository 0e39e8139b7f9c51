/*
 * Keeps the priced carts of the checkout and of buy-now, and has a change to them followed by a
 * new read. `readCart` fetches a cart for the place of the accepted address and stores it, unless
 * a later read with the same flag has overtaken it. Changes of price or address run inside
 * `whileChanging`, which holds up a count in the store until the read has ended, and `payableIn`
 * gives no amount meanwhile. `usePurchase` ties these functions to one buy-now flag.
 */
import * as v from "valibot";
import type { ApiResponse } from "../../../api/http";
import { asSent, listOf } from "../../../api/reading";
import { UIStrings } from "../../../config/uiStrings";
import { usePurchaseState } from "../../../store/accessors";
import { dispatch, getState } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";
import { underLoader } from "../../../store/requests/underLoader";
import { SessionApi } from "../../../store/session/session";
import type { RootState } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { isSameId, toId } from "../../../utils/ids";
import { parseErrfromList, parseErrorMsg } from "../../../utils/text/messages";
import { changeBag } from "../../bag/state/bagQueue";
import { cartAmounts } from "../../bag/state/cartAmounts";
import { bagsReader, type CartRecord, type CartResponse } from "../../bag/state/cartRecords";
import { askForCart, setCardRequest } from "../../bag/state/cartRequests";
import { tellsTheBag } from "../../bag/state/cartSlice";
import { getGlobalExpressPayload, needToShowTimeLinePopUp } from "../../bag/state/globalExpress";
import { getAddressListApi } from "../../location/state/addressCalls";
import { updateAddressApi } from "../../location/state/deliveryAddressCalls";
import { isRunning } from "./attemptSlice";
import { handlePaymentError } from "./paymentSlice";
import {
  countChange,
  setAcceptedAddress,
  setBuyCartData,
  setCheckoutCartData,
  setOutdated,
} from "./purchaseSlice";

type Id = number | string;
export type BuyNowFlag = 0 | 1;

/** What is being bought: the whole bag, or one product past it. */
export type Purchase = {
  buyNow: BuyNowFlag;
  cart?: CartResponse;
  readCart: () => Promise<unknown>;
  /** True once the back end has taken the address. */
  setAddress: (addressId: Id) => Promise<boolean>;
};

/** As far as coupons and redemptions need it. The bag screen has one of its own. */
export type PricedPurchase = Omit<Purchase, "setAddress">;

type Kept = RootState["PurchaseReducer"];

export const cartIn = (kept: Kept, buyNow: BuyNowFlag) =>
  buyNow ? kept.buyCartData : kept.checkoutCartData;

export const rowsIn = (cart?: CartResponse | null) => cart?.results?.[0]?.products ?? [];

/** The amount on show, as long as it is the back end's. */
export function payableIn(kept: Kept, buyNow: BuyNowFlag) {
  const cart = cartIn(kept, buyNow);
  // One running change, a failed last read or a cart without rows is enough to withhold the
  // amount. With `changes` at 1 the result is undefined even though a priced cart is still stored.
  const isCurrent = kept.changes === 0 && !kept.isOutdated && rowsIn(cart).length > 0;
  return isCurrent ? cartAmounts(cart).payable : undefined;
}

const savedAddress = (id?: Id) =>
  getState().AddressReducer.addressList.find(({ id_address }) => isSameId(id_address, id));

async function fetchCart(buyNow: BuyNowFlag, mayRenew = true): Promise<CartResponse | null> {
  const { CoreUserReducer, PurchaseReducer } = getState();
  const { customerId, cartId } = CoreUserReducer;
  // Without an accepted address, or with one that isn't listed, all three are undefined.
  const { postcode, latitude, longitude } = savedAddress(PurchaseReducer.acceptedAddressId) ?? {};
  const request = setCardRequest({ customerId, cartId, postcode, latitude, longitude });
  const answer = await dispatch(
    customerRequest<CartRecord[]>({
      slice: "PurchaseSlice",
      thunk: "readCart",
      call: () => askForCart({ ...request, buyNow }),
      reader: bagsReader,
    }),
  );
  // A lost session is renewed once. The second run has `mayRenew` false, so a repeated
  // INVALID_CART_SESSION is returned instead of looping.
  if (!mayRenew || parseErrorMsg(answer?.msg) !== "INVALID_CART_SESSION") return answer;
  await SessionApi();
  // The retry reads the state again, so it takes up a cart id that has changed in the meantime.
  return fetchCart(buyNow, false);
}

function keepCart(buyNow: BuyNowFlag, answer: CartResponse | null) {
  const isKnown = !!answer && tellsTheBag(answer);
  // An unusable answer leaves the stored cart in place and only marks it outdated: the rows stay,
  // the amount goes.
  if (isKnown) dispatch(buyNow ? setBuyCartData(answer) : setCheckoutCartData(answer));
  dispatch(setOutdated(!isKnown));
  const pending = answer?.results?.[0]?.pendingOrderDetails;
  if (pending?.paymentPendingOrder)
    dispatch(handlePaymentError(pending.paymentPendingOrderMessage));
  return answer;
}

/**
 * Indexed by the buy-now flag, so a read of the one cart doesn't overtake a read of the other.
 */
const latest: Promise<CartResponse | null>[] = [];

/** Reads the cart as the checkout prices it. A read that a later one overtook gives that one's answer. */
export function readCart(buyNow: BuyNowFlag) {
  // The callback runs after `latest` is set below, so it can compare itself with the newest read.
  // If B starts while A is under way, A finds B there, stores nothing and resolves to B's answer.
  const reading: Promise<CartResponse | null> = fetchCart(buyNow).then((answer) =>
    latest[buyNow] === reading ? keepCart(buyNow, answer) : (latest[buyNow] ?? null),
  );
  latest[buyNow] = reading;
  return reading;
}

/** Nobody pays between a change and the read that shows it. */
async function whileChanging<Result>(change: () => Promise<Result>, read: () => Promise<unknown>) {
  // A count and not a flag, because changes can overlap: two of them go 0, 1, 2, 1, 0, and the
  // amount returns only at 0.
  dispatch(countChange(1));
  try {
    const result = await change();
    // Awaited inside the `try`, so the count falls only after the read. If the change throws, the
    // read is skipped but the count still falls.
    await read();
    return result;
  } finally {
    dispatch(countChange(-1));
  }
}

/** Changes the price, and reads the cart anew whatever the answer. Null when none came, or a payment is running. */
export async function changePurchase<Answer extends ApiResponse>(
  purchase: PricedPurchase,
  change: () => Promise<Answer | null>,
) {
  // Checked before anything is counted or sent, so callers get null without a request or a read.
  if (isRunning(getState().PaymentAttemptReducer.attempt)) return null;
  return dispatch(underLoader(() => whileChanging(() => changeBag(change), purchase.readCart)));
}

/**
 * A missing or misshapen entry counts as no converted products, so it can't make an accepted
 * address fail.
 */
const convertedReader = v.fallback(
  v.object({
    productsConvertedToSTDDelivery: listOf(
      v.object({ id_product: asSent, id_product_attribute: asSent }),
    ),
  }),
  { productsConvertedToSTDDelivery: [] },
);

async function updateAddress(buyNow: BuyNowFlag, addressId: Id) {
  const { CoreUserReducer, PurchaseReducer } = getState();
  const { customerId, cartId } = CoreUserReducer;
  // Taken before the call, so the rows compared below are those from before the move.
  const carts = cartIn(PurchaseReducer, buyNow)?.results;
  const answer = await dispatch(
    updateAddressApi({
      customerId,
      cartId,
      shippingAddressId: addressId,
      invoiceAddressId: addressId,
      buyNow,
      globalExpress: getGlobalExpressPayload(carts) ?? undefined,
    }),
  );
  if (!answer?.success) {
    // Without an answer nobody knows which address the cart has.
    if (!answer) dispatch(setAcceptedAddress(undefined));
    showToast(parseErrfromList(answer?.msg), "error");
    return false;
  }
  // Must be stored before the read that follows in `whileChanging`, as `fetchCart` takes postcode
  // and coordinates from this address. That is also why the address list is awaited below.
  dispatch(setAcceptedAddress(toId(addressId)));
  const moved = v.parse(convertedReader, answer.results?.[1]).productsConvertedToSTDDelivery;
  if (needToShowTimeLinePopUp(moved, carts))
    showToast(UIStrings.DELIVERY_TIMELINE_CHANGE, "warning");
  // An address that was just saved may not be listed yet.
  if (!savedAddress(addressId)) await dispatch(getAddressListApi(customerId));
  return true;
}

/**
 * The cart is read after a refusal too. True says that the address was taken, not that the read
 * succeeded.
 */
export const setAddress = (buyNow: BuyNowFlag, addressId: Id) =>
  whileChanging(
    () => updateAddress(buyNow, addressId),
    () => readCart(buyNow),
  );

export function usePurchase(buyNow: BuyNowFlag): Purchase {
  return {
    buyNow,
    cart: cartIn(usePurchaseState(), buyNow),
    readCart: () => readCart(buyNow),
    setAddress: (addressId) => dispatch(underLoader(() => setAddress(buyNow, addressId))),
  };
}
