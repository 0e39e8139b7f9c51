import { isSameId, toId } from "../../utils/ids";
import { isFast, shopOf } from "../../utils/product";
import type { CartItem } from "./cartRecords";

/** A product that the payment step found sold out. */
export type SoldOut = { product_id?: number | string; product_attribute?: number | string };

export const hasStore = ({ id_store }: CartItem) => toId(id_store) !== 0;

export const isExpress = ({ deliveryMode }: CartItem) => isFast(deliveryMode ?? {});

const stockOf = ({ availablesizes, size }: CartItem) =>
  toId(availablesizes?.find(({ Name }) => Name === size)?.Quantity);

const isAvailable = (row: CartItem) =>
  toId(row.outofstock) === 0 && stockOf(row) > 0 && (row.quantity ?? 0) <= stockOf(row);

/** It was sold out after the shopper had put it into the bag. */
const isBackInStock = ({ LastInStockOut = "", ProductCreateDate = "" }: CartItem) =>
  Date.parse(LastInStockOut) > Date.parse(ProductCreateDate);

type Groups = {
  unavailable: CartItem[];
  backInStock: CartItem[];
  standard: CartItem[];
  /** What a store or an express delivery brings, by the shop of the brand, in rising order. */
  express: Record<string, CartItem[]>;
};

/** Sorts the rows by when and how they can be had. */
export function groupRows(rows: readonly CartItem[], soldOut: readonly SoldOut[] = []): Groups {
  const groups: Groups = { unavailable: [], backInStock: [], standard: [], express: {} };
  for (const row of rows) {
    const isSoldOut = soldOut.some(
      ({ product_id, product_attribute }) =>
        isSameId(product_id, row.id_product) &&
        isSameId(product_attribute, row.id_product_attribute),
    );
    if (isSoldOut || !isAvailable(row)) groups.unavailable.push(row);
    else if (isBackInStock(row)) groups.backInStock.push(row);
    else if (!hasStore(row) && !isExpress(row)) groups.standard.push(row);
    else groups.express[shopOf(row)] = [...(groups.express[shopOf(row)] ?? []), row];
  }
  return groups;
}
