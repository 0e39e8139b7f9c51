/*
 * Shows the referral section in one of two forms, chosen by login state. A logged-in user gets
 * their code with copy and share buttons above a linked picture, and anyone else gets a sign-up
 * panel whose button dispatches the login modal. The code comes from the `useReferral` hook, which
 * runs only in the logged-in branch. The CMS data feeds the gate around both forms and the
 * picture's image and link, while the panel takes its words from `UIStrings` and its look from a
 * table keyed by brand.
 */
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { Icon } from "../../components/Icon";
import { IconButton } from "../../components/IconButton";
import { RidingPicture } from "../../components/RidingPicture";
import { UIStrings } from "../../config/uiStrings";
import { useReferral } from "../../screens/home/useReferral";
import { useAppDispatch, useBrandState, useCoreUserState } from "../../store/accessors";
import { showLoginModal } from "../../store/loginSlice";
import { useAppTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors as c } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { getIconSrc } from "../../utils/images";
import { open, press } from "../press";
import { MediaBlock } from "./MediaBlock";
import { SectionGate } from "./SectionGate";

/**
 * The defaults are 10 above and 50 below, so a brand passes only what differs: `box(c.black, 35)`
 * gives 35 and 50, and `box(c.nq_green, 30, 30)` gives 30 and 30.
 */
const box = (backgroundColor: string, marginTop = 10, marginBottom = 50): ViewStyle => ({
  marginTop,
  marginBottom,
  backgroundColor,
});
/**
 * Serves both as the look of brands without an entry and as the base the entries spread. The
 * spread is shallow, so an entry that sets `button` or `label` replaces that whole object and must
 * repeat what it wants to keep, as `bn` does with `borderRadius: 5`. The cast to `ViewStyle`
 * widens the type of `button`; without it `ql` could not add `marginHorizontal`, because `LOOKS`
 * is typed by `typeof others`.
 */
const others = {
  box: box(c.black),
  ink: c.white,
  accent: c.gr_gold,
  fontSize: 16,
  button: { backgroundColor: c.white, borderRadius: 5 } as ViewStyle,
  label: { color: c.black, fontSize: 14 },
};
/**
 * A key that is absent yields undefined at run time even though the index signature promises a
 * look, so a lookup needs its fallback.
 */
const LOOKS: { readonly [brand: string]: typeof others } = {
  bn: {
    ...others,
    box: box(c.bn_night_blue),
    accent: c.bn_yellow,
    fontSize: 14,
    button: { backgroundColor: c.bn_yellow, borderRadius: 5 },
  },
  nq: { ...others, box: box(c.nq_green, 30, 30), accent: c.white },
  ql: {
    ...others,
    box: { ...box(c.white), borderWidth: 1, borderColor: c.ql_orange },
    ink: c.ql_orange,
    accent: c.ql_orange,
    button: { backgroundColor: c.ql_orange, marginHorizontal: 25, borderRadius: 8 },
    label: { color: c.white, fontSize: 16 },
  },
  gr: { ...others, fontSize: 18 },
  dv: { ...others, box: box(c.black, 35), fontSize: 18 },
};

function Invitation() {
  const dispatch = useAppDispatch();
  const { selectedApp = "" } = useBrandState();
  const { fonts } = useAppTheme();
  // `znr` has no entry, so it gets the default black box and gold accent, although it has its own
  // reward text further down.
  const look = LOOKS[selectedApp] ?? others;
  const isQL = selectedApp === "ql";
  // Shared by the two large lines and placed after `contentText` in their style arrays, with the
  // colour added last because it differs between them. The small reward text keeps the fixed font
  // of its own style.
  const line = {
    fontFamily: selectedApp === "nq" ? fonts.specialfont : fonts.font1,
    fontSize: look.fontSize,
  };
  // Press feedback comes in two kinds. For `ql` the button turns to a darker orange and
  // `underlayStyle` is false; the others keep their own background colour as the underlay and fade
  // to 0.7 opacity, since an unchanged colour alone would show nothing.
  return (
    <View style={[styles.mainContainer, look.box]}>
      <Icon name="IC_GIFT" size={isQL ? 50 : 80} color={look.accent} style={styles.iconGift} />
      <Text role="heading" style={[styles.contentText, line, { color: look.ink }]}>
        {UIStrings.REFER_EARN_WITH}
      </Text>
      <Text style={[styles.contentText, line, { color: look.accent }]}>
        {UIStrings.WITH_REFERRAL_PROGRAM}
      </Text>
      <Text style={[styles.contentSmallText, { color: look.ink }]}>
        {selectedApp === "znr" ? UIStrings.ZNR_REFERRAL_REWARD : UIStrings.REFERRAL_REWARD}
      </Text>
      <ButtonHighlight
        label={UIStrings.SIGNUP_NOW}
        style={[styles.signUpContainer, look.button]}
        textStyle={[styles.signUp, { fontFamily: fonts.font1 }, look.label]}
        underlayColor={isQL ? c.ql_orange_dark : look.button.backgroundColor}
        underlayTextColor={look.label.color}
        underlayStyle={!isQL && { opacity: 0.7 }}
        onPress={() => dispatch(showLoginModal())}
      />
      {isQL && (
        <RidingPicture
          source={getIconSrc("scooter_delivery.png")}
          width={60}
          height={50}
          seconds={4}
        />
      )}
    </View>
  );
}

