/*
 * Turns CMS components into sections of pressable banners and cards. Each component picks its
 * sheet and heading, hands the items to a shared section kind, and supplies a callback that lists
 * the steps of a press: open the link, then report it. Two of them share a wide layout and differ
 * in the fields they read and in what stands on the banner. Which of those two appears depends on
 * whether the data has a section header.
 */
import type { ReactNode } from "react";
import { Pressable, type TextStyle, View } from "react-native";
import { ADOBE_LINK_NAME as LINK } from "../../../analytics/pages/vocabulary";
import { Gradient } from "../../../components/media/Gradient";
import { AppConstants } from "../../../config/appConstants";
import { showCricketItems } from "../../../config/campaigns";
import { UIStrings } from "../../../config/uiStrings";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { bannerPressed, buttonPressed, cardPressed, HOME, nameOf, open } from "../../press";
import { usable } from "../../sections";
import { CardSection } from "../kinds/CardSection";
import { TileSection } from "../kinds/TileSection";
import type { TilesProps } from "../kinds/tiles";
import { BannerText } from "../parts/BannerText";
import { CricketBall } from "../parts/CricketBall";
import type { Cta } from "../parts/CtaGroup";
import { TwoColourBar } from "../parts/TwoColourBar";
import {
  bNStaplesCards,
  featuredCollectionBanner,
  homeShopByOccasionStyles,
  shoppingForBannersZNR,
} from "./bannerStyles";

type Props = { data: AemComponent; icid?: string };

/**
 * The section header serves twice, as the heading shown and as the `pfm` of each press report, so
 * both change together when the CMS changes it.
 */
export function BNStaplesCards({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  return (
    <CardSection
      of={data}
      s={bNStaplesCards(colors, fonts)}
      heading={data.sectionHeader}
      layout="grid"
      fields={["title"]}
      shows="all"
      onTile={(item) => [
        open(item.targetLink),
        buttonPressed(item.title, { on: HOME, pfm: data.sectionHeader }),
      ]}
    />
  );
}

/**
 * A missing `dataList` becomes an empty component, so the fields read below are simply undefined.
 */
export function HomeShopByOccasion({
  dataList: data = {},
  icid,
}: {
  dataList?: AemComponent;
  icid?: string;
}) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  const s = homeShopByOccasionStyles();
  // Comes from the selected brand and is undefined while there is none. In the style array below
  // it stands first, so the left-aligned title for "znr" can override it; for other apps that
  // second entry is false and has no effect.
  const heading = selectedBrand?.brand_style.homepage.sectionHeading as TextStyle;
  return (
    <TileSection
      of={data}
      s={{ ...s, heading: [heading, selectedApp === "znr" && s.titleZNR] }}
      heading={data.sectionHeader}
      layout="grid"
      fields={["title"]}
      maxLines={{ title: 1 }}
      caption="shaded"
      onTile={(item, index) => [
        open(item.targetLink),
        bannerPressed({
          link: LINK.IMAGE_CLICK,
          name: nameOf(item),
          widget: data.sectionHeader,
          index,
          icid,
          on: HOME,
        }),
      ]}
    />
  );
}

/**
 * `of` gives the section's data while `items` is passed apart from it, because the two users keep
 * their banners under different keys.
 */
type WideProps = Pick<TilesProps, "of" | "items" | "onTile"> & {
  /** Norquay's heading while there is cricket. */
  campaignHeading?: string;
  /** What stands on a banner. */
  children: (item: AemItem) => ReactNode;
};

/** Wide banners below each other, each on a rule in two colours. */
function WideBanners({ campaignHeading, children, ...section }: WideProps) {
  const { colors, selectedApp } = useBrandTheme();
  const s = featuredCollectionBanner(colors);
  // One element is placed twice, before and after the heading, so both balls stay alike.
  const ball = <CricketBall size={25} picture="/NQ_Cricket/ball-heading.png?auto=format" />;
  // Gives the heading row only if the campaign flag is on, the app is "nq" and the text is usable.
  // Otherwise the chain ends in a falsy value, which is why the heading below falls back with
  // `||`: with `??` a plain false would pass as the heading and the title would not show.
  const cricketHeading = showCricketItems && selectedApp === "nq" && usable(campaignHeading) && (
    <View style={s.containerWc}>
      {ball}
      <BannerText isHeading style={s.titleRecommendedWc}>
        {campaignHeading}
      </BannerText>
      {ball}
    </View>
  );
  // The overlay lies at the picture's lower end, since the sheet's picture slot has
  // `justifyContent: "flex-end"`. The gradient darkens towards black under the white texts, and
  // the bar follows it in the brand's green and red.
  return (
    <TileSection
      {...section}
      s={s}
      heading={cricketHeading || section.of.title}
      layout="stack"
      overlay={(item) => (
        <>
          <Gradient colors={[c.transparent, c.black]} style={s.linearGradient}>
            {children(item)}
          </Gradient>
          <TwoColourBar green={colors.green} red={colors.red} />
        </>
      )}
    />
  );
}

