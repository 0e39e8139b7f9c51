/*
 * Turns a piece of an order into the flat record that the app shows, and holds the rules on what
 * can be cancelled, returned or exchanged and when points are earned. lineOf joins the product,
 * the amounts, the shipment and the texts for a status, and adds the line of the piece that an
 * exchange replaced. The routes that change orders and the courier's service ask the same rules,
 * so what a line offers and what a request is allowed agree. Times are in milliseconds and stored
 * amounts in paise; both become text only here.
 */
import { UIStrings } from "../../app/config/uiStrings";
import { DAY } from "../../app/utils/text/times";
import { daysOfOrder } from "../bag/delivery";
import { catalogue } from "../catalogue/catalogue";
import { choicesOf, productRecord } from "../catalogue/record";
import type { BagLine, Customer } from "../state";
import { netOf, type Order, orderNumber, type Piece } from "./order";
import { pointsOf } from "./points";
import { EXPLANATIONS, placedAgain, STATUSES, statusOf } from "./statuses";

const DAYS_TO_RETURN = 15;
/** What is exchanged is picked up within 7 working days, and only then does the new piece leave. */
const DAYS_TO_EXCHANGE = 11;

/** A piece, and whose it is. */
export type Bought = { customer: Customer; order: Order; piece: Piece };

/** All that the customer sees among their orders, the latest first. */
export const boughtBy = (customer: Customer): Bought[] =>
  customer.orders
    .filter(({ payment }) => payment.state !== "unpaid")
    .flatMap((order) => order.pieces.map((piece) => ({ customer, order, piece })));

const date = (time: number) => new Date(time).toISOString();
/**
 * 129950 paise become "1299.50".
 */
const rupees = (paise: number) => (paise / 100).toFixed(2);
/**
 * Padding brings the number to 13 digits: size 10012 becomes 8900000010012.
 */
const eanOf = ({ row }: Piece) => `890${String(row.sizeId).padStart(10, "0")}`;

/**
 * The courier's service looks pieces up by this number and the key below, so both sides must keep
 * using these functions.
 */
export const waybillOf = ({ shipment }: Piece) => `T${shipment}`;
export const courierKeyOf = ({ shipment }: Piece) => `key-${shipment}`;
/** The courier tells two pieces of one size apart. */
export const skuOf = (piece: Piece) => `${eanOf(piece)}/${piece.id}`;

/** The day promised for the whole order, or only for some of its rows. */
function promisedOn(order: Order, rows = order.rows) {
  const { placedOn, pieces, address } = order;
  // An exchange waits for the old piece first: if delivery takes 3 days, the promise is 11 + 3 =
  // 14 days after the order.
  const wait = pieces.some(({ replaces }) => replaces) ? DAYS_TO_EXCHANGE : 0;
  return placedOn + (wait + daysOfOrder(rows, address?.postcode)) * DAY;
}

/**
 * Not earlier than this time tomorrow, so a late order isn't promised for a day gone by. isLate
 * compares with the bare promise, which this would hide.
 */
export const expectedOn = (order: Order, rows?: BagLine[]) =>
  date(Math.max(promisedOn(order, rows), Date.now() + DAY));

/**
 * Only the piece's own row counts here, so a slower piece in the same order doesn't excuse its
 * delay.
 */
const isLate = ({ order, piece }: Bought, status: string) =>
  ["Item Dispatched", "In-Transit"].includes(status) && Date.now() > promisedOn(order, [piece.row]);

/**
 * What was personalised can't come back, nor can innerwear of any department whose key ends that
 * way.
 */
const isReturnable = ({ row }: Piece) =>
  !row.personalisation && !catalogue.byId(row.productId)?.department.endsWith("innerwear");

/**
 * The period runs to the end of its last day on the server's clock: delivered on 1 March at 10:00,
 * a piece can be returned until 16 March, 23:59:59. setHours returns the time as a number. Without
 * a delivery day it counts from 1970 and is long over.
 */
const lastDayOf = ({ deliveredOn = 0 }: Piece) =>
  new Date(deliveredOn + DAYS_TO_RETURN * DAY).setHours(23, 59, 59);

/**
 * The status must still be "Delivered", so a piece stops qualifying once its return or exchange
 * has begun.
 */
export const canComeBack = (piece: Piece) =>
  piece.status === "Delivered" && isReturnable(piece) && Date.now() <= lastDayOf(piece);

/** When its points were given: once the time for a return was over. */
export const earnedOn = (piece: Piece) =>
  piece.status === "Delivered" && Date.now() > lastDayOf(piece) && pointsOf(piece) > 0
    ? lastDayOf(piece)
    : undefined;

/** Only a whole order can be cancelled, while all of it is still with us. What is made to order can't. */
export const canCancel = ({ payment, pieces }: Order) =>
  payment.state === "paid" &&
  pieces.every(
    ({ status, row, replaces }) =>
      status === "Order Processing" && !row.personalisation && !replaces,
  );

