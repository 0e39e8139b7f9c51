/*
 * Works out the one action a shopper is offered for an order line. getOrderActions runs the line
 * through RULES from top to bottom, and the first rule whose words and condition both fit settles
 * the id, name and offered text. The order of the rules therefore carries meaning: a line that
 * fails one rule's condition is left to those below it. tintOf needs just the id to colour the
 * band.
 */
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { isDayExpired } from "../../../utils/text/times";
import type { OrderListItem } from "../state/orderLine";
import { isAmong } from "./statusWords";

export const ACTION = {
  TRACK_SHIPMENT: 0,
  REVIEW: 1,
  RETURNED: 2,
  REFUNDED: 3,
  CANCELLED: 4,
  CANCEL: 5,
  COMPLETE_PAYMENT: 6,
  TRACK_RETURN: 7,
} as const;

export type OrderAction = {
  id: number;
  name?: string;
  displayName?: string;
  /** Empty when nothing is offered. */
  nextAvailableAction: string;
};

type Line = Partial<OrderListItem>;
/**
 * The words must be in lower case, because isAmong lowers the status and not the list.
 */
type Rule = Pick<OrderAction, "id" | "name"> & {
  /** Any status, when left out. */
  words?: string[];
  when?: (line: Line) => unknown;
  offer?: (line: Line) => string;
};

const DAYS_TO_PAY = 5;
const ON_THE_WAY_BACK = ["return initiated", "return pickup successful"];

/** The first that holds decides. */
const RULES: Rule[] = [
  {
    id: ACTION.TRACK_SHIPMENT,
    name: "Order is Dispatched",
    // biome-ignore format: the words in one line
    words: ["order processing", "exchange processing", "item dispatched", "out for delivery", "delivery failed"],
    // Needs an explicit false: with cancel_status undefined the line falls through to the CANCEL
    // rule, which then offers an empty text.
    when: (line) => line.shipmentData?.trackingNumber && line.cancel_status === false,
    offer: () => UIStrings.TRACK_SHIPMENT,
  },
  {
    id: ACTION.REVIEW,
    name: "Order Completed",
    words: ["delivered"],
    offer: (line) => (line.reviewid ? "VIEW REVIEW" : "WRITE REVIEW"),
  },
  {
    id: ACTION.TRACK_RETURN,
    words: ON_THE_WAY_BACK,
    // Without a tracking number the same two statuses land on the RETURNED rule just below, which
    // offers nothing.
    when: (line) => line.returnData?.trackingNumber,
    offer: () => UIStrings.TRACK_RETURN,
  },
  { id: ACTION.RETURNED, name: "Returned", words: [...ON_THE_WAY_BACK, "return pickup failure"] },
  {
    id: ACTION.REFUNDED,
    name: "Refunded",
    words: ["refund initiated", "refunded", "refund successful", "refund failed"],
  },
  { id: ACTION.CANCELLED, name: "Order Cancelled", words: ["cancel initiated", "cancelled"] },
  {
    id: ACTION.COMPLETE_PAYMENT,
    name: "Order Pending",
    words: [AppConstants.PAYMENT_FAILED],
    // After the term the line stays with this rule and loses just the text: placed 4.99 days ago
    // it offers payment, at 5.01 days an empty string.
    offer: (line) => (isDayExpired(line.orderPlacedDate, DAYS_TO_PAY) ? "" : "Complete Payment"),
  },
  {
    id: ACTION.CANCEL,
    name: "Order in Progress",
    // Having no words, this rule takes what the others left, so it has to stay last. A line with
    // exchangeCreated gets past it too, and the result is null.
    when: (line) => !line.exchangeCreated,
    offer: (line) => (line.cancel_status ? AppConstants.CANCEL : ""),
  },
];

/** What the shopper can do next about a line. Nothing for one that is being exchanged. */
export function getOrderActions(line: Line = {}): OrderAction | null {
  const status = line.groupByOrderStatus;
  const rule = RULES.find(
    ({ words, when }) => (!words || isAmong(status, words)) && (!when || when(line)),
  );
  if (!rule) return null;
  const { id, name, offer } = rule;
  return { id, name, displayName: status, nextAvailableAction: offer?.(line) ?? "" };
}

/** The actions whose order has a tint of its own. */
const orderStatusMappingId: Record<number, { statusBgColor: readonly string[] }> = {
  [ACTION.CANCELLED]: { statusBgColor: ["#ededed"] },
};

/** The colours of the band above an order. */
export const tintOf = (action?: OrderAction | null) =>
  (action && orderStatusMappingId[action.id]?.statusBgColor) || themeColors.orderItemHeader;
