/*
 * Renders the payment stage from the payment it is given and from two parts of the store. An error
 * notice comes first; after it an open attempt or a stuck one takes the place of the options, so
 * no method can be chosen while either lasts. Otherwise the options appear once there are an offer
 * and a cart, and a spinner until then. Options splits again on whether anything is left to pay.
 * An effect scrolls the screen to the stage when trouble turns up, using the position noted at
 * layout.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { ActivityIndicator, type LayoutChangeEvent, StyleSheet, Text, View } from "react-native";
import { adobeLoadPaymentMethod } from "../../analytics/pages/loads";
import { Touch } from "../../components/buttons/Touch";
import { SpokenView } from "../../components/texts/Spoken";
import { UIStrings } from "../../config/uiStrings";
import { openMyOrderScreen } from "../../navigation/openers";
import { navigationRef } from "../../navigation/service";
import { usePaymentState, usePurchaseState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { cartAmounts } from "../bag/state/cartAmounts";
import { ContactUsWhatsappMobile } from "../orders/detail/ContactUsWhatsappMobile";
import { Logo } from "./options/logos";
import { PlaceOrder, type SectionProps } from "./options/MethodSection";
import { PreferredModes } from "./options/PreferredModes";
import { RenderCreditCardView } from "./options/RenderCreditCardView";
import { RenderNetBankingView } from "./options/RenderNetBankingView";
import { RenderUpiView } from "./options/RenderUpiView";
import { RenderWalletView } from "./options/RenderWalletView";
import { Button, Heading, Notice } from "./parts";
import { GiftVoucher } from "./redemption/GiftVoucher";
import { LoyaltyCredits } from "./redemption/LoyaltyCredits";
import { paymentAnalyticPress } from "./reports";
import { isOpen } from "./state/attemptSlice";
import { landingOnPaymentPage } from "./state/startPayment";
import { paymentStyles as look } from "./styles";
import { TestBank } from "./TestBank";

/** Money may have moved: the shopper is told so, and offered no second payment. */
function OpenPayment({ payment }: SectionProps) {
  // Only "unconfirmed" counts as paid. Any other phase that isOpen lets through gets the undecided
  // wording and no WhatsApp contact. The first button differs in its label alone: both cases call
  // landingOnPaymentPage.
  const { phase, order } = payment.attempt;
  const isPaid = phase === "unconfirmed";
  return (
    <SpokenView style={[look.block, styles.open]}>
      <Heading
        icon={isPaid ? "IC_TICK" : "IC_CLOCK"}
        title={isPaid ? UIStrings.PAYMENT_UNCONFIRMED_TITLE : UIStrings.PAYMENT_UNDECIDED_TITLE}
      />
      <Text style={look.body}>
        {isPaid ? UIStrings.PAYMENT_UNCONFIRMED : UIStrings.PAYMENT_UNDECIDED}
      </Text>
      <Text style={look.note}>{`${UIStrings.ORDERS_NO}: ${order?.orderNumber}`}</Text>
      <Button
        label={isPaid ? UIStrings.RETRY_PAYMENT : UIStrings.CHECK_AGAIN}
        onPress={landingOnPaymentPage}
      />
      <Button
        isOutlined
        label={UIStrings.MY_ORDERS}
        onPress={() => openMyOrderScreen(navigationRef)}
      />
      {isPaid && <ContactUsWhatsappMobile />}
    </SpokenView>
  );
}

/**
 * A payable amount of exactly 0, say when credits cover the whole cart, needs no method: the
 * methods give way to one button that places the order. With hasProceed that button is left out
 * too, since the screen brings its own.
 */
function Options({ payment, hasProceed, estimatedDeliveryDate, onRedemption }: Props) {
  const { purchase, attempt } = payment;
  // Until the attempt is ready the options stay mounted but dimmed, and the waiting style keeps
  // touches from them, so nothing can be paid with an unfinished attempt.
  const isReady = attempt.phase === "ready";
  const isBuyNow = !!purchase.buyNow;
  // Runs on each mount, not once per visit. Options leaves the tree while the stage is locked or
  // stuck, so a return from there reports the load again.
  useEffect(() => {
    adobeLoadPaymentMethod(isBuyNow);
  }, [isBuyNow]);
  // Reached only outside buy-now, where the caption is a button; in buy-now it is plain text.
  const redeem = () => {
    onRedemption?.();
    paymentAnalyticPress(estimatedDeliveryDate);
  };
  const caption = <Text style={look.caption}>{UIStrings.REDEMPTION_OPTIONS}</Text>;
  return (
    <View aria-busy={!isReady} style={!isReady && styles.waiting}>
      {isBuyNow ? (
        <View style={styles.caption}>{caption}</View>
      ) : (
        <Touch onPress={redeem} style={styles.caption}>
          {caption}
        </Touch>
      )}
      <LoyaltyCredits purchase={purchase} />
      <GiftVoucher payment={payment} />
      {cartAmounts(purchase.cart).payable === 0 ? (
        !hasProceed && (
          <View style={[look.block, look.rule]}>
            <PlaceOrder payment={payment} />
          </View>
        )
      ) : (
        <>
          <Text style={[look.caption, styles.caption]}>{UIStrings.PAYMENT_METHOD}</Text>
          <PreferredModes payment={payment} />
          <RenderUpiView payment={payment} />
          <RenderCreditCardView payment={payment} />
          <RenderNetBankingView payment={payment} />
          <RenderWalletView payment={payment} hasButton={!hasProceed} />
        </>
      )}
    </View>
  );
}

