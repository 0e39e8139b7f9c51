/*
 * Turns the brand's colours, fonts and key into the style objects for filtering and sorting a
 * list. Two sheets are built: brandStoryStyles for bars, chips, values and sort rows, and
 * filterStyle for the arrangement of the panel around them. Both start from the small layout
 * pieces below and spread them first, so a key written later in the same object wins. Brand
 * differences are settled inside the two builders, by comparing the brand key or by looking it up
 * in a small table. Components get both sheets through useFilterStyles, while filterStyle is also
 * exported by itself.
 */
import type { TextStyle } from "react-native";
import type { BrandColors, BrandFonts } from "../../theme/brands";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";

/**
 * The const assertion keeps "row" and "center" as literal types; widened to string they would no
 * longer fit React Native's style types. A style that spreads this may add its own justifyContent,
 * as FBPHead does.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
const ends = { ...row, justifyContent: "space-between" } as const;
/**
 * Sets no flexDirection, so children stack in React Native's default column, centred both ways.
 * The round marks build on it with a radius of half their side: 26 wide with 13 in colorRadio, 18
 * wide with 9 in displayLabel.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/** Where values aren't written as usual. */
const valueLook = ({ font2: fontFamily }: BrandFonts): Partial<Record<string, TextStyle>> => ({
  klv: { fontFamily, color: themeColors.klv_navy_blue },
  ql: { fontFamily, fontSize: 14, color: themeColors.textGray2 },
  znr: { fontFamily },
});

/** Filter and sort sheets, the bar that opens them, and the chips above a list. */
const brandStoryStyles = sheet((colors: BrandColors, fonts: BrandFonts, brandKey?: string) => {
  // These two brands show the chip of a chosen filter at size 12 and as it is written; the others
  // get size 11 in uppercase, which is handled in selectedFilterFont.
  const isPlain = brandKey === "ql" || brandKey === "znr";
  const large = brandKey === "ql" ? 16 : 14;
  // The family falls back to font1 when it is left out and also when it is undefined. The brand
  // tables further down rely on that: selectFilterText looks up klv and ql, and for another brand
  // the lookup gives undefined and so font1. The colour is black unless a key after the spread
  // replaces it, as the white in filterHeading does.
  const text = (fontSize: number, fontFamily: string = fonts.font1): TextStyle => ({
    fontFamily,
    fontSize,
    color: themeColors.black,
  });
  // Shared by clearAll and selectFilterTitle. For znr it raises just the first letter of each
  // word, whereas filterText, clearText and cancelText are uppercase for every brand.
  const capitals: TextStyle["textTransform"] = brandKey === "znr" ? "capitalize" : "uppercase";
  // In defaultText the brand's own look is spread last so that it overrides the shared values: for
  // ql the size goes from 13 to 14 and the colour to grey, while lineHeight stays 18. A brand
  // without an entry spreads undefined, which adds nothing. Moving that spread up would let the
  // shared values win where they repeat a key.
  return {
    FBContainer: {
      ...row,
      backgroundColor: brandKey === "bn" ? themeColors.bn_night_blue : themeColors.black,
    },
    FBPHead: { flex: 1, ...row, minHeight: 52, justifyContent: "center", gap: 8 },
    FBPHeadR: {
      ...row,
      height: 24,
      justifyContent: "center",
      gap: 8,
      paddingHorizontal: 18,
      borderStartWidth: 1,
      borderColor: themeColors.lightGray5,
    },
    filterHeading: { ...text(13), color: themeColors.white },
    linearGradient: {
      ...centred,
      minWidth: 20,
      height: 20,
      paddingHorizontal: 5,
      borderRadius: 10,
      backgroundColor: themeColors.white,
    },

    statusBar: { ...row, paddingVertical: 4 },
    filterText: { ...text(large), textTransform: "uppercase" },
    clearStatus: { ...ends, marginHorizontal: 20, paddingBottom: 8 },
    clearAll: { ...text(12), textTransform: capitals, textDecorationLine: "underline" },
    selectedFilter: {
      ...row,
      minHeight: 32,
      paddingHorizontal: 10,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colors.selectedBorder,
    },
    selectedFilterFont: {
      ...text(isPlain ? 12 : 11, fonts.font2),
      textTransform: isPlain ? "none" : "uppercase",
    },
    selectedCount: { marginHorizontal: 20, paddingTop: 3, paddingBottom: 10 },
    filterCounts: text(12, fonts.font2),

    renderSection: { width: "42%", flexGrow: 0, backgroundColor: colors.plpFilterBg },
    displayName: { ...text(large), flex: 1 },
    renderScreenView: { flex: 1 },
    priceHead: { flexDirection: "row", gap: 12, paddingTop: 16 },
    counterTextHead: { flex: 1, gap: 6 },
    counterText: text(13),
    customMarkerZNR: { borderRadius: 2 },
    colorsContainer: { ...row, gap: 12, minHeight: 44 },
    colorRadio: {
      ...centred,
      width: 26,
      height: 26,
      borderWidth: 1,
      borderRadius: 13,
      borderColor: themeColors.darkGrey,
    },
    selectedDisplayName: { ...row, gap: 12, minHeight: 44, paddingHorizontal: 14 },
    defaultText: {
      ...text(13),
      flexShrink: 1,
      lineHeight: 18,
      ...valueLook(fonts)[brandKey ?? ""],
    },

    clearFilterText: { ...text(14, fonts.font2), lineHeight: 20 },
    clearText: {
      ...text(13),
      textAlign: "center",
      textTransform: "uppercase",
      color: themeColors.white,
    },
    cancelText: {
      ...text(13),
      alignSelf: "center",
      paddingBottom: 2,
      borderBottomWidth: 1.5,
      borderColor: themeColors.textOrange,
      textTransform: "uppercase",
    },

    displayNameContainer: { minHeight: 44, justifyContent: "center" },
    displaySortName: { fontSize: 15 },

    selectFilterTitle: {
      ...text(13, { klv: fonts.categoryTab, znr: fonts.font2 }[brandKey ?? ""]),
      marginHorizontal: 20,
      color: brandKey === "znr" ? colors.selectedBorder : colors.activecolor,
      textTransform: capitals,
    },
    selectMainContainer: { paddingTop: 14, gap: 10 },
    selectListContainer: { paddingHorizontal: 20, gap: 8 },
    selectFilterView: {
      ...centred,
      minWidth: 44,
      minHeight: 40,
      paddingHorizontal: 14,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: themeColors.lightGray2,
    },
    selectFilterText: text(13, { klv: fonts.categoryTab, ql: fonts.font2 }[brandKey ?? ""]),
  };
});

