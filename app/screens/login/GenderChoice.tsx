/*
 * Draws the entries of genderList as a row of radio buttons. The choice is held by the parent: a
 * press reports the id, and the mark moves once the new value comes back.
 */
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../components/Touch";
import { genderList } from "../../config/selectionLists";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

type Props = {
  /** An id of `genderList`; 0 when unknown. */
  value: number;
  /**
   * Also called when the chosen entry is pressed again.
   */
  onChange: (id: number) => void;
};

/**
 * A value that matches no entry leaves each ring empty.
 */
export const GenderChoice = ({ value, onChange }: Props) => (
  <View role="radiogroup" aria-label="Select Your Gender" style={styles.row}>
    {genderList.map(({ id, name }) => (
      <Touch
        key={id}
        role="radio"
        aria-checked={id === value}
        label={name}
        onPress={() => onChange(id)}
        style={styles.choice}
      >
        <View style={[styles.ring, id === value && styles.ringChosen]}>
          {id === value && <View style={styles.dot} />}
        </View>
        <Text style={styles.text}>{name}</Text>
      </Touch>
    ))}
  </View>
);

/**
 * The ring is 18 wide with a border of 1.5, which leaves 15 inside, so the centred dot of 9 has 3
 * free on either side. Change these sizes together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 20 },
  choice: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  ring: {
    width: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderColor: themeColors.textGray2,
    borderRadius: 9,
  },
  ringChosen: { borderColor: themeColors.textOrange },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: themeColors.textOrange },
  text: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack1 },
});
