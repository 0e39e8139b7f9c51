/*
 * Draws the head of the profile page: a round photo or a placeholder icon, a name or a guest
 * greeting, and a link to the account. The photo and the first choice of name come from the
 * userInfo prop, while the sign-in state and the fallback name come from the store. Pressing the
 * link reports the click and then splits: a signed-in shopper goes straight to the account screen,
 * and a guest gets the login modal with that same step handed over as a callback.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
} from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { openAccountScreen } from "../../../navigation/openers";
import { reportClick } from "../../../navigation/reports";
import { useAppDispatch, useConfigState, useCoreUserState } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import type { UserInfo } from "../state/profileSlice";

/** Who the shopper is, and the way to the account. */
export function ProfileBio({ userInfo }: { userInfo: UserInfo }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { isLoggedIn, userDetail } = useCoreUserState();
  const { profilePicURL } = useConfigState().AppConfig ?? {};
  const { firstname, profile_image } = userInfo;
  // The profile's first name wins, and the name in the store counts only while the shopper is
  // signed in. Runs of white space shrink to one space, so "Asha   Rani " becomes "Asha Rani ",
  // and the trim in the markup drops the last space. A name made of spaces ends up empty and gives
  // way to the guest welcome.
  const name = (firstname || (isLoggedIn && userDetail.firstName) || "").replace(/\s+/g, " ");

  // The report goes out on both paths before anything opens, with login_status to tell them apart.
  const openAccount = () => {
    const login_status = isLoggedIn ? UIStrings.LOGGED_IN : UIStrings.GUEST;
    reportClick("profile", "login/signup cta", { login_status });
    const { PROFILE } = ADOBE_PAGE_NAME;
    if (isLoggedIn) {
      buttonClick("go to my account", PROFILE, ADOBE_PAGE_CHANNEL.MY_ACCOUNT, {});
      openAccountScreen(navigation);
    } else {
      buttonClick(ADOBE_LINK_NAME.LOGIN_SIGNUP, PROFILE, ADOBE_PAGE_CHANNEL.ACCOUNT);
      // Wrapped in a function and passed to the modal instead of being called, so a guest's press
      // does not open the account by itself.
      const doAction = () => openAccountScreen(navigation);
      dispatch(showLoginModal({ page: "account", doAction }));
    }
  };

  return (
    <View style={profileBioStyle.userProfileContainer}>
      {profile_image ? (
        <Picture
          source={`${profilePicURL}${profile_image}`}
          style={profileBioStyle.userProfilePhoto}
        />
      ) : (
        <View style={[profileBioStyle.userProfilePhoto, profileBioStyle.noPhoto]}>
          <Icon name="IC_USER" size={36} color={themeColors.textGray2} />
        </View>
      )}
      <View style={profileBioStyle.bioContainer}>
        <Text style={profileBioStyle.userProfileName}>
          {name.trim() || UIStrings.GUEST_WELCOME}
        </Text>
        <Touch style={profileBioStyle.link} hitSlop={10} onPress={openAccount}>
          <Text style={profileBioStyle.userProfileCta}>{UIStrings.GOTO_ACCOUNT}</Text>
          <Icon name="IC_NEXT_LARGE" size={16} color={themeColors.textOrange} />
        </Touch>
      </View>
    </View>
  );
}

/**
 * The radius of 32 is half of the 64 side, which makes the photo a circle; the placeholder shares
 * that style, so both take the same room.
 */
const profileBioStyle = StyleSheet.create({
  userProfileContainer: { flexDirection: "row", alignItems: "center", gap: 16, padding: 20 },
  userProfilePhoto: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: themeColors.mercury,
  },
  noPhoto: { alignItems: "center", justifyContent: "center", backgroundColor: themeColors.white },
  bioContainer: { flex: 1, gap: 4 },
  userProfileName: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 18,
    color: themeColors.textBlack3,
  },
  link: { flexDirection: "row", alignItems: "center", gap: 2 },
  userProfileCta: { fontFamily: themeFonts.heebo, fontSize: 13, color: themeColors.textOrange },
});
