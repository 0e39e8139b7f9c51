import { BrandConstants } from "../../app/config/brandConstants";
import { getProductLabel } from "../../app/utils/catalogue/productLabel";
import { EXPRESS_DAYS } from "../bag/delivery";
import type { Product } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";

/** The badge that the product's own page shows too. */
function labelOf(product: Product) {
  const brand = BrandConstants.BRAND_DATA_BY_ID[product.shopId];
  return getProductLabel(productRecord(product), brand?.brandKey, brand) ?? undefined;
}

type Kind = {
  /** From a store close by, which delivers within a day. */
  isLocal?: boolean;
  /** They go to a city in which some products arrive within a day. */
  isExpress?: boolean;
};

/** What the product page promises for the size that it opens with, unless that is the usual way. */
function promiseOf(product: Product) {
  const { deliveryMode } = productRecord(product).Sizes.find(({ IsDefault }) => IsDefault) ?? {};
  return deliveryMode?.deliveryType === "express" ? deliveryMode : {};
}

const FROM_STORE = { deliveryType: "express/storemode", estimated_delivery: EXPRESS_DAYS };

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
        ...(isLocal && !product.personal && FROM_STORE),
      },
    ]),
  ),
});
