/*
 * Opens the screens an order line can lead to and carries out the single button of its card in the
 * list. The openers turn a line into the arguments that navigation expects, so that callers pass
 * only the line and where they come from. handleCtaBtn asks offersFor for the line's action, runs
 * the matching opener or the payment call, and reports the press after it.
 */
import { UIStrings } from "../../config/uiStrings";
import {
  openCancelOrderScreen,
  openExchangeOrderScreen,
  openOrderDetailScreen,
  openOrderTrackingScreen,
  openReturnOrderScreen,
} from "../../navigation/openers";
import { ROUTE_NAMES } from "../../navigation/routes";
import { type Navigation, NavigationService } from "../../navigation/service";
import { dispatch } from "../../store/holder";
import { adobeClick, analyticsPress, LIST_PAGE, productsOf } from "./reports";
import { oderReOrderApi } from "./state/completePayment";
import type { OrderListItem } from "./state/orderLine";
import { offersFor } from "./status/offers";
import { ACTION } from "./status/orderActions";

type DetailOptions = {
  openReportItem?: boolean;
  /** The line that was sent in exchange for this one. */
  exchangeProductDetails?: OrderListItem;
};

export function openOrderDetail(navigation: Navigation, line: OrderListItem, more?: DetailOptions) {
  const { action, canReturn, showReturn } = offersFor(line);
  // more may be undefined; spreading it then adds nothing.
  openOrderDetailScreen({
    navigation,
    ...more,
    orderId: line.OrderId,
    uniqueId: line.uniqueId,
    priceUniqueId: line.priceUniqueId,
    orderData: line,
    orderStatus: action?.name,
    nextAvailableAction: action?.nextAvailableAction,
    isReturnAvailable: canReturn,
    showReturn,
  });
}

/**
 * The ids go to the openers as separate arguments in just this order. as const makes the array a
 * tuple, which TypeScript needs to spread it into fixed parameters.
 */
const keysOf = (line: OrderListItem) => [line.OrderId, line.uniqueId, line.priceUniqueId] as const;

export const openCancel = (navigation: Navigation, line: OrderListItem) =>
  openCancelOrderScreen(navigation, ...keysOf(line), line);

export const openReturn = (navigation: Navigation, line: OrderListItem, fromScreen: string) =>
  openReturnOrderScreen(navigation, fromScreen, line, ...keysOf(line));

export const openExchange = (navigation: Navigation, line: OrderListItem, fromScreen: string) =>
  openExchangeOrderScreen(navigation, fromScreen, line, ...keysOf(line));

/** A line that has its stars opens to be read. */
export function openReview(navigation: Navigation, line: OrderListItem) {
  // Either an id or a rating makes the review read-only. A rating of 0 without an id still opens
  // it for writing.
  NavigationService.navigate(navigation, ROUTE_NAMES.WRITE_REVIEW, {
    orderData: line,
    isReadOnly: !!(line.reviewid || line.reviewrating),
  });
}

/**
 * The number is appended as it stands, so url must end where it belongs: "track?no=" with "A 1/2"
 * gives "track?no=A%201%2F2".
 */
export const openTracking = (navigation: Navigation, title: string, url = "", number = "") =>
  openOrderTrackingScreen(navigation, title, url + encodeURIComponent(number));

/** What the one button of a line in the list does. `index` is the line's place there. */
export function handleCtaBtn(navigation: Navigation, line: OrderListItem, index: number) {
  const { trackingUrl, trackingNumber } = line.shipmentData ?? {};
  // A clickName of false skips analyticsPress, while adobeClick is told in any case.
  const report = (clickName: string | false, linkName: string) => {
    if (clickName) analyticsPress(clickName, line);
    adobeClick(linkName, LIST_PAGE, productsOf(line, index));
  };
  // A line without an action, or with one not listed here, does nothing.
  switch (offersFor(line).action?.id) {
    case ACTION.TRACK_SHIPMENT:
      openTracking(navigation, UIStrings.TRACK_SHIPMENT, trackingUrl, trackingNumber);
      return report(!!trackingUrl && "track order cta", "track order");
    case ACTION.REVIEW:
      openReview(navigation, line);
      return report("review order cta", "review order");
    case ACTION.CANCEL:
      openCancel(navigation, line);
      return report("cancel order cta", "cancel order");
    case ACTION.COMPLETE_PAYMENT:
      // This is a plain function, where the useAppDispatch hook can't be called, so dispatch comes
      // from the store's holder.
      dispatch(oderReOrderApi({ orderId: line.OrderId, navigation }));
      return report("complete order cta", "complete payment");
    case ACTION.TRACK_RETURN:
      // Without an address a return opens nothing and reports nothing. The address is the
      // shipment's, but the number is the return's own.
      if (!trackingUrl) return;
      openTracking(
        navigation,
        UIStrings.TRACK_RETURN,
        trackingUrl,
        line.returnData?.trackingNumber,
      );
  }
}
