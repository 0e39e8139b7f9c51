import { AppConstants } from "../../config/appConstants";
import { useBrandState } from "../../store/accessors";
import { W } from "../../theme/metrics";
import type { ProductHit, ProductLabelEntry } from "../../utils/product";
import { ProductHeart } from "./ProductHeart";
import { ProductItemRenderColor } from "./ProductItemRenderColor";
import { ProductTile } from "./ProductTile";
import { openProduct, reportProductClick } from "./productPress";

type Props = {
  data: ProductHit;
  productsClickAndLabelData?: ProductLabelEntry;
  /** Its place in the list, from 0. */
  index: number;
  sectionName?: string;
  showColor?: boolean;
  similarProductModalClose?: () => void;
  /** Closes the sheet of a video that the tile lies in. */
  closeBnVideoModal?: () => void;
  /** The shop to buy from when the product doesn't name its own. */
  brandShopId?: number | string;
};

/** The product tile of lists with two columns. */
export function ProductItemVertical({
  data,
  productsClickAndLabelData = {},
  index,
  sectionName = "",
  showColor = true,
  similarProductModalClose,
  closeBnVideoModal,
  brandShopId,
}: Props) {
  const { selectedApp } = useBrandState();
  const product = { ...data._source, productsClickAndLabelData };
  const open = () => {
    similarProductModalClose?.();
    closeBnVideoModal?.();
    openProduct(product);
    reportProductClick(product, sectionName, index);
  };
  const gap = 3;
  const width = W / 2 - gap;
  return (
    <ProductTile
      product={product}
      width={width}
      imageHeight={width * AppConstants.PRODUCT_IMAGE_SCALE + 20}
      onPress={open}
      showCategory={selectedApp !== "znr"}
      style={{ paddingVertical: 10, ...(index % 2 ? { marginStart: gap } : { marginEnd: gap }) }}
      detailStyle={{ marginHorizontal: 8 }}
      heart={
        <ProductHeart
          product={product}
          size={40}
          brandShopId={brandShopId}
          closeModal={similarProductModalClose ?? closeBnVideoModal}
          style={{ top: 10 }}
        />
      }
      swatches={
        showColor && (
          <ProductItemRenderColor
            productData={product}
            index={index}
            similarProductModalClose={similarProductModalClose}
          />
        )
      }
    />
  );
}
