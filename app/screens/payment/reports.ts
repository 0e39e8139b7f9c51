/*
 * Reports the payment step to the analytics services: presses, the start of a payment and the
 * finished order. The selected app, route, addresses and cart count are read from the store at the
 * moment of each call, so callers pass in just the button, the mode or the reply at hand. The
 * current route decides whether a press is counted for the checkout or for buy now.
 */
import { addPaymentInfoAnalytics } from "../../analytics/appAnalytics";
import { af_purchase } from "../../analytics/attribution";
import {
  CTOrderConfirmed,
  CTPaymentInitiated,
  CTPaymentSuccesful,
} from "../../analytics/crm/orders";
import {
  adobeClickPaymentInitiate,
  adobeOrderResponse,
  buttonClick,
} from "../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { viewer } from "../../analytics/shopper";
import { PaymentConstants } from "../../config/paymentConstants";
import { ROUTE_NAMES } from "../../navigation/routes";
import { navigationRef } from "../../navigation/service";
import { getState } from "../../store/holder";
import type { CartResponse } from "../bag/state/cartRecords";
import { getPincode } from "../bag/state/cartThunks";
import type { OrderConfirmation } from "./state/mainCalls";

/**
 * A function and not a constant, so that a later change in the store is seen.
 */
const selected = () => getState().BrandReducer.selectedApp;
const route = () => getState().CoreReducers.currentRouteName;
/** Outside the checkout, only the buy-now sheet pays. */
const isQuick = () => route() !== ROUTE_NAMES.CHECKOUT;

/** Who is about to buy, and for where. */
export const buyer = () => ({
  ...viewer(),
  pincode: getPincode(getState().AddressReducer.addressList),
});

/** A press among the ways to pay, or in the buy-now sheet. */
export function onAdobePaymentSelect(linkName: string) {
  const { QUICK_CHECKOUT_PAGE, CHECKOUT_PAYMENT_METHOD } = ADOBE_PAGE_NAME;
  const page = isQuick() ? QUICK_CHECKOUT_PAGE : CHECKOUT_PAYMENT_METHOD;
  buttonClick(linkName, page, ADOBE_PAGE_CHANNEL.CHECKOUT);
}

/**
 * The previous page is the last but one route of the root navigator, or an empty string when there
 * is no such route or no navigation state yet.
 */
export const paymentAnalyticPress = (est_delivery_time = "") =>
  addPaymentInfoAnalytics({
    ...buyer(),
    link_page_name: "checkout",
    click_name: "payment cta",
    page_type: "cart",
    previous_page_name: navigationRef.getRootState()?.routes.at(-2)?.name ?? "",
    est_delivery_time,
  });

/** Page analytics are told of the button, the CRM of the way to pay. */
export function reportPaymentInitiated(button: string, mode: string, reply?: CartResponse) {
  // Without a reply the cart is undefined, and the reports still go out.
  const cart = reply?.results?.[0];
  adobeClickPaymentInitiate(button.toLowerCase(), cart, route(), isQuick());
  CTPaymentInitiated(mode, cart, getState().HomeReducers.cartCount, selected(), cart?.products);
}

export function reportOrder(
  orderNumber: string,
  results: OrderConfirmation,
  cart: CartResponse = {},
) {
  // A free order reports its successful payment here as well; the confirmation and the purchase
  // are reported for every order.
  const { order } = results;
  if (order.module === PaymentConstants.FREE_ORDER) {
    CTPaymentSuccesful(cart.results?.[0]?.products, order, selected());
  }
  CTOrderConfirmed({ results }, selected());
  af_purchase({ results });
  const count = getState().HomeReducers.cartCount.cartMetaInfo?.productCount;
  const page = ADOBE_PAGE_NAME.ORDER_CONFIRMATION_PAGE;
  adobeOrderResponse(orderNumber, cart, page, count, order.payment, results);
}
