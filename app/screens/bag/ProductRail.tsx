/*
 * Shows recommended products as a titled strip that scrolls sideways. The title is the widget's
 * own message, while sectionName is handed to the product items and isn't displayed here. A caller
 * that gives no name has the message used for both.
 */
import { FlatList, StyleSheet, Text, View } from "react-native";
import { ProductItemHorizontal } from "../../components/product/ProductItemHorizontal";
import { themeColors } from "../../theme/palette";
import { getProductLabelData } from "../../utils/product";
import type { RecomWidget } from "../../utils/recommendations";
import { bagStyles } from "./styles";

type Props = { rail: RecomWidget; sectionName?: string };

/** A titled row of products that may please as well. Without products, or without a title, nothing shows. */
export function ProductRail({ rail, sectionName = rail.strategyMessage }: Props) {
  const { hits = [], strategyMessage, productsClickAndLabelData } = rail;
  if (!strategyMessage || hits.length === 0) return null;
  // Items are keyed by _id, or by the ProductID where that is missing, and not by position, so
  // each keeps its identity when the hits change. The first three are rendered at once and the
  // rest follow.
  return (
    <View style={styles.section}>
      <Text role="heading" style={bagStyles.railTitle}>
        {strategyMessage}
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={hits}
        keyExtractor={({ _id, _source }) => String(_id ?? _source?.ProductID)}
        initialNumToRender={3}
        removeClippedSubviews
        renderItem={({ item, index }) => (
          <ProductItemHorizontal
            data={item}
            productsClickAndLabelData={getProductLabelData(item, productsClickAndLabelData)}
            index={index}
            isCommon
            sectionName={sectionName}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 40, paddingBottom: 10, backgroundColor: themeColors.white },
});
