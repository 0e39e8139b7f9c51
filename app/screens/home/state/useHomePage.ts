import { useIsFocused } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useRef } from "react";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import {
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
  EVENT_NAME,
} from "../../../analytics/pages/vocabulary";
import { PERFORM_PAGE_NAME, startTrace, stopTrace } from "../../../analytics/performance";
import { BrandConstants } from "../../../config/brandConstants";
import {
  useAppDispatch,
  useBrandState,
  useCoreUserState,
  useHomeState,
  useHyperlocalState,
} from "../../../store/accessors";
import { setHomeRefresh } from "./homeSlice";
import { getHomeAEMData, getHomeEngageApi, getHomeRecommendationApi } from "./homeThunks";
import { getHeaderData } from "./promoThunks";

const PERSONAL_AFTER = 300;

/** Loads the selected brand's page. The app's root does it: the request runs while the screens are still being built. */
export function useHomeLoad() {
  const dispatch = useAppDispatch();
  const { aem_key, shop_id } = useBrandState().selectedBrandConfig;
  // The withdrawn brand has a notice in place of its page.
  const cmsKey = shop_id === BrandConstants.BRAND_ID_ZNR ? undefined : aem_key;
  const { refreshHome } = useHomeState();

  // A switch of brand that also asks for a reload loads once.
  const loaded = useRef<string>(undefined);
  // Before the effects of the home screen: its sign-in prompt takes the loader away, to be usable at once.
  useLayoutEffect(() => {
    if (!refreshHome && loaded.current === cmsKey) return;
    loaded.current = cmsKey;
    if (cmsKey) dispatch(getHomeAEMData(cmsKey));
    if (refreshHome) dispatch(setHomeRefresh(false));
  }, [dispatch, cmsKey, refreshHome]);
}

/** Loads what the engine has for the page. */
export function useHomePage() {
  const dispatch = useAppDispatch();
  const { selectedApp } = useBrandState();
  const { aemHomeData } = useHomeState();
  const { brandStoreData } = useHyperlocalState();
  const { customerId } = useCoreUserState();

  // Products and banners depend on the shopper, and on the store from which they order.
  // biome-ignore lint/correctness/useExhaustiveDependencies: both only trigger
  useEffect(() => {
    if (Object.keys(aemHomeData).length === 0) return;
    const timer = setTimeout(() => {
      dispatch(getHomeEngageApi(aemHomeData));
      dispatch(getHomeRecommendationApi());
    }, PERSONAL_AFTER);
    return () => clearTimeout(timer);
  }, [dispatch, aemHomeData, brandStoreData, customerId]);

  const reload = () => dispatch(setHomeRefresh(true));
  /** After a failure, which has probably kept the promo messages away too. */
  const retry = () => {
    reload();
    if (selectedApp) dispatch(getHeaderData(selectedApp));
  };
  return { reload, retry };
}

type Trace = Awaited<ReturnType<typeof startTrace>>;

/** Reports that the page shows, and how long a brand's page took to come. */
export function useHomeReports() {
  const isFocused = useIsFocused();
  const { selectedApp } = useBrandState();
  const { aemHomeData } = useHomeState();
  const hasPage = Object.keys(aemHomeData).length > 0;

  useEffect(() => {
    if (!isFocused) return;
    adobeLoadCommon(ADOBE_PAGE_NAME.HOME_PAGE, ADOBE_PAGE_CHANNEL.HOME, {
      [EVENT_NAME.EVENTS_AMP]: EVENT_NAME.EVENT_60,
    });
  }, [isFocused]);

  const trace = useRef<Promise<Trace>>(undefined);
  useEffect(() => {
    if (selectedApp) trace.current = startTrace(PERFORM_PAGE_NAME.HOME_PAGE);
  }, [selectedApp]);
  useEffect(() => {
    if (!hasPage) return;
    trace.current?.then(stopTrace);
    trace.current = undefined;
  }, [hasPage]);
}
