/*
 * Turns the first cart record into the lines of a bill, from the bag total through savings and
 * shipping to the payable amount. Loyalty points and credits are picked out of the record's
 * discounts by name, and coupons come from the complete cart response. Those lines explain the
 * bill but don't feed the last one, which is worked out from the record's own totals.
 */
import { type StyleProp, Text, type TextStyle, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { toIndianCurrency } from "../../utils/prices";
import type { CartRecord, CartResponse } from "./cartRecords";
import { orderSummaryPriceSection as styles } from "./styles/summary";

const { INR, INR_NEGATIVE, LOYALITY_DISCOUNT, CREDITS } = UIStrings;

type Discounts = readonly { offer_name?: string; actual_discount?: number | string }[];
/**
 * Amounts may be numbers or text, and a missing or unreadable one counts as 0: "50", 25 and
 * undefined add up to 75.
 */
const sum = (discounts: Discounts) =>
  discounts.reduce((total, { actual_discount }) => total + (Number(actual_discount) || 0), 0);

type Props = {
  cartCount?: number;
  cartData?: readonly CartRecord[];
  completeCartData?: CartResponse;
};

type LineProps = { label: string; amount: string; look?: StyleProp<TextStyle> };

const Line = ({ label, amount, look = styles.subTitleRight }: LineProps) => (
  <View style={styles.indivdualPaySection}>
    <Text style={styles.subTitle}>{label}</Text>
    <Text style={look}>{amount}</Text>
  </View>
);

/** From the list prices down to what is to be paid. The amounts are the back end's own. */
export function OrderSummaryPriceSection({
  cartCount = 0,
  cartData = [],
  completeCartData = {},
}: Props) {
  // Only the first record counts. With no record there is no bill at all, rather than one full of
  // zeros.
  const [bag] = cartData;
  if (!bag) return null;
  const discounts = bag.discounts ?? [];
  // Matches part of the name, with case. A discount without a name is left out, and one whose name
  // held both words would be counted under both labels.
  const named = (word: string) => discounts.filter(({ offer_name }) => offer_name?.includes(word));
  const paidBy = [
    { label: UIStrings.MY_LOYALITY_POINT, used: named(LOYALITY_DISCOUNT) },
    { label: UIStrings.MY_CREDITS, used: named(CREDITS) },
  ];
  const coupons = completeCartData.discountDetails?.coupons ?? [];
  const saved = Number(bag.totalproductdiscount) || 0;
  const less = (amount: number) => `${INR_NEGATIVE} ${toIndianCurrency(amount)}`;
  // With a totalprice of 1500 and a totaldiscount of 200 this gives 1300. Product savings and
  // coupons are not taken off here, so their lines can't change the result.
  const payable = (Number(bag.totalprice) || 0) - (Number(bag.totaldiscount) || 0);
  return (
    <View style={styles.paySection}>
      <Line
        label={`${UIStrings.BAG_TOTAL}${cartCount ? ` (${cartCount})` : ""}`}
        amount={`${INR} ${toIndianCurrency(bag.totalmrp)}`}
      />
      {saved > 0 && <Line label={`${UIStrings.PRODUCT_SAVINGS}:`} amount={less(saved)} />}
      {coupons.length > 0 && (
        <Line label={`${UIStrings.COUPON_SAVINGS}:`} amount={less(sum(coupons))} />
      )}
      <Line label={`${UIStrings.SHIPPING}:`} amount={UIStrings.FREE} look={styles.freeText} />
      <View style={styles.line} />
      {paidBy.some(({ used }) => used.length > 0) && (
        <>
          {paidBy.map(
            ({ label, used }) =>
              sum(used) > 0 && <Line key={label} label={`${label}:`} amount={less(sum(used))} />,
          )}
          <View style={styles.line} />
        </>
      )}
      <View style={styles.paymentContainer}>
        <Text style={styles.payable}>
          {`${UIStrings.PAYABLE_AMOUNT}:\n`}
          <Text style={styles.tax}>{`(${UIStrings.INCLUDES_TAX})`}</Text>
        </Text>
        <Text style={styles.totalText}>{`${INR} ${toIndianCurrency(payable)}`}</Text>
      </View>
    </View>
  );
}
