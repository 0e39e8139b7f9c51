/*
 * Draws a ring of fixed size and, for the chosen option, a filled dot centred in it.
 */
import { StyleSheet, View } from "react-native";
import { themeColors } from "../../../theme/palette";

type Props = { isChosen: boolean; color?: string };

/** The ring before one of several choices. Its row is what is pressed. */
export const RadioMark = ({ isChosen, color = themeColors.black }: Props) => (
  <View style={styles.radioCheck}>
    {isChosen && <View style={[styles.selectedRadio, { backgroundColor: color }]} />}
  </View>
);

/**
 * Each radius is half of its width, 11 of 22 and 7 of 14, which makes both shapes round. Change
 * them together.
 */
const styles = StyleSheet.create({
  radioCheck: {
    width: 22,
    height: 22,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 11,
    borderColor: themeColors.black,
  },
  selectedRadio: { width: 14, height: 14, borderRadius: 7 },
});
