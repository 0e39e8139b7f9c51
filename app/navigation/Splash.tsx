/*
 * Shows a stored picture, if there is one, and then gives way to the menu. A timer or a tap ends
 * it, and both take the same way out. The request for new content starts on mount and nothing here
 * waits for it.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { API_CONSTANTS } from "../api/constants";
import { Picture } from "../components/Picture";
import { Touch } from "../components/Touch";
import { AppConstants } from "../config/appConstants";
import { useAppDispatch, useConfigState, useCoreState } from "../store/accessors";
import { getSplashAEMData } from "../store/contents";
import { themeColors } from "../theme/palette";
import { ROUTE_NAMES } from "./routes";
import { NavigationService, type ScreenProps } from "./service";

/**
 * Milliseconds, counted from mounting; a tap ends the wait sooner.
 */
const SHOWN_FOR = 5500;

type Section = { showSection?: string; bgImage?: string };

/** The first page: the picture that the brand's CMS had at the last start, while the next one is fetched. */
export function Splash({ navigation }: ScreenProps<typeof ROUTE_NAMES.SPLASH>) {
  const dispatch = useAppDispatch();
  const { splashResponse } = useCoreState();
  const { aem_key } = useConfigState().AppBrandConfig;
  // The first section that is switched on and has an image wins; one without an image is passed
  // over.
  const picture = Object.values(splashResponse as Record<string, Section>).find(
    ({ showSection, bgImage }) => showSection === AppConstants.SHOW && bgImage,
  )?.bgImage;

  // Replacing takes the splash out of the stack. Deep links wait until the first route is another
  // one, so a menu merely pushed on top would hold them back.
  const leave = () => NavigationService.replace(navigation, ROUTE_NAMES.MENU);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that comes meanwhile doesn't change the delay
  useEffect(() => {
    // Without a picture the delay is 0, and the menu follows at once.
    const timer = setTimeout(leave, picture ? SHOWN_FOR : 0);
    if (aem_key) dispatch(getSplashAEMData(`/${aem_key}${API_CONSTANTS.AEM_SPLASH_SCREEN}`));
    // After a tap the timer is still pending and would replace the page a second time.
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={splashStyles.splashContainer}>
      {picture && (
        <Touch label="Start shopping" onPress={leave} style={splashStyles.container}>
          <Picture source={picture} style={splashStyles.container} priority="high" />
        </Touch>
      )}
    </View>
  );
}

const splashStyles = StyleSheet.create({
  splashContainer: { flex: 1, backgroundColor: themeColors.black },
  container: { flex: 1, backgroundColor: themeColors.black },
});
