import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { toIndianCurrency } from "../../utils/prices";
import type { CartRecord, CartResponse } from "./cartRecords";
import { bagStyles } from "./styles";

const { INR, INR_NEGATIVE, LOYALITY_DISCOUNT, CREDITS } = UIStrings;

type Discounts = readonly { offer_name?: string; actual_discount?: number | string }[];
const sum = (discounts: Discounts) =>
  discounts.reduce((total, { actual_discount }) => total + (Number(actual_discount) || 0), 0);

type Props = {
  cartCount?: number;
  cartData?: readonly CartRecord[];
  completeCartData?: CartResponse;
};

const Line = ({ label, amount, strong }: { label: string; amount: string; strong?: boolean }) => (
  <View style={[bagStyles.apart, styles.line]}>
    <Text style={bagStyles.text}>{label}</Text>
    <Text style={strong ? bagStyles.strong : bagStyles.text}>{amount}</Text>
  </View>
);

/** From the list prices down to what is to be paid. The amounts are the back end's own. */
export function OrderSummaryPriceSection({
  cartCount = 0,
  cartData = [],
  completeCartData = {},
}: Props) {
  const [bag] = cartData;
  if (!bag) return null;
  const discounts = bag.discounts ?? [];
  const named = (word: string) => discounts.filter(({ offer_name }) => offer_name?.includes(word));
  const paidBy = [
    { label: UIStrings.MY_LOYALITY_POINT, used: named(LOYALITY_DISCOUNT) },
    { label: UIStrings.MY_CREDITS, used: named(CREDITS) },
  ];
  const coupons = completeCartData.discountDetails?.coupons ?? [];
  const saved = Number(bag.totalproductdiscount) || 0;
  const less = (amount: number) => `${INR_NEGATIVE} ${toIndianCurrency(amount)}`;
  const payable = (Number(bag.totalprice) || 0) - (Number(bag.totaldiscount) || 0);
  return (
    <View style={styles.section}>
      <Line
        label={`${UIStrings.BAG_TOTAL}${cartCount ? ` (${cartCount})` : ""}`}
        amount={`${INR} ${toIndianCurrency(bag.totalmrp)}`}
      />
      {saved > 0 && <Line label={`${UIStrings.PRODUCT_SAVINGS}:`} amount={less(saved)} />}
      {coupons.length > 0 && (
        <Line label={`${UIStrings.COUPON_SAVINGS}:`} amount={less(sum(coupons))} />
      )}
      <Line label={`${UIStrings.SHIPPING}:`} amount={UIStrings.FREE} strong />
      <View style={[bagStyles.line, styles.divider]} />
      {paidBy.some(({ used }) => used.length > 0) && (
        <>
          {paidBy.map(
            ({ label, used }) =>
              sum(used) > 0 && <Line key={label} label={`${label}:`} amount={less(sum(used))} />,
          )}
          <View style={[bagStyles.line, styles.divider]} />
        </>
      )}
      <View style={[bagStyles.apart, styles.line]}>
        <Text style={styles.payable}>
          {`${UIStrings.PAYABLE_AMOUNT}:\n`}
          <Text style={styles.tax}>{`(${UIStrings.INCLUDES_TAX})`}</Text>
        </Text>
        <Text style={styles.payable}>{`${INR} ${toIndianCurrency(payable)}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 20, backgroundColor: themeColors.white },
  line: { paddingHorizontal: 20, marginBottom: 10 },
  divider: { marginBottom: 12 },
  payable: {
    fontFamily: themeFonts.heebo_bold,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.black,
  },
  tax: { fontFamily: themeFonts.heebo, fontSize: 12, color: themeColors.textGray2 },
});
