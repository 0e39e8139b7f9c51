/*
 * Lays out the order summary of the bag: a heading, the price lines and the loyalty part. The
 * amounts come from the cart state, while the count and the loyalty part's open state belong to
 * the parent.
 */
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/Icon";
import { UIStrings } from "../../config/uiStrings";
import { useCartActionsState, useCartState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { CartProductLoyalty } from "./CartProductLoyalty";
import { OrderSummaryPriceSection } from "./OrderSummaryPriceSection";
import { bagStyles } from "./styles";

type Props = { count: number; isLoyaltyOpen: boolean; setLoyaltyOpen: (isOpen: boolean) => void };

export function OrderSummary({ count, ...loyalty }: Props) {
  const { mainCartData, mainCompleteCartData } = useCartState();
  // While the cart is marked outdated the old amounts stay in place, styled as pending and
  // announced as busy. The loyalty part stands outside that wrapper and keeps its normal look.
  const { isOutdated } = useCartActionsState();
  return (
    <View style={styles.section}>
      <View style={[bagStyles.row, styles.title]}>
        <Icon name="IC_ORDERS" size={20} />
        <Text role="heading" style={styles.titleText}>
          {UIStrings.ORDER_SUMMARY}
        </Text>
      </View>
      <View aria-busy={isOutdated} style={isOutdated && bagStyles.pending}>
        <OrderSummaryPriceSection
          cartCount={count}
          cartData={mainCartData}
          completeCartData={mainCompleteCartData}
        />
      </View>
      <CartProductLoyalty {...loyalty} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 40, marginBottom: 8 },
  title: { gap: 6, marginStart: 15, marginBottom: 8 },
  titleText: {
    fontFamily: themeFonts.heebo_bold,
    fontSize: 16,
    textTransform: "uppercase",
    color: themeColors.black,
  },
});
