/*
 * Checks the state of a product list together with the helpers that feed it: filters from links,
 * orders, sizes, facets and rows. The list runs on a hand-made source whose page requests stay
 * open until a test answers them, so answers can come late, fail or arrive out of order. Tests
 * drive the list through its methods, then compare its state and the recorded queries. Waiting for
 * pending promises between the steps is essential, as the list moves on asynchronously.
 */
import type { ProductPage } from "../../../api/productLists";
import { SORT } from "../../../config/plpConstants";
import { prefillFiltersFromUrl } from "../../../navigation/prefill";
import { sortFilterDataSize, sortFilterSize } from "../../../utils/catalogue/facets";
import { buildDataList } from "../list/rows";
import { readFacets } from "./facets";
import { fromPrefill, getFilterQueryString, NO_FILTERS, toggled, withoutValue } from "./filters";
import { createProductList, type ListQuery } from "./productList";
import { getDefaultSortValue, getSorting } from "./sorting";

/**
 * The sequences differ from the order of the entries, and Hood is hidden, so sorting and hiding
 * both show in the results.
 */
const SETTINGS = {
  colorsData: [{ hex_code: "#000000", name: "Black" }],
  filtersData: [
    { name: "Sizes", show: 1, sequence: 2 },
    { name: "Color", show: 1, sequence: 1 },
    { name: "Hood", show: 0, sequence: 3 },
    { name: "Fit", show: 1, sequence: 4 },
  ],
};
/**
 * The facet's name is nested twice because that is how bucketsIn looks the values up.
 */
const buckets = (facet: string, ...keys: string[]) => ({
  [facet]: { [facet]: { buckets: keys.map((key) => ({ key, doc_count: 3 })) } },
});

/** An engine of `total` products that answers each call when the test says so. */
function start(total = 100) {
  const calls: { query: ListQuery; offset: number; answer: (page?: ProductPage | null) => void }[] =
    [];
  const list = createProductList({
    loadPage: (query, offset) =>
      new Promise((resolve) => {
        // With 70 products the offsets 0, 32 and 64 give 32, 32 and 6 hits; an offset past the end
        // gives none instead of a negative length.
        const count = Math.max(Math.min(32, total - offset), 0);
        const hits = Array.from({ length: count }, (_, i) => ({ _id: offset + i }));
        // The click data is keyed by the offset, which lets a test see that the data of several
        // pages is merged.
        const page = {
          products: { hits, total, productsClickAndLabelData: { [offset]: {} } },
          aggregations: { ...buckets("Sizes", "M", "L"), ...buckets("Color", "#000000", "#fff") },
        };
        // The default page stands in for undefined alone. An explicit null gets through and plays
        // a failed request.
        calls.push({ query, offset, answer: (other = page) => resolve(other) });
      }),
    loadSettings: async () => [{ colorsData: SETTINGS.colorsData }, SETTINGS],
  });
  // A timer fires after the promise callbacks that are already queued, so the list has caught up
  // by then.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  const last = () => calls.at(-1) ?? fail("nothing was asked");
  return {
    list,
    calls,
    last,
    settled,
    // The first wait lets the list find its origin and ask for the page; without it there might be
    // no call to answer. The second lets the list take the answer in.
    async answered(page?: ProductPage | null) {
      await settled();
      last().answer(page);
      await settled();
    },
    // Builds the origin much as findList does, but without a lookup or a quick sort, so `fp` is
    // empty when the link has no filters.
    open: (link = "", word = "") =>
      list.open(async () => {
        const appliedFilters = fromPrefill(prefillFiltersFromUrl(link));
        const fp = getFilterQueryString(appliedFilters);
        return { searchWord: word, appliedFilters, fp, sort: SORT.popular };
      }),
  };
}
/**
 * Returns never, so `last` keeps the type of a call without undefined.
 */
const fail = (message: string): never => {
  throw new Error(message);
};

