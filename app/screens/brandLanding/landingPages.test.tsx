/*
 * Checks which widgets the landing pages choose for a type of component, brand by brand. Each row
 * names a page table, a component type, the extra fields that refine the choice and the expected
 * widget names. The row's component is built once for each brand it lists, the result is reduced
 * to names, and all the brands are compared together. A null stands for a brand that gets no
 * widget, so rows also pin down where nothing may appear.
 */
import { widgetNames } from "../../../test/widgetNames";
import { AemConstants as T } from "../../cms/aemConstants";
import { buildWidget } from "../../cms/pageProvider";
import type { AemComponent } from "../../utils/cms";
import {
  CampaignFestivalProvider,
  CampaignKidsProvider,
  TribeCollectionProvider,
} from "../campaigns/brenvikPages";
import { LookBookCampaignProvider } from "../campaigns/lookbookPage";
import { CampaignOtherProvider } from "../campaigns/otherPage";
import { NoResultProvider } from "../noResult/noResultPage";
import { PageNotFoundprovider } from "../pageNotFound/notFoundPage";
import { BLPProvider } from "./brandPage";

/**
 * The keys are the page names used in the rows. search and empty share one table and differ only
 * in the type passed in the test's body. The key 404 is a number, so the rows write it without
 * quotes.
 */
const TABLES = {
  story: BLPProvider,
  search: NoResultProvider,
  empty: NoResultProvider,
  404: PageNotFoundprovider,
  lookbook: LookBookCampaignProvider,
  festival: CampaignFestivalProvider,
  kids: CampaignKidsProvider,
  tribe: TribeCollectionProvider,
  other: CampaignOtherProvider,
};

/**
 * Refines by componentSelection. On the festival page, of("product-list") gives bn a
 * ProductCollection, while of("recommend-you") gives it nothing.
 */
const of = (componentSelection: string) => ({ componentSelection });
/**
 * Called without a style, it still sets showSection, which is what separates shown() from a bare
 * style: dv gets WeddingBannerDV for shown() but null for { style: "top" }.
 */
const shown = (style?: string) => ({ showSection: "show", style });
/**
 * Puts the style on an entry of the data list and not on the component, which is where the look
 * book's child containers are expected to carry it. With "overlay", gr gets SeeMoreStylingGR and
 * dv gets null.
 */
const entries = (style: string) => ({ data: [{ style }] });

