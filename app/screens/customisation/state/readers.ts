/*
 * Turns the engine's search and category replies into the shapes the configurators work with, by
 * means of valibot schemas. A search reply goes through `foundReader`, which unwraps the product
 * hits and flattens the facets into lists of options by facet name. The two category readers
 * accept differently shaped replies but both end in a `Category`, so a flow can plug in either.
 */
import * as v from "valibot";
import {
  asSent,
  listOf,
  maybe,
  numeric,
  recordOf,
  requiredListOf,
  text,
  textOrEmpty,
} from "../../../api/reading";

const imageReader = recordOf({ Position: numeric, SFO: numeric }, { ID: asSent, Extension: text });

const productReader = recordOf(
  {
    DefaultCategoryID: asSent,
    DefaultCategoryName: text,
    Gender: text,
    Price: numeric,
    Discount: recordOf({ Amount: numeric }),
    Features: recordOf({ Color: text, Collar: text, Fit: text, Pattern: text, Subbrand: text }),
    Media: recordOf({ Images: listOf(imageReader) }),
  },
  {
    ProductID: asSent,
    SellingPrice: numeric,
    Color: textOrEmpty,
    Sizes: listOf(recordOf({ Quantity: numeric }, { ID: asSent, Name: text })),
    Customisations: listOf(recordOf({ FeatureValueID: numeric, FeatureValueName: text })),
  },
);
export type CustomProduct = v.InferOutput<typeof productReader>;

/** `key` is what the engine filters by, `value` what shoppers read. */
export type Option = { key: string; value: string };

/**
 * `||` rather than `??`, so that an empty value falls back to the key as well: { key: "42", value:
 * "" } becomes { key: "42", value: "42" }.
 */
const optionReader = v.pipe(
  v.looseObject({ key: text, value: maybe(text) }),
  v.transform(({ key, value }): Option => ({ key, value: value || key })),
);

/** The engine names each facet twice, one record within the other. */
const facetsReader = v.pipe(
  v.fallback(v.record(v.string(), v.fallback(v.record(v.string(), v.unknown()), {})), {}),
  v.transform((facets) => {
    // { Size: { Size: { buckets: [...] } } } is read as { Size: [...] }. Where the inner record is
    // absent or misshapen, that facet gets an empty list and the others are still read.
    const buckets = v.fallback(v.looseObject({ buckets: listOf(optionReader) }), { buckets: [] });
    const read = Object.entries(facets).map(
      ([name, one]) => [name, v.parse(buckets, one[name]).buckets] as const,
    );
    return Object.fromEntries(read);
  }),
);

/** The products that a search found, and the values that each facet has among them. */
export type Found = { products: CustomProduct[]; options: Record<string, Option[]> };

/**
 * `products` has no fallback, so a reply without that object fails as a whole, whereas facets that
 * aren't a record become an empty one.
 */
export const foundReader = v.pipe(
  v.looseObject({
    products: v.looseObject({ hits: requiredListOf(v.looseObject({ _source: productReader })) }),
    aggregations: facetsReader,
  }),
  v.transform(
    ({ products, aggregations }): Found => ({
      products: products.hits.map(({ _source }) => _source),
      options: aggregations,
    }),
  ),
);

export type Category = { categoryId: number | string; categoryName?: string };

export const engineCategoryReader = v.pipe(
  v.looseObject({ categoryId: asSent, name: textOrEmpty }),
  v.transform(({ categoryId, name }): Category => ({ categoryId, categoryName: name })),
);

/**
 * A `CategoryID` below 1 is refused, so 0 fails the read instead of passing for a category.
 */
export const categoryRecordReader = v.pipe(
  v.looseObject({
    categoryInfo: v.looseObject({
      _source: v.looseObject({ CategoryID: v.pipe(numeric, v.minValue(1)) }),
    }),
  }),
  v.transform(({ categoryInfo }): Category => ({ categoryId: categoryInfo._source.CategoryID })),
);
