import { BrandConstants } from "../../app/config/brandConstants";
import { DAY } from "../../app/utils/text/times";
import { chargeOf } from "../checkout/charges";
import { stamp } from "../http/dates";
import type { Customer } from "../state";
import { type Order, orderNumber, type Piece } from "./order";
import { STATUSES } from "./statuses";

/** What a point is worth, in paise. */
const POINT = 50;
const YEAR = 365 * DAY;

/** Gives back credits and points, once. Money is the bank's to give back, unless the shopper chose credits. */
function refund(customer: Customer, order: Order, piece: Piece) {
  // Credits and points are taken only when the order is confirmed.
  if (piece.isRefunded || chargeOf(order)?.isConfirmed === false) return;
  piece.isRefunded = true;
  const { shares, shopId, price, pickup } = piece;
  const isAllCredits = pickup?.refundType === "credits";
  const credits = isAllCredits ? price - shares.coupons : shares.credits + shares.egv;
  if (credits > 0) {
    customer.credits.push({
      a_addeddate: stamp(Date.now()),
      a_orderid: order.id,
      a_points: credits / 100,
      a_shopid: shopId,
      a_type: "Credit",
    });
  }
  if (shares.loyalty > 0 && !isAllCredits) {
    customer.loyalty.unshift({
      event_date: stamp(Date.now()).slice(0, 10),
      shop_id: shopId,
      brand: BrandConstants.BRAND_NAME_MAPPING[shopId] ?? "",
      transection_type: "Refund",
      transaction_number: orderNumber(order),
      type: "Credit",
      point: Math.round(shares.loyalty / POINT),
      expiry_date: stamp(Date.now() + YEAR).slice(0, 10),
    });
  }
}

/** Each brand's pieces travel together. */
export const shipmentOf = (order: Order, { shopId }: Piece) => order.id * 100 + shopId;

export function moveTo(customer: Customer, order: Order, piece: Piece, status: string) {
  Object.assign(piece, { status, since: Date.now() });
  if (status === "Item Dispatched") piece.shipment = shipmentOf(order, piece);
  if (status === "Delivered") piece.deliveredOn = piece.since;
  if (["Cancelled", "Refund Initiated", "Exchange Failed"].includes(status)) {
    refund(customer, order, piece);
  }
}

function wayFrom(status: string): string[] {
  const next = STATUSES[status]?.[2];
  return next ? [next, ...wayFrom(next)] : [];
}

/** One step on, or all the way to the goal. A goal that lies off the usual way is reached at once. */
export function advance(customer: Customer, order: Order, piece: Piece, goal?: string) {
  const way = wayFrom(piece.status);
  const steps = goal ? way.slice(0, way.indexOf(goal) + 1) : way.slice(0, 1);
  for (const status of steps.length || !goal ? steps : [goal]) {
    moveTo(customer, order, piece, status);
  }
}
