/*
 * Fits CMS components and recommendation lists to the shared blocks for stories, tiles, deals and
 * rails. Looks come from `campaignStyles`; where a sheet holds more than the shared block needs,
 * the widget takes out the extra styles for its own views and passes on the rest as `s`. What a
 * press does is written as a list of steps, which either goes to the block or is run here through
 * `press`. Several widgets return `null` when the picture or the products they depend on are
 * missing.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { ProductItemHorizontal } from "../../../components/product/ProductItemHorizontal";
import { AppConstants } from "../../../config/appConstants";
import { openRecommendationsPLP } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { withQuery } from "../../../utils/catalogue/images";
import { getClickUrl } from "../../../utils/catalogue/product";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import { type AemComponent, type AemItem, filterListData } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import {
  analyticPress,
  bannerPressed,
  buttonPressed,
  HOME,
  nameOf,
  open,
  press,
  track,
} from "../../press";
import { showRecommendationSection, usable } from "../../sections";
import { FlashDeal } from "../kinds/FlashDeal";
import { StoryBlock } from "../kinds/StoryBlock";
import { TileSection } from "../kinds/TileSection";
import { TitleBlock } from "../kinds/TitleBlock";
import { BannerText } from "../parts/BannerText";
import { ctaLook, HELD } from "../parts/CtaGroup";
import { HELD_NQ } from "../parts/shapes";
import { usePictureRatio } from "../parts/usePictureRatio";
import { ProductRail } from "../rails/ProductRail";
import { oneList } from "../rails/useRailTabs";
import * as styles from "./campaignStyles";

/** `index` is the component's place on the page. */
type Props = { componentData: AemComponent; index?: number };

/** Asks for the campaign's pictures with a transparent background. */
const cutOut = (items: readonly AemItem[] = []) =>
  items.map((item) => ({ ...item, appImage: withQuery(usable(item.appImage), "fmt=png-alpha") }));

/**
 * The list is cut to its first entry before it is filtered. If the filter drops that entry,
 * nothing is shown; the second entry does not move up.
 */
export function HeroBannerBW({ componentData, index }: Props) {
  const [banner] = filterListData(componentData.data?.slice(0, 1) ?? []);
  if (!banner || !usable(banner.appImage)) return null;
  const { ctaLabel, targetLink } = banner.items?.[0] ?? {};
  // These two styles are kept out of `s` because the texts they belong to are drawn here, in
  // `underText`.
  const { subTitle, contentText, ...s } = styles.heroBannerBW();
  const color = banner.bannerTextColor;
  // One list serves both the picture and the button, so either press opens the same link and is
  // reported in the same way. The link is that of the banner's first item.
  const steps = [
    open(targetLink),
    track(banner),
    analyticPress(banner),
    bannerPressed({ name: nameOf(banner), widget: AppConstants.HERO_BANNER, index, on: HOME }),
  ];
  // With `pointerEvents="none"` the texts take no touches, so a tap on them reaches what lies
  // beneath. The button is offered when there is a link to open; otherwise the list of buttons is
  // empty.
  return (
    <StoryBlock
      of={banner}
      s={s}
      caption="on"
      media={{
        image: withQuery(banner.appImage, "auto=format"),
        video: undefined,
        isShaded: true,
        priority: "high",
      }}
      titleColor={color}
      underText={
        <View pointerEvents="none">
          <BannerText color={color} style={subTitle}>
            {banner.subTitle}
          </BannerText>
          <BannerText color={color} style={contentText}>
            {banner.contentText}
          </BannerText>
        </View>
      }
      ctas={usable(targetLink) ? [{ ctaLabel, targetLink }] : []}
      held={HELD_NQ}
      onPicture={steps}
      onCta={() => steps}
    />
  );
}

/**
 * `block` and `logo` dress the frame and the picture here, and the remaining styles go to
 * `TitleBlock`.
 */
export function TitleLogoBW({ componentData: of }: Props) {
  const { block, logo, ...s } = styles.titleLogoBW();
  return (
    <View style={block}>
      <Picture source={usable(of.logo)} fit="contain" style={logo} />
      <TitleBlock of={of} s={s} isHtml />
    </View>
  );
}

/**
 * The CMS `height` is a word, not a number. "small" stacks the items and fits the whole background
 * in; any other value, or none, gives a rail over a background that covers. The sheet takes the
 * same word to size the pictures, so the two must agree on its spelling.
 */
