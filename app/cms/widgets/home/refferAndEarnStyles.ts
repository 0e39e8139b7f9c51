/*
 * Styles a sign-up panel and a dashed box for a referral code. The brand key selects a row of
 * colours, margins and type size, and `fonts` supplies the families. Entries up to `signUp` follow
 * that row or the brand, while the later ones are fixed except for `reffaralCode`.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * Doubles as the type of each row below, so a row has to be complete. `margins` is read by
 * position, top then bottom, and the type doesn't check its length.
 */
const others = {
  surface: c.black,
  /** Above and below. */
  margins: [10, 50],
  accent: c.gr_gold,
  fontSize: 16,
  button: c.white,
};
/**
 * Each row spreads the defaults first and then overrides them; the other way round the defaults
 * would win. `margins` is replaced as a pair.
 */
const LOOKS: { readonly [brand: string]: typeof others } = {
  bn: {
    ...others,
    surface: c.bn_night_blue,
    accent: c.bn_yellow,
    fontSize: 14,
    button: c.bn_yellow,
  },
  nq: { ...others, surface: c.nq_green, margins: [30, 30], accent: c.white },
  ql: { ...others, surface: c.white, accent: c.ql_orange, button: c.ql_orange },
  gr: { ...others, fontSize: 18 },
  dv: { ...others, margins: [35, 50], fontSize: 18 },
};
const lookOf = (brand: string) => LOOKS[brand] ?? others;
/**
 * Gives code outside the sheet the same colour that `contentText1` has.
 */
export const accentOf = (brand: string) => lookOf(brand).accent;

export const refferAndEarn = sheet((fonts: BrandFonts, brand: string) => {
  const look = lookOf(brand);
  const isQL = brand === "ql";
  const isNQ = brand === "nq";
  // The surface of `ql` is white, where white text would vanish. Its button is orange in turn, so
  // `signUp` is white there and black on the lighter buttons of the others.
  const ink = isQL ? c.ql_orange : c.white;
  const outline: ViewStyle = isQL ? { borderWidth: 1, borderColor: c.ql_orange } : {};
  // Shared by both content lines, which add their own colour.
  const line: TextStyle = {
    fontFamily: isNQ ? fonts.specialfont : fonts.font1,
    fontSize: look.fontSize,
    textAlign: "center",
    textTransform: "uppercase",
  };
  // The button is `W` less the panel's padding of 20 on each side, so 360 at a `W` of 400, and 310
  // for `ql`. `dashedLineView` sits 9 above the top of the code box, and its background covers the
  // dashes behind the label.
  return {
    mainContainer: {
      ...outline,
      alignItems: "center",
      marginTop: look.margins[0],
      marginBottom: look.margins[1],
      paddingHorizontal: 20,
      backgroundColor: look.surface,
    },
    iconGift: { marginVertical: 15 },
    contentText: { ...line, marginTop: 10, color: ink },
    contentText1: { ...line, color: look.accent },
    contentSmallText: {
      marginTop: 8,
      marginBottom: 16,
      fontFamily: f.openSansRegular,
      fontSize: 12,
      textAlign: "center",
      color: ink,
    },
    signUpContainer: {
      width: W - (isQL ? 90 : 40),
      marginBottom: 23,
      borderRadius: isQL ? 8 : 5,
      backgroundColor: look.button,
    },
    signUp: {
      paddingVertical: 15,
      fontFamily: isNQ ? f.lato_bold : fonts.font1,
      fontSize: isQL ? 16 : 14,
      textTransform: "uppercase",
      color: isQL ? c.white : c.black,
    },

    mainCont: { alignItems: "center", marginVertical: 20 },
    mainBoldText: {
      fontFamily: f.heebo_bold,
      fontSize: 24,
      lineHeight: 35,
      textAlign: "center",
      textTransform: "capitalize",
      color: c.textBlack,
    },
    codeContainer1: {
      flexDirection: "row",
      alignItems: "center",
      width: 280,
      height: 51,
      marginVertical: 20,
      borderWidth: 1,
      borderStyle: "dashed",
      borderColor: c.referralcode,
    },
    dashedLineView: {
      position: "absolute",
      top: -9,
      start: 20,
      paddingHorizontal: 4,
      fontFamily: f.neue_plak_regular,
      fontSize: 12,
      textTransform: "capitalize",
      color: c.darkbrown,
      backgroundColor: c.greybg,
    },
    reffaralCode: {
      flex: 1,
      marginStart: 20,
      fontFamily: fonts.font1,
      fontSize: isQL ? 16 : 14,
      color: c.referralcode,
    },
    imageStyleView: { width: 314 },
    imageStyles: { borderRadius: 26 },
  };
});
