/*
 * Shows titled groups of choices, either as check boxes or as radio buttons. CheckBox and
 * RadioButton first bring their own data to the common `Entry` form, then hand it to `Choices`,
 * which draws the rows and reports the pressed value. What is chosen lives in the state of these
 * two and is passed to no one outside, so it is lost when they unmount.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Icon } from "../media/Icon";

/**
 * The value is both the row's key and what is kept as chosen. It should occur once in all groups:
 * a press on one of two equal values would mark both.
 */
type Entry = { value: string; label: string };
type Section<E> = { title: string; data: readonly E[] };

type Props = {
  role: "checkbox" | "radio";
  sections: readonly Section<Entry>[];
  chosen: readonly string[];
  onPress: (value: string) => void;
};

/**
 * Knows nothing of how many may be chosen; `role` changes only the shape of the mark and what
 * screen readers say. Titles are keys, so they have to differ.
 */
const Choices = ({ role, sections, chosen, onPress }: Props) =>
  sections.map(({ title, data }) => (
    <View key={title}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {data.map(({ value, label }) => {
        const isChosen = chosen.includes(value);
        return (
          <Touch
            key={value}
            role={role}
            aria-checked={isChosen}
            label={label}
            onPress={() => onPress(value)}
            style={styles.row}
          >
            <View
              style={[styles.mark, role === "radio" && styles.round, isChosen && styles.chosen]}
            >
              {isChosen && <Icon name="IC_TICK" size={14} color={themeColors.white} />}
            </View>
            <Text>{label}</Text>
          </Touch>
        );
      })}
    </View>
  ));

/** Check boxes in titled groups, which keep themselves what is checked. */
export function CheckBox({ data }: { data: readonly Section<{ size: string; label: string }>[] }) {
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const sections = data.map(({ title, data: entries }) => ({
    title,
    data: entries.map(({ size, label }) => ({ value: size, label })),
  }));
  // From ["S"], pressing "M" gives ["S", "M"], and pressing "S" then gives ["M"]. A new array is
  // made each time, since React skips a render when the state is the same object.
  const toggle = (size: string) =>
    setChosen(chosen.includes(size) ? chosen.filter((one) => one !== size) : [...chosen, size]);
  return (
    <View role="group" aria-label="choose size">
      <Choices role="checkbox" sections={sections} chosen={chosen} onPress={toggle} />
    </View>
  );
}

/** One choice out of titled groups, which they keep themselves. */
export function RadioButton({
  dataList,
}: {
  dataList: readonly Section<{ id: string; label: string }>[];
}) {
  // An entry with the id "Male" is ticked from the start. Where the list has none, nothing is
  // ticked until the first press. A press replaces the choice, and pressing the chosen row again
  // doesn't clear it.
  const [chosen, setChosen] = useState("Male");
  const sections = dataList.map(({ title, data }) => ({
    title,
    data: data.map(({ id, label }) => ({ value: id, label })),
  }));
  return (
    <View role="radiogroup">
      <Choices role="radio" sections={sections} chosen={[chosen]} onPress={setChosen} />
    </View>
  );
}

/**
 * The radius of 10 is half the mark's width and turns the square into a circle.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 10, fontSize: 18, fontWeight: "bold" },
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 10 },
  mark: {
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderColor: themeColors.textGray2,
    borderRadius: 3,
  },
  round: { borderRadius: 10 },
  chosen: { borderColor: themeColors.black, backgroundColor: themeColors.black },
});