// biome-ignore format: one line a kind of component
test.each<[page: keyof typeof TABLES, type: string, refinement: AemComponent, widgets: Record<string, string | null>]>([
  ["story", T.AEM_RECOMMENDATION, {}, { nq: "NQShopProduct", gr: "HandPickedForYoublpGR", tlm: "RecommendedProductListDV" }],
  ["story", T.AEM_HERO_BANNER, {}, { nq: "NQHeroBannerArray", gr: "CollectionVideoBanner", bn: "MediaStack" }],
  ["story", T.AEM_LEFT_RIGHT_IMAGE, {}, { nq: "NQHeroBanner", gr: "StoryBannerBLP" }],
  ["story", T.AEM_SUBBANNER, {}, { nq: "NQShopProduct", dv: "RecommendationForBLP" }],
  ["story", T.AEM_TOP_BOTTOM_IMAGE, { contentText: "" }, { dv: "StoreLocator", gr: "DiscoverMore" }],
  ["story", T.AEM_TOP_BOTTOM_IMAGE, {}, { dv: "DiscoverMore" }],
  ["story", T.AEM_COLUMN_CONTROLLER, { columnSelection: "two" }, { gr: "Collection" }],
  ["story", T.AEM_COLUMN_CONTROLLER, { columnSelection: "three" }, { gr: null }],
  ["search", T.AEM_FASHION_SEASON, {}, { bn: "NoResultTitle + TrendingRightNow + BrowseByOccasion", tlm: null, klv: null }],
  ["empty", T.AEM_FASHION_SEASON, {}, { ql: "NoResultTitle", klv: null }],
  ["search", T.AEM_DISCOVER_NEW, {}, { tlm: "NoResultTitleTLM + HomeDiscoverNewTLM", klv: "DiscoverNewKLV", ql: null }],
  ["empty", T.AEM_DISCOVER_NEW, {}, { tlm: null, klv: null }],
  ["empty", T.AEM_TITLE_TEXT, {}, { klv: "NoResultTitleKLV", bn: null }],
  ["search", T.AEM_RECOMMENDATION, {}, { klv: "ProductListCarouselKLV", ql: "ProductListCarousel", bn: null }],
  ["empty", T.AEM_RECOMMENDATION, {}, { klv: null, znr: "ProductListCarousel" }],
  [404, T.AEM_CHILD_CONTAINER, {}, { bn: "ErrorPage + FixedCard", znr: "ErrorPage + ShopByCategoryBN", ql: "ErrorPage + ShopByCategoryQL", nq: "ErrorPage + ErrorRecommendedPageDV", tlm: "ErrorRecommendedPageDV" }],
  [404, T.AEM_DISCOVER_NEW, {}, { tlm: "ErrorPage + HomeDiscoverNewTLM", klv: "DiscoverNewKLV", ql: "HomeDiscoverNewQL", gr: null }],
  [404, T.AEM_TITLE_TEXT, {}, { klv: "ErrorPage", dv: null }],
  [404, T.AEM_SHOP_BY_CATEGORY, {}, { bn: "ErrorRecommendedPageDV", tlm: "ShopByCategoryTLM", znr: "ShopByOccasionZNR", gr: "ErrorShopByCategory" }],
  ["lookbook", T.AEM_TOP_BOTTOM_IMAGE, shown("top"), { gr: "FlexBannerGR", nq: "WeddingBannerDV" }],
  ["lookbook", T.AEM_TOP_BOTTOM_IMAGE, shown("bottom"), { gr: "FlexBottomBannerGR" }],
  ["lookbook", T.AEM_TOP_BOTTOM_IMAGE, shown(), { gr: null, dv: "WeddingBannerDV" }],
  ["lookbook", T.AEM_TOP_BOTTOM_IMAGE, { style: "top" }, { gr: null, dv: null }],
  ["lookbook", T.AEM_SHOP_THE_LOOK, shown(), { dv: "ShopTheLookDV", bn: "ShopTheLookGR" }],
  ["lookbook", T.AEM_CHILD_CONTAINER, entries("top"), { dv: "DiscoverMoreGR" }],
  ["lookbook", T.AEM_CHILD_CONTAINER, entries("overlay"), { gr: "SeeMoreStylingGR", dv: null }],
  ["festival", T.AEM_RECOMMENDATION, of("product-list"), { bn: "ProductCollection", gr: null }],
  ["festival", T.AEM_RECOMMENDATION, of("recommend-you"), { bn: null }],
  ["kids", T.AEM_RECOMMENDATION, of("recommend-you"), { bn: "ShopkidsCampaigncCollection", nq: null }],
  ["kids", T.AEM_PLAYFUL_DESIGNS, {}, { nq: "PlayfulDesigns" }],
  ["tribe", T.AEM_PLAYFUL_DESIGNS, {}, { bn: "PlayfulDesigns", nq: null }],
  ["tribe", T.AEM_RECOMMENDATION, of("new-arrivals"), { bn: "ShopTheCollection" }],
  ["other", T.AEM_RECOMMENDATION, of("new-arrivals"), { bn: "ShopTheCollectionBN", dv: "ProductListCarousel" }],
  ["other", T.AEM_RECOMMENDATION, of("recommend-you"), { bn: null }],
  ["other", T.AEM_CHILD_CONTAINER, {}, { bn: "TribeChildCollection", nq: "ShopByCatOther" }],
  ["other", T.AEM_LEFT_RIGHT_IMAGE, { size: "sixty-six" }, { dv: "MoreAboutUs", nq: "MediaAndDescription" }],
  ["other", T.AEM_SHOP_THE_LOOK, of("instagram"), { dv: "SocialMediaFeed", nq: "HomeShopTheLookNQ" }],
  ["other", T.AEM_SHOP_THE_LOOK, {}, { dv: null }],
])("%s: %s with %j", (page, type, refinement, widgets) => {
  // The type is "empty" for that page and an empty string for every other. This alone makes the
  // shared table answer differently: for a fashion season, ql gets just NoResultTitle on the empty
  // page, while bn gets three widgets on the search page.
  const inputs = { component: { ":type": type, ...refinement }, type: page === "empty" ? ("empty" as const) : ("" as const) };
  // Only the brands named in the row are built, so a brand left out of it is simply not checked.
  // Several widgets come back as one string in drawing order, such as "ErrorPage + FixedCard", so
  // a changed order fails the row too.
  const chosen = Object.keys(widgets).map((selectedApp) => [selectedApp, widgetNames(buildWidget(TABLES[page], { ...inputs, selectedApp }))]);
  // Comparing the whole row at once shows the outcome for all its brands when one of them is
  // wrong. The order of the brands doesn't matter.
  expect(Object.fromEntries(chosen)).toEqual(widgets);
});
