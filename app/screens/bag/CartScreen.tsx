import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { errScreen } from "../../components/ErrScreen";
import { LinearGradientView } from "../../components/Gradient";
import { Icon } from "../../components/Icon";
import { IconButton } from "../../components/IconButton";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { openWishlist } from "../../navigation/openers";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import {
  useAppDispatch,
  useCartState,
  useProductWishlistState,
  useUserWishlistState,
} from "../../store/accessors";
import { hideLoader, showLoader } from "../../store/loaderSlice";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { shopOf } from "../../utils/product";
import { NotifySizeModal } from "../productPage/notify/NotifySizeModal";
import { BagRows } from "./BagRows";
import { hasStore, isExpress } from "./bagGroups";
import { CartFooter } from "./CartFooter";
import type { CartItem } from "./cartRecords";
import { gotoCheckout } from "./checkout";
import { EmptyCart } from "./EmptyCart";
import { MoveAllItems } from "./MoveAllItems";
import { OrderSummary } from "./OrderSummary";
import { PriceDrop } from "./PriceDrop";
import { ProductRail } from "./ProductRail";
import { SorryScreen } from "./SorryScreen";
import { bagStyles } from "./styles";
import { TrustIcons } from "./TrustIcons";
import { UnavailableItems } from "./UnavailableItems";
import { useBag } from "./useBag";

const Strip = ({ title }: { title: string }) => (
  <LinearGradientView
    useAngle
    angle={92}
    colors={themeColors.cartDeliveryTitleGradient}
    style={styles.strip}
  >
    <Icon name="IC_PDP_DELIVERY" size={22} />
    <Text role="heading" style={styles.stripText}>
      {title}
    </Text>
  </LinearGradientView>
);

function WishlistLink({ onPress }: { onPress: () => void }) {
  const { totalWishlistItems } = useUserWishlistState();
  const { count } = useProductWishlistState();
  if (Math.max(totalWishlistItems, count) === 0) return null;
  return (
    <Touch onPress={onPress} style={styles.wishlist}>
      <Icon name="IC_HEART" size={22} />
      <Text style={bagStyles.strong}>{UIStrings.ADD_ITEM_FROM_WISHLIST}</Text>
    </Touch>
  );
}

function Rails() {
  const { isLoading, recentlyViewed, topPicks } = useCartState();
  if (isLoading) return null;
  return (
    <>
      <ProductRail rail={recentlyViewed} />
      <ProductRail rail={topPicks} />
    </>
  );
}

export function CartScreen({ navigation, route }: ScreenProps<typeof ROUTE_NAMES.CART_SCREEN>) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const soldOut = route.params?.outOfStockProducts;
  const bag = useBag(soldOut);
  const [missed, setMissed] = useState<CartItem | null>(null);
  const [isMoveAllOpen, setMoveAllOpen] = useState(false);
  const [isLoyaltyOpen, setLoyaltyOpen] = useState(false);
  // Each bag that comes asks again what is to become of such rows.
  const [settledRows, setSettledRows] = useState<readonly CartItem[]>();
  const expressUnavailable = bag.unavailable.filter((row) => hasStore(row) || isExpress(row));
  const isSorry = bag.isFocused && expressUnavailable.length > 0 && settledRows !== bag.rows;

  const checkout = async () => {
    dispatch(showLoader({ type: "nonmodal" }));
    await gotoCheckout({
      soldOut,
      onLogin: bag.refresh,
      askToMove: () => setMoveAllOpen(true),
    });
    dispatch(hideLoader());
  };
  const discounts = (bag.bag?.itemizeddiscounts ?? []).filter(
    ({ couponFlag }) => Number(couponFlag) === 1,
  );
  const express = Object.entries(bag.express);
  const title = UIStrings.MY_SHOPPING_BAG.toUpperCase();

  return (
    <View
      style={[styles.screen, { paddingTop: top }]}
      onTouchStart={() => isLoyaltyOpen && setLoyaltyOpen(false)}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {bag.hasRows && bag.count > 0 ? `${title} (${bag.count})` : title}
        </Text>
        <IconButton
          icon="IC_BACK"
          label="Back"
          onPress={() => NavigationService.goBack(navigation)}
        />
      </View>
      {bag.isUnknown ? (
        errScreen(bag.refresh)
      ) : (
        <ScrollView style={styles.content}>
          {bag.isEmpty && <EmptyCart />}
          {bag.hasRows && (
            <>
              <PriceDrop rows={bag.rows} />
              {express.length > 0 && <Strip title={UIStrings.FREE_EXPRESS_SHIPPING} />}
              {express.map(([shop, rows]) => (
                <BagRows key={shop} rows={rows} kind="express" discounts={discounts} />
              ))}
              {bag.standard.length > 0 && (
                <>
                  <Strip title={UIStrings.FREE_STANDARD_SHIPPING} />
                  <BagRows rows={bag.standard} kind="standard" discounts={discounts} />
                </>
              )}
              {bag.backInStock.length > 0 && (
                <View style={styles.backInStock}>
                  <Text role="heading" style={[bagStyles.heading, styles.caption]}>
                    {UIStrings.PRODUCT_LABEL_BACK_IN_STOCK}
                  </Text>
                  <View style={bagStyles.line} />
                  <BagRows rows={bag.backInStock} kind="backInStock" discounts={discounts} />
                </View>
              )}
              <UnavailableItems rows={bag.unavailable} onNotify={setMissed} />
              <WishlistLink onPress={() => openWishlist(navigation)} />
              <OrderSummary
                count={bag.count}
                isLoyaltyOpen={isLoyaltyOpen}
                setLoyaltyOpen={setLoyaltyOpen}
              />
              <TrustIcons />
              <View style={bagStyles.line} />
              <Rails />
            </>
          )}
        </ScrollView>
      )}
      {bag.bag && bag.rows.length > 0 && (
        <CartFooter bag={bag.bag} count={bag.count} onCheckout={checkout} />
      )}
      {missed && (
        <NotifySizeModal
          visibility
          onChangeVisibility={() => setMissed(null)}
          productId={missed.id_product}
          attributeId={missed.id_product_attribute}
          shopId={shopOf(missed)}
          size={missed.size}
        />
      )}
      {isMoveAllOpen && (
        <MoveAllItems rows={bag.unavailable} onClose={() => setMoveAllOpen(false)} />
      )}
      {isSorry && (
        <SorryScreen rows={expressUnavailable} onClose={() => setSettledRows(bag.rows)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.white },
  header: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    paddingStart: 5,
    borderBottomWidth: 0.5,
    borderBottomColor: themeColors.darkBlue1,
    backgroundColor: themeColors.white,
  },
  title: {
    position: "absolute",
    start: 0,
    end: 0,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 18,
    textAlign: "center",
    color: themeColors.black,
  },
  content: { flex: 1, backgroundColor: themeColors.screenBgGray },
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    marginTop: 20,
    paddingVertical: 5,
  },
  stripText: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 12,
    textTransform: "uppercase",
    color: themeColors.black,
  },
  backInStock: { marginTop: 20, backgroundColor: themeColors.white },
  caption: { marginStart: 15, marginVertical: 14 },
  wishlist: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    height: 55,
    marginTop: 30,
    paddingHorizontal: 15,
    backgroundColor: themeColors.bgOrange,
  },
});
