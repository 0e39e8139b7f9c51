/*
 * Sends the analytics of the sheet for an immediate purchase: its clicks, and its opening. Both
 * describe the product by its parent category, while the shopper's details are read afresh at each
 * call.
 */
import { clickAnalytics, screenViewAnalytics } from "../../analytics/appAnalytics";
import { singleItem } from "../../analytics/item";
import { adobeLoadBuyNow } from "../../analytics/pages/loads";
import { viewer } from "../../analytics/shopper";
import type { ProductRecord } from "../../utils/catalogue/product";
import type { CartResponse } from "../bag/state/cartRecords";
import { buyer } from "../payment/reports";

export const analyticsPress_fn = (product: ProductRecord, click_name: string, coupon_code = "") =>
  clickAnalytics({
    ...viewer(),
    link_page_name: "pdp",
    click_name,
    plp_product_category: product.ParentCategoryName,
    coupon_code,
  });

/**
 * Reports one opening to two places: Adobe gets the cart, or an empty object when there is none,
 * and the screen view gets the product itself.
 */
export function reportSheet(product: ProductRecord, cart?: CartResponse) {
  adobeLoadBuyNow(cart ?? {});
  screenViewAnalytics({
    ...buyer(),
    page_name: "home_page",
    previous_page_name: "home",
    value: product.Price,
    plp_product_category: product.ParentCategoryName,
    items: [singleItem(product)],
  });
}
