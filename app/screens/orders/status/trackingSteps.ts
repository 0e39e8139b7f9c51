import type { OrderListItem } from "../state/orderLine";
import { checkIsMonogramOrder } from "./statusWords";
import { STEP_ICON, type TrackingStepIcon } from "./steps";

type Line = Partial<OrderListItem>;
type Sequence = {
  steps: (keyof typeof STEP_ICON)[];
  /** The statuses that it is for, each with the step that is on. */
  at: Record<string, number>;
  when?: (line: Line) => unknown;
  /** It holds for other statuses too, with no step on. */
  isForAny?: true;
};

const REFUND = ["REFUND_INITIATED", "REFUNDED"] as const;
const refundFrom = (at: number) => ({
  "refund initiated": at,
  "refund successful": at + 1,
  refunded: at + 1,
});

const neverLeft = (line: Line) => !line.shipmentNumber && !line.returnId;
const neverArrived = (line: Line) => line.shipmentNumber && !line.returnId;
const cameBack = (line: Line) => line.shipmentNumber && line.returnId;

const UNDELIVERED = [
  "ORDER_PLACED",
  "REACHED_DESTINATION",
  "OUT_FOR_DELIVERY",
  "DELIVERY_FAILED",
] as const;
const CANCELLED: Sequence["steps"] = [
  "ORDER_PLACED",
  "CANCELLED_INITIATED",
  "CANCELLED",
  ...REFUND,
];
const RETURNED: Sequence["steps"] = [
  "RETURN_INITIATED",
  "OUT_FOR_PICKUP",
  "RETURN_PICKUP_SUCCESSFULL",
  ...REFUND,
];

/** The first that holds is shown. */
// biome-ignore format: one line the steps, one their statuses
const SEQUENCES: Sequence[] = [
  {
    when: checkIsMonogramOrder,
    steps: ["ORDER_PLACED", "OUT_FOR_DELIVERY", "DELIVERY_FAILED_MONOGRAM", "RETURNED_TO_SELLER", "NO_REFUNDED"],
    at: { "return to seller": 3, "returned to seller": 4 },
  },
  {
    when: (line) => line.returnData?.pickUpType === "rto",
    isForAny: true,
    steps: ["ORDER_PLACED", "DELIVERY_FAILED_RTO", "RETURNED_TO_SELLER", ...REFUND],
    at: {
      "order placed": 0, "in-transit": 1, "delivery failed": 1,
      "return initiated": 2, "return pickup successful": 2, "returned to seller": 2, "return to seller": 2,
      ...refundFrom(3), "refund completed": 4,
    },
  },
  {
    // Money that came for an order whose payment had failed.
    when: (line) => line.refundTypeFlag === 2 && neverLeft(line),
    steps: ["ORDER_PLACED", ...REFUND],
    at: refundFrom(1),
  },
  {
    steps: ["EXCHANGE_INITIATED", "EXCHANGE_PICKUP_SUCCESSFULL", "EXCHANGE_PROCESSING", "NEW_ITEM_ORDERED"],
    at: { "exchange initiated": 0, "exchange picked up": 1, "exchange processing": 2, "new item ordered": 3, "exchange completed": 3 },
  },
  {
    when: (line) => line.cancelFailed === false,
    steps: ["ORDER_PLACED", "ORDER_PROCESSING", "ITEM_DISPATCHED", "IN_TRANSIT", "DELIVERED"],
    at: { "order placed": 0, "order processing": 1 },
  },
  {
    steps: ["ORDER_PLACED", "ITEM_DISPATCHED", "IN_TRANSIT", "REACHED_DESTINATION", "DELIVERED"],
    at: { "item dispatched": 1, "in-transit": 2, "reached destination": 3, "reached destination hub": 3 },
  },
  {
    steps: ["ORDER_PLACED", "IN_TRANSIT", "REACHED_DESTINATION", "OUT_FOR_DELIVERY", "DELIVERED"],
    at: { "out for delivery": 3, delivered: 4 },
  },
  { when: neverArrived, steps: [...UNDELIVERED, "REFUND_INITIATED"], at: { "refund initiated": 4 } },
  { when: neverArrived, steps: [...UNDELIVERED, "REFUNDED"], at: { refunded: 4, "refund successful": 4 } },
  { steps: ["PAYMENT_FAILED"], at: { "payment failed": 0 } },
  { steps: ["PAYMENT_PENDING"], at: { "payment pending": 0 } },
  { steps: CANCELLED, at: { "cancel initiated": 1, cancelled: 2 } },
  { when: neverLeft, steps: CANCELLED, at: refundFrom(3) },
  {
    steps: ["ORDER_PLACED", "CANCELATION_FAILED", "ITEM_DISPATCHED", "OUT_FOR_DELIVERY", "DELIVERED"],
    at: { "cancellation failed": 1 },
  },
  { steps: RETURNED, at: { "return initiated": 0, "out for pickup": 1, "picked up": 2, "return pickup successful": 2 } },
  { when: cameBack, steps: RETURNED, at: refundFrom(3) },
  {
    steps: ["RETURN_INITIATED", "OUT_FOR_PICKUP", "FAILED_PICKUP", ...REFUND],
    at: { "failed pickup": 2, "return pickup failure": 2, "return pickup failed!": 2 },
  },
  { steps: ["RETURN_INITIATED", "RETURN_PICKUP_SUCCESSFULL", "REFUND_FAILED"], at: { "refund failed": 2 } },
  { steps: ["EXCHANGE_INITIATE_FAILED", "EXCHANGE_FAILED", ...REFUND], at: { "exchange failed": 1 } },
  { steps: ["EXCHANGE_INITIATE_FAILED", "EXCHANGE_PICKUP_FAILURE"], at: { "exchange pickup failure": 1 } },
  { steps: [...UNDELIVERED, "DELIVERED"], at: { "delivery failed": 3, "failed delivery": 3 } },
  { steps: ["ORDER_PLACED", "IN_TRANSIT", "LOST", ...REFUND], at: { lost: 2 } },
  {
    steps: ["ORDER_PLACED", "DELIVERY_FAILED", "RETURNED_TO_SELLER", ...REFUND],
    at: { "returned to seller": 2, "return to seller": 2 },
  },
];

/** The steps that a line in this status has behind and before it. `activeStep` is -1 when none is on. */
export function getOrderTrackingSteps(
  status: string,
  line: Line,
): { steps: TrackingStepIcon[]; activeStep: number } {
  const word = status.toLowerCase();
  const found = SEQUENCES.find(
    ({ at, when, isForAny }) => (isForAny || word in at) && (!when || when(line)),
  );
  const steps = found?.steps.map((name) => STEP_ICON[name]) ?? [];
  return { steps, activeStep: found?.at[word] ?? -1 };
}
