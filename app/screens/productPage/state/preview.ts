import type { ProductRecord } from "../../../utils/catalogue/product";

let pressed: ProductRecord | undefined;

/** To be called before a product's page opens from where the product shows: it needs no waiting then. */
export function keepForPage(product: ProductRecord) {
  pressed = product;
}

export const keptProduct = (productId: number | string | undefined) =>
  pressed && String(pressed.ProductID) === String(productId) ? pressed : undefined;
