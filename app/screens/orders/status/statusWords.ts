import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { STEP_ICON as STEP, type TrackingStepIcon } from "./steps";

type IconStatus = "active" | "completed" | "failed" | "cancelled";
type Row = {
  step?: TrackingStepIcon;
  iconStatus?: IconStatus;
  /** Drawn in the colour of failure. */
  failed?: true;
  /** A day of delivery is promised. */
  deliveryBy?: true;
  /** The courier may have something to tell. */
  trackable?: true;
};

const [failed, deliveryBy, trackable] = [true, true, true] as const;

/** Every word that the back end has for where an item is, in lower case. */
// biome-ignore format: one line a word
const STATUS_WORDS = new Map(Object.entries<Row>({
  "order placed": { step: STEP.ORDER_PLACED, iconStatus: "active" },
  "order processing": { step: STEP.ORDER_PROCESSING, iconStatus: "active", deliveryBy, trackable },
  "item dispatched": { step: STEP.ITEM_DISPATCHED, iconStatus: "active", deliveryBy, trackable },
  shipped: { step: STEP.ITEM_DISPATCHED, iconStatus: "active" },
  "in-transit": { step: STEP.IN_TRANSIT, iconStatus: "active", deliveryBy, trackable },
  "reached destination": { trackable },
  "reached destination hub": { step: STEP.REACHED_DESTINATION, iconStatus: "active", trackable },
  "out for delivery": { step: STEP.OUT_FOR_DELIVERY, iconStatus: "active", trackable },
  delivered: { step: STEP.DELIVERED, iconStatus: "completed" },
  "partially delivered": { step: STEP.DELIVERED, iconStatus: "completed" },
  "delivery failed": { step: STEP.DELIVERY_FAILED, iconStatus: "failed", failed, trackable },
  "failed delivery": { step: STEP.DELIVERY_FAILED, iconStatus: "failed", failed, trackable },
  rto: { step: STEP.DELIVERY_FAILED, iconStatus: "failed" },
  lost: { step: STEP.LOST, iconStatus: "failed", failed },
  "return to seller": { step: STEP.RETURNED_TO_SELLER, iconStatus: "failed", failed, trackable },
  "returned to seller": { step: STEP.RETURNED_TO_SELLER, iconStatus: "failed", failed, trackable },
  "no refund": { step: STEP.NO_REFUNDED, iconStatus: "failed", failed, trackable },
  "payment failed": { step: STEP.PAYMENT_FAILED, iconStatus: "failed", failed },
  "payment pending": { step: STEP.PAYMENT_PENDING, iconStatus: "active" },
  "cancel initiated": { step: STEP.CANCELLED_INITIATED, iconStatus: "active" },
  cancelled: { step: STEP.CANCELLED, iconStatus: "cancelled", failed },
  "cancellation failed": { step: STEP.CANCELATION_FAILED, iconStatus: "failed", failed },
  "refund initiated": { step: STEP.REFUND_INITIATED, iconStatus: "active", trackable },
  refunded: { step: STEP.REFUNDED, iconStatus: "completed", trackable },
  "refund successful": { step: STEP.REFUNDED, iconStatus: "completed" },
  "refund failed": { step: STEP.REFUND_FAILED, iconStatus: "failed", failed },
  "return created": { step: STEP.RETURN_INITIATED, iconStatus: "active" },
  "return initiated": { step: STEP.RETURN_INITIATED, iconStatus: "active", trackable },
  "out for pickup": { step: STEP.OUT_FOR_PICKUP, iconStatus: "active", trackable },
  "return pickup successful": { step: STEP.RETURN_PICKUP_SUCCESSFULL, iconStatus: "active", trackable },
  "picked up": { step: STEP.RETURN_PICKUP_SUCCESSFULL, iconStatus: "active" },
  collected: { step: STEP.RETURN_PICKUP_SUCCESSFULL, iconStatus: "active" },
  "failed pickup": { step: STEP.FAILED_PICKUP, iconStatus: "failed", failed },
  "return pickup failure": { step: STEP.RETURN_PICKUP_FAILURE, iconStatus: "failed", failed },
  "return pickup failed!": { failed },
  "exchange initiated": { step: STEP.EXCHANGE_INTIATED, iconStatus: "active", trackable },
  "exchange picked up": { step: STEP.EXCHANGE_PICKED_UP, iconStatus: "active", trackable },
  "exchange processing": { step: STEP.EXCHANGE_PROCESSING, iconStatus: "active", deliveryBy, trackable },
  "new item ordered": { step: STEP.NEW_ITEM_ORDERED, iconStatus: "active" },
  "exchange completed": { step: STEP.NEW_ITEM_ORDERED, iconStatus: "active" },
  "exchange failed": { step: STEP.EXCHANGE_FAILED, iconStatus: "failed", failed },
  "exchange pickup failure": { step: STEP.EXCHANGE_PICKUP_FAILURE, iconStatus: "failed" },
}));

const wordsWith = (mark: keyof Row) =>
  [...STATUS_WORDS].filter(([, row]) => row[mark]).map(([word]) => word);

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

const ORDER_IS_CANCELLED_CHECK = ["Cancel Initiated", "Cancelled"];
export const isCancelled = (status = "") => ORDER_IS_CANCELLED_CHECK.includes(status);

type Made = { personalisation?: string };
export const checkIsMonogramOrder = (line?: Made) =>
  line?.personalisation === UIStrings.MONOGRAM_CAPS;

/** A monogrammed item that couldn't be delivered is of no use to anybody else. */
export const hasNoRefund = (status?: string, line?: Made) =>
  checkIsMonogramOrder(line) && isAmong(status, "returned to seller", "return to seller");

export function getIconStatusMapping(
  status = "",
  line?: Made,
): Partial<TrackingStepIcon> & Pick<Row, "iconStatus"> {
  const word = hasNoRefund(status, line) ? "no refund" : status.toLowerCase();
  const { step, iconStatus } = STATUS_WORDS.get(word) ?? {};
  return step ? { ...step, iconStatus } : {};
}

const COLOURS: Record<IconStatus, string> = {
  active: themeColors.textSuccess,
  failed: themeColors.textFailed,
  completed: themeColors.black,
  cancelled: themeColors.textGray2,
};

export const getIconStatusMappingAssets = (iconStatus?: IconStatus) => ({
  iconBgColor: iconStatus ? COLOURS[iconStatus] : themeColors.textGray2,
});
