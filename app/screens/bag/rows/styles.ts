/*
 * Holds the looks of the bag's rows, in four sheets that share the small pieces defined first. The
 * two made with `sheet` are called by the components that use them; the other two are plain
 * objects, built once when the module loads. `PriceLine` is handed a whole sheet, so the three
 * that serve it need `sellingPrice`, `costPrice` and `discountPrice` under just these names. Where
 * a piece is spread, the keys written after it win.
 */
import { StyleSheet, type TextStyle } from "react-native";
import { PLATFORM } from "../../../platform/device";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { BUTTON, BUTTON_TEXT, LINE, PICTURE, row, text } from "../commonStyles";

const { heebo, heebo_medium, heebo_bold, oswaldMedium } = themeFonts;

/** A former price. A lighter grey could hardly be read. */
const old = (size: number): TextStyle => ({
  ...text(size, heebo, themeColors.textGray2),
  textDecorationLine: "line-through",
});

/**
 * Shared by titles and descriptions in both lists, so a change here shows in each.
 */
const dark = text(12, heebo, themeColors.textBlack1);
/**
 * Takes the regular font unless told otherwise: `green(9)` is regular, `green(12, heebo_bold)` is
 * bold.
 */
const green = (size: number, font = heebo) => text(size, font, themeColors.brightgreen2);
/**
 * One start margin for titles and prices, which keeps them in line below each other.
 */
const START = 12;
/**
 * `as const` keeps the values literal; widened to plain strings, they would no longer fit the
 * style types.
 */
const box = { height: 30, ...row } as const;
/**
 * Kept apart from `box` because the free size has the measures of a picker but no border.
 */
const frame = { borderWidth: 1, borderRadius: 4, borderColor: themeColors.lightGray2 };
/**
 * Ten narrower on iOS. Both the size picker and the free size use it, so they take up the same
 * room.
 */
const SIZE = { ...box, width: PLATFORM === "ios" ? 110 : 120, marginStart: 10 };
/** Over the corner of a row. */
const CORNER = { position: "absolute", top: -8, end: 10 } as const;

/**
 * `Picker` finds `sizeContainer` and `qtyContainer` by name, so a new name has to be given there
 * too. Each price brings its own start margin: the paid price therefore begins at 12 when no old
 * price stands before it, and keeps a gap of 12 when one does. The `CORNER` of the actions is
 * absolute, so they take no room from the row. With W at 390 the button under a row is 350 wide.
 */
export const bagProductStyles = sheet(() => ({
  container: { backgroundColor: themeColors.white },
  rowViewContainer: { flexDirection: "row", marginTop: 15 },
  productImage: { ...PICTURE, marginStart: 13 },
  productImageCartDelete: PICTURE,
  label: {
    position: "absolute",
    start: 13,
    minWidth: 65,
    height: 18,
    paddingHorizontal: 4,
    alignItems: "center",
    justifyContent: "center",
  },
  labelText: { ...text(9, heebo_medium, themeColors.white), textTransform: "uppercase" },

  title: { ...dark, marginStart: START, textTransform: "uppercase" },
  productDescription: { ...dark, marginStart: START },
  name: { width: "70%", marginTop: 10 },
  priceContainer: { ...row, flexWrap: "wrap", marginTop: 8 },
  sellingPrice: { ...old(12), marginStart: START },
  costPrice: { ...text(12, heebo_bold), marginStart: START },
  discountPrice: { ...text(14, heebo, themeColors.lightred), marginStart: START },
  introtagContainer: { ...row, marginStart: START },
  colorgreen: green(12, heebo_bold),
  introTextBorder: {
    marginStart: 6,
    padding: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.brightgreen2,
  },
  introOfferText: green(9),
  couponApplied: {
    ...text(12, heebo_medium, themeColors.darkgreen3),
    marginTop: 6,
    marginStart: 10,
  },

  lpPicker: { ...row, flexWrap: "wrap", rowGap: 6, marginTop: 9, paddingEnd: 40 },
  sizeContainer: { ...SIZE, ...frame },
  freesizeContainer: SIZE,
  qtyContainer: { ...box, ...frame, width: 80, marginStart: 10 },
  sizeTitle: { ...text(12, heebo, themeColors.textGray2), marginStart: 5 },
  sizeSelectedTitle: text(12, heebo_bold),
  freeSize: { ...text(12, heebo_bold), textTransform: "uppercase" },
  pickerContainerStyle: { marginStart: -5, boxShadow: "0px 2px 4px rgba(0, 0, 0, 0.25)" },
  dropDownText: {
    ...text(14, oswaldMedium),
    lineHeight: 21,
    paddingVertical: 20,
    paddingStart: 10,
  },
  sizeLeftContainer: { ...row, marginStart: 10, marginEnd: 6 },
  sizeLeft: text(12, heebo, themeColors.textFailed),

  mcartviewcontainer: { marginHorizontal: 10, marginVertical: 15 },
  mtext: { ...text(12), textTransform: "uppercase", textDecorationLine: "underline" },
  customizedcontainer: { marginStart: 10 },

  subContainer: CORNER,
  rowContainer: { ...row, marginTop: 16, marginStart: 13 },
  shippingText: { ...text(12), flex: 1, marginStart: 5 },
  bagTouch: { ...BUTTON, width: W - 40, marginTop: 16 },
  bagText: BUTTON_TEXT,
  line: { ...LINE, marginTop: 11, marginHorizontal: 13 },
}));

