/*
 * Merges a product's pictures and videos into one display list.
 */
import type { ProductImage, ProductRecord, ProductVideo } from "../../../utils/catalogue/product";

export type MediaEntry =
  { type: "image"; media: ProductImage } | { type: "video"; media: ProductVideo };

const isShown = ({ media }: MediaEntry) => Number(media.SFO) === 1;

/** The pictures of a product with its videos at their places. */
export function mediaListData({ Images = [], Videos = [] }: ProductRecord["Media"] = {}) {
  const list: MediaEntry[] = Images.map((media) => ({ type: "image", media }));
  for (const media of Videos) {
    // Position counts from 1, so 3 inserts at index 2. Entries that are not shown still count
    // here, because the filter runs last.
    list.splice(media.Position === undefined ? 0 : Number(media.Position) - 1, 0, {
      type: "video",
      media,
    });
  }
  return list.filter(isShown);
}
