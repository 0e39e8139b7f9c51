/*
 * Holds the looks of the reviews section in three sheets. The first has fixed styles for the
 * section and its brand buttons, the second is made from the colours and fonts of the page's
 * theme, and the third gives a single review its base. Small shared objects above the sheets are
 * spread into the entries, so a change to one of them reaches every entry built on it.
 */
import { StyleSheet } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const { heebo, heebo_medium, oswaldLight, oswaldRegular } = themeFonts;
/**
 * Drawn as a filled box of height 1, not as a border, so it can be used as a View of its own
 * between two items.
 */
const line = { height: 1, backgroundColor: themeColors.lightGray2 };
/**
 * The const assertion keeps "row" and "center" as literal types. Widened to string, they would no
 * longer fit React Native's style types.
 */
const apart = {
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "space-between",
} as const;

/**
 * Used by the plain button as it is, and through spreads by the outlined ones and the container of
 * half the width. Its margin therefore sets the space around all of them.
 */
const button = { alignSelf: "center", marginVertical: 14 } as const;
/**
 * Leaves out the radius and the colour of the border, which each brand's entry has to add. Without
 * a colour of its own the border would fall back to React Native's default.
 */
const outlined = { ...button, paddingHorizontal: 24, paddingVertical: 10, borderWidth: 1 } as const;
/**
 * Changes only how the label looks. The string itself stays as it is, so a search for the text in
 * a test still needs the original spelling.
 */
const capitals = { textTransform: "uppercase" } as const;

/**
 * Nothing here depends on the theme, so the sheet is built once and can be imported directly. In
 * the entries the spread comes first, so that what follows it wins.
 */
export const pdpRatingsReviewsStyles = StyleSheet.create({
  container: { backgroundColor: themeColors.white },
  divider: line,
  button,
  buttonTlm: { ...outlined, borderRadius: 5, borderColor: themeColors.tlm_navy_blue },
  buttonTlmText: {
    ...capitals,
    fontFamily: themeFonts.avenir_next_lt_pro_semibold,
    fontSize: 12,
    color: themeColors.tlm_navy_blue,
  },
  buttonZNR: { ...outlined, borderRadius: 30, borderColor: themeColors.ql_black },
  buttonZNRText: {
    ...capitals,
    fontFamily: themeFonts.din_nextlt_pro_medium,
    fontSize: 14,
    lineHeight: 16,
    color: themeColors.ql_black,
  },
  buttonKlvContainer: { ...button, width: "50%" },
  buttonKlvView: { paddingVertical: 10 },
  buttonKlvText: { ...capitals, fontFamily: themeFonts.neue_plak_extended_black, fontSize: 12 },
  buttonQL: { ...outlined, borderRadius: 3, borderColor: themeColors.ql_orange_2 },
  buttonQLText: {
    ...capitals,
    fontFamily: themeFonts.roboto_condensed_regular,
    fontSize: 16,
    lineHeight: 24,
    color: themeColors.ql_orange_2,
  },
});

/**
 * Not a sheet but a function that yields one: components call it with the colours and fonts from
 * usePdpTheme. A style that needs neither can live in the fixed sheet above.
 */
