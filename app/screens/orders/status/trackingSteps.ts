/*
 * Picks the row of steps that a tracking view shows for an order line, and which of them is on.
 * getOrderTrackingSteps lowers the status and takes the first entry of SEQUENCES that knows the
 * word and whose condition holds, then turns the step names into drawings and labels. Special
 * cases stand before the general ones they overlap with, so moving an entry can change the result
 * for lines that fit several. The numbers in `at` are positions in `steps`, and both must be
 * changed together.
 */
import type { OrderListItem } from "../state/orderLine";
import { checkIsMonogramOrder } from "./statusWords";
import { STEP_ICONS, type TrackingStepIcon } from "./steps";

type Line = Partial<OrderListItem>;
type Sequence = {
  /**
   * Typed as keys of STEP_ICONS, so a misspelt step fails to compile.
   */
  steps: (keyof typeof STEP_ICONS)[];
  /** The statuses that it is for, each with the step that is on. */
  at: Record<string, number>;
  /**
   * Any truthy result will do, such as a shipment number. Without a condition, the word alone
   * decides.
   */
  when?: (line: Line) => unknown;
  /** It is also for statuses that aren't in `at`. Then no step is on. */
  isForAny?: true;
};

/**
 * Goes at the end of a sequence, in this order, as refundFrom counts on the second step following
 * the first.
 */
const REFUND = ["REFUND_INITIATED_STEP_ICON", "REFUNDED_STEP_ICON"] as const;
/**
 * Takes the position of the first refund step. With 3 it puts "refund initiated" at 3 and both
 * "refunded" and "refund successful" at 4, which fits a sequence with three steps before REFUND.
 */
const refundFrom = (at: number) => ({
  "refund initiated": at,
  "refund successful": at + 1,
  refunded: at + 1,
});

/**
 * This and the next two conditions split the refunds by what happened to the goods, and no line
 * meets two of them. A returnId without a shipmentNumber meets none, so "refunded" then yields no
 * steps unless the line is an rto one.
 */
const neverLeft = (line: Line) => !line.shipmentNumber && !line.returnId;
const neverArrived = (line: Line) => line.shipmentNumber && !line.returnId;
const cameBack = (line: Line) => line.shipmentNumber && line.returnId;

/**
 * Four steps, so whatever is added after them sits at position 4, the number that the refund
 * entries use.
 */
const UNDELIVERED = [
  "ORDER_PLACED_STEP_ICON",
  "REACHED_DESTINATION_STEP_ICON",
  "OUT_FOR_DELIVERY_STEP_ICON",
  "DELIVERY_FAILED_STEP_ICON",
] as const;
/**
 * Serves two entries: the cancel words are at 1 and 2, and a refund for goods that never left
 * carries on at 3.
 */
const CANCELLED: Sequence["steps"] = [
  "ORDER_PLACED_STEP_ICON",
  "CANCELLED_INITIATED_STEP_ICON",
  "CANCELLED_STEP_ICON",
  ...REFUND,
];
/**
 * Shared in the same way: the return words cover 0 to 2, and the refund of goods that came back
 * starts at 3.
 */
const RETURNED: Sequence["steps"] = [
  "RETURN_INITIATED_STEP_ICON",
  "OUT_FOR_PICKUP_STEP_ICON",
  "RETURN_PICKUP_SUCCESSFULL_STEP_ICON",
  ...REFUND,
];

