/*
 * Holds the styles for the size chart: its table, the chart images, the measuring instructions and
 * the buttons. The table's text styles set only spacing, because SizeTable puts them after the
 * pack's text styles in the style array, where a later entry wins; a font or color added to them
 * would override the pack's. The brand's colors reach only the background of the active row, while
 * the other colors come from the shared palette.
 */
import type { BrandColors } from "../../../theme/brands";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { themeStyles } from "../../../theme/themeStyles";

/**
 * For the footwear instructions, which name their fonts here instead of taking them from the pack.
 */
const { neue_plak_semibold, neue_plak_regular } = themeFonts;
/**
 * For the bordered box of measurements: medium for its heading and titles, regular for the running
 * text.
 */
const { avenir_next_lt_pro_medium, avenir_next_lt_pro_regular } = themeFonts;

/**
 * Only the color of a dividing line. Each style that spreads it must set the width of the sides it
 * wants, or no line shows.
 */
const line = { borderColor: themeColors.lightGray2 };
/**
 * Half the screen's width, with the height as a multiple of that: on a screen 400 wide, a scale of
 * 2.55 gives 200 by 510. The scale has to follow the proportions of the picture, so a picture of
 * another shape needs another number. The const assertion keeps alignSelf a literal, which the
 * style types require.
 */
const chart = (scale: number) =>
  ({ width: W / 2, height: (W / 2) * scale, alignSelf: "center" }) as const;

/** Laid over the pack's styles, which bring the faces. */
export const sizeChartModalStyles = sheet((colors: BrandColors) => ({
  titleContainer: { flexDirection: "row", alignItems: "center", paddingHorizontal: 20 },
  textStyle: { flex: 1, paddingEnd: 10 },
  toggleContainer: { flexDirection: "row" },
  divider: { ...line, borderTopWidth: 1 },

  scrollViewContentContainer: { flexDirection: "column", alignItems: "flex-start" },
  tableHeaderStyle: { ...line, flexDirection: "row", borderTopWidth: 1, borderBottomWidth: 1 },
  tableHeaderTextStyle: { paddingVertical: 10, paddingHorizontal: 3 },
  tableRowStyle: {
    ...line,
    flexDirection: "row",
    alignItems: "center",
    minHeight: 40,
    borderBottomWidth: 1,
  },
  tableRowStyleActive: { backgroundColor: colors.sizeChartRowBgActive },
  tableRowTextStyle: { paddingHorizontal: 3 },
  tdRadioTouch: { alignItems: "center", justifyContent: "center" },
  noSizeChartText: {
    marginVertical: 20,
    color: themeColors.black,
    letterSpacing: 0.15,
    textAlign: "center",
  },
  stepperShadow: { width: "100%", height: 15 },

  chartImageMen: chart(2.55),
  chartImageWomen: chart(2.65),
  chartImageKids: chart(1.6),
  chartImageFootwear: { width: 0.8 * W, height: 4 * 0.8 * W, alignSelf: "center" },

  footwearMeasureContainer: { gap: 14, paddingHorizontal: 20 },
  footwearMeasureSubContainer: { flexDirection: "row", gap: 10 },
  footwearMeasureHeadingText: {
    fontFamily: neue_plak_semibold,
    fontSize: 21,
    color: themeColors.black,
  },
  footwearMeasureText: { flex: 1, gap: 4 },
  footwearMeasureLabel1: {
    fontFamily: neue_plak_semibold,
    fontSize: 16,
    color: themeColors.black,
    opacity: 0.87,
  },
  footwearMeasureLabel2: {
    fontFamily: neue_plak_regular,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.black,
    opacity: 0.87,
  },

  measureContainer: { marginHorizontal: 20, borderWidth: 1, borderColor: themeColors.black },
  measureHeadingText: {
    padding: 12,
    fontFamily: avenir_next_lt_pro_medium,
    fontSize: 16,
    color: themeColors.black,
    backgroundColor: themeColors.grayTextInput,
  },
  measureSeparator: { borderTopWidth: 1, borderColor: themeColors.black },
  measureSubContainer: { gap: 4, padding: 12 },
  measureTitleText: {
    fontFamily: avenir_next_lt_pro_medium,
    fontSize: 14,
    color: themeColors.black,
  },
  measureContentText: {
    fontFamily: avenir_next_lt_pro_regular,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.black,
    opacity: 0.87,
  },

  button: { marginHorizontal: 20, marginTop: 12 },
  buttonZNR: {
    paddingVertical: 14,
    borderRadius: 30,
    backgroundColor: themeColors.black,
    ...themeStyles.buttonShadow,
  },
  buttonTextZNR: {
    fontFamily: themeFonts.din_nextlt_pro_medium,
    fontSize: 12,
    lineHeight: 16,
    color: themeColors.white,
    textTransform: "uppercase",
  },
  buttonQL: { paddingVertical: 10, borderRadius: 8, backgroundColor: themeColors.ql_orange_2 },
  buttonTextQL: {
    fontFamily: themeFonts.akshar_bold,
    fontSize: 14,
    lineHeight: 24,
    color: themeColors.white,
    textTransform: "uppercase",
  },
}));
