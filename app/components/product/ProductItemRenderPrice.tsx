/*
 * Shows a product's selling price and, when it is reduced, the old price and the discount beside
 * it. Amounts come from one calculation, and a failed one leaves the whole row out. The rest is a
 * matter of style: each text starts from the brand's look or a default, and the caller's choices
 * are laid over it in a set order.
 */
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { calculatePrice } from "../../utils/catalogue/prices";
import type { ProductRecord, ProductSize } from "../../utils/catalogue/product";
import { OldPrice } from "../texts/OldPrice";

type Props = {
  productData?: ProductRecord;
  /** The chosen size; the usual one's price shows without it. */
  selectedSize?: ProductSize | null;
  /** Alike in all brands. */
  isCommon?: boolean;
  /** White, for dark backgrounds. */
  isDarkColorBN?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  priceStyle?: StyleProp<TextStyle>;
  priceCutStyle?: StyleProp<TextStyle>;
  discountStyle?: StyleProp<TextStyle>;
  textColor?: ColorValue;
  fontFamily?: string;
};

/**
 * In the style arrays later entries win. The order is base look, textColor, the caller's own
 * style, then white and fontFamily. A colour in priceStyle therefore beats textColor, but loses to
 * the white of isDarkColorBN.
 */
export function ProductItemRenderPrice({
  productData,
  selectedSize,
  isCommon = false,
  isDarkColorBN = false,
  containerStyle,
  priceStyle,
  priceCutStyle,
  discountStyle,
  textColor,
  fontFamily,
}: Props) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  // An empty list stands for no chosen size and leaves the choice to the calculation.
  const prices = calculatePrice(productData, selectedSize ? [selectedSize] : []);
  if (!prices) return null;
  // Without a brand look each text falls back to its default on its own, so a brand that sets only
  // some of the three styles gets defaults for the others.
  const ofBrand = isCommon ? undefined : selectedBrand?.brand_style.homepage;
  const under = textColor && { color: textColor };
  const over = {
    ...(isDarkColorBN && { color: themeColors.white }),
    ...(fontFamily && { fontFamily }),
  };
  // This and the next flag follow the selected app, also when isCommon is set.
  const isZennor = selectedApp === "znr";
  const isAiry = selectedApp === "nq" || selectedApp === "bn";
  // For znr a discount of 20 reads "20%" in white on a black box, elsewhere "20% OFF". There
  // onBlack takes the place of the final overrides, so neither textColor nor fontFamily changes
  // that text's white colour or its font. The vertical margin precedes containerStyle, which can
  // thus replace it.
  return (
    <View
      style={[
        productItemPriceStyles.priceContainer2,
        { marginVertical: isAiry ? 6 : 3 },
        containerStyle,
      ]}
    >
      <Text
        style={[
          ofBrand?.carouselItemPrice ?? productItemPriceStyles.txtPrice,
          under,
          priceStyle,
          over,
        ]}
      >
        {`${UIStrings.INR} ${prices.sellingPrice}`}
      </Text>
      {prices.isShowDiscountedPrice && (
        <>
          <OldPrice
            price={`${UIStrings.INR} ${prices.price}`}
            style={[
              ofBrand?.carouselItemPriceCut ?? productItemPriceStyles.itemPriceCut,
              productItemPriceStyles.small,
              under,
              priceCutStyle,
              over,
            ]}
          />
          <View style={isZennor && productItemPriceStyles.itemPriceContainerZNR}>
            <Text
              style={[
                ofBrand?.carouselItemPriceDiscount ?? productItemPriceStyles.itemPriceDiscount,
                productItemPriceStyles.small,
                under,
                discountStyle,
                isZennor ? productItemPriceStyles.onBlack : over,
              ]}
            >
              {`${prices.discount}%${isZennor ? "" : " OFF"}`}
            </Text>
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The two smaller texts get their size from small, which follows the brand's look in the arrays
 * and so overrides a font size set there.
 */
const productItemPriceStyles = StyleSheet.create({
  priceContainer2: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  txtPrice: {
    fontFamily: themeFonts.heebo_bold,
    fontSize: 14,
    lineHeight: 18,
    color: themeColors.black,
    marginEnd: 5,
  },
  itemPriceCut: {
    fontFamily: themeFonts.heebo_bold,
    lineHeight: 18,
    color: themeColors.textGray1,
    textDecorationLine: "line-through",
    marginEnd: 5,
  },
  itemPriceDiscount: {
    fontFamily: themeFonts.heebo_bold,
    lineHeight: 18,
    color: themeColors.lightred,
  },
  small: { fontSize: 12 },
  itemPriceContainerZNR: {
    paddingHorizontal: 5,
    borderRadius: 3,
    backgroundColor: themeColors.black,
  },
  onBlack: { color: themeColors.white },
});