// Values of one facet are gathered even if another stands between them: Sizes M, Color, Sizes L
// becomes M, L, then the colour. Entries with a single underscore, without content or without a
// value are dropped. A facet named __proto__ must survive as an ordinary name, which works because
// the filter records inherit nothing.
test.each([
  ["?fp[]=Sizes__fq:M|All_Discount__fq:0-*", "Sizes_fq:M|All_Discount_fq:0-*"],
  ["?fp%5B%5D=Price__fq:499%20TO%201500", "Price_fq:499 TO 1500"],
  ["?sale&fp[]=Sizes__fq:M|Color__fq:%23fff|Sizes__fq:L", "Sizes_fq:M|Sizes_fq:L|Color_fq:#fff"],
  ["?fp[]=Sizes_fq:M||Fit__fq:|Fit__fq:Slim", "Fit_fq:Slim"],
  ["?fp[]=__proto____fq:a|constructor__fq:b", "__proto___fq:a|constructor_fq:b"],
  ["?fp=Sizes__fq:M", ""],
])("the filters of %s are sent as %s", (link, sent) => {
  const filters = fromPrefill(prefillFiltersFromUrl(`https://shop.example/c/shirts${link}`));
  expect(getFilterQueryString(filters)).toBe(sent);
});

// A missing direction counts as ascending, and a missing order as the popular one.
test.each([
  [{ orderby: "price", orderway: "desc" }, "price:desc"],
  [{ orderby: "price" }, "price:asc"],
  [{ orderby: "position", orderway: "asc" }, "popular:asc"],
  [undefined, "popular:asc"],
])("a link's order %p is sent as %s", (params, sent) => {
  expect(getSorting(getDefaultSortValue(params))).toBe(sent);
});

// Buckets carry the size as `key` and options as `value`, yet both functions must give the same
// order. The empty size is dropped, so five sizes become four.
test.each([
  ["gr", ["L", "XS", "", "M", "3XL"], ["3XL", "XS", "M", "L"]], // a size that isn't known comes first
  ["klv", ["S", "0.5K", "XS/16", "One Size"], ["One Size", "S", "XS/16", "0.5K"]],
])("in %s the sizes %p are offered as %p", (brandKey, sizes, sorted) => {
  const buckets = sizes.map((key) => ({ key }));
  expect(sortFilterSize(buckets, brandKey).map(({ key }) => key)).toEqual(sorted);
  const options = sizes.map((value) => ({ value }));
  expect(sortFilterDataSize(options, brandKey).map(({ value }) => value)).toEqual(sorted);
});

// Each facet that is absent from the result fails for another reason: Hood is hidden, Fit has no
// buckets, and Unknown isn't in the settings. The discount flag brings in AllDiscount, which comes
// ahead of sequence 1. The colour #fff has no name in the settings and goes.
test("facets are offered with their names, in their order, and only with values", () => {
  const aggregations = {
    ...buckets("Sizes", "M"),
    ...buckets("Color", "#fff", "#000000"),
    ...buckets("Hood", "Yes"),
    ...buckets("Fit"),
    ...buckets("Unknown", "x"),
    Discount: { Discount: { allDiscountFlag: true } },
  };
  const facets = readFacets(aggregations, [{ colorsData: SETTINGS.colorsData }, SETTINGS]);
  expect(facets.map(({ name }) => name)).toEqual(["AllDiscount", "Color", "Sizes"]);
  expect(facets[1]?.buckets).toEqual([{ key: "#000000", doc_count: 3, name: "Black" }]);
});

