/*
 * Reports how shoppers look around: screens, menu, filters, sort orders, searches and places. Most
 * exports give brandEvent a function that shapes the record. CTMenuEvent and CTQuickFilters call
 * cleverTapFunction themselves, as their event names don't come from the table of events. Both
 * filter reports rest on tickedIn, which walks a table of report keys and looks up the ticked
 * values of the matching facet.
 */
import { getRequestData } from "../../api/standard";
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { sdks } from "../../platform/sdks/sdks";
import { cleverTapFunction } from "./engine";
import { type Brand, brandEvent, InstalledApp, report, Source } from "./events";
import { ofBrand, type Values } from "./names";
import { CLEVERTAP_EVENT_NAME, CLEVERTAP_KEY_NAME } from "./vocabulary";

/**
 * Describes a move from one screen to the next in a single event. The duration is passed on in
 * whatever unit the caller uses.
 */
export const CTScreenViewed = brandEvent(
  "CTScreenViewed",
  "ScreenViewed",
  (screen?: string, url?: string, newScreen?: string, newUrl?: string, duration?: unknown) => ({
    ScreenName: screen,
    ScreenURL: url,
    NewScreenName: newScreen,
    NewScreenURL: newUrl,
    ScreenDuration: duration,
    Source,
  }),
);

/**
 * Empty text for l2 or l3 counts as absent.
 */
type MenuLevels = { l1: string; l2?: string; l3?: string };

/** A tap in the menu. Its event and property are named after the levels above what was tapped. */
export const CTMenuEvent = report("CTMenuEvent", ({ l1, l2, l3 }: MenuLevels, brand: Brand) => {
  // MEN, Shirts and Formal give an event that starts with "MEN" and holds { Shirts: "Formal" }.
  // Without l3 it holds { Shirts: "Shirts" }, and with l1 alone it starts with "Category" and
  // holds { MEN: "MEN" }. An l3 without an l2 is ignored.
  const title = BrandConstants.BRAND_TITLE_BY_KEY[brand ?? ""] ?? null;
  const [event, level] = l2 ? [l1, { [l2]: l3 || l2 }] : ["Category", { [l1]: l1 }];
  cleverTapFunction(`${event} - ${title}`, { ...level, ...InstalledApp }, brand);
});

/** The values that are ticked in each facet, by their keys. */
type AppliedFilters = Readonly<
  Partial<Record<string, Readonly<Record<string, { name?: string }>>>>
>;
/**
 * Report keys stand on the left and must exist in CLEVERTAP_KEY_NAME. Facet names stand on the
 * right and must match the keys of the applied filters.
 */
type FacetTable = Partial<Record<keyof typeof CLEVERTAP_KEY_NAME, string>>;

const FILTERS: FacetTable = {
  Discount: "Discount",
  Category: "Category",
  Sizes: "Sizes",
  Color: "Color",
  Price: "Price",
  Pattern: "Pattern",
  Brand: "Subbrand",
  Occasion: "Occasion",
  Collar: "Collar",
  Neck: "Neck",
  Gender: "Gender",
  Fit: "Fit",
  Wash: "Wash",
  Hood: "Hood",
  Length: "Length",
  ProductType: "ProductType",
  FabricType: "Fabric",
  Sleeves: "Sleeves",
  OnlineExclusive: "OnlineExclusive",
  NecklineNCollar: "NeckLine",
  WashCare: "WashCare",
  FashionAccessories: "Accessories",
  Deals: "Deals",
};

/**
 * Not a mere subset of FILTERS: NecklineNCollar reads the facet "Neck" here but "NeckLine" there,
 * and the pattern has another report key.
 */
const QUICK_FILTERS: FacetTable = {
  Sizes: "Sizes",
  Fit: "Fit",
  Occasion: "Occasion",
  Color: "Color",
  Brand: "Subbrand",
  Sleeves: "Sleeves",
  Discount: "Discount",
  NecklineNCollar: "Neck",
  Length: "Length",
  Hood: "Hood",
  PatternNPrint: "Pattern",
};

/**
 * Joins keys, not names: { M: {}, L: {} } gives "M,L", and a facet with nothing ticked gives empty
 * text. Keys that are whole numbers come out in ascending order, whatever order they were ticked
 * in, as JavaScript lists them so.
 */
const ticked = (applied: AppliedFilters, facet: string) =>
  Object.keys(applied[facet] ?? {}).join(",");

/**
 * Yields an entry for each row of the table, also for facets in which nothing is ticked.
 */
