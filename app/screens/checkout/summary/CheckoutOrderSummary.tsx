/*
 * Draws the collapsible order summary of the checkout: a header that can be pressed, and under it
 * the bought products with their price section. The parent owns the open state, and a press on the
 * header only calls onToggle. The cart goes through rowsIn to the product list and through
 * piecesIn to the count of the price section, while the amount in the header comes from
 * cartAmounts. The looks mix the shared payment styles with the sheet at the end.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { OldPrice } from "../../../components/texts/OldPrice";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import { rupeesOrDash, rupeesOrZero } from "../../../utils/catalogue/prices";
import { htmlDecode } from "../../../utils/text/texts";
import { text } from "../../bag/commonStyles";
import { isExpress, piecesOf } from "../../bag/state/bagGroups";
import { cartAmounts } from "../../bag/state/cartAmounts";
import type { CartItem, CartResponse } from "../../bag/state/cartRecords";
import { pictureOf } from "../../bag/state/cartRecords";
import { rowKey } from "../../bag/state/rowChanges";
import { OrderSummaryPriceSection } from "../../bag/summary/OrderSummaryPriceSection";
import { Chevron } from "../../payment/parts";
import { rowsIn } from "../../payment/state/purchase";
import { paymentStyles as look } from "../../payment/styles";

/**
 * Goes through rowsIn, as the product list does, so that the count and the list are taken from the
 * same rows. The cart may be undefined.
 */
export const piecesIn = (cart?: CartResponse) => piecesOf(rowsIn(cart));

/**
 * In characters. A name of 30 is shown whole; one of 31 is cut to its first 30 and gets three
 * dots.
 */
const LONGEST_NAME = 30;

function Product({ row }: { row: CartItem }) {
  const { mrpproductPrice, totalproductprice = 0 } = row;
  // Decoded and trimmed before the length is measured, so that an encoded ampersand counts as the
  // one character it shows and the cut can't fall inside its code.
  const name = htmlDecode(row.name).trim();
  // Both prices go through Number, so "500" and 500 count as equal. With a percentage of 20, an
  // MRP of 1000 and a total of 800, the row shows 800 beside a struck 1000. With a percentage of 0
  // it shows the MRP alone, and so it does without a percentage, as NaN > 0 is false.
  const isReduced =
    Number(row.reduction_percent) > 0 && Number(mrpproductPrice) !== Number(totalproductprice);
  return (
    <View style={[look.block, look.rule, styles.product]}>
      <Picture source={pictureOf(row)} style={styles.productImage} />
      <View style={[look.grow, styles.texts]}>
        <Text style={styles.productBrandTxt}>{htmlDecode(row.brand)}</Text>
        <Text style={look.body}>
          {name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name}
        </Text>
        <View style={look.row}>
          <Text style={styles.costPrice}>
            {rupeesOrZero(isReduced ? totalproductprice : mrpproductPrice, -1)}
          </Text>
          {isReduced && (
            <OldPrice price={rupeesOrZero(mrpproductPrice, -1)} style={styles.sellingPrice} />
          )}
        </View>
        <Text
          style={look.note}
        >{`Size : ${showSizeText(row.size)} | Quantity : ${row.quantity ?? 0}`}</Text>
        <View style={look.row}>
          {isExpress(row) && <Icon name="IC_EXPRESS" size={20} color={themeColors.darkGreen} />}
          <Text style={styles.productEstTxt}>{row.timeline?.timelineCheckoutMsg}</Text>
        </View>
      </View>
    </View>
  );
}

/** Scrolls by itself, so that the bill under many products stays near. */
const ProductsSummary = ({ rows }: { rows: readonly CartItem[] }) => (
  <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.products}>
    {rows.map((row) => (
      <Product key={rowKey(row)} row={row} />
    ))}
  </ScrollView>
);

type Props = { cart?: CartResponse; estimate?: string; isOpen: boolean; onToggle: () => void };

/** What is being bought; while it is closed, when it will come. */
export function CheckoutOrderSummary({ cart, estimate, isOpen, onToggle }: Props) {
  // The estimate is made a boolean before it guards its Text, because React Native accepts no bare
  // string directly inside a View. The list is mounted only while the summary is open, so closing
  // it also forgets how far the list was scrolled.
  return (
    <View>
      <Touch aria-expanded={isOpen} onPress={onToggle} style={[look.block, styles.texts]}>
        <View style={look.row}>
          <Icon name="IC_BAG" size={22} />
          <Text style={styles.titleTxt}>{UIStrings.SHOW_ORDER_SUMMARY}</Text>
          <View style={styles.chevron}>
            <Chevron isOpen={isOpen} />
          </View>
          <Text style={styles.priceTxt}>{rupeesOrDash(cartAmounts(cart).payable)}</Text>
        </View>
        {!isOpen && !!estimate && <Text style={styles.estTopTxt}>{estimate}</Text>}
      </Touch>
      {isOpen && (
        <>
          <ProductsSummary rows={rowsIn(cart)} />
          <View style={look.rule}>
            <OrderSummaryPriceSection cart={cart} cartCount={piecesIn(cart)} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The list has a maximum height, not a fixed one, so a single product leaves no gap below it. A
 * picture of 120 with 12 of padding above and below makes a row of about 144, so two rows already
 * pass 235 and scroll. The chevron's box grows, which pushes the price to the far end of the
 * header.
 */
const styles = StyleSheet.create({
  products: { maxHeight: 235 },
  product: { flexDirection: "row", paddingVertical: 12 },
  productImage: { width: 80, height: 120, borderRadius: 3 },
  productBrandTxt: {
    ...text(13, themeFonts.heebo_bold, themeColors.BlackMana),
    textTransform: "uppercase",
  },
  productEstTxt: { ...text(12, themeFonts.heebo_bold, themeColors.est_color), maxWidth: "80%" },
  texts: { gap: 4 },
  titleTxt: { ...text(16, themeFonts.heebo_medium, themeColors.textBlack1), flexShrink: 1 },
  chevron: { flexGrow: 1 },
  priceTxt: text(16, themeFonts.heebo_bold, themeColors.textBlack1),
  estTopTxt: { ...text(12, themeFonts.interBold, themeColors.est_color), marginStart: 32 },
  costPrice: text(16, themeFonts.heebo_bold),
  sellingPrice: {
    ...text(16, themeFonts.heebo, themeColors.textGray1),
    textDecorationLine: "line-through",
  },
});
