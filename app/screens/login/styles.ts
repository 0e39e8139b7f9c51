import { StyleSheet } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

/** The text of a link within others: it moves to the next line as a whole. */
export const unbroken = (text: string) => text.replaceAll(" ", "\u00a0");

/** What the steps of the sign-in share. */
export const styles = StyleSheet.create({
  step: { paddingHorizontal: 38 },
  title: {
    fontFamily: themeFonts.heebo,
    fontSize: 18,
    color: themeColors.gr_gold,
    textAlign: "center",
    textTransform: "uppercase",
  },
  text: {
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    color: themeColors.black,
    textAlign: "center",
  },
  link: { textDecorationLine: "underline", color: themeColors.extraLight },
  button: {
    marginTop: 20,
    paddingVertical: 14,
    borderRadius: 5,
    backgroundColor: themeColors.black,
    overflow: "hidden",
  },
  buttonText: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 12,
    color: themeColors.gr_gold,
    textTransform: "uppercase",
  },
});