/**
 * Reads its banners from `data.data`, not `data.items`. The section header is the campaign heading
 * and the reported name, whereas outside the campaign WideBanners shows `data.title`. Each banner
 * is told apart in reports by its `ctaLabel` and index.
 */
function FeaturedCollectionsBanners({ data, icid }: Props) {
  const s = featuredCollectionBanner(useAppTheme().colors);
  return (
    <WideBanners
      of={data}
      items={data.data ?? []}
      campaignHeading={data.sectionHeader}
      onTile={(item, index) => [
        open(item.targetLink),
        bannerPressed({
          name: data.sectionHeader?.trim(),
          widget: item.ctaLabel,
          index,
          icid,
          on: HOME,
        }),
      ]}
    >
      {({ title, ctaLabel }) => (
        <>
          <BannerText style={s.title}>{title}</BannerText>
          <BannerText style={s.label}>{ctaLabel}</BannerText>
        </>
      )}
    </WideBanners>
  );
}

/**
 * Here the campaign heading is the same title that shows without cricket, so only the balls and
 * the style differ. A link goes through `usable` before it is opened. The underlines depend on an
 * exact match of the title, case included; `underlinedApart` comes last, so its bottom margin of
 * 20 replaces the title's 5. The labels under the title are plain text without presses of their
 * own, and they serve as React keys, so they should differ within one banner.
 */
function ShoppingForBanners({ data, icid }: Props) {
  const s = featuredCollectionBanner(useAppTheme().colors);
  return (
    <WideBanners
      of={data}
      items={data.items ?? []}
      campaignHeading={data.title}
      onTile={(item, index) => [
        open(usable(item.titleLink)),
        bannerPressed({
          link: LINK.WIDGET_CLICK,
          name: data.sectionHeader,
          widget: nameOf(item),
          index,
          icid,
          on: HOME,
        }),
      ]}
    >
      {({ title, newLabel, itemsButton }) => (
        <>
          {usable(newLabel) && (
            // A press on the label doesn't open the banner. To a screen reader it is no button.
            <Pressable accessible={false} tabIndex={-1} onPress={() => {}} style={s.badge}>
              <BannerText style={s.badgeText}>{usable(newLabel)}</BannerText>
            </Pressable>
          )}
          <BannerText
            style={[
              s.title,
              title === UIStrings.MEN.toUpperCase() && s.underlined,
              title === AppConstants.MEN && s.underlinedApart,
            ]}
          >
            {title}
          </BannerText>
          <View style={s.labels}>
            {(itemsButton as Cta[] | undefined)?.map(({ ctaLabel }) => (
              <BannerText key={ctaLabel} style={s.label}>
                {ctaLabel}
              </BannerText>
            ))}
          </View>
        </>
      )}
    </WideBanners>
  );
}

/**
 * A missing or empty section header selects the shopping banners. The choice lies between two
 * components, not inside one, so each keeps its own fixed order of hooks when the data changes.
 */
export const NQHomePageBanners = (props: Props) =>
  props.data.sectionHeader ? (
    <FeaturedCollectionsBanners {...props} />
  ) : (
    <ShoppingForBanners {...props} />
  );

/**
 * The heading shows the title as it came, but the report gets it trimmed, so stray spaces from the
 * CMS don't split one section into two names.
 */
export const ShoppingForBannersZNR = ({ data }: Props) => (
  <TileSection
    of={data}
    s={shoppingForBannersZNR()}
    heading={data.title}
    layout="grid"
    fields={["title"]}
    caption="on"
    onTile={(item, index) => [
      open(usable(item.titleLink)),
      cardPressed(data.title?.trim(), LINK.BANNER_CLICK, index, { name: item.title, on: HOME }),
    ]}
  />
);
