import * as v from "valibot";
import { asSent, listOf, recordOf, text } from "../../api/reading";
import { type AemComponent, DEFAULT_STATIC_COMPONENT_TYPE, getPlacementName } from "../cms";
import { type ClickAndLabelMap, hitReader, labelsReader, type ProductHit } from "./product";

const railReader = recordOf({
  ":type": text,
  componentName: text,
  componentSelection: text,
  componentPosition: v.nullable(asSent),
  sequence: v.nullable(asSent),
  /** The rail's title, such as that of a tab. */
  strategyMessage: text,
  placement: text,
  shopId: asSent,
  hits: listOf(hitReader),
  productsClickAndLabelData: labelsReader,
});
/** A rail of products, as the engine sends it for one place of a page. */
export type RecomWidget = v.InferOutput<typeof railReader>;
export const railsReader = recordOf({ products: listOf(railReader) });

/** The rails by placement name, and the whole list as it came. */
export type RecomWidgetMap = { [placementName: string]: RecomWidget } & {
  productsRawData?: RecomWidget[];
};
type RecomResults = { products?: RecomWidget[] };

/** Gives an empty or missing list of rails back as it is. */
export function createWidgetObject(
  results?: RecomResults | null,
  withStrategy = false,
  withRaw = true,
): RecomWidgetMap | [] | undefined {
  const widgets = results?.products;
  if (!widgets?.length) return widgets as [] | undefined;
  const named = keyed(widgets, withStrategy);
  return withRaw ? Object.assign(named, { productsRawData: widgets }) : named;
}

function keyed(widgets: readonly RecomWidget[], withStrategy: boolean) {
  const byName: Record<string, RecomWidget> = {};
  for (const widget of widgets) {
    const name = getPlacementName(widget, withStrategy);
    if (name) byName[name] = widget;
  }
  return byName;
}

export const getRecommendationData = (
  widgets?: RecomWidgetMap | [] | null,
  name = DEFAULT_STATIC_COMPONENT_TYPE,
): RecomWidget => (widgets as RecomWidgetMap | undefined)?.[name] ?? {};

export const getRecommendationProductListData = (widget?: RecomWidget | null): ProductHit[] =>
  widget?.hits ?? [];

export function getPageNameForRecom(pageName = "", item?: { name?: string } | null) {
  if (!pageName || !item) return "";
  return item.name ? `${pageName}_${item.name.toLowerCase()}` : pageName;
}

/** The rails of a section with tabs, in the order of its tabs or in that of the engine. */
export function getDataforTabs(
  fallback: RecomWidget,
  section?: AemComponent | null,
  widgets: readonly RecomWidget[] = [],
  inRecomOrder = false,
) {
  if (!section?.items?.length) return { productData: [fallback], headingData: [] };
  const tabs = section.items.map(({ title }) => (title ?? "").toLowerCase());
  const byName = keyed(widgets, true);
  const productData = inRecomOrder
    ? Object.values(byName).filter(({ strategyMessage }) =>
        tabs.includes((strategyMessage ?? "").toLowerCase()),
      )
    : tabs.flatMap((tab) => byName[`${getPlacementName(section)}_${tab}`] ?? []);
  return {
    productData,
    headingData: productData.map(({ strategyMessage }) => strategyMessage ?? ""),
  };
}

const creativeReader = v.looseObject({});
/** A banner that the engine chose for the shopper. */
export type Creative = v.InferOutput<typeof creativeReader>;
/** The banners by placement; a "-" stands for each "." of its name. */
export type EngageDataMap = Record<string, Creative[]>;

const engagement = recordOf({
  engageData: listOf(recordOf({ placement: text, creatives: listOf(creativeReader) })),
});
export type Engagement = v.InferOutput<typeof engagement>;
export const engagementReader = v.nullish(engagement, {});

export function createEngageObj(results?: Engagement | null) {
  const banners: EngageDataMap = {};
  for (const { placement = "", creatives } of results?.engageData ?? []) {
    if (creatives) banners[placement.replaceAll(".", "-")] = creatives;
  }
  return banners;
}

export const getPlacementvalue = (placement?: string | null) => placement?.split(".")[1] ?? "";

/** The first rail of each shop and placement. */
export type ShopPlacementMap = { [shopId: string]: { [placement: string]: RecomWidget } };

export function createCartObj(widgets: readonly RecomWidget[]) {
  const groups: ShopPlacementMap = {};
  for (const widget of widgets) {
    const shop = String(widget.shopId);
    groups[shop] = { [getPlacementvalue(widget.placement)]: widget, ...groups[shop] };
  }
  return groups;
}

/** How many products each shop may give to a common rail of one shop, of two shops, and so on. */
const SHARES = [16, 8, 5, 4, 3, 3, 2, 2];

/** One rail out of those that the shops have for a placement. */
export function getCombinedRecommendations(groups: ShopPlacementMap, placement: string) {
  // Number-like keys come in rising order.
  const shops = Object.values(groups).filter((group) => Object.keys(group).length > 0);
  const share = SHARES[shops.length - 1] ?? Number.POSITIVE_INFINITY;
  const widgets = shops.flatMap((group) => group[placement] ?? []);
  const hits = widgets.flatMap((widget) => (widget.hits ?? []).slice(0, share));
  return {
    ...widgets.at(-1),
    hits: shops.length === 1 ? hits : shuffled(hits),
    productsClickAndLabelData: Object.assign(
      {},
      ...widgets.map((widget) => widget.productsClickAndLabelData),
    ) as ClickAndLabelMap,
  };
}

function shuffled<T>(list: readonly T[]) {
  const drawn = list.map((item) => ({ item, lot: Math.random() }));
  return drawn.sort((a, b) => a.lot - b.lot).map(({ item }) => item);
}
