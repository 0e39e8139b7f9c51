/*
 * Holds the look that the shopper's pages share: panels, rows, headings and kinds of text. Several
 * components draw with the same entry, so a change reaches further than one place: `buttons`, for
 * instance, wraps both the login prompt for guests and the footer of a list that failed to load.
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

/**
 * Weight is chosen by font family here; none of the styles below sets `fontWeight`.
 */
const { heebo, heebo_medium, heebo_bold } = themeFonts;

/**
 * A plain object and not a StyleSheet entry, so that it can be spread into other styles, as
 * `panel` does.
 */
export const raised = {
  backgroundColor: themeColors.white,
  boxShadow: "0px 1px 4px rgba(0, 0, 0, 0.1)",
} as const;

/** What the shopper's own pages have in common. */
export const pageStyles = StyleSheet.create({
  content: { paddingBottom: 32 },
  panel: { ...raised, gap: 12, padding: 16 },
  buttons: { gap: 12, padding: 16, paddingTop: 24 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  apart: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  grow: { flex: 1 },
  heading: {
    fontFamily: heebo_medium,
    fontSize: 14,
    color: themeColors.textBlack,
    textTransform: "uppercase",
  },
  label: {
    fontFamily: heebo,
    fontSize: 12,
    lineHeight: 20,
    color: themeColors.textBlack1,
    textTransform: "uppercase",
  },
  text: { fontFamily: heebo, fontSize: 14, lineHeight: 20, color: themeColors.textBlack },
  strong: { fontFamily: heebo_bold, fontSize: 14, lineHeight: 20, color: themeColors.textBlack },
  hint: { fontFamily: heebo, fontSize: 12, lineHeight: 18, color: themeColors.textGray2 },
  link: {
    fontFamily: heebo_medium,
    fontSize: 13,
    lineHeight: 20,
    color: themeColors.textOrange,
    textDecorationLine: "underline",
    textTransform: "uppercase",
  },
  /** Stands in place of a list. */
  nothing: {
    padding: 32,
    fontFamily: heebo,
    fontSize: 14,
    color: themeColors.textGray2,
    textAlign: "center",
  },
});
