/*
 * Draws the first picture of each product in a row that scrolls sideways, where a press opens the
 * product and reports the press. The caller chooses the report when it renders, the picture adds
 * its product and place at the press, and `press` receives the resulting step. One look goes
 * unchanged from the strip to its pictures.
 */
import { ScrollView, type StyleProp, type ViewStyle } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { Picture, type PictureFit } from "../../../components/media/Picture";
import { openProduct, reportProductClick } from "../../../components/product/productPress";
import { getProductImagePath } from "../../../utils/catalogue/images";
import type { ProductHit, ProductRecord } from "../../../utils/catalogue/product";
import { buttonPressed, press, type Step } from "../../press";

/**
 * Called inside `onPress` and not while rendering, so drawing a picture makes no report.
 */
type Report = (product: ProductRecord, index: number) => Step;

/** The report of a press that names the product and its place. */
export const productClicked =
  (section: string): Report =>
  (product, index) =>
  () =>
    reportProductClick(product, section, index);

/** The one that only names the section. */
export const someProductClicked =
  (pfm?: string): Report =>
  () =>
    buttonPressed(ADOBE_LINK_NAME.PRODUCT_CLICK, { pfm });

type Look = { pictureStyle: StyleProp<ViewStyle>; fit?: PictureFit; report: Report };
/**
 * `index` counts from 0 and serves the report alone, while `pixels` goes into the image's path.
 */
type PictureProps = Look & { hit: ProductHit; index: number; pixels?: number };

/** A product's first picture, which opens its page. */
export function ProductPicture({ hit, index, pixels, pictureStyle, fit, report }: PictureProps) {
  const product = hit._source;
  const image = product?.Media?.Images?.[0];
  // A hit without a record or a picture draws nothing but keeps its place: if the second of three
  // has no picture, the third still reports index 2.
  if (!product || !image) return null;
  return (
    <Touch
      role="link"
      label={product.Name}
      onPress={() => press(() => openProduct(product), report(product, index))}
    >
      <Picture
        source={getProductImagePath(product.ProductID, image.ID, image.Extension, null, pixels)}
        fit={fit}
        style={pictureStyle}
      />
    </Touch>
  );
}

type Props = Look & { hits: readonly ProductHit[]; style?: StyleProp<ViewStyle> };

/** Bare pictures of products in a row that scrolls, such as those of `useCollection`. */
export const ProductStrip = ({ hits, style, ...look }: Props) =>
  hits.length > 0 && (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={style}>
      {[...hits.entries()].map(([index, hit]) => (
        <ProductPicture key={index} {...look} hit={hit} index={index} />
      ))}
    </ScrollView>
  );