/**
 * Has the price names of the sheet above with other colours. `transparent` fills the picture it
 * lies in and, being half opaque, greys it without hiding it. `stock` is fixed to the bottom of
 * the column of texts and adds nothing to its height, so it is the picture that has to make the
 * row tall enough for brand, prices and this box of 54.
 */
export const unavailableItemsStyles = sheet(() => ({
  container: { backgroundColor: themeColors.screenBgGray },
  subContainer: { ...row, justifyContent: "space-between", marginTop: 28 },
  headText: { ...text(14, heebo_medium), marginStart: 15 },
  rowItemView: { flexDirection: "row", marginTop: 15 },
  rowImageView: { ...PICTURE, marginStart: 13 },
  transparent: { flex: 1, opacity: 0.5, backgroundColor: themeColors.grey },
  title: { ...dark, marginStart: START, textTransform: "uppercase" },
  rowDetailView: { ...row, flexWrap: "wrap", marginTop: 8 },
  sellingPrice: { ...old(12), marginStart: START },
  costPrice: { ...text(12, heebo_bold, themeColors.textBlack1), marginStart: START },
  discountPrice: { ...text(12, heebo, themeColors.textOFF), marginStart: START },
  stock: {
    position: "absolute",
    bottom: 0,
    width: 220,
    height: 54,
    justifyContent: "center",
    marginStart: 10,
    paddingStart: 15,
    borderRadius: 10,
    backgroundColor: themeColors.white,
  },
  rowStockText: text(12),
  rowNotifyText: {
    ...text(12, heebo, themeColors.failed),
    textDecorationLine: "underline",
  },
  wishContainer: CORNER,
  line: { ...LINE, marginTop: 11 },
}));

/**
 * `past` and `current` give neither size nor colour. They style text nested in `detail1`, from
 * which React Native hands down the 11 and the black; used elsewhere, they would look different.
 */
export const priceDropStyles = StyleSheet.create({
  messageNewContainer: {
    marginTop: 20,
    marginHorizontal: 10,
    padding: 3,
    borderRadius: 5,
    backgroundColor: themeColors.white,
  },
  flexRow: { ...row, paddingTop: "3%", paddingStart: "2%" },
  labelStyle: { ...text(12, heebo, themeColors.brightgreen), marginStart: "2%" },
  colorStyle: { color: themeColors.brightgreen },
  style2: { marginStart: "2%" },
  detail1: text(11, heebo, themeColors.textBlack1),
  brandName: text(11, heebo_medium),
  style3: { flexDirection: "row", marginStart: 8, padding: 10 },
  style4: { flex: 1, marginStart: 10, marginEnd: 20 },
  past: { fontFamily: heebo, textDecorationLine: "line-through" },
  current: { fontFamily: heebo_bold },
});

/**
 * Here the old price carries the gap, as an end margin. When it isn't shown the gap goes with it,
 * and the paid price stays centred.
 */
export const quickViewModalstyles = StyleSheet.create({
  Modal: { alignItems: "center", paddingStart: 8, paddingBottom: 30 },
  closeContainer: { alignItems: "flex-end", paddingVertical: 8, paddingHorizontal: 10 },
  productImage: { marginEnd: 8, marginBottom: 20 },
  title: {
    ...text(14, heebo, themeColors.textBlack1),
    marginBottom: 5,
    textTransform: "uppercase",
  },
  productDescription: { ...text(18), marginVertical: 8, textAlign: "center" },
  priceeContainer: { ...row, marginBottom: 16 },
  sellingPrice: { ...old(18), marginEnd: 10 },
  costPrice: text(18, heebo_bold),
  discountPrice: { ...text(20, heebo_bold, themeColors.discountRed), marginStart: 5 },
  btn: { borderWidth: 1, borderRadius: 8, borderColor: themeColors.viewProductBorder },
  txt: { ...text(14), paddingVertical: 8, paddingHorizontal: 16 },
});
