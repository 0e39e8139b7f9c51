/*
 * Shows the top of the menu panel: a gradient block with either the customer's photo, name and
 * tier or a guest's greeting and login button, then HyperlocalStore and ExpressDelivery, and for
 * one brand a campaign banner. MenuUser builds the styles once from the theme and the brand and
 * hands them to whichever of Customer and Guest isLoggedIn selects; both read the rest of their
 * data from the store themselves. Guest also gets the navigation props, because a press on its
 * login button closes the menu before it asks for the login modal.
 */
import { Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { brandMarks } from "../../../assets/logos/marks";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { ButtonKLV } from "../../../components/buttons/ButtonKLV";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import type { BrandKey } from "../../../config/brandKeys";
import { IMAGE_CDN } from "../../../config/hosts";
import { UIStrings } from "../../../config/uiStrings";
import { cricketPredictionTexts } from "../../../screens/cricket/state/cricketPredictionTexts";
import { ExpressDelivery } from "../../../screens/location/storeMode/ExpressDelivery";
import { HyperlocalStore } from "../../../screens/location/storeMode/HyperlocalStore";
import {
  useAppDispatch,
  useBrandState,
  useConfigState,
  useCoreState,
  useCoreUserState,
  useProfileState,
} from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { handleAEMNavigation } from "../../linkRouter";
import { reportClick } from "../../reports";
import { ROUTE_NAMES } from "../../routes";
import { type BlockProps, closeMenu } from "./block";
import { menuUserStyles } from "./styles";

/** The drawer is out of the way by then. */
const LOGIN_AFTER = 1000;

/**
 * Put together once, when the module loads. Picture and link are the same for everybody; only
 * whether the banner shows depends on state.
 */
const CRICKET_PICTURE = `${IMAGE_CDN}img/app/categorymedia/production/9/nq-halvik-league.jpg`;
const { HALVIK_LEAGUE_CATEGORY_LINK } = cricketPredictionTexts;

/**
 * Width and height of the tier mark, by brand. A brand without an entry gets the tier as text
 * alone, so adding a brand here is what makes its mark appear.
 */
const TIER_MARKS: Partial<Record<BrandKey, number>> = { bn: 18, dv: 20, nq: 20, gr: 20 };

/**
 * Once selectedApp is taken out, the rest is exactly BlockProps, which Guest passes on to
 * closeMenu unchanged.
 */
type Props = BlockProps & { selectedApp?: BrandKey };

/** Who is shopping. */
export function MenuUser({ selectedApp, ...host }: Props) {
  const { colors, fonts } = useAppTheme();
  const styles = menuUserStyles(colors, fonts, selectedApp);
  const { isLoggedIn } = useCoreUserState();
  // A switch from the store. The banner needs both this and the "nq" brand, so turning the
  // campaign on shows nothing in the other brands.
  const { cricketCampaign } = useCoreState();
  return (
    <>
      <Gradient colors={colors.menuGradiant} style={styles.block}>
        {isLoggedIn ? <Customer {...{ styles, selectedApp }} /> : <Guest {...{ styles, host }} />}
      </Gradient>
      <HyperlocalStore isDrawer />
      <ExpressDelivery />
      <View style={styles.divider} />
      {selectedApp === "nq" && cricketCampaign && (
        <Touch
          label="Halvik League"
          onPress={() => handleAEMNavigation(host.navigation, HALVIK_LEAGUE_CATEGORY_LINK)}
        >
          <Picture source={CRICKET_PICTURE} style={styles.banner}>
            <Text style={styles.bannerText}>Halvik League</Text>
          </Picture>
        </Touch>
      )}
    </>
  );
}

/**
 * Derived from the sheet, so that a style renamed or removed there fails to compile in Customer
 * and Guest.
 */
type Styles = ReturnType<typeof menuUserStyles>;

function Customer({ styles, selectedApp }: { styles: Styles; selectedApp?: BrandKey }) {
  const { colors } = useAppTheme();
  const { selectedStoreId } = useBrandState();
  const { userDetail, loginProfileImage } = useCoreUserState();
  const { userInfo, userLoyalty } = useProfileState();
  // AppConfig may not be there yet; the empty object keeps the destructuring from throwing.
  const { profilePicURL } = useConfigState().AppConfig ?? {};
  // The profile's name wins over the one in userDetail. Because of ||, an empty name falls through
  // to the next as a missing one does. Runs of white space become one space: "Mary   Ann" is
  // greeted as "Mary Ann".
  const firstName = (userInfo.firstname || userDetail.firstName || "").replace(/\s+/g, " ");
  // The same order as for the name: the profile first, then the picture that came with the login.
  // With neither, the user icon stands in.
  const photo = userInfo.profile_image || loginProfileImage;
  // Loyalty is kept per shop, so the tier follows the selected store. Without an entry for that
  // store this is undefined, and the tier row is left out just as it is for "NONE".
  const tier = userLoyalty.find(({ shop_id }) => shop_id === selectedStoreId)?.current_slab;
  return (
    <View style={styles.row}>
      {photo ? (
        <Picture source={`${profilePicURL}${photo}`} style={styles.avatar} />
      ) : (
        <Icon name="IC_USER" size={35} color={colors.drawerUserName} />
      )}
      <Text numberOfLines={2} style={styles.name}>{`Hi, ${firstName}!`}</Text>
      {tier && tier !== "NONE" && (
        <View style={styles.tier}>
          <TierMark brandKey={selectedApp} color={colors.selected} />
          <Text style={styles.tierText}>{tier}</Text>
        </View>
      )}
    </View>
  );
}

function TierMark({ brandKey, color }: { brandKey?: BrandKey; color: string }) {
  // Undefined both without a brand and for a brand that TIER_MARKS doesn't list; either way
  // nothing is drawn.
  const size = brandKey && TIER_MARKS[brandKey];
  if (!size) return null;
  // A size was found, so brandKey is set here and can be used as a key.
  const Mark = brandMarks[brandKey];
  return <Mark width={size} height={size} fill={color} />;
}

function Guest({ styles, host }: { styles: Styles; host: BlockProps }) {
  const { colors } = useAppTheme();
  const { currentRouteName } = useCoreState();
  const dispatch = useAppDispatch();
  // The kind of button follows the store's brand, while the styles passed in were built from
  // MenuUser's selectedApp prop. The "klv" and "znr" looks need the two to agree.
  const { selectedApp } = useBrandState();

  const loginClick = () => {
    closeMenu(host);
    reportClick("home_page", "login/signup cta", { login_status: UIStrings.GUEST });
    // Shared by both branches below. Nothing cancels the timer, so the modal is still asked for if
    // this component has been unmounted by then.
    const ask = () => dispatch(showLoginModal());
    // The home page asks too as soon as the drawer closes, and asking again later would bring back what was closed.
    if (currentRouteName === ROUTE_NAMES.TAB_HOME) ask();
    else setTimeout(ask, LOGIN_AFTER);
    // currentRouteName is the value from the render that made this handler, so the click is
    // counted for the page under the menu even though the menu has already been told to close.
    const { pageName, channel } = getCurrentPage(currentRouteName);
    buttonClick(ADOBE_LINK_NAME.LOGIN_SIGNUP, pageName, channel, {});
  };
  return (
    <>
      <View style={styles.row}>
        <Icon name="IC_USER" size={50} color={colors.drawerUserLoginDesc} />
        <View style={styles.grow}>
          <Text style={styles.welcome}>{`${UIStrings.WELCOME}!`}</Text>
          <Text style={styles.description}>{UIStrings.WELCOME_DESC}</Text>
        </View>
      </View>
      {selectedApp === "klv" ? (
        <ButtonKLV
          label={UIStrings.LOG_IN_SIGN_UP}
          containerStyle={styles.loginFrame}
          buttonStyle={styles.loginLayer}
          textStyle={styles.loginText}
          buttonColor={themeColors.white}
          buttonTextColor={themeColors.klv_navy_blue}
          onPress={loginClick}
        />
      ) : (
        <ButtonHighlight
          label={UIStrings.LOG_IN_SIGN_UP}
          style={styles.login}
          textStyle={styles.loginText}
          underlayColor={selectedApp === "znr" ? themeColors.black : colors.loginButtonBackground}
          underlayTextColor={themeColors.textWhite}
          onPress={loginClick}
        />
      )}
    </>
  );
}
