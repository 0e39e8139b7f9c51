/*
 * Shows one kind of content out of several that the props may hold. A title comes first, then the
 * banners of a list of collections, then a single collection as film or picture, and tiles at the
 * end. Picture banners go through a small local component, which gives picture and button one
 * shared set of press steps, while a film goes straight to `StoryBlock`.
 */
import type { ComponentProps } from "react";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";

import { sheet } from "../../../theme/sheet";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { nameOf } from "../../press";
import { usable } from "../../sections";
import { ShopTilesGR } from "../category/ShopTilesGR";
import { box } from "../category/shapes";
import { ctaPressed, HERE, tilePressed } from "../category/steps";
import { mediaVideoDiscover } from "../category/storyStyles";
import { TitleHeader } from "../category/Titles";
import { StoryBlock } from "../kinds/StoryBlock";

/** Picture and button do the same. `name` is what reports call it. */
function ProductBannerDiscover({ of, name }: { of: AemItem; name?: string }) {
  const { colors, fonts } = useAppTheme();
  const s = mediaDiscover(colors, fonts);
  // `name` stands after the spread, so it replaces a name that `HERE` might carry. The steps are
  // built once, and `onCta` returns them whichever button is pressed.
  const steps = tilePressed({ ...HERE, name })(of, 1);
  return (
    <StoryBlock of={of} s={s} media={{ video: undefined }} onPicture={steps} onCta={() => steps} />
  );
}

/**
 * `of` is left out because `ShopProductGR` fills it from `grAllMenChild`. The tiles' other props
 * stay part of this type.
 */
export type ShopPropsGR = Omit<ComponentProps<typeof ShopTilesGR>, "of"> & {
  /** A title, on the collection page and on a category's. */
  isHead?: AemComponent;
  grAllMen?: AemComponent;
  /** Banners of collections, and the banner or film of one. */
  grShopCollection?: AemComponent;
  grCollection?: AemComponent;
  /** Tiles. */
  grAllMenChild?: AemComponent;
};

/** The shop block of Gravell. */
export function ShopProductGR(props: ShopPropsGR) {
  // `place` gathers all props not named here, and they travel on to the tiles alone.
  const { isHead, grAllMen, grShopCollection, grCollection, grAllMenChild, ...place } = props;
  const { colors, fonts } = useAppTheme();
  // A head that is present ends the choice at once, whatever else was passed.
  const head = isHead ?? grAllMen;
  if (head) return <TitleHeader title={head.title} />;
  // The test is for a list, not for its length: an empty one renders no banners and still keeps
  // the later cases from being reached.
  if (grShopCollection?.data) {
    return [...grShopCollection.data.entries()].map(([index, entry]) => (
      <ProductBannerDiscover key={index} of={entry} name={nameOf(entry)} />
    ));
  }
  if (!grCollection) return !!grAllMenChild && <ShopTilesGR of={grAllMenChild} {...place} />;
  // The film gets a height of its own, 516 at a `W` of 400, where the sheet's picture box uses
  // 480.
  const video = usable(grCollection.mobileVideoAem);
  if (!video) return <ProductBannerDiscover of={grCollection} name={grCollection.title} />;
  return (
    <StoryBlock
      of={grCollection}
      s={mediaDiscover(colors, fonts)}
      media={{ video, image: usable(grCollection.mobileImage), style: { height: W * 1.29 } }}
      onCta={ctaPressed(HERE)}
    />
  );
}

/**
 * `container` and `media` come after the spread, so they replace entries of the same name in the
 * shared look.
 */
const mediaDiscover = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  ...mediaVideoDiscover(colors, fonts),
  container: { marginBottom: 16 },
  media: box(W, W * 1.2),
}));
