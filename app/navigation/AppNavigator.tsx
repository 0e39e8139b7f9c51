/*
 * Builds the root stack from one table of names and components, which is put together once at
 * load. On each render the selected store decides which one of two routes is left out, so a change
 * of brand changes the set of routes.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import { BrandConstants } from "../config/brandConstants";
import { PLATFORM } from "../platform/device";
import { useBrandState } from "../store/accessors";
import { MenuNavigators } from "./drawer/MenuNavigators";
import { ROUTE_NAMES } from "./routes";
import { Splash } from "./Splash";
import { SCREENS } from "./screens";

const Stack = createNativeStackNavigator();

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: PLATFORM === "ios" ? "default" : "none",
};
/**
 * Options given here win over the common ones. Without the swipe back, the notice can't be dragged
 * away.
 */
const exceptions: Partial<Record<string, NativeStackNavigationOptions>> = {
  [ROUTE_NAMES.MENU]: { animation: "none" },
  [ROUTE_NAMES.ZNR_DOWNTIME]: { gestureEnabled: false },
};

const screens = Object.entries({
  [ROUTE_NAMES.SPLASH]: Splash,
  [ROUTE_NAMES.MENU]: MenuNavigators,
  ...SCREENS,
}) as [string, ComponentType<object>][];

/** All full screens of the app. The withdrawn brand has its notice in place of a home page. */
export function AppNavigator() {
  const { selectedStoreId } = useBrandState();
  // Exactly one is missing at a time: the home page for the withdrawn brand, the notice for
  // others. Navigating to the missing name finds no screen.
  const absent =
    selectedStoreId === BrandConstants.BRAND_ID_ZNR ? ROUTE_NAMES.HOME : ROUTE_NAMES.ZNR_DOWNTIME;
  return (
    <Stack.Navigator initialRouteName={ROUTE_NAMES.SPLASH} screenOptions={screenOptions}>
      {screens
        .filter(([name]) => name !== absent)
        .map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} options={exceptions[name]} />
        ))}
    </Stack.Navigator>
  );
}
