/*
 * Draws the tracking part of an order line: the header with its status, the steps so far, the
 * delivery date and the links to cancel or track. Most of it hangs on `effectiveStatus`, while a
 * few checks use the line's group status, so the two must not be swapped. `offersFor` names the
 * next action, from which the cancel link follows, and tracking is offered when cancelling isn't.
 * When a line is shown, a tracking event may be sent, depending on its return and its next action.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { StyleSheet, Text, View } from "react-native";
import { CTOrderPlacedTracker, CTOrderReturnedTracker } from "../../../analytics/crm/orders";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { Stepper } from "../../../components/inputs/Stepper";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { getState } from "../../../store/holder";
import { themeColors } from "../../../theme/palette";
import { getDateDDMMMYYYY } from "../../../utils/text/times";
import { openCancel, openTracking } from "../orderItemActions";
import { adobeClick, LIST_PAGE, productsOf } from "../reports";
import { OrderBand, StatusPill } from "../shared/OrderBand";
import { BorderedLink, Fact, InlineLink, Line, Section } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import type { OrderDeliveryAddress, OrderListItem } from "../state/orderLine";
import { effectiveStatus, offersFor, statusMessage } from "../status/offers";
import { getOrderActions, tintOf } from "../status/orderActions";
import { hasNoRefund, isAmong, isCancelled, OrderSteps } from "../status/statusWords";
import { STEP_ICONS } from "../status/steps";
import { getOrderTrackingSteps } from "../status/trackingSteps";

/**
 * Shared by the header's pill, the stepper and the message, so the three agree on which statuses
 * count as failed.
 */
const hasFailed = (status: string) => isAmong(status, OrderSteps.FAILED_STEPPER);

export function OrderListDetailHeader({ line }: { line: OrderListItem }) {
  // The no-refund label goes before the effective status, so such a line shows that label in its
  // pill even when it has another status.
  const status = hasNoRefund(line.groupbystatus, line)
    ? STEP_ICONS.NO_REFUNDED_STEP_ICON.label
    : effectiveStatus(line);
  return (
    <OrderBand line={line} tint={tintOf(getOrderActions(line))}>
      <Fact label={UIStrings.EAN_NO} value={line.productEAN} />
      <Fact label={UIStrings.SHIPMENT_NO} value={line.shipmentNumber} />
      {!!status && <StatusPill text={status} isFailed={hasFailed(status)} />}
    </OrderBand>
  );
}

function OrderActivityStepper({ line, status }: { line: OrderListItem; status: string }) {
  const { steps, activeStep } = getOrderTrackingSteps(status, line);
  // A status without steps gets no stepper at all, not an empty bar.
  if (steps.length === 0) return null;
  // Either sign is enough for red: a cancelled group status, or a failed effective status while
  // the group status says something else.
  const isRed = isCancelled(line.groupbystatus) || hasFailed(status);
  const color = isRed ? themeColors.orderStepperRed : themeColors.orderStepperGreen;
  return <Stepper steps={steps} position={activeStep} color={color} style={styles.stepper} />;
}

type Props = { line: OrderListItem; address?: OrderDeliveryAddress };

function DeliveryDate({ line, address }: Props) {
  const status = effectiveStatus(line);
  // Delivered lines are settled first, so a delay message left on one can't hide its delivery
  // date.
  if (isAmong(status, OrderSteps.STATUS_DELIVERED)) {
    return <Fact label={UIStrings.DELIVERED_ON} value={getDateDDMMMYYYY(line.deliveredDate)} />;
  }
  // A delay message takes the place of the expected date, as the parent prints that message
  // further up.
  if (line.shipmentDelayedMsg || !isAmong(status, OrderSteps.DELIVERY_BY_STATUS)) return null;
  // The line's own date wins and the address supplies one if it is absent or empty. In an order
  // with several lines, each can thus keep its own date.
  const date = line.expectedDeliveryDate || address?.expectedDeliveryDate;
  return <Fact label={UIStrings.DELIVERY_DATE} value={getDateDDMMMYYYY(date)} />;
}

