/*
 * Answers a signed-in customer's questions about what they bought: a filtered list of orders, the
 * purchases of one product, the pieces about to arrive, and one order in full. The handlers start
 * from entries that join customer, order and piece, narrow them down, and turn what is left into
 * lines with `lineOf`. Filters run before paging, so offsets and totals count matches only. The
 * routes that change orders are mounted last, on the same path.
 */
import { Hono } from "hono";
import { DAY } from "../../app/utils/text/times";
import { type Asker, byCustomer, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { orderChanges } from "./changes";
import { arrivingAt, type Bought, boughtBy, expectedOn, lineOf } from "./line";
import { type Order, orderNumber } from "./order";
import { filterOf, statusOf } from "./statuses";
import { isOrder } from "./store";

const HALF_A_YEAR = 183 * DAY;

/**
 * The period is the text "Past 6 Months" or a year. Anything that isn't a number, or no period at
 * all, lets every order through. The year is taken in the server's own time zone, which matters
 * for orders placed around New Year.
 */
function isInPeriod({ placedOn }: Order, period: unknown) {
  if (period === "Past 6 Months") return Date.now() - placedOn <= HALF_A_YEAR;
  return !Number(period) || new Date(placedOn).getFullYear() === Number(period);
}

/** A search finds an order by its number or its id, however old it is. */
const isWanted =
  ({ brandId, orderStatus, dateFilter, searchWord, orderId }: Fields) =>
  ({ customer, order, piece }: Bought) => {
    // `searchWord` wins over `orderId`. Upper case is needed because order numbers start with
    // "MQ": " mq1070001 " becomes "MQ1070001". A word of nothing but spaces ends up empty, and the
    // period applies again.
    const word = String(searchWord || orderId || "")
      .trim()
      .toUpperCase();
    // A search replaces only the period; brand and status still narrow it. `orderStatus` is
    // compared with a filter such as "Open", not with the status of the piece itself.
    return (
      (word ? orderNumber(order).includes(word) : isInPeriod(order, dateFilter)) &&
      (!Number(brandId) || piece.shopId === Number(brandId)) &&
      (!orderStatus || filterOf(statusOf(customer, order, piece), piece) === orderStatus)
    );
  };

/**
 * A missing, zero or unreadable limit means 5, and such an offset means 0: offset 10 without a
 * limit gives entries 10 to 14. An offset past the end gives an empty page.
 */
function pageOf<Entry>(all: Entry[], { offSet, offset, limit }: Fields) {
  const from = Number(offSet ?? offset) || 0;
  return all.slice(from, from + (Number(limit) || 5));
}

/**
 * Gives a list of one, or an empty list for an order without an address, since flattening `[[]]`
 * leaves nothing.
 */
const deliveryOf = (order: Order) =>
  [order.address ?? []].flat().map((address) => ({
    addressId: address.id_address,
    addressFirstName: `${address.firstname} ${address.lastname}`.trim(),
    address1: address.address1,
    address2: address.address2,
    address3: address.address3,
    address4: address.address4 || address.landmark,
    cityName: address.city,
    stateName: address.state,
    countryName: address.country,
    addressPincode: address.postcode,
    mobileNumber: address.phone_mobile,
    expectedDeliveryDate: expectedOn(order),
  }));

/** The day on which each store delivers its own. */
const storeDatesOf = (order: Order) =>
  Object.fromEntries(
    order.rows
      .filter(({ storeId }) => storeId)
      .map(({ storeId }) => {
        // Two rows from one store compute the same entry twice, and `fromEntries` keeps one key
        // for both.
        const own = order.rows.filter((row) => row.storeId === storeId);
        return [storeId, [{ expectedDeliveryDate: expectedOn(order, own) }]];
      }),
  );

/** A customer's orders, mounted at /api. */
export const orders = new Hono<Asker>()
  // A page counts orders, and holds a line for each of their pieces.
  .post("/order", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const found = boughtBy(customer).filter(isWanted(fields));
    // The set compares objects, so this relies on the pieces of an order carrying the same
    // `order`. With three orders of two matching pieces each and a limit of 2, the page has four
    // lines and the total is 3.
    const all = [...new Set(found.map(({ order }) => order))];
    const page = pageOf(all, fields);
    const shown = found.filter(({ order }) => page.includes(order));
    const lines = shown.map((bought) => lineOf(bought, origin(c)));
    return c.json(ok(lines, { totalOrderCount: all.length }));
  })
  .post("/order/product", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // Without a size this is NaN or 0, and every size of the product counts.
    const sizeId = Number(fields.productAttributeId);
    const found = boughtBy(customer).filter(
      ({ piece: { row } }) =>
        row.productId === Number(fields.productId) && (!sizeId || row.sizeId === sizeId),
    );
    // Unlike in "/order", a page counts pieces here.
    return c.json(ok(pageOf(found, fields).map((bought) => lineOf(bought, origin(c)))));
  })
  .post("/order/arriving", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const page = pageOf(arrivingAt(customer), fields);
    return c.json(ok(page.map((bought) => lineOf(bought, origin(c)))));
  })
  .post("/order/details", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // Only this customer's purchases are searched, so somebody else's order is refused just like
    // one that doesn't exist.
    const found = boughtBy(customer).filter(({ order }) => isOrder(fields.orderId)(order));
    if (!found[0]) return c.json(refuse("ORDER_NOT_FOUND"));
    const orderLevel = found.map((bought) => lineOf(bought, origin(c)));
    const shipmentLevel: Record<string, typeof orderLevel> = {};
    // Lines without a shipment appear in `orderLevel` only. The "S" also keeps the shipments in
    // the order of their first lines, as JavaScript would sort keys that are plain whole numbers.
    for (const line of orderLevel.filter(({ shipmentId }) => shipmentId)) {
      const key = `S${line.shipmentId}`;
      shipmentLevel[key] = [...(shipmentLevel[key] ?? []), line];
    }
    return c.json(
      ok({
        orderLevel,
        shipmentLevel,
        deliveredAddressAndExpectedDeliveryDate: deliveryOf(found[0].order),
        storeExpectedDeliveryDate: [storeDatesOf(found[0].order)],
      }),
    );
  })
  .route("/", orderChanges);
