/*
 * Builds the style sheets that the recommendation rails read, one for each design. Each export is
 * a function from `sheet` that a component calls while rendering; most take no arguments, and the
 * last builds its styles from the brand. Shared fragments are spread into the sheets, and later
 * keys replace earlier ones. The key names are a contract with the rails, which hand them on to
 * the heading, tabs, thumb and button.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { BrandConstants } from "../../../config/brandConstants";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * The annotation keeps "center" a valid `TextStyle` value; without it the constant would widen to
 * `string` and fail to type-check where it is spread.
 */
const centred: TextStyle = { textAlign: "center" };
const upper: TextStyle = { textTransform: "uppercase" };
/**
 * Sets only font, size and colour. Alignment, case and line height come from the keys around the
 * spread, so a sheet can add them without undoing anything here.
 */
const text = (fontFamily: string, fontSize: number, color: string): TextStyle => ({
  fontFamily,
  fontSize,
  color,
});

/** The line under a rail, and the part of it that shows where one is. */
const track = (colour: string, thumb: string, margins: ViewStyle = {}) => ({
  animatedcontainer: {
    width: W - 40,
    height: 2,
    marginStart: 20,
    borderRadius: 8,
    backgroundColor: colour,
    ...margins,
  },
  animatedstyle: { height: 2, borderRadius: 8, backgroundColor: thumb },
});

/**
 * Holds the outer margins only. Two sheets use it as it stands, with the button's fill on the
 * label, and `filled` builds on it.
 */
const buttonstyle = { marginTop: 20, marginBottom: 30 };

/**
 * `track` adds the keys `animatedcontainer` and `animatedstyle`. The line is W - 40 wide and
 * starts at 20, so at a width of 390 it measures 350 and leaves 20 at the end too. The label
 * carries the white ground itself, and `overflow` makes that ground keep to the rounded corners.
 */
export const homePageTrendingNowBNstyles = sheet(() => ({
  imageBg: { marginBottom: 40, paddingBottom: 40, backgroundColor: c.bn_night_blue },
  tittleText: { ...centred, ...text(f.interBold, 21, c.bn_yellow), paddingVertical: 35 },
  textStyle: text(f.interMedium, 12, c.white),
  ...track(c.lightGray2, c.bn_yellow),
  buttonstyle,
  itemTitleStyle: {
    ...centred,
    ...text(f.interMedium, 12, c.bn_night_blue),
    marginHorizontal: 50,
    paddingVertical: 15,
    borderRadius: 10,
    backgroundColor: c.white,
    overflow: "hidden",
  },
}));

/**
 * The label's style is read from the sheet above by calling it, so a change to that button changes
 * this one as well. The margins passed to `track` put 20 above and below the line and leave its
 * start margin of 20 in force.
 */
export const homePageTrendingNowZNRstyles = sheet(() => ({
  imageBg: { marginBottom: 40 },
  titleText: {
    ...centred,
    ...text(f.din_nextlt_pro_bold, 18, c.black),
    marginTop: 32,
    marginBottom: 25,
  },
  textStyle: text(f.interMedium, 12, c.black),
  ...track(c.lightGray2, c.black, { marginVertical: 20 }),
  buttonstyle,
  itemTitleStyle: homePageTrendingNowBNstyles().itemTitleStyle,
}));

/**
 * Centring makes the button as wide as its label instead of the full row. The margins of
 * `buttonstyle` come along, 20 above and 30 below.
 */
const filled = (backgroundColor: string): ViewStyle => ({
  ...buttonstyle,
  alignSelf: "center",
  borderRadius: 5,
  backgroundColor,
});

/**
 * The label's margins of 12 and 25 give the button its inner space, since `filled` sets no
 * padding.
 */
export const homePageTrendingNowTLMstyles = sheet(() => ({
  container: { marginBottom: 40 },
  tittleText: {
    ...centred,
    ...upper,
    ...text(f.avenir_next_lt_pro_bold, 21, c.tlm_navy_blue),
    lineHeight: 26,
    paddingVertical: 20,
  },
  ...track(c.lightGray3, c.tlm_navy_blue, { marginTop: 35, marginBottom: 10 }),
  buttonstyle: filled(c.tlm_navy_blue),
  btnTextStyle: {
    ...upper,
    ...text(f.avenir_next_lt_pro_semibold, 12, c.white),
    marginVertical: 12,
    marginHorizontal: 25,
  },
}));

/**
 * `width` stands after the spread and fixes the button at 220, whatever its label. The heading is
 * capitalised and the button's label is in upper case, so `upper` goes into the second only.
 */
export const homePageTrendingNowQLstyles = sheet(() => ({
  container: { marginBottom: 40 },
  tittleText: {
    ...centred,
    ...text(f.akshar_bold, 24, c.black),
    lineHeight: 28,
    paddingVertical: 20,
    textTransform: "capitalize",
  },
  ...track(c.lightGray3, c.ql_orange, { marginTop: 35, marginBottom: 10 }),
  buttonstyle: { ...filled(c.ql_orange), width: 220 },
  btnTextStyle: {
    ...upper,
    ...text(f.akshar_bold, 16, c.white),
    paddingVertical: 12,
    paddingHorizontal: 25,
  },
}));

