/*
 * Draws one brand's tile for a two-column rewards grid: a coloured head with the brand's logo and,
 * below it, whatever the caller passes as children. The brand record supplies the shop id for the
 * colours, the key for the logo and the title for screen readers. The caller decides the head's
 * height and whether the tile is active; nothing is kept in state.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { IC_LOGO_BIG_GR } from "../../../assets/logos/wordmarks";
import { Gradient } from "../../../components/media/Gradient";
import { raised } from "../../../components/shopperPage/styles";
import type { BrandRecord } from "../../../config/brands";
import { brandLogos } from "../../../theme/brands";
import { getBrandColors } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";

/**
 * The gr entry comes after the spread, so it replaces any gr logo in brandLogos. A key without a
 * logo gives undefined, and the head then shows its band alone.
 */
const LOGOS: Partial<Record<string, typeof IC_LOGO_BIG_GR>> = { ...brandLogos, gr: IC_LOGO_BIG_GR };

type Props = {
  brand: BrandRecord;
  isActive?: boolean;
  /** Of the band. */
  headHeight: number;
  /** Of its cell in the grid. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What the shopper holds with a brand, under a curved band in its colours. */
export function BrandCard({ brand, isActive = true, headHeight, style, children }: Props) {
  const { loyaltyCardBg, loyaltyCardBgAngle } = getBrandColors(brand.shop_id);
  const Logo = LOGOS[brand.brandKey];
  return (
    <View style={[styles.cell, style]}>
      <View style={[styles.card, !isActive && styles.inactive]}>
        <View
          accessible
          role="img"
          aria-label={brand.brandTitle}
          style={[styles.head, { height: headHeight }]}
        >
          <Gradient
            colors={isActive ? loyaltyCardBg : themeColors.black}
            angle={loyaltyCardBgAngle}
            style={[
              styles.band,
              { borderBottomLeftRadius: headHeight, borderBottomRightRadius: headHeight },
            ]}
          />
          <View>{Logo && <Logo width={91} height={65} fill={themeColors.white} />}</View>
        </View>
        <View style={styles.body}>{children}</View>
      </View>
    </View>
  );
}

/**
 * The band is 80% of the head, stretched 2.5 times to 200%; the card's hidden overflow cuts off
 * the sides and leaves a shallow curve.
 */
const styles = StyleSheet.create({
  cell: { width: "50%", padding: 6 },
  card: { ...raised, flexGrow: 1, borderRadius: 15, overflow: "hidden" },
  inactive: { opacity: 0.54 },
  head: { alignItems: "center", justifyContent: "center" },
  band: {
    position: "absolute",
    top: 0,
    bottom: 0,
    width: "80%",
    overflow: "hidden",
    transform: [{ scaleX: 2.5 }],
  },
  body: { flexGrow: 1, gap: 10, padding: 12 },
});
