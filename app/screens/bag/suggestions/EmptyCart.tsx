/*
 * Shows what a shopper sees when the bag has no rows: a notice with buttons, a rail of products
 * and the brand logos. On mount it asks for the rail, which arrives through the cart state and not
 * as a return value. Signed-in customers also get their wishlist loaded, and the buttons depend on
 * whether someone is signed in.
 */
import { useEffect } from "react";
import { Text, View } from "react-native";
import { BrandLogos } from "../../../components/brands/BrandLogos";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { SvgUriView } from "../../../components/media/SvgUriView";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { openCommonHomeScreen, openHomeScreen, openWishlist } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { switchBrand } from "../../../navigation/switchBrand";
import { useAppDispatch, useCartState, useCoreUserState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { getIconSrc } from "../../../utils/catalogue/images";
import { getWishlistApi } from "../../wishlist/state/wishlistCalls";
import { getEmptyCartProducts } from "../state/offersAndPicks";
import { emptyCartStyles } from "../styles";
import { ProductRail } from "./RecentAndTopPicks";

const goHome = () => openCommonHomeScreen(navigationRef);

/**
 * The brand is switched before the home screen is opened, so the navigation comes after the switch
 * has been started.
 */
const chooseBrand = (key: BrandKey) => {
  switchBrand(key);
  openHomeScreen(navigationRef);
};

export function EmptyCart() {
  const dispatch = useAppDispatch();
  const { isLoggedIn, customerId } = useCoreUserState();
  const { recentlyViewed } = useCartState();
  // The answer lands in `recentlyViewed`, the same field that a filled bag's rail uses, so an
  // older rail may show until it arrives.
  useEffect(() => {
    dispatch(getEmptyCartProducts());
  }, [dispatch]);
  // Runs again when a guest signs in or the customer changes while this is on screen; guests send
  // no request.
  useEffect(() => {
    if (isLoggedIn) dispatch(getWishlistApi(customerId));
  }, [dispatch, isLoggedIn, customerId]);

  const styles = emptyCartStyles();
  // Customers get the wishlist as the main button and shopping as an underlined one below. For
  // guests the main button itself goes home, so the second is left out.
  return (
    <View style={styles.rootContainer}>
      <View style={styles.container}>
        <SvgUriView uri={getIconSrc("shopping_bag_icon.svg")} width={140} height={140} />
        <Text role="heading" style={[styles.mainWordStyle, styles.TopMargin]}>
          {UIStrings.EMPTY_BAG}
        </Text>
        <Text style={styles.subWordStyle}>{UIStrings.START_FILLING_BAG}</Text>
        <ButtonHighlight
          label={isLoggedIn ? UIStrings.ADD_ITEMS_WISHLIST : UIStrings.CONTINUE_SHOPPING}
          onPress={isLoggedIn ? () => openWishlist(navigationRef) : goHome}
          style={styles.wishlist}
          textStyle={styles.wishlistText}
        />
        {isLoggedIn && (
          <ButtonHighlight
            label={UIStrings.CONTINUE_SHOPPING}
            onPress={goHome}
            style={styles.marginTopStyle}
            textStyle={styles.continueShopStyle}
            underlayColor={themeColors.transparent}
            underlayTextColor={themeColors.textOrange}
          />
        )}
      </View>
      <ProductRail rail={recentlyViewed} sectionName={UIStrings.RECENTLY_VIEWED} />
      <Text role="heading" style={styles.shopByBrand}>
        {UIStrings.SHOP_BY_BRAND}
      </Text>
      <View style={styles.logoContainer}>
        <BrandLogos
          columns={2}
          color={themeColors.textBlack}
          onChoose={chooseBrand}
          cell={styles.brandItem}
        />
      </View>
    </View>
  );
}
