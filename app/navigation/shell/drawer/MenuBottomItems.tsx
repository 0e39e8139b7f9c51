/*
 * Draws the lower rows of the menu: the links of `menuBottomList` for everyone, then rating and
 * logging out for the logged in. A link reports the click, navigates and closes the menu. Rating
 * closes the menu first and shows its modal a moment later, while logging out only dispatches
 * `performLogout`.
 */
import { Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import {
  resetAppReviewDetail,
  showRatingModal,
} from "../../../screens/account/state/appReviewSlice";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { hideLoader } from "../../../store/requests/loaderSlice";
import { performLogout } from "../../../store/signIn/logout";
import { useAppTheme } from "../../../theme/brandTheme";
import { NavigationService } from "../../service";
import { type BlockProps, closeMenu } from "./block";
import { menuBottomList } from "./menuBottomList";
import { menuBottom } from "./styles";

/** The drawer has started to close by then. */
const RATING_AFTER = 200;

type RowProps = { name: string; image: IconName; onPress: () => void };

/**
 * A row of `menuBottomList` is spread into these props; its `route` comes along but isn't used
 * here, since the caller's `onPress` already knows it.
 */
function MenuItemView({ name, image, onPress }: RowProps) {
  const { colors, fonts } = useAppTheme();
  const styles = menuBottom(colors, fonts);
  return (
    <Touch style={styles.row} onPress={onPress}>
      <View style={styles.icon}>
        <Icon name={image} color={colors.drawerMenuItemText} />
      </View>
      <Text style={styles.name}>{name}</Text>
    </Touch>
  );
}

export function MenuBottomItems(host: BlockProps) {
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useCoreUserState();

  // The parameter type is derived from the list, so what a row may contain is settled there and
  // not repeated here.
  const open = ({ name, route }: (typeof menuBottomList)[number]) => {
    buttonClick(name, ADOBE_PAGE_NAME.HOME_PAGE, ADOBE_PAGE_CHANNEL.HOME, {});
    NavigationService.navigate(host.navigation, route);
    closeMenu(host);
  };
  // The old review details and the loader are cleared at once, so both are out of the way before
  // the modal is shown 200 ms later. Nothing cancels the timer: the modal is shown even if this
  // block is unmounted in between.
  const appRatingClick = () => {
    closeMenu(host);
    dispatch(resetAppReviewDetail());
    dispatch(hideLoader());
    setTimeout(() => dispatch(showRatingModal()), RATING_AFTER);
  };

  return (
    <View>
      {menuBottomList.map((row) => (
        <MenuItemView key={row.name} {...row} onPress={() => open(row)} />
      ))}
      {isLoggedIn && (
        <>
          <MenuItemView name={UIStrings.RATE_US} image="IC_STAR" onPress={appRatingClick} />
          <MenuItemView
            name={UIStrings.LOG_OUT}
            image="IC_LOG_OUT"
            onPress={() => dispatch(performLogout())}
          />
        </>
      )}
    </View>
  );
}
