import { clickAnalytics, screenViewAnalytics } from "../../analytics/appAnalytics";
import { singleItem } from "../../analytics/item";
import { viewer } from "../../analytics/shopper";
import type { ProductRecord } from "../../utils/catalogue/product";
import { buyer } from "../payment/reports";

export const analyticsPress_fn = (product: ProductRecord, click_name: string, coupon_code = "") =>
  clickAnalytics({
    ...viewer(),
    link_page_name: "pdp",
    click_name,
    plp_product_category: product.ParentCategoryName,
    coupon_code,
  });

export const reportSheet = (product: ProductRecord) =>
  screenViewAnalytics({
    ...buyer(),
    page_name: "home_page",
    previous_page_name: "home",
    value: product.Price,
    plp_product_category: product.ParentCategoryName,
    items: [singleItem(product)],
  });
