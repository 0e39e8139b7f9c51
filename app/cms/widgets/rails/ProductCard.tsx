import type { ComponentProps } from "react";
import { ProductItemHorizontal } from "../../../components/product/ProductItemHorizontal";
import type { ProductHit } from "../../../utils/catalogue/product";
import { getProductLabelData } from "../../../utils/catalogue/product";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";

export type CardLook = Pick<
  ComponentProps<typeof ProductItemHorizontal>,
  "imageWidth" | "imageScale" | "showColor" | "fontFamily" | "textColor"
> & {
  /** In place of the usual tile. */
  Item?: typeof ProductItemHorizontal;
};

type Props = CardLook & {
  hit: ProductHit;
  /** The list that it came in, with the product's badge and click link. */
  widget: RecomWidget;
  index: number;
  /** The rail, as reports name it. */
  section?: string;
};

/** A product of the engine's answer. */
export const ProductCard = ({
  Item = ProductItemHorizontal,
  hit,
  widget,
  index,
  section,
  ...look
}: Props) => (
  <Item
    {...look}
    data={hit}
    productsClickAndLabelData={getProductLabelData(hit, widget.productsClickAndLabelData)}
    index={index}
    sectionName={section}
  />
);
