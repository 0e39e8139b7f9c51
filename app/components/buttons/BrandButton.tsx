import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { Gradient } from "../media/Gradient";
import { Label } from "../texts/Label";
import { ButtonKLV } from "./ButtonKLV";
import { Touch } from "./Touch";

type Props = {
  /** Without a label there is no button. */
  label?: string;
  onPress?: () => void;
  /** Whose look it has; the selected brand's when left out. */
  shopId?: number | string;
  mode?: "filled" | "outlined";
  /** In place of the brand's own fill; several make a gradient. */
  color?: string | readonly string[];
  disabled?: boolean;
  /** It keeps 20 from the sides and 12 from its neighbours, unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
};

/** A brand's main button: two layers for Kelvo, a gradient for Dravemont, else that of its product page. */
export function BrandButton(props: Props) {
  const { label, onPress, shopId, mode = "filled", color, disabled, style } = props;
  const { colors, selectedApp, selectedBrand } = useBrandTheme(shopId);
  if (!label) return null;
  const look = selectedBrand?.pdp_style.pdp.btnPrimary;
  const isOutlined = mode === "outlined";
  const frame = [styles.button, disabled && styles.disabled, style];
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
        disabled={disabled}
        mode={mode}
        buttonColor={isOutlined ? themeColors.black : String(color ?? themeColors.klv_red)}
        buttonTextColor={isOutlined ? themeColors.klv_navy_blue : themeColors.white}
        borderWidth={1.3}
        containerStyle={frame}
        textStyle={[text, styles.label]}
      />
    );
  }
  const isGradient = selectedApp === "dv";
  const own = String(look?.backgroundColor ?? themeColors.black);
  const fill = color ?? (isGradient ? colors.pdpBuyNowGradient : own);
  // Brenvik's yellow can't be read on white.
  const line = selectedApp === "bn" ? themeColors.bn_night_blue : own;
  const ink = color || isGradient ? themeColors.white : look?.color;
  return (
    <Touch onPress={onPress} disabled={disabled} style={frame}>
      <Gradient
        colors={isOutlined ? themeColors.white : fill}
        angle={90}
        style={[
          styles.fill,
          { borderRadius: look?.borderRadius ?? 4 },
          isOutlined && { borderWidth: 1, borderColor: line },
        ]}
      >
        <Label
          style={[
            text,
            styles.label,
            isOutlined ? { paddingVertical: 12, color: line } : { color: ink },
          ]}
        >
          {label}
        </Label>
      </Gradient>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: 20, marginVertical: 12 },
  disabled: { opacity: 0.45 },
  fill: { flexGrow: 1, justifyContent: "center", overflow: "hidden" },
  label: { paddingVertical: 13, paddingHorizontal: 6, textAlign: "center" },
});
