/*
 * Picks a single label for a product and draws it over the picture's corner, or draws nothing when
 * no source gives one. The sources are tried in a fixed order, and the text found then leads to
 * its colours in the brand's table.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { checkPriceDropLabel } from "../../utils/catalogue/prices";
import type { ProductLabelEntry, ProductRecord } from "../../utils/catalogue/product";
import { getProductLabel } from "../../utils/catalogue/productLabel";
import { LabelBadge, labelLook } from "./LabelBadge";

type Props = {
  productData?: ProductRecord & { productsClickAndLabelData?: ProductLabelEntry };
  containerStyle?: StyleProp<ViewStyle>;
  priceDrop?: Parameters<typeof checkPriceDropLabel>[0];
  SellingFast?: boolean;
  isOutOfStock?: boolean;
};

const OUT_OF_STOCK = { textColor: themeColors.white, angle: 0, backgroundColor: themeColors.black };

/** The badge in the corner of a product's picture. */
export function ProductItemRenderLabel({
  productData = {},
  containerStyle,
  priceDrop,
  SellingFast = false,
  isOutOfStock = false,
}: Props) {
  const { colors, selectedApp, selectedBrand, selectedBrandConfig } = useBrandTheme();
  // The first text that isn't empty wins. Being out of stock beats all else, then come the labels
  // that the data carries, then the one worked out for the brand, and price drop and selling fast
  // come last. A product with a label of its own therefore never shows a price drop here.
  const text = isOutOfStock
    ? UIStrings.PRODUCT_LABEL_OUT_OF_STOCK
    : productData.productLabel ||
      productData.productsClickAndLabelData?.productLabel ||
      getProductLabel(productData, selectedApp, selectedBrandConfig) ||
      (checkPriceDropLabel(priceDrop) && UIStrings.PRODUCT_LABEL_PRICE_DROP) ||
      (SellingFast && UIStrings.PRODUCT_LABEL_SELLING_FAST);
  if (!text) return null;
  // The table is searched in lower case without spaces, so "Selling Fast" needs the key
  // "sellingfast". A text that isn't in it still shows, in white on black.
  const look = isOutOfStock ? OUT_OF_STOCK : labelLook(colors.productLabel, text);
  return (
    <LabelBadge
      text={text}
      look={look}
      style={[labelStyles.labelContainer, containerStyle]}
      textStyle={selectedBrand?.brand_style.homepage.carouselMediaLabelText}
    />
  );
}

/**
 * The badge lets touches through, so that a press on it reaches the picture beneath.
 */
const labelStyles = StyleSheet.create({
  labelContainer: {
    position: "absolute",
    top: 10,
    start: 0,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderTopEndRadius: 3,
    borderBottomEndRadius: 3,
    pointerEvents: "none",
  },
});
