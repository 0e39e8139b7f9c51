/*
 * Draws a buying button in the brand's manner, as a highlight, in layers or with a gradient. The
 * brand in the PDP state picks the kind through KINDS, and isFilled picks the weaker or the
 * stronger look from the theme's stickyFooter. The caller supplies label, press and extra style.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../../components/ButtonHighlight";
import { ButtonKLV } from "../../../components/ButtonKLV";
import { Gradient } from "../../../components/Gradient";
import { Touch } from "../../../components/Touch";
import type { AnyBrandKey } from "../../../config/brandKeys";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";

/** How a brand's buttons are made; the others have a gradient. */
const KINDS: { [K in AnyBrandKey]?: "highlight" | "layers" } = {
  znr: "highlight",
  ql: "highlight",
  klv: "layers",
};

/**
 * Left out, isFilled counts as false and the button takes the add-to-bag look.
 */
type Props = {
  label: string;
  /** The stronger look. */
  isFilled?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A button with which shoppers buy, as the product's brand draws it. */
export function BuyButton({ label, isFilled = false, disabled, onPress, style }: Props) {
  const { selectedPdpApp } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.stickyFooter;
  // Later entries win: the fixed height of 44 and zero side margin override the brand's look, and
  // the caller's style overrides them all, even the dimming if it sets opacity.
  const box: StyleProp<ViewStyle> = [
    (isFilled ? look.btnBuyNow : look.btnAddToBag) as ViewStyle,
    styles.button,
    disabled && styles.disabled,
    style,
  ];
  // Used by the layered and gradient kinds; a filled highlight takes btnBuyNowText instead.
  const text: StyleProp<TextStyle> = isFilled ? look.btnAddToBagTextActive : look.btnAddToBagText;
  // Without a brand, or with one missing from KINDS, the gradient is drawn.
  switch (selectedPdpApp && KINDS[selectedPdpApp]) {
    case "highlight":
      return (
        <ButtonHighlight
          label={label}
          onPress={onPress}
          disabled={disabled}
          style={box}
          textStyle={isFilled ? look.btnBuyNowText : text}
          underlayColor={colors.pdpBuyNowGradientHover}
          underlayTextColor={colors.pdpBuyNowTextColorHover}
        />
      );
    // The box list isn't used here. Dimming and the caller's style go on the container, while the
    // height goes on the button inside it.
    case "layers":
      return (
        <ButtonKLV
          label={label}
          onPress={onPress}
          disabled={disabled}
          mode={isFilled ? "filled" : "outlined"}
          buttonColor={themeColors.klv_navy_blue}
          buttonTextColor={isFilled ? themeColors.white : themeColors.klv_navy_blue}
          borderWidth={1.3}
          containerStyle={[disabled && styles.disabled, style]}
          buttonStyle={styles.button}
          textStyle={text}
        />
      );
    // The gradient comes before the text so that it lies behind it.
    default:
      return (
        <Touch onPress={onPress} disabled={disabled} style={box}>
          <Gradient
            colors={isFilled ? colors.pdpAddToBagGradientActive : themeColors.white}
            angle={285}
            style={StyleSheet.absoluteFill}
          />
          <Text style={text}>{label}</Text>
        </Touch>
      );
  }
}

const styles = StyleSheet.create({
  button: { height: 44, justifyContent: "center", marginHorizontal: 0 },
  disabled: { opacity: 0.5 },
});
