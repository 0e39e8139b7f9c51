/*
 * Holds the styles of the colour row, the view count, the coupon cards and a product carousel.
 * Those that need brand colours are functions wrapped in `sheet`, called by the components with
 * the current theme; the rest are fixed when the module loads. The coupon styles also take the
 * brand's record, because their text colour depends on which brand it is.
 */
import { StyleSheet } from "react-native";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import type { BrandRecord } from "../../../config/brands";
import type { BrandColors } from "../../../theme/brands";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * Width of a swatch and the base for its picture's height: with a scale of 1.25, say, the picture
 * would be 87.5 high.
 */
const SWATCH = 70;
/**
 * The border is there in both states, white or coloured, so marking a swatch doesn't shift its
 * neighbours. `overflow` clips the picture to the rounded corners.
 */
const swatch = {
  width: SWATCH,
  borderWidth: 2,
  borderRadius: 5,
  borderColor: themeColors.white,
  overflow: "hidden",
} as const;

/**
 * In the active entry `borderColor` must follow the spread, or the white of `swatch` would win.
 */
export const pdpColorSelectorStyles = sheet((colors: BrandColors) => ({
  container: { paddingHorizontal: 0, backgroundColor: themeColors.white },
  titleContainer: { flexDirection: "row", marginHorizontal: 20, marginBottom: 10 },
  flatList: { gap: 8, paddingHorizontal: 20 },
  colorItemContainer: swatch,
  colorItemContainerActive: { ...swatch, borderColor: colors.pdpColorBorderActive },
  colorItemImage: {
    width: "100%",
    height: SWATCH * AppConstants.PRODUCT_IMAGE_SCALE,
    backgroundColor: colors.productImageBackground,
  },
}));

export const pdpViewsStyles = StyleSheet.create({
  container: { alignItems: "center", backgroundColor: themeColors.white },
  divider: { width: "100%", height: 1, backgroundColor: themeColors.lightGray2 },
  textContainer: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 10 },
  text: {
    marginVertical: 10,
    fontSize: 12,
    lineHeight: 18,
    color: themeColors.lightGray,
    textAlign: "center",
  },
});

/** The pack's own styles are laid over these. */
export const pdpCouponsStyles = sheet((colors: BrandColors, brand: Partial<BrandRecord> = {}) => {
  // One brand's cards are too dark for black.
  const isDark = brand.shop_id === BrandConstants.BRAND_ID_NORQUAY;
  // Without a brand this is the dark text. PDPCoupons can therefore leave the brand out, as the
  // entries it uses don't depend on the ink.
  const ink = isDark ? themeColors.textWhite : themeColors.textBlack1;
  // The price is a Text nested in the title and would take over the title's ink if it had no
  // colour of its own.
  const amount = { fontSize: 14, color: colors.pdpCouponSaveAmount };
  const row = { flexDirection: "row", alignItems: "center" } as const;
  // `eligibleArrow` is no style for a view: the card reads its colour and hands it to the icon.
  // The code is 90 wide and kept to one line, so a long one is cut short on screen, though it is
  // copied whole.
  return {
    container: { backgroundColor: themeColors.white },
    moreOffersView: {
      alignSelf: "flex-end",
      marginTop: 12,
      borderBottomWidth: 1,
      borderBottomColor: colors.pdpMoreOffersText,
    },
    moreOffersText: { fontSize: 16, lineHeight: 21, color: colors.pdpMoreOffersText },
    modalContainer: { gap: 14, paddingHorizontal: 20, paddingBottom: 10 },
    cardView: { gap: 10, padding: 14, borderRadius: 4 },
    saveContainer: { ...row, justifyContent: "space-between", gap: 10 },
    buyNow: { flex: 1, fontSize: 14, color: ink },
    couponDesc: { fontSize: 14, color: ink },
    price: amount,
    saveAmount: amount,
    tcLink: { textDecorationLine: "underline" },
    bottomContainer: { ...row, justifyContent: "space-between", gap: 10 },
    couponContainer: {
      ...row,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colors.pdpCouponCodeCopyBg,
      backgroundColor: colors.pdpCouponCodeBg,
    },
    couponCodeText: { width: 90, fontSize: 12, color: colors.pdpCouponCode, textAlign: "center" },
    couponCopyIcon: { backgroundColor: colors.pdpCouponCodeCopyBg },
    eligibleWrapper: { ...row, justifyContent: "flex-end", gap: 4, minHeight: 35 },
    eligibileProducts: { fontSize: 12, color: ink },
    eligibleArrow: { color: isDark ? ink : colors.pdpCouponCodeEligibleArrow },
  };
});

/**
 * The container pads only above and below, so the heading brings its own 20 at the sides and a
 * list can run to the edges.
 */
export const pdpProductListCarouselStyle = StyleSheet.create({
  separater: { height: 8, backgroundColor: themeColors.screenBgGray },
  container: { flexDirection: "column", paddingVertical: 8, backgroundColor: themeColors.white },
  sectionHeading: { paddingHorizontal: 20, lineHeight: 26 },
});
