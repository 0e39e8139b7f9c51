/*
 * Holds the styles of the bag screen, its empty state and the top picks rail. Shared pieces such
 * as buttons, titles and lines are spread in first and then adjusted, so a property written after
 * a spread wins. The first two groups are built by a function given to `sheet` and are called to
 * get the styles, as EmptyCart does; the last is a plain style sheet made when the module loads.
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { BUTTON, BUTTON_TEXT, ends, LINE, row, TITLE, text } from "./commonStyles";

const { heebo_medium, heebo_bold, interRegular } = themeFonts;

/**
 * The header title is positioned absolutely from edge to edge, which centres it on the whole
 * header and not on the space beside the back icon. In the footer the total keeps its width while
 * the 180 wide button may shrink. The "33" put after the gradient colour is a hex alpha of 51 out
 * of 255, about 20%, so that colour has to be in six-digit hex form.
 */
export const cartStyles = sheet(() => ({
  container: { flex: 1, backgroundColor: themeColors.screenBgGray },
  scrollcontainer: { padding: 2 },

  header: {
    ...row,
    height: 40,
    borderBottomWidth: 0.5,
    borderBottomColor: themeColors.darkBlue1,
    backgroundColor: themeColors.white,
    boxShadow: "0px 1px 1.41px rgba(0, 0, 0, 0.1)",
    zIndex: 1, // the content would cover its shadow
  },
  headerTitle: {
    ...text(18, heebo_medium),
    position: "absolute",
    start: 0,
    end: 0,
    textAlign: "center",
  },
  backIcon: { width: 50, height: 50, marginStart: 9 },

  productTotal: {
    ...ends,
    gap: 8,
    height: 80,
    borderTopWidth: 1,
    borderColor: themeColors.transparentBlack2,
    backgroundColor: themeColors.white,
    boxShadow: "0px -2px 5px rgba(0, 0, 0, 0.2)",
  },
  totalText: { ...text(14), flexShrink: 0, marginStart: 16 },
  footerTotal: text(16, heebo_bold),
  touchCheckout: { ...BUTTON, width: 180, flexShrink: 1, marginEnd: 20 },
  txtCheckout: { ...BUTTON_TEXT, textAlign: "center", textTransform: "uppercase" },

  deliveryTitleGradient: { ...row, justifyContent: "center", marginTop: 20, paddingVertical: 5 },
  deliveryTitle: { ...text(12, heebo_medium), marginStart: 8, textTransform: "uppercase" },
  stockContainer: { marginTop: 20, backgroundColor: themeColors.white },
  backInStock: { ...text(14, heebo_medium), marginTop: 17, marginStart: 15 },
  wishContainerMain: {
    ...row,
    height: 55,
    marginTop: 30,
    backgroundColor: `${themeColors.cartDeliveryTitleGradient[0]}33`,
  },
  actionBtnIcon: {
    width: 40,
    height: 40,
    marginStart: 7,
    alignItems: "center",
    justifyContent: "center",
  },
  wishlist: text(14, heebo_bold),
  line: LINE,
  line2: { ...LINE, marginTop: 10 },

  shippingIconsContainer: {
    flexDirection: "row",
    justifyContent: "space-around",
    padding: 12,
    backgroundColor: themeColors.white,
  },
  iconCtn: { flex: 1, alignItems: "center" },
  iconTxt: { ...text(11), width: "80%", marginTop: 8, textAlign: "center", opacity: 0.9 },
}));

/**
 * Margins in percent are taken from the parent's width, even at the top: 8% of 400 is 32. A brand
 * cell takes 120 plus 24 on both sides, 168 in all, so two columns need 336.
 */
export const emptyCartStyles = sheet(() => ({
  rootContainer: { flex: 1, backgroundColor: themeColors.white },
  container: {
    alignItems: "center",
    paddingVertical: 40,
    backgroundColor: themeColors.screenBgGray,
  },
  TopMargin: { marginTop: "8%" },
  mainWordStyle: text(20, heebo_medium),
  subWordStyle: { ...text(14, interRegular), marginTop: "2%" },
  wishlist: { ...BUTTON, width: 250, marginTop: 10 },
  wishlistText: { ...BUTTON_TEXT, textTransform: "uppercase" },
  continueShopStyle: {
    ...text(14, heebo_medium, themeColors.textOrange),
    textTransform: "uppercase",
    textDecorationLine: "underline",
  },
  marginTopStyle: { marginTop: "4%" },
  shopByBrand: { ...TITLE, marginTop: 40 },
  brandItem: { width: 120, height: 80, margin: 24, borderRadius: 15 },
  logoContainer: { marginBottom: 40 },
}));

/**
 * Used without a call, unlike the two above, and its colours are read just once.
 */
export const topPicksForYouStyles = StyleSheet.create({
  container: { paddingTop: 40, paddingBottom: 10, backgroundColor: themeColors.white },
  topPicks: { ...TITLE, paddingBottom: 20 },
});
