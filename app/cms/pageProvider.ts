import type { ReactNode } from "react";
import type { BrandKey } from "../config/brandKeys";
import type { RecomWidget, RecomWidgetMap } from "../utils/catalogue/recommendations";
import { type AemComponent, type AemComponentMap, getPlacementName } from "../utils/cms";
import { logWarning } from "../utils/logging/log";
import type { EngageData } from "./placements";
import { showSection } from "./sections";

/** The kind of page for widgets that look different on some. */
export type FromPage = "MicrositeProvider" | "CategoryLanding" | "";

/** One component of a page, with what the whole page has for its widgets. */
export type PageInputs = {
  component: AemComponent;
  /** Its name in the page, and its place there from 0. */
  componentKey?: string;
  position?: number;
  /** The page's brand. The innerwear line and the marketplace count as none. */
  selectedApp?: string;
  engageData?: EngageData;
  recomProductsData?: RecomWidgetMap | [];
  /** Brings the end of the page into view, for a widget there that has grown. */
  scrollHandler?: () => void;
};

/** Picks the widget for a component. `Inputs` is what one kind of page has more for its widgets. */
export type Builder<Inputs = unknown> = (page: PageInputs & Inputs) => ReactNode;

/** The builder of each type of component on one kind of page. */
export type PageTable<Inputs = unknown> = { readonly [type: string]: Builder<Inputs> };

export type Block = { id: string; key: string; component: AemComponent };

/** The components of pages, one page after the other. Two pages may use one key; `id` tells theirs apart. */
export const blocksOf = (...pages: AemComponentMap[]): Block[] =>
  pages.flatMap((page, i) =>
    Object.entries(page).map(([key, component]) => ({ id: `${i} ${key}`, key, component })),
  );

/** `pickByBrand(brand, { tlm: <A />, dv: <B /> }, <C />)`: what a brand has of its own, or what all others have. */
export const pickByBrand = <T>(
  brand: string | undefined,
  own: { readonly [Key in BrandKey]?: T },
  others: T,
): T => (brand && brand in own ? (own[brand as BrandKey] as T) : others);

/** The widget of a component, or nothing for one that is hidden or that this kind of page doesn't know. */
export function buildWidget<Inputs>(
  table: PageTable<Inputs>,
  page: PageInputs & Inputs,
  buildsHidden = false,
): ReactNode {
  if (!buildsHidden && !showSection(page.component)) return null;
  const type = page.component[":type"] ?? "";
  const build = table[type];
  if (!build) logWarning("No widget on this page for", type);
  return build?.(page) ?? null;
}

/** The rail that the engine has for a component. */
export const railOf = ({ component, recomProductsData }: PageInputs): RecomWidget | undefined =>
  (recomProductsData as RecomWidgetMap | undefined)?.[getPlacementName(component)];

/** The list of all rails of the page, for components with tabs. */
export const railsOf = ({ recomProductsData }: PageInputs) =>
  (recomProductsData as RecomWidgetMap | undefined)?.productsRawData;
