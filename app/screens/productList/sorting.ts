export type SortOption = {
  /** The engine's word for the field, and its search syntax's one. */
  esSort: string;
  algonomySort: string;
  displayName: string;
  orderWay: "asc" | "desc";
};

/** In the order of the usual menu. */
export const SORT = {
  popular: {
    esSort: "popular",
    algonomySort: "Popular",
    displayName: "Popular",
    orderWay: "asc",
  },
  product_release_date: {
    esSort: "position",
    algonomySort: "product_release_date",
    displayName: "New Arrivals",
    orderWay: "desc",
  },
  OrdersCount: {
    esSort: "mostsold",
    algonomySort: "OrdersCount",
    displayName: "Best Selling",
    orderWay: "desc",
  },
  product_effectiveprice_cents_asc: {
    esSort: "price",
    algonomySort: "product_effectiveprice_cents",
    displayName: "Price - Low to High",
    orderWay: "asc",
  },
  product_effectiveprice_cents_desc: {
    esSort: "price",
    algonomySort: "product_effectiveprice_cents",
    displayName: "Price - High to Low",
    orderWay: "desc",
  },
  Discount: {
    esSort: "discount",
    algonomySort: "DiscountAmount",
    displayName: "Discount",
    orderWay: "desc",
  },
} satisfies Record<string, SortOption>;

const {
  popular,
  product_release_date: latest,
  OrdersCount: bestSelling,
  product_effectiveprice_cents_asc: cheapest,
  product_effectiveprice_cents_desc: dearest,
  Discount: discount,
} = SORT;

const pricesUp = [popular, latest, cheapest, dearest, bestSelling, discount];
const dearestFirst = [popular, latest, dearest, bestSelling, cheapest, discount];

/** The menus of brands that have their own. */
const SORT_ORDER: Partial<Record<string, readonly SortOption[]>> = {
  bn: [popular, dearest, latest, discount, cheapest, bestSelling],
  dv: [popular, latest, bestSelling, cheapest, dearest, discount],
  nq: dearestFirst,
  gr: dearestFirst,
  tlm: pricesUp,
  klv: pricesUp,
  ql: pricesUp,
  znr: [popular, latest, discount, cheapest, dearest, bestSelling],
};

export const getSortMenu = (brandKey = ""): readonly SortOption[] =>
  SORT_ORDER[brandKey] ?? Object.values(SORT);

/** How a list request names an order, such as "price:asc". */
export const getSorting = ({ esSort, orderWay }: SortOption) => `${esSort}:${orderWay}`;

/** The same in the engine's search syntax, which reports read too. */
export const getQuickSort = ({ algonomySort, orderWay }: SortOption) =>
  `&sort=${algonomySort} ${orderWay}`;

/** The order that a link of the web shop asks for. */
export const getDefaultSortValue = (params?: { orderby?: string; orderway?: string } | null) =>
  Object.values(SORT).find(
    ({ esSort, orderWay }) =>
      (params?.orderby ?? popular.esSort).startsWith(esSort) &&
      (params?.orderway ?? popular.orderWay).startsWith(orderWay),
  ) ?? popular;
