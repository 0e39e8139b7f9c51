/*
 * Checks the status rules through three tables: the action a line offers, the steps it shows with
 * the one that is on, and whether its return window is open. The raw fields go through readLine
 * first, so the cases cover how forms such as "0" and 1 are read together with the rules that use
 * them.
 */
import { DAY } from "../../../utils/text/times";
import { readLine } from "../state/orderLine";
import { offersFor } from "./offers";
import { getOrderActions } from "./orderActions";
import { getOrderTrackingSteps } from "./trackingSteps";

/**
 * Fields in `more` are spread last and so win over the defaults. The throw makes a line that
 * readLine turns down fail at once, and narrows the type for the callers.
 */
function line(groupByOrderStatus: string, more: object = {}) {
  const read = readLine({ OrderId: 1, orderItemId: 11, groupByOrderStatus, ...more });
  if (!read) throw new Error("No line");
  return read;
}
/**
 * Negative days lie in the past. The cases at -4.99 and -5.01 keep 0.01 of a day, some 14 minutes,
 * from the five-day limit, so the time a run takes doesn't tip them over.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString();
const shipped = { shipmentData: { trackingNumber: "T1" } };

// biome-ignore format: one line a case
test.each<[string, object, number | undefined, string | undefined]>([
  ["Order Processing", { ...shipped, cancel_status: "0" }, 0, "TRACK SHIPMENT"],
  ["Order Processing", { ...shipped, cancel_status: 1 }, 5, "CANCEL"],
  ["Order Processing", shipped, 5, ""],
  ["Order Processing", { cancel_status: "0" }, 5, ""],
  ["DELIVERED", { reviewid: 0 }, 1, "WRITE REVIEW"],
  ["Delivered", { reviewid: 7 }, 1, "VIEW REVIEW"],
  ["Return Initiated", { returnData: { trackingNumber: "R1" } }, 7, "TRACK RETURN"],
  ["Return Initiated", { returnData: { trackingNumber: "0" } }, 2, ""],
  ["Refund Failed", {}, 3, ""],
  ["Cancel Initiated", { cancel_status: 1 }, 4, ""],
  ["Payment Failed", { orderPlacedDate: inDays(-4.99) }, 6, "Complete Payment"],
  ["Payment Failed", { orderPlacedDate: inDays(-5.01) }, 6, ""],
  ["Exchange Initiated", { exchangeCreated: 1, cancel_status: 1 }, undefined, undefined],
  ["Exchange Initiated", { exchangeCreated: "0" }, 5, ""],
])("the action of %s with %j", (status, more, id, offered) => {
  // A null action reads as two undefined values, which is what the row with exchangeCreated 1
  // expects.
  const action = getOrderActions(line(status, more));
  expect([action?.id, action?.nextAvailableAction]).toEqual([id, offered]);
});

/**
 * With a shipmentNumber and no returnId, a refund shows other steps than for a line that has
 * neither.
 */
const left = { shipmentNumber: "S1" };
const monogram = { personalisation: "MONOGRAM" };
const rto = { returnData: { pickUpType: "rto" } };

// biome-ignore format: one line a case
test.each<[string, object, string]>([
  ["Order Processing", { cancelFailed: false }, "Order Placed, [Order Processing], Item Dispatched, In-Transit, Delivered"],
  ["Order Processing", {}, ""],
  ["OUT FOR DELIVERY", {}, "Order Placed, In-Transit, Reached Destination Hub, [Out For Delivery], Delivered"],
  ["Refunded", {}, "Order Placed, Cancel Initiated, Cancelled, Refund Initiated, [Refund Completed]"],
  ["Refunded", { refundTypeFlag: 2 }, "Order Placed, Refund Initiated, [Refund Completed]"],
  ["Refund Successful", left, "Order Placed, Reached Destination Hub, Out For Delivery, Failed Delivery, [Refund Completed]"],
  ["Refund Initiated", { ...left, returnId: 5 }, "Return Initiated, Out For Pickup, Picked Up, [Refund Initiated], Refund Completed"],
  ["Refunded", { returnId: 5 }, ""],
  ["Return To Seller", monogram, "Order Placed, Out For Delivery, Delivery Failed, [Returned To Seller], No Refund"],
  ["Returned To Seller", { ...monogram, ...rto }, "Order Placed, Out For Delivery, Delivery Failed, Returned To Seller, [No Refund]"],
  ["Returned To Seller", {}, "Order Placed, Failed Delivery, [Returned To Seller], Refund Initiated, Refund Completed"],
  ["Delivered", rto, "Order Placed, Failed Delivery, Returned To Seller, Refund Initiated, Refund Completed"],
  ["Exchange Completed", {}, "Exchange Initiated, Exchange Picked Up Successful, Exchange Processing, [New Item Ordered]"],
  ["Return Pickup Failed!", {}, "Return Initiated, Out For Pickup, [Failed Pickup], Refund Initiated, Refund Completed"],
  ["Payment Failed", {}, "[Payment Failed]"],
  ["Shipped", {}, ""],
])("the steps of %s with %j", (status, more, expected) => {
  const { steps, activeStep } = getOrderTrackingSteps(status, line(status, more));
  // The step that is on gets brackets. An activeStep of -1 equals no index, so the rto line in
  // Delivered shows five bare labels.
  const labels = steps.map(({ label }, at) => (at === activeStep ? `[${label}]` : label));
  expect(labels.join(", ")).toBe(expected);
});

/**
 * The Swedish locale writes the local date as year-month-day. As both ends of a window it tests
 * that a single day counts as open on that day.
 */
const today = new Date().toLocaleDateString("sv");

test.each([
  [today, today, true],
  [inDays(-9), inDays(-1), false],
  [inDays(1), inDays(9), false],
  [undefined, inDays(9), false],
])("a window from %s till %s is open: %s", (from, till, isOpen) => {
  // The dates go in here because offersFor spreads shipmentData over the line before it reads
  // them.
  const shipmentData = { returnAvailableFromDate: from, returnAvailableTillDate: till };
  const offers = offersFor(
    line("Delivered", { isReturnable: 1, exchangeenabled: 1, shipmentData }),
  );
  // Both follow the window alone, as the line is delivered, returnable, open to exchange and not
  // yet exchanged.
  expect(offers).toMatchObject({ canReturn: isOpen, canExchange: isOpen });
});
