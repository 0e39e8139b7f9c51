import { BrandConstants } from "../../app/config/brandConstants";
import { getProductLabel } from "../../app/utils/catalogue/productLabel";
import { FROM_STORE } from "../bag/delivery";
import type { Product } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";

type ProductRecord = ReturnType<typeof productRecord>;

/** The badge that the product's own page shows too. */
function labelOf(record: ProductRecord) {
  const brand = BrandConstants.BRAND_DATA_BY_ID[record.ShopID];
  return getProductLabel(record, brand?.brandKey, brand) ?? undefined;
}

type Kind = {
  /** From a store close by, which delivers within a day. */
  isLocal?: boolean;
  /** They go to a city in which some products arrive within a day. */
  isExpress?: boolean;
};

/** What is promised for the size whose price the card shows, unless that is the usual way. */
function promiseOf({ Sizes }: ProductRecord) {
  const { deliveryMode } = Sizes.find(({ IsDefault }) => IsDefault) ?? {};
  return deliveryMode?.deliveryType === "express" ? deliveryMode : {};
}

/** Products as the engine hands them out: the record, and what each card needs beside it. */
export function hitsOf(products: Product[], { isLocal, isExpress }: Kind = {}) {
  const found = products.map((product) => ({ ...product, record: productRecord(product) }));
  return {
    hits: found.map(({ id, record }) => ({ _id: `${id}`, _type: "product", _source: record })),
    productsClickAndLabelData: Object.fromEntries(
      found.map(({ id, personal, record }) => [
        id,
        {
          clickURL: "N/A",
          productLabel: labelOf(record),
          ...(personal?.kind === "MONOGRAM" && { monogramFlag: true }),
          ...(isExpress && promiseOf(record)),
          ...(isLocal && !personal && FROM_STORE),
        },
      ]),
    ),
  };
}
