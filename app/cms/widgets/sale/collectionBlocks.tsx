/*
 * Builds the blocks of a collection page from CMS data: pictures with text and buttons on them, a
 * row of tiles and a product rail. Three blocks go through `StoryBlock` with the same shaded
 * picture, one through `TileSection`, and the rail through `ProductRail` with the look of
 * `shopTheCollection`. What has no usable picture or no products is left out, so a block can
 * render nothing.
 */
import { openRecommendationsPLP } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { getDataforTabs, type RecomWidget } from "../../../utils/catalogue/recommendations";
import { type AemComponent, type AemItem, itemsIn } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { open } from "../../press";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { TileSection } from "../kinds/TileSection";
import { buttonsOf, fadingCta } from "../parts/CtaGroup";
import { box, button, centred, rail, text } from "../parts/shapes";
import { ctaPressed, tilePressed } from "../parts/steps";
import { ProductRail } from "../rails/ProductRail";
import { shopTheCollection } from "../rails/shopTheCollection";
import { oneList } from "../rails/useRailTabs";

type Props = { data: AemComponent };

/** The entries with a picture, and their places in the list. Without a picture they would be links that nobody sees. */
const pictured = (entries: readonly AemItem[] = []) =>
  [...entries.entries()].filter(([, { appImage }]) => usable(appImage));

/**
 * The two card lists spread this whole; the antiviral block takes just `media`, to add its own
 * `fit`.
 */
const ON_PICTURE = { caption: "on", media: { video: undefined, isShaded: true } } as const;

/**
 * The entry's `contentText` is handed over as the subtitle, so it gets the `subTitle` style of the
 * sheet. A press on the picture opens the link of the first button.
 */
export const HeroBannerCollectionBN = ({ data }: Props) =>
  pictured(data.data).map(([index, entry]) => (
    <StoryBlock
      key={index}
      {...ON_PICTURE}
      of={{ ...entry, subTitle: entry.contentText }}
      s={heroBannerCollectionStyle()}
      ctas={entry.items ?? []}
      onPicture={[open(entry.items?.[0]?.targetLink)]}
    />
  ));

/**
 * The index is the card's place in the CMS list, not among the cards drawn: if the second of three
 * has no picture, the others pass on 0 and 2. For the picture the card's `titleLink` stands in as
 * `targetLink`; the buttons are made from the card as it came.
 */
export const FixedCollectionCardBN = ({ data }: Props) =>
  pictured(data.items).map(([index, card]) => (
    <StoryBlock
      key={index}
      {...ON_PICTURE}
      of={card}
      s={fixedCollectionCardStyle()}
      ctas={buttonsOf(card)}
      onPicture={tilePressed()({ ...card, targetLink: usable(card.titleLink) }, index)}
      onCta={ctaPressed()}
    />
  ));

/**
 * `!!` makes the test give false, which React renders as nothing; a bare empty string outside a
 * text would be an error in React Native.
 */
export const AntiviralCollectionBN = ({ data }: Props) =>
  !!usable(data.appImage) && (
    <StoryBlock
      caption="on"
      media={{ ...ON_PICTURE.media, fit: "contain" }}
      of={data}
      s={antiviralCollectionStyle()}
      onPicture={[open(data.targetLink)]}
    />
  );

/**
 * The tiles are the items of the first entry in `itemsButton`; without such an entry the list is
 * empty.
 */
export const DiscoverNewCollectionBN = ({ data }: Props) => (
  <TileSection
    of={data}
    s={discoverNewCollectionStyle()}
    heading={data.title}
    text={data.contentText}
    items={itemsIn(data.itemsButton)[0]?.items ?? []}
    picture="image"
    fields={["ctaLabel"]}
    caption="on"
  />
);

type RailProps = {
  carouselData: AemComponent;
  /**
   * An empty object stands in when this is undefined; null would pass through as it is.
   */
  productData?: RecomWidget;
  productsRawData?: RecomWidget[];
};

