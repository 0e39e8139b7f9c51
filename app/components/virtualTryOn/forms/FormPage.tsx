/*
 * Gives the form steps a common frame, a decimal field with its unit, and shared styles.
 */
import type { ReactNode, Ref } from "react";
import { ScrollView, StyleSheet, Text, TextInput, type TextInputProps, View } from "react-native";
import { typedDecimal } from "../../../utils/text/inputs";
import { EDGE } from "../controls";
import { vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";

type Props = { bar: ReactNode; buttons: ReactNode; children: ReactNode };

/** A page that scrolls between its bar and its buttons, which stay above the keyboard. */
export function FormPage({ bar, buttons, children }: Props) {
  // Taps on controls in the content count while the keyboard is open instead of just closing it.
  // Content that is shorter than the page is stretched to fill it, which lets a growing picture
  // use the spare room.
  return (
    <View style={styles.page}>
      {bar}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

/**
 * The caller receives the text after typedDecimal, not the raw input, and shows it by passing it
 * back as value. The props set here follow the spread, so a caller's own style or inputMode has no
 * effect.
 */
export const NumberField = ({
  unit,
  onChangeText,
  ...input
}: TextInputProps & { unit: string; ref?: Ref<TextInput> }) => (
  <View style={[vtrStyles.row, styles.unit]}>
    <TextInput
      {...input}
      onChangeText={(text) => onChangeText?.(typedDecimal(text))}
      inputMode="decimal"
      placeholderTextColor={vtrConfig.text_color_4}
      style={[vtrStyles.text, formStyles.field, styles.input]}
    />
    <Text style={vtrStyles.note}>{unit}</Text>
  </View>
);

export const formStyles = StyleSheet.create({
  inset: { paddingHorizontal: EDGE },
  section: { gap: 8 },
  field: {
    flex: 1,
    minHeight: 44,
    borderWidth: 1,
    borderColor: vtrConfig.secondary_color,
    borderRadius: 6,
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vtrConfig.white },
  content: { flexGrow: 1, gap: 20, paddingBottom: 20 },
  buttons: {
    flexDirection: "row",
    justifyContent: "center",
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: EDGE,
  },
  unit: { gap: 6 },
  input: { minWidth: 0, paddingHorizontal: 12 },
});
