/*
 * Builds one sheet of styles for the locator and for a store's page from the theme's colours,
 * fonts and brand. LOOKS holds a brand's differences, brandStoryStyles fills in the defaults and
 * mixes them with a few shared pieces, and useLocatorStyles feeds it from the current theme.
 * Differences that touch a single style are mostly tested for by brand in that style itself, so a
 * change to one brand can involve both places.
 */
import type { ViewStyle } from "react-native";
import type { AnyBrandKey } from "../../../config/brandKeys";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useBrandTheme } from "../../../theme/brandTheme";
import { boldFace } from "../../../theme/fonts";
import { H } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * These are keys of the brand's font set, not typefaces. The sheet looks them up as fonts[role],
 * so the same role can give each brand a different face.
 */
type FontRole = "font1" | "font2" | "font3" | "font4";
/**
 * Each field can be left out, and the sheet then uses its own default. Only differences need to be
 * listed.
 */
type Look = {
  /**
   * The size of the two centred titles, findAStore and youNeed.
   */
  size?: number;
  heading?: FontRole;
  /**
   * Sets the store's name in the list and, except for ql, on its page. It also decides the face of
   * personalTelText, which takes font4 if the name does and font2 otherwise, with bn as an
   * exception.
   */
  name?: FontRole;
  /**
   * Applies to names in the list only. The name on a store's page has its own size, so ql shows 16
   * in the list and 20 on the page.
   */
  nameSize?: number;
  /**
   * Used above the search field and in the filter bar, where ql keeps font1 in spite of its font3
   * here.
   */
  label?: FontRole;
  /** Of the sections on a store's page. */
  section?: FontRole;
  /**
   * Colours just the youNeed title. Other texts take their colours from the theme.
   */
  ink?: string;
  /** The button that leads to the contact page. */
  contact?: ViewStyle;
  /**
   * The size of that button's text, 13 if left out.
   */
  contactSize?: number;
};

/** Where a brand differs from 21 points, its first face and its usual colour. */
const LOOKS: Partial<Record<AnyBrandKey, Look>> = {
  bn: { ink: c.bn_night_blue },
  tlm: { heading: "font4", name: "font4", label: "font3", ink: c.tlm_navy_blue },
  klv: {
    heading: "font4",
    name: "font4",
    label: "font3",
    section: "font3",
    ink: c.klv_navy_blue,
  },
  dv: { contact: { borderWidth: 1, borderColor: c.black } },
  znr: {
    size: 18,
    nameSize: 14,
    section: "font4",
    contact: { width: "auto", borderRadius: 20, paddingHorizontal: 60 },
    contactSize: 12,
  },
  ql: {
    size: 26,
    heading: "font2",
    nameSize: 16,
    label: "font3",
    contact: { width: "auto", height: 48, borderRadius: 8, paddingHorizontal: 40 },
    contactSize: 16,
  },
};