/** The layout of the filter panel. */
export const filterStyle = sheet((selectedApp?: string) => {
  const underlined = {
    alignSelf: "flex-start",
    marginStart: 20,
    borderBottomWidth: 1,
    borderColor: selectedApp === "bn" ? themeColors.bn_bright_pink : themeColors.black,
  } as const;
  // With flexGrow 0 and maxHeight 100, renderHeaderMainScrollContainer follows its content up to
  // 100 and leaves the remaining height to renderSectionView, which has flex 1.
  return {
    renderHeaderView: { flex: 1, backgroundColor: themeColors.white },
    renderHeaderMainScrollContainer: { flexGrow: 0, maxHeight: 100 },
    renderHeaderContianer: { flexDirection: "row", flexWrap: "wrap", marginStart: 20 },
    renderHeaderSelectedContainer: { marginEnd: 7, marginBottom: 5 },
    selectedFilterCloseIcon: { marginStart: 10 },
    renderSectionView: {
      flex: 1,
      flexDirection: "row",
      borderTopWidth: 1,
      borderColor: themeColors.textGray4,
    },
    renderSectionContainer: { ...ends, minHeight: 46, paddingStart: 20 },
    displayLabel: {
      ...centred,
      width: 18,
      height: 18,
      marginStart: 5,
      marginEnd: 10,
      borderRadius: 9,
    },
    renderPriceMainContainer: { marginHorizontal: 13 },
    renderPriceMultiSlider: { height: 70, justifyContent: "center", marginHorizontal: 10 },
    renderColorsSearchContainer: { marginTop: 14, marginHorizontal: 20 },
    renderColorsSearchScrollView: { paddingTop: 8, paddingHorizontal: 20, paddingBottom: 50 },
    renderDefaultSearchContainer: { marginTop: 14, marginHorizontal: 20, marginBottom: 10 },
    renderDefaultScrollView: { paddingHorizontal: 2, paddingVertical: 14 },
    renderDefaultCtaContainer: {
      ...underlined,
      borderBottomWidth: 2,
      borderColor: themeColors.black,
      marginBottom: 50,
    },
    renderSizeCtaContainer: underlined,
    renderColorCtaContainer: { ...underlined, marginStart: 0 },
    renderClearModalMainContainer: { paddingHorizontal: 20 },
    renderClearModalContainer: { ...row, gap: 7, marginTop: 40 },
    renderClearModalCtaContainer: { flex: 1, minHeight: 45, justifyContent: "center" },
    clearButton: { borderRadius: 5, backgroundColor: themeColors.textBlack4 },
  };
});

/**
 * Being a hook, it has to be called while a component renders. The sheets stay apart as styles and
 * frame, and both get the same selectedApp, so their brand choices agree.
 */
export function useFilterStyles() {
  const { colors, fonts, selectedApp } = useBrandTheme();
  return {
    selectedApp,
    styles: brandStoryStyles(colors, fonts, selectedApp),
    frame: filterStyle(selectedApp),
  };
}
