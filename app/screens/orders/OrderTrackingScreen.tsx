import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { WebView } from "../../components/media/WebView";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { AppConstants } from "../../config/appConstants";
import { reachable } from "../../config/hosts";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useAppDispatch, useBrandState } from "../../store/accessors";
import { hideLoader, showLoader } from "../../store/requests/loaderSlice";
import { themeColors } from "../../theme/palette";
import { logError, logInfo } from "../../utils/logging/log";
import { isWebAddress } from "../../utils/text/links";

const blogs: Partial<Record<string, string>> = AppConstants.BLOG_URL;

/** A web page within the app: a shipment, a game, and without parameters the brand's blog. */
export function OrderTrackingScreen({ route }: ScreenProps<typeof ROUTE_NAMES.MY_ORDER_TRACKING>) {
  const dispatch = useAppDispatch();
  const { selectedApp = "" } = useBrandState();
  const { title = UIStrings.BLOGS, url = blogs[selectedApp] } = route.params ?? {};
  // Scripts, files and other apps are no pages.
  const uri = url && isWebAddress(url) ? reachable(url) : undefined;

  // Whether this screen still shows the loader: it is hidden only once, however often the page reports its end.
  const isHeld = useRef(false);
  const release = () => {
    if (isHeld.current) dispatch(hideLoader());
    isHeld.current = false;
  };
  useEffect(() => {
    if (!uri) return;
    logInfo("OrderTrackingScreen, url", uri);
    dispatch(showLoader({ common: true }));
    isHeld.current = true;
    return () => {
      if (isHeld.current) dispatch(hideLoader());
      isHeld.current = false;
    };
  }, [dispatch, uri]);

  return (
    <View style={styles.page}>
      <ToolbarTitle title={title} showBack />
      {uri && (
        <WebView
          key={uri}
          source={{ uri }}
          setSupportMultipleWindows={false}
          directionalLockEnabled={false}
          style={styles.web}
          onLoad={release}
          onLoadEnd={release}
          onError={(event) => {
            logError(event, "OrderTrackingScreen", "WebView");
            release();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.white },
  // Some Android phones crash while a screen with an opaque web view is animated.
  web: { opacity: 0.99 },
});
