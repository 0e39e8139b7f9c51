import { clickAnalytics, screenViewAnalytics } from "../../analytics/appAnalytics";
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
    items: [
      {
        item_id: product.ProductID,
        index: 0,
        item_category: product.DefaultCategoryName,
        item_name: product.Name,
        item_brand: product.Features?.Brand,
        item_category2: product.Quantity,
        item_variant: product.Color,
        item_category4: product.Gender,
        item_category5: product.StyleCode,
        price: product.Price,
        quantity: product.Quantity,
      },
    ],
  });
