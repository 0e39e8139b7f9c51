import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { toIndianCurrency } from "../../../utils/catalogue/prices";
import { getDateDDMMM, isTodayinRange } from "../../../utils/text/times";
import type { OrderListItem } from "../state/orderLine";
import { getOrderActions } from "./orderActions";
import { hasNoRefund, isAmong, OrderSteps } from "./statusWords";
import { STEP_ICONS } from "./steps";

/** All that a line offers the shopper today, alike in the list and on its own screen. */
export function offersFor(line: OrderListItem) {
  const { groupByOrderStatus: status = "", exchangeenabled, exchangeCreated } = line;
  const { returnAvailableFromDate: from, returnAvailableTillDate: till } = {
    ...line,
    ...line.shipmentData,
  };
  const showReturn = isTodayinRange(from, till);
  const canReturn =
    !!line.isReturnable && showReturn && isAmong(status, OrderSteps.STATUS_DELIVERED);
  const canExchange = canReturn && !!exchangeenabled && !exchangeCreated;
  const lastDay = getDateDDMMM(till);
  const ways = [canExchange && UIStrings.EXCHANGE, UIStrings.RETURN].filter(Boolean).join("/");
  return {
    action: getOrderActions(line),
    /** Today lies in the return window, even if this item can't be returned. */
    showReturn,
    canReturn,
    canExchange,
    /** It went back in exchange for another item. */
    wasExchanged: !!exchangeCreated && !line.exchangeparentorderinfo,
    canReview: status === UIStrings.DELIVERED || status.includes(UIStrings.EXCHANGE),
    hasSealTag: !!line.TagLoop,
    lastDay,
    windowText: canReturn ? `${ways} ${UIStrings.WINDOW_CLOSE}${lastDay}` : "",
  };
}

/** The status of a line's return once that is under way, else its own. */
export function effectiveStatus({ returnData, shipmentId, groupbystatus }: OrderListItem) {
  const isItsOwn = String(returnData?.shipmentId) === String(shipmentId);
  return (isItsOwn && returnData?.groupbystatus) || groupbystatus || "";
}

/** The back end's sentence about where a line is, with the amount that it may leave open. */
export function statusMessage(line: OrderListItem) {
  if (hasNoRefund(line.groupbystatus, line)) return STEP_ICONS.NO_REFUNDED_STEP_ICON.label;
  const { groupbystatusmessage = "", totalPaid } = line;
  return groupbystatusmessage.replace(AppConstants.CANCEL_AMOUNT, toIndianCurrency(totalPaid));
}

/** The label of a line that is one side of an exchange. */
export const exchangeSide = ({ exchangeCreated, exchangeparentorderinfo }: OrderListItem) =>
  !!exchangeCreated && (exchangeparentorderinfo ? UIStrings.NEW : UIStrings.EXCHANGED);
