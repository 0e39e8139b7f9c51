import { useState } from "react";
import { getDataforTabs, type RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";

export type RailTab = {
  /** Empty for the only list of a rail without tabs. */
  label: string;
  /** The products, as the engine sent them. */
  widget: RecomWidget;
  /** Where the tab's "view all" leads. */
  link?: string;
};

/** A rail that has one list and no tabs. */
export const oneList = (widget: RecomWidget) => {
  const tab: RailTab = { label: "", widget };
  return { tabs: [tab], tab, select: () => {} };
};

const sameText = (a = "", b = "") => a.toLowerCase() === b.toLowerCase();

type Source = {
  component: AemComponent;
  /** What the engine has for the component itself, and all that it has for the page. */
  widget?: RecomWidget;
  widgets?: RecomWidget[];
  /** The tabs stand as the engine sent them, not as the CMS lists them. */
  basedOnRecomOrder?: boolean;
};

function tabsOf({ component, widget, widgets, basedOnRecomOrder }: Source): RailTab[] {
  const { items, targetLink } = component;
  if (!items?.length) {
    const link = items || basedOnRecomOrder ? targetLink : undefined;
    return widget ? [{ label: "", widget, link }] : [];
  }
  const { productData } = getDataforTabs({}, component, widgets, basedOnRecomOrder);
  return productData.map((list) => ({
    label: list.strategyMessage ?? "",
    widget: list,
    link: items.find(({ title }) => sameText(title, list.strategyMessage))?.targetLink,
  }));
}

/** The tabs of a product rail and the one on show. New products bring the first tab back. */
export function useRailTabs(source: Source) {
  const { component, widget, widgets } = source;
  const [chosen, setChosen] = useState({ component, widget, widgets, index: 0 });
  const isCurrent =
    chosen.component === component && chosen.widget === widget && chosen.widgets === widgets;
  const tabs = tabsOf(source);
  return {
    tabs,
    tab: tabs[isCurrent ? chosen.index : 0],
    select: (next: number) => setChosen({ component, widget, widgets, index: next }),
  };
}
