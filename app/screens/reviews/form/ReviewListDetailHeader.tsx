/*
 * Draws a tinted band with the order's number, date and payment mode, plus a label for certain
 * order statuses. Everything comes from the one order line passed in: the tint follows from the
 * order's actions and the label from a lookup by status, independently of each other.
 */
import { StyleSheet, Text, View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { getDateDDMMMYYYY } from "../../../utils/text/times";
import { Fact } from "../../orders/shared/pieces";
import type { OrderListItem } from "../../orders/state/orderLine";
import { getOrderActions, tintOf } from "../../orders/status/orderActions";

/**
 * "Refunded" is shown as "Order Refunded". A status outside these keys gives undefined, and the
 * label is then left out altogether.
 */
const reviewOrderStatusMapping = new Map([
  ["Delivered", "Order Completed"],
  ["Refunded", "Order Refunded"],
]);

/** The order of the item under review. */
export function ReviewListDetailHeader({ orderData: line }: { orderData: OrderListItem }) {
  const title = reviewOrderStatusMapping.get(line.orderStatus ?? "");
  return (
    <Gradient
      colors={tintOf(getOrderActions(line))}
      angle={101}
      style={orderListDetailHeaderStyles.band}
    >
      <View style={[pageStyles.apart, orderListDetailHeaderStyles.row]}>
        <Fact label={UIStrings.ORDER_NO} value={line.orderNo ?? line.OrderId} />
        <Fact label={UIStrings.ORDER_DATE} value={getDateDDMMMYYYY(line.orderPlacedDate)} />
      </View>
      <View style={[pageStyles.apart, orderListDetailHeaderStyles.row]}>
        <Fact label={UIStrings.PAYMENT} value={line.paymentMode} />
        {title && (
          <Text style={[pageStyles.hint, orderListDetailHeaderStyles.statusText]}>{title}</Text>
        )}
      </View>
    </Gradient>
  );
}

/**
 * Wrapping lets a long fact move to the next line on a narrow screen. The label needs overflow
 * hidden because iOS doesn't clip a Text's background to its borderRadius otherwise.
 */
const orderListDetailHeaderStyles = StyleSheet.create({
  band: { gap: 6, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexWrap: "wrap" },
  statusText: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 5,
    overflow: "hidden",
    color: themeColors.textWhite,
    backgroundColor: themeColors.textSuccess,
  },
});
