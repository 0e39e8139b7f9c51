/*
 * Lays out a product as a tile half the window wide, for grids of two columns or for a sideways
 * row. A press first closes the sheets around the tile, then tells the engine if tracking is on,
 * opens the product and reports the click. The index serves both that report and the choice of the
 * column's margin.
 */
import { parseTrackingData } from "../../api/engine";
import { AppConstants } from "../../config/appConstants";
import { useBrandState } from "../../store/accessors";
import { getState } from "../../store/holder";
import { W } from "../../theme/metrics";
import type { ProductHit, ProductLabelEntry } from "../../utils/catalogue/product";
import type { PictureFit } from "../media/Picture";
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
  /** False in a row that scrolls sideways. */
  isOddEvenView?: boolean;
  fit?: PictureFit;
  /**
   * It is handed to the heart only when set. ProductHeart spreads these props after its own
   * colours, so passing undefined would wipe out the theme's colour.
   */
  wishlistActiveColor?: string;
  /** The engine is told of a press. */
  isTracked?: boolean;
  /** Where a wish comes from. */
  from?: string;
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
  isOddEvenView = true,
  fit,
  wishlistActiveColor,
  isTracked = false,
  from,
}: Props) {
  const { selectedApp } = useBrandState();
  const product = { ...data._source, productsClickAndLabelData };
  const track = () => isTracked && parseTrackingData(product);
  const open = () => {
    // Both sheets are closed here, whereas the heart takes one of the two, the first that is
    // given, to close before the login prompt.
    similarProductModalClose?.();
    closeBnVideoModal?.();
    track();
    openProduct(product);
    reportProductClick(product, sectionName, index);
  };
  const gap = 3;
  const width = W / 2 - gap;
  // Even places are the left column and odd ones the right, each with its gap on the inner side.
  // At a window width of 400 a tile is 197 wide, and with its margin of 3 it fills exactly 200, so
  // two fit and stand 6 apart.
  const inGrid = index % 2 ? { marginStart: gap } : { marginEnd: gap };
  // Out of the grid the column no longer matters, so the tile gets 5 on both sides and its details
  // lose their own margin. The heart calls track for signed-in shoppers, and track does nothing
  // unless isTracked is set.
  return (
    <ProductTile
      product={product}
      width={width}
      imageHeight={width * AppConstants.PRODUCT_IMAGE_SCALE + 20}
      fit={fit}
      onPress={open}
      showCategory={selectedApp !== "znr"}
      style={{ paddingVertical: 10, ...(isOddEvenView ? inGrid : { marginHorizontal: 5 }) }}
      detailStyle={isOddEvenView && { marginHorizontal: 8 }}
      heart={
        <ProductHeart
          product={product}
          size={40}
          {...(wishlistActiveColor && { activeColor: wishlistActiveColor })}
          brandShopId={brandShopId}
          from={from}
          onPress={() => getState().CoreUserReducer.isLoggedIn && track()}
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
