/*
 * Keeps what the app knows about each status word in one table, and answers questions about a
 * status from it. The lists in OrderSteps are gathered from the marks in the table when the module
 * loads, so the table has to be defined before them. For a drawing, getIconStatusMapping looks up
 * the word and passes on its kind, which getIconStatusMappingAssets turns into a colour. A
 * monogrammed item on its way back to the seller is the one case where the line, and not just the
 * word, decides.
 */
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { STEP_ICONS, type TrackingStepIcon } from "./steps";

type IconStatus = "active" | "completed" | "failed" | "cancelled";
/**
 * The marks are set apart from iconStatus and don't follow from it: "cancelled" has the failed
 * mark with a kind of its own, while "rto" is of the failed kind without the mark.
 */
type Row = {
  /**
   * Some words have no step, such as "reached destination". They still count in the lists made
   * from the marks, but give no drawing.
   */
  step?: TrackingStepIcon;
  iconStatus?: IconStatus;
  /** Drawn in the colour of failure. */
  failed?: true;
  /** A day of delivery is promised. */
  deliveryBy?: true;
  /** The courier may have something to tell. */
  trackable?: true;
};

/**
 * Lets a row set a mark by naming it. `as const` keeps the type at true, since Row doesn't accept
 * a plain boolean.
 */
const [failed, deliveryBy, trackable] = [true, true, true] as const;

/** Every word that the back end has for where an item is, in lower case. */
// biome-ignore format: one line a word
const STATUS_WORDS = new Map(Object.entries<Row>({
  "order placed": { step: STEP_ICONS.ORDER_PLACED_STEP_ICON, iconStatus: "active" },
  "order processing": { step: STEP_ICONS.ORDER_PROCESSING_STEP_ICON, iconStatus: "active", deliveryBy, trackable },
  "item dispatched": { step: STEP_ICONS.ITEM_DISPATCHED_STEP_ICON, iconStatus: "active", deliveryBy, trackable },
  shipped: { step: STEP_ICONS.ITEM_DISPATCHED_STEP_ICON, iconStatus: "active" },
  "in-transit": { step: STEP_ICONS.IN_TRANSIT_STEP_ICON, iconStatus: "active", deliveryBy, trackable },
  "reached destination": { trackable },
  "reached destination hub": { step: STEP_ICONS.REACHED_DESTINATION_STEP_ICON, iconStatus: "active", trackable },
  "out for delivery": { step: STEP_ICONS.OUT_FOR_DELIVERY_STEP_ICON, iconStatus: "active", trackable },
  delivered: { step: STEP_ICONS.DELIVERED_STEP_ICON, iconStatus: "completed" },
  "partially delivered": { step: STEP_ICONS.DELIVERED_STEP_ICON, iconStatus: "completed" },
  "delivery failed": { step: STEP_ICONS.DELIVERY_FAILED_STEP_ICON, iconStatus: "failed", failed, trackable },
  "failed delivery": { step: STEP_ICONS.DELIVERY_FAILED_STEP_ICON, iconStatus: "failed", failed, trackable },
  rto: { step: STEP_ICONS.DELIVERY_FAILED_STEP_ICON, iconStatus: "failed" },
  lost: { step: STEP_ICONS.LOST_STEP_ICON, iconStatus: "failed", failed },
  "return to seller": { step: STEP_ICONS.RETURNED_TO_SELLER_STEP_ICON, iconStatus: "failed", failed, trackable },
  "returned to seller": { step: STEP_ICONS.RETURNED_TO_SELLER_STEP_ICON, iconStatus: "failed", failed, trackable },
  "no refund": { step: STEP_ICONS.NO_REFUNDED_STEP_ICON, iconStatus: "failed", failed, trackable },
  "payment failed": { step: STEP_ICONS.PAYMENT_FAILED_STEP_ICON, iconStatus: "failed", failed },
  "payment pending": { step: STEP_ICONS.PAYMENT_PENDING_STEP_ICON, iconStatus: "active" },
  "cancel initiated": { step: STEP_ICONS.CANCELLED_INITIATED_STEP_ICON, iconStatus: "active" },
  cancelled: { step: STEP_ICONS.CANCELLED_STEP_ICON, iconStatus: "cancelled", failed },
  "cancellation failed": { step: STEP_ICONS.CANCELATION_FAILED_STEP_ICON, iconStatus: "failed", failed },
  "refund initiated": { step: STEP_ICONS.REFUND_INITIATED_STEP_ICON, iconStatus: "active", trackable },
  refunded: { step: STEP_ICONS.REFUNDED_STEP_ICON, iconStatus: "completed", trackable },
  "refund successful": { step: STEP_ICONS.REFUNDED_STEP_ICON, iconStatus: "completed" },
  "refund failed": { step: STEP_ICONS.REFUND_FAILED_STEP_ICON, iconStatus: "failed", failed },
  "return created": { step: STEP_ICONS.RETURN_INITIATED_STEP_ICON, iconStatus: "active" },
  "return initiated": { step: STEP_ICONS.RETURN_INITIATED_STEP_ICON, iconStatus: "active", trackable },
  "out for pickup": { step: STEP_ICONS.OUT_FOR_PICKUP_STEP_ICON, iconStatus: "active", trackable },
  "return pickup successful": { step: STEP_ICONS.RETURN_PICKUP_SUCCESSFULL_STEP_ICON, iconStatus: "active", trackable },
  "picked up": { step: STEP_ICONS.RETURN_PICKUP_SUCCESSFULL_STEP_ICON, iconStatus: "active" },
  collected: { step: STEP_ICONS.RETURN_PICKUP_SUCCESSFULL_STEP_ICON, iconStatus: "active" },
  "failed pickup": { step: STEP_ICONS.FAILED_PICKUP_STEP_ICON, iconStatus: "failed", failed },
  "return pickup failure": { step: STEP_ICONS.RETURN_PICKUP_FAILURE_STEP_ICON, iconStatus: "failed", failed },
  "return pickup failed!": { failed },
  "exchange initiated": { step: STEP_ICONS.EXCHANGE_INTIATED, iconStatus: "active", trackable },
  "exchange picked up": { step: STEP_ICONS.EXCHANGE_PICKED_UP, iconStatus: "active", trackable },
  "exchange processing": { step: STEP_ICONS.EXCHANGE_PROCESSING_STEP_ICON, iconStatus: "active", deliveryBy, trackable },
  "new item ordered": { step: STEP_ICONS.NEW_ITEM_ORDERED_STEP_ICON, iconStatus: "active" },
  "exchange completed": { step: STEP_ICONS.NEW_ITEM_ORDERED_STEP_ICON, iconStatus: "active" },
  "exchange failed": { step: STEP_ICONS.EXCHANGE_FAILED_STEP_ICON, iconStatus: "failed", failed },
  "exchange pickup failure": { step: STEP_ICONS.EXCHANGE_PICKUP_FAILURE_STEP_ICON, iconStatus: "failed" },
}));

