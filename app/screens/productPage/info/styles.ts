/*
 * Builds the styles for the price, the loyalty points, the size and the stock notice of the
 * product information. The builder takes the brand's fonts as an option, and only the two texts
 * whose names start with `oos` read them, so callers that show neither can leave the argument out.
 * The rest use fixed theme fonts or set no face at all.
 */
import type { BrandFonts } from "../../../theme/brands";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * `as const` keeps "row" and "center" as literal types; widened to string they would not fit the
 * style types. A change here reaches each container that uses or spreads it.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
/**
 * The base of the tooltip texts. The bold variant replaces only the face and the link adds only an
 * underline, so size, line height and colour stay equal within one sentence.
 */
const tooltipText = {
  fontFamily: themeFonts.openSansRegular,
  fontSize: 14,
  lineHeight: 21,
  color: themeColors.textBlack3,
};

/** Laid over the pack's styles of the same names, which bring the faces and most colours. */
export const pdpInformationStyles = sheet((fonts?: BrandFonts) => ({
  textContainer: {
    paddingStart: 20,
    paddingEnd: 12,
    paddingVertical: 12,
    backgroundColor: themeColors.white,
  },
  rowContainer: { flexDirection: "row" },
  flexConatiner: { flex: 1, gap: 6 },
  pdpInfoTitle: { lineHeight: 26 },
  whishlistContainer: { width: 50, height: 50 },

  priceContainer21: { ...row, flexWrap: "wrap" },
  znrContainer: { ...row, flexWrap: "wrap", columnGap: 8 },
  pdpInfoSellPrice: { fontSize: 16 },
  pdpInfoMrpLabel: { fontSize: 9, color: themeColors.black },
  pdpInfoPriceCut: { fontSize: 12, color: themeColors.blackgrey },
  pdpInfoPriceDiscount: { fontSize: 12 },

  loyalityContainer: { ...row, justifyContent: "space-between", minHeight: 30, paddingEnd: 8 },
  rowCenter: row,
  logoBn: { marginEnd: 1 },
  logoNq: { marginEnd: 2 },
  pdpInfoLoyality: { marginStart: 2 },
  pointInfoIc: { marginEnd: -5 },
  tooltipText,
  tooltipTextBold: { ...tooltipText, fontFamily: themeFonts.opensans_bold },
  tooltipTextLink: { ...tooltipText, textDecorationLine: "underline" },

  unitPriceCont: row,
  pdpUnitPriceTitle: { fontSize: 12, color: themeColors.lightGray5 },
  pdpUnitPriceValue: { fontSize: 12, color: themeColors.primary },

  // As high as the link, which comes late.
  oosContainer: { ...row, gap: 12, minHeight: 32, paddingTop: 6 },
  oosTxt: { fontFamily: fonts?.bold, fontSize: 14, color: themeColors.navyBlue1 },
  oosViewSimilarCont: { height: 26, justifyContent: "center" },
  oosViewSimilarTxt: {
    fontFamily: fonts?.font2,
    fontSize: 12,
    color: themeColors.navyBlue1,
    textTransform: "lowercase",
    textDecorationLine: "underline",
  },

  pdpInfoSize: {
    fontFamily: themeFonts.interRegular,
    fontSize: 13,
    color: themeColors.textGray2,
  },
  pdpInfoSizeValue: { color: themeColors.black },
}));
