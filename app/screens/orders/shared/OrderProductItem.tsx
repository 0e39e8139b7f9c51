/*
 * Draws one ordered product: its picture with marks, brand, name, prices, colour, size and
 * quantity. Picture and name share one set of touch props, so a press on either opens the
 * product's page and then reports the press. The line decides which page opens and whether a press
 * works at all; `pfm` and the monogram decide how it is reported. Callers can add content beside
 * the brand and below the prices.
 */
import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { NoReturnMarks } from "../../../components/madeToOrder/NoReturnMarks";
import { hasWholeMonogram } from "../../../components/madeToOrder/wholeMonogram";
import { Picture } from "../../../components/media/Picture";
import { OldPrice } from "../../../components/texts/OldPrice";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openMonogramPDPScreen, openPDPScreen } from "../../../navigation/openers";
import { getState } from "../../../store/holder";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { checkBrandRemoved } from "../../../utils/brands";
import { showSizeText } from "../../../utils/catalogue/facets";
import { adobeClick, analyticsPress, LIST_PAGE, productsOf } from "../reports";
import { paise, paiseAsRupees, savingOn } from "../state/amounts";
import type { OrderListItem } from "../state/orderLine";
import { PersonalisedTag } from "./PersonalisedTag";
import { Fact, Line } from "./pieces";
import { orderStyles } from "./styles";

/**
 * `isExchangeProduct` is shown as it is given: green when it equals `UIStrings.NEW`, orange for
 * other text, and no label when empty or false. The line's quantity is kept from going below zero,
 * and as `Fact` hides 0 and NaN, a quantity of "-1" or "abc" shows no row.
 */
type Props = {
  productData: OrderListItem;
  /** "New" or "Exchanged", for both sides of an exchange. */
  isExchangeProduct?: string | false;
  /** Stands beside the brand. */
  link?: ReactNode;
  /** Its place in a list, for reports. */
  index?: number;
  /** Reports a press under the open screen's own name, with this source. */
  pfm?: string;
  /** Follow the prices. */
  children?: ReactNode;
};

/** An ordered product, wherever one is shown. */
export function OrderProductItem({
  productData: line,
  isExchangeProduct,
  link,
  index = 0,
  pfm,
  children,
}: Props) {
  const navigation = useNavigation();
  const { colors } = useBrandTheme();
  const { productId, id_shop: shop } = line;
  // Decides three things: the tag under the picture, which opener a press uses, and that the press
  // is reported under the open screen's name even without `pfm`.
  const isMonogram = hasWholeMonogram(line);
  // Such an item can't be pressed and carries the marks of `NoReturnMarks`.
  const isCustom = line.personalisation === UIStrings.CUSTOM_SELECTION;
  // Only a saving above 0 brings out the old price and the "you saved" text. Otherwise the price
  // paid stands alone.
  const saving = savingOn(line);

  const open = () => {
    // Both ids are needed to open a page. Without them the press does nothing and is not reported
    // either.
    if (!productId || !shop) return;
    (isMonogram ? openMonogramPDPScreen : openPDPScreen)(navigation, productId, shop);
    if (isMonogram || pfm) {
      // The route is read from the store at the moment of the press, so this component needn't
      // subscribe to it and render again when it changes.
      const { pageName, channel } = getCurrentPage(getState().CoreReducers.currentRouteName);
      buttonClick(ADOBE_LINK_NAME.PRODUCT_CLICK, pageName, channel, pfm ? { pfm } : {});
    } else {
      // The ordinary press goes to both analytics streams, and always under the list page's name,
      // with the product and its place. A screen that wants its own name reported has to pass
      // `pfm`.
      analyticsPress("product click", line);
      adobeClick(ADOBE_LINK_NAME.PRODUCT_CLICK, LIST_PAGE, productsOf(line, index));
    }
  };
  // Spread onto two touches, which therefore can't differ in what they open or when they are
  // disabled. The one around the picture is hidden from screen readers, so that they meet the
  // product once, at its name.
  const touch = { onPress: open, disabled: isCustom || checkBrandRemoved(shop) };

  return (
    <View style={styles.orderProductContainer}>
      <Touch {...touch} accessible={false} aria-hidden style={styles.pictures}>
        <Picture
          source={line.monogram_imageurl || line.imagePath}
          style={[styles.orderProductImage, { backgroundColor: colors.productImageBackground }]}
        />
        {isMonogram && <PersonalisedTag />}
        {!!isExchangeProduct && (
          <Text
            style={[styles.exchangeLabel, isExchangeProduct === UIStrings.NEW && styles.bgGreen]}
          >
            {isExchangeProduct}
          </Text>
        )}
      </Touch>
      <View style={styles.facts}>
        <View style={orderStyles.spread}>
          <Line text={line.brandname} style={[orderStyles.bold, styles.orderProductBrand]} />
          {link}
        </View>
        <Touch {...touch}>
          <Line text={line.ProductName} />
        </Touch>
        <View style={styles.priceRow}>
          {saving > 0 && (
            <OldPrice
              price={paiseAsRupees(paise(line.originalPrice))}
              style={[orderStyles.grey, styles.orderProductPriceCut]}
            />
          )}
          <Text style={orderStyles.bold}>{paiseAsRupees(paise(line.totalPrice))}</Text>
          <Line
            text={saving > 0 && `${UIStrings.YOU_SAVED} ${paiseAsRupees(saving)}`}
            style={orderStyles.grey}
          />
        </View>
        {children}
        {isCustom && <NoReturnMarks isShort />}
        <View style={styles.priceRow}>
          <Fact label={UIStrings.COLOR} value={line.ColorName} />
          <Fact label={UIStrings.SIZE} value={showSizeText(line.size)} />
          <Fact label={UIStrings.QTY} value={Math.max(Number(line.productQuantity), 0)} />
        </View>
      </View>
    </View>
  );
}

/**
 * Width of the picture and of the column that holds it. The marks below stretch to the same width,
 * and the height follows from `PRODUCT_IMAGE_SCALE`.
 */
const PICTURE = 75;

/**
 * `facts` takes the width that the fixed picture column leaves, so long names wrap beside the
 * picture instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  orderProductContainer: { flexDirection: "row", alignItems: "flex-start", gap: 14 },
  pictures: { width: PICTURE, gap: 3 },
  orderProductImage: {
    width: PICTURE,
    height: PICTURE * AppConstants.PRODUCT_IMAGE_SCALE,
    borderRadius: 2,
  },
  exchangeLabel: {
    paddingVertical: 3,
    borderRadius: 3,
    overflow: "hidden",
    fontFamily: themeFonts.lato_bold,
    fontSize: 10,
    textAlign: "center",
    textTransform: "uppercase",
    color: themeColors.white,
    backgroundColor: themeColors.exchangeOrange,
  },
  bgGreen: { backgroundColor: themeColors.exchangeGreen },
  facts: { flex: 1, gap: 3 },
  orderProductBrand: { fontSize: 12, textTransform: "uppercase" },
  priceRow: { flexDirection: "row", flexWrap: "wrap", columnGap: 10 },
  orderProductPriceCut: { textDecorationLine: "line-through" },
});
