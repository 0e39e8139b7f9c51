import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import { inRupees } from "../../../utils/catalogue/prices";
import { htmlDecode } from "../../../utils/text/texts";
import { PriceLine } from "../../bag/rows/PriceLine";
import { isExpress } from "../../bag/state/bagGroups";
import { cartAmounts } from "../../bag/state/cartAmounts";
import type { CartItem, CartResponse } from "../../bag/state/cartRecords";
import { pictureOf } from "../../bag/state/cartRecords";
import { rowKey } from "../../bag/state/rowChanges";
import { OrderSummaryPriceSection } from "../../bag/summary/OrderSummaryPriceSection";
import { Chevron } from "../../payment/parts";
import { rowsIn } from "../../payment/state/purchase";
import { paymentStyles as look } from "../../payment/styles";

export const piecesIn = (cart?: CartResponse) =>
  rowsIn(cart).reduce((count, { quantity = 0 }) => count + quantity, 0);

const ProductsSummary = ({ rows }: { rows: readonly CartItem[] }) =>
  rows.map((row) => (
    <View key={rowKey(row)} style={[look.block, look.rule, styles.product]}>
      <Picture source={pictureOf(row)} style={styles.productImage} />
      <View style={[look.grow, styles.texts]}>
        <Text style={look.caption}>{htmlDecode(row.brand)}</Text>
        <Text numberOfLines={1} style={look.body}>
          {htmlDecode(row.name)}
        </Text>
        <PriceLine row={row} styles={styles} style={look.row} />
        <Text
          style={look.note}
        >{`Size : ${showSizeText(row.size)} | Quantity : ${row.quantity ?? 0}`}</Text>
        <View style={look.row}>
          {isExpress(row) && <Icon name="IC_EXPRESS" size={20} color={themeColors.darkGreen} />}
          <Text style={[look.good, look.grow]}>{row.timeline?.timelineCheckoutMsg}</Text>
        </View>
      </View>
    </View>
  ));

/** What is being bought; while it is closed, when it will come. */
export function CheckoutOrderSummary({
  cart,
  estimate,
}: {
  cart?: CartResponse;
  estimate?: string;
}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Touch
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={[look.block, styles.texts]}
      >
        <View style={look.row}>
          <Icon name="IC_BAG" size={22} />
          <Text style={look.title}>{UIStrings.SHOW_ORDER_SUMMARY}</Text>
          <View style={look.grow}>
            <Chevron isOpen={isOpen} />
          </View>
          <Text style={look.heading}>{inRupees(cartAmounts(cart).payable)}</Text>
        </View>
        {!isOpen && !!estimate && <Text style={[look.good, styles.estTopTxt]}>{estimate}</Text>}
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

const styles = StyleSheet.create({
  product: { flexDirection: "row", paddingVertical: 12 },
  productImage: { width: 80, height: 120, borderRadius: 3 },
  texts: { gap: 4 },
  estTopTxt: { marginStart: 32 },
  costPrice: look.strong,
  sellingPrice: { ...look.note, textDecorationLine: "line-through" },
  discountPrice: look.link,
});