/** Where a line is, how it got there, and what the shopper can do about it. */
export function OrderTracking({ line, address }: Props) {
  const navigation = useNavigation();
  const status = effectiveStatus(line);
  const { action, canExchange } = offersFor(line);
  const next = action?.nextAvailableAction;
  const canCancel = next === AppConstants.CANCEL;
  // Cancel and track exclude each other. A line that can still be cancelled gets no tracking link,
  // even if it has a tracking number.
  const canTrack = !canCancel && !!line.trackingNumber && isAmong(status, OrderSteps.CANCEL_CHECK);
  // Serves both as the link's text and as the first text handed to `openTracking`, so the two
  // can't differ.
  const trackText = line.returnId ? UIStrings.TRACK_RETURN : UIStrings.TRACK_SHIPMENT;

  // An effect event sees the latest address and next action without making them dependencies.
  // Listed as dependencies, they would send the event again when the address arrives or changes.
  const report = useEffectEvent((shown: OrderListItem) => {
    const tracking = {
      orderLevelData: shown,
      orderDetaildata: shown,
      addressAndDeliveryDate: address,
    };
    const { selectedApp } = getState().BrandReducer;
    // A return is tested first, so a returned line is reported as a return whatever its next
    // action is. A line with neither a return, a cancel nor a shipment to track reports nothing.
    if (shown.returnId) CTOrderReturnedTracker(tracking, selectedApp);
    else if (canCancel || next === UIStrings.TRACK_SHIPMENT)
      CTOrderPlacedTracker(tracking, selectedApp);
  });
  // Runs on mount and whenever a different line object comes in, even one with equal content.
  useEffect(() => report(line), [line]);

  const cancel = () => {
    openCancel(navigation, line);
    adobeClick(ADOBE_STRING_CONSTANTS.CANCEL_ORDER, LIST_PAGE, productsOf(line));
  };
  const color = hasFailed(status) ? themeColors.textRed : themeColors.textSuccess;
  // Status text and date are hidden by different tests: the text by a cancelled effective status,
  // the row with date and links by a cancelled group status. The credits link at the end looks for
  // the failed exchange inside the group text, whereas the refund note needs an exact match.
  return (
    <>
      <Section>
        <Line text={statusMessage(line)} style={[orderStyles.medium, { color }]} />
        {!isAmong(status, UIStrings.STATUS_CANCELLED.toLowerCase()) && (
          <Line text={line.shipmentDelayedMsg || line.orderStatusMsg} style={orderStyles.small} />
        )}
        {status === UIStrings.EXCHANGE_FAILED && (
          <Text style={orderStyles.small}>{UIStrings.EXCHANGE_REFUND_MSG_1}</Text>
        )}
        <OrderActivityStepper line={line} status={status} />
        <Line text={line.ndrNprDisplayMessage} style={styles.ndrText} />
        {!isCancelled(line.groupbystatus) && (
          <View style={[orderStyles.spread, styles.deliveryDateRow]}>
            <DeliveryDate line={line} address={address} />
            {canCancel && (
              <BorderedLink text={UIStrings.CANCEL_ITEM} onPress={cancel} style={styles.atEnd} />
            )}
            {canTrack && (
              <BorderedLink
                text={trackText}
                style={styles.atEnd}
                onPress={() =>
                  openTracking(navigation, trackText, line.trackingUrl, line.trackingNumber)
                }
              />
            )}
          </View>
        )}
        <Text style={[orderStyles.small, styles.note]}>{UIStrings.ORDER_STEPS_NOTE}</Text>
      </Section>
      <Line text={canExchange && UIStrings.EXCHANGE_BANNER_TXT} style={styles.exchangetxt} />
      {line.groupByOrderStatus?.includes(UIStrings.EXCHANGE_FAILED) && (
        <Section>
          <InlineLink
            text={UIStrings.CHECK_BRAND_CREDITS}
            style={[orderStyles.bold, orderStyles.centred]}
            onPress={() => NavigationService.navigate(navigation, ROUTE_NAMES.MY_CREDIT)}
          />
        </Section>
      )}
    </>
  );
}

/**
 * `atEnd` takes up the free space before a link, so the link stays at the end of the row even when
 * `DeliveryDate` draws nothing. The stepper's negative margin lets it reach 12 points beyond the
 * section's content on either side.
 */
const styles = StyleSheet.create({
  stepper: { marginVertical: 6, marginHorizontal: -12 },
  ndrText: { padding: 10, borderRadius: 5, backgroundColor: themeColors.errorcontainer },
  deliveryDateRow: { flexWrap: "wrap" },
  atEnd: { marginStart: "auto" },
  note: { fontSize: 10, lineHeight: 14 },
  exchangetxt: {
    paddingHorizontal: 20,
    paddingVertical: 10,
    fontSize: 13,
    backgroundColor: themeColors.wineshade,
  },
});