// Ticking a value or clearing the order asks for nothing by itself, and further pages keep the
// query of the first. Two calls of `more` in a row lead to one request, and a failed page leaves
// the 32 products before it in place.
test("all pages are asked for as the first was, and a failed one again", async () => {
  const { list, calls, last, answered, open } = start(70);
  open("?fp[]=Sizes__fq:M");
  await answered();
  expect(list.getState()).toMatchObject({ status: "ready", numFound: 70 });

  list.choose(toggled(list.getState().filters, "Sizes", { key: "L" })); // ticked, not applied
  list.sortBy(undefined);
  list.more();
  list.more();
  await answered(null);
  expect(list.getState()).toMatchObject({ paging: "failed", numFound: 70 });
  expect(list.getState().productList).toHaveLength(32);
  list.more();
  await answered();
  list.more();
  await answered();
  list.more();
  // The four calls are the first page, the failed second, its repetition and the third. The last
  // `more` adds none, since all 70 products are there.
  expect(calls.map(({ offset, query }) => [offset, query.fp, query.sorting])).toEqual(
    [0, 32, 32, 64].map((offset) => [offset, "Sizes_fq:M", "popular:asc"]),
  );
  expect(list.getState().productList).toHaveLength(70);
  expect(Object.keys(list.getState().productsClickAndLabelData)).toEqual(["0", "32", "64"]);

  // L was ticked earlier, so taking M away leaves L. The order cleared before now takes effect as
  // an empty `sorting`.
  list.apply(withoutValue(list.getState().filters, "Sizes", "M"));
  expect(last().query).toMatchObject({ fp: "Sizes_fq:L", sorting: "" });
  await answered();
  list.sortBy(SORT.Discount);
  expect(last().query).toMatchObject({ fp: "Sizes_fq:L", sorting: "discount:desc" });
});

// The second open brings the popular order with it again, but the shopper's choice has to win.
test("a list that is opened again keeps the order that the shopper chose", async () => {
  const { list, last, answered, open } = start(70);
  open();
  await answered();
  list.sortBy(SORT.Discount);
  await answered();
  open();
  await answered();
  expect(last().query.sorting).toBe("discount:desc");
  expect(list.getState().sort).toBe(SORT.Discount);
});

// Three requests are open at once: a further page and two new filter choices. The newest is
// answered first, and the two stale answers that follow must neither replace its product nor add
// to it.
test("only the answer to the latest question counts", async () => {
  const { list, calls, settled, answered, open } = start(100);
  open();
  await answered();
  list.more();
  const late = calls.at(-1);
  const black = toggled(NO_FILTERS, "Color", { key: "#000000" });
  list.apply(black);
  list.apply(toggled(black, "Sizes", { key: "M" }));
  const [first, second] = calls.slice(-2);
  second?.answer({ products: { hits: [{ _id: "new" }], total: 1 } });
  await settled();
  late?.answer();
  first?.answer();
  await settled();
  expect(list.getState()).toMatchObject({
    productList: [{ _id: "new" }],
    numFound: 1,
    paging: "idle",
  });
});

// Null makes the list fail, while an empty page with a direct link is a proper answer whose
// address is kept in the state.
test("failures, empty answers and direct links are told apart", async () => {
  const { list, answered, open } = start();
  open("", "shirt");
  await answered(null);
  expect(list.getState().status).toBe("failed");
  list.retry();
  const url = "https://shop.example/sale/shirts";
  await answered({ products: { total: 0, links: { directlink: [{ url }] } } });
  expect(list.getState()).toMatchObject({ status: "ready", numFound: 0, directLink: url });

  // Sold out meanwhile: the products before stay, and so does their count.
  open();
  await answered();
  list.more();
  await answered({ products: { hits: [], total: 0 } });
  // The count drops from 100 to the 32 products already loaded, and the list stays ready.
  expect(list.getState()).toMatchObject({ status: "ready", numFound: 32 });
});

// The 45 products make 23 rows, the last holding a single one. A block of ten rows covers 20
// products and is followed by a quick filter. Breakers stand before the first and fifth product of
// a block, so a position given as text works too, while position 5 falls inside a pair and gets no
// row.
test("rows: pairs of products, with banners and quick filters between", () => {
  const hits = Array.from({ length: 45 }, (_, i) => ({ _id: i }));
  const banners = [{ position: 0 }, { position: "4" }, { position: 5 }, { position: 20 }];
  const kinds = buildDataList(hits, banners, true).map(({ type }) => type);
  const block = ["page_breaker", "product", "product", "page_breaker", ...Array(8).fill("product")];
  expect(kinds).toEqual([
    "header",
    ...block,
    "quick_filter",
    ...block,
    "quick_filter",
    ...["page_breaker", "product", "product", "page_breaker", "product"],
    "footer",
  ]);
});
