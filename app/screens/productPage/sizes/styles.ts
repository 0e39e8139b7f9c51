/*
 * Holds the styles for the size selector, the link to the size chart, the size service's modal and
 * the selector's own modal. Those made with sheet are functions to be called while rendering, and
 * of them only the selector's takes the brand's colors. The last is a plain object that is read
 * directly.
 */
import { Platform, StyleSheet } from "react-native";
import type { BrandColors } from "../../../theme/brands";
import { themeFonts } from "../../../theme/fonts";
import { H } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * Spread first where it is used, so that a style can add to it or override it.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;

/**
 * The selected exchange size has a border of 2 and padding of 7, against 1 and 8, so both add up
 * to 9 and a size doesn't shift when chosen. Likewise primeAiAwaited is 56 high, the least that
 * primeAiMain takes with a button of 36 and padding of 10 above and below; change these together.
 */
export const pdpSizeSelectorStyles = sheet((colors: BrandColors) => ({
  container: { gap: 8, backgroundColor: themeColors.white },

  primeAiMain: {
    ...row,
    gap: 10,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.primeAiWidgetColor,
  },
  primeAiAwaited: { height: 56, borderRadius: 8 },
  imageStyle: { width: 35, height: 35 },
  primeAiView: {
    flex: 1,
    fontFamily: themeFonts.opensans_bold,
    fontSize: 12,
    lineHeight: 17,
    color: themeColors.black,
  },
  btnViewStyle: { minWidth: 100, alignItems: "flex-end" },
  buttonStyle: {
    minHeight: 36,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: 3,
    backgroundColor: colors.primeAiButtonColor,
  },
  primeCheckView: { alignItems: "flex-start" },
  primeCheckText: {
    fontFamily: themeFonts.openSansRegular,
    fontSize: 10,
    lineHeight: 15,
    color: themeColors.blue1,
  },

  selectedSizeContainer: { ...row, justifyContent: "space-between", gap: 10 },
  sizeTextContainer: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap" },
  /** With a note below the size. */
  sizeTextContainerKLV: { flexShrink: 1 },
  lastPiecesContainer: row,
  lastPiecesIcon: { width: 30, alignItems: "center" },
  sizeErrorMsg: {
    width: "80%",
    fontFamily: themeFonts.interRegular,
    fontSize: 14,
    color: themeColors.red,
  },

  sizeContainer: { flexDirection: "row", flexWrap: "wrap", rowGap: 10, paddingVertical: 4 },
  itemView: { ...row, justifyContent: "center", minWidth: 50, minHeight: 45, marginEnd: 10 },
  itemText: { textAlign: "center" },
  itemIcon: { width: 30, alignItems: "center" },
  exchangeSizeListContainer: {
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.gray1,
  },
  exchangeSizeListContainerSelected: {
    padding: 7,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: themeColors.dv_old_gold,
  },

  buttonsContainer: { flexDirection: "row" },
  buttonTouch: row,
  sizeIcon: { marginEnd: 10 },
  priceContainer: { marginTop: 5 },
}));

export const PDPScreenStyles = sheet(() => ({
  sizeChartLinks: {
    maxWidth: "85%",
    textDecorationLine: "underline",
    textDecorationStyle: "solid",
  },
}));

/**
 * The modal's content takes a fixed 80% of the height. The loading layer covers the page from 70
 * downwards, where top must follow the spread to override its 0, and it lets touches through to
 * the web view.
 */
export const findMySizeModalStyle = sheet(() => ({
  paddingStyle: { height: 0.8 * H, paddingTop: 0 },
  container: { ...StyleSheet.absoluteFill, top: 70, alignItems: "center", pointerEvents: "none" },
  activityIndicator: { height: 80 },
  // Android can crash over a web view that is quite opaque.
  containerOpacity: { opacity: 0.99 },
}));

/**
 * Kept outside a sheet since it needs no brand color; the static styles are spread beside a
 * function, which StyleSheet.create isn't meant to hold.
 */
export const sizeSelectorModalStyle = {
  ...StyleSheet.create({
    customeModalContent: {
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: themeColors.white,
    },
    closeContainer: { alignItems: "flex-end" },
    buttonContainer: { paddingVertical: 10 },
    btnBuyNow: {
      width: "90%",
      height: Platform.OS === "ios" ? 48 : 45,
      alignSelf: "center",
      justifyContent: "center",
      borderRadius: 5,
    },
    nqBtnBgColor: { backgroundColor: themeColors.nq_dark_blue },
    btnTxt: { fontSize: 14 },
  }),
  // This only dims the button to half; the press itself has to be disabled separately.
  buttonDisable: (isChosen: boolean) => ({ opacity: isChosen ? 1 : 0.5 }),
};
