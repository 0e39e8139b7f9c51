import { allCustomers, type Customer } from "../state";
import { emptyOrder, fillOrder, type Order, type OrderContent, orderNumber } from "./order";

/** A guest's look-up takes no order number of fewer than seven digits. */
const FIRST_ID = 1_070_001;

const allOrders = () => allCustomers().flatMap(({ orders }) => orders);

/**
 * Keeps a new, unpaid order. Its content may follow by `fillOrder`; the shopper sees it as soon as
 * `payment.state` is anything else.
 */
export function keepOrder(
  customer: Customer,
  { cartId, buyNow, ...content }: Pick<Order, "cartId" | "buyNow"> & Partial<OrderContent>,
): Order {
  const id = Math.max(FIRST_ID - 1, ...allOrders().map((order) => order.id)) + 1;
  const order = fillOrder(emptyOrder(id, { cartId, buyNow }), {
    rows: [],
    discounts: [],
    ...content,
  });
  customer.orders.unshift(order);
  return order;
}

/** Whether the order has this id, or this number. */
export const isOrder = (key: unknown) => (order: Order) =>
  [String(order.id), orderNumber(order)].includes(String(key).trim().toUpperCase());

/** One of the customer's own orders. */
export const orderOf = ({ orders }: Customer, key: unknown) => orders.find(isOrder(key));

/** Anybody's order, for those who ask without a session: the bank and the courier. */
export function findOrder(matches: (order: Order) => boolean) {
  for (const customer of allCustomers()) {
    const order = customer.orders.find(matches);
    if (order) return { customer, order };
  }
}
