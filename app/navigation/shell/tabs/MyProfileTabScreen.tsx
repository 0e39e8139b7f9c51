/*
 * Builds the account page from the shopper's profile in the store: the personal data, the credits,
 * two menus, recently viewed products and the version line. Each time the tab gains focus the page
 * view is reported and the profile is requested again, while the visitor report goes out once per
 * mount. The page also joins two measured positions into one scroll offset, which the credits at
 * the top receive along with the scroll view, to reach the loyalty section further down.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSelector } from "react-redux";
import { screenViewAnalytics } from "../../../analytics/appAnalytics";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { viewer } from "../../../analytics/shopper";
import { region } from "../../../api/standard";
import { ToolbarTitle } from "../../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../../config/uiStrings";
import { getAppVersion, getBundleId } from "../../../platform/device";
import { ProfileBio } from "../../../screens/account/profile/ProfileBio";
import { ProfileCredits } from "../../../screens/account/profile/ProfileCredits";
import { ProfileMenu, type ProfileMenuItem } from "../../../screens/account/profile/ProfileMenu";
import { ProfileProvider } from "../../../screens/account/profile/ProfileProvider";
import { ProfileRecentlyViewed } from "../../../screens/account/profile/ProfileRecentlyViewed";
import { getUserInfo } from "../../../screens/account/state/profileCalls";
import {
  useAppDispatch,
  useConfigState,
  useCoreState,
  useCoreUserState,
  useHyperlocalState,
  useProfileState,
} from "../../../store/accessors";
import { disableLogsCopyBtn, enableLogsCopyBtn } from "../../../store/session/coreSlice";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { ROUTE_NAMES } from "../../routes";

/**
 * Every entry made here leads to a route and needs a login. Log out has no route, so it is written
 * out by hand in ACCOUNT.
 */
const page = (
  name: string,
  image: ProfileMenuItem["image"],
  redirect: ProfileMenuItem["redirect"],
): ProfileMenuItem => ({ name, image, redirect, loginRequired: true });

/**
 * Kept apart from PAGES because its badge, the count of active orders, is known only at render.
 * The menu puts it first, with the badge added to a copy.
 */
const ORDERS = page(UIStrings.MY_ORDERS, "IC_ORDERS", ROUTE_NAMES.MY_ORDER);
const PAGES = [
  page(UIStrings.MY_CREDITS, "IC_WALLET", ROUTE_NAMES.MY_CREDIT),
  page(UIStrings.LOYALITY_POINT, "IC_GIFT", ROUTE_NAMES.LOYALTY_POINTS),
  page(UIStrings.ADDRESS_BOOK, "IC_PIN", ROUTE_NAMES.MY_ADDRESS),
  page(UIStrings.TITLE_CARD, "IC_CARD", ROUTE_NAMES.SAVED_CARDS),
  page(UIStrings.WISHLIST, "IC_HEART", ROUTE_NAMES.MY_WISHLIST),
  page(UIStrings.SHOP_PREFERRENCES, "IC_SETTINGS", ROUTE_NAMES.SHOP_PREFERENCES),
  page(UIStrings.MY_REVIEW, "IC_STAR", ROUTE_NAMES.MY_REVIEWS),
];
const ACCOUNT: ProfileMenuItem[] = [
  page(UIStrings.MY_ACCOUNT, "IC_USER", ROUTE_NAMES.MY_ACCOUNT),
  { name: UIStrings.LOG_OUT, image: "IC_LOG_OUT", loginRequired: true, logout: true },
];

function reportPage() {
  const { MY_PROFILE } = ADOBE_PAGE_NAME;
  const { MY_ACCOUNT } = ADOBE_PAGE_CHANNEL;
  // The page type puts the channel before the page name, the reverse of the argument order.
  adobeLoadCommon(MY_PROFILE, MY_ACCOUNT, { pageType: `${MY_ACCOUNT}-${MY_PROFILE}` });
}

function reportVisitor() {
  screenViewAnalytics({ ...viewer(), page_type: "profile page", previous_page_name: "home" });
}

