/*
 * Draws the frame around every screen and starts what runs for as long as the app does. Loading
 * the module installs the watchers of API calls, the session, keys and uncaught errors, so they
 * are in place before `App` first renders. `App` then starts attribution, links and the app-state
 * listener in an effect. Navigation reports each change of route to analytics and writes its name
 * to the store, where the chat's button and the crash log read it. Overlays wait until the first
 * page is drawn, and those with forms wait a second longer.
 */
import { NavigationContainer } from "@react-navigation/native";
import { useDeferredValue, useEffect, useRef, useState, useSyncExternalStore } from "react";
import { AppState, type AppStateStatus, StatusBar, StyleSheet, View } from "react-native";
import { SafeAreaProvider, useSafeAreaInsets } from "react-native-safe-area-context";
import type { LaunchProps } from "./AppRedux";
import { logScreenView } from "./analytics/appAnalytics";
import { afInit } from "./analytics/attribution";
import { CTScreenViewed } from "./analytics/crm/browsing";
import { measureApiCalls } from "./analytics/performance";
import { API_CONSTANTS } from "./api/constants";
import { MakerBand } from "./components/brands/MakerBand";
import { Framed } from "./components/layout/Framed";
import { keepFieldInSight } from "./components/layout/fieldInSight";
import { lazyWidget } from "./components/loading/lazyWidget";
import { RootLoader } from "./components/loading/RootLoader";
import { ToastHost } from "./components/overlays/ToastHost";
import { UIStrings } from "./config/uiStrings";
import { initializeDeepLink } from "./navigation/deepLinks";
import { chatBotScreenNames } from "./navigation/routes";
import { navigationRef } from "./navigation/service";
import { AppNavigator } from "./navigation/shell/AppNavigator";
import { checkAppVersion } from "./navigation/shell/checkAppVersion";
import { whenIdle } from "./platform/idle";
import { pressByKeys } from "./platform/keys";
import { testChat } from "./platform/sdks/testChat";
import { onUncaughtError } from "./platform/uncaughtErrors";
import { watchApiErrors } from "./screens/microsites/state/collectionLandingSlice";
import { useResumedPayment } from "./screens/payment/state/useResumedPayment";
import { leaveReferrer, watchArrivals } from "./startup/arrival";
import { verifyUserPresence, watchSession } from "./startup/session";
import { useBrandData } from "./startup/useBrandData";
import {
  useAppRatingState,
  useCoreState,
  useCoreUserState,
  useLoginState,
} from "./store/accessors";
import { setFromUrlFlag } from "./store/brand/brandSlice";
import { dispatch, getState } from "./store/holder";
import { addLogToClipboard, logApiCalls } from "./store/requests/callLog";
import { setCurrentRouteName } from "./store/session/coreSlice";
import { fetchUniqueId } from "./store/session/device";
import { getSplashAEMData } from "./store/session/shopContent";
import { setVisibleLoginPerSession } from "./store/signIn/loginSlice";
import { useBrandTheme } from "./theme/brandTheme";
import { useThemeFonts } from "./theme/useThemeFonts";
import { logDebug } from "./utils/logging/log";

/**
 * The imports stand inside functions, so this module doesn't pull in the code of these widgets
 * when it loads. `LoginModal`, `ProfileVerification` and `RatingModal` are first rendered after
 * `FORMS_AFTER` at the earliest.
 */
const LoginModal = lazyWidget(() => import("./screens/login/LoginModal"), "LoginModal");
const ProfileVerification = lazyWidget(
  () => import("./screens/login/ProfileVerification"),
  "ProfileVerification",
);
const RatingModal = lazyWidget(() => import("./screens/account/RatingModal"), "RatingModal");
const ChatBot = lazyWidget(() => import("./screens/help/chat/ChatBot"), "ChatBot");
const TestChat = lazyWidget(() => import("./screens/help/chat/TestChat"), "TestChat");

// These run once, as the module loads. Inside `App` they would be installed again with each mount.
measureApiCalls();
logApiCalls();
watchApiErrors();
watchSession();
pressByKeys();

onUncaughtError((reason, isFatal) => {
  // `||` also replaces an empty name, which `onStateChange` stores when the navigator has no
  // current route.
  const route = getState().CoreReducers.currentRouteName || UIStrings.INITIAL;
  if (isFatal) addLogToClipboard({ route, reason, mode: UIStrings.CRASH });
  else logDebug(reason);
});

/** When the app was left; undefined while it is open. */
let leftAt: number | undefined;

function handleStateChange(state: AppStateStatus) {
  if (state === "active") {
    // Gives the milliseconds away, or undefined when the app wasn't left: with `leftAt` at 1000000
    // and the clock at 1030000 it passes 30000. `leftAt` is cleared only afterwards, so that the
    // next absence is measured from its own start.
    checkAppVersion(leftAt && Date.now() - leftAt);
    leftAt = undefined;
    return;
  }
  leftAt ??= Date.now(); // an iPhone's app is inactive before it is in the background
  // React Native reports `inactive` on iOS only, so an Android phone that leaves the app skips
  // this dispatch.
  if (state === "inactive" && !getState().CoreUserReducer.isLoggedIn) {
    dispatch(setVisibleLoginPerSession(true));
  }
  // The link that brings the app back is followed again.
  dispatch(setFromUrlFlag(true));
}

