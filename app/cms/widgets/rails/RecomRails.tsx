import type { ViewStyle } from "react-native";
import { ImageBackgroundView } from "../../../components/ImageView";
import { useBrandState } from "../../../store/accessors";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent } from "../../../utils/cms";
import { getClickUrl } from "../../../utils/product";
import type { RecomWidget } from "../../../utils/recommendations";
import { AemConstants } from "../../aemConstants";
import { buttonPressed, HOME, onAnalyticsPress, open, press, track } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../BannerText";
import { CricketBall } from "../CricketBall";
import { fadingCta } from "../CtaGroup";
import { DealCountdown } from "../DealCountdown";
import { ProductRail, type RailLook } from "../ProductRail";
import { SectionGate } from "../SectionGate";
import { type RailTab, useRailTabs } from "../useRailTabs";
import { useViewMoreLook } from "../ViewMoreButtonView";
import {
  FilterTab,
  FilterTabBN,
  FilterTabHomeKLV,
  FilterTabNQ,
  FilterTabTLM,
  FilterTabZNR,
} from "./FilterTabs";
import { ProductItemHorizontalTrending } from "./ProductItemHorizontalTrending";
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

type Props = {
  carouselData?: AemComponent;
  productData?: RecomWidget;
  /** All rails of the page, for the tabs. */
  productsRawData?: RecomWidget[];
};

type RecomProps = Props & {
  look: RailLook;
  /** The CMS's title always; else only over tabs, and a single list is headed by what the engine calls it. */
  hasOwnTitle?: boolean;
  /** Norquay's cricket balls frame the heading. */
  hasBalls?: boolean;
  /** The time that is left stands beside the heading. */
  hasCountdown?: boolean;
  /** Shows between the component's dates only. */
  isDated?: boolean;
  /** How many products it takes to show. */
  least?: number;
  /** The tabs stand as the engine sent them. */
  basedOnRecomOrder?: boolean;
  /** Around the rail and its background. */
  style?: ViewStyle;
  /** For tabs that don't report a press themselves. */
  onTabPress?: (name: string) => void;
};

/** Products that the engine chose for a component. */
function RecomRail({
  carouselData = {},
  productData,
  productsRawData,
  look,
  hasOwnTitle = false,
  hasBalls = false,
  hasCountdown = false,
  isDated = false,
  least = 1,
  basedOnRecomOrder,
  style,
  onTabPress,
}: RecomProps) {
  const rail = useRailTabs({
    component: carouselData,
    widget: productData,
    widgets: productsRawData,
    basedOnRecomOrder,
  });
  const { title, ctaLabel = "", bgImage, bgColor, componentSelection } = carouselData;
  const { strategyMessage } = rail.tabs[0]?.widget ?? {};
  const hasTabs = !!rail.tabs[0]?.label;
  const heading = hasTabs || hasOwnTitle ? (usable(title) ?? strategyMessage) : strategyMessage;
  if (!rail.tabs.some(({ widget }) => (widget.hits?.length ?? 0) >= least)) return null;

  const openAll = ({ widget: { hits = [], productsClickAndLabelData }, link }: RailTab) =>
    press(
      track({ clickURL: getClickUrl(hits[0], productsClickAndLabelData) }),
      open(link),
      buttonPressed(ctaLabel, { pfm: title }),
    );
  return (
    <SectionGate of={carouselData} dated={isDated}>
      <ImageBackgroundView
        imageSource={usable(bgImage)}
        style={[style, { backgroundColor: usable(bgColor) }]}
      >
        <ProductRail
          rail={rail}
          look={look}
          section={title}
          ctaLabel={componentSelection === AemConstants.NEW_ARRIVAL ? ctaLabel : undefined}
          onCtaPress={openAll}
          onTabPress={(label) => {
            const name = label.toLowerCase();
            onTabPress?.(name);
            press(onAnalyticsPress(`${name} cta`));
          }}
        >
          {hasBalls && <CricketBall />}
          <BannerText isHeading style={look.headingStyle}>
            {heading}
          </BannerText>
          {hasBalls && <CricketBall />}
          {hasCountdown && <DealCountdown of={carouselData} size={40} />}
        </ProductRail>
      </ImageBackgroundView>
    </SectionGate>
  );
}

export function HomePageTrendingNowBN(props: Props) {
  const { selectedApp: brand } = useBrandState();
  const s = homePageTrendingNowBNstyles();
  return (
    <RecomRail
      {...props}
      hasOwnTitle
      onTabPress={(name) => press(buttonPressed(name, { on: HOME, brand }))}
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

export function HomePageTrendingNowZNR(props: Props) {
  const s = homePageTrendingNowZNRstyles();
  return (
    <RecomRail
      {...props}
      hasOwnTitle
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

export function HomePageTrendingTLM(props: Props) {
  const s = homePageTrendingNowTLMstyles();
  return (
    <RecomRail
      {...props}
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

export function HomePageTrendingQL(props: Props) {
  const s = homePageTrendingNowQLstyles();
  return (
    <RecomRail
      {...props}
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

export function TrendingNowNQHomePage(props: Props) {
  const s = trendingNowNQHomePage();
  return (
    <RecomRail
      {...props}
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
  return (
    <RecomRail
      {...props}
      hasOwnTitle
      hasBalls
      least={2}
      look={{
        style: s.container,
        headStyle: s.containerWc,
        headingStyle: s.titleRecommendedWc,
      }}
    />
  );
}

export function HomeNewArrivalsGR(props: Props) {
  const { selectedApp } = useBrandState();
  const s = newArrivalGRStyles();
  return (
    <RecomRail
      {...props}
      hasOwnTitle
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

export function HomeNewArrivalsKLV(props: Props) {
  const s = homeNewArrivalsKLVStyles();
  return (
    <RecomRail
      {...props}
      hasOwnTitle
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

/** The sparer rail, on the home page without room above it. */
export function ProductListCarouselKLV({
  isFromHome = false,
  ...props
}: Props & { isFromHome?: boolean }) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  const s = productListCarouselStyles(selectedApp);
  return (
    <RecomRail
      {...props}
      isDated
      least={2}
      look={{
        style: isFromHome ? s.containerKLVNew : s.containerKLV,
        headStyle: s.titleContainer,
        headingStyle: selectedBrand?.brand_style.homepage.sectionHeading,
        card: { showColor: false },
      }}
    />
  );
}
