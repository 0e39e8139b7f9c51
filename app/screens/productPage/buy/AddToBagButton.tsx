/*
 * Draws the two buying buttons in one of three ways: with a highlight, in layers, or as a gradient
 * under a label. Both read the product's brand from the PDP state, look up its kind in KINDS and
 * take the style from the theme's stickyFooter. What a press does is left to the caller, who also
 * says whether the button is disabled. The two share sizes and dimming but not the brand choice,
 * because one brand is treated differently in BuyNowButton.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { ButtonKLV } from "../../../components/buttons/ButtonKLV";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { Label } from "../../../components/texts/Label";
import type { AnyBrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { stickyFooterStyles as styles } from "./styles";

/** How a brand's buttons are made; the others have a gradient. */
const KINDS: { [K in AnyBrandKey]?: "highlight" | "layers" } = {
  znr: "highlight",
  ql: "highlight",
  klv: "layers",
};

/**
 * BuyNowButton picks disabled and onPress from here, so a change to either reaches both buttons.
 */
type Props = {
  label: string;
  /** The stronger look of a product that is in the bag. */
  isCartAddded: boolean;
  disabled: boolean;
  /** Something else is drawn in place of the label. */
  isBusy: boolean;
  onPress: () => void;
};

/** The button with which shoppers buy, as the product's brand draws it. */
export function AddToBagButton({ label, isCartAddded, isBusy, ...button }: Props) {
  const { selectedPdpApp } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.stickyFooter;
  // False when the button is enabled, which React Native skips in a style list.
  const dim = button.disabled && { opacity: 0.5 };
  // The label turns transparent instead of being removed, so it still takes up its room and the
  // button keeps its size while something else is drawn over it. A busy button isn't disabled by
  // this; the caller has to set disabled as well.
  const hidden = isBusy && { opacity: 0 };
  const text: StyleProp<TextStyle> = [
    isCartAddded ? look.btnAddToBagTextActive : look.btnAddToBagText,
    hidden,
  ];
  // No brand, or one that KINDS doesn't list, goes to the gradient.
  switch (selectedPdpApp && KINDS[selectedPdpApp]) {
    // Once the product is in the bag, box and text both change to the buy-now look, so hidden has
    // to be added again to that text.
    case "highlight":
      return (
        <ButtonHighlight
          label={label}
          {...button}
          style={[
            (isCartAddded ? look.btnBuyNow : look.btnAddToBag) as ViewStyle,
            styles.btnAddToBag,
            dim,
          ]}
          textStyle={isCartAddded ? [look.btnBuyNowText, hidden] : text}
          underlayColor={colors.pdpBuyNowGradientHover}
          underlayTextColor={colors.pdpBuyNowTextColorHover}
        />
      );
    // Colours come from the palette here: a navy outline at first, then navy filled with white
    // text.
    case "layers":
      return (
        <ButtonKLV
          label={label}
          {...button}
          mode={isCartAddded ? "filled" : "outlined"}
          buttonColor={themeColors.klv_navy_blue}
          buttonTextColor={isCartAddded ? themeColors.white : themeColors.klv_navy_blue}
          borderWidth={1.3}
          containerStyle={dim}
          buttonStyle={styles.klvBtnView}
          textStyle={text}
        />
      );
    // The gradient fills the whole button and must come before the label, which is painted over
    // it.
    default:
      return (
        <Touch
          {...button}
          style={[
            (isCartAddded ? look.btnBuyNow : look.btnAddToBag) as ViewStyle,
            styles.btnAddToBag,
            dim,
          ]}
        >
          <Gradient
            colors={isCartAddded ? colors.pdpAddToBagGradientActive : themeColors.white}
            angle={285}
            style={StyleSheet.absoluteFill}
          />
          <Label style={[text, { lineHeight: 16 }]}>{label}</Label>
        </Touch>
      );
  }
}

/** Its neighbour, which buys past the bag. */
export function BuyNowButton(button: Pick<Props, "disabled" | "onPress">) {
  const { selectedPdpApp } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const { btnBuyNow, btnBuyNowText } = pdp_style.stickyFooter;
  const dim = button.disabled && { opacity: 0.5 };
  // Later entries win, so the shared size overrides the brand's, and dim comes last.
  const style = [btnBuyNow as ViewStyle, styles.btnAddToBag, dim];

  // Brand nq gets the highlight for this button alone; in AddToBagButton it has no entry in KINDS
  // and falls to the gradient.
  switch (selectedPdpApp === "nq" ? "highlight" : selectedPdpApp && KINDS[selectedPdpApp]) {
    case "highlight":
      return (
        <ButtonHighlight
          label={UIStrings.BUY_NOW}
          {...button}
          style={style}
          textStyle={btnBuyNowText}
          underlayColor={colors.pdpBuyNowGradientHover}
          underlayTextColor={colors.pdpBuyNowTextColorHover}
        />
      );
    case "layers":
      return (
        <ButtonKLV
          label={UIStrings.BUY_NOW}
          {...button}
          buttonColor={themeColors.klv_red}
          buttonTextColor={themeColors.white}
          borderWidth={1.3}
          containerStyle={dim}
          buttonStyle={styles.klvBtnView}
          textStyle={btnBuyNowText}
        />
      );
    default:
      return (
        <Touch {...button} style={style}>
          <Gradient colors={colors.pdpBuyNowGradient} angle={285} style={StyleSheet.absoluteFill} />
          <Label style={[btnBuyNowText, { lineHeight: 16 }]}>{UIStrings.BUY_NOW}</Label>
        </Touch>
      );
  }
}