/** Loads the splash screen that the next start shows. */
function loadNextSplash() {
  const { aem_key } = getState().ConfigReducer.AppBrandConfig;
  // Until a brand with an `aem_key` is configured there is no path to ask for, and nothing is
  // fetched.
  if (aem_key) dispatch(getSplashAEMData(`/${aem_key}${API_CONSTANTS.AEM_SPLASH_SCREEN}`));
}

/** The frame in which every screen lives. */
export function App({ userIdentity }: LaunchProps) {
  const hasFonts = useThemeFonts();
  // False in the first render, then true in a second one of low priority, so mounting the overlays
  // doesn't hold up the first page.
  const isPageDrawn = useDeferredValue(true, false);
  useBrandData();

  useEffect(() => {
    afInit();
    dispatch(fetchUniqueId());
    whenIdle(loadNextSplash);
    initializeDeepLink();
    const stopArrivals = watchArrivals();
    const appState = AppState.addEventListener("change", handleStateChange);
    // Only the arrivals and the app-state listener are undone here; the other calls of this effect
    // hand back nothing that is kept.
    return () => {
      stopArrivals();
      appState.remove();
    };
  }, []);

  // Passed as the effect itself, so whatever it returns is taken by React as the cleanup.
  useEffect(keepFieldInSight, []);

  useEffect(() => {
    verifyUserPresence(userIdentity);
  }, [userIdentity]);

  // Later siblings are drawn over earlier ones: `Chat` has to follow `Framed`, and `Overlays` come
  // last. Only the navigator waits for the fonts; the status bar and the frame are there before
  // them.
  return (
    <SafeAreaProvider>
      <CustomStatusBar />
      <View style={styles.fill}>
        <Framed>{hasFonts && <Navigation />}</Framed>
        <Chat />
      </View>
      <MakerBand />
      {isPageDrawn && <Overlays />}
    </SafeAreaProvider>
  );
}

function CustomStatusBar() {
  // The view is as tall as the top inset and colours the strip behind the system's bar, while
  // `StatusBar` sets the look of its text and icons.
  const { top } = useSafeAreaInsets();
  const { colors, selectedBrand } = useBrandTheme();
  return (
    <View style={{ height: top, backgroundColor: colors.statusBar }}>
      <StatusBar animated barStyle={selectedBrand?.statusBar ?? "light-content"} />
    </View>
  );
}

function Navigation() {
  // A ref rather than state: the name only serves the next comparison, and changing it must not
  // render the navigator again.
  const shown = useRef("");

  const onStateChange = () => {
    const route = navigationRef.getCurrentRoute()?.name ?? "";
    // The navigator also reports changes that leave the route's name as it was, such as new
    // params. Those are not counted as another screen view.
    if (route !== shown.current) {
      leaveReferrer();
      CTScreenViewed(shown.current, "", route, "", "", getState().BrandReducer.selectedApp);
      logScreenView(route);
    }
    dispatch(setCurrentRouteName(route));
    // Has to come after the report, which still needs the old name: going from "A" to "B" sends
    // "A" as the previous screen and "B" as the new one.
    shown.current = route;
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      documentTitle={{ enabled: false }}
      onReady={() => {
        // Sets the point from which the first move is compared and reported. The opening route
        // itself isn't logged as a view here.
        shown.current = navigationRef.getCurrentRoute()?.name ?? "";
        dispatch(setCurrentRouteName(shown.current)); // the store still has the last run's
      }}
      onStateChange={onStateChange}
    >
      <AppNavigator />
    </NavigationContainer>
  );
}

/** The chat's button on the screens that have one, and the window of the test chat once that is open. */
function Chat() {
  const { currentRouteName } = useCoreState();
  // The test chat's state lives outside Redux. `current` must give the same value until something
  // changes, or React would render again without end.
  const open = useSyncExternalStore(testChat.watch, testChat.current);
  return (
    <>
      {chatBotScreenNames.includes(currentRouteName) && <ChatBot pageName={currentRouteName} />}
      {open && <TestChat {...open} />}
    </>
  );
}

/** Milliseconds until the code of these overlays is loaded: the first page goes first. */
const FORMS_AFTER = 1000;

/** What may lie over any screen. */
function Overlays() {
  const { isLoggedIn } = useCoreUserState();
  const { loginModalVisible } = useLoginState();
  const { ratingModalVisible } = useAppRatingState();
  const [hasForms, setHasForms] = useState(false);
  // A hook can't be called conditionally, so it gets the flag instead.
  useResumedPayment(hasForms);
  useEffect(() => {
    const timer = setTimeout(() => setHasForms(true), FORMS_AFTER);
    return () => clearTimeout(timer);
  }, []);
  // The loader is held back only while a signed-out user has the login modal open. `LoginModal`
  // and `ProfileVerification` are mounted whether or not they are wanted yet; `RatingModal` only
  // while its flag is set.
  return (
    <>
      {(isLoggedIn || !loginModalVisible) && <RootLoader />}
      {hasForms && <LoginModal />}
      {hasForms && <ProfileVerification />}
      {hasForms && ratingModalVisible && <RatingModal />}
      <ToastHost />
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
