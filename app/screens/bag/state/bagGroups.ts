import { isFast as isFastMode, shopOf } from "../../../utils/catalogue/product";
import { isSameId, toId } from "../../../utils/ids";
import { toTime } from "../../../utils/text/times";
import type { CartItem } from "./cartRecords";

/** A product that the payment step found sold out. */
export type SoldOut = { product_id?: number | string; product_attribute?: number | string };

export const hasStore = ({ id_store }: CartItem) => toId(id_store) !== 0;

export const isExpress = ({ deliveryMode }: CartItem) => isFastMode(deliveryMode ?? {});

/** A store or an express delivery brings it, not the warehouse. */
export const isFast = (row: CartItem) => hasStore(row) || isExpress(row);

const stockOf = ({ availablesizes, size }: CartItem) =>
  toId(availablesizes?.find(({ Name }) => Name === size)?.Quantity);

const isAvailable = (row: CartItem) =>
  toId(row.outofstock) === 0 && stockOf(row) > 0 && (row.quantity ?? 0) <= stockOf(row);

const checkInventoryOOS = (row: CartItem, outOfStockProducts: readonly SoldOut[]) =>
  outOfStockProducts.some(
    ({ product_id, product_attribute }) =>
      isSameId(product_id, row.id_product) && isSameId(product_attribute, row.id_product_attribute),
  );

/** It was sold out after the shopper had put it into the bag. */
const isBackInStock = ({ LastInStockOut, ProductCreateDate }: CartItem) =>
  toTime(LastInStockOut) > toTime(ProductCreateDate);

export const piecesOf = (rows: readonly CartItem[]) =>
  rows.reduce((count, { quantity = 0 }) => count + quantity, 0);

/** The rows that the sum is for. */
export const boughtRows = ({ standardRows, expressGroups }: Groups) => [
  ...standardRows,
  ...Object.values(expressGroups).flat(),
];

type Groups = {
  unavailableRows: CartItem[];
  backInStockRows: CartItem[];
  standardRows: CartItem[];
  /** By the shop of the brand, in rising order. */
  expressGroups: Record<string, CartItem[]>;
};

/** Sorts the rows by when and how they can be had. */
export function groupRows(
  rows: readonly CartItem[],
  outOfStockProducts: readonly SoldOut[] = [],
): Groups {
  const groups: Groups = {
    unavailableRows: [],
    backInStockRows: [],
    standardRows: [],
    expressGroups: {},
  };
  for (const row of rows) {
    if (checkInventoryOOS(row, outOfStockProducts) || !isAvailable(row)) {
      groups.unavailableRows.push(row);
    } else if (isBackInStock(row)) groups.backInStockRows.push(row);
    else if (!isFast(row)) groups.standardRows.push(row);
    else groups.expressGroups[shopOf(row)] = [...(groups.expressGroups[shopOf(row)] ?? []), row];
  }
  return groups;
}
