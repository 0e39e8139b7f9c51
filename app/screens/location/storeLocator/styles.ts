/*
 * Builds a sheet of styles for the locator and a store's page from the theme, with LOOKS for the
 * brands' differences and defaults for the rest. The hook at the end has the same name as the one
 * in locatorStyles.ts, so the import path decides which look a component gets. The two sheets
 * share many keys but not all of them, and some values differ, such as a list height of 420 here
 * and 300 there.
 */
import type { AnyBrandKey } from "../../../config/brandKeys";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useBrandTheme } from "../../../theme/brandTheme";
import { H } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * Names a slot in the brand's font set. The typeface itself is found by fonts[role] inside the
 * sheet.
 */
type FontRole = "font1" | "font2" | "font3" | "font4";
/**
 * What is left out falls back to the defaults in the sheet. `ink` is the exception: its fallback
 * is the theme's activecolor, chosen where youNeed is styled.
 */
type Look = { size?: number; heading?: FontRole; name?: FontRole; label?: FontRole; ink?: string };

/** Where a brand differs from 21 points, its first face and its usual colour. */
const LOOKS: Partial<Record<AnyBrandKey, Look>> = {
  bn: { ink: c.bn_night_blue },
  tlm: { heading: "font4", name: "font4", label: "font3", ink: c.tlm_navy_blue },
  klv: { heading: "font4", name: "font4", label: "font3", ink: c.klv_navy_blue },
  znr: { size: 18 },
  ql: { size: 26, heading: "font2", label: "font3" },
};

/**
 * Depends on its three arguments alone, so whatever should vary by theme has to come in through
 * them.
 */
const brandStoryStyles = sheet((colors: BrandColors, fonts: BrandFonts, brand: AnyBrandKey) => {
  const look = LOOKS[brand] ?? {};
  // For ql this gives size 26, heading font2 and label font3 from its entry, and name font1 by
  // default.
  const { size = 21, heading = "font1", name = "font1", label = "font1" } = look;
  // Gives rounded inputs, capitalised filter texts, and store names of 16 instead of 18.
  const isSoft = brand === "ql" || brand === "znr";
  // Decides the border and ground of inputs. For tlm, boxed but not soft, that is a border of 1, a
  // radius of 0 and white; for dv it is no border and grey.
  const isBoxed = isSoft || brand === "klv" || brand === "tlm";
  // The exact values kept by `as const` let this piece be spread into styles that accept only
  // certain words for direction and alignment.
  const row = { flexDirection: "row", alignItems: "center", gap: 8 } as const;
  // The line under a list row and under a section. `last` sets its width back to 0, so it has to
  // come after `section` in a style array.
  const rule = { borderBottomWidth: 1, borderColor: c.lightGray2 };
  // Spread first in the styles built on it, so that their own size, face or colour wins.
  const text = { fontFamily: fonts.font2, fontSize: 14, lineHeight: 20, color: colors.activecolor };
  const title = { marginHorizontal: 20, fontSize: size, textAlign: "center" } as const;
  // The dots and arrows are positioned absolutely, so they lie over the banner and take no room in
  // the layout. Legend entries are half the width each, so three of them wrap into a row of two
  // and a row of one. callInput may shrink to nothing by its minWidth of 0, which leaves room for
  // the button beside it, at least 96 wide.
  return {
    page: { flex: 1, backgroundColor: c.white },
    flexContainer: { flex: 1, gap: 6 },
    row,
    text,
    link: { ...text, textDecorationLine: "underline" },
    contact: { ...row, alignSelf: "flex-start", minHeight: 28 },
    shopTime: { ...text, color: colors.shopTimeColor },

    // The locator
    bannerContainer: { height: 300 },
    dots: { position: "absolute", bottom: 0, alignSelf: "center" },
    arrow: { position: "absolute", top: 128, borderRadius: 22, backgroundColor: "#80808073" },
    searchBlock: { paddingHorizontal: 20 },
    findAStore: {
      ...title,
      marginTop: 24,
      fontFamily: fonts[heading],
      color: colors.activecolor,
      textTransform: "uppercase",
    },
    addressTemp: { ...text, marginTop: 8, textAlign: "center" },
    pincodeTemplate: {
      ...text,
      marginTop: 20,
      marginBottom: 8,
      fontFamily: fonts[label],
      fontSize: 12,
    },
    waiting: { marginTop: 12 },
    wrong: { color: c.textError },
    filterHead: {
      ...row,
      justifyContent: "space-between",
      marginTop: 30,
      paddingHorizontal: 20,
      backgroundColor: colors.storeFoundBack,
    },
    storeFound: {
      paddingVertical: 14,
      fontFamily: fonts[brand === "ql" ? "font1" : label],
      fontSize: 14,
      color: colors.storeFoundTextColor,
      textTransform: isSoft ? "capitalize" : "uppercase",
    },
    filterHeader: { gap: 8, padding: 20, borderBottomWidth: 2, borderColor: c.whitishgrey },
    filterRow: { ...row, justifyContent: "space-between" },
    categoryFilter: { ...text, fontSize: 12, color: c.textGray2, textTransform: "uppercase" },
    clear: { textDecorationLine: "underline" },
    options: { flexDirection: "row", flexWrap: "wrap", columnGap: 28 },
    option: { ...row, minHeight: 44 },
    filterText: { fontFamily: fonts.services, fontSize: 14, color: c.textBlack1 },
    storeContainer: { maxHeight: 420 },
    storeNearest: { ...rule, gap: 4, marginHorizontal: 20, paddingVertical: 15 },
    localStoreName: {
      fontFamily: fonts[name],
      fontSize: isSoft ? 16 : 18,
      color: colors.localStoreName,
    },
    legendMainContainer: { gap: 10, padding: 20 },
    legend: { ...text, fontFamily: fonts.legend },
    legendList: { flexDirection: "row", flexWrap: "wrap", rowGap: 10 },
    legendContainer: { ...row, width: "50%" },
    legendTitle: { ...text, fontFamily: fonts.icontext, fontSize: 12 },
    mapStyle: { height: 450, backgroundColor: c.faintGray },
    youNeed: {
      ...title,
      marginTop: 40,
      fontFamily: fonts.contactus,
      color: look.ink ?? colors.activecolor,
    },
    buttonView: { width: "60%", alignSelf: "center", marginTop: 20, marginBottom: 50 },

    // A store's page
    imageContainer: { height: H * 0.56, backgroundColor: colors.productImageBackground },
    section: { ...rule, gap: 8, marginHorizontal: 20, paddingVertical: 18 },
    facts: { gap: 16 },
    last: { borderBottomWidth: 0, paddingBottom: 0 },
    contactText: { ...text, fontFamily: fonts[brand === "klv" ? "font3" : "font1"] },
    inputTextStyle: {
      fontFamily: fonts.font2,
      borderWidth: isBoxed ? 1 : 0,
      borderColor: c.black,
      borderRadius: isSoft ? 5 : 0,
      backgroundColor: isBoxed ? c.white : c.grayTextInput,
    },
    callInput: { flex: 1, minWidth: 0, fontSize: 13 },
    callMeBack: { minWidth: 96, marginHorizontal: 0, marginVertical: 0 },
  };
});

/** The look of the locator and of a store's page. */
export function useLocatorStyles() {
  // An undefined app is styled as "ulmora", which has no entry in LOOKS and so gets size 21 and
  // font1 throughout the look.
  const { colors, fonts, selectedApp = "ulmora" } = useBrandTheme();
  return brandStoryStyles(colors, fonts, selectedApp);
}
