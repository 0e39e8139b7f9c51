/*
 * Draws the inside of the top bar: one button on the left, the brand's logo, then search, wishlist
 * and bag. The counts come from the store, and `useFreshCounts` has them fetched again shortly
 * after the bar mounts. Presses go through the shared `navigationRef`, so the bar needs no
 * navigation prop from its screen.
 */
import { DrawerActions } from "@react-navigation/native";
import { useEffect } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { buttonClick } from "../../analytics/pages/clicks";
import { getCurrentPage } from "../../analytics/pages/core";
import { UIStrings } from "../../config/uiStrings";
import { openCartScreen, openHomeScreen, openWishlist } from "../../navigation/openers";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { setHomeRefresh } from "../../screens/home/state/homeSlice";
import { getWishlistHomeApi } from "../../screens/wishlist/state/wishlistCalls";
import { useAppDispatch, useCoreState, useCoreUserState } from "../../store/accessors";
import { setFromUrlFlag } from "../../store/brand/brandSlice";
import { changeAppBrand } from "../../store/brand/brandThunks";
import { getCartCountAPI } from "../../store/session/cart";
import { showLoginModal } from "../../store/signIn/loginSlice";
import type { RootState } from "../../store/store";
import { useBrandTheme } from "../../theme/brandTheme";
import { IconButton } from "../buttons/IconButton";
import { Touch } from "../buttons/Touch";
import { CountButton } from "./CountButton";
import { TOOLBAR_HEIGHT, toolbarStyles } from "./styles";

export type ToolbarProps = {
  /** Whose look and logo the bar has; the selected brand's when left out. */
  shopId?: number | string;
  /**
   * Comes before the other two choices for the left button: when set, that button opens the drawer
   * whatever they say.
   */
  showDrawer?: boolean;
  /**
   * When false, the left button opens the drawer, even with `showCustomHamburger` set. When true,
   * Back still shows only if neither menu is asked for.
   */
  showBack?: boolean;
  /** The left button opens the screen's own menu. */
  showCustomHamburger?: boolean;
  /**
   * Called with true by the screen's own menu button; without it a press there does nothing.
   */
  setFilterVisible?: (visible: boolean) => void;
  showSearch?: boolean;
  showWishlist?: boolean;
  showCart?: boolean;
};

/**
 * Milliseconds after which a screen counts bag and wishlist anew, for changes on other devices. Its own calls go first.
 */
const REFRESH = 3000;

/** Draws the logo nearer to the button before it. */
const LOGO_SHIFT: Readonly<Record<string, number>> = { nq: -12, bn: -10, znr: -5, klv: -4 };

const bagCount = (state: RootState) => state.HomeReducers.cartCount.cartMetaInfo?.productCount;
const wishedCount = (state: RootState) => state.ProductWishlistReducer.count ?? 0;

/**
 * Two separate effects, because the wishlist belongs to a customer while the bag is counted for
 * guests too.
 */
function useFreshCounts(customerId: number) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // A guest has no customer id, and so no wishlist to ask for.
    if (!customerId) return;
    const timer = setTimeout(() => dispatch(getWishlistHomeApi(customerId)), REFRESH);
    // Unmounting, or a change of customer, within the three seconds cancels the call, so a screen
    // passed through quickly sends none and no count is asked for with an old id.
    return () => clearTimeout(timer);
  }, [customerId, dispatch]);
  // Runs once for each mount; a change of customer doesn't start it again.
  useEffect(() => {
    const timer = setTimeout(getCartCountAPI, REFRESH);
    return () => clearTimeout(timer);
  }, []);
}

/** The content of the top bar. */
export function ToolbarCommon({
  shopId,
  showDrawer = false,
  showBack = true,
  showCustomHamburger = false,
  setFilterVisible,
  showSearch = true,
  showWishlist = true,
  showCart = true,
}: ToolbarProps) {
  const dispatch = useAppDispatch();
  const { colors, selectedApp, selectedBrand, selectedBrandConfig } = useBrandTheme(shopId);
  const { customerId } = useCoreUserState();
  const { pageName, channel } = getCurrentPage(useCoreState().currentRouteName);
  // The count is missing until there is cart data; 0 keeps the badge hidden meanwhile.
  const inBag = useSelector(bagCount) ?? 0;
  const wished = useSelector(wishedCount);
  useFreshCounts(customerId);

  const styles = toolbarStyles(colors, TOOLBAR_HEIGHT);
  const tint = colors.toolbar_action_btn;
  // Menu, search and wishlist presses are reported with the page that is current at this render.
  const clicked = (name: string) => buttonClick(name, pageName, channel);

  const openMenu = () => {
    clicked("menu open");
    navigationRef.dispatch(DrawerActions.openDrawer());
  };
  // The logo leads to the home of the brand this bar shows. Both flags are dispatched ahead of
  // `openHomeScreen`, so they are set by the time navigation starts.
  const openBrandHome = () => {
    if (selectedApp) dispatch(changeAppBrand(selectedApp));
    dispatch(setFromUrlFlag(false));
    dispatch(setHomeRefresh(true));
    openHomeScreen(navigationRef);
  };
  const search = () => {
    clicked("search");
    NavigationService.navigate(navigationRef, ROUTE_NAMES.SEARCH);
  };
  // Also handed to the login modal as `doAction` when a guest presses the heart. The report sits
  // in here, so the guest's press alone doesn't send it.
  const showWished = () => {
    clicked("wishlist");
    openWishlist(navigationRef, true);
  };

  // Shared by all three variants of the left button, so the logo keeps its place whichever one
  // shows.
  const left = { size: 26, area: TOOLBAR_HEIGHT };
  // Capitalised because JSX takes a lower-case name for a built-in element. Without a logo the
  // touch area stays and still leads home.
  const Logo = selectedBrand?.logoToolbar;
  return (
    <View style={styles.titleContainer}>
      {showDrawer || !showBack ? (
        <IconButton {...left} icon="IC_HAMBURGER" label="Menu" color={tint} onPress={openMenu} />
      ) : showCustomHamburger ? (
        <IconButton
          {...left}
          icon="IC_HAMBURGER"
          label="Menu"
          color={colors.secondary}
          onPress={() => setFilterVisible?.(true)}
        />
      ) : (
        <IconButton
          {...left}
          icon="IC_BACK"
          label="Back"
          color={tint}
          onPress={() => NavigationService.goBack(navigationRef)}
        />
      )}
      <Touch
        label={`${selectedBrandConfig?.brandTitle ?? ""} home`.trim()}
        onPress={openBrandHome}
        style={[styles.logoTouch, { marginStart: LOGO_SHIFT[selectedApp ?? ""] }]}
      >
        {Logo && <Logo width={selectedApp === "gr" ? 125 : 100} height={TOOLBAR_HEIGHT} />}
      </Touch>
      <View style={styles.actionContainer}>
        {showSearch && (
          <IconButton
            icon="IC_SEARCH"
            label={UIStrings.SEARCH}
            area={40}
            color={tint}
            onPress={search}
          />
        )}
        {showWishlist && (
          <CountButton
            icon="IC_HEART"
            label="Wishlist"
            count={customerId ? wished : 0}
            most={Number(UIStrings.NINTY_NINE)}
            colors={colors}
            onPress={() =>
              customerId ? showWished() : dispatch(showLoginModal({ doAction: showWished }))
            }
          />
        )}
        {showCart && (
          <CountButton
            icon="IC_BAG"
            label="Bag"
            count={inBag}
            colors={colors}
            onPress={() => openCartScreen(navigationRef)}
          />
        )}
      </View>
    </View>
  );
}
