/*
 * Shows that an exchange has been asked for and reports it to analytics. The order line comes
 * through the route params and is parsed by `readLine`; the heading with its numbers needs that
 * line, while the confirmation below appears without it. The hardware back button and the link in
 * the text share one handler that returns to the orders.
 */
import { useEffect, useMemo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/media/Icon";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../config/uiStrings";
import { returnToOrders } from "../../navigation/openers";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useBackButton } from "../../navigation/useBackButton";
import { themeColors } from "../../theme/palette";
import { getDateDDMMMYYYY } from "../../utils/text/times";
import { ExchangeNotes } from "./actions/ExchangeNotes";
import { FaqButton } from "./actions/OrderForm";
import { reportExchange } from "./reports";
import { FormScroll } from "./shared/FormScroll";
import { InlineLink } from "./shared/pieces";
import { orderStyles } from "./shared/styles";
import { readLine } from "./state/orderLine";

type Props = ScreenProps<typeof ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS>;

/** Confirms an exchange. Every way out leads to the list, past the forms. */
export function ExchangeOrderSuccess({ navigation, route }: Props) {
  // The values sit one level down, in a `params` object inside the route's own. If either level is
  // missing, both come out undefined and the screen still renders.
  const { orderData, reason } = route.params?.params ?? {};
  // Memoised because the effect below depends on `line`: a freshly parsed object on every render
  // would send the report again each time.
  const line = useMemo(() => readLine(orderData), [orderData]);
  const leave = () => returnToOrders(navigation);
  useBackButton(true, leave);
  // `void` makes the effect return undefined, as React would otherwise take a returned value for a
  // cleanup function.
  useEffect(() => void reportExchange(line, reason), [line, reason]);
  // In the heading, `OrderId` stands in only for a null or undefined `orderNo`, whereas an empty
  // `orderPlacedDate` also gives way to `createdDate`.
  return (
    <View style={orderStyles.container}>
      <ToolbarTitle title={UIStrings.EXCHANGE_ITEM} showBack from={UIStrings.EXCHANGE_ITEM} />
      <FormScroll>
        <FaqButton />
        <View style={orderStyles.raised}>
          {line && (
            <View style={[orderStyles.section, styles.exchangeSuccessHeader]}>
              <Text style={[orderStyles.bold, styles.exchangeSuccessHeaderText]}>
                {[
                  `${UIStrings.ORDER_NO} : ${line.orderNo ?? line.OrderId}`,
                  `${UIStrings.EAN_NO} : ${line.productEAN ?? ""}`,
                  `${UIStrings.ORDER_DATE}: ${getDateDDMMMYYYY(line.orderPlacedDate || line.createdDate)}`,
                ].join("\n")}
              </Text>
              <Text style={[orderStyles.text, styles.exchangeInitiated]}>
                {UIStrings.EXCHANGE_INIATED}
              </Text>
            </View>
          )}
          <View style={[orderStyles.section, styles.exchangeSuccessBody]}>
            <View style={styles.ExchangeIcom}>
              <Icon name="IC_TICK" size={30} color={themeColors.white} />
            </View>
            <Text role="heading" style={orderStyles.bold}>
              {UIStrings.EXCHANGE_REQUEST_INITIATED}
            </Text>
            <Text style={[orderStyles.text, orderStyles.centred]}>
              {UIStrings.EXCHANGE_REQUEST_INITIATED_TEXT}
              <InlineLink text={UIStrings.ORDERS} onPress={leave} style={orderStyles.bold} />
              {` ${UIStrings.SECTION}`}
            </Text>
          </View>
          <ExchangeNotes />
        </View>
      </FormScroll>
    </View>
  );
}

/**
 * The tick's badge is round because its radius is half its width: an icon of 30 with 6 of padding
 * on both sides makes 42, and half of that is 21. Change the icon size or padding and the radius
 * must follow.
 */
const styles = StyleSheet.create({
  exchangeSuccessHeader: { backgroundColor: themeColors.exchangeOrangeLight },
  exchangeSuccessHeaderText: { lineHeight: 30 },
  exchangeInitiated: {
    width: "50%",
    lineHeight: 24,
    borderRadius: 3,
    overflow: "hidden",
    textAlign: "center",
    color: themeColors.textWhite,
    backgroundColor: themeColors.exchangeGreen,
  },
  exchangeSuccessBody: { alignItems: "center", paddingVertical: 30 },
  ExchangeIcom: { padding: 6, borderRadius: 21, backgroundColor: themeColors.exchangeGreen },
});
