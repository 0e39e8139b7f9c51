/*
 * Draws rails of recommended products, one exported component for each design, all through
 * `RecomRail`. An exported component reads its styles and passes a look with a few switches; it
 * spreads its own props first, so what it sets itself wins. `RecomRail` turns the CMS component
 * and the engine's lists into tabs, settles heading, background and button, and draws nothing when
 * there are no products to show. `ProductRail` then keeps the list on screen and hands the current
 * tab back when the button is pressed.
 */
import type { ViewStyle } from "react-native";
import { ImageBackgroundView } from "../../../components/media/ImageView";
import { openRecommendationsPLP } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useBrandState } from "../../../store/accessors";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import { getClickUrl } from "../../../utils/catalogue/product";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { buttonPressed, HOME, onAnalyticsPress, open, press, type Step, track } from "../../press";
import { showRecommendationSection, usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { CricketBall } from "../parts/CricketBall";
import { fadingCta } from "../parts/CtaGroup";
import { DealCountdown } from "../parts/DealCountdown";
import { SectionGate } from "../parts/SectionGate";
import { useViewMoreLook } from "../parts/ViewMoreButtonView";
import {
  FilterTab,
  FilterTabBN,
  FilterTabHomeKLV,
  FilterTabNQ,
  FilterTabTLM,
  FilterTabZNR,
} from "./FilterTabs";
import { ProductItemHorizontalTrending } from "./ProductItemHorizontalTrending";
import { ProductRail, type RailLook } from "./ProductRail";
import {
  homeNewArrivalsKLVStyles,
  homePageTrendingNowBNstyles,
  homePageTrendingNowQLstyles,
  homePageTrendingNowTLMstyles,
  homePageTrendingNowZNRstyles,
  homeRecommendedStyles,
  newArrivalGRStyles,
  productListCarouselStyles,
  trendingNowNQHomePage,
} from "./railStyles";
import { oneList, type RailTab, useRailTabs } from "./useRailTabs";

/**
 * `carouselData` is what the CMS says of the rail and `productData` the engine's list for it.
 * Either may be missing: the first then counts as an empty component, and without products the
 * rail draws nothing.
 */
type Props = {
  carouselData?: AemComponent;
  productData?: RecomWidget;
  /** All rails of the page, for the tabs. */
  productsRawData?: RecomWidget[];
};

type RecomProps = Props & {
  look: RailLook;
  /**
   * The heading: the CMS's title, or the engine's name of the first list. "either": the title over tabs, else the name.
   */
  headedBy?: "title" | "list" | "either";
  /** Norquay's cricket balls frame the heading. */
  hasBalls?: boolean;
  /** The time that is left stands beside the heading. */
  hasCountdown?: boolean;
  /** Shows between the component's dates only. */
  isDated?: boolean;
  /** Never has tabs, whatever the CMS lists. It needs two products to show, and its button opens the engine's list. */
  isOneList?: boolean;
  /** What the cards' reports call the rail, when not by its title. */
  section?: string;
  /** The tabs stand in the engine's order, not in the CMS's. */
  basedOnRecomOrder?: boolean;
  /** Around the rail and its background. */
  style?: ViewStyle;
  /** Where the CMS names no colour. */
  background?: string;
  /**
   * Called at the press with the button's label and the CMS's title. A rail with `isOneList` does
   * not call it.
   */
  ctaReport?: (label: string, title?: string) => Step;
  /** Beside what the strip itself reports. */
  tabReports?: (name: string) => Step[];
};

/**
 * Differs from `onPageShown` only in that it names the home page; the other passes no page.
 */
const onHomePage = (label: string, pfm?: string) => buttonPressed(label, { on: HOME, pfm });
const onPageShown = (label: string, pfm?: string) => buttonPressed(label, { pfm });
/**
 * The name arrives in lower case from `RecomRail`, so a tab "Men" is reported as "men cta".
 */
const tabClicked = (name: string) => [onAnalyticsPress(`${name} cta`)];

/** Products that the engine chose for a component. */
function RecomRail({
  carouselData = {},
  productData,
  productsRawData,
  look,
  headedBy = "title",
  hasBalls = false,
  hasCountdown = false,
  isDated = false,
  isOneList = false,
  section = carouselData.title,
  basedOnRecomOrder,
  style,
  background,
  ctaReport = onHomePage,
  tabReports = tabClicked,
}: RecomProps) {
  // Called even when `isOneList` sets its result aside, because React needs the same hooks in the
  // same order on each render.
  const tabbed = useRailTabs({
    component: carouselData,
    widget: productData,
    widgets: productsRawData,
    basedOnRecomOrder,
  });
  const rail = isOneList ? oneList(productData ?? {}) : tabbed;
  const { title, ctaLabel = "", bgImage, bgColor, componentSelection } = carouselData;
  // Taken from the first tab and not from the chosen one, so a heading that uses the engine's name
  // stays as it is when the user changes tabs.
  const { strategyMessage } = rail.tabs[0]?.widget ?? {};
  // This asks the data and not the look: a first tab with a label counts as tabs even where the
  // look has no strip or `minTabs` keeps it hidden.
  const hasTabs = !!rail.tabs[0]?.label;
  // All three candidates are built and `headedBy` picks one. For "either", a title "Just landed"
  // over a single unlabelled list called "For you" gives "For you"; with a labelled first tab it
  // gives "Just landed".
  const heading = { title, list: strategyMessage, either: hasTabs ? title : strategyMessage }[
    headedBy
  ];
  // One element serves both sides of the heading. It depends on the heading that was picked, so
  // balls never frame an empty one.
  const ball = hasBalls && usable(heading) && <CricketBall />;
  // A one-list rail leaves the decision to `showRecommendationSection`. The others need one tab
  // with at least one product, so an empty tab beside a full one does not hide the rail.
  const hasProducts = isOneList
    ? showRecommendationSection(carouselData, productData)
    : rail.tabs.some(({ widget }) => widget.hits?.length);
  if (!hasProducts) return null;

  // Receives the tab that is current at the press, so the link and the tracked product belong to
  // the list on screen and not to the first one.
  const openAll = ({ widget, link }: RailTab) => {
    const { hits = [], productsClickAndLabelData, placement } = widget;
    // The click is tracked by the first product of the tab's list, since the button itself stands
    // for no single product.
    const tracked = track({ clickURL: getClickUrl(hits[0], productsClickAndLabelData) });
    // The list's name falls back on the title with `||`, so an empty name from the engine is
    // passed over as well as a missing one.
    const openList = () =>
      openRecommendationsPLP(navigationRef, placement, strategyMessage || title);
    // A one-list rail opens the engine's list by its placement and needs no link. The others
    // follow the tab's link, so "Women" with "/c/women" opens that page, and then report the label
    // with the title.
    if (isOneList) press(tracked, openList);
    else press(tracked, open(link), ctaReport(ctaLabel, title));
  };
  // The heading goes in among the children because `ProductRail` puts those after its own heading,
  // and a ball has to stand before this one. The button's label is passed on only where the CMS
  // selected new arrivals. A usable colour from the CMS goes before `background`.
  return (
    <SectionGate of={carouselData} dated={isDated}>
      <ImageBackgroundView
        imageSource={usable(bgImage)}
        style={[style, { backgroundColor: usable(bgColor) ?? background }]}
      >
        <ProductRail
          rail={rail}
          look={look}
          section={section}
          ctaLabel={componentSelection === AemConstants.NEW_ARRIVAL ? ctaLabel : undefined}
          isCtaOwn={isOneList}
          onCtaPress={openAll}
          onTabPress={(label) => press(...tabReports(label.toLowerCase()))}
        >
          {ball}
          <BannerText isHeading style={look.headingStyle}>
            {heading}
          </BannerText>
          {ball}
          {hasCountdown && <DealCountdown of={carouselData} size={40} />}
        </ProductRail>
      </ImageBackgroundView>
    </SectionGate>
  );
}

/**
 * Setting `tabReports` replaces the default, so `tabClicked` is called here again to keep its
 * report beside the one that names the brand.
 */
export function HomePageTrendingNowBN(props: Props) {
  const { selectedApp: brand } = useBrandState();
  const s = homePageTrendingNowBNstyles();
  return (
    <RecomRail
      {...props}
      tabReports={(name) => [buttonPressed(name, { on: HOME, brand }), ...tabClicked(name)]}
      look={{
        style: s.imageBg,
        headingStyle: s.tittleText,
        Tabs: FilterTabBN,
        textStyle: s.textStyle,
        card: { Item: ProductItemHorizontalTrending },
        thumb: { style: s.animatedcontainer, thumbStyle: s.animatedstyle },
        cta: fadingCta(s.buttonstyle, s.itemTitleStyle),
      }}
    />
  );
}

/**
 * An empty array from `tabReports` means that a change of tab adds no step of its own here, and
 * the button's report leaves out the home page.
 */
export function HomePageTrendingNowZNR(props: Props) {
  const s = homePageTrendingNowZNRstyles();
  return (
    <RecomRail
      {...props}
      ctaReport={onPageShown}
      tabReports={() => []}
      look={{
        style: s.imageBg,
        headingStyle: s.titleText,
        Tabs: FilterTabZNR,
        textStyle: s.textStyle,
        thumb: { style: s.animatedcontainer, thumbStyle: s.animatedstyle },
        cta: fadingCta(s.buttonstyle, s.itemTitleStyle),
      }}
    />
  );
}

/**
 * With one labelled list no strip shows, since `minTabs` is 2, yet the heading is still the CMS's
 * title.
 */
export function HomePageTrendingTLM(props: Props) {
  const s = homePageTrendingNowTLMstyles();
  return (
    <RecomRail
      {...props}
      headedBy="either"
      look={{
        style: s.container,
        headingStyle: s.tittleText,
        Tabs: FilterTabTLM,
        minTabs: 2,
        thumb: { style: s.animatedcontainer, thumbStyle: s.animatedstyle },
        cta: {
          style: s.buttonstyle,
          textStyle: s.btnTextStyle,
          underlayColor: c.tlm_light_blue,
          underlayTextColor: c.tlm_navy_blue,
        },
      }}
    />
  );
}

/**
 * `from` is taken out of the props because it only decides the background. On a microsite none is
 * set, so what lies behind shows through unless the CMS names a colour; elsewhere it is white. The
 * look has no `Tabs`, so the user stays on the first list.
 */
export function HomePageTrendingQL({ from, ...props }: Props & { from?: "microsite" }) {
  const s = homePageTrendingNowQLstyles();
  return (
    <RecomRail
      {...props}
      headedBy="either"
      background={from === "microsite" ? undefined : c.white}
      ctaReport={onPageShown}
      look={{
        style: s.container,
        headingStyle: s.tittleText,
        thumb: { style: s.animatedcontainer, thumbStyle: s.animatedstyle },
        cta: {
          style: s.buttonstyle,
          textStyle: s.btnTextStyle,
          underlayColor: c.ql_yellow,
          underlayTextColor: c.textBlack1,
        },
      }}
    />
  );
}

/**
 * The heading names the first list and keeps doing so when another tab is chosen. No `thumb` is
 * given, so the list scrolls without one.
 */
export function TrendingNowNQHomePage(props: Props) {
  const s = trendingNowNQHomePage();
  return (
    <RecomRail
      {...props}
      headedBy="list"
      hasBalls
      look={{
        style: s.mainContaoiner,
        headStyle: s.containerWc,
        headingStyle: s.titleRecommendedWc,
        Tabs: FilterTabNQ,
        listStyle: s.list,
        cta: {
          style: s.ctaLabelContainer,
          textStyle: s.ctaLabel,
          underlayColor: c.textBlack3,
          underlayTextColor: c.textWhite,
        },
      }}
    />
  );
}

export function HomeRecommended(props: Props) {
  const s = homeRecommendedStyles();
  // An unusable title changes two things together: the engine's name becomes the heading, and the
  // balls go.
  const hasTitle = !!usable(props.carouselData?.title);
  return (
    <RecomRail
      {...props}
      headedBy={hasTitle ? "title" : "list"}
      hasBalls={hasTitle}
      isOneList
      look={{
        style: s.container,
        headStyle: s.containerWc,
        headingStyle: s.titleRecommendedWc,
        cta: {
          style: s.buttonView,
          textStyle: s.buttonText,
          underlayColor: c.nq_green,
          underlayTextColor: c.textWhite,
        },
      }}
    />
  );
}

/**
 * The margin goes to `style`, around the background, so the space under the rail is not painted
 * with it. The countdown is left out for the brand "gr" alone, while the dates limit the rail for
 * all brands. The button's label is reported in lower case, "View all" as "view all".
 */
export function HomeNewArrivalsGR(props: Props) {
  const { selectedApp } = useBrandState();
  const s = newArrivalGRStyles();
  return (
    <RecomRail
      {...props}
      ctaReport={(label) => buttonPressed(label.toLowerCase(), { on: HOME })}
      isDated
      hasCountdown={selectedApp !== "gr"}
      style={s.imageBg}
      look={{
        headStyle: s.titleContainer,
        headingStyle: s.sectionHeading,
        Tabs: FilterTab,
        tabsStyle: s.filterTab,
        cta: useViewMoreLook(s.viewMoreContainer),
      }}
    />
  );
}

/**
 * The tabs follow the engine's order, so its first list is the one the rail takes as first. The
 * heading remains the CMS's title either way.
 */
export function HomeNewArrivalsKLV(props: Props) {
  const s = homeNewArrivalsKLVStyles();
  return (
    <RecomRail
      {...props}
      basedOnRecomOrder
      look={{
        style: s.container,
        headStyle: s.titleContainer,
        headingStyle: s.title,
        Tabs: FilterTabHomeKLV,
        tabsStyle: s.tabContaierStyle,
        card: { showColor: false },
        cta: useViewMoreLook(s.buttonStyle),
      }}
    />
  );
}

/** A plain rail without tabs, on the home page without room above it. */
export function ProductListCarouselKLV({
  isFromHome = false,
  ...props
}: Props & { isFromHome?: boolean }) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  // The sheet depends on the brand, which decides where the heading stands and the space under it.
  // The cards' reports use the engine's name like the heading does; if that is undefined, the
  // default in `RecomRail` puts the CMS's title in its place.
  const s = productListCarouselStyles(selectedApp);
  return (
    <RecomRail
      {...props}
      isDated
      isOneList
      headedBy="list"
      section={props.productData?.strategyMessage}
      look={{
        style: isFromHome ? s.containerKLVNew : s.containerKLV,
        headStyle: s.titleContainer,
        headingStyle: selectedBrand?.brand_style.homepage.sectionHeading,
        card: { showColor: false },
      }}
    />
  );
}
