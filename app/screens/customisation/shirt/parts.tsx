/*
 * Holds the small pieces that the shirt's steps are built from: the tick, the magnifier, a picture
 * with a shimmer as its placeholder, and a pager with arrows. They keep no state, so the caller
 * says what is chosen and which page is shown.
 */
import type { ComponentProps } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Pager } from "../../../components/layout/Pager";
import { Shimmer } from "../../../components/loading/Shimmer";
import type { Fonts } from "../../../components/madeToOrder/look";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { themeColors } from "../../../theme/palette";
import { getIconSrc } from "../../../utils/catalogue/images";
import type { Option } from "../state/readers";
import { shirtStyles } from "./styles";

type Styled = { fonts: Fonts; style?: StyleProp<ViewStyle> };

export const Tick = ({ fonts, style }: Styled) => (
  <View style={[shirtStyles(fonts).tick, style]}>
    <Icon name="IC_TICK" size={20} color={themeColors.white} />
  </View>
);

export const ZoomButton = ({
  fonts,
  style,
  name,
  onPress,
}: Styled & { name: string; onPress: () => void }) => (
  <Touch label={`Enlarge ${name}`} onPress={onPress} style={[shirtStyles(fonts).zoom, style]}>
    <SvgUriView uri={getIconSrc("zoom-icon-customization.svg")} width={30} height={30} />
  </Touch>
);

/**
 * The caller's props come last and can replace the defaults, as the colour grid does with a fit of
 * cover.
 */
export const OptionPicture = (props: ComponentProps<typeof Picture>) => (
  <Picture fit="contain" placeholder={<Shimmer style={StyleSheet.absoluteFill} />} {...props} />
);

type PagerProps = ComponentProps<typeof Pager<Option>> & {
  fonts: Fonts;
  shown: number;
  /** Between the arrows and the sides of the screen. */
  inset: number;
};

/** One option on each page. The arrows fade at the ends. */
export function OptionPager({ fonts, shown, inset, ...pager }: PagerProps) {
  const { arrow, arrowAtEnd } = shirtStyles(fonts);
  return (
    <Pager
      showArrows
      showDots={false}
      previousStyle={[arrow, { left: inset }, shown === 0 && arrowAtEnd]}
      nextStyle={[arrow, { right: inset }, shown === pager.data.length - 1 && arrowAtEnd]}
      {...pager}
    />
  );
}
