/*
 * Lists links to account pages, each with an icon, a label and an optional badge, plus an entry
 * that signs the shopper out. A press is reported first; then the entry's action runs at once, or
 * is handed to the login modal if the entry needs a signed-in shopper and there is none. The type
 * of the redirect field keeps out routes that cannot be opened without parameters.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { userBlock } from "../../../analytics/shopper";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import type { ParamsOf } from "../../../navigation/params";
import { reportClick } from "../../../navigation/reports";
import type { StackRouteName } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { performLogout } from "../../../store/signIn/logout";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

/** Routes that open without parameters. */
type OpenRoute = {
  /**
   * Maps each route to its own name or to never, and the lookup at the end joins the results into
   * a union, where never vanishes. A route whose parameters may be undefined stays, while one that
   * needs, say, { id: number } drops out and is a type error as a redirect.
   */
  [Name in StackRouteName]: undefined extends ParamsOf<Name> ? Name : never;
}[StackRouteName];

export type ProfileMenuItem = {
  /**
   * Shown as the label, sent in the click report and used as the React key, so it must be unique
   * within a menu.
   */
  name: string;
  image: IconName;
  /**
   * Left out or 0, no badge is drawn.
   */
  badge?: number;
  redirect?: OpenRoute;
  loginRequired: boolean;
  /**
   * Takes precedence over redirect, hides the entry from guests and removes its arrow.
   */
  logout?: boolean;
};

/** A list of account pages. */
export const ProfileMenu = ({ menuItems }: { menuItems: ProfileMenuItem[] }) => (
  <View style={profileMenuStyles.menuFlatList}>
    {menuItems.map((item) => (
      <MenuItem key={item.name} {...item} />
    ))}
  </View>
);

function MenuItem({ name, image, badge = 0, redirect, loginRequired, logout }: ProfileMenuItem) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const { isLoggedIn } = useCoreUserState();
  // Placed after the hooks, so that their order holds when the sign-in state changes between
  // renders.
  if (logout && !isLoggedIn) return null;

  const click = (linkName: string) =>
    buttonClick(linkName, ADOBE_PAGE_NAME.PROFILE, ADOBE_PAGE_CHANNEL.MY_ACCOUNT);
  // An entry with neither logout nor redirect does nothing here. The logout click is sent before
  // the logout is dispatched, so it goes out while the shopper's state is still in place.
  const doAction = () => {
    if (logout) {
      click("logout");
      dispatch(performLogout());
    } else if (redirect) {
      click(redirect.toLowerCase());
      NavigationService.navigate(navigation, redirect);
    }
  };
  // The report covers every press, even one that leads to the login modal, whereas the click
  // inside doAction is sent only when the action itself runs.
  const press = () => {
    reportClick("profile page", `${name} option`, userBlock());
    if (loginRequired && !isLoggedIn) dispatch(showLoginModal({ page: "account", doAction }));
    else doAction();
  };

  return (
    <Touch
      underlayColor={themeColors.underlayColor}
      style={profileMenuStyles.menuContainer}
      onPress={press}
    >
      <View style={profileMenuStyles.menuIcon}>
        <Icon name={image} size={22} color={colors.profileMenuIconTint} />
      </View>
      <Text style={profileMenuStyles.menuText}>{name}</Text>
      {badge > 0 && (
        <Gradient colors={colors.profileMenuBadge} angle={134} style={profileMenuStyles.badge}>
          <Text style={[profileMenuStyles.badgeText, { color: colors.profileMenuBadgeText }]}>
            {badge}
          </Text>
        </Gradient>
      )}
      <View style={profileMenuStyles.grow} />
      {!logout && <Icon name="IC_NEXT_LARGE" size={18} color={themeColors.textGray2} />}
    </Touch>
  );
}

/**
 * The badge is at least 20 wide, 20 high and has a radius of 10, so a short number sits in a
 * circle and a longer one stretches it into a pill.
 */
const profileMenuStyles = StyleSheet.create({
  menuFlatList: { paddingVertical: 4 },
  menuContainer: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 14,
  },
  menuIcon: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  menuText: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 13,
    color: themeColors.textBlack,
    textTransform: "uppercase",
  },
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: "center",
    justifyContent: "center",
  },
  badgeText: { fontFamily: themeFonts.babasNeueRegular, fontSize: 13, lineHeight: 16 },
  grow: { flex: 1 },
});
