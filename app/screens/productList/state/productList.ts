import {
  type Aggregations,
  type CategoryInfo,
  type FilterSettings,
  PAGE_SIZE,
  type PlpSearchRequest,
  type ProductPage,
} from "../../../api/productLists";
import type { SortOption } from "../../../config/plpConstants";
import type { ClickAndLabelMap, ProductHit } from "../../../utils/catalogue/product";
import { type FacetEntry, facetOf, readFacets } from "./facets";
import { type AppliedFilters, getFilterQueryString, NO_FILTERS, withNames } from "./filters";
import { getSorting } from "./sorting";

type Asked = "categoryId" | "categoryName" | "searchWord" | "pageName" | "storeId";

/** What a list asks the engine for. */
export type ListQuery = Pick<PlpSearchRequest, Asked> & {
  appliedFilters: AppliedFilters;
  /** The filters as they are sent; a link may ask for something else at first. */
  fp: string;
  /** Empty once the shopper has taken back the order that they chose. */
  sorting: string;
  /** What the shopper did last with the list; nothing while it is as it was opened. */
  changed?: "filters" | "order";
};

/** What a screen or a link asks for when it opens a list. */
export type ListOrigin = Omit<ListQuery, "sorting"> & {
  sort: SortOption;
  /** The category, when one is listed; the products needn't wait for it. */
  category?: CategoryInfo | Promise<CategoryInfo | undefined>;
};

/** Why there is no list: the answer didn't come, or there is nothing that could be listed. */
export type Unlisted = "failed" | "nothing";

export type ListState = {
  status: "idle" | "loading" | "ready" | "failed";
  category: CategoryInfo;
  /** With this all pages of the products on show are asked for. */
  query: ListQuery;
  /** What is ticked; it goes out when it is applied. */
  filters: AppliedFilters;
  sort?: SortOption;
  productList: readonly ProductHit[];
  productsClickAndLabelData: ClickAndLabelMap;
  /** All products of the list, with those that aren't loaded. */
  numFound: number;
  /** The next page. One that failed is asked for again only by the shopper. */
  paging: "idle" | "loading" | "failed";
  /** The values that the products have. The chips offer some, whatever the facets' settings say. */
  aggregations: Aggregations;
  /** Of the quick filters: "Select All" was pressed, and how many facets they applied last. */
  isSelectAll: boolean;
  prevFilterLen: number;
  /** What the list can be filtered by. */
  displayNames: readonly FacetEntry[];
  /** How they are offered is asked for beside the products. */
  settings: "loading" | "ready" | "failed";
  /** Where the engine leads who searches for this word. */
  directLink?: string;
};

export type ListSource = {
  /** Null when no products came. */
  loadPage: (query: ListQuery, offset: number) => Promise<ProductPage | null | undefined>;
  /** How the facets are offered. */
  loadSettings?: (query: ListQuery) => Promise<FilterSettings | null | undefined>;
};

const NOTHING = {
  productList: [],
  productsClickAndLabelData: {},
  numFound: 0,
  paging: "idle" as const,
  directLink: undefined,
};

const EMPTY: ListState = {
  ...NOTHING,
  status: "idle",
  category: {},
  query: { appliedFilters: NO_FILTERS, fp: "", sorting: "" },
  filters: NO_FILTERS,
  aggregations: {},
  isSelectAll: false,
  prevFilterLen: 0,
  displayNames: [],
  settings: "ready",
};

const readPage = ({ products = {} }: ProductPage) => ({
  productList: products.hits ?? [],
  productsClickAndLabelData: products.productsClickAndLabelData ?? {},
  numFound: products.total ?? 0,
});

