/*
 * Shows one picture from the stored splash response, then replaces itself with the menu after 5.5
 * seconds or at a press, whichever comes first. `splashPicture` takes the first section that is
 * both marked to show and has an image, so a marked one without an image is passed over.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Touch } from "../../components/buttons/Touch";
import { Picture } from "../../components/media/Picture";
import { AppConstants } from "../../config/appConstants";
import { useCoreState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { ROUTE_NAMES } from "../routes";
import { NavigationService, type ScreenProps } from "../service";

const SHOWN_FOR = 5500;

type Section = { showSection?: string; bgImage?: string };

/** The picture that the brand's CMS had at the last start. Without one the app opens on its first page. */
export const splashPicture = (page: Record<string, unknown>) =>
  (Object.values(page) as Section[]).find(
    ({ showSection, bgImage }) => showSection === AppConstants.SHOW && bgImage,
  )?.bgImage;

export function Splash({ navigation }: ScreenProps<typeof ROUTE_NAMES.SPLASH>) {
  const picture = splashPicture(useCoreState().splashResponse);
  // Replacing takes the splash off the stack, so going back from the menu doesn't lead here again.
  const leave = () => NavigationService.replace(navigation, ROUTE_NAMES.MENU);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that comes meanwhile doesn't change the delay
  useEffect(() => {
    // The delay runs from mounting. A press leaves earlier, and the cleanup then stops the timer
    // from replacing the screen a second time.
    const timer = setTimeout(leave, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={splashStyles.splashContainer}>
      <Touch label="Start shopping" onPress={leave} style={splashStyles.container}>
        <Picture source={picture} style={splashStyles.container} priority="high" />
      </Touch>
    </View>
  );
}

const splashStyles = StyleSheet.create({
  splashContainer: { flex: 1, backgroundColor: themeColors.black },
  container: { flex: 1, backgroundColor: themeColors.black },
});
