/*
 * Shows the refund side of a return: the choice between credits and the original payment, then a
 * summary to confirm. Neither component stores the method. It comes in as refundMethod, and
 * ModeOfReturn reports a press through setRefundMethod, so both steps show the same choice. Prices
 * pass through paise before paiseAsRupees turns them into text.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { RadioMark } from "../../../components/inputs/RadioMark";
import { ModalView } from "../../../components/overlays/ModalView";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { ViewBreakdown } from "../shared/PriceBreakDown";
import { BorderedLink, Line, ValueLabel } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import type { RefundMethod } from "../state/amounts";
import { paise, paiseAsRupees, refundRows, wasPaidWithMoney } from "../state/amounts";
import type { OrderDeliveryAddress, OrderListItem } from "../state/orderLine";
import { ReturnAddressDetails } from "./fields";

type Props = { line: OrderListItem; refundMethod: RefundMethod };

/**
 * These stand under every refund to the original payment; ModeOfReturn adds further ones that
 * depend on the line's discounts.
 */
const NOTES = [
  UIStrings.DURING_A_REFUMD,
  UIStrings.LOYALTY_POINTS_ADDED_BACK_TO_BRAND_DV,
  UIStrings.CREDIT_POINTS_ADDED_BACK_TO_BRAND_BN,
  UIStrings.ANY_PAYMENT_ADDED_BACK_TO_ORG_MODE,
];

/** Lets the shopper choose where the refund goes, and tells what that means. */
export function ModeOfReturn({
  line,
  refundMethod,
  setRefundMethod,
}: Props & { setRefundMethod: (method: RefundMethod) => void }) {
  // Without a brand name the text would begin with a space, which trim removes.
  const credits = `${line.brandname ?? ""} ${UIStrings.CREDITS}`.trim();
  // One element serves both wordings below, so the two methods state the same amount.
  const amount = <Text style={orderStyles.bold}>{paiseAsRupees(paise(line.totalPrice), 2)}</Text>;
  // The mark and aria-checked come from the same comparison, so a screen reader hears the choice
  // that is seen.
  const option = (method: RefundMethod, text: string) => (
    <Touch
      role="radio"
      aria-checked={method === refundMethod}
      onPress={() => setRefundMethod(method)}
      style={[orderStyles.row, styles.refundTouch]}
    >
      <RadioMark isChosen={method === refundMethod} size={20} />
      <Text style={orderStyles.bold}>{text}</Text>
    </Touch>
  );
  // A discount of zero puts the number 0 in the set, not a text. The filter below removes it
  // before joining, so no stray "0" line appears. The set also keeps a text that occurs twice from
  // being shown twice.
  const notes = new Set([
    ...NOTES,
    paise(line.loyaltyDiscountPerPiece) && UIStrings.RETURN_ALL_POINTS_BACK_TO_LOYALTY_POINTS,
    paise(line.egvDiscountPerPiece) && UIStrings.RETURN_EGV_AMOUNT_CREDIT_TO_CREDITS,
  ]);
  // Credits are always offered, the original payment only when wasPaidWithMoney holds. ReturnForm
  // forces "credits" by the same test, so the method in force is always among the options shown.
  // The notes appear for the original payment alone.
  return (
    <>
      <Text style={orderStyles.bold}>{UIStrings.PREFERRED_MODE_REFUND}</Text>
      <ViewBreakdown line={line} textStyle={orderStyles.inputLabel} />
      <View role="radiogroup">
        {option("credits", credits)}
        {wasPaidWithMoney(line) && option("originalMode", UIStrings.BACK_TO_SOURCE)}
      </View>
      {refundMethod === "credits" ? (
        <Text style={orderStyles.text}>
          {`${UIStrings.REFUND_TO} ${credits}: `}
          {amount}
          {`\n${UIStrings.AMOUNT_ADDED_TO} ${UIStrings.REFUND_WILL} ${credits} ${UIStrings.PICKED_IMMEDIATELY}`}
        </Text>
      ) : (
        <>
          <Text style={orderStyles.text}>
            {UIStrings.YOUR_REFUND_OF}
            {amount}
            {`${UIStrings.WILL_BE_CREDITED} ${UIStrings.REFUND_WILL} ${AppConstants.ORIGINAL_PAYMENT_SOURCE.toLowerCase()} ${UIStrings.WITHIN_DAYS}`}
          </Text>
          <Text style={orderStyles.inputLabel}>{`${UIStrings.NOTE}:`}</Text>
          <Line text={[...notes].filter(Boolean).join("\n")} style={orderStyles.small} />
        </>
      )}
    </>
  );
}

/** The last look at pickup and refund before the return is sent. */
export function PrepareForReturn({
  line,
  refundMethod,
  address,
}: Props & { address?: OrderDeliveryAddress }) {
  const [isOpen, setOpen] = useState(false);
  // Used in the sentence and in the dialog, so both agree. It comes from totalPrice and isn't
  // summed from the rows, so a change in refundRows doesn't alter it.
  const total = paiseAsRupees(paise(line.totalPrice));
  // Depends on the method alone: any value but "credits" reads as the original way of payment.
  const target =
    refundMethod === "credits" ? UIStrings.MY_CREDITS : UIStrings.RESPECTIVE_MODE_CONTENT;
  // The rows of the breakdown are keyed by label, so refundRows has to give each row a label of
  // its own.
  return (
    <>
      <Text style={orderStyles.bold}>{UIStrings.CONFIRM_RETURN_REQUEST}</Text>
      <ReturnAddressDetails label={UIStrings.REVERSE_PICKUP_LOCATION} address={address} />
      <Text style={orderStyles.text}>{UIStrings.REVERSE_PICKUP_DESC}</Text>
      <Text style={orderStyles.text}>
        {`${UIStrings.REFUND_DESC} `}
        <Text style={orderStyles.bold}>{total}</Text>
        {` ${UIStrings.TO} `}
        <Text style={orderStyles.bold}>{target}</Text>
      </Text>
      <BorderedLink
        text="VIEW REFUND BREAKDOWN"
        onPress={() => setOpen(true)}
        style={styles.link}
      />
      <ModalView isCommon title="Refund Details" visibility={isOpen} onChangeVisibility={setOpen}>
        <View style={orderStyles.section}>
          {refundRows(line, refundMethod).map(([label, amount]) => (
            <ValueLabel key={label} label={label} value={paiseAsRupees(amount)} />
          ))}
          <View style={orderStyles.rule} />
          <ValueLabel label="Total amount to be refunded" value={total} />
        </View>
      </ModalView>
    </>
  );
}

/**
 * The minimum height keeps the radio rows easy to hit, as the mark itself is only 20 high.
 */
const styles = StyleSheet.create({
  refundTouch: { minHeight: 40 },
  link: { alignSelf: "flex-start", marginBottom: 8 },
});
