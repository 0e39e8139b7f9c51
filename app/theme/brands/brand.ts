import type { BrandKey } from "../../config/brandKeys";
import { productLabels } from "./colors/labels";
import { listingColors } from "./colors/listing";
import { pdpColors } from "./colors/pdp";
import { shellColors } from "./colors/shell";
import { column } from "./column";
import { looks } from "./looks";

/** All that a brand's sheets are made from. */
export function brand(key: BrandKey) {
  const own = column(key);
  const colors = {
    ...shellColors(own),
    ...pdpColors(own),
    ...listingColors(own),
    productLabel: productLabels(own),
  };
  return { ...own, ...looks(own), colors };
}

export type Brand = ReturnType<typeof brand>;
