/*
 * Holds the looks of the buying bar, of the pop-up after adding and of the out-of-stock toast. The
 * bar's styles are fixed when the module loads, while the other two go through `sheet` as
 * functions of the brand's colours or fonts. Differences between platforms are settled once, at
 * load, by `pick`. Shared fragments are spread into the entries, and a key written after a spread
 * wins over the same key within it.
 */
import { Platform, StyleSheet } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { themeStyles } from "../../../theme/themeStyles";

const { interBold, interRegular } = themeFonts;
/**
 * Whatever isn't iOS gets the second value.
 */
const pick = <T>(ios: T, android: T) => (Platform.OS === "ios" ? ios : android);
/**
 * Shared by the buttons and the size picker, so that they line up in the bar; change it here and
 * not in one entry.
 */
const HEIGHT = pick(38, 35);

/**
 * `as const` keeps the literal types. As plain strings, these values wouldn't be accepted as style
 * values.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * `flexGrow: 1` overrides the 0.55 that `flex` would give. Two buttons then share the free width
 * equally, and a lone one fills it; at 0.55 a lone button would take just 55 percent of it.
 */
export const stickyFooterStyles = StyleSheet.create({
  footerContainer: {
    ...row,
    justifyContent: "space-evenly",
    flexWrap: "wrap",
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: themeColors.lightGray2,
    backgroundColor: themeColors.white,
    boxShadow: "0px -2px 10px rgba(0, 0, 0, 0.1)",
  },
  buttonContainer1: { flex: 0.55, flexGrow: 1 },
  buyNowContainer: { marginStart: 6 },
  btnAddToBag: {
    height: HEIGHT,
    justifyContent: "center",
    marginHorizontal: 0,
    paddingHorizontal: 4,
  },
  klvBtnView: { height: HEIGHT, justifyContent: "center" },
  sizePickerContainer: {
    height: HEIGHT,
    minHeight: 0,
    width: 76,
    marginEnd: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 0,
  },
  noSize: { borderWidth: 0 },
  freeSizeContainer: { minWidth: 70, marginEnd: 4, ...centred },
  pickerContainerStyle: { marginBottom: pick(10, 0), ...themeStyles.buttonShadow },
});

/**
 * The picture's height follows from its width: with W at 400 the box is 120 wide and 120 / 0.75 =
 * 160 high. `marginTop: "auto"` pushes the button to the foot of the text column, whatever the
 * length of the name. `start` and `end` swap sides in right-to-left layouts.
 */
export const AddToBagPopUpstyles = sheet((colors: BrandColors) => ({
  popupContainer: {
    width: "90%",
    marginTop: 180,
    borderRadius: 7,
    backgroundColor: themeColors.white,
    ...themeStyles.buttonShadow,
  },
  closeiconContainer: { position: "absolute", top: 0, end: 0, zIndex: 9999 },
  content: {
    flexDirection: "row",
    gap: 14,
    paddingStart: 8,
    paddingEnd: 16,
    paddingVertical: 10,
  },
  image: { width: 0.3 * W, aspectRatio: 0.75, ...centred },
  picture: { width: "100%", height: "100%" },
  textContainer: { flex: 1, gap: 8 },
  productName: {
    width: "85%",
    fontFamily: interBold,
    fontSize: 16,
    lineHeight: 21,
    color: themeColors.black,
  },
  addedTextContainer: { ...row, gap: 4 },
  addedText: { fontFamily: interBold, fontSize: 10, color: themeColors.greenshade },
  button: {
    width: "100%",
    marginTop: "auto",
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: colors.selected,
  },
  buttonText: { fontFamily: interRegular, fontSize: 11, textAlign: "center" },
  buttonContainer: { alignItems: "center", paddingVertical: 6 },
  continueShopping: {
    fontFamily: interBold,
    fontSize: 11,
    color: themeColors.black,
    textAlign: "center",
    textDecorationLine: "underline",
  },
  continueShoping: { fontSize: 13 },
}));

/** In the look of the selected brand, not of the product's. */
export const PDPHlOutOfStockToastStyles = sheet((fonts: BrandFonts, colors: BrandColors) => ({
  ToastContainer: {
    position: "absolute",
    bottom: "8%",
    alignSelf: "center",
    width: "97%",
    paddingStart: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.mainText,
    backgroundColor: themeColors.white,
  },
  container: { flexDirection: "row" },
  contentText: { width: "90%", fontFamily: fonts.pdpFreeDeliveryL2, fontSize: 12 },
  closeContainer: { width: "10%", height: "100%", ...centred },
}));
