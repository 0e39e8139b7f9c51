/*
 * Draws the amount to pay as a header that folds away the coupons and the price summary beneath
 * it. All figures are worked out from `purchase.cart` on each render, so a changed cart shows up
 * here without any copy to update. The only state kept here is whether the section is open.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../components/buttons/Touch";
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { rupeesOrDash } from "../../utils/catalogue/prices";
import { shopOf } from "../../utils/catalogue/product";
import { text } from "../bag/commonStyles";
import { cartAmounts } from "../bag/state/cartAmounts";
import { OrderSummaryPriceSection } from "../bag/summary/OrderSummaryPriceSection";
import { CouponCode, type CouponSheet } from "../checkout/coupons/CouponCode";
import { Chevron } from "../payment/parts";
import { type Purchase, rowsIn } from "../payment/state/purchase";
import { paymentStyles as look } from "../payment/styles";

type Props = {
  purchase: Purchase;
  couponSheet: CouponSheet;
  /**
   * The coupon code is optional. `CouponCode` reports three arguments, of which the middle one is
   * dropped on the way to this callback.
   */
  analyticsPress: (clickName: string, couponCode?: string) => void;
};

/** What the product costs, with its coupons. */
export function TotalBuyNow({ purchase, couponSheet, analyticsPress }: Props) {
  // Starts open, so coupons and the price summary are visible before the first press. Folding
  // unmounts both, and any state they hold themselves is lost with them.
  const [isOpen, setOpen] = useState(true);
  const { cart } = purchase;
  // Gives both the count for the summary and, through the first row's shop, the brand name shown
  // there.
  const rows = rowsIn(cart);
  return (
    <View style={look.rule}>
      <Touch aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={[look.block, look.row]}>
        <Text style={styles.shipTo}>{UIStrings.TOTAL}</Text>
        <Text testID="payable" style={look.strong}>
          {rupeesOrDash(cartAmounts(cart).payable)}
        </Text>
        <Text style={[look.note, look.grow]}>{`(${UIStrings.INCLUDES_TAX})`}</Text>
        <Chevron isOpen={isOpen} />
      </Touch>
      {isOpen && (
        <>
          <CouponCode
            purchase={purchase}
            couponSheet={couponSheet}
            analyticsPress={(name, _kind, code) => analyticsPress(name, code)}
          />
          <OrderSummaryPriceSection
            cart={cart}
            cartCount={rows.length}
            brand={BrandConstants.BRAND_NAME_MAPPING[shopOf(rows[0])]}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  shipTo: {
    ...text(12, themeFonts.oswaldRegular, themeColors.textGray2),
    textTransform: "uppercase",
  },
});
