import { useEffect, useEffectEvent } from "react";
import { type LayoutChangeEvent, type LayoutRectangle, Text, View } from "react-native";
import { screenViewAnalytics } from "../../../analytics/appAnalytics";
import { ProductRow } from "../../../components/product/ProductRow";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { whenIdle } from "../../../platform/idle";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import { pdpProductListCarouselStyle as styles } from "../coupons/styles";
import { shopperFields } from "../reports";

type Props = {
  productData: RecomWidget;
  /** Told where the rail of similar products lies, and no other. */
  setViewSimilarPosition?: (layout: LayoutRectangle) => void;
};

const SIMILAR = [UIStrings.SIMILAR, UIStrings.MORE_LIKE].map((text) => text.toLowerCase());

/** A rail of products that the engine proposes. One product alone is none. */
export function PDPProductListCarousel({ productData, setViewSimilarPosition }: Props) {
  const { hits = [], strategyMessage = "" } = productData;
  const { selectedPdpApp } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const report = useEffectEvent(() =>
    screenViewAnalytics({ ...shopperFields(), page_type: "pdp" }),
  );
  useEffect(() => {
    let isGone = false;
    whenIdle(() => {
      if (!isGone) report();
    });
    return () => {
      isGone = true;
    };
  }, []);
  if (hits.length < 2) return null;

  const locate = ({ nativeEvent }: LayoutChangeEvent) => {
    const title = strategyMessage.toLowerCase();
    if (SIMILAR.some((text) => title.includes(text))) setViewSimilarPosition?.(nativeEvent.layout);
  };
  return (
    <View onLayout={locate}>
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
