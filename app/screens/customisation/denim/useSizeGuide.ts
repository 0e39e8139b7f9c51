/*
 * Writes the product's sizes and shop into the product page's slice and then requests the size
 * chart, whenever the product, the shop or the focus changes.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useAppDispatch } from "../../../store/accessors";
import { getBrandKeyById } from "../../../utils/brands";
import { getProductSubBrand } from "../../../utils/catalogue/subBrand";
import { resetPDPDataChange, setSelectedPdpShopId } from "../../productPage/state/pdpSlice";
import { productDetailChartSizeAPI } from "../../productPage/state/productCalls";
import type { CustomProduct } from "../state/readers";

/** Fills the product page's state, which the size chart reads. A product page beneath keeps showing its own. */
export function useSizeGuide(product?: CustomProduct, shopId?: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    // Focus is a dependency, so coming back to this screen fills the state again after another
    // screen may have used it. Nothing is written while the screen is out of focus.
    if (!product || !isFocused) return;
    dispatch(resetPDPDataChange({ productSize: product.Sizes }));
    dispatch(setSelectedPdpShopId(shopId));
    // The brand goes along both as its key and as the shop's id; the fit may be undefined.
    const query = {
      brand: getBrandKeyById(shopId),
      brandShopId: shopId,
      productId: product.ProductID,
      categoryName: product.DefaultCategoryName,
      gender: product.Gender,
      fit: product.Features?.Fit,
      subBrand: getProductSubBrand(product),
    };
    dispatch(productDetailChartSizeAPI(query));
  }, [dispatch, product, shopId, isFocused]);
}
