/*
 * Does the follow-up work of a placed order each time a new `results` object arrives. The store is
 * updated at once: the delivery address and region are kept, the carts emptied, the bag, addresses
 * and user info asked for again. Two timers then report the sale and ask for a rating, reading the
 * store when they fire. Both are dropped if the screen closes or `results` changes first.
 */
import { useEffect } from "react";
import { dispatch, getState } from "../../store/holder";
import { SessionApi } from "../../store/session/session";
import { setExpressDeliveryAddress, setRegion } from "../../store/signIn/coreUserSlice";
import { DAY, toTime } from "../../utils/text/times";
import { showRatingModal } from "../account/state/appReviewSlice";
import { getUserInfo } from "../account/state/profileCalls";
import { clearCartData, clearMainCartData } from "../bag/state/cartSlice";
import { loadBag } from "../bag/state/cartThunks";
import { getAddressListApi } from "../location/state/addressCalls";
import type { OrderConfirmation } from "../payment/state/mainCalls";
import { salesConfirmationPrimeAi } from "../productPage/state/adviceCalls";

const REPORT_AFTER = 1000;
const ASK_AFTER = 5000;

/** Who liked the app is left in peace for a month. */
function askForRating() {
  const { lastRatingValue, lastRatingGivenDate } = getState().AppRatingReducer;
  // 3 stars or fewer are asked about again after any order. 4 stars given 10 days ago stay
  // unasked; given 31 days ago they are asked about again.
  if (lastRatingValue <= 3 || Date.now() - toTime(lastRatingGivenDate) > 30 * DAY)
    dispatch(showRatingModal());
}

function reportSale({ productDetails: products, order }: OrderConfirmation) {
  if (products.length === 0) return;
  // Makes one comma-joined column per attribute, matched by position: prices 500 and 900 give
  // "500,900" beside "INR,INR". A missing size leaves an empty place, so the columns stay aligned.
  const each = (value: (product: (typeof products)[number]) => unknown) =>
    products.map(value).join();
  salesConfirmationPrimeAi({
    customerId: getState().CoreUserReducer.customerId,
    productIds: each(({ productId }) => productId),
    productSizes: each(({ size }) => size?.trim()),
    productPrices: each(({ totalPrice }) => totalPrice),
    productQtys: each(({ productQuantity }) => productQuantity),
    transactionId: order.id_order,
    currency: each(() => "INR"),
  });
}

/** What follows a placed order: the bag as it is now, the place for the next deliveries, reports and the rating. */
export function useOrderClosing(results: OrderConfirmation) {
  useEffect(() => {
    const { address } = results;
    if (address) dispatch(setExpressDeliveryAddress({ expressDeliveryAddress: address }));
    if (address?.region) dispatch(setRegion({ region: address.region }));
    dispatch(clearMainCartData());
    dispatch(clearCartData());
    // The bag is loaded only once the session call has succeeded; the calls below don't wait for
    // it.
    SessionApi().then(() => dispatch(loadBag(false)));
    const { customerId } = getState().CoreUserReducer;
    dispatch(getAddressListApi(customerId));
    dispatch(getUserInfo({ customerId })); // it counts the open orders

    const timers = [
      setTimeout(() => reportSale(results), REPORT_AFTER),
      setTimeout(askForRating, ASK_AFTER),
    ];
    return () => timers.forEach(clearTimeout);
  }, [results]);
}
