/*
 * Shows a row of colour swatches for a product, its own first, and opens the product behind the
 * one that is pressed. In named mode the row shrinks to the product's own swatch and its colour
 * name. Colours beyond the limit are only counted at the end of the row.
 */
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import { adobeClickProduct } from "../../analytics/pages/clicks";
import { openPDPScreen } from "../../navigation/openers";
import { navigationRef } from "../../navigation/service";
import { getState } from "../../store/holder";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import type { ProductRecord } from "../../utils/catalogue/product";
import { toId } from "../../utils/ids";
import { Touch } from "../buttons/Touch";

type Props = {
  productData?: ProductRecord;
  /** Lighter rings, for dark backgrounds. */
  isDarkColorBN?: boolean;
  /** Only the product's own colour, with its name. */
  isNamed?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  analyticsPress?: (click: "color option") => void;
  textColor?: ColorValue;
  index?: number;
  similarProductModalClose?: () => void;
};

/**
 * The limit includes the product's own swatch. With 7 other colours there are 8 in all, so 5 are
 * drawn and the count reads +3.
 */
const MOST = 5;

/** The product's colours. Each leads to the product in that colour. */
export function ProductItemRenderColor({
  productData = {},
  isDarkColorBN = false,
  isNamed = false,
  containerStyle,
  analyticsPress,
  textColor,
  index = 0,
  similarProductModalClose,
}: Props) {
  // The product itself serves as the first entry, as it has the same ProductID, Color and ColorHex
  // fields as the others. In named mode the list has one entry, so the count can't appear.
  const colours = [productData, ...((!isNamed && productData.ColorWayData) || [])];
  const open = (productId: number | string) => {
    similarProductModalClose?.();
    // The pressed colour's id is opened, but with the shop of the tile's product. The report below
    // also names the tile's product, not the colour that was chosen.
    openPDPScreen(navigationRef, productId, toId(productData.ShopID));
    analyticsPress?.("color option");
    adobeClickProduct(productData, getState().CoreReducers.currentRouteName, "clp", index);
  };
  // Swatches are filled with ColorHex, or with the colour's name in lower case when that is
  // missing or empty, which works for names that React Native knows, such as "Red" turned into
  // "red". The hit area reaches 10 above and below but just 2 to the sides, because neighbours are
  // only 6 apart.
  return (
    <View style={[productItemColorsStyles.colorContainer, containerStyle]}>
      {colours.slice(0, MOST).map(({ ProductID = 0, Color, ColorHex }, at) => {
        // The ring marks the product that the tile shows; pressing it opens that same product.
        const isOwn = ProductID === productData.ProductID;
        return (
          <Touch
            // biome-ignore lint/suspicious/noArrayIndexKey: long lists reuse a card for other products
            key={at}
            label={`Colour ${Color ?? ColorHex ?? ""}`}
            hitSlop={{ top: 10, bottom: 10, left: 2, right: 2 }}
            onPress={() => open(ProductID)}
            style={[
              productItemColorsStyles.outerCircle,
              isOwn &&
                (isDarkColorBN
                  ? productItemColorsStyles.outerCircleActiveBN
                  : productItemColorsStyles.outerCircleActive),
            ]}
          >
            <View
              style={[
                productItemColorsStyles.innerCircle,
                isDarkColorBN && productItemColorsStyles.innerCircleBN,
                { backgroundColor: ColorHex || Color?.toLowerCase() },
              ]}
            />
          </Touch>
        );
      })}
      {isNamed && (
        <Text style={[productItemColorsStyles.colorName, { color: textColor }]}>
          {productData.Color}
        </Text>
      )}
      {colours.length > MOST && (
        <Text style={[productItemColorsStyles.colorCountText, { color: textColor }]}>
          +{colours.length - MOST}
        </Text>
      )}
    </View>
  );
}

/**
 * A ring must not change the swatch's size: 2 of padding without it equals 1 of border plus 1 of
 * padding with it, so the inner circle stays 12 across in both cases. Change these numbers
 * together.
 */
const productItemColorsStyles = StyleSheet.create({
  colorContainer: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 6,
    paddingVertical: 4,
  },
  outerCircle: { width: 16, height: 16, padding: 2, borderRadius: 8 },
  outerCircleActive: { borderWidth: 1, padding: 1, borderColor: themeColors.textGray2 },
  outerCircleActiveBN: { borderWidth: 1, padding: 1, borderColor: themeColors.lightGray4 },
  innerCircle: { flex: 1, borderRadius: 8, borderWidth: 1, borderColor: themeColors.textGray4 },
  innerCircleBN: { borderColor: themeColors.BlackMana },
  colorName: { fontFamily: themeFonts.cabin, fontSize: 12 },
  colorCountText: { fontSize: 12, textDecorationLine: "underline" },
});