/** The shopper's account in one page. */
export function MyProfileTabScreen() {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { userInfo } = useProfileState();
  const scroll = useRef<ScrollView>(null);
  // The panel's top within the scrolled content, which moves down when the bio above it grows. It
  // is measured again on each layout.
  const [panelPosition, setPanelPosition] = useState(0);
  // ProfileProvider reports this one, relative to the panel. 0 means not yet known, and then the
  // credits get 0 rather than the panel's own top. With the panel at 180 and the section at 620
  // within it, they get 800.
  const [positionInPanel, setPositionInPanel] = useState(0);
  // The empty dependency list keeps the callback the same between renders. A new one each time
  // would report the page again on every render while the tab has focus. The void drops the
  // result, since a returned value would be taken for a cleanup function.
  useFocusEffect(useCallback(() => void reportPage(), []));
  // The tab stays mounted when the shopper goes to another one, so coming back does not send this
  // again, unlike the focus effects around it.
  useEffect(reportVisitor, []);
  // Refunds and deliveries change the balances and the count of orders while the shopper is elsewhere.
  useFocusEffect(
    useCallback(() => {
      // A guest has no customerId and causes no request. A login while the page has focus changes
      // the callback, which runs the effect at once.
      if (customerId) dispatch(getUserInfo({ customerId }));
    }, [dispatch, customerId]),
  );
  return (
    <View style={styles.page}>
      <ToolbarTitle title={UIStrings.MY_PROFILE} />
      <ScrollView ref={scroll}>
        <ProfileBio userInfo={userInfo} />
        <View
          style={styles.panel}
          onLayout={({ nativeEvent }) => setPanelPosition(nativeEvent.layout.y)}
        >
          <ProfileCredits
            userInfo={userInfo}
            scrollViewRef={scroll}
            loyaltyPosition={positionInPanel && panelPosition + positionInPanel}
          />
          <ProfileMenu menuItems={[{ ...ORDERS, badge: userInfo.active_orders }, ...PAGES]} />
          <View style={styles.spacer} />
          <ProfileMenu menuItems={ACCOUNT} />
          <View style={styles.spacer} />
          <ProfileProvider setLoyaltyPosition={setPositionInPanel} />
          <ProfileRecentlyViewed />
          <Version />
        </View>
      </ScrollView>
    </View>
  );
}

const PRESSES = 7;

/** In test builds, seven presses switch the call log on or off. */
function Version() {
  const dispatch = useAppDispatch();
  const { BUILD_MODE, BUILD_VERSION } = useConfigState();
  const { isShowCopyBtn } = useCoreState();
  const ownRegion = useSelector(region);
  const { regionId } = useHyperlocalState().locationPlaces;
  // A ref, because counting must not draw the line again.
  const presses = useRef(0);

  const isProduction = BUILD_MODE === "PROD";
  // The bundle id must contain ".sit" or ".preprod", and the build mode must not be PROD.
  // Otherwise the text gets no press handler at all.
  const isTestBuild = /\.(sit|preprod)/.test(getBundleId()) && !isProduction;
  const press = () => {
    // The count runs 1 to 6 and returns to 0 on the seventh press, which lets the code below run
    // and starts the next round. There is no time limit between presses.
    presses.current = (presses.current + 1) % PRESSES;
    if (presses.current > 0) return;
    // isShowCopyBtn is still the value from before the switch, so the message for "disable"
    // belongs to true.
    showToast(isShowCopyBtn ? UIStrings.LOG_COPY_BTN_DISABLE : UIStrings.LOG_COPY_BTN_ENABLE);
    dispatch(isShowCopyBtn ? disableLogsCopyBtn() : enableLogsCopyBtn());
  };
  // Outside production the line also names the build mode and the region. With mode TEST and
  // region 5 it ends in "- TEST - 5". An empty or zero regionId gives way to the region from the
  // store.
  const stage = isProduction ? "" : `- ${BUILD_MODE} - ${regionId || ownRegion}`;
  return (
    <Text style={styles.version} onPress={isTestBuild ? press : undefined}>
      {`Version: v${getAppVersion()} (${BUILD_VERSION}) ${stage}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.screenBgGray },
  panel: {
    flex: 1,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: themeColors.white,
    boxShadow: "0px -2px 8px rgba(0, 0, 0, 0.08)",
  },
  spacer: { height: 10, backgroundColor: themeColors.textWhite1 },
  version: {
    padding: 16,
    textAlign: "center",
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    color: themeColors.textGray2,
  },
});
