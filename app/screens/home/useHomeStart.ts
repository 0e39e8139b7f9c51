import { DrawerStatusContext } from "@react-navigation/drawer";
import { useIsFocused } from "@react-navigation/native";
import { use, useEffect } from "react";
import { screenViewAnalytics } from "../../analytics/appAnalytics";
import { viewer } from "../../analytics/shopper";
import { whenIdle } from "../../platform/idle";
import { requestNotificationPermission } from "../../platform/notifications";
import { requestTrackingPermission } from "../../platform/tracking";
import {
  useAppDispatch,
  useBrandState,
  useCoreState,
  useCoreUserState,
  useLoginState,
} from "../../store/accessors";
import { getState } from "../../store/holder";
import { clearAll } from "../../store/requests/loaderSlice";
import { showLoginModal } from "../../store/signIn/loginSlice";

function reportFirstView() {
  const { AddressReducer } = getState();
  screenViewAnalytics({
    ...viewer(),
    page_type: "home_page",
    pincode: AddressReducer.addressList.find((address) => address.default_address)?.postcode,
    previous_page_name: "home",
  });
}

/** What the app does once its first screen stands. */
export function useHomeStart() {
  useEffect(() => {
    whenIdle(reportFirstView);
    requestTrackingPermission();
    requestNotificationPermission();
  }, []);
}

/** Invites guests to sign in whenever they come to the home page. */
export function useLoginPrompt() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // The page also opens outside the drawer.
  const isDrawerOpen = use(DrawerStatusContext) === "open";
  const { isLoggedIn } = useCoreUserState();
  const { visibleLoginPerSession } = useLoginState();
  const { selectedApp, deepLinkFromQr } = useBrandState();
  const { showWalkThrough } = useCoreState();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new session only triggers
  useEffect(() => {
    if (!isFocused || isLoggedIn || isDrawerOpen || !selectedApp || deepLinkFromQr) return;
    if (showWalkThrough) return; // the sign-in waits until the walk-through is closed
    dispatch(clearAll());
    dispatch(showLoginModal());
  }, [
    dispatch,
    isFocused,
    isLoggedIn,
    isDrawerOpen,
    selectedApp,
    deepLinkFromQr,
    showWalkThrough,
    visibleLoginPerSession,
  ]);
}
