/*
 * Walks a shopper through returning one delivered line in three steps: pickup address, refund
 * method, and a last look with consent. OrderForm loads the order and the reasons and then renders
 * ReturnForm, which takes reason, comment, photos and courier state from useSendingBack and keeps
 * step, refund method and consent itself. One button both moves on and sends, and each press first
 * has to pass form.check. Sending dispatches orderReturnApi, and only a truthy answer opens the
 * success dialog, whose closing leads back to the orders.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { CTOrderReturned } from "../../analytics/crm/orders";
import { EVENT_NAME } from "../../analytics/pages/vocabulary";
import { PERFORM_PAGE_NAME } from "../../analytics/performance";
import { usePageTrace } from "../../cms/page/usePageReports";
import { ListButton } from "../../components/buttons/ListButton";
import { Stepper } from "../../components/inputs/Stepper";
import { Gradient } from "../../components/media/Gradient";
import { Icon } from "../../components/media/Icon";
import { BareDialog } from "../../components/overlays/Dialog";
import { UIStrings } from "../../config/uiStrings";
import { returnToOrders } from "../../navigation/openers";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { useAppDispatch, useBrandState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { useOnce } from "../../utils/useOnce";
import { Consent, ReasonField, ReturnAddressDetails } from "./actions/fields";
import { type FormProps, OrderForm } from "./actions/OrderForm";
import { ModeOfReturn, PrepareForReturn } from "./actions/refund";
import { CommentAndPhotos, CourierNote, useSendingBack } from "./actions/sendingBack";
import { openExchange } from "./orderItemActions";
import { OrderBand } from "./shared/OrderBand";
import { OrderProductItem } from "./shared/OrderProductItem";
import { ViewBreakdown } from "./shared/PriceBreakDown";
import { BorderedLink, Fact, Section } from "./shared/pieces";
import { orderStyles } from "./shared/styles";
import { paise, paiseAsRupees, type RefundMethod, wasPaidWithMoney } from "./state/amounts";
import { orderReturnApi } from "./state/changeCalls";
import type { OrderListItem } from "./state/orderLine";
import { offersFor } from "./status/offers";

/**
 * The order is tied to the step numbers tested in ReturnForm: 0 shows the address, 1 the refund
 * method and LAST the final look. A label inserted in the middle needs those tests changed with
 * it.
 */
const STEPS = [UIStrings.RETURN_LOCATION, UIStrings.RETURN_MODE, UIStrings.RETURN_PREPARE].map(
  (label) => ({ label }),
);
/**
 * With three labels this is 2, the step whose button sends the return instead of moving on.
 */
const LAST = STEPS.length - 1;
/** Too large and too small. */
const SIZE_REASONS = [1, 2];

/**
 * Renders nothing for a line that can't be exchanged, so ReturnForm may place it without asking
 * first.
 */
function ExchangeBanner({ line }: { line: OrderListItem }) {
  // Stands before the early return because React needs the same hooks in the same order at every
  // render.
  const navigation = useNavigation();
  if (!offersFor(line).canExchange) return null;
  return (
    <View style={[orderStyles.row, styles.exhangeBannerContainer]}>
      <Text style={[orderStyles.text, styles.exchangetxt]}>{UIStrings.EXCHANGE_BANNER_TXT}</Text>
      <ListButton
        buttonText="EXCHANGE"
        containerStyle={styles.exchangebtn}
        buttonStyle={styles.exchangeLabel}
        onPress={() => openExchange(navigation, line, ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS)}
      />
    </View>
  );
}

/**
 * Mounted only after the return was sent, which is why it starts open. The caller passes the
 * line's orderNo, or its OrderId as text when that is empty.
 */
function ReturnSuccessModal({ orderNo }: { orderNo: string }) {
  const navigation = useNavigation();
  const [isOpen, setOpen] = useState(true);
  // The OK button and the dialog's own closing both come through here, so neither way leaves the
  // shopper on a form that was already sent.
  const close = () => {
    setOpen(false);
    returnToOrders(navigation, orderNo);
  };
  return (
    <BareDialog visible={isOpen} onClose={close} isInsistent style={styles.success}>
      <Icon name="IC_TICK" size={40} color={themeColors.textSuccess} />
      <Text style={[orderStyles.text, orderStyles.centred]}>
        {UIStrings.RETURN_REQUEST_SUCCESS}
      </Text>
      <ListButton mode="filled" buttonText={UIStrings.OK} onPress={close} />
    </BareDialog>
  );
}

