/*
 * Draws the usual product tile with white text and fixed click names; both follow the spread, so
 * they win over the caller's.
 */
import type { ComponentProps } from "react";
import { ProductItemHorizontal } from "../../../components/product/ProductItemHorizontal";
import { themeColors } from "../../../theme/palette";

const CLICKS = {
  page: "home_page",
  product: "products_click",
  heart: "products_wishlist_click",
};

/** The tile of dark rails. */
export const ProductItemHorizontalTrending = (
  props: ComponentProps<typeof ProductItemHorizontal>,
) => <ProductItemHorizontal {...props} textColor={themeColors.white} clicks={CLICKS} />;
