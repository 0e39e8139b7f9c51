/*
 * Turns the comma-separated picture list among the product's Features into a looping pager under a
 * heading. The brand in the PDP state sets the pictures' height, while the theme colours the
 * arrows and dots. Without pictures the whole block is left out, heading included.
 */
import { StyleSheet, Text } from "react-native";
import { Pager } from "../../../components/layout/Pager";
import { Picture } from "../../../components/media/Picture";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { useAppTheme, usePdpTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { Block } from "../Block";
import { usePage } from "../page";

const PAUSE = 5000;

/** The product as its brand's magazine would show it. */
export function APlusContent() {
  // Missing Features and a missing field both end up as an empty list.
  const { AplusContentMobileImages = "" } = usePage().pdpData.Features ?? {};
  const { selectedPdpApp } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const { colors } = useAppTheme();
  // Empty entries are dropped, so "a.jpg,,b.jpg," gives two pages.
  const pictures = AplusContentMobileImages.split(",").filter(Boolean);
  // The hooks stand above this return, as their order must be the same on each render.
  if (pictures.length === 0) return null;
  // A W of 400 gives 586.4 for ZNR and 441.6 for the rest.
  const height = W * (selectedPdpApp === BrandConstants.BRAND_KEY_ZNR ? 1.466 : 1.104);
  return (
    <Block style={styles.block}>
      <Text role="heading" style={[pdp.suggestionSectionHeading, styles.heading]}>
        {UIStrings.PRODUCT_DESC}
      </Text>
      <Pager
        data={pictures}
        loop
        autoPlay={PAUSE}
        showArrows
        arrowColor={colors.counterColor}
        previousStyle={[styles.arrow, { left: 15 }]}
        nextStyle={[styles.arrow, { right: 15 }]}
        dotStyle={[styles.dot, { backgroundColor: colors.swiperDotColor }]}
        activeDotStyle={[styles.activeDot, { backgroundColor: colors.pdpIcCart }]}
        dotsStyle={styles.dots}
        renderItem={(uri) => <Picture source={uri} style={{ width: W, height }} />}
      />
    </Block>
  );
}

/**
 * The block has no side padding, since each picture is W wide; the heading brings its own margin
 * instead.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 0, paddingBottom: 0 },
  heading: { marginHorizontal: 20 },
  arrow: {
    borderWidth: 1,
    borderColor: themeColors.white,
    backgroundColor: themeColors.transparent,
  },
  dots: { position: "absolute", bottom: 30, width: "100%", paddingVertical: 0 },
  dot: { width: 16, height: 5, borderRadius: 3 },
  activeDot: { width: 25 },
});
