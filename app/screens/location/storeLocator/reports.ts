import { buttonClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";

export const CHANNEL = ADOBE_PAGE_CHANNEL.CMS_STORE_LOCATOR;

/** A press in the locator, or on one of its other pages. */
export const adobeClick = (
  link = "",
  page: string = ADOBE_PAGE_NAME.STORE_SEARCH_PAGE,
  context: Record<string, unknown> = {},
) => buttonClick(link, page, CHANNEL, context);
