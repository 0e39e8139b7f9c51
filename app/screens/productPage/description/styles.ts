/*
 * Holds the looks of the description's parts. Styles that hang on nothing are made once with
 * StyleSheet.create; those made with sheet are functions that components call while rendering,
 * some of them with the theme's fonts, colours or a brand key. Two small fragments at the top are
 * shared between the sheets.
 */
import { StyleSheet } from "react-native";
import { BrandConstants } from "../../../config/brandConstants";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const line = { height: 1, backgroundColor: themeColors.lightGray2 };
/**
 * Without "as const" the values would widen to string, which the style types don't accept.
 */
const apart = {
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "space-between",
} as const;

/**
 * uspItemImage is spread onto the icon as props and not passed as a style, so it should hold only
 * what that component takes as props.
 */
export const pdpDescriptionStyles = StyleSheet.create({
  container: { backgroundColor: themeColors.white },
  flatList: { flexDirection: "row", flexWrap: "wrap", rowGap: 10, paddingTop: 10 },
  uspItemContainer: {
    width: "50%",
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingEnd: 10,
  },
  uspItemImage: { width: 40, height: 40 },
});

export const productDetailCollapsableStyle = sheet(() => ({
  container: { paddingHorizontal: 20, backgroundColor: themeColors.white },
  detailstyle: apart,
  body: { paddingBottom: 14 },
}));

/**
 * The fonts are optional because some callers need only the divider; the font families are then
 * undefined. viewMoreLine lies over the last 28 points of a shortened list and lets it shine
 * through faintly, and with pointerEvents off it doesn't catch touches.
 */
export const productDetailListstyle = sheet((fonts?: BrandFonts) => ({
  divider: line,
  flatListColumnWrapper: { flexDirection: "row", flexWrap: "wrap", rowGap: 10 },
  featureItemContainer: { width: "50%", paddingEnd: 12 },
  // Bundled faces have one weight each.
  highlightedLabel: { fontFamily: fonts?.bold, color: themeColors.black },
  highlightedValue: { color: themeColors.black },
  viewMoreContainer: { alignSelf: "center", paddingVertical: 8 },
  viewMoreText: {
    fontFamily: fonts?.font2,
    fontSize: 15,
    color: themeColors.black,
    textDecorationLine: "underline",
  },
  viewMoreLine: {
    position: "absolute",
    bottom: 0,
    width: "100%",
    height: 28,
    backgroundColor: themeColors.white,
    opacity: 0.7,
    pointerEvents: "none",
  },
}));

/**
 * alignItems has to follow the spread to override its "center", so that a title stays level with
 * the first line of a long text. The text takes the width that the title's 29% leaves.
 */
export const pdpDeclarationstyle = StyleSheet.create({
  declarationItemContainer: { ...apart, alignItems: "flex-start", paddingBottom: 6 },
  declarationItemTitle: { width: "29%" },
  declarationItemDesc: { flex: 1, paddingStart: 12 },
});

const { BRAND_KEY_DRAVEMONT, BRAND_KEY_NORQUAY } = BrandConstants;

export const pdpProductDeliveryStyles = sheet((brandKey: string, colors: BrandColors) => {
  const isInset = [BRAND_KEY_DRAVEMONT, BRAND_KEY_NORQUAY].some((key) => key === brandKey);
  // Shared by the delivery and the returns half to keep their edges in line: 10 on both sides for
  // the two brands above, 0 for the others.
  const block = { marginHorizontal: isInset ? 10 : 0 };
  return {
    listSeparator: { ...line, marginVertical: 8 },
    returnItemContainer: { flexDirection: "row", alignItems: "center", gap: 10 },
    return: { marginTop: -2, color: colors.pdpReturnHeadText },
    delivery: block,
    returndelivery: block,
    collectionStre: { marginBottom: 10 },
    standardDelivery: { marginBottom: 30 },
    returnItemDescLink: {
      marginBottom: 5,
      color: themeColors.black,
      textDecorationLine: "underline",
      textDecorationStyle: "solid",
    },
  };
});
