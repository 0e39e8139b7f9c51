/*
 * Tells the facts of order lines: the shipment and refund numbers, and for the further lines of an
 * order their price, status and day of delivery. OtherLines gives each line to an item together
 * with the whole order, because dateOf may need the order's dates where the line has none. Rows
 * whose value is missing are left out, so a line shows just what is known of it.
 */
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { getDateDDMMM } from "../../../utils/text/times";
import { OrderProductItem } from "../shared/OrderProductItem";
import { ViewBreakdown } from "../shared/PriceBreakDown";
import { Section, ValueLabel } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import { paise, paiseAsRupees } from "../state/amounts";
import type { OrderDetailData } from "../state/detailData";
import type { OrderListItem } from "../state/orderLine";
import { isAmong, isCancelled, OrderSteps } from "../status/statusWords";

/**
 * An empty value hides the whole row, label included; callers rely on this and pass a falsy value
 * instead of testing first.
 */
const ShipmentNumber = ({ label, value }: { label: string; value?: string | number }) =>
  value ? (
    <Text style={[orderStyles.bold, styles.shipmentTitle]}>
      {`${label}: `}
      <Text style={[orderStyles.text, styles.shipmentTitle]}>{value}</Text>
    </Text>
  ) : null;

/** The numbers by which courier and bank know a line. */
export function ShipmentNumbers({ line }: { line: OrderListItem }) {
  // A line without shipment data yields undefined for both numbers, and the check below can then
  // hide the section.
  const { shipmentId, trackingNumber } = line.shipmentData ?? {};
  const isRefund = isAmong(
    line.groupByOrderStatus,
    OrderSteps.REFUNDED,
    OrderSteps.REFUND_INITIATED,
  );
  // The refund number counts only in the two refund states. Once present it also turns the heading
  // into REFUND_DETAILS, even if shipment numbers stand below it.
  const utr = isRefund ? line.refundUtrNumber : undefined;
  if (!shipmentId && !trackingNumber && !utr) return null;
  return (
    <View style={[orderStyles.section, styles.shipmentDetailView]}>
      <Text role="heading" style={styles.shippingText}>
        {utr ? UIStrings.REFUND_DETAILS : UIStrings.SHIPMENT_DETAILS}
      </Text>
      <ShipmentNumber label={UIStrings.SHIPMENT_NUMBER} value={shipmentId && line.shipmentNumber} />
      <ShipmentNumber
        label={UIStrings.AWB_NUMBER}
        value={trackingNumber && (line.returnData?.trackingNumber ?? trackingNumber)}
      />
      <ShipmentNumber label={UIStrings.UTR_NUMBER} value={utr} />
    </View>
  );
}

/** When a line came, or will. A store that delivers names its own day. */
function dateOf(
  line: OrderListItem,
  order: OrderDetailData,
): [label: string, date?: string] | undefined {
  const { groupbystatus: status, id_store } = line;
  // The first rule that fits wins. A cancelled line has no day, a delivered one has its real day,
  // and a delay message holds back every forecast that follows.
  if (isCancelled(status)) return;
  if (isAmong(status, OrderSteps.STATUS_DELIVERED))
    return [UIStrings.DELIVERED_ON, line.deliveredDate];
  if (line.shipmentDelayedMsg) return;
  // Just the first entry is read, and an empty list leaves byStore undefined. For id_store 7 the
  // day comes from byStore[7][0]; if the store has no entry, the label returns without a date and
  // the row is skipped.
  const [byStore] = order.storeExpectedDeliveryDate;
  if (id_store && byStore)
    return [UIStrings.DELIVERY_BY, byStore[id_store]?.[0]?.expectedDeliveryDate];
  if (isAmong(status, OrderSteps.DELIVERY_BY_STATUS)) {
    const ofOrder = order.addressAndDeliveryDate?.expectedDeliveryDate;
    // The line's own day goes before the order's, and || passes over an empty string as well as a
    // missing value.
    return [UIStrings.DELIVERY_BY, line.expectedDeliveryDate || ofOrder];
  }
}

type Props = { line: OrderListItem; order: OrderDetailData };

function OrderDetailShipmentItem({ line, order }: Props) {
  // When dateOf returns nothing this unpacks to an empty label and no date, so the date row stays
  // away.
  const [label = "", date] = dateOf(line, order) ?? [];
  return (
    <Section>
      <OrderProductItem productData={line} />
      <ValueLabel label={UIStrings.GRAND_TOTAL} value={paiseAsRupees(paise(line.totalPrice))} />
      <ViewBreakdown line={line} style={styles.atEnd} />
      {!!line.groupbystatus && <ValueLabel label={UIStrings.STATUS} value={line.groupbystatus} />}
      {!!date && <ValueLabel label={label} value={getDateDDMMM(date)} />}
    </Section>
  );
}

type ListProps = { title: string; lines: OrderListItem[]; order: OrderDetailData };

/** Further lines of the open order, each by its own status. */
export const OtherLines = ({ title, lines, order }: ListProps) =>
  lines.length > 0 && (
    <View style={orderStyles.raised}>
      <Text role="heading" style={[orderStyles.heading, orderStyles.section]}>
        {title}
      </Text>
      {lines.map((line) => (
        <OrderDetailShipmentItem
          key={line.uniqueId ?? line.orderItemId}
          line={line}
          order={order}
        />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  shipmentDetailView: { gap: 4, backgroundColor: themeColors.light_cream },
  shippingText: {
    fontFamily: themeFonts.heebo,
    fontSize: 18,
    textTransform: "uppercase",
    color: themeColors.textBlack2,
  },
  shipmentTitle: { fontSize: 16, lineHeight: 24 },
  atEnd: { alignSelf: "flex-end" },
});
