/*
 * Reads one small order with the real reader, then asks for it under different names and checks
 * which entry is picked, what shares its shipment and how the rest is grouped. The cases can share
 * one reply because `getOrderDetailsData` builds new objects and leaves its input as it was.
 */
import { parse } from "valibot";
import { getOrderDetailsData } from "./detailData";
import { orderDetailReader } from "./orderLine";

const line = (orderItemId: number, more: object = {}) => ({ OrderId: 1, orderItemId, ...more });
/**
 * The status differs from the "Delivered" of the entry that carries it, so a case can tell that
 * the return's word wins.
 */
const returned = { returnId: 77, returnData: { groupbystatus: "Return Initiated" } };

const reply = parse(orderDetailReader, {
  orderLevel: [line(11, { ProductName: "Shirt" }), line(12), line(13), line(14)],
  shipmentLevel: {
    S1: [
      line(11, { trackingNumber: "T1", groupbystatus: "Delivered" }),
      line(11, { groupbystatus: "Delivered", ...returned }),
      line(12),
    ],
    S2: [line(13, { groupbystatus: "In-Transit" })],
  },
});
const ids = (lines: { orderItemId: unknown }[]) => lines.map(({ orderItemId }) => orderItemId);

// biome-ignore format: one line a case
test.each([
  ["by its tracking number", "1-11-S1-T1", [11, "Delivered"], [11, 12], { 0: [14], S2: [13] }],
  ["by its return, whose status it takes", "1-11-S1-77", [11, "Return Initiated"], [11, 12], { 0: [14], S2: [13] }],
  ["after its tracking number changed", "1-11-S1-OLD", [11, "Delivered"], [11, 12], { 0: [14], S2: [13] }],
  ["after it was shipped", "1-13-0-0", [13, "In-Transit"], [], { 0: [14], S1: [11, 11, 12] }],
  ["in no shipment", "1-14-0-0", [14, undefined], [], { S1: [11, 11, 12], S2: [13] }],
  ["nowhere", "", [undefined, undefined], [], { 0: [14], S1: [11, 11, 12], S2: [13] }],
])("a line is found %s", (_how, uniqueId, selected, together, others) => {
  const { selectedOrder, otherItemsInSameOrder } = getOrderDetailsData(reply, uniqueId);
  const found = selectedOrder.selectedItemShipment;
  expect([found?.orderItemId, found?.groupbystatus]).toEqual(selected);
  expect(ids(selectedOrder.itemsInSameShipment)).toEqual(together);
  const groups = Object.entries(otherItemsInSameOrder).map(([key, lines]) => [key, ids(lines)]);
  expect(Object.fromEntries(groups)).toEqual(others);
});

test("a shipment's entry is completed from the order's line", () => {
  const { selectedItemShipment } = getOrderDetailsData(reply, "1-11-S1-T1").selectedOrder;
  expect(selectedItemShipment?.ProductName).toBe("Shirt");
});
