/*
 * Holds the styles of the order summary, its price list and the loyalty notice, built from the
 * bag's shared pieces such as row, ends and text. Unlike the e-mail styles, they are made once,
 * when the module loads.
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { ends, LINE, row, text } from "../commonStyles";

const { heebo, heebo_medium, heebo_bold } = themeFonts;
const WHITE = { backgroundColor: themeColors.white };

export const orderSummaryStyles = StyleSheet.create({
  container: { marginTop: 40, marginBottom: 8 },
  titleContainer: { ...row, marginStart: 5, marginBottom: 4 },
  titleText: { ...text(16, heebo_bold), marginStart: 5, textTransform: "uppercase" },
  dividerstyles: { marginTop: 5 },
});

/**
 * largeTax and finalCartText carry nothing but a size and are laid over tax and totalText in a
 * style array. The later entry wins, so 14 and 18 replace the 12; put first in the array, they
 * would have no effect.
 */
export const orderSummaryPriceSection = StyleSheet.create({
  paySection: { ...WHITE, paddingVertical: 20 },
  indivdualPaySection: { ...ends, marginBottom: 10, paddingHorizontal: 20 },
  subTitle: text(12, heebo, themeColors.textBlack1),
  subTitleRight: text(12, heebo, themeColors.textGray2),
  freeText: text(12, heebo_medium),
  line: { ...LINE, marginBottom: 12 },
  paymentContainer: { ...ends, paddingHorizontal: 20 },
  payable: text(12, heebo_bold),
  tax: text(12, heebo, themeColors.textGray2),
  largeTax: { fontSize: 14 },
  totalText: { ...text(12, heebo_bold), textAlign: "center" },
  finalCartText: { fontSize: 18 },
});

/**
 * The panel is placed absolutely within mainContainer, 70 above its bottom edge, so opening it
 * covers what lies there and moves nothing. pointsBold and tncBold set only the font, because
 * nested text takes its size and colour from the text around it.
 */
export const ProductLoyaltyStyles = StyleSheet.create({
  mainContainer: { ...WHITE, paddingVertical: 10, paddingHorizontal: 20 },
  subContainer: ends,
  cartLoyCont: { width: "90%" },
  LoyaltyTxt: { flex: 1, ...text(14, heebo, themeColors.textBlack1), paddingStart: 10 },
  totalCartLoyalty: text(12, heebo_medium),
  overAllLytCon: {
    position: "absolute",
    bottom: 70,
    start: 20,
    end: 20,
    paddingVertical: 15,
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: themeColors.blueshade1,
  },
  commonTxt: { ...text(12, heebo, themeColors.white), lineHeight: 17 },
  brandPointCont: { marginVertical: 10 },
  brandPointSingleCont: row,
  bullet: { marginEnd: 5 },
  pointsBold: { fontFamily: heebo_bold },
  tncBold: { fontFamily: heebo_bold },
});