const brandStoryStyles = sheet(
  (colors: BrandColors, fonts: BrandFonts, brand: AnyBrandKey, titleFont?: string) => {
    // A brand without an entry gets an empty look, so each default below applies to it.
    const look = LOOKS[brand] ?? {};
    // For znr this gives size 18 and nameSize 14 from its entry, with font1 for heading, name and
    // label from the defaults.
    const { size = 21, heading = "font1", name = "font1", nameSize = 18, label = "font1" } = look;
    // Covers the brands with rounder inputs, capitalised filter texts and a wider call button.
    const isSoft = brand === "ql" || brand === "znr";
    // Boxed inputs have a border and a white ground, the others a grey ground and no border. The
    // two flags work apart: klv is boxed but not soft, so its input gets a border of 1 with square
    // corners, while ql gets the same border with a radius of 5.
    const isBoxed = isSoft || brand === "klv" || brand === "tlm";
    // `as const` keeps "row" and "center" as exact values. As plain strings they would not fit the
    // style types once spread into other styles.
    const row = { flexDirection: "row", alignItems: "center", gap: 8 } as const;
    const rule = { borderBottomWidth: 1, borderColor: c.lightGray2 };
    // The base of most texts. Styles spread it first and then set what differs, so an override has
    // to stand after the spread to take effect.
    const text = {
      fontFamily: fonts.font2,
      fontSize: 14,
      lineHeight: 20,
      color: colors.activecolor,
    };
    // Takes over the line height of 20 along with the colour, and changes only the face and the
    // size.
    const small = { ...text, fontFamily: fonts[brand === "bn" ? "font3" : "font2"], fontSize: 12 };
    const title = { marginHorizontal: 20, fontSize: size, textAlign: "center" } as const;
    // Order matters where pieces are spread. In buttonView the brand's contact look comes last, so
    // it replaces the shared values: znr ends with an automatic width and a radius of 20 but keeps
    // the height of 40, while ql also raises the height to 48. The banner is 300 high and the
    // arrows start at 128, which centres an arrow of 44, as (300 - 44) / 2 = 128. storeContainer
    // has a greatest height, so a long list scrolls inside it instead of pushing the map down.
    return {
      page: { flex: 1, backgroundColor: c.white },
      flexContainer: { flex: 1, gap: 6 },
      row,
      text,
      contact: { ...row, alignSelf: "flex-start", minHeight: 32 },
      wrong: { color: colors.errorColor },

      // The locator
      bannerContainer: { height: 300 },
      dots: { position: "absolute", bottom: 0, alignSelf: "center" },
      arrow: { position: "absolute", top: 128, borderRadius: 22, backgroundColor: "#80808073" },
      searchBlock: { paddingHorizontal: 20 },
      findAStore: {
        ...title,
        marginTop: 24,
        fontFamily: brand === "nq" ? boldFace(fonts[heading]) : fonts[heading],
        color: colors.activecolor,
        textTransform: "uppercase",
      },
      addressTemp: { ...text, marginTop: 28 },
      pincodeTemplate: {
        ...text,
        marginTop: 20,
        marginBottom: 8,
        fontFamily: fonts[label],
        fontSize: 12,
        textTransform: ["nq", "ql", "gr"].includes(brand) ? "none" : "capitalize",
      },
      searchBorder: { borderRadius: brand === "dv" ? 0 : 4 },
      waiting: { marginTop: 12 },
      filterHead: {
        ...row,
        justifyContent: "space-between",
        marginTop: 30,
        paddingHorizontal: 20,
        backgroundColor: colors.storeFoundBack,
        boxShadow: "0px 1px 2px rgba(0, 0, 0, 0.18)",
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
      filterText: {
        fontFamily: fonts.services,
        fontSize: 14,
        color: ["dv", "bn", "gr"].includes(brand) ? c.textBlack2 : c.textBlack1,
        textTransform: "capitalize",
      },
      storeContainer: { maxHeight: 300 },
      storeNearest: { ...rule, ...row, marginHorizontal: 20, paddingVertical: 15 },
      localStoreName: { fontFamily: fonts[name], fontSize: nameSize, color: colors.localStoreName },
      shopPhone: { ...text, color: colors.shopTime, textDecorationLine: "underline" },
      shopTime: { ...text, color: colors.shopTimeColor },
      legendMainContainer: { gap: 10, padding: 20 },
      legend: { ...text, fontFamily: fonts.legend },
      legendList: { flexDirection: "row", flexWrap: "wrap", rowGap: 10 },
      legendContainer: { ...row, width: "50%" },
      legendTitle: { ...text, fontFamily: fonts.icontext, fontSize: 12 },
      mapStyle: { height: 450, backgroundColor: c.faintGray },
      youNeed: {
        ...title,
        marginTop: 25,
        fontFamily: fonts.contactus,
        color: look.ink ?? colors.activecolor,
      },
      buttonView: {
        width: "60.5%",
        height: 40,
        alignSelf: "center",
        justifyContent: "center",
        marginTop: 20,
        marginBottom: 50,
        borderRadius: 6,
        backgroundColor: colors.findStoreButton,
        ...look.contact,
      },
      buttonText: {
        fontFamily: fonts.findStoreButtonText,
        fontSize: look.contactSize ?? 13,
        color: colors.findStoreButtonText,
        textTransform: "uppercase",
      },
      ctaKLVContainer: { width: "50%", alignSelf: "center", marginTop: 20, marginBottom: 50 },

      // A store's page
      imageContainer: { height: H * 0.56, backgroundColor: colors.productImageBackground },
      section: { ...rule, gap: 8, marginHorizontal: 20, paddingVertical: 18 },
      headStoreName: {
        fontFamily: fonts[brand === "ql" ? "font3" : name],
        fontSize: brand === "ql" ? 20 : 18,
        color: colors.localStoreName,
      },
      small,
      genderText: { ...small, color: colors.storeTextInput, textTransform: "capitalize" },
      personalTelText: {
        ...small,
        fontFamily:
          brand === "bn" ? fonts.specialfont : fonts[name === "font4" ? "font4" : "font2"],
        textDecorationLine: "underline",
      },
      facts: { gap: 16 },
      last: { borderBottomWidth: 0, paddingBottom: 0 },
      contactText: {
        ...text,
        fontFamily: fonts[look.section ?? "font1"],
        textTransform: "capitalize",
      },
      directionText: {
        ...text,
        marginBottom: 7,
        fontFamily: fonts[brand === "klv" ? "font3" : "font1"],
        fontSize: 16,
      },
      inputTextStyle: {
        fontFamily: small.fontFamily,
        borderWidth: isBoxed ? 1 : 0,
        borderColor: c.black,
        borderRadius: isSoft ? 5 : 0,
        backgroundColor: isBoxed ? c.white : c.grayTextInput,
      },
      callInput: { flex: 1, minWidth: 0 },
      callMeBack: {
        ...row,
        gap: 4,
        height: isSoft || brand === "tlm" ? 40 : 36,
        paddingStart: 6,
        paddingEnd: isSoft ? 18 : 10,
        borderWidth: 1,
        borderRadius: brand === "tlm" ? 0 : 5,
        borderColor: brand === "ql" ? colors.callMe : c.textBlack4,
        backgroundColor: colors.menuItemContainer,
      },
      callMebackTxt: {
        fontFamily: brand === "znr" ? fonts.font3 : titleFont,
        fontSize: 12,
        color: colors.callMe,
        textTransform: brand === "znr" ? "capitalize" : "uppercase",
      },
      ctaKLVContainer2: { marginStart: 0, marginEnd: 5, marginVertical: 0 },
      mapDirection: { width: "50%", alignSelf: "center", marginTop: 20, marginBottom: 50 },
    };
  },
);

/** The look of the locator and of a store's page. */
export function useLocatorStyles() {
  // The default steps in while no app is selected. It has no entry in LOOKS, so it shows the plain
  // defaults.
  const { colors, fonts, selectedApp = "ulmora", selectedBrand } = useBrandTheme();
  // Undefined until a brand is selected. It is used for the text of the call button alone, and znr
  // ignores it there in favour of font3.
  const titleFont = selectedBrand?.brand_style.homepage.carouselItemName.fontFamily;
  return brandStoryStyles(colors, fonts, selectedApp, titleFont);
}
