/*
 * Works out which looks a look-book pager goes through. The looks come either with the route or
 * from the look-book components of the loaded page, where each component holds tabs and each tab
 * holds looks.
 */
import { AemConstants } from "../../../cms/aemConstants";
import type { ParamsOf } from "../../../navigation/params";
import type { ROUTE_NAMES } from "../../../navigation/routes";
import type { AemComponent, AemComponentMap, LookEntry } from "../../../utils/cms";

export type LookBookRouteParams = ParamsOf<typeof ROUTE_NAMES.LOOK_BOOK_SCREEN>;

type LookTab = { categoryTitle?: string; ichildItems?: LookEntry[] };

/** The categories of a look-book's component. */
export const tabsOf = ({ items = [] }: AemComponent) =>
  (items as LookTab[]).map(({ categoryTitle = "", ichildItems }) => ({
    title: categoryTitle,
    looks: ichildItems ?? [],
  }));

/** The looks to page through. `byTab` keeps to the category of the look that was asked for. */
export function lookSource(
  components: AemComponentMap,
  { isInstaFeed, items = [], currentTab, uniqueID }: LookBookRouteParams,
  byTab = false,
): readonly LookEntry[] {
  // An Instagram feed brings its own looks. By tab, so does tab 0, without a search through the
  // components.
  if (isInstaFeed || (byTab && currentTab === 0)) return items;
  const books = Object.values(components)
    .filter((component) => component[":type"] === AemConstants.AEM_LOOKBOOK)
    .map((component) => tabsOf(component).map(({ looks }) => looks));
  if (!byTab) return books.flat(2);
  // Holds for a tab that lists the wanted id exactly once. A missing id matches no tab, and
  // neither does a tab that repeats it.
  const holdsIt = (looks: LookEntry[]) =>
    !!uniqueID && looks.filter(({ uniqueId }) => uniqueId === uniqueID).length === 1;
  // Takes the first matching tab of each book, then the last book that has one, so with matches in
  // books 1 and 3 the tab of book 3 wins.
  return books.map((tabs) => tabs.find(holdsIt)).findLast(Boolean) ?? [];
}
