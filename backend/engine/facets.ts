/*
 * Defines what product lists can be filtered by, reads filters from a request and counts what each
 * choice would leave. `FACETS` is the common ground: a facet's `values` function serves both
 * `passes`, which tests a product, and `countFacets`, which tallies values, so a counted value can
 * be sent back as a filter. Filters of different names must all hold, while one of the values
 * under a name is enough.
 */
import { DEPARTMENTS, SIZES } from "../catalogue/assortment";
import type { Product } from "../catalogue/catalogue";
import { sellingPrice } from "../catalogue/record";
import { CLOTH_FACTS, CUT_FACTS } from "../catalogue/wear";

/**
 * `values` may return an empty list; the product is then left out of the facet's counts and fails
 * any filter on it.
 */
interface Facet {
  name: string;
  displayName: string;
  /** Offered as a quick filter between the products. */
  quick?: boolean;
  values: (product: Product) => readonly string[];
}

const some = (value?: string) => (value ? [value] : []);

/**
 * Turns "NAVY BLUE" into "Navy blue".
 */
const asSentence = (name: string) => name.charAt(0) + name.slice(1).toLowerCase();

/** Steps of ten percent; the lower end belongs to the step before. */
const discountRange = ({ discount }: Product) => {
  // Taking 1 off first puts round numbers into the lower step: 20 gives "10-20", 21 gives "20-30".
  // Without a discount the sum gives -10, which the next line leaves unused.
  const from = Math.floor((discount - 1) / 10) * 10;
  return discount ? [`${from}-${from + 10}`] : [];
};

/** What lists can be filtered by, in the order of the filter panel. */
export const FACETS: readonly Facet[] = [
  {
    name: "Category",
    displayName: "Category",
    values: ({ department }) => [DEPARTMENTS[department].name],
  },
  {
    name: "Sizes",
    displayName: "Size",
    quick: true,
    // `stock` runs parallel to the department's size list, so position decides which size a number
    // belongs to. Sold-out sizes are neither offered nor matched.
    values: ({ department, stock }) =>
      SIZES[DEPARTMENTS[department].sizes].filter((_, i) => (stock[i] ?? 0) > 0),
  },
  {
    name: "Color",
    displayName: "Colour",
    quick: true,
    // Colours are filtered by the hex value of their family, so all shades of a family count as
    // one; custom selections go by the colour's own name.
    values: ({ colour, personal }) => [
      personal?.kind === "CUSTOM SELECTION" ? asSentence(colour.name) : colour.family.hex,
    ],
  },
  { name: "Fit", displayName: "Fit", quick: true, values: ({ fit }) => [fit] },
  { name: "DiscountRange", displayName: "Discount", values: discountRange },
  {
    name: "Gender",
    displayName: "Gender",
    values: ({ department }) => [DEPARTMENTS[department].gender],
  },
  { name: "Pattern", displayName: "Pattern", values: ({ cloth }) => [CLOTH_FACTS[cloth].pattern] },
  { name: "Fabric", displayName: "Fabric", values: ({ cloth }) => [CLOTH_FACTS[cloth].material] },
  { name: "Sleeves", displayName: "Sleeves", values: ({ cut }) => some(CUT_FACTS[cut].sleeves) },
  { name: "Collar", displayName: "Collar", values: ({ cut }) => some(CUT_FACTS[cut].collar) },
  { name: "Neck", displayName: "Neck", values: ({ cut }) => some(CUT_FACTS[cut].neck) },
  { name: "Length", displayName: "Length", values: ({ cut }) => some(CUT_FACTS[cut].length) },
  {
    name: "Occasion",
    displayName: "Occasion",
    values: ({ cut }) => [CUT_FACTS[cut].occasion ?? "Casual"],
  },
  { name: "ProductType", displayName: "Type", values: ({ cut }) => [CUT_FACTS[cut].type] },
];

export type Filters = Map<string, string[]>;

