import type { SavedAddress } from "../../app/screens/location/state/addressSlice";
import { catalogue } from "../catalogue/catalogue";
import { sellingPrice } from "../catalogue/record";
import type { BagLine } from "../state";

export const DISCOUNT_KINDS = ["coupons", "loyalty", "credits", "egv"] as const;
type DiscountKind = (typeof DISCOUNT_KINDS)[number];

/** Rupees off the order: off one size, off one shop's rows, or, with neither named, off all. */
export type Discount = { kind: DiscountKind; amount: number; shopId?: number; sizeId?: number };

/** "unpaid": nobody has tried to pay, and the shopper doesn't see the order. */
type PaymentState = "unpaid" | "pending" | "failed" | "paid";

/** A piece on its way back: sent by the shopper, or by a courier who couldn't deliver it ("rto"). */
export type Pickup = {
  id: number;
  kind: "return" | "exchange" | "rto";
  refundType: "originalMode" | "credits";
};

/** One piece of a row. Its amounts are in paise. */
export type Piece = {
  id: number;
  row: BagLine;
  shopId: number;
  mrp: number;
  price: number;
  /** Its part of the order's discounts. */
  shares: Record<DiscountKind, number>;
  /** Where it is once the order is paid, and since when. */
  status: string;
  since: number;
  /** 0 until it is dispatched. */
  shipment: number;
  deliveredOn?: number;
  pickup?: Pickup;
  /** The piece for which it was sent in exchange. */
  replaces?: number;
  /** Its credits and points were given back. */
  isRefunded?: boolean;
  /** We cancelled it ourselves. */
  isSoldOut?: boolean;
  /** The money came when the order had lapsed. */
  isPaidTooLate?: boolean;
};

export type Order = {
  id: number;
  cartId: number;
  buyNow: boolean;
  placedOn: number;
  rows: BagLine[];
  discounts: Discount[];
  pieces: Piece[];
  /** Rupees to pay after all discounts. */
  payable: number;
  address?: SavedAddress;
  /** `mode` is for the shopper to read: "UPI", "Card", "Net Banking". */
  payment: { state: PaymentState; mode: string };
};

export type OrderContent = Pick<Order, "rows" | "discounts" | "address">;

export const orderNumber = ({ id }: Pick<Order, "id">) => `MQ${id}`;

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What was paid for the piece with money. */
export const netOf = ({ price, shares }: Piece) => price - sum(Object.values(shares));

function piecesOf(row: BagLine): Omit<Piece, "id" | "since">[] {
  const product = catalogue.byId(row.productId);
  if (!product) return [];
  return Array.from({ length: row.quantity }, () => ({
    row: { ...row, quantity: 1 },
    shopId: product.shopId,
    mrp: product.price * 100,
    price: sellingPrice(product) * 100,
    shares: { coupons: 0, loyalty: 0, credits: 0, egv: 0 },
    status: "Order Processing",
    shipment: 0,
  }));
}

/** Splits a discount by what each piece still costs, so that none falls below 0 and no paisa is lost. */
function shareOut({ kind, amount, shopId, sizeId }: Discount, all: Piece[]) {
  const named = all.filter(
    (piece) => (!shopId || piece.shopId === shopId) && (!sizeId || piece.row.sizeId === sizeId),
  );
  let left = Math.round(amount * 100);
  // What the named pieces can't take goes to the others.
  for (const pieces of [named, all]) {
    let costs = sum(pieces.map(netOf));
    for (const piece of pieces) {
      const net = netOf(piece);
      const share = costs && Math.min(net, Math.round((left * net) / costs));
      piece.shares[kind] += share;
      left -= share;
      costs -= net;
    }
  }
}

/** Fixes rows, amounts and address in the order, at today's prices. May be repeated until it is paid. */
export function fillOrder(order: Order, { rows, discounts, address }: OrderContent) {
  const pieces = rows
    .flatMap(piecesOf)
    .map((piece, at) => ({ ...piece, id: order.id * 1000 + at + 1, since: order.placedOn }));
  for (const discount of discounts) shareOut(discount, pieces);
  return Object.assign(order, {
    rows: rows.map((row) => ({ ...row })),
    discounts,
    address: address && { ...address },
    pieces,
    payable: sum(pieces.map(netOf)) / 100,
  });
}

export const emptyOrder = (id: number, own?: Partial<Order>): Order => ({
  id,
  cartId: 0,
  buyNow: false,
  placedOn: Date.now(),
  rows: [],
  discounts: [],
  pieces: [],
  payable: 0,
  payment: { state: "unpaid", mode: "" },
  ...own,
});
