import { SORT, SORT_ORDER, type SortOption } from "../../../config/plpConstants";

/** The orders that a brand offers. */
export const getSortMenu = (brandKey = ""): readonly SortOption[] =>
  SORT_ORDER[brandKey] ?? Object.values(SORT);

/** How a list request names an order, such as "price:asc". */
export const getSorting = ({ esSort, orderWay }: SortOption) => `${esSort}:${orderWay}`;

/** The same in the engine's search syntax, which reports read too. */
export const getQuickSort = ({ algonomySort, orderWay }: SortOption) =>
  `&sort=${algonomySort} ${orderWay}`;

/** The order that a link of the web shop asks for. */
export function getDefaultSortValue(params?: { orderby?: string; orderway?: string } | null) {
  const { orderby = SORT.popular.esSort, orderway = SORT.popular.orderWay } = params ?? {};
  const isAsked = ({ esSort, orderWay }: SortOption) =>
    orderby.startsWith(esSort) && orderway.startsWith(orderWay);
  return Object.values(SORT).find(isAsked) ?? SORT.popular;
}
