/*
 * Lists how a line's bag total came down to the net amount paid: discounts, shipping, and then
 * what was covered by credits, points or vouchers. Amounts pass through `paise` and are turned
 * into text by `paiseAsRupees`. Rows for the bag total, discounts and payments drop out when they
 * come to zero, while shipping and the net amount stay. `ViewBreakdown` puts the same list into a
 * sheet and holds only whether that sheet is open.
 */
import { useState } from "react";
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { paise, paiseAsRupees } from "../state/amounts";
import type { OrderListItem } from "../state/orderLine";
import { BorderedLink, ValueLabel } from "./pieces";
import { orderStyles } from "./styles";

type Amount = [label: string, amount: string | number | null | undefined];

/**
 * Each amount becomes a list of one row or of none, which `flatMap` joins: of two amounts where
 * one comes to 0, one row is left. The labels later serve as React keys, so they must differ
 * within a group.
 */
const withValue = (...amounts: Amount[]) =>
  amounts.flatMap(([label, amount]) =>
    paise(amount) ? [{ label, value: paiseAsRupees(paise(amount)) }] : [],
  );

/** How a line's price came about, and what it was paid with. */
export function OrderDetailPriceBreakDown({ priceBreakUp: line }: { priceBreakUp: OrderListItem }) {
  // A list of at most one row, so that a missing bag total needs no check of its own when drawn.
  const total = withValue([UIStrings.BAG_TOTAL, line.originalPrice]);
  // The minus sign is put on when the rows are drawn; the amounts come here without it.
  const discounts = withValue(
    [UIStrings.PRODUCT_DISCOUNTS, line.discountPerPiece],
    [UIStrings.COUPON_DISCOUNTS, line.couponDiscountPerPiece],
  );
  // Kept apart from the discounts because they are drawn without a minus, under a rule that
  // appears only when a row is left.
  const payments = withValue(
    [UIStrings.CREDITS, line.creditDiscountPerPiece],
    [UIStrings.LOYALITY_POINT, line.loyaltyDiscountPerPiece],
    [UIStrings.EGV, line.egvDiscountPerPiece],
  );
  return (
    <>
      {total.map((row) => (
        <ValueLabel key={row.label} {...row} />
      ))}
      {discounts.map(({ label, value }) => (
        <ValueLabel key={label} label={label} value={`- ${value}`} style={orderStyles.grey} />
      ))}
      <ValueLabel label={UIStrings.SHIPPING} value={UIStrings.FREE} />
      {payments.length > 0 && <View style={orderStyles.rule} />}
      {payments.map((row) => (
        <ValueLabel key={row.label} {...row} />
      ))}
      <View style={orderStyles.rule} />
      <ValueLabel label={UIStrings.NET_PAID} value={paiseAsRupees(paise(line.netPrice))} />
      {!!line.loyaltyPointsEarned && (
        <ValueLabel label={UIStrings.LOYALTY_POINTS_EARNED} value={line.loyaltyPointsEarned} />
      )}
    </>
  );
}

/**
 * `style` is applied after the link's own `alignSelf`, so a caller can override it.
 */
type LinkProps = {
  line: OrderListItem;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The link that shows the same in a sheet. */
export function ViewBreakdown({ line, style, textStyle }: LinkProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <BorderedLink
        text={UIStrings.VIEW_BREAKDOWN}
        onPress={() => setOpen(true)}
        style={[{ alignSelf: "flex-start" }, style]}
        textStyle={textStyle}
      />
      <ModalView
        isCommon
        title={UIStrings.PRICE_DETAILS}
        visibility={isOpen}
        onChangeVisibility={setOpen}
      >
        <ScrollView contentContainerStyle={orderStyles.section}>
          <OrderDetailPriceBreakDown priceBreakUp={line} />
        </ScrollView>
      </ModalView>
    </>
  );
}
