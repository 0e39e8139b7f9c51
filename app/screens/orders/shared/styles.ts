/*
 * Builds one style sheet from the theme's fonts and colours, so that order screens take their
 * spacing, surfaces and type from a single place. Full text styles are spread from a shared base,
 * while `centred`, `underlined` and `orange` hold a single property and need combining with one of
 * them. In a React Native style array the later entry wins, so `orange` has to follow a text style
 * to change its colour.
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

/**
 * Size 14 and line height 21 reach `bold`, `grey` and `errorMessage` from here; `small` sets its
 * own 12 and 18.
 */
const text = {
  fontFamily: themeFonts.heebo,
  fontSize: 14,
  lineHeight: 21,
  color: themeColors.textBlack1,
};
/**
 * `inputLabel` overrides only the size of this one, so it keeps line height 21.
 */
const medium = { ...text, fontFamily: themeFonts.heebo_medium };

/** What all order screens are set in. They look alike in every brand. */
export const orderStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: themeColors.screenBgGray },
  fill: { flex: 1 },
  raised: {
    marginBottom: 12,
    backgroundColor: themeColors.white,
    boxShadow: `0px 1px 3px ${themeColors.transparentBlack2}`,
  },
  section: { gap: 10, paddingHorizontal: 20, paddingVertical: 16 },
  ruled: { borderTopWidth: 1, borderTopColor: themeColors.faintGray },
  rule: { height: 1, backgroundColor: themeColors.lightGray2 },
  wayOut: { alignSelf: "center", marginVertical: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  spread: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 10 },

  text,
  medium,
  bold: { ...text, fontFamily: themeFonts.heebo_bold },
  small: { ...text, fontSize: 12, lineHeight: 18, color: themeColors.lightGray5 },
  grey: { ...text, color: themeColors.textGray2 },
  heading: { ...medium, textTransform: "uppercase", color: themeColors.textBlack2 },
  inputLabel: { ...medium, fontSize: 12, textTransform: "uppercase" },
  errorMessage: { ...text, color: themeColors.textError },
  windowText: { ...medium, color: themeColors.exchangeOrange },
  centred: { textAlign: "center" },
  underlined: { textDecorationLine: "underline" },
  orange: { color: themeColors.textOrange },
});
