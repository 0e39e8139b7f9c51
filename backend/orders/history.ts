/*
 * Builds a long order history from a compact table, with dates counted back from today so that
 * return periods and delays stay the same whenever it runs. For each entry rowOf picks a real
 * product from the catalogue, fillOrder makes the order's pieces out of those rows, and pastOrder
 * then writes status, shipment, delivery and pickup onto them by position. The table relies on the
 * catalogue having stocked products in each department it names; otherwise building the history
 * throws.
 */
import type { BrandKey } from "../../app/config/brandKeys";
import type { SavedAddress } from "../../app/screens/location/state/addressSlice";
import { DAY } from "../../app/utils/text/times";
import type { DepartmentKey } from "../catalogue/assortment";
import { catalogue } from "../catalogue/catalogue";
import type { Personal } from "../catalogue/personal";
import { sellingPrice } from "../catalogue/record";
import { monogramPath } from "../pictures/personal/monogram";
import type { BagLine } from "../state";
import { type Discount, emptyOrder, fillOrder, type Order, type Pickup, type Piece } from "./order";
import { shipmentOf } from "./progress";

/**
 * What sets a piece apart from a plain one. `replaces` is the id of a piece, its order's id
 * followed by three digits: 1070008001 is the first piece of order 1070008.
 */
type Extra = Partial<Pick<Piece, "replaces" | "isSoldOut" | "isPaidTooLate">> & {
  /** Which of the department's products, and how many sizes above the usual one. */
  nth?: number;
  larger?: number;
  /**
   * The kind of pickup, if the piece went back or is to go back.
   */
  back?: Pickup["kind"];
  /**
   * Set for what did not leave the warehouse; such a piece gets no shipment number.
   */
  isUnshipped?: boolean;
  /**
   * Takes the product from the personalised ones of this kind instead of the brand's usual range.
   */
  made?: Personal["kind"];
};
type Item = [brand: BrandKey, department: DepartmentKey, status: string, extra?: Extra];
/**
 * `own` overrides the usual fields of the order, such as its payment, address or discounts.
 */
type Past = [id: number, daysAgo: number, items: Item[], own?: Partial<Order>];

const MONOGRAM = "MONOGRAM";
const CUSTOM_SHIRT = "CUSTOM SELECTION";

/**
 * The picture's path and the fields beside it describe one design, so initials and colour must be
 * changed in both.
 */
const initialsOn = (productId: number) => ({
  monogram_initials: "AR",
  monogram_style: "Embroidery",
  monogram_font: "Nolan",
  monogram_color: "navy",
  monogram_placement: "LEFT CUFF",
  monogram_imageurl: monogramPath("preview", {
    productId,
    initials: "AR",
    pattern: 4,
    colour: "navy",
    placement: "2",
  }),
});

const EVERY_DISCOUNT: Discount[] = [
  { kind: "coupons", amount: 400, shopId: 2 },
  { kind: "loyalty", amount: 50, shopId: 2 },
  { kind: "credits", amount: 250, shopId: 2 },
  { kind: "egv", amount: 500 },
];
/**
 * Postcodes that begin with 70 have no pickup. Order 1070007 goes here: placed 17 days ago and
 * delivered 13 days ago, it is still in time for a return, and the request ends in NO_PICKUP.
 */
const KOLKATA = {
  address1: "22, Park Street",
  address2: "",
  landmark: "",
  city: "Kolkata",
  state: "West Bengal",
  postcode: "700016",
};

/**
 * Lets the table below say { isUnshipped } for short.
 */
const isUnshipped = true;

