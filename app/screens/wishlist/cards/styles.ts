/*
 * Computes the styles of a wishlist card from its width, the brand's colours and whether it stands
 * in a sideways strip. The picture's height follows from the width, and the monogram button is
 * placed from that height. In a strip the picture has side margins of 5, and the remove button
 * moves in by the same 5 to stay at the picture's edge. Styles such as unready, faded and light
 * hold only what differs, so they must come after the base style in a style array.
 */
import { AppConstants } from "../../../config/appConstants";
import type { BrandColors } from "../../../theme/brands";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const { babasNeueRegular, heebo } = themeFonts;
/**
 * Used for both the button's height and its top, which must change together.
 */
const MONOGRAM_BUTTON = 37;

/** A card of the wishlist: in its grid, or in a strip that scrolls sideways. */
export const productItemStyles = sheet(
  (totalWidth: number, colors: BrandColors, isHorizontal: boolean = false) => {
    // The monogram button ends 10 above the picture's lower edge: a height of 300 gives a top of
    // 300 - 37 - 10 = 253 and a lower edge at 290.
    const height = totalWidth * AppConstants.PRODUCT_IMAGE_SCALE + 20;
    return {
      itemContainer: { width: totalWidth, paddingBottom: 20 },
      face: { flexGrow: 1 },
      itemImage: {
        height,
        marginHorizontal: isHorizontal ? 5 : 0.5,
        backgroundColor: colors.productImageBackground,
      },
      itemButtonWishlist: { position: "absolute", top: 0, end: isHorizontal ? 5 : 0 },
      monogramwishlistbutton: {
        position: "absolute",
        top: height - MONOGRAM_BUTTON - 10,
        start: 12,
        end: 12,
        height: MONOGRAM_BUTTON,
        justifyContent: "center",
        borderWidth: 1,
        borderColor: themeColors.black,
        backgroundColor: themeColors.white,
      },
      mtext: { fontFamily: heebo, fontSize: 12, color: themeColors.black, textAlign: "center" },
      detailContainer: { gap: 4, paddingHorizontal: 10, paddingVertical: 8 },
      itemCategory: {
        fontFamily: babasNeueRegular,
        fontSize: 12,
        color: themeColors.textBlack,
        textTransform: "uppercase",
      },
      itemName: { fontFamily: heebo, fontSize: 14, lineHeight: 18, color: themeColors.textBlack },
      button: {
        minHeight: 40,
        alignItems: "center",
        justifyContent: "center",
        marginHorizontal: 10,
        borderWidth: 1,
        borderRadius: 6,
        borderColor: themeColors.textBlack4,
      },
      unready: { borderColor: themeColors.fadedgray1, backgroundColor: themeColors.fadedgray },
      similarBtn: { flexDirection: "row", gap: 8, backgroundColor: themeColors.black },
      faded: { opacity: 0.35 },
      /** In react-native-web 0.21 a press on a disabled button reaches the link beneath it. */
      leaving: { opacity: 0.35, pointerEvents: "none" },
      label: { fontFamily: babasNeueRegular, fontSize: 15, color: themeColors.black },
      light: { color: themeColors.white },
    };
  },
);
