/*
 * Renders shelves of products for brand landing pages. The collection shelves call useShelf while
 * rendering and hand its hits to a ProductStrip, which the banner shows under its text. The rail
 * instead draws recommendations that its parent passes in, so it makes no request here.
 * NQShopProduct decides between the two once the brand is known to match, and mounts just the
 * chosen child, so the hooks of the other one do not run. The last two components wrap a carousel
 * in a margin that closes up space around it.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import { BrandConstants } from "../../../config/brandConstants";
import { openRecommendationsPLP } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { fadingCta, HELD } from "../parts/CtaGroup";
import { anonymous, useShelf, WITH_COLOURS } from "../parts/useCollection";
import { ProductListCarousel } from "../rails/ProductListCarousel";
import { ProductRail } from "../rails/ProductRail";
import { ProductStrip, productClicked, someProductClicked } from "../rails/ProductStrip";
import { oneList } from "../rails/useRailTabs";
import { ProductBanner } from "./ProductBanner";
import { blpNQLanding, recommendationForBLP } from "./styles";

const ROUTE = API_CONSTANTS.PRODUCT_BLP_COLLECTION;
const NQ = BrandConstants.BRAND_KEY_NORQUAY;
/**
 * Both collection shelves pass this by shorthand, so the name has to stay equal to the option that
 * useShelf reads.
 */
const limit = 4;

/** A banner with the first products of its collection. */
export function RecommendationForBLP({ data }: { data: AemComponent }) {
  const { colors, fonts } = useAppTheme();
  const s = recommendationForBLP(colors, fonts);
  const hits = useShelf(ROUTE, data.collectionId, { limit, fields: WITH_COLOURS });
  return (
    <StoryBlock
      of={data}
      s={s}
      media={{ image: usable(data.image), video: undefined }}
      held={HELD.dark}
      underText={
        <ProductStrip
          hits={hits}
          style={s.strip}
          pictureStyle={s.product}
          fit="stretch"
          report={productClicked(ADOBE_STRING_CONSTANTS.BLP)}
        />
      }
    />
  );
}

/**
 * It is a component of its own because it calls useShelf: NQShopProduct returns early, and a hook
 * below those returns would break React's fixed hook order.
 */
function CollectionShelfNQ({ of, sectionName }: { of: AemComponent; sectionName?: string }) {
  const { colors, fonts } = useAppTheme();
  const s = blpNQLanding(colors, fonts);
  const hits = useShelf(ROUTE, of.collectionId, {
    limit,
    method: "POST",
    fields: anonymous(NQ),
  });
  // The spread comes first so that appImage takes the checked image, even when the component
  // brings an appImage of its own.
  return (
    <ProductBanner
      of={{ ...of, appImage: usable(of.image) }}
      s={s}
      isProductBorder
      held={undefined}
      underText={
        <ProductStrip
          hits={hits}
          style={s.strip}
          pictureStyle={s.product}
          fit="stretch"
          report={someProductClicked(sectionName)}
        />
      }
    />
  );
}

/**
 * The strategy message serves as both the visible heading and the section name, so changing one
 * wording changes the other. The button gets a label just for the new arrival selection; its press
 * opens the list for the products' placement, under the component's own title.
 */
function RailNQ({ of, products }: { of: AemComponent; products: RecomWidget }) {
  const { colors, fonts } = useAppTheme();
  const s = blpNQLanding(colors, fonts);
  return (
    <ProductRail
      rail={oneList(products)}
      heading={products.strategyMessage}
      section={products.strategyMessage}
      look={{
        style: s.container,
        headingStyle: s.shelfTitle,
        card: { imageWidth: 220, imageScale: 1.5 },
        cta: fadingCta(s.cta, s.ctaText),
      }}
      ctaLabel={of.componentSelection === AemConstants.NEW_ARRIVAL ? of.ctaLabel : undefined}
      isCtaOwn
      onCtaPress={() => openRecommendationsPLP(navigationRef, products.placement, of.title)}
    />
  );
}

type NQProps = {
  /** A banner with the first products of its collection. */
  NQSubHeroBanner?: AemComponent;
  /** Without one: the rail that the engine has for this component. */
  NQRecommendData?: AemComponent;
  /**
   * Needed together with NQRecommendData: without hits the rail is left out altogether.
   */
  productData?: RecomWidget;
  sectionName?: string;
};

export function NQShopProduct({
  NQSubHeroBanner,
  NQRecommendData,
  productData,
  sectionName,
}: NQProps) {
  // The hook runs on every render, before any return. Further hooks belong above this line or in a
  // child.
  if (useBrandState().selectedApp !== NQ) return null;
  // The banner wins when both kinds of data are given; productData is then ignored.
  if (NQSubHeroBanner) return <CollectionShelfNQ of={NQSubHeroBanner} sectionName={sectionName} />;
  // One test covers missing data, a missing list and an empty one: with hits of [] the length is 0
  // and nothing is drawn.
  if (!NQRecommendData || !productData?.hits?.length) return null;
  return <RailNQ of={NQRecommendData} products={productData} />;
}

type CarouselProps = ComponentProps<typeof ProductListCarousel>;

/**
 * The negative margin pulls the carousel 15 up towards what stands above. Without productData the
 * style is undefined, so an empty carousel does not drag the layout upwards.
 */
export const RecommendedProductListDV = (props: CarouselProps) => (
  <View style={props.productData && { marginTop: -15 }}>
    <ProductListCarousel {...props} />
  </View>
);

/**
 * Works like the wrapper above but at the lower edge: what follows moves up by 20, and only when
 * productData is there.
 */
export const HandPickedForYoublpGR = (props: CarouselProps) => (
  <View style={props.productData && { marginBottom: -20 }}>
    <ProductListCarousel {...props} />
  </View>
);
