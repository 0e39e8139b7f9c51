/*
 * Draws the button in the look of the selected brand. "klv" has a component of its own with fixed
 * colours, where the color prop has no effect; the others get a filled Touch styled from the
 * brand's settings.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { ButtonKLV } from "../../components/ButtonKLV";
import { Gradient } from "../../components/Gradient";
import { Touch } from "../../components/Touch";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";

type Props = { label: string; onPress: () => void; color?: string; style?: StyleProp<ViewStyle> };

/** The button that shows the filtered products, in the brand's own look. */
export function BrandButton({ label, onPress, color, style }: Props) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  // Undefined when no brand is selected, so the reads below are optional and the fill and radius
  // have fallbacks.
  const look = selectedBrand?.pdp_style.pdp.btnPrimary;
  const text = {
    fontFamily: look?.fontFamily,
    fontSize: look?.fontSize,
    letterSpacing: look?.letterSpacing,
    textTransform: selectedApp === "znr" ? ("capitalize" as const) : ("uppercase" as const),
  };
  if (selectedApp === "klv") {
    return (
      <ButtonKLV
        label={label}
        onPress={onPress}
        buttonColor={themeColors.klv_navy_blue}
        buttonTextColor={themeColors.white}
        containerStyle={[styles.button, style]}
        textStyle={[text, styles.label]}
      />
    );
  }
  // The "dv" gradient wins even over a given color. Otherwise that color comes first, then the
  // brand's, then black.
  const fill =
    selectedApp === "dv"
      ? [themeColors.gr_gold, themeColors.darkOrange]
      : String(color ?? look?.backgroundColor ?? themeColors.black);
  // White text goes with the gradient or a given color; the brand's own text colour is used only
  // without them.
  const ink = color || selectedApp === "dv" ? themeColors.white : look?.color;
  return (
    <Touch onPress={onPress} style={[styles.button, style]}>
      <Gradient
        colors={fill}
        angle={90}
        style={[styles.fill, { borderRadius: look?.borderRadius ?? 4 }]}
      >
        <Text style={[text, styles.label, { color: ink }]}>{label}</Text>
      </Gradient>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: 20, marginVertical: 12 },
  fill: { overflow: "hidden" },
  label: { paddingVertical: 13, textAlign: "center" },
});
