import type { Product } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";

/** Products as the engine hands them out: the record, and what each card needs beside it. */
export const hitsOf = (products: Product[], { monogram }: { monogram?: boolean } = {}) => ({
  hits: products.map((product) => ({
    _id: `${product.id}`,
    _type: "product",
    _source: productRecord(product),
  })),
  productsClickAndLabelData: Object.fromEntries(
    products.map(({ id }) => [id, { clickURL: "N/A", ...(monogram && { monogramFlag: true }) }]),
  ),
});
