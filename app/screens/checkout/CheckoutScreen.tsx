import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ADOBE_LINK_NAME } from "../../analytics/pages/vocabulary";
import { IconButton } from "../../components/buttons/IconButton";
import { Touch } from "../../components/buttons/Touch";
import { errScreen } from "../../components/loading/ErrScreen";
import { ModalView } from "../../components/overlays/ModalView";
import { AppConstants } from "../../config/appConstants";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { useBackButton } from "../../navigation/useBackButton";
import { useCoreUserState } from "../../store/accessors";
import { dispatch, getState } from "../../store/holder";
import { getSavedAddress } from "../../store/requests/sharedRequests";
import { underLoader } from "../../store/requests/underLoader";
import { themeColors } from "../../theme/palette";
import { rupeesOrDash } from "../../utils/catalogue/prices";
import { showToast } from "../../utils/device/toast";
import { parseErrfromList, parseErrorMsg } from "../../utils/text/messages";
import { cartAmounts } from "../bag/state/cartAmounts";
import { cartStyles } from "../bag/styles";
import { OrderSummaryPriceSection } from "../bag/summary/OrderSummaryPriceSection";
import { setAddressList } from "../location/state/addressSlice";
import { Payment } from "../payment/Payment";
import { Button } from "../payment/parts";
import { type BuyNowFlag, readCart, rowsIn, usePurchase } from "../payment/state/purchase";
import { getCheckoutCreditLoyalty } from "../payment/state/redemptions";
import { paymentStyles as look } from "../payment/styles";
import { usePayment } from "../payment/usePayment";
import { positionFor, usualAddress } from "./address/addressChoice";
import { ADDRESS_TOP, DeliveryAddress } from "./address/DeliveryAddress";
import { useDeliveryAddress } from "./address/useDeliveryAddress";
import { analyticsPress, clickInCheckout, useCheckoutReports } from "./reports";
import { CheckoutBackModal } from "./summary/CheckoutBackModal";
import { CheckoutOrderSummary, piecesIn } from "./summary/CheckoutOrderSummary";
import { useEstimate } from "./summary/useEstimate";

/** Refusals after which there may still be something to do here. */
const BEARABLE: unknown[] = [AppConstants.CAL_ERROR, AppConstants.EMPTY_CART];

/** Loads cart and addresses. Gives the cart's rows, unless an answer is missing or the cart was refused. */
async function loadCheckout(buyNow: BuyNowFlag) {
  getCheckoutCreditLoyalty();
  const cart = await readCart(buyNow);
  if (!cart) return "failed";
  if (!cart.success && !BEARABLE.includes(parseErrorMsg(cart.msg))) {
    showToast(parseErrfromList(cart.msg), "error");
    return "refused";
  }
  const [latitude, longitude] = positionFor(rowsIn(cart));
  const { customerId } = getState().CoreUserReducer;
  const answer = await getSavedAddress({ customerId, latitude, longitude });
  if (!answer?.success) return "failed";
  dispatch(setAddressList({ data: answer.results?.[0]?.addresses ?? [] }));
  return rowsIn(cart);
}

