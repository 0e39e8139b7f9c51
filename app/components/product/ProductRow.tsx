/*
 * Lays a recommendation rail's hits out as a horizontal list of cards. The card props shared by
 * the whole rail are spread first, so a hit's own data, label entry, index and link to similar
 * products win over them. The label entry is looked up for one hit in data that the rail keeps for
 * all.
 */
import type { ComponentProps, ReactNode } from "react";
import { FlatList } from "react-native";
import { getProductLabelData, type ProductRecord } from "../../utils/catalogue/product";
import type { RecomWidget } from "../../utils/catalogue/recommendations";
import { ProductItemHorizontal } from "./ProductItemHorizontal";

type Card = ComponentProps<typeof ProductItemHorizontal>;
/**
 * Picked from the card's own props, so their types follow the card.
 */
type Props = Pick<Card, "sectionName" | "isCommon" | "showColor"> & {
  rail: RecomWidget;
  /** What leads from a product to others like it. */
  similarOf?: (product?: ProductRecord) => ReactNode;
};

/** The products that the engine proposes, side by side. */
export const ProductRow = ({ rail, similarOf, ...card }: Props) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    data={rail.hits}
    keyExtractor={({ _id, _source }) => String(_id ?? _source?.ProductID)}
    initialNumToRender={3}
    maxToRenderPerBatch={3}
    removeClippedSubviews
    renderItem={({ item, index }) => (
      <ProductItemHorizontal
        {...card}
        data={item}
        productsClickAndLabelData={getProductLabelData(item, rail.productsClickAndLabelData)}
        index={index}
        similar={similarOf?.(item._source)}
      />
    )}
  />
);
