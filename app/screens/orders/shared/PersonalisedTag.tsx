/*
 * Draws the small orange strip that marks a product as personalised.
 */
import { StyleSheet, Text } from "react-native";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

/** As wide as the picture that it stands under. */
export const PersonalisedTag = () => <Text style={styles.personalizedText}>PERSONALISED</Text>;

/**
 * No width is set: the text stretches to the column around it. `overflow` clips the background to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  personalizedText: {
    paddingVertical: 3,
    borderRadius: 3,
    overflow: "hidden",
    fontFamily: themeFonts.heebo_medium,
    fontSize: 9,
    textAlign: "center",
    color: themeColors.screenBgGray,
    backgroundColor: themeColors.exchangeOrange,
  },
});
