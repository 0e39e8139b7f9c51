/*
 * Draws the cards that explain how one order line stands: a payment that failed, a cancellation by
 * the system, or a delivery with its return window, help and return. Both payment cards fill the
 * same bordered frame, and the header chooses between them, testing for the cancellation before
 * the pending payment. What a line may still do is asked of getOrderActions and offersFor, so
 * changes to those rules reach these cards without edits here. The one state kept is whether the
 * report form is open.
 */
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { useAppDispatch } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { openReturn } from "../orderItemActions";
import { InlineLink, Line, OutlinedButton } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import { oderReOrderApi } from "../state/completePayment";
import type { OrderListItem } from "../state/orderLine";
import { offersFor } from "../status/offers";
import { ACTION, getOrderActions } from "../status/orderActions";
import { OrderReportItem } from "./OrderReportItem";

type Props = { line: OrderListItem };
type NoticeProps = {
  color: string;
  /**
   * Colour of the border. It follows the title's colour when left out, as on the orange payment
   * card; the cancelled card passes its own.
   */
  frame?: string;
  title: string;
  text?: string;
  children?: ReactNode;
};

const Notice = ({ color, frame = color, title, text, children }: NoticeProps) => (
  <View style={[orderStyles.raised, styles.card, { borderWidth: 2, borderColor: frame }]}>
    <View style={orderStyles.row}>
      <Icon name="IC_WARNING" size={32} color={color} />
      <View style={orderStyles.fill}>
        <Text style={[orderStyles.bold, { color }]}>{title}</Text>
        <Line text={text} />
      </View>
    </View>
    {children}
  </View>
);

const OrderStatusPaymentCancelled = () => (
  <Notice
    color={themeColors.textGray2}
    frame={themeColors.textGray1}
    title={UIStrings.SYSTEM_CANCELLATION}
    text={UIStrings.ITEM_OUT_OF_STOCK}
  />
);

/**
 * The button needs a next action on the line. Its text is only tested, not shown, so without one
 * the card still tells of the failure but has nothing to press.
 */
function OrderStatusPaymentPending({ line }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return (
    <Notice color={themeColors.textOrange} title={UIStrings.PAYMENT_FAILURE}>
      {!!getOrderActions(line)?.nextAvailableAction && (
        <ListButton
          buttonText={UIStrings.COMPLETE_PAYMENT}
          onPress={() => dispatch(oderReOrderApi({ orderId: line.OrderId, navigation }))}
        />
      )}
    </Notice>
  );
}

/** Heads a line whose payment failed, or that we cancelled ourselves. */
export function OrderStatusPaymentHeader({ line }: Props) {
  const { groupbystatus, groupbystatusmessage } = line;
  // Both fields must match. A cancelled line with another message goes on to the payment test
  // below.
  if (
    groupbystatus === UIStrings.STATUS_CANCELLED &&
    groupbystatusmessage === UIStrings.SYSTEM_CANCELLATION
  ) {
    return <OrderStatusPaymentCancelled />;
  }
  const isPending = getOrderActions(line)?.id === ACTION.COMPLETE_PAYMENT;
  // Gives false when no payment is open, which React draws as nothing.
  return isPending && <OrderStatusPaymentPending line={line} />;
}

/** Until when a line can go back, or could. */
export function ReturnWindow({ line }: Props) {
  const navigation = useNavigation();
  const { showReturn, lastDay } = offersFor(line);
  // The last day decides whether anything shows, while showReturn only picks the wording. A window
  // that has closed therefore still names its day.
  if (!lastDay) return null;
  return (
    <Text style={orderStyles.text}>
      {showReturn ? UIStrings.ITEMS_EXCHANGE_RETURN : UIStrings.RETURN_WINDOW_CLOSED}
      <Text style={orderStyles.bold}>{` ${lastDay} `}</Text>
      <InlineLink
        text={UIStrings.T_C_APPLIED}
        style={orderStyles.orange}
        onPress={() => NavigationService.navigate(navigation, ROUTE_NAMES.RETURN_CANCEL_POLICY)}
      />
    </Text>
  );
}

/** Window, help and return of a delivered line on one card. */
export function OrderStatusPaymentDelivered({ line }: Props) {
  const navigation = useNavigation();
  // The form gets the setter itself and can take itself away by passing false. Since it is mounted
  // only while this is true, it starts afresh at each opening.
  const [isReporting, setReporting] = useState(false);
  return (
    <View style={[orderStyles.raised, styles.card]}>
      <ReturnWindow line={line} />
      <View style={orderStyles.row}>
        <OutlinedButton icon="IC_FAQ" text={UIStrings.HELP} onPress={() => setReporting(true)} />
        {offersFor(line).canReturn && (
          <OutlinedButton
            icon="IC_RETURN_CANCEL_POLICY"
            text={UIStrings.RETURN_ITEM}
            onPress={() => openReturn(navigation, line, ROUTE_NAMES.MY_ORDER_DETAIL)}
          />
        )}
      </View>
      {isReporting && <OrderReportItem line={line} setReportVisible={setReporting} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 15, padding: 15, borderRadius: 10 },
});
