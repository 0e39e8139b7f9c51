/*
 * Draws coupons as cards, each with a button that applies the coupon or takes it off. Whether a
 * card shows as applied is not held here: it is worked out from the cart on every render, so a
 * press only calls a handler, and the card changes when a new cart comes in as a prop. CouponList
 * hands the same cart, handlers and flags to each card. A coupon the bag does not yet qualify for
 * also shows what is lacking, with links to shop for it.
 */
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { toIndianCurrency } from "../../../utils/catalogue/prices";
import { toId } from "../../../utils/ids";
import { cartAmounts } from "../../bag/state/cartAmounts";
import type { CartResponse } from "../../bag/state/cartRecords";
import { Link } from "../../payment/parts";
import { paymentStyles as look } from "../../payment/styles";
import { appliedIn, type Coupon, isEmployeeOffer } from "./couponActions";

/** What can be done with a coupon, and the cart that says whether it is applied. */
export type CouponHandlers = {
  /**
   * Without a cart no coupon counts as applied, so each row offers to apply.
   */
  cart?: CartResponse;
  onApply: (coupon: Coupon) => void;
  onRemove: (coupon: Coupon) => void;
  onTerms: (coupon: Coupon) => void;
  /**
   * The link is the one that came with the pressed message, and may be missing.
   */
  onShopNow: (coupon: Coupon, link?: string) => void;
};

type Props = CouponHandlers & {
  coupon: Coupon;
  /**
   * When false, the button is switched off, unless the coupon is already applied, and the lacking
   * items are listed.
   */
  isAvailable?: boolean;
  /** Under the bill the saving comes first, in the sheet the code. */
  isUnderBill?: boolean;
};

type PartialProps = Pick<CouponHandlers, "onShopNow"> & { coupon: Coupon };

/** What the bag still lacks for the coupon. */
const RenderPartialCouponSec = ({ coupon, onShopNow }: PartialProps) => (
  <View style={[look.rule, styles.partial]}>
    {!!coupon.partial_coupon_message && (
      <Text style={look.error}>{coupon.partial_coupon_message}</Text>
    )}
    {coupon.partial_cart_message?.map(({ message, shop_now_link }) => (
      <View key={message} style={look.ends}>
        <Text style={[look.note, look.grow]}>{message}</Text>
        <Link label={UIStrings.SHOP_NOW} onPress={() => onShopNow(coupon, shop_now_link)} />
      </View>
    ))}
  </View>
);

function CouponRow({ coupon, isAvailable = true, isUnderBill, cart, ...on }: Props) {
  const isEmployee = isEmployeeOffer(coupon);
  // An employee offer matches any employee offer in the cart, by its promo type. Other coupons
  // match by id: the cart's entry has it in id_cart_rule, while a listed coupon may have it in
  // offer_id, which goes first.
  const applied = appliedIn(cart).find((other) =>
    isEmployee
      ? isEmployeeOffer(other)
      : toId(other.id_cart_rule) === toId(coupon.offer_id ?? coupon.id_cart_rule),
  );
  // An applied coupon stays enabled even in the unavailable list, or it could not be taken off
  // from there.
  const isEnabled = isAvailable || !!applied;
  const code = isEmployee ? UIStrings.EMPLOYEE : coupon.coupon_code;
  const verb = applied ? UIStrings.REMOVE : UIStrings.APPLY;
  const brand = !isEmployee && (
    <Text numberOfLines={1} style={[look.note, styles.brand]}>
      {BrandConstants.BRAND_NAME_MAPPING[toId(coupon.shop_id)]}
    </Text>
  );
  const codeMark = !!code && (
    <Text style={[look.strong, styles.code, !isEnabled && look.dim]}>{code}</Text>
  );
  // The label joins verb and code, such as "Apply BNSAVE10", so that the buttons of several rows
  // can be told apart.
  const action = (
    <Touch
      label={`${verb} ${code}`}
      disabled={!isEnabled}
      hitSlop={12}
      onPress={() => (applied ? on.onRemove : on.onApply)(coupon)}
      style={!isEnabled && styles.off}
    >
      <Text style={[look.heading, styles.verb, { color: applied ? "#7E7E7E" : "#128103" }]}>
        {verb}
      </Text>
    </Touch>
  );

  if (applied) {
    // For an employee offer the amount is the cart's coupon savings, as `applied` is merely the
    // first employee entry found and the offer can cover several entries.
    const saved = isEmployee ? cartAmounts(cart).couponSavings : applied.cart_offer_savings;
    return (
      <View style={[look.row, styles.card, styles.applied]}>
        {codeMark}
        <View style={look.grow}>
          {brand}
          <Text style={look.good}>{`Applied ₹${toIndianCurrency(saved)} Off`}</Text>
        </View>
        {action}
      </View>
    );
  }

  const { cart_offer_savings } = coupon;
  // A missing saving becomes NaN, which is not above 0, so the line is left out just as for 0. A
  // saving of 321 reads "Get ₹321 off".
  const saving = Number(cart_offer_savings) > 0 && (
    <View style={look.row}>
      <Text style={look.good}>{`Get ₹${toIndianCurrency(cart_offer_savings)} off`}</Text>
      {isAvailable && brand}
    </View>
  );
  const codeLine = (
    <View style={look.ends}>
      {codeMark}
      {action}
    </View>
  );
  // Under the bill the order is saving, description, code; in the sheet it is code, description,
  // saving. In the sheet an unavailable coupon has its brand on top, while an available one has it
  // beside the saving.
  return (
    <View style={styles.card}>
      {isUnderBill ? saving : !isAvailable && brand}
      {!isUnderBill && codeLine}
      <View style={look.ends}>
        <Text style={[look.note, look.grow]}>{coupon.offer_description}</Text>
        <Link label={UIStrings.T_C} onPress={() => on.onTerms(coupon)} />
      </View>
      {isUnderBill ? codeLine : saving}
      {!isAvailable && <RenderPartialCouponSec coupon={coupon} onShopNow={on.onShopNow} />}
    </View>
  );
}

/**
 * The key joins offer id and code, and that pair has to be unique within the list for React to
 * keep the rows apart.
 */
export const CouponList = ({
  coupons,
  ...row
}: Omit<Props, "coupon"> & { coupons: readonly Coupon[] }) =>
  coupons.map((coupon) => (
    <CouponRow key={`${coupon.offer_id} ${coupon.coupon_code}`} coupon={coupon} {...row} />
  ));

/**
 * `applied` comes after `card` in the style array, where the later entry wins, so it names only
 * the colours that differ.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: themeColors.lightGray2,
    borderRadius: 8,
  },
  applied: { borderColor: themeColors.textSuccess, backgroundColor: themeColors.lightgreenshade },
  code: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: themeColors.textOrange,
    borderRadius: 4,
  },
  brand: { flexShrink: 1 },
  verb: { fontSize: 13 },
  off: { opacity: 0.3 },
  partial: { gap: 4, paddingTop: 8 },
});
