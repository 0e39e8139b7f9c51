import { Text, View } from "react-native";
import { safeWidget } from "../../../components/loading/lazyWidget";
import { ProductRow } from "../../../components/product/ProductRow";
import { SimilarIcon } from "../../../components/product/SimilarIcon";
import { useCartState } from "../../../store/accessors";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import { topPicksForYouStyles as styles } from "../styles";

type Props = {
  rail: RecomWidget;
  /** The rail's title when left out. A rail that has neither isn't shown. */
  sectionName?: string;
  /** Each product leads to others like it. */
  showSimilarIcon?: boolean;
};

/** A row of products that may please as well. */
function Rail({ rail, sectionName = rail.strategyMessage, showSimilarIcon = false }: Props) {
  const { hits = [], strategyMessage } = rail;
  if (!sectionName || hits.length === 0) return null;
  return (
    <View style={styles.container}>
      {!!strategyMessage && (
        <Text role="heading" style={styles.topPicks}>
          {strategyMessage}
        </Text>
      )}
      <ProductRow
        rail={rail}
        isCommon
        sectionName={sectionName}
        similarOf={(product) => (
          <SimilarIcon showIcon={showSimilarIcon} productID={product?.ProductID} source={product} />
        )}
      />
    </View>
  );
}

export const ProductRail = safeWidget(Rail, "ProductRail");

/** What was seen lately, and what goes with the bag. Both wait until the bag has been read. */
export function RecentAndTopPicks() {
  const { isLoading, recentlyViewed, topPicks } = useCartState();
  if (isLoading) return null;
  return (
    <>
      <ProductRail rail={recentlyViewed} showSimilarIcon />
      <ProductRail rail={topPicks} showSimilarIcon />
    </>
  );
}
