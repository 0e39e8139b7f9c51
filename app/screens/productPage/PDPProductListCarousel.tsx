/*
 * Draws a horizontal rail of recommended products under the engine's own heading, and reports a
 * screen view once the app is idle. The heading text does double duty: it is passed to each
 * product as its section name, and isSimilarRail reads it to tell whether a rail offers similar
 * products.
 */
import { useEffect, useEffectEvent } from "react";
import { FlatList, type LayoutChangeEvent, StyleSheet, Text, View } from "react-native";
import { screenViewAnalytics } from "../../analytics/appAnalytics";
import { ProductItemHorizontal } from "../../components/product/ProductItemHorizontal";
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { whenIdle } from "../../platform/idle";
import { usePDPState } from "../../store/accessors";
import { usePdpTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { getProductLabelData } from "../../utils/product";
import type { RecomWidget } from "../../utils/recommendations";
import { shopperFields } from "./reports";

type Props = {
  productData: RecomWidget;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/**
 * Both sides are lowercased, so the comparison ignores case, and the phrase may stand anywhere in
 * the heading. A widget without a heading is compared as empty text instead of throwing.
 */
const SIMILAR = [UIStrings.SIMILAR, UIStrings.MORE_LIKE].map((text) => text.toLowerCase());
export const isSimilarRail = ({ strategyMessage = "" }: RecomWidget) =>
  SIMILAR.some((text) => strategyMessage.toLowerCase().includes(text));

/** A rail of products that the engine proposes. One product alone is none. */
export function PDPProductListCarousel({ productData, onLayout }: Props) {
  const { hits = [], strategyMessage = "", productsClickAndLabelData } = productData;
  const { selectedPdpApp } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  // As an effect event it reads the shopper's fields at the time of the report, without making the
  // effect below depend on them.
  const report = useEffectEvent(() =>
    screenViewAnalytics({ ...shopperFields(), page_type: "pdp" }),
  );
  useEffect(() => {
    // The idle callback isn't cancelled on unmount; this flag keeps it from reporting a rail that
    // has gone by then.
    let isGone = false;
    whenIdle(() => {
      if (!isGone) report();
    });
    return () => {
      isGone = true;
    };
  }, []);
  // This has to stay below the hooks, which must run in the same order on each render. A rail that
  // stops here never calls onLayout, so its parent learns no position from it.
  if (hits.length < 2) return null;
  return (
    <View onLayout={onLayout} style={styles.rail}>
      <Text role="heading" style={[pdp.suggestionSectionHeading, styles.heading]}>
        {strategyMessage}
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={hits}
        keyExtractor={({ _id, _source }) => String(_id ?? _source?.ProductID)}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        removeClippedSubviews
        renderItem={({ item, index }) => (
          <ProductItemHorizontal
            data={item}
            productsClickAndLabelData={getProductLabelData(item, productsClickAndLabelData)}
            index={index}
            sectionName={strategyMessage}
            showColor={selectedPdpApp !== BrandConstants.BRAND_KEY_KELVO}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rail: {
    borderTopWidth: 8,
    borderTopColor: themeColors.screenBgGray,
    paddingVertical: 8,
    backgroundColor: themeColors.white,
  },
  heading: { marginHorizontal: 20, lineHeight: 26 },
});
