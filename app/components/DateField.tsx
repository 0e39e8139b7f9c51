/*
 * Dresses `DatePicker` as a bordered row with a text and a calendar icon. The picker's props pass
 * through unchanged, while `value` and `label` are also read here to choose the text.
 */
import type { ComponentProps } from "react";
import { StyleSheet, Text } from "react-native";
import { themeFonts } from "../theme/fonts";
import { themeColors } from "../theme/palette";
import { DatePicker } from "./DatePicker";
import { Icon } from "./Icon";

type Props = Omit<ComponentProps<typeof DatePicker>, "children">;

/**
 * Takes a day as `YYYY-MM-DD`. The added time has no zone, so it is read as local midnight; a bare
 * "2024-03-05" would be read as UTC and show as 4 March west of Greenwich. An unreadable day makes
 * `format` throw, and an empty one never gets here.
 */
const written = (day: string) =>
  new Intl.DateTimeFormat("en-IN", { dateStyle: "medium" }).format(new Date(`${day}T00:00:00`));

/** A field for a day, which shows its label until one is chosen. */
export const DateField = ({ style, ...picker }: Props) => (
  <DatePicker {...picker} style={[styles.field, style]}>
    <Text style={[styles.text, !picker.value && styles.label]}>
      {picker.value ? written(picker.value) : picker.label}
    </Text>
    <Icon name="IC_CALENDAR" size={20} />
  </DatePicker>
);

const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: themeColors.textInputBorderDefault,
    borderRadius: 6,
    backgroundColor: themeColors.white,
  },
  text: { flex: 1, fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
  label: { color: themeColors.textGray2 },
});
