import type { ReactNode } from "react";
import type { ColorValue } from "react-native";
import { addRemoveWishlistAnalytics, selectItemAnalytics } from "../../analytics/appAnalytics";
import { parseTrackingData } from "../../api/engine";
import { AppConstants } from "../../config/appConstants";
import { getState } from "../../store/holder";
import type { ProductHit, ProductLabelEntry } from "../../utils/catalogue/product";
import { ProductHeart } from "./ProductHeart";
import { ProductItemRenderColor } from "./ProductItemRenderColor";
import { ProductTile, type TileTexts } from "./ProductTile";
import { analyticPressHorizontal, openProduct, reportProductClick } from "./productPress";

/** What app analytics call the page, a press on the tile and one on its heart. */
const CLICKS = {
  page: "home page",
  product: "products click",
  heart: "products wishlist lick",
};

type Props = {
  data: ProductHit;
  productsClickAndLabelData?: ProductLabelEntry;
  /** Its place in the rail, from 0. The first one stands off the edge. */
  index?: number;
  imageWidth?: number;
  /** Height of the picture by its width. */
  imageScale?: number;
  /** The rail, as reports name it. */
  sectionName?: string;
  showColor?: boolean;
  /** Only its own colour shows, with its name. */
  namesColor?: boolean;
  /** A `SimilarIcon`, or nothing. */
  similar?: ReactNode;
  isCommon?: boolean;
  textColor?: ColorValue;
  fontFamily?: string;
  texts?: TileTexts;
  wishlistActiveColor?: string;
  /** Run after the product was wished. */
  setLoadPage?: () => void;
  from?: string;
  /** Closes the sheet that the tile lies in. */
  similarProductModalClose?: () => void;
  clicks?: typeof CLICKS;
};

/** The product tile of rails. */
export function ProductItemHorizontal({
  data,
  productsClickAndLabelData = {},
  index = 1,
  imageWidth = 198,
  imageScale = AppConstants.PRODUCT_IMAGE_SCALE,
  sectionName = "",
  showColor = true,
  namesColor,
  similar,
  isCommon,
  textColor,
  fontFamily,
  texts,
  wishlistActiveColor,
  setLoadPage,
  from,
  similarProductModalClose,
  clicks = CLICKS,
}: Props) {
  const product = { ...data._source, productsClickAndLabelData };
  const open = () => {
    similarProductModalClose?.();
    selectItemAnalytics(analyticPressHorizontal(product, clicks.page, clicks.product));
    parseTrackingData(product);
    openProduct(product);
    reportProductClick(product, sectionName, index);
  };
  const heartPressed = () => {
    addRemoveWishlistAnalytics(analyticPressHorizontal(product, clicks.page, clicks.heart));
    if (getState().CoreUserReducer.isLoggedIn) parseTrackingData(product);
  };
  return (
    <ProductTile
      product={product}
      width={imageWidth}
      imageHeight={imageWidth * imageScale}
      onPress={open}
      isCommon={isCommon}
      textColor={textColor}
      fontFamily={fontFamily}
      texts={texts}
      style={{ marginStart: index === 0 ? 20 : 0, marginEnd: 10, marginVertical: 5 }}
      heart={
        <ProductHeart
          product={product}
          size={35}
          {...(wishlistActiveColor && { activeColor: wishlistActiveColor })}
          from={from}
          onAdded={setLoadPage}
          onPress={heartPressed}
          closeModal={similarProductModalClose}
          page="home page"
        />
      }
      similar={similar}
      swatches={
        showColor && (
          <ProductItemRenderColor
            productData={product}
            isNamed={namesColor}
            textColor={textColor}
            similarProductModalClose={similarProductModalClose}
          />
        )
      }
    />
  );
}
