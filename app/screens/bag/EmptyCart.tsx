/*
 * Fills the bag screen when there is nothing in the bag: a notice with one or two buttons, a rail
 * of recently viewed products and a grid of brands. On mounting it dispatches the request for the
 * products, and for a logged-in shopper the one for the wishlist too. The rail is drawn from the
 * cart state in the store, not from what the dispatch returns. The buttons and logos leave the
 * screen through the shared navigation reference, so the component needs no navigation prop.
 */
import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { SvgUriView } from "../../components/SvgUriView";
import type { BrandKey } from "../../config/brandKeys";
import { UIStrings } from "../../config/uiStrings";
import { openCommonHomeScreen, openHomeScreen, openWishlist } from "../../navigation/openers";
import { navigationRef } from "../../navigation/service";
import { switchBrand } from "../../navigation/switchBrand";
import { BrandLogos } from "../../navigation/tabs/BrandLogos";
import { useAppDispatch, useCartState, useCoreUserState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { getIconSrc } from "../../utils/images";
import { getWishlistApi } from "../wishlist/wishlistCalls";
import { getEmptyCartProducts } from "./companions";
import { ProductRail } from "./ProductRail";
import { bagStyles } from "./styles";

const goHome = () => openCommonHomeScreen(navigationRef);

/**
 * The switch comes before the navigation, so the home screen is asked for once the new brand has
 * been set in motion. In the other order it would be opened under the brand being left.
 */
const chooseBrand = (key: BrandKey) => {
  switchBrand(key);
  openHomeScreen(navigationRef);
};

export function EmptyCart() {
  const dispatch = useAppDispatch();
  const { isLoggedIn, customerId } = useCoreUserState();
  const { recentlyViewed } = useCartState();
  useEffect(() => {
    dispatch(getEmptyCartProducts());
  }, [dispatch]);
  // Guests are skipped, as the call needs a customer's id. Login state and id are both
  // dependencies, so logging in or changing account while this screen is up loads the wishlist
  // that belongs to the new id.
  useEffect(() => {
    if (isLoggedIn) dispatch(getWishlistApi(customerId));
  }, [dispatch, isLoggedIn, customerId]);

  // The first button depends on the login: a shopper who is logged in is led to the wishlist and
  // gets a second, link-like button for the home screen. For a guest the first button itself goes
  // home, so the second would repeat it and is left out.
  return (
    <View style={bagStyles.white}>
      <View style={styles.notice}>
        <SvgUriView uri={getIconSrc("shopping_bag_icon.svg")} width={140} height={140} />
        <Text role="heading" style={styles.title}>
          {UIStrings.EMPTY_BAG}
        </Text>
        <Text style={styles.text}>{UIStrings.START_FILLING_BAG}</Text>
        <ButtonHighlight
          label={isLoggedIn ? UIStrings.ADD_ITEMS_WISHLIST : UIStrings.CONTINUE_SHOPPING}
          onPress={isLoggedIn ? () => openWishlist(navigationRef) : goHome}
          style={styles.button}
          textStyle={bagStyles.wideButtonText}
        />
        {isLoggedIn && (
          <ButtonHighlight
            label={UIStrings.CONTINUE_SHOPPING}
            onPress={goHome}
            style={styles.link}
            textStyle={styles.linkText}
            underlayColor={themeColors.transparent}
            underlayTextColor={themeColors.textOrange}
          />
        )}
      </View>
      <ProductRail rail={recentlyViewed} sectionName={UIStrings.RECENTLY_VIEWED} />
      <Text role="heading" style={[bagStyles.railTitle, styles.brands]}>
        {UIStrings.SHOP_BY_BRAND}
      </Text>
      <BrandLogos
        columns={2}
        color={themeColors.textBlack}
        onChoose={chooseBrand}
        cell={styles.brand}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: "center", paddingVertical: 40, backgroundColor: themeColors.screenBgGray },
  title: {
    marginTop: 20,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 20,
    color: themeColors.black,
  },
  text: {
    marginTop: 8,
    fontFamily: themeFonts.interRegular,
    fontSize: 14,
    color: themeColors.textBlack1,
  },
  button: {
    width: 250,
    height: 40,
    marginTop: 20,
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: themeColors.black,
  },
  link: { marginTop: 20 },
  linkText: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 14,
    textTransform: "uppercase",
    textDecorationLine: "underline",
    color: themeColors.textOrange,
  },
  brands: { marginTop: 40 },
  brand: { width: 120, height: 80, marginHorizontal: 24, marginVertical: 12 },
});