/**
 * Gives the words in the order of the table. For "deliveryBy" these are "order processing", "item
 * dispatched", "in-transit" and "exchange processing".
 */
const wordsWith = (mark: keyof Row) =>
  [...STATUS_WORDS].filter(([, row]) => row[mark]).map(([word]) => word);

/**
 * Holds single words as well as lists; isAmong flattens what it is given, so either can be passed
 * to it. A new word joins a list by getting the mark in its row.
 */
export const OrderSteps = {
  STATUS_DELIVERED: "delivered",
  REFUND_INITIATED: "refund initiated",
  REFUNDED: "refunded",
  DELIVERY_BY_STATUS: wordsWith("deliveryBy"),
  CANCEL_CHECK: wordsWith("trackable"),
  FAILED_STEPPER: wordsWith("failed"),
};

/** Whether the status, in whatever case, is one of the words. */
export const isAmong = (status = "", ...words: (string | string[])[]) =>
  words.flat().includes(status.toLowerCase());

/**
 * Compared as written, capitals included. These two wouldn't work with isAmong, which lowers the
 * status and so can't find a capitalised word.
 */
const ORDER_IS_CANCELLED_CHECK = ["Cancel Initiated", "Cancelled"];
export const isCancelled = (status = "") => ORDER_IS_CANCELLED_CHECK.includes(status);

type Made = { personalisation?: string };
/**
 * A missing line or personalisation counts as not monogrammed.
 */
export const checkIsMonogramOrder = (line?: Made) =>
  line?.personalisation === UIStrings.MONOGRAM_CAPS;

/** A monogrammed item that couldn't be delivered is of no use to anybody else. */
export const hasNoRefund = (status?: string, line?: Made) =>
  checkIsMonogramOrder(line) && isAmong(status, "returned to seller", "return to seller");

/**
 * Finds the drawing, label and kind for a status. An unknown or empty status gives an empty
 * object, on which StatusIcon draws nothing.
 */
export function getIconStatusMapping(
  status = "",
  line?: Made,
): Partial<TrackingStepIcon> & Pick<Row, "iconStatus"> {
  // The monogram check has to come before the lookup: "Returned To Seller" then reads the "no
  // refund" row and shows the crossed rupee, where any other line gets the truck.
  const word = hasNoRefund(status, line) ? "no refund" : status.toLowerCase();
  const { step, iconStatus } = STATUS_WORDS.get(word) ?? {};
  // Copies the step, so that the kind isn't written into the entry that STEP_ICONS shares with
  // other users.
  return step ? { ...step, iconStatus } : {};
}

/**
 * The Record type makes the compiler ask for a colour as soon as a kind is added to IconStatus.
 */
const COLOURS: Record<IconStatus, string> = {
  active: themeColors.textSuccess,
  failed: themeColors.textFailed,
  completed: themeColors.black,
  cancelled: themeColors.textGray2,
};

/**
 * A missing kind gets the same grey as a cancelled one.
 */
export const getIconStatusMappingAssets = (iconStatus?: IconStatus) => ({
  iconBgColor: iconStatus ? COLOURS[iconStatus] : themeColors.textGray2,
});