type Props = { componentData: AemComponent };

function Code({ componentData: { appImage, targetLink } }: Props) {
  const { code, copy, share } = useReferral();
  const { fonts } = useAppTheme();
  // Spread into both icon buttons so that they share size, colour and state. As long as there is
  // no code both are disabled, which keeps an empty code from being copied or shared.
  const button = { size: 24, color: c.referralcode, disabled: !code };
  // `share` is wrapped in an arrow function so that no press event can reach it as an argument,
  // while `copy` is handed over as it is.
  return (
    <View style={styles.mainCont}>
      <Text role="heading" style={styles.mainBoldText}>
        {UIStrings.REFER_EARN}
      </Text>
      <View style={styles.codeContainer1}>
        <Text style={styles.dashedLineView}>{UIStrings.REFERRAL_CODE}</Text>
        <Text selectable style={[styles.reffaralCode, { fontFamily: fonts.font1 }]}>
          {code}
        </Text>
        <IconButton {...button} icon="IC_COPY" label="Copy code" onPress={copy} />
        <IconButton {...button} icon="IC_SHARE" label="Share code" onPress={() => share()} />
      </View>
      <View style={styles.imageStyleView}>
        <MediaBlock
          image={appImage}
          ratio={314 / 650}
          fit="contain"
          style={styles.imageStyles}
          label={UIStrings.REFER_EARN}
          onPress={() => press(open(targetLink))}
        />
      </View>
    </View>
  );
}

/** A customer's code for friends; a guest is asked to sign up for one. */
export function HomeReferAndEarn({ componentData }: Props) {
  const { isLoggedIn } = useCoreUserState();
  // The gate gets the component data in both cases, so the guest panel depends on it as well,
  // though it displays none of its content.
  return (
    <SectionGate of={componentData}>
      {isLoggedIn ? <Code componentData={componentData} /> : <Invitation />}
    </SectionGate>
  );
}

/**
 * `dashedLineView` sits on the frame's top border: it is taken out of the row by its absolute
 * position, lifted by 9, and its own background hides the dashes behind the words. That background
 * has to match what lies behind the frame. In the row that remains, `flex: 1` on `reffaralCode`
 * pushes the two buttons to the end.
 */
const styles = StyleSheet.create({
  mainContainer: { alignItems: "center", paddingHorizontal: 20 },
  iconGift: { marginVertical: 15 },
  contentText: { marginTop: 4, textAlign: "center", textTransform: "uppercase" },
  contentSmallText: {
    marginTop: 8,
    marginBottom: 16,
    fontFamily: themeFonts.openSansRegular,
    fontSize: 12,
    textAlign: "center",
  },
  signUpContainer: { alignSelf: "stretch", marginBottom: 23 },
  signUp: { paddingVertical: 15, textTransform: "uppercase" },
  mainCont: { alignItems: "center", marginVertical: 20, gap: 20 },
  mainBoldText: {
    fontFamily: themeFonts.heebo_bold,
    fontSize: 24,
    lineHeight: 35,
    textTransform: "capitalize",
    color: c.textBlack,
  },
  codeContainer1: {
    flexDirection: "row",
    alignItems: "center",
    width: 280,
    height: 51,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: c.referralcode,
  },
  dashedLineView: {
    position: "absolute",
    top: -9,
    start: 20,
    paddingHorizontal: 4,
    fontFamily: themeFonts.neue_plak_regular,
    fontSize: 12,
    textTransform: "capitalize",
    color: c.darkbrown,
    backgroundColor: c.greybg,
  },
  reffaralCode: { flex: 1, marginStart: 20, fontSize: 16, color: c.referralcode },
  imageStyleView: { width: 314 },
  imageStyles: { borderRadius: 26 },
});
