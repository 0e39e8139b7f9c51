/*
 * Picks the look of a "view more" button by the selected brand and draws the button with it. The
 * hook is exported separately, so the look can also be put on another button.
 */
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { type CtaLook, fadingCta } from "./CtaGroup";

/** The selected brand's "view more" under rails and lists. */
export function useViewMoreLook(style?: StyleProp<ViewStyle>): CtaLook {
  const { selectedBrand, selectedApp } = useBrandTheme();
  // Without a selected brand the empty object keeps the destructuring from throwing, and both
  // styles are undefined.
  const { viewMoreButton, viewMoreButtonContainer } = selectedBrand?.brand_style.common ?? {};
  const textStyle = viewMoreButton as TextStyle | undefined;
  if (selectedApp === "tlm" || selectedApp === "dv") {
    return {
      style,
      textStyle,
      underlayColor: themeColors.textBlack3,
      underlayTextColor: themeColors.textWhite,
    };
  }
  // For other brands this puts `false` in the style list, which React Native skips.
  const isBoxed = selectedApp === "gr" || selectedApp === "klv";
  return fadingCta([style, isBoxed && (viewMoreButtonContainer as ViewStyle)], textStyle);
}

type Props = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export const ViewMoreButtonView = ({ text, onPress, style }: Props) => (
  <ButtonHighlight {...useViewMoreLook(style)} label={text} onPress={onPress} />
);
