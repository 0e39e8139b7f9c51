/*
 * Builds the video pages of two brands and turns a reel's collection id back into products. One
 * table feeds both: a row's place in it becomes the id that the page hands out, and `reelProducts`
 * subtracts the same base to find the row again. The products come from a search in the row's
 * category, with those of the look in the clip moved to the front.
 */
import type { BrandKey } from "../../../app/config/brandKeys";
import type { DepartmentKey } from "../../catalogue/assortment";
import { search } from "../../engine/search";
import { lookProducts, looksOf } from "../looks";
import type { Page } from "../page";
import { named } from "../pageModel";

type Row = readonly [
  BrandKey,
  name: string,
  clip: string,
  DepartmentKey | "men" | "women",
  products: number,
];

// Five products have a card on a reel; the app asks for 32.
const ROWS: readonly Row[] = [
  ["bn", "Monday, sorted", "bn-office", "men", 40],
  ["bn", "After six", "bn evening", "women-dresses", 6],
  ["bn", "The blazer edit", "bn-office", "men-suits-blazers", 4],
  ["bn", "Desk to dinner", "bn evening", "women-tops", 12],
  ["bn", "Best foot forward", "bn-office", "men-footwear", 5],
  ["klv", "All hands on deck", "klv-deck", "men", 40],
  ["klv", "Harbour days", "klv-harbour", "women", 6],
  ["klv", "Against the wind", "klv-deck", "men-jackets", 4],
  ["klv", "Dressed for the quay", "klv-harbour", "women-dresses", 12],
  ["klv", "The crew's polos", "klv-deck", "men-polos", 5],
];
/**
 * An id is this base plus the row's place, so "All hands on deck", sixth in the table, is 22005. A
 * row put in before others moves their ids.
 */
const FIRST_COLLECTION = 22_000;

/** The look that each clip shows. */
const LOOKS: Record<string, string> = {
  "bn-office": "The big pitch",
  "bn evening": "Dinner at eight",
  "klv-deck": "Home port",
  "klv-harbour": "Dawn watch",
};

/** The products of a reel's collection, those that it shows first. Nothing for other ids. */
export function reelProducts(collectionId: number) {
  const row = ROWS[collectionId - FIRST_COLLECTION];
  if (!row) return undefined;
  const [brand, , clip, categoryName, limit] = row;
  const { products } = search({ brand, categoryName, limit: 1000 });
  const look = looksOf(brand).find(({ title }) => title === LOOKS[clip]);
  // Only pieces that the category search found too may go first. Without a look the id is NaN,
  // which matches no collection, and the search results stand alone.
  const shown = lookProducts(Number(look?.collectionId))?.filter((one) => products.includes(one));
  return [...new Set([...(shown ?? []), ...products])].slice(0, limit);
}

export const reelPages = (["bn", "klv"] as const).map((brand): Page => {
  // Walks the whole table and drops the other brand's rows here, because filtering first would
  // restart the places at 0 and break the ids.
  const items = ROWS.flatMap(([of, collectionName, clip], at) =>
    of === brand
      ? {
          collectionId: String(FIRST_COLLECTION + at),
          collectionName,
          appVideo: `/cms/media/${clip}.mp4`,
        }
      : [],
  );
  const reels = named("video_look", {
    ":type": "qel-mallora-aem/components/mallora/video-look",
    items,
  });
  return { path: `/${brand}/video-look`, brand, components: () => [reels] };
});
