import { clickAnalytics } from "../analytics/appAnalytics";
import { bannerClick, buttonClick, widgetBannerClick } from "../analytics/pages/clicks";
import { getCurrentPage } from "../analytics/pages/core";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
} from "../analytics/pages/vocabulary";
import { parseTrackingData } from "../api/engine";
import { handleAEMNavigation } from "../navigation/linkRouter";
import { navigationRef } from "../navigation/service";
import { PLATFORM } from "../platform/device";
import { getState } from "../store/holder";
import type { AemItem } from "../utils/cms";
import { htmlToPlainText } from "../utils/text/texts";
import { usable } from "./sections";

export type Page = { pageName: string; channel: string };
export type Step = (page: Page, brand?: string) => unknown;

/**
 * What a press on something of the CMS does, one step after the other:
 * `onPress={() => press(track(item), open(item.targetLink), bannerPressed({ name: nameOf(item), index }))}`.
 * The reports name the page and the brand on which the press happened, also when they follow the link.
 */
export function press(...steps: Step[]) {
  const { CoreReducers, BrandReducer } = getState();
  const page = getCurrentPage(CoreReducers.currentRouteName);
  for (const step of steps) step(page, BrandReducer.selectedApp);
}

/** Tells the engine that a banner which it chose was pressed. Nothing for the CMS's own. */
export const track =
  (item?: Parameters<typeof parseTrackingData>[0]): Step =>
  () =>
    parseTrackingData(item);

/** Follows a link. A missing one leads nowhere. */
export const open =
  (link?: string | null): Step =>
  () =>
    handleAEMNavigation(navigationRef, link);

/** For reports that name the home page, wherever the widget stands. */
export const HOME: Page = {
  pageName: ADOBE_PAGE_NAME.HOME_PAGE,
  channel: ADOBE_PAGE_CHANNEL.HOME,
};

/** The same for a category's page. */
export const CATEGORY: Page = {
  pageName: ADOBE_PAGE_NAME.CLP,
  channel: ADOBE_PAGE_CHANNEL.CATEGORY,
};

/** The same for the page of a collection. */
export const COLLECTION: Page = {
  pageName: ADOBE_PAGE_NAME.COLLECTION_PAGE,
  channel: ADOBE_PAGE_CHANNEL.COLLECTION,
};

/** What reports call a banner. */
export const nameOf = ({ title, alt }: Pick<AemItem, "title" | "alt">) =>
  (usable(title) ?? alt)?.trim();

/** What a screen reader says of a banner: its name, then its other texts in `fields`. */
export function spokenName(banner: AemItem, fields: readonly string[] = []) {
  const texts = [nameOf(banner), ...fields.map((field) => usable(banner[field]))];
  const parts = [...new Set(texts.map(htmlToPlainText))];
  // "Jeans" needn't be said before "Jeans: up to 50% off".
  const isRepeated = (part: string) => parts.some((one) => one !== part && one.startsWith(part));
  return parts.filter((part) => !isRepeated(part)).join(", ") || undefined;
}

type Banner = {
  name?: string;
  /** Its place in the list, from 0. */
  index?: number;
  widget?: string;
  /** Left out, it is the kind of link. */
  cta?: string;
  /** Left out, it is made of the names. */
  icid?: string;
  subBrand?: string;
  link?: (typeof ADOBE_LINK_NAME)["BANNER_CLICK" | "IMAGE_CLICK" | "WIDGET_CLICK"];
  /** HOME, or the page on show when left out. */
  on?: Page;
};

export const bannerPressed =
  ({
    name,
    index,
    widget,
    cta,
    icid,
    subBrand,
    on,
    link = ADOBE_LINK_NAME.BANNER_CLICK,
  }: Banner): Step =>
  (page) => {
    const { pageName, channel } = on ?? page;
    return bannerClick({
      linkName: link,
      linkPageName: pageName,
      channel,
      bannerName: name,
      widgetName: widget,
      ctaName: cta ?? link,
      ctaPosition: index,
      icid,
      subBrand,
    });
  };

/** The same for widgets whose cards lead to screens of the app. */
export const cardPressed =
  (
    widgetName: string | undefined,
    ctaName: string,
    index: number,
    { name, on }: Pick<Banner, "name" | "on"> = {},
  ): Step =>
  (page) =>
    widgetBannerClick({
      linkName: ADOBE_LINK_NAME.BANNER_CLICK,
      ...(on ?? page),
      bannerName: name,
      widgetName,
      ctaName,
      ctaPosition: index,
    });

/** `pfm` is the title under which the button stands. */
export const buttonPressed =
  (label = "", { on, ...context }: { on?: Page; pfm?: string; brand?: string } = {}): Step =>
  (page) => {
    const { pageName, channel } = on ?? page;
    return buttonClick(label, pageName, channel, context);
  };

function clicked(name: string | undefined, brand?: string, more?: { icid: string }) {
  const { birthday = "", id_customer = "" } = getState().ProfileReducer.userInfo;
  return clickAnalytics({
    link_page_name: "home_page",
    click_name: name,
    platform: PLATFORM,
    dob: birthday,
    customer_id: id_customer,
    brand,
    ...more,
  });
}

/** The app's own click event, such as "shop now cta". */
export const onAnalyticsPress =
  (name: string): Step =>
  (_, brand) =>
    clicked(name, brand);

/** The same for a banner. `more` goes behind its campaign. */
export const analyticPress =
  (
    { type, alt = "na", bannerType = "na", targetLinkOne = "na" }: AemItem,
    ...more: string[]
  ): Step =>
  (_, brand) => {
    const page = `home page-${brand}`;
    const icid = [page, alt, bannerType, "banner click", targetLinkOne, "banner click", ...more];
    return clicked(type, brand, { icid: icid.join("|") });
  };
