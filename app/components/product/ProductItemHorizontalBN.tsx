/*
 * Joins a search hit with its label data and lays it out as a rail tile with a heart and colour
 * swatches. A press on the tile tells the engine, opens the product and reports the click with the
 * rail's name and place. The heart tells the engine by itself, and only for signed-in shoppers.
 */
import { parseTrackingData } from "../../api/engine";
import { getState } from "../../store/holder";
import { W } from "../../theme/metrics";
import type { ProductHit, ProductLabelEntry } from "../../utils/catalogue/product";
import { ProductHeart } from "./ProductHeart";
import { ProductItemRenderColor } from "./ProductItemRenderColor";
import { ProductTile } from "./ProductTile";
import { openProduct, reportProductClick } from "./productPress";

type Props = {
  data: ProductHit;
  productsClickAndLabelData?: ProductLabelEntry;
  /** Its place in the rail, from 0. */
  index?: number;
  /** The rail, as reports name it. */
  sectionName?: string;
  showColor?: boolean;
};

/** The product tile of Brenvik's campaign and collection rails. App analytics hear nothing of it. */
export function ProductItemHorizontalBN({
  data,
  productsClickAndLabelData = {},
  index = 0,
  sectionName = "",
  showColor = true,
}: Props) {
  const product = { ...data._source, productsClickAndLabelData };
  const open = () => {
    parseTrackingData(product);
    openProduct(product);
    reportProductClick(product, sectionName, index);
  };
  // ProductHeart runs this before it changes the wish or opens the login prompt. A wish that is
  // carried out after that login doesn't pass here again, so the engine isn't told of it.
  const heartPressed = () => getState().CoreUserReducer.isLoggedIn && parseTrackingData(product);
  // Both sizes follow the window's width: at 400 the tile is 212 wide and its picture 284 high.
  return (
    <ProductTile
      product={product}
      width={W * 0.53}
      imageHeight={W * 0.71}
      onPress={open}
      heart={<ProductHeart product={product} size={30} onPress={heartPressed} />}
      swatches={showColor && <ProductItemRenderColor productData={product} index={index} />}
    />
  );
}
