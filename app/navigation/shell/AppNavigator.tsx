import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import { type ComponentType, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { AboveKeyboard } from "../../components/layout/Framed";
import { lazyWidget } from "../../components/loading/lazyWidget";
import { NetworkStatus } from "../../components/loading/NetworkStatus";
import { BrandConstants } from "../../config/brandConstants";
import { onBackButton } from "../../platform/backButton";
import { PLATFORM } from "../../platform/device";
import { useBrandState, useCoreState } from "../../store/accessors";
import { COLUMN } from "../../theme/metrics";
import { ROUTE_NAMES } from "../routes";
import { NavigationService, navigationRef } from "../service";
import { MenuNavigators } from "./drawer/MenuNavigators";
import { ErrorBoundary } from "./ErrorBoundary";
import { Splash, splashPicture } from "./Splash";
import { SCREENS } from "./screens";

const Stack = createNativeStackNavigator();
const LogsCopy = lazyWidget(() => import("./LogsCopy"), "LogsCopy");

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: PLATFORM === "ios" ? "default" : "none",
  // Since iOS 26 a page swipes back from anywhere, which would take the drags of maps and of the picture gallery.
  fullScreenGestureEnabled: false,
};
const exceptions: Partial<Record<string, NativeStackNavigationOptions>> = {
  [ROUTE_NAMES.MENU]: { animation: "none" },
  [ROUTE_NAMES.ZNR_DOWNTIME]: { gestureEnabled: false },
  // These decide themselves what Back does.
  [ROUTE_NAMES.CHECKOUT]: { gestureEnabled: false },
  [ROUTE_NAMES.PAYMENT_POLLING_PAGE]: { gestureEnabled: false },
  [ROUTE_NAMES.THANKS]: { gestureEnabled: false },
  [ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS]: { gestureEnabled: false },
};

const screens = Object.entries({
  [ROUTE_NAMES.SPLASH]: Splash,
  [ROUTE_NAMES.MENU]: MenuNavigators,
  ...SCREENS,
}) as [string, ComponentType<object>][];

/** What Back does where no screen has a use for it. At the home page it leaves the app. */
function goBack() {
  if (!navigationRef.isReady()) return false;
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else if (navigationRef.getRootState()?.routes[0]?.name !== ROUTE_NAMES.MENU) {
    NavigationService.reset(navigationRef, ROUTE_NAMES.MENU);
  } else return false;
  return true;
}

/** The screens, and what lies over each of them. In a wide window they stand in a phone-wide column. */
export function AppNavigator() {
  const { isShowCopyBtn } = useCoreState();
  return (
    <View style={styles.column}>
      <ErrorBoundary>
        <Screens />
      </ErrorBoundary>
      <NetworkStatus />
      {isShowCopyBtn && <LogsCopy />}
    </View>
  );
}

/** All full screens of the app. The withdrawn brand has its notice in place of a home page. */
function Screens() {
  const { selectedStoreId } = useBrandState();
  const { splashResponse } = useCoreState();
  useEffect(() => onBackButton(goBack), []);
  const absent =
    selectedStoreId === BrandConstants.BRAND_ID_ZNR ? ROUTE_NAMES.HOME : ROUTE_NAMES.ZNR_DOWNTIME;
  return (
    <Stack.Navigator
      initialRouteName={splashPicture(splashResponse) ? ROUTE_NAMES.SPLASH : ROUTE_NAMES.MENU}
      screenOptions={screenOptions}
      screenLayout={({ children }) => (
        <AboveKeyboard>
          <ErrorBoundary>{children}</ErrorBoundary>
        </AboveKeyboard>
      )}
    >
      {screens
        .filter(([name]) => name !== absent)
        .map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} options={exceptions[name]} />
        ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({
  // Not by W: a component that has read it once would keep that width when the window changes.
  column: {
    flex: 1,
    width: "100%",
    maxWidth: COLUMN,
    alignSelf: "center",
    overflow: "hidden",
  },
});
