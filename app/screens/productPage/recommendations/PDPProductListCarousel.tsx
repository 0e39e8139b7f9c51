/*
 * Draws one rail under its heading and reports a screen view once the app is idle after mounting.
 * The notify modal and the page's recommendations both use it, and both leave it to this component
 * to draw nothing for a rail that is too short.
 */
import { useEffect, useEffectEvent } from "react";
import { Text, View } from "react-native";
import { screenViewAnalytics } from "../../../analytics/appAnalytics";
import { ProductRow } from "../../../components/product/ProductRow";
import { BrandConstants } from "../../../config/brandConstants";
import { whenIdle } from "../../../platform/idle";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import { pdpProductListCarouselStyle as styles } from "../coupons/styles";
import { shopperFields } from "../reports";

/** A rail of products that the engine proposes. One product alone is none. */
export function PDPProductListCarousel({ productData }: { productData: RecomWidget }) {
  // The defaults cover a rail that carries nothing but a heading, as when the engine has not
  // answered.
  const { hits = [], strategyMessage = "" } = productData;
  const { selectedPdpApp } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const report = useEffectEvent(() =>
    screenViewAnalytics({ ...shopperFields(), page_type: "pdp" }),
  );
  useEffect(() => {
    // The idle task is not cancelled on unmount; this flag keeps it from reporting a rail that has
    // already gone.
    let isGone = false;
    whenIdle(() => {
      if (!isGone) report();
    });
    return () => {
      isGone = true;
    };
  }, []);
  // With one hit nothing is drawn, not even the heading; two are enough.
  if (hits.length < 2) return null;
  return (
    <View>
      <View style={styles.separater} />
      <View style={styles.container}>
        <Text role="heading" style={[pdp.suggestionSectionHeading, styles.sectionHeading]}>
          {strategyMessage}
        </Text>
        <ProductRow
          rail={productData}
          sectionName={strategyMessage}
          showColor={selectedPdpApp !== BrandConstants.BRAND_KEY_KELVO}
        />
      </View>
    </View>
  );
}
