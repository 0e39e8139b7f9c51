/*
 * Builds the bag screen from what useBag delivers: the rows grouped by way of delivery, those back
 * in stock, the unavailable ones and the record for the footer. When the state of the bag is
 * unknown, an error page that can refresh it replaces the list, while the header stays. The screen
 * itself keeps only what is open: the sheets, the list of items to move and the points panel.
 * Checkout is handed to gotoCheckout, which gets callbacks to refresh the bag and to open the list
 * of items to move.
 */
import { useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { IconButton } from "../../components/buttons/IconButton";
import { Touch } from "../../components/buttons/Touch";
import { errScreen } from "../../components/loading/ErrScreen";
import { LinearGradientView } from "../../components/media/Gradient";
import { Icon } from "../../components/media/Icon";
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
import { hideLoader, showLoader } from "../../store/requests/loaderSlice";
import { themeColors } from "../../theme/palette";
import { NotifySizeModal } from "../productPage/notify/NotifySizeModal";
import { MoveAllItems } from "./rows/MoveAllItems";
import { PriceDrop } from "./rows/PriceDrop";
import { ShoppingBagProduct } from "./rows/ShoppingBagProduct";
import { UnavailableItems } from "./rows/UnavailableItems";
import { SorryScreen } from "./SorryScreen";
import { isFast } from "./state/bagGroups";
import type { CartItem } from "./state/cartRecords";
import { gotoCheckout } from "./state/checkout";
import { useBag } from "./state/useBag";
import { cartStyles } from "./styles";
import { EmptyCart } from "./suggestions/EmptyCart";
import { RecentAndTopPicks } from "./suggestions/RecentAndTopPicks";
import { CartFooter } from "./summary/CartFooter";
import { OrderSummary } from "./summary/OrderSummary";
import { TrustIcons } from "./summary/TrustIcons";

/**
 * Heads the express and the standard rows; items back in stock have a plain heading of their own.
 */
const DeliveryTitle = ({ title }: { title: string }) => (
  <LinearGradientView
    useAngle
    angle={92}
    colors={themeColors.cartDeliveryTitleGradient}
    style={cartStyles().deliveryTitleGradient}
  >
    <Icon name="IC_PDP_DELIVERY" size={22} />
    <Text role="heading" style={cartStyles().deliveryTitle}>
      {title}
    </Text>
  </LinearGradientView>
);

function WishlistLink({ onPress }: { onPress: () => void }) {
  const { totalWishlistItems } = useUserWishlistState();
  const { count } = useProductWishlistState();
  const { hasWishlist } = useCartState();
  // The remembered flag decides while count is undefined. After that the larger of the two counts
  // does: 0 and 3 show the link, 0 and 0 hide it.
  const styles = cartStyles();
  // After a restart the bag stands before the wishlist has come. The link must not push the summary away then.
  const isShown = count === undefined ? hasWishlist : Math.max(totalWishlistItems, count) > 0;
  if (!isShown) return null;
  return (
    <Touch onPress={onPress} style={styles.wishContainerMain}>
      <View style={styles.actionBtnIcon}>
        <Icon name="IC_HEART" color={themeColors.textGray2} />
      </View>
      <Text style={styles.wishlist}>{UIStrings.ADD_ITEM_FROM_WISHLIST}</Text>
    </Touch>
  );
}

export function CartScreen({ navigation, route }: ScreenProps<typeof ROUTE_NAMES.CART_SCREEN>) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const styles = cartStyles();
  // Present only if the screen was opened with it. The bag and the checkout both get the same
  // value.
  const outOfStockProducts = route.params?.outOfStockProducts;
  // rows is taken out because its identity matters below. bag.bag is the cart record itself and
  // may be missing, in which case there is no footer.
  const { rows, ...bag } = useBag(outOfStockProducts);
  // Undefined means that the sheet is closed. The row set here also gives the sheet its size.
  const [notifyProduct, setNotifyProduct] = useState<CartItem>();
  const [moveAllVisible, setMoveAllVisible] = useState(false);
  // Lives here and not in the summary, so that a touch anywhere on the screen can close the panel.
  // The root view does that at touch start, before the press that may follow.
  const [showOverAllLoyalty, setShowOverAllLoyalty] = useState(false);
  // The rows with which the shopper closed the sheet of undeliverable ones. It opens again for a newly read bag.
  const [settledRows, setSettledRows] = useState<readonly CartItem[]>();
  const expressUnavailableRows = bag.unavailableRows.filter(isFast);
  // Arrays are compared by identity: closing the sheet stores the present rows, so it stays shut
  // until useBag returns another array. That array must therefore stay the same from render to
  // render, or the sheet would come straight back. Without focus it is hidden, so it doesn't lie
  // over another screen.
  const sorryVisible = bag.isFocused && expressUnavailableRows.length > 0 && settledRows !== rows;

  const checkout = async () => {
    dispatch(showLoader({ type: "nonmodal" }));
    // Awaited, so that the loader stays up until the checkout steps are over.
    await gotoCheckout({
      outOfStockProducts,
      onLogin: bag.refreshBagScreen,
      askToMove: () => setMoveAllVisible(true),
    });
    dispatch(hideLoader());
  };
  // Number lets the flag be 1 or "1". Discounts with another flag don't reach the product rows,
  // and a bag without discounts gives an empty list.
  const itemsDiscount = (bag.bag?.itemizeddiscounts ?? []).filter(
    ({ couponFlag }) => Number(couponFlag) === 1,
  );
  // Each shop gets a block of its own, and its key in the object serves as the React key.
  const expressGroups = Object.entries(bag.expressGroups);
  // A bag with nothing but rows that are back in stock has no way on: they have to be added again first.
  const hasWayOn = bag.count > 0 || bag.unavailableRows.length > 0;
  // The header adds the count only from 1 on, so an empty bag has the bare title.
  const title = UIStrings.MY_SHOPPING_BAG.toUpperCase();

  return (
    <View
      style={{ flex: 1, paddingTop: top, backgroundColor: themeColors.white }}
      onTouchStart={() => showOverAllLoyalty && setShowOverAllLoyalty(false)}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.headerTitle}>
          {bag.count > 0 ? `${title} (${bag.count})` : title}
        </Text>
        <IconButton
          icon="IC_BACK"
          label="Back"
          onPress={() => NavigationService.goBack(navigation)}
          style={styles.backIcon}
        />
      </View>
      {bag.isUnknown ? (
        errScreen(bag.refreshBagScreen)
      ) : (
        <ScrollView style={styles.container} contentContainerStyle={styles.scrollcontainer}>
          {bag.showEmptyBag && <EmptyCart />}
          {bag.hasRows && (
            <>
              <PriceDrop productList={rows} />
              {expressGroups.length > 0 && (
                <DeliveryTitle title={UIStrings.FREE_EXPRESS_SHIPPING} />
              )}
              {expressGroups.map(([shop, group]) => (
                <ShoppingBagProduct
                  key={shop}
                  productsType="express"
                  shoppingCartData={group}
                  itemsDiscount={itemsDiscount}
                />
              ))}
              {bag.standardRows.length > 0 && (
                <>
                  <DeliveryTitle title={UIStrings.FREE_STANDARD_SHIPPING} />
                  <ShoppingBagProduct
                    productsType="standard"
                    shoppingCartData={bag.standardRows}
                    itemsDiscount={itemsDiscount}
                  />
                </>
              )}
              {bag.backInStockRows.length > 0 && (
                <View style={styles.stockContainer}>
                  <Text role="heading" style={styles.backInStock}>
                    {UIStrings.PRODUCT_LABEL_BACK_IN_STOCK}
                  </Text>
                  <View style={styles.line2} />
                  <ShoppingBagProduct
                    productsType="backInStock"
                    shoppingCartData={bag.backInStockRows}
                    itemsDiscount={itemsDiscount}
                  />
                </View>
              )}
              <UnavailableItems data={bag.unavailableRows} setReminder={setNotifyProduct} />
              <WishlistLink onPress={() => openWishlist(navigation)} />
              <OrderSummary
                cartCount={bag.count}
                onLogin={bag.refreshBagScreen}
                showOverAllLoyalty={showOverAllLoyalty}
                setShowOverAllLoyalty={setShowOverAllLoyalty}
              />
              <TrustIcons />
              <View style={styles.line} />
              <RecentAndTopPicks />
            </>
          )}
        </ScrollView>
      )}
      {bag.bag && hasWayOn && <CartFooter bag={bag.bag} count={bag.count} onCheckout={checkout} />}
      {notifyProduct && (
        <NotifySizeModal
          visibility
          onChangeVisibility={() => setNotifyProduct(undefined)}
          productDetail={notifyProduct}
          size={notifyProduct.size}
        />
      )}
      {moveAllVisible && (
        <MoveAllItems data={bag.unavailableRows} onClose={() => setMoveAllVisible(false)} />
      )}
      {sorryVisible && (
        <SorryScreen data={expressUnavailableRows} onClose={() => setSettledRows(rows)} />
      )}
    </View>
  );
}
