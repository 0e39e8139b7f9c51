/*
 * Checks what the back end says of orders and derives the types that the other order code works
 * with. A raw line first gets one spelling per field and is then checked against the field list;
 * the address and the whole detail reply are read by readers of their own. The objects are loose,
 * so a field that isn't listed passes through unchecked.
 */
import * as v from "valibot";
import { asSent, listOf, maybe, numeric, text } from "../../../api/reading";

const word = maybe(text);
/**
 * Ids keep the type they came with, number or text, so code that compares them with a part of a
 * `uniqueId` has to turn them into strings first.
 */
const key = maybe(asSent);
/** As it came, for `paise` to read. */
const amount = maybe(v.nullable(asSent));

/**
 * The text "0" is truthy in JavaScript and needs its own test. So 0, "0", "" and false are not
 * set, while any other text that isn't empty is.
 */
const isSet = (value: unknown) => !!value && value !== "0";
/** Flags come as truth values, numbers and texts. An absent one is neither set nor clear. */
export const flag = maybe(
  v.pipe(
    v.union([v.boolean(), v.number(), v.string()]),
    v.transform((value) => isSet(value)),
  ),
);
/** Absent where the back end says 0. */
const reference = maybe(
  v.pipe(
    text,
    v.check((value) => isSet(value)),
  ),
);

/**
 * Spread into the line itself and into its `shipmentData`, so that both places are read by the
 * same rules.
 */
const shipment = {
  shipmentId: key,
  trackingNumber: reference,
  trackingUrl: word,
  deliveredDate: word,
  returnAvailableFromDate: word,
  returnAvailableTillDate: word,
};

/**
 * Only `OrderId` and `orderItemId` are required. An amount may be null as well as absent, and the
 * two differ: a null `netPrice` means no money was paid, an absent one doesn't. A field that comes
 * in several spellings also needs its entry in `TWINS`.
 */
const fields = {
  OrderId: asSent,
  orderItemId: asSent,
  orderNo: word,
  uniqueId: word,
  priceUniqueId: key,
  orderPlacedDate: word,
  createdDate: word,
  paymentMode: word,
  id_shop: maybe(numeric),
  id_store: reference,

  productId: key,
  productEAN: word,
  productReferance: word,
  stylecode: word,
  productStyleId: word,
  ProductName: word,
  brandname: word,
  imagePath: word,
  size: word,
  ColorName: word,
  GenderName: word,
  DefaultCategoryName: word,
  productCategory: word,
  productFit: word,
  productCollar: word,
  productMaterial: word,
  productPattern: word,
  productCollection: word,
  productQuantity: key,
  TagLoop: flag,
  personalisation: word,
  monogram_initials: word,
  monogram_font: word,
  monogram_color: word,
  monogram_placement: word,
  monogram_style: word,
  monogram_imageurl: word,

  originalPrice: amount,
  unitPrice: amount,
  sellingprice: amount,
  totalPrice: amount,
  totalPaid: amount,
  netPrice: amount,
  discountPerPiece: amount,
  couponDiscountPerPiece: amount,
  creditDiscountPerPiece: amount,
  loyaltyDiscountPerPiece: amount,
  egvDiscountPerPiece: amount,
  creditDiscount: amount,
  loyaltyDiscount: amount,
  egvDiscount: amount,
  loyaltyPoints: maybe(numeric),
  loyaltyPointsEarned: maybe(numeric),

  groupByOrderStatus: word,
  groupbystatus: word,
  groupbystatusmessage: word,
  orderStatus: word,
  orderStatusMsg: word,
  status: word,
  cancel_status: flag,
  cancelFailed: flag,
  refundTypeFlag: maybe(numeric),
  refundUtrNumber: word,
  shipmentDelayedMsg: word,
  ndrNprDisplayMessage: word,
  expectedDeliveryDate: word,

  ...shipment,
  shipmentNumber: reference,
  shipmentData: maybe(
    v.looseObject({ ...shipment, status: word, statusName: word, cp_key: word, sku: word }),
  ),
  returnId: reference,
  returnData: maybe(
    v.looseObject({
      shipmentId: key,
      groupbystatus: word,
      trackingNumber: reference,
      lspReferenceNumber: word,
      returnStatusFlag: flag,
      pickUpType: word,
    }),
  ),
  isReturnable: flag,
  exchangeenabled: flag,
  exchangeCreated: flag,
  reviewid: reference,
  reviewrating: maybe(numeric),
};