const tickedIn = (applied: AppliedFilters, table: FacetTable): Values =>
  Object.fromEntries(Object.entries(table).map(([key, facet]) => [key, ticked(applied, facet)]));

/** The keys of colours are codes, which say nothing in a report. */
const colourNames = ({ Color = {} }: AppliedFilters) =>
  Object.entries(Color)
    .map(([code, { name = code }]) => name)
    .join(",");

/**
 * The first argument isn't read, but it holds its place in the calls: the applied filters come
 * second.
 */
export const CTFilters = brandEvent(
  "CTFilters",
  "Filters",
  (_shown: unknown, applied: AppliedFilters = {}) => {
    // Discount and Color must stay below the spread of tickedIn, which also sets them; placed
    // above it, their values would be overwritten. A discount range is reported just when no
    // single discount is ticked.
    const { device, appVersion, sessionId } = getRequestData();
    return {
      CTSource: device,
      CTAppVersion: appVersion,
      CTSessionId: sessionId,
      Source,
      ...tickedIn(applied, FILTERS),
      // The engine has discounts as single values and as ranges.
      Discount: ticked(applied, "Discount") || ticked(applied, UIStrings.DISCOUNT_RANGE),
      Color: colourNames(applied),
    };
  },
);

export const CTQuickFilters = report("CTQuickFilters", (applied: AppliedFilters, brand: Brand) =>
  cleverTapFunction(
    CLEVERTAP_KEY_NAME.QuickFilters,
    ofBrand(brand, { Source, ...tickedIn(applied, QUICK_FILTERS) }),
    brand,
  ),
);

/** How the engine's sort orders begin, and what they are called here. */
const SORTS: [start: string, values: Values][] = [
  ["product_effectiveprice_cents desc", { Price: "High to low" }],
  ["product_effectiveprice_cents asc", { Price: "Low to high" }],
  ["Popular", { Popularity: "Popular" }],
  ["product_release_date", { WhatNew: "New Arrivals" }],
  ["DiscountAmount", { Discount: "Discount" }],
  ["OrdersCount", { CustomerRating: "Best Selling" }],
];

/** Takes the sort order as the lists put it into their query: "&sort=Popular asc". */
export const CTSortBy = brandEvent("CTSortBy", "Sort", (query: string) => {
  // "&sort=Popular asc" becomes "Popular asc", which matches the start "Popular". Without an
  // equals sign indexOf gives -1, so the slice starts at 0 and keeps the whole text. An order that
  // no start matches yields an empty record.
  const order = query.slice(query.indexOf("=") + 1);
  return SORTS.find(([start]) => order.startsWith(start))?.[1] ?? {};
});

export const CTShopTheLook = brandEvent(
  "CTShopTheLook",
  "ShopLook",
  (category?: string, type?: string) => ({ CategoryNameText: category, Type: type, Source }),
);

export const CTDealsClicked = brandEvent(
  "CTDealsClicked",
  "DealClick",
  (discount?: unknown, category?: string) => ({
    Discount: discount,
    CategoryNameText: category,
    Source,
  }),
);

/**
 * The typed text comes first and the chosen result second. Both are strings, so the compiler won't
 * notice if they are swapped.
 */
export const CTSearchResultClicked = brandEvent(
  "CTSearchResultClicked",
  "SearchClicked",
  (typed: string, chosen: string) => ({ ResultName: chosen, SearchTerm: typed, Source }),
);

/**
 * No suggestions and an empty list are reported alike: a length of 0 becomes undefined.
 */
export const CTSearch = brandEvent(
  "CTSearch",
  "Search",
  (word: string, suggestions?: readonly unknown[] | null) => ({
    SearchTerm: word,
    SearchResults: suggestions?.length || undefined,
    Source,
  }),
);

// These two belong to the installed app's account, whatever brand they name.

/** @public */
export const CTShoppingInCity = report(
  "CTShoppingInCity",
  (source: string, city: string, state: string, brand: Brand) =>
    sdks.crm.recordEvent(
      CLEVERTAP_EVENT_NAME.ShopCity,
      ofBrand(brand, { CTSource: source, City: city, State: state, Source }),
    ),
);

/** @public */
export const CTLocation = report(
  "CTLocation",
  (source: string, sessionId: string, city: string, state: string, brand: Brand) =>
    sdks.crm.recordEvent(
      CLEVERTAP_EVENT_NAME.Location,
      ofBrand(brand, {
        CTSource: source,
        CTSessionId: sessionId,
        City: city,
        State: state,
        Source,
      }),
    ),
);
