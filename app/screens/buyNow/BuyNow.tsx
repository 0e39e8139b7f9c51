/*
 * Shows a sheet over the product's page in which one product is bought: address, totals and
 * coupons, then payment. BuyNow keeps the address and coupon state and mounts the sheet only while
 * the screen has focus and the customer is logged in. Within the sheet, one purchase object feeds
 * the address, the totals and the payment. Leaving for the address form or the checkout closes the
 * sheet first and then navigates, and setModalVisibility is the way back in.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../components/buttons/IconButton";
import { Touch } from "../../components/buttons/Touch";
import { RootLoader } from "../../components/loading/RootLoader";
import { BottomSheet } from "../../components/overlays/Sheet";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { useCoreUserState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { rupeesOrDash } from "../../utils/catalogue/prices";
import type { ProductRecord } from "../../utils/catalogue/product";
import { cartAmounts } from "../bag/state/cartAmounts";
import { type Delivery, useDeliveryAddress } from "../checkout/address/useDeliveryAddress";
import { type CouponSheet, useCouponSheet } from "../checkout/coupons/CouponCode";
import type { SavedAddress } from "../location/state/addressSlice";
import { isMapHidden } from "../location/state/mapPin";
import { Payment } from "../payment/Payment";
import { Chevron } from "../payment/parts";
import { usePurchase } from "../payment/state/purchase";
import { getCheckoutCreditLoyalty } from "../payment/state/redemptions";
import { passesAddressGate } from "../payment/state/startPayment";
import { paymentStyles as look } from "../payment/styles";
import { usePayment } from "../payment/usePayment";
import type { AddressInfo } from "./buyNowAddress";
import { analyticsPress_fn, reportSheet } from "./reports";
import { ShipTo } from "./ShipTo";
import { TotalBuyNow } from "./TotalBuyNow";

/** How far the sheet scrolls to show the address and what is wrong with it. */
const ADDRESS_TOP = 50;

type Props = {
  pdpData: ProductRecord;
  addressInfo: AddressInfo;
  /** With an id, the sheet goes on with that address. */
  setModalVisibility: (visible: boolean, addressId?: number | string) => void;
};