/** The first that holds is shown. */
// biome-ignore format: one line the steps, one their statuses
const SEQUENCES: Sequence[] = [
  {
    when: checkIsMonogramOrder,
    steps: ["ORDER_PLACED_STEP_ICON", "OUT_FOR_DELIVERY_STEP_ICON", "DELIVERY_FAILED_MONOGRAM_STEP_ICON", "RETURNED_TO_SELLER_STEP_ICON", "NO_REFUNDED_STEP_ICON"],
    at: { "return to seller": 3, "returned to seller": 4 },
  },
  {
    // With isForAny this takes any status of an rto line that the monogram entry above didn't. It
    // must precede the general entries: "delivered" shows these steps with none on, instead of the
    // usual delivery.
    when: (line) => line.returnData?.pickUpType === "rto",
    isForAny: true,
    steps: ["ORDER_PLACED_STEP_ICON", "DELIVERY_FAILED_RTO_STEP_ICON", "RETURNED_TO_SELLER_STEP_ICON", ...REFUND],
    at: {
      "order placed": 0, "in-transit": 1, "delivery failed": 1,
      "return initiated": 2, "return pickup successful": 2, "returned to seller": 2, "return to seller": 2,
      ...refundFrom(3), "refund completed": 4,
    },
  },
  {
    // Money that came for an order whose payment had failed.
    when: (line) => line.refundTypeFlag === 2 && neverLeft(line),
    steps: ["ORDER_PLACED_STEP_ICON", ...REFUND],
    at: refundFrom(1),
  },
  {
    steps: ["EXCHANGE_INITIATED_STEP_ICON", "EXCHANGE_PICKUP_SUCCESSFULL_STEP_ICON", "EXCHANGE_PROCESSING_STEP_ICON", "NEW_ITEM_ORDERED_STEP_ICON"],
    at: { "exchange initiated": 0, "exchange picked up": 1, "exchange processing": 2, "new item ordered": 3, "exchange completed": 3 },
  },
  {
    // Undefined doesn't count as false here. "Order Processing" on a line without cancelFailed
    // finds no entry and shows no steps, unless the line is an rto one.
    when: (line) => line.cancelFailed === false,
    steps: ["ORDER_PLACED_STEP_ICON", "ORDER_PROCESSING_STEP_ICON", "ITEM_DISPATCHED_STEP_ICON", "IN_TRANSIT_STEP_ICON", "DELIVERED_STEP_ICON"],
    at: { "order placed": 0, "order processing": 1 },
  },
  {
    steps: ["ORDER_PLACED_STEP_ICON", "ITEM_DISPATCHED_STEP_ICON", "IN_TRANSIT_STEP_ICON", "REACHED_DESTINATION_STEP_ICON", "DELIVERED_STEP_ICON"],
    at: { "item dispatched": 1, "in-transit": 2, "reached destination": 3, "reached destination hub": 3 },
  },
  {
    steps: ["ORDER_PLACED_STEP_ICON", "IN_TRANSIT_STEP_ICON", "REACHED_DESTINATION_STEP_ICON", "OUT_FOR_DELIVERY_STEP_ICON", "DELIVERED_STEP_ICON"],
    at: { "out for delivery": 3, delivered: 4 },
  },
  { when: neverArrived, steps: [...UNDELIVERED, "REFUND_INITIATED_STEP_ICON"], at: { "refund initiated": 4 } },
  { when: neverArrived, steps: [...UNDELIVERED, "REFUNDED_STEP_ICON"], at: { refunded: 4, "refund successful": 4 } },
  { steps: ["PAYMENT_FAILED_STEP_ICON"], at: { "payment failed": 0 } },
  { steps: ["PAYMENT_PENDING_STEP_ICON"], at: { "payment pending": 0 } },
  { steps: CANCELLED, at: { "cancel initiated": 1, cancelled: 2 } },
  { when: neverLeft, steps: CANCELLED, at: refundFrom(3) },
  {
    steps: ["ORDER_PLACED_STEP_ICON", "CANCELATION_FAILED_STEP_ICON", "ITEM_DISPATCHED_STEP_ICON", "OUT_FOR_DELIVERY_STEP_ICON", "DELIVERED_STEP_ICON"],
    at: { "cancellation failed": 1 },
  },
  { steps: RETURNED, at: { "return initiated": 0, "out for pickup": 1, "picked up": 2, "return pickup successful": 2 } },
  { when: cameBack, steps: RETURNED, at: refundFrom(3) },
  {
    steps: ["RETURN_INITIATED_STEP_ICON", "OUT_FOR_PICKUP_STEP_ICON", "FAILED_PICKUP_STEP_ICON", ...REFUND],
    at: { "failed pickup": 2, "return pickup failure": 2, "return pickup failed!": 2 },
  },
  { steps: ["RETURN_INITIATED_STEP_ICON", "RETURN_PICKUP_SUCCESSFULL_STEP_ICON", "REFUND_FAILED_STEP_ICON"], at: { "refund failed": 2 } },
  { steps: ["EXCHANGE_INITIATE_FAILED_STEP_ICON", "EXCHANGE_FAILED_STEP_ICON", ...REFUND], at: { "exchange failed": 1 } },
  { steps: ["EXCHANGE_INITIATE_FAILED_STEP_ICON", "EXCHANGE_PICKUP_FAILURE_STEP_ICON"], at: { "exchange pickup failure": 1 } },
  { steps: [...UNDELIVERED, "DELIVERED_STEP_ICON"], at: { "delivery failed": 3, "failed delivery": 3 } },
  { steps: ["ORDER_PLACED_STEP_ICON", "IN_TRANSIT_STEP_ICON", "LOST_STEP_ICON", ...REFUND], at: { lost: 2 } },
  {
    steps: ["ORDER_PLACED_STEP_ICON", "DELIVERY_FAILED_STEP_ICON", "RETURNED_TO_SELLER_STEP_ICON", ...REFUND],
    at: { "returned to seller": 2, "return to seller": 2 },
  },
];

/** The steps that a line in this status has behind and before it. `activeStep` is -1 when none is on. */
export function getOrderTrackingSteps(
  status: string,
  line: Line,
): { steps: TrackingStepIcon[]; activeStep: number } {
  // The keys of `at` are in lower case, so "OUT FOR DELIVERY" has to be lowered to be found.
  const word = status.toLowerCase();
  // The word is tested before the condition, so a condition runs just for entries that could
  // apply.
  const found = SEQUENCES.find(
    ({ at, when, isForAny }) => (isForAny || word in at) && (!when || when(line)),
  );
  const steps = found?.steps.map((name) => STEP_ICONS[name]) ?? [];
  // `??` keeps a 0, which is a real position: "payment failed" has its one step on at 0. With `||`
  // it would turn into -1.
  return { steps, activeStep: found?.at[word] ?? -1 };
}
