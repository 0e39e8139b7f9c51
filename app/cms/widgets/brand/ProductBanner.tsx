/*
 * Shows product banners, as a picture with texts and a button or as a film that starts by itself.
 * `ProductBanner` supplies defaults around `StoryBlock`, and the two Norquay heroes use it
 * whenever they find no film. With a film they go to `StoryBlock` directly and report button
 * presses through `ctaPressed`.
 */
import type { ComponentProps } from "react";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { type AemComponent, checkValidity } from "../../../utils/cms";
import { bannerPressed, open } from "../../press";
import { usable } from "../../sections";
import { subBannersStyleHome } from "../blocks/storyStyles";
import { StoryBlock } from "../kinds/StoryBlock";
import { HELD } from "../parts/CtaGroup";
import { ctaPressed, HERE } from "../parts/steps";
import { TwoColourBar } from "../parts/TwoColourBar";
import { blpNQLanding, newCampaignBlp } from "./styles";

type Story = ComponentProps<typeof StoryBlock>;
/**
 * Same props as `StoryBlock`, except that the sheet may be left out because a default exists.
 */
type Props = Omit<Story, "s"> &
  Partial<Pick<Story, "s">> & {
    /** Norquay's rule lies on the picture, which then leads where the button does. */
    isProductBorder?: boolean;
    /** The button turns green while it is held. */
    wddingCheck?: boolean;
  };

const STRIPE = <TwoColourBar isOnEdge />;

/** A picture with its texts and a button that reports nothing. */
export function ProductBanner({ isProductBorder, wddingCheck, media, ...story }: Props) {
  const { colors, fonts } = useAppTheme();
  const { appImage, targetLink } = story.of;
  // The stripe needs a picture to lie on. Without one the picture press is left out too, even if
  // `isProductBorder` is set.
  const hasStripe = isProductBorder && usable(media?.image ?? appImage);
  // `story` is spread last so that a caller's sheet, held look or steps beat the defaults. `media`
  // is taken out of it and merged by hand, otherwise it would wipe out the stripe.
  return (
    <StoryBlock
      s={subBannersStyleHome(colors, fonts)}
      media={{ video: undefined, ...media, ...(hasStripe && { children: STRIPE }) }}
      held={wddingCheck ? { ...HELD.dark, underlayColor: themeColors.nq_green } : HELD.dark}
      onPicture={hasStripe ? [open(targetLink), bannerPressed({ index: 1 })] : undefined}
      {...story}
    />
  );
}

/** Norquay's picture or film. */
export function NQHeroBanner({ data }: { data: AemComponent }) {
  const { colors, fonts } = useAppTheme();
  const s = blpNQLanding(colors, fonts);
  // The app's film wins over the mobile one.
  const video = usable(data.appVideoAem) ?? usable(data.mobileVideoAem);
  if (!video) return <ProductBanner of={data} s={s} isProductBorder />;
  return (
    <StoryBlock of={data} s={s} media={{ plays: "byItself", video }} onCta={ctaPressed(HERE)} />
  );
}

/** The first banner that is between its dates. The default one shows only if there is no other. */
export function NQHeroBannerArray({ data }: { data: AemComponent }) {
  const { colors, fonts } = useAppTheme();
  const s = newCampaignBlp(colors, fonts);
  const current = (data.data ?? []).filter((item) => checkValidity(item.startDate, item.endDate));
  // Strict comparisons: an item without `defaultBanner` matches neither search and is never shown.
  // If a default and an ordinary banner are both current, the ordinary one wins even when it comes
  // second.
  const banner =
    current.find(({ defaultBanner }) => defaultBanner === false) ??
    current.find(({ defaultBanner }) => defaultBanner === true);
  if (!banner) return null;
  const ctas = banner.items ?? [];
  const video = usable(banner.videoSrc) ?? usable(banner.appVideoSrc);
  if (!video) {
    // `ProductBanner` reads label and link from the banner itself, so the first button's are
    // copied onto it. An empty list leaves both undefined.
    const { ctaLabel, targetLink } = ctas[0] ?? {};
    return <ProductBanner of={{ ...banner, ctaLabel, targetLink }} s={s} isProductBorder />;
  }
  return (
    <StoryBlock
      of={banner}
      s={s}
      media={{ plays: "byItself", video, children: STRIPE }}
      ctas={ctas}
      onCta={ctaPressed(HERE)}
    />
  );
}
