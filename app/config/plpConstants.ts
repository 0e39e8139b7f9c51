import { AppConstants } from "./appConstants";

const DISCOVER_FACETS = [
  "Gender",
  "TrouserFront",
  "DiscountRange",
  "DefaultCategoryName",
  "Sizes",
  "Color",
]
  .map((facet) => `facet=${facet}`)
  .join("&");

/** What the product engine calls its facets, fields and orders, and the pieces of queries in its search syntax. */
export const PLP_CONSTANTS = {
  POPULAR_ASC: AppConstants.POPULAR_ASC,
  SORT_ASC: "asc",
  SORT_DESC: "desc",

  // Facets
  SIZE_AVAILABLE: "SizeAvailable",
  SIZE: "Sizes",
  /** The sizes that a chosen store has. */
  STORE_SIZE: "store_size",
  FIT: "Fit",
  CATEGORY: "Category",
  COLOR: "Color",
  /** The same facet: the keys of its values are hex codes. */
  COLOR_HEX: "Color",
  SEARCH: "Search",
  DISCOUNT: "Discount",
  DISCOUNT_RANGE: "DiscountRange",
  /** Set beside the discounts when there are any. */
  ALL_DISCOUNT_FLAG: "allDiscountFlag",
  DISCOUNT_ITEM: "Discounted Items",
  NON_DISCOUNT_ITEM: "Non-Discounted Items",
  NECK: "Neck",
  LENGTH: "Length",
  HOOD: "Hood",
  PATTERN: "Pattern",
  SUBBRAND: "Subbrand",
  SLEEVES: "Sleeves",
  COLLAR: "Collar",
  OCCASION: "Occasion",
  DEFAULT_GENDER: "Gender",
  /** Several facets at once, as the filters between the products choose them. */
  QUICK_FILTER: "quickFilter",

  // Fields of products
  DEFAULT_CATEGORY: "DefaultCategoryName",
  DISCOUNT_TYPE: "DiscountAmount",
  PRODUCT_EFFECTIVE_PRICE_CENTS: "product_effectiveprice_cents",
  FEATURE_FIT: "Feature_Fit",
  FEATURE_BRAND: "Feature_Subbrand",
  FEATURE_PATTERN: "Feature_Pattern",
  FEATURE_SLEEVES: "Feature_Sleeves",
  FEATURE_COLLAR: "Feature_Collar",
  FEATURE_NECK: "Feature_Neck",
  FEATURE_HOOD: "Feature_Hood",
  FEATURE_WASH: "Feature_Wash",
  SHOP_OCCASION: "Feature_Occasion",

  /** Stands between a facet and its value. */
  _FQ: "_fq",
  DEFAULT_PLP_QUERY: `spellcheck=hits&${DISCOVER_FACETS}`,
  DEFAULT_DISCOVER_QUERY: DISCOVER_FACETS,
  /** The category's id follows. */
  DEFAULT_CATEGORY_QUERY:
    "&filter={!tag=product_category_external_id}product_category_external_id:",
} as const;

/** The kinds of rows in a product list. */
export const DATA_TYPE = {
  HEADER: "header",
  FOOTER: "footer",
  PRODUCTS: "product",
  QUICK_FILTER: "quick_filter",
  PAGE_BREAKER: "page_breaker",
} as const;

/** A facet of the app's own: whether a product is reduced at all. */
export const DISCOUNT_FILTER = {
  name: "AllDiscount",
  displayName: "All Discount",
  show: 1,
  sequence: 0,
  priority: 1,
  quickFilter: 0,
  /** What links and filters call it. */
  key: "All_Discount",
};

const { SORT_ASC, SORT_DESC, DISCOUNT_TYPE, PRODUCT_EFFECTIVE_PRICE_CENTS } = PLP_CONSTANTS;

export type SortOption = {
  /** The engine's word for the field, and its search syntax's one. */
  esSort: string;
  algonomySort: string;
  displayName: string;
  orderWay: typeof SORT_ASC | typeof SORT_DESC;
};

/** The orders that a list can have, as the usual menu shows them. */
export const SORT = {
  popular: {
    esSort: "popular",
    algonomySort: "Popular",
    displayName: "Popular",
    orderWay: SORT_ASC,
  },
  product_release_date: {
    esSort: "position",
    algonomySort: "product_release_date",
    displayName: "New Arrivals",
    orderWay: SORT_DESC,
  },
  OrdersCount: {
    esSort: "mostsold",
    algonomySort: "OrdersCount",
    displayName: "Best Selling",
    orderWay: SORT_DESC,
  },
  product_effectiveprice_cents_asc: {
    esSort: "price",
    algonomySort: PRODUCT_EFFECTIVE_PRICE_CENTS,
    displayName: "Price - Low to High",
    orderWay: SORT_ASC,
  },
  product_effectiveprice_cents_desc: {
    esSort: "price",
    algonomySort: PRODUCT_EFFECTIVE_PRICE_CENTS,
    displayName: "Price - High to Low",
    orderWay: SORT_DESC,
  },
  Discount: {
    esSort: "discount",
    algonomySort: DISCOUNT_TYPE,
    displayName: "Discount",
    orderWay: SORT_DESC,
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
export const SORT_ORDER: Partial<Record<string, readonly SortOption[]>> = {
  bn: [popular, dearest, latest, discount, cheapest, bestSelling],
  dv: [popular, latest, bestSelling, cheapest, dearest, discount],
  nq: dearestFirst,
  gr: dearestFirst,
  tlm: pricesUp,
  klv: pricesUp,
  ql: pricesUp,
  znr: [popular, latest, discount, cheapest, dearest, bestSelling],
};
