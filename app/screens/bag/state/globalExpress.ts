import { isSameId } from "../../../utils/ids";
import { hasStore, isExpress, isFast } from "./bagGroups";
import type { CartItem, CartRecord } from "./cartRecords";

/** In which ways the rows are delivered. */
export const getCartDeliveryModes = (rows: readonly CartItem[] = []) => ({
  hasExpress: rows.some(isExpress),
  hasHyper: rows.some((row) => hasStore(row) && !isExpress(row)),
  hasStandard: rows.some((row) => !isFast(row)),
});

const daysOf = ({ timeline }: CartItem) => timeline?.estimated_delivery ?? null;

/** The days promised for the warehouse's rows. The server keeps to them at another address. */
export function getGlobalExpressPayload(carts: readonly CartRecord[] = []) {
  const rows = carts[0]?.products?.filter((row) => !hasStore(row));
  if (!rows) return null;
  const within = (days: number) =>
    rows
      .filter((row) => daysOf(row) === days)
      .map(({ id_cart_product }) => id_cart_product)
      .join();
  return {
    nextdayCartproductIds: within(0),
    samedayCartproductIds: within(1),
    twodayCartproductIds: within(2),
    standardCartproductIds: rows
      .filter((row) => ![0, 1, 2].some((days) => days === daysOf(row)))
      .map((row) => ({ id_cart_product: row.id_cart_product, days: daysOf(row) })),
  };
}

type Converted = Pick<CartItem, "id_product" | "id_product_attribute">;

/** Whether something in the bag will now take longer than promised. */
export const needToShowTimeLinePopUp = (
  converted: readonly Converted[] = [],
  carts: readonly CartRecord[] = [],
) =>
  !!carts[0]?.products?.some((row) =>
    converted.some(
      ({ id_product, id_product_attribute }) =>
        isSameId(id_product, row.id_product) &&
        isSameId(id_product_attribute, row.id_product_attribute),
    ),
  );
