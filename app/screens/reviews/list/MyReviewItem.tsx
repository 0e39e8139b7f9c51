/*
 * Draws a card for one order item: a band with its status and a link to the order, then the
 * product and its stars. The band and the body both read the same order line, while the rating and
 * the way to the review come from useRating. Taps pass through small wrappers that report the
 * click before they open anything.
 */
import { useNavigation } from "@react-navigation/native";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { myReviewsReports } from "../../../components/shopperPage/pageReports";
import { pageStyles, raised } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { getDateDDMMMYYYY } from "../../../utils/text/times";
import { openOrderDetail } from "../../orders/orderItemActions";
import { OrderProductItem } from "../../orders/shared/OrderProductItem";
import { BorderedLink } from "../../orders/shared/pieces";
import { StarBlock, useRating } from "../../orders/shared/Rating";
import type { OrderListItem } from "../../orders/state/orderLine";
import { StatusIcon } from "../../orders/status/StatusIcon";
import {
  getIconStatusMapping,
  getIconStatusMappingAssets,
  isAmong,
  OrderSteps,
} from "../../orders/status/statusWords";

/** Something that the shopper received, with its stars and the way to its review. */
export const MyReviewItem = memo(function MyReviewItem({ data }: { data: OrderListItem }) {
  // The memo around the card compares data by reference, so a changed line has to arrive as a new
  // object to be drawn.
  const rating = useRating(data);
  const open = () => {
    // No stars means that a review is still to be written: 0 reports the write cta, 4 the read
    // cta.
    myReviewsReports.press(rating.stars ? "read review cta" : "write review cta");
    return rating.open();
  };
  // In StarBlock's rating, open stands after the spread and so replaces the hook's own; placed
  // before it, the taps would go unreported.
  return (
    <View role="listitem" style={reviewListItemHeaderStyles.card}>
      <ReviewListItemHeader orderData={data} />
      <View style={reviewListItemHeaderStyles.body}>
        <OrderProductItem productData={data} pfm="Review" />
        <StarBlock rating={{ ...rating, open }} />
      </View>
    </View>
  );
});

function ReviewListItemHeader({ orderData: line }: { orderData: OrderListItem }) {
  const navigation = useNavigation();
  const status = line.groupByOrderStatus;
  // The colour is found in two steps, from the status to its iconStatus and from there to the
  // assets. It tints the status message.
  const { iconBgColor: color } = getIconStatusMappingAssets(
    getIconStatusMapping(status).iconStatus,
  );
  // For a status that isn't among the delivered ones this is false and no date is formatted. The
  // double negation below leaves the line out for false and for an empty date alike.
  const deliveredOn =
    isAmong(status, OrderSteps.STATUS_DELIVERED) &&
    getDateDDMMMYYYY(line.shipmentData?.deliveredDate);
  const open = () => {
    // Reported before the navigation starts, as in the card's other link.
    myReviewsReports.adobeClick("order id click");
    openOrderDetail(navigation, line);
  };
  return (
    <Gradient
      colors={themeColors.orderItemHeader}
      angle={101}
      style={[pageStyles.row, reviewListItemHeaderStyles.band]}
    >
      <StatusIcon status={status} />
      <View style={pageStyles.grow}>
        <Text style={[pageStyles.strong, { color }]}>{line.groupbystatusmessage}</Text>
        {!!deliveredOn && (
          <Text style={pageStyles.hint}>{`${UIStrings.DELIVERED_ON} ${deliveredOn}`}</Text>
        )}
      </View>
      <BorderedLink hasArrow text={line.orderNo ?? String(line.OrderId)} onPress={open} />
    </Gradient>
  );
}

const reviewListItemHeaderStyles = StyleSheet.create({
  card: { ...raised, marginBottom: 12 },
  band: { paddingHorizontal: 16, paddingVertical: 12 },
  body: { gap: 14, padding: 16 },
});
