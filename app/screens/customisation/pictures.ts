import { getCustomSelectionImage, getProductImagePath } from "../../utils/catalogue/images";
import type { CustomProduct } from "./state/readers";

const trimLowerCase = (word: string) => word.replace(/\s/g, "").toLowerCase();

/** The picture of an option: the choices before it are its folders. */
export const fetchImageLink = (brandKey: string, words: string[]) =>
  getCustomSelectionImage(brandKey, `${words.map(trimLowerCase).join("/")}.png`);

export const imagesOf = (product?: CustomProduct) => product?.Media?.Images ?? [];
type Image = ReturnType<typeof imagesOf>[number];

export const addressOf = (product?: CustomProduct, image?: Image, width = 780) =>
  image && getProductImagePath(product?.ProductID, image.ID, image.Extension, undefined, width);

/** The jeans with their pattern, and the picture before that one, which shows them without. */
export function denimImages(product?: CustomProduct) {
  const images = imagesOf(product);
  const patternId = product?.Customisations[0]?.FeatureValueID ?? 0;
  const at = images.findLastIndex(({ Position }) => Position === patternId);
  return { plain: images[at - 1], patterned: images[at] };
}
