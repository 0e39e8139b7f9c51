import {
  type CategoryInfo,
  type FilterSettings,
  PAGE_SIZE,
  type ProductPage,
} from "../../api/productLists";
import type { ClickAndLabelMap, ProductHit } from "../../utils/product";
import { type Facet, facetOf, readFacets } from "./facets";
import { type AppliedFilters, getFilterQueryString, NO_FILTERS, withNames } from "./filters";
import { getSorting, type SortOption } from "./sorting";

/** What a screen or a link asks for when it opens a list. */
export type ListOrigin = Omit<ListQuery, "sorting"> & {
  sort: SortOption;
  /** The category, when one is listed; the products needn't wait for it. */
  category?: CategoryInfo | Promise<CategoryInfo | undefined>;
};

/** What a list asks the engine for. */
export type ListQuery = {
  categoryId?: number | string;
  categoryName?: string;
  searchWord?: string;
  pageName?: string;
  /** The store that express orders come from. */
  storeId?: number | string;
  filters: AppliedFilters;
  /** The filters as they are sent; a link may ask for something else at first. */
  fp: string;
  /** Empty once the shopper has given up a choice. */
  sorting: string;
};

export type ListState = {
  status: "idle" | "loading" | "ready" | "failed";
  category: CategoryInfo;
  /** With this all pages of the products on show are asked for. */
  query: ListQuery;
  /** What is ticked; it goes out when it is applied. */
  filters: AppliedFilters;
  sort?: SortOption;
  hits: readonly ProductHit[];
  labels: ClickAndLabelMap;
  total: number;
  isPaging: boolean;
  facets: readonly Facet[];
  /** Where the engine leads who searches for this word. */
  directLink?: string;
};

export type ListSource = {
  /** Null when no products came. */
  loadPage: (query: ListQuery, offset: number) => Promise<ProductPage | null | undefined>;
  /** How the facets are offered. */
  loadSettings?: (query: ListQuery) => Promise<FilterSettings | null | undefined>;
};

const EMPTY: ListState = {
  status: "idle",
  category: {},
  query: { filters: NO_FILTERS, fp: "", sorting: "" },
  filters: NO_FILTERS,
  hits: [],
  labels: {},
  total: 0,
  isPaging: false,
  facets: [],
};

const NOTHING = { hits: [], labels: {}, total: 0, isPaging: false, directLink: undefined };

const readPage = ({ products = {} }: ProductPage) => ({
  hits: products.hits ?? [],
  labels: products.productsClickAndLabelData ?? {},
  total: products.total ?? 0,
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
    const settled = loadSettings?.(query).catch(() => null);
    const page = await loadPage(query, 0);
    if (mine !== request) return;
    if (!page) return set({ status: "failed" });
    const found = readPage(page);
    const link = query.searchWord && !found.total && page.products?.links?.directlink?.[0]?.url;
    set({ ...found, status: "ready", directLink: link || undefined });

    const settings = await settled;
    if (mine !== request || !settings) return;
    const facets = readFacets(page.aggregations, settings);
    const filters = withNames(
      state.filters,
      (facet, key) => facetOf(facets, facet)?.buckets.find((bucket) => bucket.key === key)?.name,
    );
    set({ facets, filters });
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
     * found out first: null when that failed, nothing when there is nothing to list.
     */
    async open(find: () => Promise<ListOrigin | null | undefined>) {
      state = { ...EMPTY, sort: state.sort };
      const mine = ++opened;
      begin();
      retry = () => this.open(find);
      const origin = await find();
      if (mine !== opened) return;
      if (!origin) return set({ status: origin === null ? "failed" : "ready" });
      const { sort: asked, category, ...query } = origin;
      Promise.resolve(category).then((found = {}) => {
        if (mine === opened) set({ category: found });
      });
      const sort = asked === usual ? state.sort : asked;
      usual = asked;
      // The filters of a link may hold its order.
      const fp = sort === asked ? query.fp : getFilterQueryString(query.filters);
      set({ sort, filters: query.filters });
      await ask({ ...query, fp, sorting: sort ? getSorting(sort) : "" });
    },

    /** Ticks filters without asking for them yet. */
    choose: (filters: AppliedFilters) => set({ filters }),

    /** Asks for the products that these filters leave. */
    async apply(filters = state.filters) {
      set({ filters });
      const sorting = state.sort ? getSorting(state.sort) : "";
      await ask({ ...state.query, filters, fp: getFilterQueryString(filters), sorting });
    },

    /** Without an order the list stays as it is until it is asked for again. */
    async sortBy(sort?: SortOption) {
      set({ sort });
      if (!sort) return;
      const { filters } = state.query;
      const fp = getFilterQueryString(filters);
      await ask({ ...state.query, fp, sorting: getSorting(sort) });
    },

    retry: () => retry(),

    /** Adds the next page. One that fails is asked for again the next time. */
    async more() {
      const { status, query, isPaging, total } = state;
      const next = offset + PAGE_SIZE;
      if (isPaging || status !== "ready" || total <= next) return;
      const mine = request;
      set({ isPaging: true });
      const page = await loadPage(query, next);
      if (mine !== request) return;
      if (!page) return set({ isPaging: false });
      offset = next;
      const found = readPage(page);
      const all = [...state.hits, ...found.hits];
      // A page without products ends the list: it was counted before they sold out.
      const count = found.hits.length > 0 ? Math.max(found.total, all.length) : all.length;
      const labels = { ...state.labels, ...found.labels };
      set({ hits: all, total: count, labels, isPaging: false });
    },
  };
}

export type ProductList = ReturnType<typeof createProductList>;
