/*
 * Says what each status means to the shopper and which one they get to see. The table links a
 * status to the one that usually follows, and `advance` walks along these links. What a shopper
 * sees depends on the payment first and on the piece second; the filter is then looked up from
 * that result.
 */
import type { Customer } from "../state";
import type { Order, Piece } from "./order";

/**
 * Read by position: 0 is the filter, 2 the next status. A row without a next status ends the way,
 * as "Delivered" does five steps after "Order Processing". The links must never form a circle, or
 * `wayFrom` would call itself without end.
 */
type Row = [
  filter: "Open" | "Completed" | "Payment Error" | "Return" | "Cancelled",
  message: string,
  next?: string,
];

/** Every status: the filter that finds it, what the shopper reads, and what usually follows. */
// biome-ignore format: one line a status
export const STATUSES: Record<string, Row> = {
  "Payment Pending": ["Payment Error", "We're waiting for your bank"],
  "Payment Failed": ["Payment Error", "Your order isn't placed yet"],
  "Order Processing": ["Open", "We're getting your item ready", "Item Dispatched"],
  "Item Dispatched": ["Open", "Your item has left us", "In-Transit"],
  "In-Transit": ["Open", "Your item is on its way", "Reached Destination Hub"],
  "Reached Destination Hub": ["Open", "Your item has reached your city", "Out For Delivery"],
  "Out For Delivery": ["Open", "Your item arrives today", "Delivered"],
  Delivered: ["Completed", "Your item was delivered"],
  "Delivery Failed": ["Open", "We couldn't deliver your item", "Returned To Seller"],
  "Returned To Seller": ["Return", "Your item has come back to us", "Refund Initiated"],
  Lost: ["Cancelled", "Your item was lost on its way", "Refund Initiated"],
  "Cancel Initiated": ["Cancelled", "We're cancelling your item", "Cancelled"],
  Cancelled: ["Cancelled", "Cancelled. We'll refund ₹{CANCELLED_AMOUNT}.", "Refund Initiated"],
  "Cancellation Failed": ["Open", "It was too late to cancel", "Item Dispatched"],
  "Return Initiated": ["Return", "We'll pick your item up soon", "Out For Pickup"],
  "Out For Pickup": ["Return", "We'll pick your item up today", "Return Pickup Successful"],
  "Failed Pickup": ["Return", "We couldn't pick your item up", "Out For Pickup"],
  "Return Pickup Successful": ["Return", "We've picked your item up", "Refund Initiated"],
  "Refund Initiated": ["Return", "Your refund is on its way", "Refunded"],
  "Refund Failed": ["Return", "Your bank refused the refund", "Refund Initiated"],
  Refunded: ["Return", "Your refund is complete"],
  "Exchange Initiated": ["Return", "We'll pick your item up soon", "Exchange Picked Up"],
  "Exchange Picked Up": ["Return", "We've picked your item up", "Exchange Processing"],
  "Exchange Processing": ["Return", "We're checking your item", "Exchange Completed"],
  "Exchange Completed": ["Return", "We've exchanged your item"],
  "Exchange Pickup Failure": ["Return", "We couldn't pick your item up", "Exchange Picked Up"],
  "Exchange Failed": ["Return", "The new size is sold out"],
};

/** What the shopper reads below the message, where there is more to say. */
export const EXPLANATIONS: Record<string, string> = {
  "Delivery Failed": "We'll try again on the next working day.",
  "Return Initiated": "Please keep the item packed, with all its tags.",
  "Failed Pickup": "We'll come again on the next working day.",
  "Refund Initiated": "Your bank needs 5 to 7 working days.",
  "Refund Failed": "We'll try again, or call you for another account.",
  "Exchange Initiated": "Your new size leaves us once the old one is picked up.",
};

/** The paid order with which the shopper made up for one whose payment didn't go through. */
export const placedAgain = ({ orders }: Customer, { id, rows }: Order) =>
  orders.findLast(
    (later) =>
      later.id > id &&
      later.payment.state === "paid" &&
      rows.every(({ sizeId }) => later.rows.some((row) => row.sizeId === sizeId)),
  );

/**
 * Pieces are "Order Processing" from the moment the order is filled, so their own status means
 * nothing before payment. Until then all pieces of an order share one status.
 */
export function statusOf(customer: Customer, order: Order, piece: Piece) {
  if (order.payment.state === "paid") return piece.status;
  if (order.payment.state === "pending") return "Payment Pending";
  // Reached by "failed" and "unpaid" alike. If sizes 11 and 12 weren't paid for, a later paid
  // order with 11, 12 and 13 makes this one "Cancelled"; one with 11 alone leaves it "Payment
  // Failed".
  return placedAgain(customer, order) ? "Cancelled" : "Payment Failed";
}

/** A refund belongs to the returns only when something came back. */
export function filterOf(status: string, { pickup }: Piece) {
  // The table puts "Refund Initiated", "Refund Failed" and "Refunded" under "Return", which is
  // wrong for a piece cancelled before it was sent; without a pickup they go to "Cancelled". A
  // status that isn't in the table gives undefined and so matches no filter.
  return status.startsWith("Refund") && !pickup ? "Cancelled" : STATUSES[status]?.[0];
}
