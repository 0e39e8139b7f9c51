import type { MenuGroup, MenuItem, MenuSubGroup } from "../api/menu";
import { AppConstants } from "../config/appConstants";
import { useBrandState, useCoreState } from "../store/accessors";
import { getUrlParamInfo } from "./links";

export type { MenuGroup, MenuItem, MenuSubGroup };

export const pictureOf = ({ media }: Pick<MenuItem, "media">) => media?.menu?.[0]?.path;

/** The selected brand's menu; empty until it has come. */
export function useBrandMenu(): MenuGroup[] {
  const { selectedApp = "" } = useBrandState();
  const menu = useCoreState().brandMenuData[selectedApp];
  return Array.isArray(menu) ? menu : [];
}

const WITHOUT_TAB: readonly string[] = [AppConstants.TITLE_BLOG, AppConstants.GIFT_CARD];

/** The groups that the category tab shows as tabs. */
export const tabGroups = (menu: MenuGroup[]) =>
  menu.filter(({ name }) => !WITHOUT_TAB.includes(name.toUpperCase()));

/**
 * The menu's group that a link leads to, or with a deep search the group that holds such an item. The last one counts.
 * One category stands under several paths, so only the last word is compared.
 */
export function getItemsFromMenu(menu: MenuGroup[], link: string, isDeep = true) {
  const word = getUrlParamInfo(link);
  const leadsThere = (item: { link?: string }) =>
    !!item.link && getUrlParamInfo(item.link) === word;
  return menu
    .flatMap(({ groupData = [] }) => groupData)
    .findLast((group) => leadsThere(group) || (isDeep && group.itemsData?.some(leadsThere)));
}
