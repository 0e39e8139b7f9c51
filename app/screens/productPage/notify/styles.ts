/*
 * Holds the styles of the notify form, of the size list and of the shared text button. The first
 * two come from functions given to `sheet`; the form passes its errors so that label colours
 * follow them, while the button's style is a constant. The button's text carries the background
 * itself, and hides its overflow so that the rounded corners clip it.
 */
import { Platform, StyleSheet } from "react-native";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const { babasNeueRegular, heebo, heebo_medium, interMedium } = themeFonts;
/**
 * Decides the gap after the country code: 10 on iOS and 0 elsewhere.
 */
const isIos = Platform.OS === "ios";

/**
 * One frame for the email input and for the row that holds the mobile input. The mobile input sets
 * its own border width to 0, so that the row does not show a second frame inside the first.
 */
const field = { borderWidth: 1, borderRadius: 5, borderColor: themeColors.black } as const;
/**
 * An empty error gives the grey label, any other text the red one. The const assertion keeps
 * "uppercase" a literal, as a text style demands; a plain string would not fit the type.
 */
const label = (error: string) =>
  ({
    fontFamily: heebo,
    fontSize: 11,
    color: error ? themeColors.textRed : themeColors.textGray2,
    textTransform: "uppercase",
  }) as const;

/** The labels turn red with what is wrong in their fields. */
export const notifySizeModalStyles = sheet((mobileError: string, emailError: string) => ({
  contentContainer: { gap: 8, paddingHorizontal: 20, paddingBottom: 20 },
  textStyle: {
    fontFamily: babasNeueRegular,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.black,
  },
  inputLabeEmail: label(emailError),
  inputLabelMobile: label(mobileError),
  number: { marginTop: 20 },
  inputLabelError: {
    fontFamily: babasNeueRegular,
    fontSize: 14,
    color: themeColors.textRed,
    textTransform: "uppercase",
  },
  textInputEmailConatiner: { ...field, fontFamily: interMedium },
  textInputMobileContainer: { ...field, flexDirection: "row", alignItems: "center" },
  textInputText: {
    paddingStart: 12,
    paddingEnd: isIos ? 10 : 0,
    fontFamily: interMedium,
    fontSize: 14,
    color: themeColors.black,
  },
  textInputMovile: {
    flex: 1,
    borderWidth: 0,
    fontFamily: interMedium,
    fontSize: 14,
    backgroundColor: themeColors.transparent,
  },
  button: { marginTop: 12 },
}));

/**
 * The inactive styles are laid over the ordinary ones, so they name just what differs: a sold-out
 * size loses its border and turns grey with white text.
 */
export const addToBagSizeModalStyles = sheet(() => ({
  titleStyle: { fontFamily: heebo, fontSize: 18, color: themeColors.black },
  sizeContainer: { gap: 10, paddingHorizontal: 20, paddingBottom: 10 },
  itemView: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minWidth: 60,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: themeColors.black,
    backgroundColor: themeColors.white,
  },
  itemViewInactive: { borderWidth: 0, backgroundColor: themeColors.textGray1 },
  itemText: { fontFamily: heebo_medium, fontSize: 14, color: themeColors.textBlack2 },
  itemTextInactive: { color: themeColors.white },
}));

/** Of the black text button that sheets share. */
export const primaryButtonView = StyleSheet.create({
  textStyle: {
    paddingVertical: 14,
    paddingHorizontal: 10,
    borderRadius: 5,
    fontFamily: themeFonts.oswaldMedium,
    fontSize: 14,
    color: themeColors.gr_gold,
    textAlign: "center",
    textTransform: "uppercase",
    backgroundColor: themeColors.black,
    overflow: "hidden",
  },
});
