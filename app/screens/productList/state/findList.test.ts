/*
 * Opens product lists against a simulated back end, then checks the request that reached the
 * engine and the state the list ended in. A route's params pass through findList into the list,
 * and from there through a source into the request body, so a wrong step anywhere on that path
 * shows in the body. Where a test needs a special category page or a lost connection, it replaces
 * the answer of one address. The find mode runs through the same list with its own source, while
 * the category clauses are checked directly.
 */
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { SORT } from "../../../config/plpConstants";
import { setSelectedApp } from "../../../store/brand/brandSlice";
import { fromPrefill, NO_FILTERS } from "./filters";
import { findList, type PlpRouteParams } from "./findList";
import { findModeSource } from "./findMode";
import { engineSource } from "./listSource";
import { createProductList } from "./productList";
import { getCategoryClause } from "./searchSyntax";

async function start() {
  const app = await startWithBackEnd();
  const { dispatch } = app.store;
  const list = createProductList(engineSource(dispatch, "test"));
  return {
    ...app,
    list,
    // The list gets a function and not a finished result, because a retry after a failed lookup
    // has to run findList again.
    open: (params: PlpRouteParams, storeId?: string) =>
      list.open(() => dispatch(findList(params, storeId))),
    // Gives the body of the latest product request, or undefined if none was sent, so it must be
    // read after the open has been awaited.
    asked: () => app.sent.filter(({ path }) => path === "/engine/fetchProducts").at(-1)?.body,
  };
}

// Each row names just the fields that matter to it. An order without filters also travels in `fp`
// as a quick sort, whereas in the second row the filters take that place. The page name "clp"
// reaches the engine as "allproducts", and a missing category id becomes -1 in the source.
test.each<[string, PlpRouteParams, object]>([
  [
    "a category's link, with an order",
    { pageName: "plp_clp", pathname: "men-shirts", urlParams: { orderby: "price" } },
    {
      categoryId: 10220,
      categoryName: "men-shirts",
      sorting: "price:asc",
      fp: "&sort=product_effectiveprice_cents asc",
    },
  ],
  [
    "a link with filters",
    {
      pageName: "plp_clp",
      pathname: "men-shirts",
      prefillItems: [{ label: "Sizes", value: "40" }],
    },
    { fp: "Sizes_fq:40", sorting: "popular:asc" },
  ],
  [
    "a search",
    { searchProduct: "blue-formal_shirt" },
    { searchWord: "blue formal shirt", categoryId: -1, pageName: "" },
  ],
  [
    "everything, as old links ask for it",
    { searchProduct: "", pageName: "clp" },
    { categoryId: -1, pageName: "allproducts", searchWord: "" },
  ],
  ["a category", { category: { categoryid: 10220 } }, { categoryId: 10220, storeId: 0, rfm: 0 }],
])("%s is asked for", async (_, params, body) => {
  const { open, asked, list } = await start();
  await open(params);
  expect(asked()).toMatchObject({ offset: 0, pageNo: 1, limit: 32, brand: "Brenvik", ...body });
  expect(list.getState()).toMatchObject({ status: "ready" });
  expect(list.getState().productList.length).toBeGreaterThan(0);
});

// The second open brings filters of its own, which push aside both the filters and the order of
// the category's page: "price:desc" falls back to "popular:asc". The third page is a search
// without a category id, so the id becomes -1.
test("a category's own page says how it is listed, and a store what of it", async () => {
  const { answer, open, asked } = await start();
  const realURL =
    "https://shop.example/c/x?fp[]=Sizes__fq:M|Fit__fq:Slim&orderby=price&orderway=desc";
  answer("/engine/getCategoryInfo", () => ({ success: true, results: { categoryId: 7, realURL } }));
  await open({ pageName: "plp_clp", pathname: "x" }, "1234");
  expect(asked()).toMatchObject({
    fp: "Sizes_fq:M|Fit_fq:Slim",
    sorting: "price:desc",
    rfm: "StoreIds:1234",
  });
  const prefillItems = [{ label: "Sizes", value: "L" }];
  await open({ pageName: "plp_clp", pathname: "x", prefillItems });
  expect(asked()).toMatchObject({ fp: "Sizes_fq:L", sorting: "popular:asc" });
  const search = "https://shop.example/c/search?search_query=blue-shirt";
  answer("/engine/getCategoryInfo", () => ({ success: true, results: { realURL: search } }));
  await open({ pageName: "plp_clp", pathname: "x" });
  expect(asked()).toMatchObject({ searchWord: "blue shirt", categoryId: -1 });
});

