/*
 * Draws a row of radio options and reports the id of the pressed one, while keeping no selection
 * itself: the caller passes the chosen ids in and has to pass new ones after `onChange`, or the
 * marks stay as they were. `GenderChoice` is this row bound to `genderList`, with its single value
 * wrapped in an array.
 */
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { RadioMark } from "../../../components/inputs/RadioMark";
import { genderList } from "../../../config/selectionLists";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

type Props = {
  /** An id of `genderList`; 0 when unknown. */
  value: number;
  onChange: (id: number) => void;
};

export const GenderChoice = ({ value, onChange }: Props) => (
  <RadioRow label="Select Your Gender" choices={genderList} chosen={[value]} onChange={onChange} />
);

type RowProps<Id> = {
  label: string;
  choices: readonly { id: Id; name: string }[];
  chosen: readonly Id[];
  onChange: (id: Id) => void;
};

/**
 * An id in `chosen` that no choice has marks nothing: a `value` of 0 leaves all rings gray as long
 * as the list has no entry 0. Names serve as React keys, so they must differ within one list.
 */
export function RadioRow<Id>({ label, choices, chosen, onChange }: RowProps<Id>) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {choices.map(({ id, name }) => (
        <Touch
          key={name}
          role="radio"
          aria-checked={chosen.includes(id)}
          label={name}
          onPress={() => onChange(id)}
          style={styles.choice}
        >
          <RadioMark
            isChosen={chosen.includes(id)}
            size={18}
            color={themeColors.textOrange}
            ringColor={chosen.includes(id) ? themeColors.textOrange : themeColors.textGray2}
          />
          <Text style={styles.text}>{name}</Text>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 20 },
  choice: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  text: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack1 },
});
