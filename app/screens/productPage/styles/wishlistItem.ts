/*
 * Works out the looks of a wishlist card from its width, the brand's colours and whether it stands
 * in a sideways strip. The width also sets the height of the picture: 180 with a scale of 1.25
 * gives 225 + 20 = 245. In a strip the picture gets 5 of margin on either side, in the grid none,
 * while the card's total width stays the same.
 */
import { AppConstants } from "../../../config/appConstants";
import type { BrandColors } from "../../../theme/brands";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const { babasNeueRegular, heebo } = themeFonts;

/**
 * The lettering shared by the card's buttons. Where it is spread, an override such as the white of
 * similarTxt must come after it, or the black would win.
 */
const label = {
  fontFamily: babasNeueRegular,
  fontSize: 14,
  lineHeight: 21,
  color: themeColors.black,
  textAlign: "center",
  textTransform: "uppercase",
} as const;
/**
 * One line of text makes a button 39 high: 21 for the line, 16 of padding and 2 of border. The
 * disabled button changes colours only, so the card keeps its height when a product can't be
 * added.
 */
const framed = {
  ...label,
  paddingVertical: 8,
  borderWidth: 1,
  borderRadius: 6,
  borderColor: themeColors.textBlack4,
} as const;

/** A card of the wishlist: in its grid, or in a strip that scrolls sideways. */
export const productItemStyles = sheet(
  (totalWidth: number, colors: BrandColors, isHorizontal = false) => ({
    itemContainer: { width: totalWidth, paddingBottom: 20 },
    imageContainer: {
      marginHorizontal: isHorizontal ? 5 : 0,
      backgroundColor: colors.productImageBackground,
    },
    itemImage: { width: "100%", height: totalWidth * AppConstants.PRODUCT_IMAGE_SCALE + 20 },
    itemButtonWishlist: { position: "absolute", top: 0, end: 0 },
    monogramwishlistbutton: {
      position: "absolute",
      bottom: 10,
      width: "90%",
      height: 37,
      alignSelf: "center",
      justifyContent: "center",
      borderWidth: 1,
      borderColor: themeColors.black,
      backgroundColor: themeColors.white,
    },
    mtextcontainer: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
    mtext: { fontSize: 12, color: themeColors.black, textTransform: "uppercase" },
    detailContainer: { gap: 4, paddingHorizontal: 10, paddingVertical: 8 },
    itemCategory: {
      fontFamily: babasNeueRegular,
      fontSize: 12,
      color: themeColors.textBlack,
      textTransform: "uppercase",
    },
    itemName: {
      fontFamily: heebo,
      fontSize: 14,
      lineHeight: 18,
      color: themeColors.textBlack,
    },
    itemAddToBagContainer: { marginHorizontal: 10, borderRadius: 6 },
    itemAddToBag: framed,
    itemDisabledAddToBag: {
      ...framed,
      borderColor: themeColors.fadedgray1,
      color: themeColors.white,
      backgroundColor: themeColors.fadedgray,
    },
    similarBtn: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      marginHorizontal: 10,
      borderRadius: 6,
      backgroundColor: themeColors.black,
    },
    similarTxt: { ...label, color: themeColors.white },
  }),
);