/** Reads "Sizes_fq:M|Price_fq:499 TO 1500"; several values of one facet widen the choice. */
export function readFilters(fp: string): Filters {
  const filters: Filters = new Map();
  for (const pair of fp.split("|")) {
    // A part that doesn't fit the pattern is skipped without an error. "Sizes_fq:M|Sizes_fq:L"
    // ends as one entry, "Sizes" with M and L.
    const [, name, value] = /^([^:&]+)_fq:(.+)$/.exec(pair) ?? [];
    if (name && value) filters.set(name, [...(filters.get(name) ?? []), value]);
  }
  return filters;
}

function passes(product: Product, name: string, values: string[]): boolean {
  if (name === "Price") {
    return values.some((range) => {
      // An end that is zero or not a number falls back to its default, so "500 TO *" means 500 and
      // above. Both ends belong to the range.
      const [from = 0, to = Number.POSITIVE_INFINITY] = range
        .split(" TO ")
        .map((end) => Number(end) || undefined);
      return sellingPrice(product) >= from && sellingPrice(product) <= to;
    });
  }
  if (name === "All_Discount") {
    // "0-0" asks for products without a discount, and any other value for products with one,
    // whatever the amount.
    return values.some((value) => (value === "0-0") === (product.discount === 0));
  }
  if (name === "DefaultCategoryName") {
    const { name: department, group } = DEPARTMENTS[product.department];
    // Shoes are known by their group here and all else by its department, the same split that
    // `DefaultCategoryName` has in a category's description.
    return values.includes(group === "Footwear" ? group : department);
  }
  const facet = FACETS.find((one) => one.name === (name === "SizeAvailable" ? "Sizes" : name));
  // A name that is no facet lets every product through, so an unknown filter never empties a list.
  return !facet || facet.values(product).some((value) => values.includes(value));
}

/**
 * `except` leaves one filter out, which is how a facet is counted without its own choice.
 */
export const matches = (product: Product, filters: Filters, except?: string) =>
  [...filters].every(([name, values]) => name === except || passes(product, name, values));

/**
 * "32" sorts as 32. A letter size such as "M" gives NaN, which is falsy, and sorts by its place in
 * the alpha list.
 */
const sizeOf = (key: string) =>
  Number.parseFloat(key) || (SIZES.alpha as readonly string[]).indexOf(key);

/**
 * Counts of every facet's values. A facet's own choice doesn't narrow its counts, so that a second
 * size or colour can still be added.
 */
export function countFacets(products: Product[], filters: Filters) {
  const counted = FACETS.map(({ name, values }) => {
    const counts = new Map<string, number>();
    for (const product of products) {
      if (filters.size && !matches(product, filters, name)) continue;
      for (const value of values(product)) counts.set(value, (counts.get(value) ?? 0) + 1);
    }
    const buckets = [...counts].map(([key, doc_count]) => ({ key, value: key, doc_count }));
    // Sizes go up, all else begins with what most products have.
    const place = ({ key, doc_count }: (typeof buckets)[number]) =>
      name === "Sizes" ? sizeOf(key) : -doc_count;
    return [name, buckets.sort((a, b) => place(a) - place(b))] as const;
  });
  // Leaving out the price filter keeps the full span on offer after a shopper has narrowed it.
  const open = products.filter((product) => matches(product, filters, "Price"));
  const prices = open.map(sellingPrice);
  // Counted over all products given, whatever the filters. The Discount entry appears only when
  // this is neither none nor all: with 3 of 10 it does, with 10 of 10 it doesn't.
  const discounted = products.filter(({ discount }) => discount > 0).length;
  const wrap = (name: string, content: object) => [
    name,
    { doc_count: products.length, [name]: content },
  ];
  // Facets without values are left out. Price bounds go out times 100, while the price filter
  // compares plain selling prices: 499 leaves as 49900 but is asked for as 499.
  return Object.fromEntries([
    ...counted
      .filter(([, buckets]) => buckets.length)
      .map(([name, buckets]) => wrap(name, { buckets })),
    ...(prices.length
      ? [
          wrap("Price", {
            buckets: [{ min: Math.min(...prices) * 100, max: Math.max(...prices) * 100 }],
          }),
        ]
      : []),
    ...(discounted && discounted < products.length
      ? [wrap("Discount", { allDiscountFlag: true, buckets: [] })]
      : []),
  ]);
}
