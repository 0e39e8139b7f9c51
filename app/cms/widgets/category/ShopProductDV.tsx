/*
 * Maps CMS data onto shared blocks for two brands. Categories and occasions become grids of titled
 * tiles that share their styles through useGrid, and a collection becomes a single story block
 * with a picture, a caption and a button. Categories and collections show nothing when their tiles
 * or picture are missing.
 */
import type { BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { HELD } from "../parts/CtaGroup";
import { box, button, centred } from "../parts/shapes";
import { ctaPressed, HERE } from "../parts/steps";
import { bannerGrid, ProductBannerwithTitle } from "./ProductBannerwithTitle";

// The shop blocks of Dravemont and Brenvik.

type Props = { data: AemComponent };

/**
 * Calls a hook, so components have to call it before any early return. Its result is spread into
 * the banner as the props s and layout.
 */
const useGrid = () => ({ s: bannerGrid(useAppTheme().fonts, 4), layout: "grid" }) as const;

export function ShopCategoriesDV({ data }: Props) {
  const grid = useGrid();
  if (!data.data?.length) return null;
  // Works on copies, so the CMS data keeps its own spelling. A title that isn't usable becomes
  // undefined.
  const items = data.data.map((tile) => ({ ...tile, title: usable(tile.title)?.toUpperCase() }));
  return <ProductBannerwithTitle {...grid} of={data} heading={data.sectionHeader} items={items} />;
}

export const ShopOccasionsDV = ({ data }: Props) => (
  <ProductBannerwithTitle {...useGrid()} of={data} />
);

export function ShopCollectionDV({ data }: Props) {
  const { fonts } = useAppTheme();
  // Without a usable picture the whole block goes, even if there are a title and a button.
  if (!usable(data.appImage)) return null;
  return (
    <StoryBlock
      of={data}
      s={collectionBanner(fonts)}
      media={{ video: undefined }}
      held={HELD.dark}
      onPicture={ctaPressed(HERE)(data.ctaLabel ?? "", data.targetLink)}
    />
  );
}

/**
 * The media is three quarters as high as it is wide: with W at 400 it measures 400 by 300.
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
