/*
 * Turns what happens on product lists into analytics calls. Presses, page loads and wish-list
 * changes go to the page helpers with a page name and a channel, while listClicked and listViewed
 * send events that carry the shopper's fields. Nothing is remembered between calls, so the caller
 * decides when and how often to report.
 */
import { clickAnalytics, screenViewAnalytics } from "../../analytics/appAnalytics";
import { trackUtmParams } from "../../analytics/crm/app";
import { buttonClick } from "../../analytics/pages/clicks";
import { campaignFields, productClickDetail } from "../../analytics/pages/core";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
  EVENT_NAME,
} from "../../analytics/pages/vocabulary";
import type { UrlParams } from "../../navigation/params";
import type { Fields } from "../../platform/sdks/interfaces";
import type { ProductRecord } from "../../utils/catalogue/product";
import { shopperFields } from "../productPage/reports";
import { type FacetEntry, facetOf } from "./state/facets";
import type { AppliedFilters } from "./state/filters";

/** The list that reports name: its category's id and its title. */
export type ListAbout = { plpID: string; plpProductCategory: string };

/**
 * A key in `more` wins over the same key in `about`, as it is spread later.
 */
export const listPressed = (name: string, about: ListAbout, more?: Fields) =>
  buttonClick(name, ADOBE_PAGE_NAME.PLP, ADOBE_PAGE_CHANNEL.PRODUCT_LISTING, { ...about, ...more });

/** The app's own event of a press. */
export function listClicked(name: string) {
  // Four fields are picked by name, so anything else that shopperFields returns stays out of this
  // event; listViewed sends them all.
  const { platform, dob, customer_id, brand } = shopperFields();
  const press = { link_page_name: "PLP_page", click_name: `${name} cta` };
  clickAnalytics({ ...press, platform, dob, customer_id, brand });
}

/** Chosen filters as reports tell them: facets separated by "|". Values with a name go by it, as colours do. */
export const getAdobeFilters = (filters: AppliedFilters, displayNames: readonly FacetEntry[]) => ({
  filterName: Object.keys(filters)
    .map((facet) => facetOf(displayNames, facet)?.displayName ?? "")
    .join("|"),
  filterValue: Object.values(filters)
    .map((values) =>
      Object.entries(values)
        .map(([key, { name }]) => name ?? (key.startsWith("#") ? "" : key))
        .filter(Boolean)
        .join(),
    )
    .join("|"),
});

const { PLP, SEARCH_LISTING_PAGE, MONOGRAM_PLP } = ADOBE_PAGE_NAME;
const { PRODUCT_LISTING, SEARCH, MONOGRAM_PRODUCT_LISTING } = ADOBE_PAGE_CHANNEL;

type Shown = {
  plpID?: number | string;
  /** The category, or the title of a list that has none. */
  category?: string;
  count: number;
  /**
   * Chooses the page name and channel; a list without a kind is reported as PLP.
   */
  kind?: "search" | "monogram";
  urlParams?: UrlParams;
};

/** The products show. */
export function listShown({ plpID, category, count, kind, urlParams }: Shown) {
  const [page, channel] =
    kind === "search"
      ? [SEARCH_LISTING_PAGE, SEARCH]
      : kind === "monogram"
        ? [MONOGRAM_PLP, MONOGRAM_PRODUCT_LISTING]
        : [PLP, PRODUCT_LISTING];
  const campaign = campaignFields(urlParams);
  // UTM values are tracked separately only when campaignFields found some; the campaign's fields
  // join the page load below either way.
  if (campaign.utm_tracking && urlParams) trackUtmParams(campaign.utm_tracking, urlParams);
  // A missing id or category goes as "NA", and so does an id of 0, whereas a count of 0 is sent as
  // "0". The campaign comes last, so its fields win over equal names.
  adobeLoadCommon(page, channel, {
    plpID: String(plpID || "NA"),
    plpProductCategory: category?.toLowerCase() || "NA",
    productCount: String(count),
    [EVENT_NAME.EVENTS_AMP]: "event9",
    ...campaign,
  });
}

/**
 * An empty word spreads to nothing, so a list without a search sends no search fields. With a
 * word, the title is preferred as the keyword and the word itself is the fallback.
 */
export const listViewed = (pageName: string | undefined, word: string, title: string) =>
  screenViewAnalytics({
    ...shopperFields(),
    page_type: "plp",
    previous_page_name: pageName,
    ...(word && {
      search_keyword: title || word,
      search_type: "plp search",
      search_result: word.length,
    }),
  });

/** A product's heart. `index` is its place among all products. */
export function listWished(
  isAdded: boolean,
  product: ProductRecord,
  index: number,
  isSearch: boolean,
) {
  const link = isAdded ? ADOBE_LINK_NAME.ADD_TO_WISHLIST : ADOBE_LINK_NAME.REMOVE_FROM_WISHLIST;
  // Search lists report a counter of 1, under a key that tells adding from removing, with the
  // product's fields written out; `index` isn't used. The return keeps the press from being
  // reported a second time below.
  if (isSearch) {
    return buttonClick(link, SEARCH_LISTING_PAGE, SEARCH, {
      [isAdded ? "wishlistAdded" : "wishlistRemoved"]: 1,
      productId: product.ProductID,
      productCategory: product.DefaultCategoryName,
      productName: product.Name,
    });
  }
  // Here the event's number tells the change, EVENT_4 for adding and EVENT_5 for removing, and the
  // product goes with its place in the list.
  buttonClick(link, PLP, PRODUCT_LISTING, {
    [EVENT_NAME.EVENTS_AMP]: isAdded ? EVENT_NAME.EVENT_4 : EVENT_NAME.EVENT_5,
    [EVENT_NAME.PRODUCTS_AMP]: productClickDetail(product, index),
  });
}
