/*
 * Offers colours as checkboxes, first a short list and, after a press on the link, the full one.
 * Only that expansion is kept here; the chosen names belong to the parent, which hears of each
 * press through onColorSelect.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Section } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import type { ColorItem } from "../state/userPreferencesSlice";

/**
 * The number of colours shown from the head of the list before it is expanded. Chosen ones further
 * down come on top: with picks at positions 6 and 9, six colours are shown.
 */
const FEW = 4;

/** Its green tells best how bright a colour is. */
const inkOn = (hex = "") =>
  Number.parseInt(hex.slice(3, 5), 16) > 0xa0 ? themeColors.black : themeColors.white;

type Props = {
  colorList: readonly ColorItem[];
  /**
   * Colours are chosen by name alone, so two entries with one name and different codes are ticked
   * together. Their React keys still differ, because those include the code.
   */
  selectedColors: readonly string[];
  onColorSelect: (name: string) => void;
};

export function PreferredColors({ colorList, selectedColors, onColorSelect }: Props) {
  // Nothing sets this back to false, so the list stays expanded while the component is mounted.
  // The hook must stay above the early return, as React needs the same hooks on every render.
  const [showsAll, setShowsAll] = useState(false);
  if (colorList.length === 0) return null;
  const showMoreColors = () => setShowsAll(true);
  // What is chosen is never hidden.
  const shown = colorList.filter(
    ({ name }, at) => showsAll || at < FEW || selectedColors.includes(name),
  );
  return (
    <Section title={UIStrings.PREFER_COLOR}>
      <View style={preferenceColorItemStyles.grid}>
        {shown.map(({ name, hex_code }) => {
          // The tick's colour follows the swatch: "#FFD700" has green D7, which is above A0, and
          // gets a black tick, while "#000080" has green 00 and gets a white one.
          const selected = selectedColors.includes(name);
          return (
            <Touch
              key={name + hex_code}
              role="checkbox"
              aria-checked={selected}
              onPress={() => onColorSelect(name)}
              style={[pageStyles.row, preferenceColorItemStyles.container]}
            >
              <View
                style={[
                  preferenceColorItemStyles.outerCircle,
                  selected && preferenceColorItemStyles.outerCircleSelected,
                ]}
              >
                <View
                  style={[preferenceColorItemStyles.colorCircle, { backgroundColor: hex_code }]}
                >
                  {selected && <Icon name="IC_TICK" size={16} color={inkOn(hex_code)} />}
                </View>
              </View>
              <Text style={pageStyles.label}>{name}</Text>
            </Touch>
          );
        })}
      </View>
      {!showsAll && (
        <Touch hitSlop={10} onPress={showMoreColors} style={pageStyles.row}>
          <Icon name="IC_PLUS_CIRCLE" size={25} color={themeColors.textOrange} />
          <Text style={pageStyles.link}>{UIStrings.ADD_COLOR}</Text>
        </Touch>
      )}
    </Section>
  );
}

/**
 * An unselected ring has a transparent border rather than none, so selecting a colour moves
 * nothing. Border and padding take 6 of the 30, leaving a swatch of 24, hence its radius of 12.
 */
const preferenceColorItemStyles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  container: { width: "50%", minHeight: 44 },
  outerCircle: {
    width: 30,
    height: 30,
    padding: 2,
    borderWidth: 1,
    borderColor: themeColors.transparent,
    borderRadius: 15,
  },
  outerCircleSelected: { borderColor: themeColors.textBlack2 },
  colorCircle: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: themeColors.orderStepperBorder,
    borderRadius: 12,
  },
});
