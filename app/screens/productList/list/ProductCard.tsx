/*
 * Joins one product of a list to the shared tile. It looks up the product's label in the list's
 * state, builds the swatches from it, and passes the caller's sizes, styles, heart and similar
 * nodes on as they came.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { ExpressDeliveryPilot } from "../../../components/product/ExpressDeliveryPilot";
import { ProductItemRenderColor } from "../../../components/product/ProductItemRenderColor";
import { ProductTile } from "../../../components/product/ProductTile";
import { useBrandState } from "../../../store/accessors";
import type { ProductHit } from "../../../utils/catalogue/product";
import { keepForPage } from "../../productPage/state/preview";
import { useList } from "../listContext";

export type CardProps = {
  hit: ProductHit;
  /** Its place among all products, from 0. */
  index: number;
  /** Its row among all that the list shows, the header being the first. */
  row?: number;
};

type Props = CardProps & {
  /** In place of the product's first picture. */
  image?: string;
  width: number;
  imageHeight: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: ViewStyle;
  detailStyle: ViewStyle;
  heart: ReactNode;
  similar: ReactNode;
  onPress: () => void;
  /**
   * Goes to the swatches as their analyticsPress; the tile's own press doesn't call it.
   */
  onSwatchPress?: (click: string) => void;
};

/** What the cards of all lists have in common. */
export function ProductCard({ hit, index, onPress, onSwatchPress, ...look }: Props) {
  const { selectedApp } = useBrandState();
  const product = hit._source ?? {};
  // Selects this product's entry alone, so a change elsewhere in the list's state doesn't draw the
  // card again. The map is keyed by the id as a string.
  const label = useList((state) => state.productsClickAndLabelData[String(product.ProductID)]);
  return (
    <ProductTile
      {...look}
      product={product}
      badge={label ?? {}}
      isEven
      showCategory={selectedApp !== "znr"}
      onPress={() => {
        // Kept before the caller's onPress runs, so that whatever it opens can already find the
        // product.
        keepForPage(product);
        onPress();
      }}
      swatches={
        <>
          <ExpressDeliveryPilot storeDetail={label} isShort iconSize={40} />
          <ProductItemRenderColor
            productData={product}
            index={index}
            analyticsPress={onSwatchPress}
          />
        </>
      }
    />
  );
}