/** Between them they show every sequence of steps. The oldest are those that credits and points name. */
// biome-ignore format: one line an item
const pastOf = (home: SavedAddress): Past[] => [
  [1070014, 0.1, [
    ["bn", "women-tops", "Order Processing", { isUnshipped }],
    ["dv", "men-shirts", "Order Processing", { isUnshipped }],
  ], { discounts: [{ kind: "credits", amount: 200, shopId: 2 }] }],
  [1070013, 1, [["nq", "men-polos", "Order Processing", { isUnshipped }]], { payment: { state: "failed", mode: "Card" } }],
  [1070012, 6, [
    ["bn", "men-shirts", "Delivered"],
    ["bn", "women-dresses", "Delivered"],
    ["tlm", "men-shirts", "In-Transit"],
  ], { discounts: EVERY_DISCOUNT }],
  [1070011, 7, [["gr", "men-trousers", "Out For Delivery"]]],
  [1070010, 8, [
    ["gr", "men-shirts", "Item Dispatched", { made: MONOGRAM }],
    ["dv", "men-shirts", "Delivered", { nth: 3, made: CUSTOM_SHIRT }],
  ]],
  [1070009, 9, [["nq", "men-shirts", "Delivered", { larger: 1, replaces: 1070008001 }]]],
  [1070008, 16, [["nq", "men-shirts", "Exchange Completed", { back: "exchange" }]]],
  [1070007, 17, [["ql", "men-shirts", "Delivered"]], { address: { ...home, ...KOLKATA } }],
  [1070006, 18, [
    ["bn", "men-jeans", "Return Initiated", { back: "return" }],
    ["bn", "women-kurtas", "Failed Pickup", { back: "return" }],
    ["bn", "men-polos", "Refund Failed", { back: "return" }],
  ]],
  [1070005, 24, [
    ["nq", "men-shorts-joggers", "Exchange Failed", { back: "exchange" }],
    ["nq", "men-tshirts", "Exchange Pickup Failure", { back: "exchange" }],
  ]],
  [1070004, 31, [
    ["bn", "men-jackets", "Cancelled", { isUnshipped, isSoldOut: true }],
    ["dv", "men-trousers", "Cancellation Failed", { isUnshipped }],
  ]],
  [1070003, 45, [
    ["bn", "men-knitwear", "Delivery Failed"],
    ["tlm", "men-polos", "Lost"],
    ["ql", "men-tshirts", "Returned To Seller"],
    ["gr", "men-shirts", "Returned To Seller", { nth: 3, made: MONOGRAM }],
    ["nq", "men-trousers", "Refund Initiated", { back: "rto" }],
    ["dv", "men-shirts", "Refunded", { nth: 6 }],
  ]],
  [1070002, 60, [["bn", "men-footwear", "Refunded", { isUnshipped, isPaidTooLate: true }]]],
  [1070001, 90, [
    ["bn", "women-bottoms", "Delivered"],
    ["bn", "women-layers", "Delivered"],
    ["bn", "men-tshirts", "Delivered"],
    ["klv", "men-tshirts", "Delivered"],
  ]],
  [1040231, 245, [["bn", "men-shirts", "Refunded", { nth: 5, back: "return" }]]],
  [1040007, 258, [["tlm", "men-tshirts", "Refunded", { back: "return" }]]],
  [1039810, 268, [["bn", "women-tops", "Delivered", { nth: 4 }]], { discounts: [{ kind: "credits", amount: 250 }] }],
  [1039544, 285, [["nq", "men-shirts", "Refunded", { nth: 4, isUnshipped }]]],
  [1039120, 308, [["ql", "men-shirts", "Refunded", { nth: 4, back: "return" }]]],
  [1038995, 325, [["gr", "men-tshirts", "Refunded", { back: "return" }]]],
  [1038577, 345, [["nq", "men-polos", "Delivered", { nth: 4 }]], { discounts: [{ kind: "credits", amount: 600 }] }],
  [1036208, 400, [["dv", "men-suits-blazers", "Delivered"]]],
];

function rowOf([brand, department, , extra = {}]: Item, at: number): BagLine {
  const { nth = 0, larger = 0, made } = extra;
  // Only products with entries 1 to 3 of their stock filled are taken, so a piece doesn't rest on
  // a product that is nearly sold out.
  const stocked = (
    made
      ? catalogue.personal.filter((it) => it.brand === brand && it.personal?.kind === made)
      : catalogue.byBrand(brand)
  ).filter((it) => it.department === department && it.stock.slice(1, 4).every(Boolean));
  // nth wraps around: 5 among three products takes the one at index 2. With no products the
  // remainder is NaN, the lookup gives undefined, and the next line throws.
  const product = stocked[nth % stocked.length];
  if (!product) throw new Error(`${brand} has nothing in ${department}`);
  // Size ids are the product's id with one more digit: product 1001 gives 10012, or 10013 with
  // larger set to 1.
  return {
    id: at + 1,
    productId: product.id,
    sizeId: product.id * 10 + 2 + larger,
    quantity: 1,
    storeId: 0,
    isStandard: false,
    personalisation: made ?? "",
    monogram: made === MONOGRAM ? initialsOn(product.id) : {},
    addedOn: 0,
    price: sellingPrice(product),
  };
}

function pastOrder([id, daysAgo, items, own]: Past, home: SavedAddress): Order {
  const placedOn = Date.now() - daysAgo * DAY;
  // Odd order ids were paid by card and even ones by UPI, unless `own` brings a payment.
  const payment = { state: "paid", mode: id % 2 ? "Card" : "UPI" } as const;
  // `own` is spread last so that it wins over the defaults.
  const order = emptyOrder(id, { placedOn, payment, address: home, ...own });
  fillOrder(order, { ...order, rows: items.map(rowOf) });
  // Piece and item are paired by position, which relies on each row having a quantity of 1 and so
  // standing for one piece.
  for (const [at, piece] of order.pieces.entries()) {
    const [, , status = "", extra = {}] = items[at] ?? [];
    const { back, isUnshipped, replaces, isSoldOut, isPaidTooLate } = extra;
    // The last step is put four days after the order, but not in the future: an order of 16 days
    // ago gets 12 days ago, one of yesterday gets now.
    const since = Math.min(placedOn + 4 * DAY, Date.now());
    Object.assign(piece, { status, since, replaces, isSoldOut, isPaidTooLate });
    // Matches by beginning. "Refund Initiated" and "Refund Failed" count along with "Refunded",
    // while "Cancellation Failed" doesn't.
    piece.isRefunded = /^Refund|^Cancelled|^Exchange Failed/.test(status);
    if (!isUnshipped) piece.shipment = shipmentOf(order, piece);
    // A customer must have had a piece to send it back, so returns and exchanges get a delivery
    // day as well. With "rto" it did not reach them and gets none.
    if (status === "Delivered" || (back && back !== "rto")) piece.deliveredOn = since;
    if (back) piece.pickup = { id: piece.id, kind: back, refundType: "originalMode" };
  }
  return order;
}

/** The orders of the customer with a long history, dated from today. */
export const orderHistory = (home: SavedAddress) =>
  pastOf(home).map((past) => pastOrder(past, home));