/** The spellings of one field, the surest first. Orders and reviews differ in them. */
const TWINS = {
  OrderId: ["OrderId", "orderid"],
  orderItemId: ["orderItemId", "orderitemid"],
  orderPlacedDate: ["orderPlacedDate", "orderplaceddate"],
  id_shop: ["ShopID", "id_shop", "shopid"],
  productId: ["productId", "productid"],
  productEAN: ["productEan", "productEAN"],
  productReferance: ["productReferance", "productreferance"],
  ProductName: ["ProductName", "productname"],
  ColorName: ["ColorName", "color"],
  productQuantity: ["productQuantity", "productquantity"],
  totalPrice: ["totalPrice", "totalprice"],
  paymentMode: ["paymentMode", "payment"],
  orderStatus: ["orderStatus", "orderstatus"],
  groupByOrderStatus: ["groupByOrderStatus", "groupbystatus"],
};

/**
 * Fills each twin field with the first truthy value among its spellings: `ShopID: 0, id_shop: 2`
 * gives an `id_shop` of 2. The other spellings stay on the line, and the row that came in isn't
 * changed.
 */
function withOneSpelling(row: Record<string, unknown>) {
  const settled = { ...row };
  for (const [name, spellings] of Object.entries(TWINS)) {
    // Looks in `row`, not in `settled`, so no entry of `TWINS` can see what an earlier one wrote.
    const value = spellings.map((spelling) => row[spelling]).find(Boolean);
    // Without a truthy value the field stays as it came; a quantity of 0 isn't replaced by
    // undefined.
    if (value) settled[name] = value;
  }
  return settled;
}

/**
 * The spellings must be settled before the fields are checked, or a line that only has `orderid`
 * would fail for want of `OrderId`. `more` adds the parent of an exchange to the outer line only,
 * which keeps the reader from having to contain itself.
 */
const lineWith = <More extends v.ObjectEntries>(more: More) =>
  v.pipe(v.looseObject({}), v.transform(withOneSpelling), v.looseObject({ ...fields, ...more }));

/** One ordered piece, wherever it is told of. Code reads each twin field by its name in `TWINS` alone. */
export const orderLineReader = lineWith({ exchangeparentorderinfo: maybe(lineWith({})) });
export type OrderListItem = v.InferOutput<typeof orderLineReader>;

/** A line that was handed to a screen; nothing when it is none. */
export const readLine = (given: unknown) => v.parse(maybe(orderLineReader), given);

const addressReader = v.looseObject({
  addressId: key,
  addressFirstName: word,
  address1: word,
  address2: word,
  address3: word,
  address4: word,
  cityName: word,
  stateName: word,
  countryName: word,
  addressPincode: word,
  mobileNumber: word,
  expectedDeliveryDate: word,
});
export type OrderDeliveryAddress = v.InferOutput<typeof addressReader>;

/**
 * A reply without any line is refused, so code behind this reader can count on a first entry in
 * `orderLevel`. The address list may be empty, and then the order's address is undefined.
 */
export const orderDetailReader = v.looseObject({
  orderLevel: v.pipe(listOf(orderLineReader), v.nonEmpty()),
  shipmentLevel: maybe(v.record(v.string(), listOf(orderLineReader))),
  deliveredAddressAndExpectedDeliveryDate: listOf(addressReader),
  /** Its first entry holds the dates by store. */
  storeExpectedDeliveryDate: listOf(
    v.record(v.string(), listOf(v.looseObject({ expectedDeliveryDate: word }))),
  ),
});
export type OrderDetailResponse = v.InferOutput<typeof orderDetailReader>;
