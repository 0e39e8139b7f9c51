/*
 * Waits for a payment decision with a visible countdown and repeated status checks. A decision,
 * the end of the time, the back button and the cancel button all lead to handleNavigationPop,
 * which settles the open attempt once and goes back unless the order was placed. A check tells
 * only that something was decided, not what. Timers run only while the page has focus, and a ref
 * keeps the ways out from acting twice.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { CTPaymentSuccesful } from "../../analytics/crm/orders";
import { LoaderMark } from "../../components/loading/LoaderMark";
import { PaymentConstants } from "../../config/paymentConstants";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { useBackButton } from "../../navigation/useBackButton";
import { PLATFORM } from "../../platform/device";
import { useBrandState } from "../../store/accessors";
import { getState } from "../../store/holder";
import { themeColors } from "../../theme/palette";
import { getPayTmPendingStatus } from "../../utils/payment";
import { numberPad } from "../../utils/text/times";
import { useSecondsUntil } from "../login/state/useOtp";
import { Button } from "./parts";
import { settleOpenAttempt } from "./state/followUp";
import { getPaymentStatus } from "./state/mainCalls";
import { cartIn, rowsIn } from "./state/purchase";
import { paymentStyles as look } from "./styles";

/**
 * In seconds, unlike the three below, which are in milliseconds. The clock starts at 3 minutes and
 * 30 seconds.
 */
const SECONDS = 210;
/**
 * The pause between the answer to one check and the start of the next, not a fixed beat.
 */
const EVERY = 10_000;
const FIRST = PLATFORM === "ios" ? 15_000 : EVERY;
const PATIENCE = 3000;

/** Whether the gateway has decided. A check that fails says nothing: the next one follows. */
async function checkPaymentStatus(orderId: number | string) {
  const results = await getPaymentStatus(orderId, PATIENCE);
  const code = results?.body.resultInfo.resultCode;
  if (code === PaymentConstants.PAYMENT_STATUS_SUCCESS_CODE_01) {
    // Reads the store at this moment, since the function runs outside any render. The order's
    // buyNow tells which cart was paid for, with 0 when it has none.
    const { PurchaseReducer, PaymentAttemptReducer, BrandReducer } = getState();
    const rows = rowsIn(cartIn(PurchaseReducer, PaymentAttemptReducer.attempt.order?.buyNow ?? 0));
    CTPaymentSuccesful(rows, { data: { results } }, BrandReducer.selectedApp);
  }
  // Without a code, or with a pending one, the answer is false and polling goes on. Success and
  // final failure both give true.
  return !!code && !getPayTmPendingStatus(code);
}

/**
 * With 125 seconds left, the two counts get 2 and 5.
 */
const Count = ({ count, unit }: { count: number; unit: string }) => (
  <View style={styles.count}>
    <Text style={look.strong}>{numberPad(count)}</Text>
    <Text style={look.note}>{unit}</Text>
  </View>
);

/** Waits for a payment that the bank hasn't decided. However it ends, the order's status has the last word. */
export function PaymentPollingPage({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_NAMES.PAYMENT_POLLING_PAGE>) {
  const { orderId } = route.params;
  const isFocused = useIsFocused();
  const { selectedApp } = useBrandState();
  // The initialiser runs once, so the deadline is fixed at mount. Renders don't extend it, and
  // time spent away from the page counts.
  const [deadline] = useState(() => Date.now() + SECONDS * 1000);
  const seconds = useSecondsUntil(deadline, SECONDS);
  // A ref changes at once, whereas state would show the change only after the next render and let
  // a second call through.
  const hasEnded = useRef(false);

  const handleNavigationPop = async () => {
    if (hasEnded.current) return;
    // Set before the await, so a press on cancel while the attempt is being settled does nothing.
    hasEnded.current = true;
    // When the order was placed this page doesn't navigate at all.
    if ((await settleOpenAttempt()) !== "placed") NavigationService.goBack(navigation);
  };
  // Lets both effects call the current handler without restarting whenever it is created anew.
  const popNow = useEffectEvent(handleNavigationPop);
  useBackButton(true, handleNavigationPop);

  // If the time runs out while another screen is in front, nothing happens until focus returns;
  // then the page ends at once.
  useEffect(() => {
    if (isFocused && seconds === 0) popNow();
  }, [isFocused, seconds]);

  useEffect(() => {
    if (!isFocused) return;
    // Clearing the timer can't stop a check already under way. This flag makes its late answer
    // count for nothing, so it neither ends the page nor plans another check.
    let isWatching = true;
    const check = async () => {
      const isDecided = await checkPaymentStatus(orderId);
      if (!isWatching) return;
      // The next check is planned only after an answer, so within one focus checks never overlap,
      // however slow the network.
      if (isDecided) popNow();
      else timer = setTimeout(check, EVERY);
    };
    // Starts over with the first delay whenever focus returns. Declared after check, which assigns
    // to it, but check runs only from the timer and so finds it ready.
    let timer = setTimeout(check, FIRST);
    return () => {
      isWatching = false;
      clearTimeout(timer);
    };
  }, [isFocused, orderId]);

  return (
    <View style={styles.mainContainer}>
      <LoaderMark
        kind={selectedApp === "bn" ? "bn" : "brand"}
        size={selectedApp === "dv" ? 100 : 50}
      />
      <Text role="heading" style={look.heading}>
        {UIStrings.ORDER_BEING_PROCESS}
      </Text>
      <Text style={look.body}>{UIStrings.PLEASE_WAIT}</Text>
      <View role="timer" style={styles.clock}>
        <Count count={Math.floor(seconds / 60)} unit={UIStrings.MIN} />
        <Text style={look.strong}>:</Text>
        <Count count={seconds % 60} unit={UIStrings.SEC} />
      </View>
      <Text style={[look.body, { color: themeColors.appRed }]}>{UIStrings.PLEASE_DONT_CLOSE}</Text>
      <View style={styles.cancelButtonView}>
        <Button
          label={UIStrings.CANCEL_TRANSACTION}
          onPress={handleNavigationPop}
          style={styles.cancel}
        />
      </View>
    </View>
  );
}

const CENTRED = { alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  mainContainer: {
    ...CENTRED,
    flex: 1,
    gap: 14,
    padding: 24,
    backgroundColor: themeColors.white,
  },
  clock: { flexDirection: "row", justifyContent: "space-between", width: "15%", minWidth: 64 },
  count: { alignItems: "center" },
  cancelButtonView: { ...CENTRED, alignSelf: "stretch", height: "10%", minHeight: 64 },
  cancel: { width: "50%", height: "70%", paddingHorizontal: 5 },
});