/** Headings between two balls, while there is cricket. */
const containerWc: ViewStyle = {
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "center",
  gap: 5,
};
/**
 * Text in a row does not shrink by default in React Native. With `flexShrink` a long heading wraps
 * between the balls instead of pushing the second one off the screen.
 */
const titleRecommendedWc: TextStyle = {
  ...centred,
  ...upper,
  ...text(f.cabin_bold, 18, c.black),
  flexShrink: 1,
};

/**
 * Inside the builder `containerWc` still means the constant above, which the key of the same name
 * extends with a margin. The list's margin goes to the content of the scrolling list, so it parts
 * the cards from the tabs.
 */
export const trendingNowNQHomePage = sheet(() => ({
  mainContaoiner: { marginTop: 40 },
  containerWc: { ...containerWc, marginBottom: 10 },
  titleRecommendedWc,
  list: { marginTop: 20 },
  ctaLabelContainer: { alignSelf: "center", marginTop: 20, marginBottom: 20, borderBottomWidth: 2 },
  ctaLabel: { ...text(f.lato_bold, 14, c.black), lineHeight: 30 },
}));

/**
 * Uses the same heading row as the sheet above, with 20 under it instead of 10. The button is an
 * outline without a fill of its own.
 */
export const homeRecommendedStyles = sheet(() => ({
  container: { marginVertical: 40 },
  containerWc: { ...containerWc, marginBottom: 20 },
  titleRecommendedWc,
  buttonView: {
    alignSelf: "center",
    marginTop: 20,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: c.black,
  },
  buttonText: text(f.cabin_bold, 14, c.black),
}));

/**
 * `flex: 1` gives the heading the room that its neighbours in the row leave, so a countdown keeps
 * its own width and a long heading wraps beside it.
 */
export const newArrivalGRStyles = sheet(() => ({
  imageBg: { marginBottom: 10 },
  titleContainer: { flexDirection: "row", justifyContent: "space-between" },
  sectionHeading: {
    ...centred,
    ...upper,
    ...text(f.oswaldRegular, 18, c.textBlack),
    flex: 1,
    marginBottom: 15,
    paddingHorizontal: 10,
  },
  filterTab: { marginBottom: 25, backgroundColor: c.white },
  viewMoreContainer: { marginVertical: 10, marginHorizontal: 20 },
}));

/**
 * The heading is not centred: it begins at the row's start padding of 20.
 */
export const homeNewArrivalsKLVStyles = sheet(() => ({
  container: { marginVertical: 30 },
  titleContainer: { paddingStart: 20 },
  title: { ...text(f.neue_plak_bold, 24, c.klv_navy_blue), lineHeight: 32 },
  tabContaierStyle: { marginBottom: 16 },
  buttonStyle: { marginTop: 20 },
}));

const { BRAND_KEY_DRAVEMONT, BRAND_KEY_GRAVELL, BRAND_KEY_KELVO, BRAND_KEY_NORQUAY } =
  BrandConstants;

/**
 * The styles depend on both arguments, and either may be left out. Without a brand the heading is
 * centred with 10 under it, and without the timer flag the button's view gets no bottom padding.
 */
export const productListCarouselStyles = sheet((brand?: string, enablePromoTimer?: boolean) => {
  const isDV = brand === BRAND_KEY_DRAVEMONT;
  // For these three brands the row spreads its parts, so a lone heading stands at the start and a
  // countdown at the end. For others the parts are centred together.
  const hasHeadingAtStart = isDV || brand === BRAND_KEY_NORQUAY || brand === BRAND_KEY_KELVO;
  // Shared by a heading and a link that differ in size: the link overrides the 20 with 10 and adds
  // the underline.
  const griw: TextStyle = { ...upper, ...text(f.oswaldRegular, 20, c.black) };
  // With `isDV` and the timer flag both set, the button's view has no bottom margin but a padding
  // of 40. With `isDV` alone both are 0, and for other brands the margin is 10 and the flag
  // changes nothing.
  return {
    container: { paddingTop: isDV ? 0 : 30, paddingBottom: 15, backgroundColor: c.white },
    containerKLV: { paddingTop: 20, paddingBottom: 15 },
    containerKLVNew: { paddingVertical: 15 },
    titleContainer: {
      flexDirection: "row",
      flexWrap: "wrap",
      alignItems: "center",
      // A countdown that finds no room beside the heading stands under it.
      justifyContent: hasHeadingAtStart ? "space-between" : "center",
      marginBottom: brand === BRAND_KEY_GRAVELL ? 0 : 10,
    },
    headerContainer: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      marginBottom: 15,
      paddingStart: 20,
      paddingEnd: 16,
    },
    sectionHeadingGRIW: griw,
    ctaTextGRIW: { ...griw, fontSize: 10, textDecorationLine: "underline" },
    endInContainer: { marginHorizontal: 20 },
    endIn: { ...text(f.openSansRegular, 14, c.textBlack3), lineHeight: 28 },
    viewMoreButtonView: {
      marginHorizontal: 20,
      marginTop: 20,
      marginBottom: isDV ? 0 : 10,
      paddingBottom: isDV && enablePromoTimer ? 40 : 0,
    },
    buttonAlternate: { marginBottom: isDV ? 30 : 0 },
  };
});
