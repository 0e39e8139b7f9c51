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
import { InlineLink, OutlinedButton } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import { oderReOrderApi } from "../state/completePayment";
import type { OrderListItem } from "../state/orderLine";
import { offersFor } from "../status/offers";
import { ACTION, getOrderActions } from "../status/orderActions";
import { OrderReportItem } from "./OrderReportItem";

type Props = { line: OrderListItem };
type NoticeProps = { color: string; title: string; text: string; children?: ReactNode };

const Notice = ({ color, title, text, children }: NoticeProps) => (
  <View style={[orderStyles.raised, styles.card, { borderWidth: 2, borderColor: color }]}>
    <View style={orderStyles.row}>
      <Icon name="IC_WARNING" size={32} color={color} />
      <View style={orderStyles.fill}>
        <Text style={[orderStyles.bold, { color }]}>{title}</Text>
        <Text style={orderStyles.text}>{text}</Text>
      </View>
    </View>
    {children}
  </View>
);

/** Heads a line whose payment failed, or that we cancelled ourselves. */
export function OrderStatusPaymentHeader({ line }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { SYSTEM_CANCELLATION, STATUS_CANCELLED } = UIStrings;
  if (
    line.groupbystatus === STATUS_CANCELLED &&
    line.groupbystatusmessage === SYSTEM_CANCELLATION
  ) {
    return (
      <Notice
        color={themeColors.textGray2}
        title={SYSTEM_CANCELLATION}
        text={UIStrings.ITEM_OUT_OF_STOCK}
      />
    );
  }
  const action = getOrderActions(line);
  if (action?.id !== ACTION.COMPLETE_PAYMENT) return null;
  return (
    <Notice
      color={themeColors.textOrange}
      title={UIStrings.SOMETHIN_WENT_GRONG}
      text={UIStrings.PAYMENT_FAILURE}
    >
      {!!action.nextAvailableAction && (
        <ListButton
          buttonText={UIStrings.COMPLETE_PAYMENT}
          onPress={() => dispatch(oderReOrderApi({ orderId: line.OrderId, navigation }))}
        />
      )}
    </Notice>
  );
}

/** Until when a line can go back, or could. */
export function ReturnWindow({ line }: Props) {
  const navigation = useNavigation();
  const { showReturn, lastDay } = offersFor(line);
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