// An unsuccessful lookup ends as an empty but ready list; a lookup without an answer ends as
// "failed".
test("an unknown category has no products, and one that can't be asked for offers a retry", async () => {
  const { answer, passOn, open, list } = await start();
  await open({ pageName: "plp_clp", pathname: "hats" });
  expect(list.getState()).toMatchObject({ status: "ready", numFound: 0 });

  answer("/engine/getCategoryInfo", noConnection);
  await open({ pageName: "plp_clp", pathname: "men-shirts" });
  expect(list.getState().status).toBe("failed");
  // The category lookup has to work again before the retry, since the retry repeats it before any
  // products are asked for.
  passOn();
  // Without the facets' settings there are products still, only no filters.
  answer("/engine/getFilters", noConnection);
  await list.retry();
  expect(list.getState()).toMatchObject({ status: "ready", numFound: 2000, displayNames: [] });
});

// While `fp` is empty the source sends the opening form of the request, and "just-arrived" in the
// link picks the new arrivals page. Once a filter is applied, `fp` is filled and the query string
// takes over.
test("the find mode asks in the engine's own syntax, and reads its answers", async () => {
  const { answer, asked, store } = await start();
  const list = createProductList(findModeSource(store.dispatch, "test", "/shop/just-arrived"));
  await list.open(async () => ({
    categoryId: 7,
    storeId: "1234",
    appliedFilters: NO_FILTERS,
    fp: "",
    sort: SORT.popular,
  }));
  expect(asked()).toMatchObject({ searchPage: "search_page.find_newarrivals_app" });

  // Here the products come as `docs` and `numFound` under the place's name; the reader has to turn
  // them into hits and a total.
  const find_newarrivals_app = { docs: [{ _id: 1, _source: {} }], numFound: 1 };
  answer("/engine/fetchProducts", () => ({ success: true, results: { find_newarrivals_app } }));
  await list.apply(fromPrefill([{ label: "Sizes", value: "M" }]));
  // The pattern is anchored at both ends, so the store's filter must come last, after the chosen
  // sizes and the category's clause.
  expect(asked()?.queryStr).toMatch(/^spellcheck=hits&facet=.*Sizes_fq:M.*&filter=StoreIds:1234$/);
  expect(list.getState()).toMatchObject({ productList: [{ _id: 1 }], numFound: 1 });
});

test.each<[string, number, string]>([
  ["bn", 10220, "&filter={!tag=product_category_external_id}product_category_external_id:10220"],
  ["bn", 464, "&filter={!tag=DiscountAmount}DiscountAmount:[1 TO *]"],
  [
    "nq",
    460,
    "&filter=product_release_date:[1762300800000%20TO%20NOW%2FDAY%2B1DAY]&filter=DiscountAmount:0",
  ],
  ["znr", 2799, "&filter=product_release_date:[1762300800000%20TO%20NOW%2FDAY%2B1DAY]"],
])("in %s the category %i is found by its rule", async (brand, id, clause) => {
  // The clause is asked for by id alone and takes the brand from the store, so the store must
  // exist and have its brand set first.
  const { store } = await start();
  store.dispatch(setSelectedApp({ data: brand }));
  // The lower bound 1762300800000 lies exactly 60 days before this mocked time once its 123
  // milliseconds are cut off.
  jest.spyOn(Date, "now").mockReturnValue(Date.parse("2026-01-04T00:00:00.123Z"));
  expect(getCategoryClause(id)).toBe(clause);
  jest.restoreAllMocks();
});
