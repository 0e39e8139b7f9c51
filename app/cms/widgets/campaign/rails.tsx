/*
 * Shows recommended products in a rail with tabs, in three variants that share `CollectionRail`.
 * `useRailTabs` turns the component and its product lists into tabs, `ProductRail` draws them, and
 * the button opens the full list for the tab it is pressed on. The variants differ in the look of
 * the heading, in whether tab presses are reported, and in which data they let through.
 */
import { openRecommendationsPLP } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { buttonPressed, HOME, onAnalyticsPress, press } from "../../press";
import { SectionGate } from "../parts/SectionGate";
import { upper } from "../parts/shapes";
import { ProductRail } from "../rails/ProductRail";
import { shopTheCollection } from "../rails/shopTheCollection";
import { type RailTab, useRailTabs } from "../rails/useRailTabs";

type Props = {
  carouselData: AemComponent;
  productData?: RecomWidget;
  /** All rails of the page, for the tabs. */
  productsRawData?: RecomWidget[];
};

/** The component lists its collections in the order of its tabs, also of those that got no products. */
function collectionOf({ items = [], collectionId }: AemComponent, { label }: RailTab) {
  // The place is looked up in `items`, not among the visible tabs, because a tab without products
  // may be absent there. With items Shirts, Ties, Shoes and ids "1,2,3", the tab Shoes gives place
  // 2 and so "3". If no title matches, -1 is raised to 0 and the first id is used, as for a
  // component without items.
  const place = items.findIndex(({ title }) => title?.toLowerCase() === label.toLowerCase());
  return collectionId?.toString().split(",")[Math.max(place, 0)]?.trim();
}

/**
 * Built once outside the component, so the rail gets the same object on each render.
 */
const LOUD = { ...shopTheCollection, headingStyle: [shopTheCollection.headingStyle, upper] };

type RailProps = Props & { isLoud?: boolean; onTabPress?: (label: string) => void };

function CollectionRail({
  carouselData: of,
  productData,
  productsRawData,
  isLoud,
  onTabPress,
}: RailProps) {
  const rail = useRailTabs({ component: of, widget: productData, widgets: productsRawData });
  // Nothing is drawn unless at least one tab has products. This return has to stay below the hook,
  // which must run on each render.
  if (!rail.tabs.some(({ widget }) => widget.hits?.length)) return null;
  // Heading and placement come from the first tab, whichever tab is selected; only the collection
  // follows the selection.
  const { strategyMessage, placement } = rail.tabs[0]?.widget ?? {};
  return (
    <SectionGate of={of}>
      <ProductRail
        rail={rail}
        look={isLoud ? LOUD : shopTheCollection}
        heading={strategyMessage}
        section={of.title}
        ctaLabel={of.componentSelection === AemConstants.NEW_ARRIVAL ? of.ctaLabel : undefined}
        isCtaOwn
        onCtaPress={(tab) =>
          openRecommendationsPLP(navigationRef, placement, of.title, collectionOf(of, tab))
        }
        onTabPress={onTabPress}
      />
    </SectionGate>
  );
}

export const ShopTheCollectionBN = (props: Props) => <CollectionRail {...props} isLoud />;

/**
 * The label is lowercased for both reports: "Shirts" gives "shirts cta" and "shirts".
 */
function reportTab(label: string) {
  const name = label.toLowerCase();
  press(onAnalyticsPress(`${name} cta`), buttonPressed(name, { on: HOME }));
}

export const ShopTheCollection = (props: Props) => (
  <CollectionRail {...props} onTabPress={reportTab} />
);

/** One list, and no button. */
export const ShopkidsCampaigncCollection = ({ carouselData, productData }: Props) => (
  <CollectionRail
    carouselData={{ ...carouselData, items: [], ctaLabel: "" }}
    productData={productData}
    isLoud
  />
);
