import type { ReactNode } from "react";
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { AppConstants } from "../../config/appConstants";
import { useBrandTheme } from "../../theme/brandTheme";
import { getBrandNameById } from "../../utils/brands";
import { getProductImagePath } from "../../utils/catalogue/images";
import { type ProductLabelEntry, type ProductRecord, shopOf } from "../../utils/catalogue/product";
import { isEmpty } from "../../utils/text/texts";
import { Touch } from "../buttons/Touch";
import { Picture, type PictureFit } from "../media/Picture";
import { ProductItemRenderLabel } from "./ProductItemRenderLabel";
import { ProductItemRenderPrice } from "./ProductItemRenderPrice";

/** A product with what the engine told about it in a list. */
type TileProduct = ProductRecord & { productsClickAndLabelData?: ProductLabelEntry };

export type TileTexts = Record<"category" | "name" | "price" | "priceCut" | "discount", TextStyle>;

const MOST_LINES = AppConstants.PRODUCT_NAME_MAX_LINES;

type Props = {
  product: TileProduct;
  /** In place of the product's first picture. */
  image?: string;
  /** What the badge is read from, when that isn't the product. */
  badge?: TileProduct;
  /** Every name takes the room of a long one, so that neighbours end alike. */
  isEven?: boolean;
  width: number;
  imageHeight: number;
  fit?: PictureFit;
  onPress: () => void;
  /** Lies over the end corner of the picture. */
  heart: ReactNode;
  /** Lies over the lower end corner of the picture. */
  similar?: ReactNode;
  /** Follow the price. */
  swatches?: ReactNode;
  showCategory?: boolean;
  /** Alike in all brands, for lists of all brands: it names the brand and is short. */
  isCommon?: boolean;
  textColor?: ColorValue;
  fontFamily?: string;
  /** Over the brand's look of texts. */
  texts?: TileTexts;
  style?: StyleProp<ViewStyle>;
  /** Over the brand's look of pictures. */
  imageStyle?: ViewStyle;
  detailStyle?: StyleProp<ViewStyle>;
};

/** What all product tiles look like. The heart and the swatches stand beside the pressable part, not in it. */
export function ProductTile({
  product,
  image: given,
  badge = product,
  isEven = false,
  width,
  imageHeight,
  fit = "stretch",
  onPress,
  heart,
  similar,
  swatches,
  showCategory = true,
  isCommon = false,
  textColor,
  fontFamily,
  texts,
  style,
  imageStyle,
  detailStyle,
}: Props) {
  const { colors, selectedBrand } = useBrandTheme();
  const ofBrand = selectedBrand?.brand_style.homepage;
  const image = product.Media?.Images?.[0];
  const address =
    given ?? (image && getProductImagePath(product.ProductID, image.ID, image.Extension));
  const { fontScale } = useWindowDimensions();
  const nameHeight = MOST_LINES * Number(ofBrand?.carouselItemName.lineHeight ?? 0) * fontScale;
  const brand = isCommon && getBrandNameById(shopOf(product));
  const category = [brand, product.DefaultCategoryName].filter(Boolean).join(" - ");
  const over = { ...(textColor && { color: textColor }), ...(fontFamily && { fontFamily }) };
  const line = (text: string | undefined, look: object | undefined, lines: number) =>
    !isEmpty(text) && (
      <Text numberOfLines={lines} style={[look, over]}>
        {text}
      </Text>
    );
  return (
    <View style={[{ width }, style]}>
      <Touch onPress={onPress}>
        <View
          style={[
            ofBrand?.carouselItemImageContainer as ViewStyle,
            { height: imageHeight, backgroundColor: colors.productImageBackground },
            imageStyle,
          ]}
        >
          <Picture
            source={address}
            fit={fit}
            style={[ofBrand?.carouselItemImage as ViewStyle, styles.image, imageStyle]}
          />
          <ProductItemRenderLabel productData={badge} />
        </View>
        <View style={detailStyle}>
          {showCategory && line(category, [ofBrand?.carouselItemCategory, texts?.category], 1)}
          <View style={isEven && { minHeight: nameHeight + 4 }}>
            {line(
              product.Name,
              [ofBrand?.carouselItemName, texts?.name],
              isCommon ? 1 : MOST_LINES,
            )}
          </View>
          <ProductItemRenderPrice
            productData={product}
            isCommon={isCommon}
            priceStyle={texts?.price}
            priceCutStyle={texts?.priceCut}
            discountStyle={texts?.discount}
            textColor={textColor}
            fontFamily={fontFamily}
          />
        </View>
      </Touch>
      <View style={detailStyle}>{swatches}</View>
      <View style={styles.heart}>{heart}</View>
      {similar && <View style={[styles.heart, { top: imageHeight - 48 }]}>{similar}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  image: { width: "100%", height: "100%" },
  heart: { position: "absolute", top: 0, end: 0 },
});