function ReturnForm(props: FormProps) {
  const { line, address, reasons } = props;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { selectedApp } = useBrandState();
  // The true makes a reason compulsory. As every press runs the check, a missing reason already
  // stops the shopper at the first step.
  const form = useSendingBack(props, true);
  // Stepper can set this directly, without the check. Sending still can't skip it, because
  // nextItemClick checks again at the last step however that step was reached.
  const [step, setStep] = useState(0);
  const [chosenMethod, setRefundMethod] = useState<RefundMethod>("originalMode");
  // Derived at each render instead of being corrected in state. The choice starts as
  // "originalMode", yet a line for which wasPaidWithMoney is false shows and sends "credits", the
  // one option ModeOfReturn offers for it.
  const refundMethod = wasPaidWithMoney(line) ? chosenMethod : "credits";
  const [isAgreed, setAgreed] = useState(false);
  // Holds back the consent error until the first attempt to send. It isn't reset, so afterwards
  // the error comes and goes with the checkbox alone.
  const [wasAsked, setAsked] = useState(false);
  // Stays true once set: it disables the button, hides the courier note and mounts the success
  // dialog.
  const [isSent, setSent] = useState(false);
  const [once, isBusy] = useOnce();
  // Gets the route name while the courier lookup is loading and false otherwise, so the trace
  // follows that lookup, not the loading of the order.
  usePageTrace(
    form.courier.isLoading && ROUTE_NAMES.MY_ORDER_RETURN,
    PERFORM_PAGE_NAME.RETURN_PAGE,
  );

  // The gates run in a fixed order: valid form, last step, consent, accepted request. Each one
  // that fails ends the press with the shopper's input kept.
  const nextItemClick = async () => {
    // Waits for running uploads and shows its own toast for a fault, so an empty result needs no
    // message here.
    const sending = await form.check();
    if (!sending) return;
    // Step 0 goes to 1 and 1 to 2, and the press ends here. What check gathered is dropped and
    // gathered afresh at the next press, so later edits to the comment or photos are included.
    if (step < LAST) return setStep(step + 1);
    // Has to come before the consent test, or a press without consent would end without showing
    // why.
    setAsked(true);
    if (!isAgreed) return;
    // Sends the derived refundMethod, not chosenMethod. A falsy answer leaves isSent false, so no
    // dialog opens.
    if (!(await dispatch(orderReturnApi({ ...sending, refundType: refundMethod })))) return;
    setSent(true);
    // Reported only after the request succeeded, so failed attempts don't count as returns.
    CTOrderReturned(line, address, selectedApp);
  };

  // Number lets an id of "2" match as well as 2. Without a reason it gives NaN, which isn't in the
  // list, so the exchange banner stands above the item. A size reason moves it below the reason
  // field, next to the choice that makes an exchange likely to help.
  const isAboutSize = SIZE_REASONS.includes(Number(form.reason?.id));
  // Until the last step the stepper's position is half a step ahead: steps 0, 1 and 2 give 0.5,
  // 1.5 and 2.
  return (
    <>
      <View style={orderStyles.raised}>
        <OrderBand line={line}>
          <Fact label={UIStrings.REFUND} value={paiseAsRupees(paise(line.totalPrice))} />
        </OrderBand>
        {!isAboutSize && <ExchangeBanner line={line} />}
        <Section>
          <OrderProductItem productData={line} pfm={EVENT_NAME.RETURN}>
            <ViewBreakdown line={line} textStyle={orderStyles.inputLabel} />
            <Text style={orderStyles.small}>{UIStrings.ALL_PRICES}</Text>
          </OrderProductItem>
          <ReasonField
            label={UIStrings.RETURN_REASONS}
            reasons={reasons}
            reason={form.reason}
            onChange={form.setReason}
            error={form.errors.reason}
          />
        </Section>
        {isAboutSize && <ExchangeBanner line={line} />}
        <Section>
          <CommentAndPhotos form={form} />
        </Section>
      </View>
      <View style={orderStyles.raised}>
        <Section title={UIStrings.REQUEST_RETURN}>
          <Stepper
            steps={STEPS}
            position={step < LAST ? step + 0.5 : step}
            color={themeColors.orderStepperOrange}
            onPress={setStep}
          />
        </Section>
        <Gradient colors={themeColors.steps} style={styles.stepperShadow} />
        <Section>
          {step === 0 && (
            <>
              <Text style={orderStyles.bold}>{UIStrings.CHOOSE_PICKUP_LOCATION}</Text>
              <Text style={orderStyles.text}>{UIStrings.PICKUP_DESC}</Text>
              <ReturnAddressDetails label={UIStrings.PICKUP_ADDRESS} address={address} />
            </>
          )}
          {step === 1 && (
            <ModeOfReturn
              line={line}
              refundMethod={refundMethod}
              setRefundMethod={setRefundMethod}
            />
          )}
          {step === LAST && (
            <>
              <PrepareForReturn line={line} refundMethod={refundMethod} address={address} />
              <Consent
                label={UIStrings.AGREE_DESC_CHECKBOX}
                isGiven={isAgreed}
                onChange={setAgreed}
                error={wasAsked && !isAgreed && UIStrings.MSG_CONFIRMATION_MESSAGE}
              />
            </>
          )}
          <ListButton
            mode="filled"
            buttonText={step === LAST ? UIStrings.ORDER_RETURN : UIStrings.NEXT}
            disabled={!form.isReady || isBusy || isSent}
            onPress={() => once(nextItemClick)}
          />
          {!isSent && <CourierNote form={form} />}
          <BorderedLink
            text={UIStrings.KEEP_ITEM}
            onPress={() => NavigationService.goBack(navigation)}
            style={orderStyles.wayOut}
          />
        </Section>
      </View>
      {isSent && <ReturnSuccessModal orderNo={line.orderNo || String(line.OrderId)} />}
    </>
  );
}

/** Asks for one delivered line to be fetched and refunded. */
export const ReturnOrderScreen = ({ route }: ScreenProps<typeof ROUTE_NAMES.MY_ORDER_RETURN>) => (
  <OrderForm title={UIStrings.RETURN_ITEM} fetchData={route.params.fetchData} reasonType="return">
    {(loaded) => <ReturnForm {...loaded} />}
  </OrderForm>
);

/**
 * In the banner the text has flex 1 and takes the width the button leaves.
 */
const styles = StyleSheet.create({
  exhangeBannerContainer: {
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: themeColors.wineshade,
  },
  exchangetxt: { flex: 1, fontSize: 13 },
  exchangebtn: { minWidth: 84, paddingVertical: 7, borderRadius: 6 },
  exchangeLabel: { fontSize: 11 },
  stepperShadow: { height: 21 },
  success: {
    width: "85%",
    alignItems: "center",
    gap: 16,
    padding: 24,
    borderRadius: 10,
    backgroundColor: themeColors.white,
  },
});
