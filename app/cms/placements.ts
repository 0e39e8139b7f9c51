import type { Creative, EngageDataMap } from "../utils/catalogue/recommendations";
import { type AemComponentMap, type AemItem, readAemRecord } from "../utils/cms";
import { AemConstants } from "./aemConstants";
import { isEngageData, isNotEmptyAem } from "./sections";

// A page asks the engine once for all its components: here stands what it asks for, and how the answer is read.

const {
  AEM_BLOGS,
  AEM_CATEGORY_LIST,
  AEM_COLLECTION_LIST,
  AEM_DISCOVER_NEW,
  AEM_FASHION_SEASON,
  AEM_HERO_BANNER,
  AEM_LEFT_RIGHT_IMAGE,
  AEM_RECOMMENDATION,
  AEM_SHOP_BY_CATEGORY,
  AEM_SHOP_BY_OCASSION,
  AEM_SHOP_THE_LOOK,
  AEM_SUBBANNER,
  AEM_TOP_BOTTOM_IMAGE,
} = AemConstants;

const engage =
  (...types: string[]) =>
  (page?: AemComponentMap | null) =>
    Object.values(page ?? {})
      .filter((component) => types.includes(component?.[":type"] ?? "") && isEngageData(component))
      .map(({ algonomyPlaceHolder }) => algonomyPlaceHolder)
      .join();

/** The banners that the engine chose for a page: empty until it has answered. */
export type EngageData = EngageDataMap | { success: false };
/** The engine has none for the page, or didn't answer. */
export const NO_ENGAGE_DATA: EngageData = { success: false };

// What each kind of page personalises
export const HomepageEngage = engage(
  AEM_HERO_BANNER,
  AEM_SHOP_BY_CATEGORY,
  AEM_SUBBANNER,
  AEM_DISCOVER_NEW,
  AEM_BLOGS,
);
export const CategoryEngage = engage(
  AEM_HERO_BANNER,
  AEM_SHOP_BY_CATEGORY,
  AEM_COLLECTION_LIST,
  AEM_CATEGORY_LIST,
  AEM_BLOGS,
);
export const WorldCupCampaignEngage = engage(
  AEM_HERO_BANNER,
  AEM_LEFT_RIGHT_IMAGE,
  AEM_RECOMMENDATION,
  AEM_SHOP_THE_LOOK,
  AEM_SHOP_BY_OCASSION,
  AEM_BLOGS,
  AEM_TOP_BOTTOM_IMAGE,
);
export const PageErrorEngage = engage(AEM_FASHION_SEASON, AEM_SHOP_BY_CATEGORY, AEM_DISCOVER_NEW);

/** The engine's names of an item's fields. The second one counts where the first is missing. */
const FIELDS: Record<string, readonly [name: string, other?: string]> = {
  alt: ["ALT", "ALTTEXT"],
  appImage: ["APPIMAGE"],
  appVideoSrc: ["APPVIDEOSRC"],
  bannerTextColor: ["BANNERTEXTCOLOR"],
  bannerType: ["BANNERTYPE"],
  contentText: ["CONTENTTEXT"],
  defaultBanner: ["DEFAULTBANNER"],
  desktopImage: ["DESKTOPIMAGE"],
  logo: ["LOGO"],
  logoAlt: ["LOGOALT"],
  mobileImage: ["MOBILEIMAGE"],
  mobileVideoSrc: ["MOBILEVIDEOSRC"],
  style: ["STYLE"],
  subTitle: ["SUBTITLE"],
  title: ["TITLE"],
  videoSrc: ["VIDEOSRC"],
  size: ["SIZE"],
  content: ["CONTENT"],
  type: ["TYPE"],
  trackingUrl: ["trackingUrl"],
  ctaLabelOne: ["CTALABELONE", "CTALABEL1"],
  ctaLabelTwo: ["CTALABELTWO", "CTALABEL2"],
  ctaLabelThree: ["CTALABELTHREE", "CTALABEL3"],
  targetLinkOne: ["TARGETLINKONE", "TARGETLINK1"],
  targetLinkTwo: ["TARGETLINKTWO", "TARGETLINK2"],
  targetLinkThree: ["TARGETLINKTHREE", "TARGETLINK3"],
  targetLink: ["TARGETLINK"],
  ctaLabel: ["CTALABEL"],
  titleAlignment: ["TITLEALIGNMENT"],
  titleColor: ["TITLECOLOR"],
  clickTrackingURL: ["CLICKTRACKINGURL"],
};

function toItem(creative: Creative): AemItem {
  const fields = Object.entries(FIELDS).map(([field, [name, other = name]]) => {
    const value = creative[name] ?? creative[other];
    return [field, value === undefined || isNotEmptyAem(value) ? value : ""];
  });
  return readAemRecord(Object.fromEntries(fields)) ?? {};
}

/** The banners that the engine chose for a component, one for each of its places that has any. */
export const getEngageDataMapping = (banners?: EngageData | null, places = "") =>
  places.split(",").flatMap((place) => {
    const [creative] = (banners as EngageDataMap | undefined)?.[place.replaceAll(".", "-")] ?? [];
    return creative ? [toItem(creative)] : [];
  });
