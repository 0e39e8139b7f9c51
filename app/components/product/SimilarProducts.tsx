/*
 * Shows the products of a recommendation widget in one of two forms: a capped horizontal row for
 * sheets, or a wrapping grid with a title and a button that lengthens and shortens it. Both forms
 * build their cards' props with `tile`, while the looks of the title and button come from
 * `similarLookOf`. The number of products in the grid is the component's own state.
 */
import { useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";
import { getProductLabelData, type ProductHit } from "../../utils/catalogue/product";
import {
  getRecommendationProductListData,
  type RecomWidget,
} from "../../utils/catalogue/recommendations";
import { ButtonHighlight } from "../buttons/ButtonHighlight";
import { ButtonKLV } from "../buttons/ButtonKLV";
import { ProductItemHorizontal } from "./ProductItemHorizontal";
import { ProductItemVertical } from "./ProductItemVertical";
import { lookCardOf, similarLookOf } from "./similarLooks";

type Props = {
  similarProducts: RecomWidget;
  /** Whose look the list has. */
  brand?: string;
  /** One row without title and button, for sheets. */
  isHorizontal?: boolean;
  /**
   * Reaches the cards through `inSheet`, so that a card can close the sheet in which it lies, as
   * when a guest presses its heart.
   */
  similarProductModalClose?: () => void;
  from?: string;
};

/**
 * The grid's length before the first press. It is separate from `look.few`, the length after
 * shortening.
 */
const AT_FIRST = 6;
/**
 * Hits after the tenth are left out of the row, which has no button to show more.
 */
const IN_A_ROW = 10;

const keyOf = (hit: ProductHit) => String(hit._id ?? hit._source?.ProductID);

/** Products like those on show. */
export function SimilarProducts({ similarProducts, brand, isHorizontal, ...inSheet }: Props) {
  const [similarProdsLength, setSimilarProdsLength] = useState(AT_FIRST);
  const all = getRecommendationProductListData(similarProducts);
  // Later spreads win: the brand's card look comes first, then the sheet's props, then what
  // belongs to this hit.
  const tile = (hit: ProductHit, index: number) => ({
    ...lookCardOf(brand),
    ...inSheet,
    data: hit,
    index,
    productsClickAndLabelData: getProductLabelData(hit, similarProducts.productsClickAndLabelData),
  });
  if (isHorizontal) {
    return (
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={all.slice(0, IN_A_ROW)}
        keyExtractor={keyOf}
        renderItem={({ item, index }) =>
          brand === "bn" ? (
            <ProductItemHorizontal {...tile(item, index)} />
          ) : (
            <ProductItemVertical {...tile(item, index)} isOddEvenView={false} />
          )
        }
      />
    );
  }

  const look = similarLookOf(brand);
  // With ten products and `few` at 4, the grid shows 6, then 10, then 4, then 10 again. With five,
  // all show at once, so the button begins as "less" and leads to 4. With four or fewer there is
  // no button, as shortening would hide nothing.
  const isAll = similarProdsLength >= all.length;
  const button = {
    label: isAll ? UIStrings.VIEW_LESS : look.more,
    textStyle: look.label,
    onPress: () => setSimilarProdsLength(isAll ? look.few : all.length),
  };
  return (
    <View>
      <Text role="heading" style={[styles.title, look.title]}>
        {UIStrings.SIMILAR_PRODUCT}
      </Text>
      <View style={styles.grid}>
        {all.slice(0, similarProdsLength).map((hit, index) => (
          <ProductItemVertical key={keyOf(hit)} {...tile(hit, index)} />
        ))}
      </View>
      {all.length > look.few &&
        (brand === "klv" ? (
          <ButtonKLV
            {...button}
            mode="outlined"
            buttonColor={themeColors.klv_navy_blue}
            buttonTextColor={themeColors.klv_navy_blue}
            containerStyle={styles.place}
            buttonStyle={look.button}
          />
        ) : (
          <ButtonHighlight
            {...button}
            {...look.held}
            style={[styles.place, styles.button, look.button]}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 20, marginBottom: 4, marginHorizontal: 10 },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  place: { alignSelf: "center", marginVertical: 15 },
  button: { minHeight: 34, justifyContent: "center", paddingHorizontal: 28 },
});
