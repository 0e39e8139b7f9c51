/*
 * Contains the sections of the cricket landing page. Each takes a CMS component as its prop, picks
 * the fields it needs and hands them, with sheets from cricketStyles, to the shared section that
 * does the drawing. Presses are described as steps for the shared press helpers, so navigation and
 * tracking travel together. The page table loads this module on demand and finds the sections by
 * their export names, so a renamed export must be renamed there too.
 */
import { View } from "react-native";
import { CTCricketGameClicked } from "../../../analytics/crm/app";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { buttonPressed, HOME, nameOf, open, press, track } from "../../../cms/press";
import { showRecommendationSection, usable } from "../../../cms/sections";
import { CardSection } from "../../../cms/widgets/kinds/CardSection";
import { StoryBlock } from "../../../cms/widgets/kinds/StoryBlock";
import { TileSection } from "../../../cms/widgets/kinds/TileSection";
import { LookCards, ShareButton } from "../../../cms/widgets/looks/LookCards";
import { isCounted, useLookCount } from "../../../cms/widgets/looks/useLookCount";
import { BannerText } from "../../../cms/widgets/parts/BannerText";
import { CtaGroup, ctaLook } from "../../../cms/widgets/parts/CtaGroup";
import { MediaBlock } from "../../../cms/widgets/parts/MediaBlock";
import { ctaPressed, tilePressed } from "../../../cms/widgets/parts/steps";
import { TwoColourBar } from "../../../cms/widgets/parts/TwoColourBar";
import { ProductRail } from "../../../cms/widgets/rails/ProductRail";
import { oneList } from "../../../cms/widgets/rails/useRailTabs";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { openOrderTrackingScreen, openRecommendationsPLP } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { getClickUrl } from "../../../utils/catalogue/product";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent, LookEntry } from "../../../utils/cms";
import { campaignImage, cricketPredictionTexts } from "../state/cricketPredictionTexts";
import { cricketStyles } from "./styles";

type Props = { of: AemComponent };

/**
 * Used as a step by the banner below. It navigates first and reports the click after that.
 */
function openGame() {
  NavigationService.navigate(navigationRef, ROUTE_NAMES.WORLD_CUP_NQ_GAME_SCREEN);
  CTCricketGameClicked("halvik-league");
}

/** A tall picture. That of the game opens it, whatever its link says. */
export function BannerImageWorldCup({ of, isWinBig }: Props & { isWinBig?: boolean }) {
  // The banner's fields may sit in the first entry of data or on the component itself. The link is
  // sought in the same spirit: the banner's own, then that of its first item. The || also passes
  // over an empty link, which ?? would keep.
  const banner = of.data?.[0] ?? of;
  const link = banner.targetLink || banner.items?.[0]?.targetLink;
  // The game's banner has a step even without a link. Any other banner without one gets no step,
  // and then no onPress either, so the picture doesn't pose as a button that does nothing. The
  // heights add a fixed part to W: at 375 the game's banner is 779 high, the others 598.
  const step = isWinBig ? openGame : link && open(link);
  return (
    <MediaBlock
      image={banner.appImage}
      fit="contain"
      label={nameOf(banner)}
      style={isWinBig ? { height: W + 404, marginTop: 70 } : { height: W + 223 }}
      onPress={step ? () => press(step) : undefined}
    />
  );
}

export const NewCampaignWorldCup = ({ of }: Props) => {
  // StoryBlock takes a single sheet, so the two are merged: common brings the container, heading
  // and button, story the media and the text. The bar of two colours is drawn only over a usable
  // image, and not when there is a usable video.
  const { common, story } = cricketStyles();
  return (
    <StoryBlock
      of={of}
      s={{ ...common, ...story }}
      media={{
        children: !usable(of.appVideoAem) && usable(of.appImage) && <TwoColourBar isOnEdge />,
      }}
      held={{ underlayColor: c.nq_red }}
      onCta={ctaPressed({ on: HOME })}
    />
  );
};

