import { StyleSheet } from "react-native";
import { ImageBackgroundView } from "../../../components/ImageView";
import { useBrandState } from "../../../store/accessors";
import type { AemComponent } from "../../../utils/cms";
import { getClickUrl } from "../../../utils/product";
import type { RecomWidget } from "../../../utils/recommendations";
import { AemConstants } from "../../aemConstants";
import { buttonPressed, HOME, onAnalyticsPress, open, press, track } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../BannerText";
import { CricketBall } from "../CricketBall";
import { DealCountdown } from "../DealCountdown";
import { ProductRail } from "../ProductRail";
import { SectionGate } from "../SectionGate";
import { type RailTab, useRailTabs } from "../useRailTabs";
import { useViewMoreLook } from "../ViewMoreButtonView";
import { RAIL_LOOKS, type RecomLook } from "./railLooks";

type Props = {
  carouselData?: AemComponent;
  productData?: RecomWidget;
  /** All rails of the page, for the tabs. */
  productsRawData?: RecomWidget[];
};

/** Products that the engine chose for a component, in the look of a brand. */
function RecomRail({
  kind,
  carouselData = {},
  productData,
  productsRawData,
}: Props & { kind: keyof typeof RAIL_LOOKS }) {
  const look: RecomLook = RAIL_LOOKS[kind];
  const { selectedApp } = useBrandState();
  const viewMore = useViewMoreLook(styles.viewMore);
  const rail = useRailTabs({
    component: carouselData,
    widget: productData,
    widgets: productsRawData,
    inRecomOrder: kind === "klv",
  });
  const { title, ctaLabel = "", bgImage, bgColor, componentSelection } = carouselData;
  const { strategyMessage } = rail.tabs[0]?.widget ?? {};
  const hasTabs = !!rail.tabs[0]?.label;
  const heading =
    hasTabs || look.hasOwnTitle ? (usable(title) ?? strategyMessage) : strategyMessage;
  const least = look.least ?? 1;
  if (!rail.tabs.some(({ widget }) => (widget.hits?.length ?? 0) >= least)) return null;

  const openAll = ({ widget: { hits = [], productsClickAndLabelData }, link }: RailTab) =>
    press(
      track({ clickURL: getClickUrl(hits[0], productsClickAndLabelData) }),
      open(link),
      buttonPressed(ctaLabel, { pfm: title }),
    );
  const tabPressed = (label: string) => {
    const name = label.toLowerCase();
    press(onAnalyticsPress(`${name} cta`), buttonPressed(name, { on: HOME }));
  };
  return (
    <SectionGate of={carouselData} dated={look.isDated}>
      <ImageBackgroundView
        imageSource={usable(bgImage)}
        style={{ backgroundColor: usable(bgColor) }}
      >
        <ProductRail
          rail={rail}
          look={{ cta: viewMore, ...look, headStyle: [styles.head, look.headStyle] }}
          section={title}
          ctaLabel={componentSelection === AemConstants.NEW_ARRIVAL ? ctaLabel : undefined}
          onCtaPress={openAll}
          onTabPress={tabPressed}
        >
          {look.hasBalls && <CricketBall />}
          <BannerText isHeading style={look.headingStyle}>
            {heading}
          </BannerText>
          {look.hasBalls && <CricketBall />}
          {kind === "gr" && selectedApp !== "gr" && <DealCountdown of={carouselData} size={40} />}
        </ProductRail>
      </ImageBackgroundView>
    </SectionGate>
  );
}

export const HomePageTrendingNowBN = (props: Props) => <RecomRail kind="bn" {...props} />;
export const HomePageTrendingNowZNR = (props: Props) => <RecomRail kind="znr" {...props} />;
export const HomePageTrendingTLM = (props: Props) => <RecomRail kind="tlm" {...props} />;
export const HomePageTrendingQL = (props: Props) => <RecomRail kind="ql" {...props} />;
export const TrendingNowNQHomePage = (props: Props) => <RecomRail kind="nq" {...props} />;
export const HomeRecommended = (props: Props) => <RecomRail kind="nqRecommended" {...props} />;
export const HomeNewArrivalsGR = (props: Props) => <RecomRail kind="gr" {...props} />;
export const HomeNewArrivalsKLV = (props: Props) => <RecomRail kind="klv" {...props} />;
export const ProductListCarouselKLV = (props: Props) => (
  <RecomRail kind="klvRecommended" {...props} />
);

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
  },
  viewMore: { marginHorizontal: 20, marginTop: 20 },
});