type Props = SectionProps & {
  /** The screen has a button of its own that pays. */
  hasProceed?: boolean;
  /** The sheet shows the options only on request; what went wrong shows all the same. */
  showPayment?: boolean;
  /**
   * Used only for the analytics of a press on the redemption caption.
   */
  estimatedDeliveryDate?: string;
  /** The shopper turns to points, credits and vouchers. */
  onRedemption?: () => void;
  /** Scrolls the screen, in whose scroll view the payment stage has to lie directly. */
  scrollTo: (y: number) => void;
};

/** The payment stage of the checkout and of the buy-now sheet. */
export function Payment(props: Props) {
  // Left out, showPayment counts as true. Passing false hides the options and their spinner, but
  // not the notices.
  const { payment, showPayment = true, scrollTo } = props;
  const { attempt, purchase } = payment;
  const { paymentError, offer } = usePaymentState();
  const { isOutdated, changes } = usePurchaseState();
  // There are two ways to be stuck: the preparation has stalled, or the attempt is ready but the
  // purchase is outdated and no changes are at hand. With changes present a ready attempt isn't
  // stuck, and the options stay. In any other phase this is false.
  const isStuck =
    attempt.phase === "preparing"
      ? attempt.isStalled
      : attempt.phase === "ready" && isOutdated && !changes;
  const isLocked = isOpen(attempt);

  // A ref, because a new position needs no render; it is read only when the scroll happens.
  const top = useRef(0);
  // An effect event sees the latest scrollTo without being a dependency, so a new function from
  // the parent causes no scroll. It stops 60 above the stage and never below zero: a top of 200
  // scrolls to 140, a top of 30 to 0.
  const showTrouble = useEffectEvent(() => scrollTo(Math.max(top.current - 60, 0)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same complaint again comes into view again
  useEffect(() => {
    if (!paymentError && !isStuck && !isLocked) return;
    // Only once the notice is laid out is its place known.
    const timer = setTimeout(showTrouble, 100);
    // A further change within the 100 ms cancels the pending scroll and starts a new one, so
    // troubles that arrive together scroll once. Unmounting cancels it as well.
    return () => clearTimeout(timer);
  }, [paymentError, isStuck, isLocked, payment.complaints]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // This y is measured from the parent view, so it matches a scroll offset only while that
    // parent is the scrolled content. An extra wrapper around the stage would make the scroll
    // miss.
    top.current = nativeEvent.layout.y;
  };

  // TestBank stands outside the conditions, so its dialog can open whatever the stage shows.
  return (
    <View onLayout={onLayout} style={styles.stage}>
      {!purchase.buyNow && (
        <View style={[look.block, look.row]}>
          <Logo file="payment.svg" style={styles.icon} />
          <Text role="heading" style={look.heading}>
            {UIStrings.CHOSE_PAYMENT}
          </Text>
        </View>
      )}
      {!!paymentError && (
        <View style={styles.trouble}>
          <Notice text={paymentError} />
        </View>
      )}
      {isLocked && <OpenPayment payment={payment} />}
      {isStuck && (
        <View style={look.block}>
          <Notice text={UIStrings.PAYMENT_NOT_READY} />
          <Button isOutlined label={UIStrings.RETRY_PAYMENT} onPress={landingOnPaymentPage} />
        </View>
      )}
      {showPayment &&
        !isLocked &&
        !isStuck &&
        (offer && purchase.cart ? (
          <>
            <Options {...props} />
            {attempt.phase === "preparing" && (
              <ActivityIndicator color={themeColors.black} style={styles.preparing} />
            )}
          </>
        ) : (
          <ActivityIndicator color={themeColors.black} style={styles.spinner} />
        ))}
      <TestBank amount={payment.payable} />
    </View>
  );
}

/**
 * The "preparing" spinner is absolute and lies over the dimmed options without moving them, while
 * "spinner" takes up room because nothing else stands there yet.
 */
const styles = StyleSheet.create({
  icon: { width: 22, height: 22 },
  stage: { backgroundColor: themeColors.white },
  caption: {
    paddingHorizontal: 16,
    paddingTop: 14,
    paddingBottom: 8,
    backgroundColor: themeColors.screenBgGray,
  },
  waiting: { opacity: 0.5, pointerEvents: "none" },
  trouble: { paddingHorizontal: 16, paddingVertical: 8 },
  open: { margin: 16, borderRadius: 8, backgroundColor: themeColors.cream },
  preparing: { position: "absolute", top: 150, alignSelf: "center" },
  spinner: { marginVertical: 40 },
});
