import { AppConstants } from "../config/appConstants";
import { useBrandState, useCoreState } from "../store/accessors";

type Media = { menu?: { path?: string }[] };

export type MenuItem = { name: string; link?: string; media?: Media };
export type MenuSubGroup = {
  groupName: string;
  link?: string;
  media?: Media;
  itemsData?: MenuItem[];
};
export type MenuGroup = { name: string; link?: string; media?: Media; groupData?: MenuSubGroup[] };

export const pictureOf = ({ media }: { media?: Media }) => media?.menu?.[0]?.path;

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
