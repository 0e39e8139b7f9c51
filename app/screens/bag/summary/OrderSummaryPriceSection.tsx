/*
 * Lists the amounts of a cart from the bag total through the savings and shipping to the payable
 * sum. cartAmounts supplies the figures, and the lines here only choose which to show and in what
 * order. The bag, the checkout and the purchase of one product share it: brand and showsShipping
 * switch between their layouts.
 */
import { type StyleProp, Text, type TextStyle, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { rupeesOrDash } from "../../../utils/catalogue/prices";
import { cartAmounts } from "../state/cartAmounts";
import type { CartResponse } from "../state/cartRecords";
import { orderSummaryPriceSection as styles } from "./styles";

/**
 * The amount is finished text and not a number, so that the shipping line can carry a word in
 * place of a sum.
 */
type LineProps = { label: string; amount: string; look?: StyleProp<TextStyle> };

const Line = ({ label, amount, look = styles.subTitleRight }: LineProps) => (
  <View style={styles.indivdualPaySection}>
    <Text style={styles.subTitle}>{label}</Text>
    <Text style={look}>{amount}</Text>
  </View>
);

/**
 * Without an amount, or with 0, there is no line. The double negation matters: a bare 0 would be
 * handed to React Native as text outside a Text element, which it refuses.
 */
const Deduction = ({ label, amount }: { label: string; amount?: number }) =>
  !!amount && <Line label={`${label}:`} amount={rupeesOrDash(amount, UIStrings.INR_NEGATIVE)} />;

type Props = {
  cart?: CartResponse;
  cartCount?: number;
  /** The brand whose points and credits are listed. Only given where one product is bought at once. */
  brand?: string;
  /** For the checkout: the sum is larger, and shipping shows its price. Elsewhere it is always called free. */
  showsShipping?: boolean;
};

/** From the list prices down to what is to be paid. The amounts are the back end's own. */
export function OrderSummaryPriceSection({ cart, cartCount = 0, brand, showsShipping }: Props) {
  // Covers a missing cart, missing results and an empty list alike, so cartAmounts is only called
  // with at least one row.
  if (!cart?.results?.[0]) return null;
  const { bagTotal, productSavings, couponSavings, shipping, loyalty, credits, vouchers, payable } =
    cartAmounts(cart, !!(brand || showsShipping));
  const { LOYALITY_POINT, MY_LOYALITY_POINT, CREDITS, MY_CREDITS } = UIStrings;
  // Kept apart because its place depends on the brand: right under the bag total without one,
  // after the vouchers with one.
  const onProducts = <Deduction label={UIStrings.PRODUCT_SAVINGS} amount={productSavings} />;
  // Moves in the same way: the points stand before the credits without a brand and after them with
  // one.
  const byPoints = (
    <Deduction label={brand ? `${brand} ${LOYALITY_POINT}` : MY_LOYALITY_POINT} amount={loyalty} />
  );

  // A cartCount of 3 adds " (3)" to the first label, and 0 adds nothing. A shipping price of 99 is
  // shown as a sum only with showsShipping; without it, or with a price of 0, the line says FREE.
  // The second rule is drawn only if there are points or credits above it.
  return (
    <View style={styles.paySection}>
      <Line
        label={`${UIStrings.BAG_TOTAL}${cartCount ? ` (${cartCount})` : ""}`}
        amount={rupeesOrDash(bagTotal)}
      />
      {!brand && onProducts}
      <Deduction label={UIStrings.COUPON_SAVINGS} amount={couponSavings} />
      <Deduction label={UIStrings.EGV} amount={vouchers} />
      {brand && onProducts}
      <Line
        label={`${UIStrings.SHIPPING}:`}
        amount={showsShipping && shipping ? rupeesOrDash(shipping) : UIStrings.FREE}
        look={styles.freeText}
      />
      <View style={styles.line} />
      {!!(loyalty || credits) && (
        <>
          {!brand && byPoints}
          <Deduction label={brand ? `${brand} ${CREDITS}` : MY_CREDITS} amount={credits} />
          {brand && byPoints}
          <View style={styles.line} />
        </>
      )}
      <View style={styles.paymentContainer}>
        <Text style={styles.payable}>
          {`${UIStrings.PAYABLE_AMOUNT}:\n`}
          <Text
            style={[styles.tax, showsShipping && styles.largeTax]}
          >{`(${UIStrings.INCLUDES_TAX})`}</Text>
        </Text>
        <Text style={[styles.totalText, showsShipping && styles.finalCartText]}>
          {rupeesOrDash(payable)}
        </Text>
      </View>
    </View>
  );
}
