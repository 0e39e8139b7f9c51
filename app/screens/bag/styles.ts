import { StyleSheet } from "react-native";
import { AppConstants } from "../../config/appConstants";
import { themeFonts } from "../../theme/fonts";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";

const { heebo, heebo_medium, heebo_bold } = themeFonts;
const PICTURE = { width: 100, height: 100 * AppConstants.PRODUCT_IMAGE_SCALE };

/** What the sections of the bag have in common. They look the same in every brand. */
export const bagStyles = StyleSheet.create({
  white: { backgroundColor: themeColors.white },
  row: { flexDirection: "row", alignItems: "center" },
  apart: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  /** While what it shows may still change. */
  pending: { opacity: 0.4 },
  line: { height: 1, alignSelf: "stretch", backgroundColor: themeColors.transparentBlack2 },

  picture: { ...PICTURE, borderRadius: 3, backgroundColor: themeColors.placeholder },
  text: { fontFamily: heebo, fontSize: 12, lineHeight: 17, color: themeColors.textBlack1 },
  strong: { fontFamily: heebo_bold, fontSize: 12, color: themeColors.textBlack },
  brand: {
    fontFamily: heebo_medium,
    fontSize: 12,
    lineHeight: 17,
    color: themeColors.textBlack1,
    textTransform: "uppercase",
  },
  heading: { fontFamily: heebo_medium, fontSize: 14, color: themeColors.black },
  railTitle: {
    paddingBottom: 20,
    fontFamily: heebo_medium,
    fontSize: 21,
    textAlign: "center",
    textTransform: "uppercase",
    color: themeColors.black,
  },
  wideButton: {
    width: W - 40,
    height: 40,
    marginTop: 16,
    alignSelf: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: themeColors.black,
  },
  wideButtonText: { fontFamily: heebo_medium, fontSize: 14, color: themeColors.white },
});
