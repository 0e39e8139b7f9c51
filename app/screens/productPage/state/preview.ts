import type { ProductRecord, ProductSize } from "../../../utils/catalogue/product";

type Sizes = { productSize?: ProductSize[]; selectedUserSize?: Partial<ProductSize> };

let pressed: ({ pdpData: ProductRecord } & Sizes) | undefined;

/**
 * To be called before a product's page opens from where the product shows: it needs no waiting then. Sizes are handed
 * over where they are fresh.
 */
export function keepForPage(pdpData: ProductRecord, sizes?: Sizes) {
  pressed = { pdpData, ...sizes };
}

export const keptProduct = (productId: number | string | undefined) =>
  pressed && String(pressed.pdpData.ProductID) === String(productId) ? pressed : { pdpData: {} };