/** Of a component with tabs only the first list shows. */
export function CollectionRecommendation({
  carouselData: of,
  productData = {},
  productsRawData,
}: RailProps) {
  const [list] = getDataforTabs(productData, of, productsRawData).productData;
  // Covers no list, a list without `hits` and one with zero of them, so that no button stands
  // under an empty rail.
  if (!list?.hits?.length) return null;
  // These styles replace just the button of `shopTheCollection`; the rest of that look stays, so
  // `cta` must come after the spread. The CMS label is passed on for NEW_ARRIVAL alone. A press
  // uses the placement and message of the list on show, so rail and opened page go by the same
  // list.
  const s = collectionRecommStyle();
  return (
    <ProductRail
      rail={oneList(list)}
      look={{ ...shopTheCollection, cta: fadingCta(s.button, s.buttonText) }}
      section="Collection"
      ctaLabel={of.componentSelection === AemConstants.NEW_ARRIVAL ? of.ctaLabel : undefined}
      isCtaOwn
      onCtaPress={() => openRecommendationsPLP(navigationRef, list.placement, list.strategyMessage)}
    />
  );
}

/**
 * With W at 400 the picture is 400 by 520 and a button 235 wide. The button height is a minimum,
 * so a label that wraps can make it taller.
 */
const tall = (color: string, buttonHeight: number, fontSize: number) =>
  ({
    media: box(W, W * 1.3),
    ctas: { gap: 12, marginTop: 16 },
    cta: { ...button(color, 5), width: W / 1.7, minHeight: buttonHeight },
    ctaText: centred(f.interMedium, fontSize, c.bn_night_blue),
  }) as const;
/**
 * Puts the caption at the bottom of the picture; the padding is its distance from the edge.
 */
const atFoot = (paddingBottom: number) =>
  ({
    justifyContent: "flex-end",
    alignItems: "center",
    paddingHorizontal: 20,
    paddingBottom,
  }) as const;

const heroBannerCollectionStyle = sheet(() => ({
  ...tall(c.white, W / 9, 14),
  container: { marginBottom: 30 },
  caption: atFoot(35),
  subTitle: centred(f.interBold, 35, c.white),
  title: centred(f.cabin, 35, c.white),
}));

/**
 * Does not use `atFoot`, as the text starts at a seventh of W, about 57 of 400, and is not
 * centred.
 */
const fixedCollectionCardStyle = sheet(() => ({
  ...tall(c.bn_yellow, W / 10, 12),
  container: { marginTop: 10 },
  caption: { justifyContent: "flex-end", paddingStart: W / 7, paddingBottom: 25 },
  title: text(f.interBold, 18, c.white),
  contentText: text(f.interRegular, 16, c.white, { width: "75%", marginTop: 6 }),
}));

const antiviralCollectionStyle = sheet(() => ({
  ...tall(c.bn_yellow, W / 9, 14),
  caption: atFoot(50),
  title: centred(f.interBold, 26, c.white),
  contentText: centred(f.interRegular, 16, c.white, { marginTop: 6 }),
}));

/**
 * A picture takes three quarters of W, so the edge of the next one stays in sight. `ctaLabel` is a
 * text drawn as a pill, and iOS rounds the background of a text only with `overflow: "hidden"`.
 */
const discoverNewCollectionStyle = sheet(() => ({
  container: { marginVertical: 40 },
  heading: centred(f.interBold, 19, c.bn_night_blue),
  text: centred(f.interRegular, 14, c.bn_night_blue, { marginTop: 8, marginHorizontal: 30 }),
  list: { ...rail(10), paddingTop: 20 },
  picture: box(W * 0.75, W * 0.9, 10),
  caption: { alignItems: "center", paddingBottom: 20 },
  ctaLabel: centred(f.interMedium, 12, c.bn_night_blue, {
    paddingVertical: 12,
    paddingHorizontal: 30,
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: c.white,
  }),
}));

/**
 * No fill is given to `button`, so the border is what draws its outline.
 */
const collectionRecommStyle = sheet(() => ({
  button: {
    ...button(undefined, 5),
    width: "70%",
    alignSelf: "center",
    marginTop: 24,
    borderWidth: 1,
    borderColor: c.bn_night_blue,
  },
  buttonText: centred(f.interMedium, 12, c.bn_night_blue),
}));