function Sheet({
  pdpData,
  addressInfo,
  setModalVisibility,
  delivery,
  couponSheet,
}: Props & { delivery: Delivery; couponSheet: CouponSheet }) {
  const { editFlow } = addressInfo;
  // Payment isn't mounted until there is an id, even if its section has been opened.
  const addressId = delivery.defaultAddressId;
  const scrollViewRef = useRef<ScrollView>(null);
  const [showPayment, setShowPayment] = useState(false);
  // Kept in a ref because layout writes it and only scrolling reads it, so a change needs no new
  // render.
  const paymentTop = useRef(0);
  // The scroll view may be gone when a delayed call arrives; the optional call then does nothing.
  const scrollTo = (y: number) => scrollViewRef.current?.scrollTo({ y });
  const analyticsPress = (clickName: string, code?: string) =>
    analyticsPress_fn(pdpData, clickName, code);

  // Hands the address and the map settings on, so that the checkout can continue from what was
  // chosen here.
  const navigateToCheckout = () => {
    setModalVisibility(false);
    NavigationService.navigate(navigationRef, ROUTE_NAMES.CHECKOUT, {
      from: "buyNow",
      parentAddressId: addressId,
      showGoogleMap: delivery.showMap,
      showEditGoogleMap: editFlow,
    });
  };
  // Shared by the parts below, so that address, coupons and payment all work on the same cart.
  const purchase = usePurchase(1);
  const payment = usePayment({
    purchase,
    addressId,
    analyticsPress,
    setModalVisibility,
    navigateToCheckout,
    showAddress: () => scrollTo(ADDRESS_TOP),
  });

  // As an effect event it reads the current product and cart without making them dependencies, so
  // a changed cart doesn't send the report again.
  const opened = useEffectEvent(() => {
    getCheckoutCreditLoyalty();
    reportSheet(pdpData, purchase.cart);
  });
  // The empty list means once for each mount. As the sheet is unmounted when the screen loses
  // focus, coming back to it asks for credits and points and reports the sheet anew.
  useEffect(() => opened(), []);

  // With an address the form edits it and receives setModalVisibility as doAction, which can
  // reopen the sheet with an address id. Without one the form adds a new address, and gets the
  // price and the flow's name in its place.
  const openForm = (addressData?: SavedAddress) => {
    setModalVisibility(false);
    NavigationService.navigate(navigationRef, ROUTE_NAMES.ADD_ADDRESS, {
      screen: UIStrings.CHECKOUT_LABEL,
      isHyperLocal: false,
      isNotShowGoogleMap: isMapHidden(editFlow, addressData),
      ...(addressData
        ? { addressData, doAction: setModalVisibility }
        : {
            from: "buyNow",
            flow: "buynownewaddress",
            totalPrice: pdpData.Price,
            isDefault: false,
          }),
    });
  };

  // Both the cross and the sheet's own closing come through here, so neither can take the sheet
  // away while a payment is running.
  const close = () => {
    if (!payment.isRunning) setModalVisibility(false);
  };
  const togglePayment = () => {
    // When the gate refuses, the section stays as it is. This holds for closing it as well as for
    // opening it.
    if (!passesAddressGate()) return;
    // showPayment keeps its old value for the rest of this call, so !showPayment below still means
    // that the section is just being opened.
    setShowPayment(!showPayment);
    // Only once the options are laid out is there something to scroll to.
    if (!showPayment) setTimeout(() => scrollTo(paymentTop.current), 100);
  };

  // The header lies outside the scroll view, so the payable sum stays in sight while the payment
  // options are scrolled.
  const header = (
    <View style={[look.ends, styles.header]}>
      <Text role="heading" style={[look.heading, styles.title]}>
        {UIStrings.BUY_NOW}
      </Text>
      {showPayment && (
        <Text style={look.heading}>{rupeesOrDash(cartAmounts(purchase.cart).payable)}</Text>
      )}
      <IconButton icon="IC_CROSS" label="Close" onPress={close} />
    </View>
  );

  return (
    <BottomSheet visible onClose={close} header={header} style={styles.sheet}>
      <ScrollView ref={scrollViewRef} keyboardShouldPersistTaps="handled">
        <ShipTo
          purchase={purchase}
          delivery={delivery}
          analyticsPress={analyticsPress}
          openForm={openForm}
        />
        <TotalBuyNow
          purchase={purchase}
          couponSheet={couponSheet}
          analyticsPress={analyticsPress}
        />
        <Touch
          aria-expanded={showPayment}
          onPress={togglePayment}
          onLayout={({ nativeEvent }) => {
            // The position is measured within the scrolled content, which is what scrollTo
            // expects. Layout reports it again when the parts above grow or shrink, so the value
            // keeps up with them.
            paymentTop.current = nativeEvent.layout.y;
          }}
          style={[look.block, look.rule, look.ends]}
        >
          <Text style={[look.heading, { color: themeColors.orangered }]}>
            {UIStrings.CHOSE_PAYMENT}
          </Text>
          <Chevron isOpen={showPayment} color={themeColors.orangered} />
        </Touch>
        {!!addressId && <Payment payment={payment} showPayment={showPayment} scrollTo={scrollTo} />}
      </ScrollView>
      <RootLoader />
    </BottomSheet>
  );
}

/** Pays for one product without the bag. It steps aside while another screen lies over the product's page. */
export function BuyNow(props: Props) {
  const { defaultAddressId: id, showMap } = props.addressInfo;
  // Held here and not in the sheet, because the sheet is unmounted whenever another screen takes
  // the focus. The address and coupon state thus outlive that and are there when it returns.
  const delivery = useDeliveryAddress({ id, showMap });
  const couponSheet = useCouponSheet();
  const isFocused = useIsFocused();
  const { isLoggedIn } = useCoreUserState();
  return (
    isFocused && isLoggedIn && <Sheet {...props} delivery={delivery} couponSheet={couponSheet} />
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: "92%" },
  header: {
    minHeight: 54,
    paddingStart: 16,
    paddingEnd: 5,
    borderBottomWidth: 1,
    borderColor: themeColors.faintGray,
  },
  title: { flex: 1, fontSize: 18 },
});