/** Between the bag, or one product, and the placed order. */
export function CheckoutScreen({ navigation, route }: ScreenProps<typeof ROUTE_NAMES.CHECKOUT>) {
  const {
    from,
    parentAddressId,
    showGoogleMap,
    showEditGoogleMap = false,
    addressEditedforCheckOut,
  } = route.params ?? {};
  const buyNow = from === "buyNow" ? 1 : 0;
  const { top, bottom } = useSafeAreaInsets();
  const { isLoggedIn } = useCoreUserState();
  const scrollViewRef = useRef<ScrollView>(null);
  const [load, setLoad] = useState<"waiting" | "failed" | "done">("waiting");
  const [sheet, setSheet] = useState<"summary" | "leave">();
  const [isSummaryOpen, setSummaryOpen] = useState(false);

  const scrollTo = (y: number) => scrollViewRef.current?.scrollTo({ y });
  const showAddress = () => scrollTo(ADDRESS_TOP);
  const foldSummary = () => {
    if (!isSummaryOpen) return;
    setSummaryOpen(false);
    scrollTo(0); // else what follows the summary moves out of sight with it
  };
  const purchase = usePurchase(buyNow);
  const delivery = useDeliveryAddress({ id: parentAddressId, showMap: showGoogleMap });
  const addressId = load === "done" ? delivery.defaultAddressId : undefined;
  const payment = usePayment({ purchase, addressId, showAddress, analyticsPress });
  const { estimatedDeliveryDate, summary } = useEstimate({
    pincode: delivery.address?.postcode,
    buyNow,
  });
  const { cart } = purchase;
  useCheckoutReports(load === "done" ? cart : undefined, delivery.address);

  const leave = () => NavigationService.goBack(navigation);
  const loadAll = async () => {
    const rows = isLoggedIn ? await dispatch(underLoader(() => loadCheckout(buyNow))) : "refused";
    if (rows === "refused") return leave();
    if (rows === "failed") return setLoad("failed");
    if (!delivery.defaultAddressId) delivery.setDefaultAddressId(usualAddress(rows)?.id_address);
    setLoad("done");
  };
  const loadNow = useEffectEvent(loadAll);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another variant or a lost session only triggers
  useEffect(() => void loadNow(), [buyNow, isLoggedIn]);

  const askToLeave = () => {
    if (!payment.isRunning) setSheet("leave");
  };
  useBackButton(true, askToLeave);
  const onBackArrow = () => {
    analyticsPress("back arrow cta");
    clickInCheckout(ADOBE_LINK_NAME.SHOPPING_BAG);
    askToLeave();
  };
  const closeSheet = () => setSheet(undefined);
  const { header, headerTitle, backIcon } = cartStyles();

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={header}>
        <Text role="heading" style={headerTitle}>
          {UIStrings.CHECKOUT}
        </Text>
        <IconButton icon="IC_BACK" label="Back" onPress={onBackArrow} style={backIcon} />
      </View>

      <ScrollView
        ref={scrollViewRef}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        contentContainerStyle={styles.blocks}
      >
        {load === "failed" && errScreen(loadAll)}
        {load === "done" && (
          <>
            <CheckoutOrderSummary
              cart={cart}
              estimate={summary}
              isOpen={isSummaryOpen}
              onToggle={() => setSummaryOpen(!isSummaryOpen)}
            />
            <View style={payment.isRunning && styles.locked}>
              <DeliveryAddress
                purchase={purchase}
                delivery={delivery}
                editClickMapShow={showEditGoogleMap}
                savedId={addressEditedforCheckOut ? parentAddressId : undefined}
                scrollTo={scrollTo}
              />
            </View>
          </>
        )}
        {!!addressId && (
          <Payment
            payment={payment}
            hasProceed
            estimatedDeliveryDate={estimatedDeliveryDate}
            onRedemption={foldSummary}
            scrollTo={scrollTo}
          />
        )}
      </ScrollView>

      {load === "done" && (
        <View style={[look.ends, styles.proceedPayContainer, { paddingBottom: bottom + 12 }]}>
          <Touch onPress={() => setSheet("summary")}>
            <Text testID="payable" style={styles.priceText}>
              {rupeesOrDash(cartAmounts(cart).payable)}
            </Text>
            <Text style={[look.link, styles.underlined]}>{UIStrings.VIEW_DETAIL}</Text>
          </Touch>
          <Button
            label={UIStrings.PROCEED_TO_PAY}
            disabled={!payment.canPay}
            style={styles.proceedToPayButton}
            onPress={() => payment.pay(UIStrings.PROCEED_TO_PAY)}
          />
        </View>
      )}

      {sheet === "summary" && (
        <ModalView
          isCommon
          visibility
          title={UIStrings.ORDER_SUMMARY}
          onChangeVisibility={closeSheet}
        >
          <OrderSummaryPriceSection cart={cart} cartCount={piecesIn(cart)} showsShipping />
        </ModalView>
      )}
      {sheet === "leave" && <CheckoutBackModal cart={cart} onLeave={leave} onStay={closeSheet} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.white },
  body: { flex: 1, backgroundColor: themeColors.screenBgGray },
  blocks: { gap: 8, paddingBottom: 24 },
  locked: { pointerEvents: "none" },
  proceedPayContainer: {
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: themeColors.orderStepperBorder,
  },
  proceedToPayButton: { minHeight: 40 },
  priceText: { ...look.strong, fontSize: 16 },
  underlined: { textDecorationLine: "underline" },
});
