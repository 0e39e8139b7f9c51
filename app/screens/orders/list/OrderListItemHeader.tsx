/*
 * Heads a card in the order list with the status icon, a title, a note below it and the order
 * number as a link. titleOf and noteOf find the words from the line alone, and the component only
 * places them. A failed exchange is the exception: its note gives way to a message about the
 * refund with a link to the shopper's credits.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { getDateDDMMMYYYY } from "../../../utils/text/times";
import { InlineLink, Line, OrderNumberLink } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import type { OrderListItem } from "../state/orderLine";
import { statusMessage } from "../status/offers";
import { ACTION, getOrderActions } from "../status/orderActions";
import { StatusIcon } from "../status/StatusIcon";
import {
  getIconStatusMapping,
  getIconStatusMappingAssets,
  hasNoRefund,
  isAmong,
  OrderSteps,
} from "../status/statusWords";

function titleOf(line: OrderListItem) {
  const { groupByOrderStatus: status = "", exchangeCreated } = line;
  // Either sign is enough, the word in the status or the flag on the line. The default above lets
  // includes run on a line without a status.
  const isExchange = status.includes(UIStrings.EXCHANGE) || exchangeCreated;
  // An exchange is titled by its bare status unless hasNoRefund holds; then it gets statusMessage
  // like other lines.
  return isExchange && !hasNoRefund(status, line) ? status : statusMessage(line);
}

function noteOf(line: OrderListItem) {
  const { groupByOrderStatus: status, shipmentDelayedMsg } = line;
  // Without a date the result is falsy, so no words are left standing with nothing after them.
  const dated = (words: string, date?: string) => date && `${words} ${getDateDDMMMYYYY(date)}`;
  // Tested first, so an open payment hides any note about delivery.
  if (getOrderActions(line)?.id === ACTION.COMPLETE_PAYMENT) return "Payment Failure";
  if (isAmong(status, OrderSteps.STATUS_DELIVERED)) {
    return dated(UIStrings.DELIVERED_ON, line.shipmentData?.deliveredDate);
  }
  // A delay message holds back the promised day, as dateOf does on the detail screen.
  if (!shipmentDelayedMsg && isAmong(status, OrderSteps.DELIVERY_BY_STATUS)) {
    return dated(UIStrings.DELIVER_BY, line.deliveredDate);
  }
}

/** Where a line is, and the way to its order. */
export function OrderListItemHeader({ line, onOpen }: { line: OrderListItem; onOpen: () => void }) {
  const navigation = useNavigation();
  const status = line.groupByOrderStatus;
  // Asked with the same status and line as StatusIcon gets, to colour the title from the icon's
  // mapping.
  const { iconBgColor } = getIconStatusMappingAssets(getIconStatusMapping(status, line).iconStatus);
  const title = titleOf(line);
  return (
    <View style={[orderStyles.row, styles.header]}>
      <StatusIcon status={status} line={line} />
      <View style={orderStyles.fill}>
        <Line text={title} style={[orderStyles.bold, styles.text, { color: iconBgColor }]} />
        {title === UIStrings.EXCHANGE_FAILED ? (
          <Text style={[orderStyles.text, styles.text]}>
            {UIStrings.EXCHANGE_REFUND_MSG}
            <InlineLink
              text={UIStrings.CREDITS_ACCOUNT}
              style={orderStyles.bold}
              onPress={() => NavigationService.navigate(navigation, ROUTE_NAMES.MY_CREDIT)}
            />
          </Text>
        ) : (
          <Line text={noteOf(line)} style={styles.text} />
        )}
      </View>
      <OrderNumberLink text={line.orderNo || String(line.OrderId)} onPress={onOpen} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20, paddingVertical: 12 },
  text: { lineHeight: 22 },
});