/** The one state of a product list: what is ticked, what was asked for, and what came. */
export function createProductList({ loadPage, loadSettings }: ListSource) {
  let state = EMPTY;
  /** Counts the lists that were opened, and all first pages. Answers to former ones are dropped. */
  let opened = 0;
  let request = 0;
  let offset = 0;
  let retry = () => {};
  /** The order that the list was opened with. */
  let usual: SortOption | undefined;
  const listeners = new Set<() => void>();

  function set(changes: Partial<ListState>) {
    state = { ...state, ...changes };
    for (const listener of listeners) listener();
  }

  function begin(query = state.query) {
    offset = 0;
    set({ ...NOTHING, status: "loading", query });
    return ++request;
  }

  async function ask(query: ListQuery) {
    const mine = begin(query);
    retry = () => ask(query);
    const settings = loadSettings?.(query).catch(() => null);
    const page = await loadPage(query, 0);
    if (mine !== request) return;
    if (!page) return set({ status: "failed" });
    const found = readPage(page);
    const link = query.searchWord && !found.numFound && page.products?.links?.directlink?.[0]?.url;
    set({
      ...found,
      aggregations: page.aggregations ?? {},
      status: "ready",
      directLink: link || undefined,
    });
    if (settings) await offerFacets(settings);
  }

  async function offerFacets(asked: Promise<FilterSettings | null | undefined>) {
    const mine = request;
    set({ settings: "loading" });
    const settings = await asked;
    if (mine !== request) return;
    if (!settings) return set({ settings: "failed" });
    const displayNames = readFacets(state.aggregations, settings);
    const nameOf = (facet: string, key: string) =>
      facetOf(displayNames, facet)?.buckets.find((bucket) => bucket.key === key)?.name;
    set({ displayNames, filters: withNames(state.filters, nameOf), settings: "ready" });
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },

    /**
     * Begins another list, or the same for another place: the shopper's order stays. What it asks for may have to be
     * found out first.
     */
    async open(find: () => Promise<ListOrigin | Unlisted>) {
      state = { ...EMPTY, sort: state.sort };
      const mine = ++opened;
      begin();
      retry = () => this.open(find);
      const origin = await find();
      if (mine !== opened) return;
      if (origin === "failed") return set({ status: "failed" });
      if (origin === "nothing") return set({ status: "ready" });
      const { sort: asked, category, ...query } = origin;
      const name = (found: CategoryInfo = {}) => mine === opened && set({ category: found });
      if (category instanceof Promise) category.then(name);
      else name(category);
      const sort = asked === usual ? state.sort : asked;
      usual = asked;
      // The filters of a link may hold its order.
      const fp = sort === asked ? query.fp : getFilterQueryString(query.appliedFilters);
      set({ sort, filters: query.appliedFilters });
      await ask({ ...query, fp, sorting: sort ? getSorting(sort) : "" });
    },

    /** Ticks filters without asking for them yet. */
    choose: (filters: AppliedFilters) => set({ filters }),

    setQuickFilters: (changes: Partial<Pick<ListState, "isSelectAll" | "prevFilterLen">>) =>
      set(changes),

    /** Asks for the products that these filters leave. */
    async apply(filters = state.filters) {
      set({ filters });
      const sorting = state.sort ? getSorting(state.sort) : "";
      const fp = getFilterQueryString(filters);
      await ask({ ...state.query, appliedFilters: filters, fp, sorting, changed: "filters" });
    },

    /** Without an order the list stays as it is until it is asked for again. */
    async sortBy(sort?: SortOption) {
      set({ sort });
      if (!sort) return;
      const fp = getFilterQueryString(state.query.appliedFilters);
      await ask({ ...state.query, fp, sorting: getSorting(sort), changed: "order" });
    },

    retry: () => retry(),

    /** Asks once more how the facets are offered, if that failed. */
    async retrySettings() {
      if (state.settings === "failed" && loadSettings) await offerFacets(loadSettings(state.query));
    },

    /** Adds the next page. */
    async more() {
      const { status, query, paging, numFound } = state;
      const next = offset + PAGE_SIZE;
      if (paging === "loading" || status !== "ready" || numFound <= next) return;
      const mine = request;
      set({ paging: "loading" });
      const page = await loadPage(query, next);
      if (mine !== request) return;
      if (!page) return set({ paging: "failed" });
      offset = next;
      const found = readPage(page);
      const productList = [...state.productList, ...found.productList];
      const count = productList.length;
      set({
        productList,
        productsClickAndLabelData: {
          ...state.productsClickAndLabelData,
          ...found.productsClickAndLabelData,
        },
        // A page without products ends the list: it was counted before they sold out.
        numFound: found.productList.length > 0 ? Math.max(found.numFound, count) : count,
        paging: "idle",
      });
    },
  };
}

export type ProductList = ReturnType<typeof createProductList>;