export const ratingReviewStyles = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // The top border of 5 is the coloured bar of a fit segment. The active and the plain entry
  // differ in the colour of that border alone, so a change of the chosen fit moves nothing in the
  // row.
  const option = { flex: 1, minHeight: 30, borderTopWidth: 5, paddingTop: 5 };
  // The tooltip is placed absolutely, 28 above the bottom of its segment, so opening it doesn't
  // push the row apart. Its triangle is a box without content: two clear side borders of 5 and a
  // black top border of 10 meet in a tip that points down, 10 wide and 10 high.
  return {
    scrollViewContainerPadding: { padding: 20 },
    divider: { ...line, marginTop: 14 },
    listSeparator: line,
    ratingreview: { lineHeight: 26 },
    ratingStarContainer: { ...apart, gap: 10 },
    ratingBarStyle: { alignItems: "center" },
    reviewContainer: {
      flexShrink: 1,
      fontFamily: fonts.pdpRatingCountText,
      fontSize: 11,
      lineHeight: 18,
      color: colors.pdpRatingCountText,
      textAlign: "right",
      textTransform: "uppercase",
    },

    ratingHowFitsContainer: { flexDirection: "row", gap: 3, paddingTop: 6 },
    ratingHowFitsOption: { ...option, borderTopColor: themeColors.lightGray2 },
    ratingHowFitsOptionActive: { ...option, borderTopColor: colors.pdpRatingStar },
    ratingHowFitsOptionText: { color: colors.ratingHowFitsOptionText, textAlign: "center" },
    tooltipContainer: {
      position: "absolute",
      bottom: 28,
      alignSelf: "center",
      alignItems: "center",
    },
    tooltipBackground: {
      paddingHorizontal: 8,
      paddingVertical: 3,
      borderRadius: 5,
      fontFamily: heebo_medium,
      fontSize: 12,
      color: themeColors.white,
      backgroundColor: themeColors.black,
    },
    tooltipTriangle: {
      borderTopWidth: 10,
      borderLeftWidth: 5,
      borderRightWidth: 5,
      borderTopColor: themeColors.black,
      borderLeftColor: themeColors.transparent,
      borderRightColor: themeColors.transparent,
    },

    filterHeadingTouch: { minHeight: 50, justifyContent: "center" },
    filterHeadingContainer: { flexDirection: "row", alignItems: "center", gap: 10 },
    filterHeading: {
      flex: 1,
      fontFamily: oswaldLight,
      fontSize: 14,
      color: themeColors.black,
      textTransform: "uppercase",
    },
    filterItemLabel: {
      marginBottom: 6,
      fontFamily: oswaldRegular,
      fontSize: 13,
      color: themeColors.black,
    },
    filterItemContainer: { borderWidth: 1, borderRadius: 5, borderColor: themeColors.textGray1 },
    ratingDropDown: { padding: 12 },
    dropDownContainer: { gap: 12, paddingBottom: 16 },
    dropDownView: { borderWidth: 1, borderRadius: 5, borderColor: themeColors.textBlack4 },
    dropDownPlaceHolderStyle: { color: themeColors.gray_swiper },

    noRatingFound: {
      paddingVertical: 24,
      fontFamily: fonts.pdpRatingNoData,
      fontSize: 14,
      textAlign: "center",
    },
    reviewButton: button,
  };
});

/**
 * The base for what a review says. Entries that set only a font or a margin keep its size and line
 * height, so name, date and comment stay in line with one another.
 */
const text = { fontFamily: heebo, fontSize: 13, lineHeight: 19, color: themeColors.black };
/**
 * The same text in grey, for labels and the date. The colour has to follow the spread, or the
 * black of the base would win.
 */
const quiet = { ...text, color: themeColors.textGray2 };

/** The pack's own styles are laid over these. */
export const ratingReviewItemStyles = StyleSheet.create({
  ratingItemContainer: { gap: 8, paddingVertical: 16 },
  ratingItemRow: { flexDirection: "row" },
  ratingItem: { flex: 1 },
  ratingItemSizeLabel: quiet,
  ratingItemSizeValue: { ...text, marginTop: 5 },
  ratingNameContainer: { flexDirection: "row", alignItems: "baseline" },
  ratingItemUserName: { ...text, fontFamily: heebo_medium },
  ratingItemDate: { ...quiet, marginStart: 16 },
  ratingItemComment: text,
  // The icons stand in the middle of wider boxes: the margin brings the first one to the edge.
  ratingFlag: { flexDirection: "row", alignItems: "center", gap: 12, marginStart: -10 },
  flag: { flexDirection: "row", alignItems: "center", minHeight: 40 },
  flagIcon: { width: 40, alignItems: "center" },
});
