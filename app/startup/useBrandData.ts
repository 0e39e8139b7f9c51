/*
 * Keeps the data around the selected brand and the signed-in customer up to date for as long as
 * the component that uses it is mounted. Each effect lists the values its requests depend on, so a
 * change of brand, customer or store repeats just the loads concerned. Work that can wait is left
 * to idle time or a short timer, and guards hold requests back until the brand, customer or device
 * they need is there.
 */
import { useEffect, useLayoutEffect } from "react";
import { useSelector } from "react-redux";
import { logUserId } from "../analytics/appAnalytics";
import { addCrashLog, logCrashUserId } from "../analytics/crashLog";
import { initCleverTap } from "../analytics/crm/push";
import { inStoreChoice } from "../api/standard";
import { pageClosed } from "../cms/state/cmsPageSlice";
import { openPage } from "../cms/state/cmsPageThunks";
import { whenIdle } from "../platform/idle";
import { getUserInfo } from "../screens/account/state/profileCalls";
import { referralCodeApi } from "../screens/home/state/homeThunks";
import { useHeaderData } from "../screens/home/state/useHeaderData";
import { useHomeLoad } from "../screens/home/state/useHomePage";
import { switchOffLapsed } from "../screens/location/state/storeChoice";
import { reelsPath } from "../screens/reels/state/reelsPath";
import { getTrendingList } from "../screens/search/state/searchCalls";
import {
  useAppDispatch,
  useBrandState,
  useConfigState,
  useCoreUserState,
  useIsRegistered,
} from "../store/accessors";
import { changeAppTheme } from "../store/brand/brandThunks";
import { getMessages, updateBrandsExplored, updateMenu } from "../store/session/shopContent";
import type { RootState } from "../store/store";
import { brandThemes } from "../theme/brands";

/**
 * In milliseconds.
 */
const MESSAGES_AFTER = 500;

/** Loads the page of a brand's reels beforehand, so that its tab opens at once. */
function useReelsPage(path?: string) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!path) return;
    // The idle callback isn't cancelled, so this tells it whether the path still counts. If the
    // path changes while "waiting", the cleanup sets "over" and the late callback opens nothing.
    let phase: "waiting" | "open" | "over" = "waiting";
    whenIdle(() => {
      if (phase === "over") return;
      phase = "open";
      dispatch(openPage(path));
    });
    return () => {
      // Only a page that was opened is closed, so each pageClosed answers one openPage.
      if (phase === "open") dispatch(pageClosed(path));
      phase = "over";
    };
  }, [dispatch, path]);
}

/** Loads what belongs to the selected brand and the customer, again whenever either changes. */
export function useBrandData() {
  const dispatch = useAppDispatch();
  const { selectedApp, selectedBrandConfig } = useBrandState();
  const { BUILD_VERSION } = useConfigState();
  const { customerId } = useCoreUserState();
  const { aem_key, brandTitle, shop_id } = selectedBrandConfig;
  // Before the first request asks for a store.
  useLayoutEffect(() => dispatch(switchOffLapsed()), [dispatch]);
  useHomeLoad();
  useHeaderData();
  useReelsPage(reelsPath(selectedApp));

  useEffect(() => {
    // Runs for guests too, and hands on the values of the render that scheduled it.
    whenIdle(() => {
      logUserId(customerId);
      logCrashUserId(customerId);
      initCleverTap(selectedApp);
      addCrashLog(`selected_brand: ${brandTitle ?? ""}`);
      addCrashLog(`build_version: v${BUILD_VERSION}`);
    });
  }, [customerId, selectedApp, brandTitle, BUILD_VERSION]);

  useEffect(() => {
    // A guest's customerId is 0, and there is no profile to ask for. The profile needs no brand,
    // but the referral code needs both brand and shop.
    if (!customerId) return;
    dispatch(getUserInfo({ customerId, shopId: shop_id }));
    if (selectedApp && shop_id) dispatch(referralCodeApi(selectedApp, String(customerId), shop_id));
  }, [dispatch, customerId, selectedApp, shop_id]);

  useEffect(() => {
    // With no brand selected this passes on undefined instead of a theme.
    dispatch(changeAppTheme(selectedApp && brandThemes[selectedApp]));
  }, [dispatch, selectedApp]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the messages are read anew for each customer
  useEffect(() => {
    // Without a brand's aem_key there is nothing to load.
    if (!aem_key) return;
    dispatch(updateBrandsExplored(shop_id));
    const timer = setTimeout(() => dispatch(getMessages()), MESSAGES_AFTER);
    // A change within the 500 ms drops the waiting request: if the brand changes after 200 ms, the
    // messages are read once, 500 ms after the change.
    return () => clearTimeout(timer);
  }, [dispatch, aem_key, shop_id, customerId]);

  // Selects the bare id, not the store object, so that other changes to the choice neither render
  // again nor reload the menu. It is undefined when no store is chosen, which makes the last
  // argument of updateMenu false.
  const storeId = useSelector((state: RootState) => inStoreChoice(state)?.store?.storeId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: prices and offers of the menu are the customer's
  useEffect(() => {
    if (aem_key) whenIdle(() => dispatch(updateMenu(aem_key, shop_id, storeId, Boolean(storeId))));
  }, [dispatch, aem_key, shop_id, customerId, storeId]);

  // Turns true once the device has its own token, which runs the effect again: a brand chosen
  // earlier gets its trending list then.
  const hasDevice = useIsRegistered();
  useEffect(() => {
    if (hasDevice && selectedApp) dispatch(getTrendingList({ brand: selectedApp }));
  }, [dispatch, hasDevice, selectedApp]);
}
