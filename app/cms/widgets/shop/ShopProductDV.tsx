/*
 * Chooses at most one block out of four possible components, in a fixed order: category tiles, the
 * banner of a collection, occasions, and last the size block. A component that is missing or fails
 * its test lets the next one have its turn, so the order of the `if` statements decides what shows
 * when several are given. Both tile blocks share one set of grid props.
 */
import { useBrandState } from "../../../store/accessors";
import type { BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import { box, button, centred } from "../category/shapes";
import { ctaPressed, HERE } from "../category/steps";
import { StoryBlock } from "../kinds/StoryBlock";
import { HELD } from "../parts/CtaGroup";
import { bannerGrid, ProductBannerwithTitle } from "./ProductBannerwithTitle";
import { ShopBySize } from "./ShopBySize";

export type ShopPropsDV = {
  /** Tiles of categories, under a heading. */
  dvShopbyCollection?: AemComponent;
  /** The banner of one collection. */
  dvCollection?: AemComponent;
  /** Tiles of occasions. */
  dvWeddingStoreOccasion?: AemComponent;
  /** The texts of Dravemont's "shop by size". */
  lsSaleListData?: AemComponent;
};

/** The shop block of Dravemont and Brenvik. */
export function ShopProductDV({
  dvShopbyCollection: categories,
  dvCollection: collection,
  dvWeddingStoreOccasion: occasions,
  lsSaleListData: styleUpData,
}: ShopPropsDV) {
  // Both hooks run before the first return, since React needs the same hooks in the same order on
  // each render.
  const { selectedApp } = useBrandState();
  const { fonts } = useAppTheme();
  // `as const` keeps `layout` typed as the literal "grid" when the object is spread into the
  // props.
  const grid = { s: bannerGrid(fonts, 4), layout: "grid" } as const;
  // An empty list has length 0 and falls through to the next component. Titles are put in capitals
  // on copies of the tiles, and an unusable title becomes `undefined`.
  if (categories?.data?.length) {
    return (
      <ProductBannerwithTitle
        {...grid}
        of={categories}
        heading={categories.sectionHeader}
        items={categories.data.map((tile) => ({
          ...tile,
          title: usable(tile.title)?.toUpperCase(),
        }))}
      />
    );
  }
  // Without a usable picture the collection is passed over, even if it has texts. A missing label
  // goes to the press steps as an empty string.
  if (collection && usable(collection.appImage)) {
    return (
      <StoryBlock
        of={collection}
        s={collectionBanner(fonts)}
        media={{ video: undefined }}
        held={HELD.dark}
        onPicture={ctaPressed(HERE)(collection.ctaLabel ?? "", collection.targetLink)}
      />
    );
  }
  if (occasions) return <ProductBannerwithTitle {...grid} of={occasions} />;
  // This last case is for "dv" alone. For "bn" the result is `false`, which renders nothing.
  return selectedApp === "dv" && !!styleUpData && <ShopBySize styleUpData={styleUpData} />;
}

/**
 * The picture's measures follow the screen width: at a `W` of 400 they are 400 and 300.
 */
const collectionBanner = sheet((fonts: BrandFonts) => ({
  container: { marginVertical: 20 },
  media: box(W, W * 0.75),
  caption: { marginHorizontal: 20 },
  title: centred(fonts.font1, 18, c.textBlack3, { marginTop: 20 }),
  contentText: centred(fonts.font2, 12, c.textBlack3, { marginTop: 8, lineHeight: 22 }),
  cta: { ...button(undefined, 0), alignSelf: "center", marginTop: 16, borderWidth: 1 },
  ctaText: centred(fonts.font2, 12, c.textBlack3),
}));
