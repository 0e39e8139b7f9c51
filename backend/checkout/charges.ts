import { randomBytes } from "node:crypto";
import { clearTimeout, setTimeout } from "node:timers";
import { DAY } from "../../app/utils/text/times";
import type { Reduction } from "../bag/coupons";
import type { Order } from "../orders/order";

const STATES = {
  STARTED: "pending",
  PENDING_VBV: "pending",
  CHARGED: "paid",
  REFUNDED: "paid",
  AUTHORIZATION_FAILED: "failed",
  AUTHENTICATION_FAILED: "failed",
} as const;
type Status = keyof typeof STATES;

/** What the payments service knows of an order. */
type Charge = {
  /** With it the SDK speaks for the order. */
  token: string;
  status: Status | "NEW";
  message: string;
  discounts: Reduction[];
  vpa?: string;
  isConfirmed: boolean;
  timer?: NodeJS.Timeout;
};

const charges = new WeakMap<Order, Charge>();

export function openCharge(order: Order) {
  const token = randomBytes(16).toString("hex");
  const charge: Charge = { token, status: "NEW", message: "", discounts: [], isConfirmed: false };
  charges.set(order, charge);
  return charge;
}

export const chargeOf = (order?: Order) => order && charges.get(order);

/** Its money is on the way, or has come while its rows are still in the bag. After a day customer care sees to it. */
export function isUnsettled(order: Order) {
  const { status, isConfirmed } = chargeOf(order) ?? {};
  const isOpen = status === "PENDING_VBV" || (status === "CHARGED" && !isConfirmed);
  return isOpen && Date.now() - order.placedOn < DAY;
}

const PENDING_FOR = 5 * 60_000;

export function setStatusLater(order: Order, after: number, status: Status, message = "") {
  const charge = chargeOf(order);
  if (!charge) return;
  clearTimeout(charge.timer);
  charge.timer = setTimeout(() => setStatus(order, status, message), after).unref();
}

/** What is left pending fails by itself. */
export function setStatus(order: Order, status: Status, message = "") {
  const charge = chargeOf(order);
  if (!charge) return;
  clearTimeout(charge.timer);
  Object.assign(charge, { status, message });
  order.payment.state = STATES[status];
  if (STATES[status] === "pending") {
    setStatusLater(order, PENDING_FOR, "AUTHENTICATION_FAILED", "The payment has timed out.");
  }
}
