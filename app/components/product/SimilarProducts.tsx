import { FlatList, type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { getProductLabelData, type ProductHit } from "../../utils/product";
import { getRecommendationProductListData, type RecomWidget } from "../../utils/recommendations";
import { ButtonHighlight } from "../ButtonHighlight";
import { ProductItemHorizontal } from "./ProductItemHorizontal";
import { ProductItemVertical } from "./ProductItemVertical";

type Props = {
  similarProducts: RecomWidget;
  /** How many show. */
  similarProdsLength: number;
  setSimilarProdsLength?: (length: number) => void;
  ViewMore?: () => void;
  /** One row in place of two columns. */
  isHorizontal?: boolean;
  showTitle?: boolean;
  showViewMore?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  similarProductModalClose?: () => void;
  setLoadPage?: () => void;
  from?: string;
};

/** So many stay when the list is cut again. */
const FEW = 4;

/** Products like the one on show. */
export function SimilarProducts({
  similarProducts,
  similarProdsLength,
  setSimilarProdsLength,
  ViewMore,
  isHorizontal = false,
  showTitle = true,
  showViewMore = true,
  titleStyle,
  similarProductModalClose,
  setLoadPage,
  from,
}: Props) {
  const { selectedBrand } = useBrandTheme();
  const all = getRecommendationProductListData(similarProducts);
  const hits = all.slice(0, similarProdsLength);
  const common = selectedBrand?.brand_style.common;
  const tile = (hit: ProductHit) => ({
    data: hit,
    productsClickAndLabelData: getProductLabelData(hit, similarProducts.productsClickAndLabelData),
    sectionName: "LookBook",
    similarProductModalClose,
  });
  const keyOf = (hit: ProductHit) => String(hit._id ?? hit._source?.ProductID);
  const isAll = hits.length === all.length;
  return (
    <View>
      {showTitle && (
        <Text
          role="heading"
          style={[selectedBrand?.brand_style.homepage.sectionHeading, titleStyle]}
        >
          {UIStrings.SIMILAR_PRODUCT}
        </Text>
      )}
      {isHorizontal ? (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={hits}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => (
            <ProductItemHorizontal
              {...tile(item)}
              index={index}
              setLoadPage={setLoadPage}
              from={from}
            />
          )}
        />
      ) : (
        <View style={styles.grid}>
          {hits.map((hit, index) => (
            <ProductItemVertical key={keyOf(hit)} {...tile(hit)} index={index} />
          ))}
        </View>
      )}
      {showViewMore && (
        <ButtonHighlight
          label={isAll ? UIStrings.VIEW_LESS : UIStrings.VIEW_MORE_LOOKBOOK}
          onPress={() => (isAll ? setSimilarProdsLength?.(FEW) : ViewMore?.())}
          style={[styles.more, common?.viewMoreButtonContainer]}
          textStyle={common?.viewMoreButton}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  more: { alignSelf: "center", marginVertical: 15 },
});