export function RecommendationWorldCup({ of, products = {} }: Props & { products?: RecomWidget }) {
  // Products default to an empty object, so this check and the destructuring below also work when
  // the page has no rail for the component.
  if (!showRecommendationSection(of, products)) return null;
  const { common, rail } = cricketStyles();
  const { hits, productsClickAndLabelData, placement, strategyMessage } = products;
  // The strategy's message, if there is one, replaces the CMS title, both on the rail and on the
  // list that its button opens. The section prop keeps the CMS title, so it doesn't change with
  // the message. The button's tracking takes its address from the first hit.
  const heading = strategyMessage || of.title;
  return (
    <ProductRail
      rail={oneList(products)}
      look={{
        style: common.container,
        headStyle: rail.head,
        headingStyle: rail.heading,
        card: { textColor: c.white },
        cta: ctaLook(common.cta, common.ctaText, { underlayColor: c.nq_green }),
      }}
      heading={heading}
      section={of.title}
      ctaLabel={of.ctaLabel}
      isCtaOwn
      onCtaPress={() =>
        press(track({ clickURL: getClickUrl(hits?.[0], productsClickAndLabelData) }), () =>
          openRecommendationsPLP(navigationRef, placement, heading),
        )
      }
    >
      <SvgUriView uri={campaignImage("bat-left-white.svg")} style={rail.bat} />
    </ProductRail>
  );
}

/**
 * Allows the positions 0 to 3. A look must also pass isCounted, so fewer than four may appear.
 */
const MOST_LOOKS = 4;
const openGallery = () => NavigationService.navigate(navigationRef, ROUTE_NAMES.LOOK_BOOK_GALLERY);

export function ShopTheLookWorldCup({ of }: Props) {
  // Here data is an object with nested items, not the list that the banner reads from the same
  // field, hence the cast. If any level is missing, the entries become an empty list.
  const embedded = of.data as { items?: { ichildItems?: LookEntry[] }[] } | undefined;
  const entries = embedded?.items?.[0]?.ichildItems ?? [];
  // Called before the early return, with an empty list if need be, because React needs the same
  // hooks in each render. The section then disappears when no look is counted.
  const { countCategoryIdArray } = useLookCount(entries);
  if (countCategoryIdArray.length === 0) return null;
  const { common, looks } = cricketStyles();
  return (
    <View style={common.container}>
      <View style={looks.head}>
        <BannerText isHeading style={looks.heading}>
          {of.title}
        </BannerText>
        <SvgUriView
          uri={campaignImage(cricketPredictionTexts.BAT_RIGHT_WHITE_IMAGE)}
          style={looks.bat}
        />
      </View>
      <LookCards
        data={entries}
        shows={(look, at) => at < MOST_LOOKS && isCounted(countCategoryIdArray)(look)}
        s={looks}
        fit="contain"
      >
        {(look) => <ShareButton look={look} style={looks.share} />}
      </LookCards>
      <CtaGroup
        ctas={[of]}
        looks={[ctaLook(common.cta, common.ctaText)]}
        steps={(label) => [openGallery, buttonPressed(label.toLowerCase())]}
      />
    </View>
  );
}

/**
 * Asks for all tiles, in a stack; unlike the looks and the posts, they have no upper limit here.
 */
export const ShopByCategoryWorldCup = ({ of }: Props) => {
  const { common, occasions } = cricketStyles();
  return (
    <TileSection
      of={of}
      s={{ container: common.container, heading: common.heading, ...occasions }}
      heading={of.sectionHeader}
      layout="stack"
      fit="contain"
      shows="all"
      onTile={tilePressed({ on: HOME })}
    />
  );
};

/**
 * The first three posts, in the order of the CMS. A shorter list is shown whole, and a missing one
 * becomes an empty list.
 */
const MOST_POSTS = 3;

export const BlogWorldCup = ({ of }: Props) => {
  // The component's subTitle goes into the tracking of both the tiles and the button, so the two
  // can be told to belong to one widget. The button passes its link to openOrderTrackingScreen
  // with "BLOG" as the second argument; it is the blog's link that opens, not an order.
  const { common, blog } = cricketStyles();
  return (
    <CardSection
      of={of}
      s={{ container: common.container, heading: common.heading, ...blog }}
      heading={of.title}
      text={of.contentText}
      items={of.items?.slice(0, MOST_POSTS) ?? []}
      layout="stack"
      picture="image"
      fit="contain"
      fields={["title", "subTitle"]}
      onTile={tilePressed({ on: HOME, widget: of.subTitle, link: ADOBE_LINK_NAME.IMAGE_CLICK })}
    >
      <CtaGroup
        ctas={[of]}
        looks={[ctaLook(common.cta, common.ctaText)]}
        steps={(label, link) => [
          () => openOrderTrackingScreen(navigationRef, "BLOG", link),
          buttonPressed(label, { on: HOME, pfm: of.subTitle }),
        ]}
      />
    </CardSection>
  );
};
