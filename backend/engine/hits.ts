import { UIStrings } from "../../app/config/uiStrings";
import type { Product } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";

/** The badge of a product, if it has earned one. */
function labelOf({ age, sold15, sold60, stock }: Product) {
  if (age < 21) return UIStrings.PRODUCT_LABEL_JUST_IN;
  if (sold60 > 60) return UIStrings.PRODUCT_LABEL_BEST_SELLER;
  if (sold15 > 10) return UIStrings.PRODUCT_LABEL_TRENDING;
  const pieces = stock.reduce((sum, count) => sum + count, 0);
  return pieces < 8 ? UIStrings.PRODUCT_LABEL_LAST_FEW_LEFT : undefined;
}

type Kind = {
  /** From a store close by, which delivers at once. */
  isLocal?: boolean;
  /** They go to a city in which some products arrive within a day. */
  isExpress?: boolean;
};

/** What the product page promises for the size that it opens with, unless that is the usual way. */
function promiseOf(product: Product) {
  const { deliveryMode } = productRecord(product).Sizes.find(({ IsDefault }) => IsDefault) ?? {};
  return deliveryMode?.deliveryType === "express" ? deliveryMode : {};
}

/** Products as the engine hands them out: the record, and what each card needs beside it. */
export const hitsOf = (products: Product[], { isLocal, isExpress }: Kind = {}) => ({
  hits: products.map((product) => ({
    _id: `${product.id}`,
    _type: "product",
    _source: productRecord(product),
  })),
  productsClickAndLabelData: Object.fromEntries(
    products.map((product) => [
      product.id,
      {
        clickURL: "N/A",
        productLabel: labelOf(product),
        ...(product.personal?.kind === "MONOGRAM" && { monogramFlag: true }),
        ...(isExpress && promiseOf(product)),
        ...(isLocal && { deliveryType: "express/storemode", estimated_delivery: product.id % 2 }),
      },
    ]),
  ),
});