export function FlashDealBannerBW({ componentData: of }: Props) {
  const isSmall = of.height === "small";
  return (
    <FlashDeal
      of={of}
      s={styles.flashDealBannerBW(usable(of.height), !!usable(of.bgImage))}
      background={{ source: of.bgImage, fit: isSmall ? "contain" : "cover" }}
      counter={null}
      items={cutOut(of.items)}
      layout={isSmall ? "stack" : "rail"}
      fit="contain"
      shows="all"
    />
  );
}

/**
 * `index` falls back to 0, so a block that is not told its place is styled as the first on the
 * page.
 */
export function DiscoverMoreBW({ componentData: of, index = 0 }: Props) {
  // This hook has to run before the return below, or the number of hooks would change once a
  // picture arrives. The ratio is 1 for as long as none is known.
  const ratio = usePictureRatio(of.appImage) ?? 1;
  const { block, first, heading, ...s } = styles.discoverMoreBW();
  if (!usable(of.appImage)) return null;
  // Heading, picture and button all get these same steps.
  const steps = [track(of as AemItem), open(of.targetLink), buttonPressed(of.ctaLabel)];
  return (
    <View style={[block, index === 0 && first]}>
      <Touch role="link" onPress={() => press(...steps)}>
        <BannerText isHeading style={heading}>
          {of.title}
        </BannerText>
        <BannerText style={heading}>{of.subTitle}</BannerText>
      </Touch>
      <StoryBlock
        of={of}
        s={s}
        caption="on"
        media={{ ratio, fit: "contain", video: undefined, isShaded: !!usable(of.contentText) }}
        textColor={of.titleColor}
        held={HELD.tlm}
        onPicture={steps}
        onCta={() => steps}
      />
    </View>
  );
}

/**
 * The heading is the component's title, but the report is named after its `sectionHeader`, and the
 * tile's own `ctaLabel` is sent as the widget.
 */
export const FeaturedCollectionsBW = ({ componentData: of }: Props) => (
  <TileSection
    of={of}
    s={styles.featuredCollectionBanner()}
    heading={of.title}
    items={cutOut(of.data)}
    layout="stack"
    fit="contain"
    fields={["title"]}
    onTile={({ targetLink, ctaLabel }, index) => [
      open(targetLink),
      bannerPressed({ name: of.sectionHeader?.trim(), widget: ctaLabel, index, on: HOME }),
    ]}
  />
);

/**
 * The fixed props follow the spread, so they win over those the rail passes. It is declared at
 * module level to keep one identity: a component created during render would be a new type each
 * time, and React would mount every card afresh.
 */
const ProductItemHorizontalBW = (props: ComponentProps<typeof ProductItemHorizontal>) => (
  <ProductItemHorizontal
    {...props}
    imageWidth={W * 0.608}
    imageScale={1 / 0.676}
    namesColor
    texts={styles.productTextsBW()}
  />
);

type RailProps = { carouselData: AemComponent; productsRawData?: RecomWidget[] };

/** Shows the first list that the engine has for the page, even if it was chosen for another component. */
export function HomeRecommendedBW({ carouselData: of, productsRawData }: RailProps) {
  // Missing or empty data leaves `list` undefined, and the next line then ends the render.
  const list = productsRawData?.[0];
  if (!list || !showRecommendationSection(of, list)) return null;
  const s = styles.homeRecommendedBW();
  const held = { underlayColor: c.nq_green, underlayTextColor: c.white };
  // `||` lets an empty `strategyMessage` fall back to the component's title as well as a missing
  // one. The click report takes its address from the first product of the list.
  const openAll = () =>
    press(track({ clickURL: getClickUrl(list.hits?.[0], list.productsClickAndLabelData) }), () =>
      openRecommendationsPLP(navigationRef, list.placement, list.strategyMessage || of.title),
    );
  // The button is given a label for new arrivals only; for any other selection the label is
  // `undefined`.
  return (
    <ProductRail
      rail={oneList(list)}
      look={{
        style: s.container,
        card: { Item: ProductItemHorizontalBW },
        thumb: { style: s.track, thumbStyle: s.thumb },
        cta: ctaLook(s.cta, s.ctaText, held),
      }}
      section={of.title}
      ctaLabel={of.componentSelection === AemConstants.NEW_ARRIVAL ? of.ctaLabel : undefined}
      isCtaOwn
      onCtaPress={openAll}
    />
  );
}
