/*
 * Runs queries on the shared catalogue and judges the answers by rules of its own: predicates over
 * the unfiltered list, a count taken from the facets, a fresh sort of the prices. No product is
 * named, so the assortment may change as long as the cases still find something. Further down,
 * word matching is tested through search and through the suggestion route.
 */
import { DEPARTMENTS, SIZES } from "../catalogue/assortment";
import type { Product } from "../catalogue/catalogue";
import { sellingPrice } from "../catalogue/record";
import { search } from "./search";
import { searchWords } from "./searchWords";

/**
 * Without a limit a search gives 32 products. This one must exceed the category's size, or the
 * lists compared below would be cut short.
 */
const shirts = { brand: "bn", categoryName: "men-shirts", limit: 2000 } as const;

/**
 * Stock stands in the order of the department's sizes. Where there is no 40, indexOf gives -1,
 * nothing is found there, and it counts as none.
 */
const has40 = ({ department, stock }: Product) =>
  (stock[SIZES[DEPARTMENTS[department].sizes].indexOf("40" as never)] ?? 0) > 0;

// Two values of one field widen the choice, while two fields narrow it. Of a range the lower end
// is left out and the upper one belongs to it: 10-20 takes 20 but not 10.
it.each<[fp: string, fits: (product: Product) => boolean]>([
  ["Sizes_fq:40", has40],
  ["Price_fq:1200 TO 1500", (p) => sellingPrice(p) >= 1200 && sellingPrice(p) <= 1500],
  ["Fit_fq:Slim|Fit_fq:Relaxed", ({ fit }) => fit === "Slim" || fit === "Relaxed"],
  ["Color_fq:#1b2a49|Sizes_fq:40", (p) => p.colour.family.name === "Navy" && has40(p)],
  ["All_Discount_fq:0-*", ({ discount }) => discount > 0],
  ["All_Discount_fq:0-0", ({ discount }) => discount === 0],
  ["DiscountRange_fq:10-20", ({ discount }) => discount > 10 && discount <= 20],
])("filters by %s: all that fit and nothing else", (fp, fits) => {
  const all = search(shirts).products;
  const found = search({ ...shirts, fp });
  // Two empty lists would be equal too and prove nothing.
  expect(found.total).toBeGreaterThan(0);
  expect(new Set(found.products)).toEqual(new Set(all.filter(fits)));
});

it("promises the number of products that choosing a value then finds", () => {
  const { aggregations } = search({ ...shirts, fp: "Fit_fq:Slim" });
  const { key, doc_count } = aggregations.Color.Color.buckets[3];
  expect(search({ ...shirts, fp: `Fit_fq:Slim|Color_fq:${key}` }).total).toBe(doc_count);
});

it("pages through a sorted list without gaps or repeats", () => {
  const query = { ...shirts, sorting: "price:desc", limit: 32 };
  const pages = [0, 32, 64].flatMap((offset) => search({ ...query, offset }).products);
  // Each page is cut from a sort of its own, so ties must fall alike each time. A repeat or a
  // short page gives fewer than 3 × 32.
  expect(new Set(pages).size).toBe(96);
  const prices = pages.map(sellingPrice);
  expect(prices).toEqual([...prices].sort((a, b) => b - a));
});

it.each([
  ["blue shirt", "men-shirts"],
  ["Womens dresses", "women-dresses"],
  ["T-Shirts for men", "men-tshirts"],
  ["kurt", "women-kurtas"],
  ["men’s polo shirts", "men-polos"],
  ["slim fit shirt", "men-shirts"],
  ["navy blue shirt", "men-shirts"],
  ["denim jacket", "men-jackets"],
  ["long sleeve shirts", "men-shirts"],
  ["accessory", "men-accessories"],
])("finds %s", (searchWord, department) => {
  const found = search({ brand: "bn", searchWord, limit: 2000 }).products;
  expect(found.map((product) => product.department)).toContain(department);
});

it.each([
  ["shirts", "men-tshirts"],
  ["shorts", "men-shirts"],
  ["children's shirts", "men-shirts"],
  ["men's", "women-tops"],
])("%s aren't %s", (searchWord, department) => {
  const found = search({ brand: "nq", searchWord, limit: 2000 }).products;
  // An empty answer would pass the next check for the wrong reason.
  expect(found.length).toBeGreaterThan(0);
  expect(found.map((product) => product.department)).not.toContain(department);
});

it.each(["pol", "polo s", "polo sh", "polo shir", "polo shirt"])(
  "suggests polos to who has typed %s",
  async (searchword) => {
    const body = JSON.stringify({ searchword, brand: "Kelvo" });
    const answer = await searchWords.request("/autoSearchcomplete", { method: "POST", body });
    expect((await answer.json()).results).toContainEqual({ terms: "Polo T-Shirt" });
  },
);

it("finds nothing in a category that doesn't exist", () => {
  expect(search({ brand: "bn", categoryName: "hats" }).total).toBe(0);
});
