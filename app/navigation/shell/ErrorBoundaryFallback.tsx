/*
 * Draws a centred page with a picture, a heading, a text from `UIStrings` and one button whose
 * press runs `resetError`. The component keeps no state and reads neither store nor navigation
 * itself, since it may have to stand in for the navigator too. The error boundary that renders it
 * owns the failed flag and passes in the handler that clears it.
 */
import { StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../components/buttons/ButtonHighlight";
import { SadBag } from "../../components/loading/ErrScreen";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

/** Shown in place of a screen that failed. `resetError` leads home. */
export const ErrorBoundaryFallback = ({ resetError }: { resetError?: () => void }) => (
  <View style={styles.page}>
    <SadBag />
    <Text role="heading" style={styles.title}>
      UH-OH
    </Text>
    <Text style={styles.text}>{` ${UIStrings.ERR_FALLBACK}`}</Text>
    <ButtonHighlight
      label=" Back to Homepage "
      style={styles.button}
      textStyle={styles.label}
      underlayColor={themeColors.textBlack3}
      onPress={resetError}
    />
  </View>
);

/**
 * `flex: 1` lets the page take the whole area of what it replaces, and `gap` spaces its four
 * children, so none needs a margin of its own.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 20,
    backgroundColor: themeColors.white,
  },
  title: { fontFamily: themeFonts.heebo_bold, fontSize: 22, color: themeColors.textBlack },
  text: {
    width: "80%",
    textAlign: "center",
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    lineHeight: 21,
    color: themeColors.textBlack3,
  },
  button: {
    width: "60%",
    height: 40,
    justifyContent: "center",
    borderRadius: 5,
    backgroundColor: themeColors.black,
  },
  label: { fontFamily: themeFonts.heebo_medium, fontSize: 14, color: themeColors.white },
});
