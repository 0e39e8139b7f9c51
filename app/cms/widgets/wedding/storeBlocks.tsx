/*
 * Draws the store's banners, tiles and product rails from CMS data. The banner widgets return one
 * `StoryBlock` for an entry, with a two-coloured strip laid into the picture, and the sheets come
 * from `storeStyles`. The rails and the category carousel check first whether they may show, by
 * the component's `showSection` or by a shared test, and otherwise render nothing.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { ProductListCarousel } from "../../namedWidgets/home";
import { bannerPressed, HOME, open } from "../../press";
import { showRecommendationSection, usable } from "../../sections";
import { ProductBannerwithTitle } from "../category/ProductBannerwithTitle";
import { StoryBlock } from "../kinds/StoryBlock";
import { TileSection } from "../kinds/TileSection";
import { buttonsOf, HELD } from "../parts/CtaGroup";
import { ctaPressed } from "../parts/steps";
import { TwoColourBar } from "../parts/TwoColourBar";
import { ProductRail } from "../rails/ProductRail";
import { oneList } from "../rails/useRailTabs";
import * as styles from "./storeStyles";

type Props = { data: AemComponent };

/**
 * One element serves all the banners and tiles. React elements are immutable, so the same one can
 * appear in many places.
 */
const STRIP = <TwoColourBar isOnEdge />;

/** Norquay's films and pictures, below each other. A film has a label of its own, but its first item's link. */
export function WeddingHeroBanner({ dataList }: { dataList: AemComponent }) {
  // The hook is called once for the whole list, outside the loop, so the number of entries does
  // not change the hook order.
  const { fonts } = useAppTheme();
  return [...(dataList.data ?? []).entries()].map(([index, entry]) => {
    // A film decides the look even if the entry has a picture too: the label is then the entry's
    // own and the strip is left out. An entry with neither is skipped.
    const video = usable(entry.appVideoSrc);
    const { ctaLabel, targetLink } = entry.items?.[0] ?? {};
    if (!video && !usable(entry.appImage)) return null;
    return (
      <StoryBlock
        key={index}
        of={entry}
        s={styles.WeddingBannerStyle(fonts)}
        media={{ video, children: !video && STRIP }}
        ctas={[{ ctaLabel: video ? entry.ctaLabel : ctaLabel, targetLink }]}
        held={{ ...HELD.dark, underlayColor: themeColors.nq_green }}
        onPicture={[open(targetLink), bannerPressed({ index: 1 })]}
      />
    );
  });
}

/**
 * The title doubles as the `pfm` value that goes with the button's press steps.
 */
export const WeddingNewCampaign = ({ data }: Props) => (
  <StoryBlock
    of={data}
    s={styles.newWeddingCampaign()}
    media={{ children: STRIP }}
    underTitle={<TwoColourBar height={3} />}
    onCta={ctaPressed({ on: HOME, pfm: data.title })}
  />
);

/**
 * The strip depends on a usable picture, so an item with texts alone gets no bar. The picture
 * opens the item's `titleLink`, while the buttons are worked out from the item by `buttonsOf`.
 */
export const WeddingShoppingBanner = ({ data }: Props) =>
  [...(data.items ?? []).entries()].map(([index, item]) => (
    <StoryBlock
      key={index}
      of={item}
      s={styles.featuredweddingCollectionBanner()}
      media={{ video: undefined, children: !!usable(item.appImage) && STRIP }}
      ctas={buttonsOf(item)}
      onPicture={[open(usable(item.titleLink))]}
    />
  ));

/**
 * The title is the one field a tile shows, so tiles without a usable one are dropped. `overlay`
 * ignores its tile and returns the same strip for each.
 */
export const WeddingShopByOccasion = ({ data }: Props) => (
  <TileSection
    of={data}
    s={styles.shopByOccasionNQStyle()}
    heading={data.sectionHeader}
    layout="grid"
    shows={({ title }) => !!usable(title)}
    fields={["title"]}
    caption="shaded"
    overlay={() => STRIP}
  />
);

export function WeddingCategoryCarousel({ carouselData: of }: { carouselData: AemComponent }) {
  // The theme hook sits ahead of the `showSection` test, so it runs on hidden renders too and the
  // hook order holds.
  const s = styles.shopByCategorydvStyle(useAppTheme().fonts);
  return of.showSection === AemConstants.SHOW && <ProductBannerwithTitle of={of} s={s} />;
}

type RailProps = {
  carouselData: AemComponent;
  /** The list itself, or an entry that holds it. */
  productData?: RecomWidget & { recs_2_app?: RecomWidget };
};

export function HandPickedForYou({ carouselData: of, productData }: RailProps) {
  // An entry that wraps a list gives up its inner one; otherwise `productData` is itself the list.
  // With no data at all, `list` is undefined and the next test ends the render.
  const list = productData?.recs_2_app ?? productData;
  if (of.showSection !== AemConstants.SHOW || !list?.hits?.length) return null;
  // The list's own message goes before the component's title. The result is both the visible
  // heading and the section name.
  const title = list.strategyMessage ?? of.title;
  // The style is renamed because `title` already stands for the text in this scope.
  const { container, title: headingStyle } = styles.handpickedforyouStyle();
  return (
    <ProductRail
      rail={oneList(list)}
      look={{ style: container, headingStyle }}
      heading={title}
      section={title}
    />
  );
}

/** The frame pulls the next block up into the room under the rail. Without products there is no such room. */
export const NewArrivalWeddingGR = (props: ComponentProps<typeof ProductListCarousel>) =>
  showRecommendationSection(props.carouselData, props.productData) && (
    <View style={styles.newArrivalWeddingStyle().container}>
      <ProductListCarousel {...props} />
    </View>
  );
