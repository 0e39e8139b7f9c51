/*
 * Turns collections from the CMS into story blocks with one common look. A list gives one picture
 * block per entry. A single collection gives a film block if it has a usable video, and otherwise
 * the same picture block as the list.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { sheet } from "../../../theme/sheet";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { nameOf } from "../../press";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { box } from "../parts/shapes";
import { ctaPressed, HERE, tilePressed } from "../parts/steps";
import { mediaVideoDiscover } from "./storyStyles";

// The shop blocks of Gravell.

/** Picture and button do the same. `name` is what reports call it. */
function ProductBannerDiscover({ of, name }: { of: AemItem; name?: string }) {
  const { colors, fonts } = useAppTheme();
  const s = mediaDiscover(colors, fonts);
  // Built once and given to both the picture and the button; onCta ignores its arguments and
  // returns the same steps.
  const steps = tilePressed({ ...HERE, name })(of, 1);
  return (
    <StoryBlock of={of} s={s} media={{ video: undefined }} onPicture={steps} onCta={() => steps} />
  );
}

type Props = { data: AemComponent };

export const ShopCollectionsGR = ({ data }: Props) =>
  [...(data.data ?? []).entries()].map(([index, entry]) => (
    <ProductBannerDiscover key={index} of={entry} name={nameOf(entry)} />
  ));

/** The banner or film of one collection. */
export function ShopCollectionGR({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  // Chooses between film and picture. With W at 400 the film asks for a height of 516, where the
  // sheet's media has 480.
  const video = usable(data.mobileVideoAem);
  if (!video) return <ProductBannerDiscover of={data} name={data.title} />;
  return (
    <StoryBlock
      of={data}
      s={mediaDiscover(colors, fonts)}
      media={{ video, image: usable(data.mobileImage), style: { height: W * 1.29 } }}
      onCta={ctaPressed(HERE)}
    />
  );
}

/**
 * container and media stand after the spread, so they win over entries of the same name from
 * mediaVideoDiscover, whose other styles stay.
 */
const mediaDiscover = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  ...mediaVideoDiscover(colors, fonts),
  container: { marginBottom: 16 },
  media: box(W, W * 1.2),
}));