function productFields(piece: Piece, server: string) {
  const { row } = piece;
  const product = catalogue.byId(row.productId);
  // A line can't be told without its product, so whatever has been ordered must stay in the
  // catalogue.
  if (!product) throw new Error(`Nobody sells product ${row.productId}`);
  const { Features, Sizes, ...record } = productRecord(product);
  const choices = choicesOf({ ...record, Sizes, Features });
  // Order matters in this object. The monogram's fields come before its picture so that the full
  // address replaces the bare path, and the choices come last and win over fields of the same
  // name.
  return {
    productId: product.id,
    productAttributeId: row.sizeId,
    productEAN: eanOf(piece),
    productReferance: record.StyleCode,
    stylecode: record.StyleCode,
    ProductName: record.Name,
    brandname: Features.Brand,
    imagePath: `${server}/images/img/app/product/${String(product.id)[0]}/${choices.productimage}?w=390`,
    size: Sizes.find(({ ID }) => ID === row.sizeId)?.Name ?? "",
    ColorName: record.Color,
    GenderName: record.Gender,
    ParentCategoryName: record.ParentCategoryName,
    DefaultCategoryName: record.DefaultCategoryName,
    IsAccessories: record.ParentCategoryName === "Accessories" ? 1 : 0,
    productCategory: record.DefaultCategoryName,
    productFit: Features.Fit ?? "",
    productCollar: Features.Collar ?? "",
    productMaterial: Features.Material,
    productPattern: Features.Pattern,
    productCollection: Features.Occasion,
    TagLoop: ["women-dresses", "men-suits-blazers"].includes(product.department) ? 1 : 0,
    personalisation: row.personalisation,
    ...row.monogram,
    monogram_imageurl: row.monogram.monogram_imageurl?.replace(/^\//, `${server}/`),
    ...choices,
  };
}

function amountFields(piece: Piece) {
  const { mrp, price, shares } = piece;
  // Only coupons lower the total; credits, points and gift vouchers are listed apart. With mrp
  // 200000, price 150000 and coupons 10000 the total is "1400.00", the product discount "500.00"
  // and the percentage 25.
  const total = rupees(price - shares.coupons);
  // Points show as 0 until the time for a return is over.
  const points = earnedOn(piece) ? pointsOf(piece) : 0;
  return {
    productQuantity: 1,
    originalPrice: rupees(mrp),
    unitPrice: rupees(price),
    totalPrice: total,
    totalPaid: total,
    netPrice: rupees(netOf(piece)),
    discountPerPiece: rupees(mrp - price),
    totalProductDiscount: rupees(mrp - price),
    discountPercent: Math.round(((mrp - price) * 100) / mrp),
    couponDiscountPerPiece: rupees(shares.coupons),
    creditDiscountPerPiece: rupees(shares.credits),
    creditDiscount: rupees(shares.credits),
    loyaltyDiscountPerPiece: rupees(shares.loyalty),
    loyaltyDiscount: rupees(shares.loyalty),
    egvDiscountPerPiece: rupees(shares.egv),
    egvDiscount: rupees(shares.egv),
    loyaltyPoints: points,
    loyaltyPointsEarned: points,
  };
}

function shipmentFields(piece: Piece, status: string, server: string) {
  const { shipment, deliveredOn, pickup } = piece;
  // A piece not yet shipped has no tracking, and nothing about a return either, even if it has a
  // pickup.
  if (!shipment) return { shipmentId: 0, shipmentData: {} };
  // The app gets these fields twice, on the line itself and inside shipmentData. The dates are
  // left out until there is a delivery.
  const shared = {
    shipmentId: shipment,
    trackingNumber: waybillOf(piece),
    trackingUrl: `${server}/courier/track/`,
    ...(deliveredOn && {
      deliveredDate: date(deliveredOn),
      returnAvailableFromDate: date(deliveredOn),
      returnAvailableTillDate: date(lastDayOf(piece)),
    }),
  };
  // The "R" number made here from the pickup's id is the one that the courier's tracking page
  // accepts for the way back.
  return {
    ...shared,
    shipmentNumber: `S${shipment}`,
    shipmentData: { ...shared, status, cp_key: courierKeyOf(piece), sku: skuOf(piece) },
    ...(pickup && {
      returnId: pickup.id,
      returnData: {
        shipmentId: shipment,
        groupbystatus: status,
        trackingNumber: `R${pickup.id}`,
        lspReferenceNumber: `RT${pickup.id}`,
        returnStatusFlag: 1,
        pickUpType: pickup.kind === "rto" ? "rto" : "pickup",
      },
    }),
  };
}

/**
 * The first that applies is told: that a failed order was placed again, that the shop cancelled
 * for lack of stock, the text of the status, or else the bare status.
 */
function messageOf({ customer, order, piece }: Bought, status: string) {
  const again = order.payment.state === "failed" && placedAgain(customer, order);
  if (again) return `You ordered this again as ${orderNumber(again)}`;
  return piece.isSoldOut ? UIStrings.SYSTEM_CANCELLATION : (STATUSES[status]?.[1] ?? status);
}

function stateOf(piece: Piece) {
  if (piece.isSoldOut) return UIStrings.REASON_TYPE_CANCEL;
  return earnedOn(piece) ? UIStrings.COMPLETE : "";
}

function ownLine(bought: Bought, server: string) {
  const { customer, order, piece } = bought;
  const { id, shipment, pickup, replaces } = piece;
  // The status shown comes from statusOf, which sees the customer and the order as well. The rules
  // above read the one stored on the piece.
  const status = statusOf(customer, order, piece);
  const review = customer.reviews.find(({ orderItemId }) => orderItemId === String(id));
  // The link is kept on the new piece only, so the old one finds its replacement by searching for
  // its own id.
  const replacement = boughtBy(customer).find((later) => later.piece.replaces === id);
  const coming = replacement ?? bought;
  const arrival = expectedOn(coming.order, [coming.piece.row]);
  // The key changes as the piece moves on: "0-0" before shipping, "S5-T5" once shipment 5 is out,
  // and "S5-9" when pickup 9 is booked.
  const way = shipment ? `S${shipment}-${pickup?.id ?? waybillOf(piece)}` : "0-0";
  // Later fields replace earlier ones. The promised day has to follow the spread of
  // shipmentFields, or the real delivery day would stand even where a replacement is coming.
  // `status` is not the order status but the short state from stateOf.
  return {
    OrderId: order.id,
    orderNo: orderNumber(order),
    orderItemId: id,
    uniqueId: `1-${id}-${way}`,
    priceUniqueId: `${id}-${piece.price}`,
    orderPlacedDate: date(order.placedOn),
    id_shop: piece.shopId,
    ShopID: piece.shopId,
    id_store: piece.row.storeId,
    ...productFields(piece, server),
    ...amountFields(piece),
    paymentMode: order.payment.mode,

    groupByOrderStatus: status,
    groupbystatus: status,
    orderStatus: status,
    groupbystatusmessage: messageOf(bought, status),
    orderStatusMsg: canCancel(order)
      ? "You can still cancel your order."
      : (EXPLANATIONS[status] ?? ""),
    status: stateOf(piece),
    shipmentDelayedMsg: isLate(bought, status) ? "It's taking a little longer than planned." : "",
    cancel_status: canCancel(order) ? 1 : 0,
    cancelFailed: status === "Cancellation Failed",
    refundTypeFlag: piece.isPaidTooLate ? 2 : 0,
    ...(status === "Delivery Failed" && { ndrNprDisplayMessage: "Nobody was at home." }),
    ...(status === "Refunded" &&
      piece.pickup?.refundType !== "credits" && { refundUtrNumber: `UTR${id}` }),
    ...(status === "Refund Initiated" && { refundExpectedDate: date(piece.since + 7 * DAY) }),

    expectedDeliveryDate: arrival,
    ...shipmentFields(piece, status, server),
    // Of what hasn't come yet, or comes in exchange, the app reads the promised day here.
    ...((replacement || !piece.deliveredOn) && { deliveredDate: arrival }),

    isReturnable: isReturnable(piece) ? 1 : 0,
    exchangeenabled: canComeBack(piece) && !replaces ? 1 : 0,
    exchangeCreated: replaces || pickup?.kind === "exchange" ? 1 : 0,
    reviewid: review?.id ?? 0,
    reviewrating: review?.rating ?? 0,
  };
}

/** A piece as every answer about orders tells it. `server` is where pictures and tracking pages lie. */
export function lineOf(bought: Bought, server: string) {
  const { replaces } = bought.piece;
  // The parent is told by ownLine, not lineOf, so the nesting ends after one level.
  const parent = replaces && boughtBy(bought.customer).find(({ piece }) => piece.id === replaces);
  return {
    ...ownLine(bought, server),
    exchangeparentorderinfo: parent ? ownLine(parent, server) : {},
  };
}

const UNDER_WAY = ["Item Dispatched", "In-Transit", "Reached Destination Hub", "Out For Delivery"];

/**
 * Goes by the stored status of single pieces, so one order can appear several times here.
 */
export const arrivingAt = (customer: Customer) =>
  boughtBy(customer).filter(({ piece }) => UNDER_WAY.includes(piece.status));

/** How many orders still have something to bring. */
export const activeOrdersOf = ({ orders }: Customer) =>
  orders.filter(
    ({ payment, pieces }) =>
      payment.state === "paid" && pieces.some(({ status }) => STATUSES[status]?.[0] === "Open"),
  ).length;
