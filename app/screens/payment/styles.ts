/*
 * Builds the one style sheet that the payment screens share, from the layout and text helpers of
 * the bag and the colours and fonts of the theme. Where a helper is spread, it comes first, so the
 * keys written after it win.
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { ends, row, text } from "../bag/commonStyles";

/**
 * The weight of a text is chosen through its font family, passed as the second argument of text.
 * Entries that pass no third argument leave the colour to that helper.
 */
const { heebo, heebo_medium, heebo_bold } = themeFonts;

/** Paying looks the same in every brand. What its screens and sections share. */
export const paymentStyles = StyleSheet.create({
  row: { ...row, gap: 10 },
  ends: { ...ends, gap: 10 },
  grow: { flex: 1 },
  dim: { opacity: 0.5 },
  block: { gap: 12, padding: 16, backgroundColor: themeColors.white },
  rule: { borderTopWidth: 1, borderColor: themeColors.faintGray },
  heading: { ...text(15, heebo_bold), textTransform: "uppercase" },
  caption: {
    ...text(12, heebo_medium, themeColors.blackgrey),
    letterSpacing: 0.5,
    textTransform: "uppercase",
  },
  title: text(14, heebo_medium, themeColors.textBlackOpacity87),
  strong: text(14, heebo_bold),
  body: { ...text(14, heebo, themeColors.textBlack2), lineHeight: 20 },
  note: { ...text(12, heebo, themeColors.blackgrey), lineHeight: 17 },
  good: text(12, heebo_medium, themeColors.est_color),
  error: text(12, heebo, themeColors.red),
  link: text(13, heebo_medium, themeColors.textOrange),
  badge: {
    ...text(11, heebo_medium, themeColors.textOrange),
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: themeColors.commonCartWish,
    textTransform: "uppercase",
  },
  button: { minHeight: 44, justifyContent: "center", paddingHorizontal: 20, borderRadius: 4 },
  logo: { width: 48, height: 31 },
});
