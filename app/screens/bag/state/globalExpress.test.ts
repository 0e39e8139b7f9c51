/*
 * Pins down how rows are sorted by promised days, when a later delivery counts, and which delivery
 * modes a bag reports. The tests build bags in memory and call the plain functions directly, so no
 * store or server takes part.
 */
import type { CartItem } from "./cartRecords";
import {
  getCartDeliveryModes,
  getGlobalExpressPayload,
  needToShowTimeLinePopUp,
} from "./globalExpress";

const row = (id: number, days?: number, id_store: CartItem["id_store"] = "0"): CartItem => ({
  id_product: 10,
  id_product_attribute: id,
  id_cart_product: id,
  id_store,
  timeline: { estimated_delivery: days },
});
const bagOf = (...products: CartItem[]) => [{ id_cart: 7, products }];

test("what the warehouse promised is told row by row", () => {
  // Row 6 has no estimate and still lands in the standard list, with days null. Row 7 comes from
  // store 31, so it shows up in none of the lists.
  const bag = bagOf(row(1, 0), row(2, 1), row(3, 0), row(4, 2), row(5, 5), row(6), row(7, 0, 31));
  expect(getGlobalExpressPayload(bag)).toEqual({
    nextdayCartproductIds: "1,3",
    samedayCartproductIds: "2",
    twodayCartproductIds: "4",
    standardCartproductIds: [
      { id_cart_product: 5, days: 5 },
      { id_cart_product: 6, days: null },
    ],
  });
  expect(getGlobalExpressPayload([])).toBeNull();
});

// Product and size must both match a row, and "1" equals 1.
test.each([
  [10, "1", true],
  [10, 2, false],
  [11, 1, false],
])("a later delivery of product %s in size %s matters: %s", (id_product, size, matters) => {
  const converted = [{ id_product, id_product_attribute: size }];
  expect(needToShowTimeLinePopUp(converted, bagOf(row(1)))).toBe(matters);
});

test("a bag may be delivered in several ways", () => {
  const fromStore = { ...row(1, 0, 31), deliveryMode: { deliveryType: "storemode" } };
  const modesOf = (...rows: CartItem[]) =>
    Object.entries(getCartDeliveryModes(rows)).flatMap(([mode, isThere]) => (isThere ? mode : []));
  expect(modesOf()).toEqual([]);
  // An express row isn't counted as hyper too, though it has a store.
  expect(modesOf(fromStore)).toEqual(["hasExpress"]);
  expect(modesOf(row(2, 0, 31), row(3))).toEqual(["hasHyper", "hasStandard"]);
});
