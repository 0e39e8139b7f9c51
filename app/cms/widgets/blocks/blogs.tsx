/*
 * Shows blog posts as rows of cards, one component for each brand, all through one shared wrapper
 * with common defaults. Each component adds its sheet and, where it wants its own, the steps for
 * pressing a card or a button. Two of them take their cards from `useCards`, which may put
 * personalised posts in place of the CMS's. The button's label is worked out once per item, so
 * what is shown and what is reported agree.
 */
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { UIStrings } from "../../../config/uiStrings";
import { openOrderTrackingScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import type { AemComponent, AemItem } from "../../../utils/cms";
import type { EngageData } from "../../placements";
import {
  bannerPressed,
  buttonPressed,
  HOME,
  nameOf,
  onAnalyticsPress,
  open,
  track,
} from "../../press";
import { usable } from "../../sections";
import { CardSection, type CardSectionProps } from "../kinds/CardSection";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, fadingCta, HELD } from "../parts/CtaGroup";
import { TwoColourBar } from "../parts/TwoColourBar";
import { useCards } from "../parts/useCmsItems";
import {
  homeBlogCarouselNQ,
  homeBlogsBN,
  homeBlogsDV,
  homeBlogsKLV,
  homeBlogsTLM,
} from "./blogStyles";

type Props = { data: AemComponent; engageData?: EngageData };

/**
 * Shared by the two components that report a card as a banner press.
 */
const link = ADOBE_LINK_NAME.IMAGE_CLICK;

/** Posts in a row. */
const Blogs = (props: CardSectionProps) => (
  <CardSection
    heading={props.of.title}
    picture="image"
    fields={["title", "subTitle"]}
    shows="all"
    {...props}
  />
);

/**
 * Passes no press steps, so presses are left to what CardSection does by default.
 */
export const HomeBlogsBN = ({ data }: Props) => <Blogs of={data} s={homeBlogsBN()} />;

/**
 * The button's label is lowercased for one report but kept as written for the other, so the two
 * must not be merged.
 */
export const HomeBlogsDV = ({ data }: Props) => (
  <Blogs
    of={data}
    s={homeBlogsDV()}
    held={HELD.dark}
    onCta={(label, to) => [
      buttonPressed(label.toLowerCase(), { on: HOME }),
      onAnalyticsPress(`${label} cta`),
      open(to),
    ]}
  />
);

/**
 * The whole card and its button count as one target here: `tileCta` has a label but no steps, and
 * `onTile` reports the button's label. A post without a usable label is shown and reported with
 * the READ_MORE text.
 */
export function HomeBlogsTLM({ data, engageData }: Props) {
  const label = (item: AemItem) => usable(item.ctaLabel) ?? UIStrings.READ_MORE;
  return (
    <Blogs
      of={data}
      s={homeBlogsTLM()}
      {...useCards(data, engageData, { meanwhile: "own" })}
      fields={["lastUpdate", "title", "subTitle"]}
      tileCta={{ label }}
      onTile={(item) => [
        track(item),
        open(item.targetLink),
        buttonPressed(label(item).toLowerCase()),
      ]}
      held={HELD.tlm}
      onCta={(name, to) => [
        onAnalyticsPress(`${name} cta`),
        open(to),
        buttonPressed(name.toLowerCase()),
      ]}
    />
  );
}

/**
 * Unlike the sheet's sibling for TLM, a card and its button are reported apart: the card by the
 * item's name and index, the button by its label.
 */
export function HomeBlogsKlv({ data, engageData }: Props) {
  const label = (item: AemItem) => usable(item.ctaLabel) ?? UIStrings.EXPLORE;
  return (
    <Blogs
      of={data}
      s={homeBlogsKLV()}
      {...useCards(data, engageData, { meanwhile: "own" })}
      maxLines={{ title: 1, subTitle: 1 }}
      onTile={(item, index) => [
        track(item),
        open(item.targetLink),
        bannerPressed({ link, name: nameOf(item), widget: nameOf(item), index, on: HOME }),
      ]}
      tileCta={{
        label,
        // Repeats `track` and `open` because these steps stand on their own and take nothing from
        // `onTile`.
        steps: (item) => [
          track(item),
          onAnalyticsPress(`${label(item)} cta`),
          open(item.targetLink),
          buttonPressed(label(item).toLowerCase(), { on: HOME }),
        ],
      }}
    />
  );
}

/**
 * Shows three posts at most; without items the optional call gives undefined. The heading is built
 * from the component's subtitle and title, and the bar between them appears only under a usable
 * subtitle. The component itself is the single entry in `ctas`, so the button reads its label and
 * link from the same object as the texts. Its link goes to `openOrderTrackingScreen`, wrapped in a
 * function so that it runs on a press and not while rendering.
 */
export function HomeBlogCarouselNQ({
  componentData: data,
  icid,
}: {
  componentData: AemComponent;
  icid?: string;
}) {
  const s = homeBlogCarouselNQ();
  return (
    <Blogs
      of={data}
      s={s}
      heading={
        <>
          <BannerText style={s.kicker}>{data.subTitle}</BannerText>
          {usable(data.subTitle) && <TwoColourBar height={3} style={s.kickerBar} />}
          <BannerText isHeading style={s.heading}>
            {data.title}
          </BannerText>
        </>
      }
      text={data.contentText}
      items={data.items?.slice(0, 3)}
      fit="contain"
      fields={["subTitle", "title"]}
      overlay={() => <TwoColourBar isOnEdge />}
      onTile={(item, index) => [
        open(item.targetLink),
        bannerPressed({ link, name: nameOf(item), widget: data.subTitle, index, icid, on: HOME }),
      ]}
    >
      <CtaGroup
        ctas={[data]}
        looks={[fadingCta(s.link, s.linkText)]}
        steps={(label, to) => [
          () => openOrderTrackingScreen(navigationRef, "BLOG", to),
          buttonPressed(label, { on: HOME, pfm: data.subTitle }),
        ]}
      />
    </Blogs>
  );
}
