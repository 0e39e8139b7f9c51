/*
 * Checks which widget each page table chooses for a component, without rendering it. A row names a
 * page, a component type, the fields that refine the choice, and the widget expected for some
 * brands. The helper turns a place into the inputs of a builder and builds through the same
 * function for all four tables. Null in a row means that the component is left out.
 */
import { isValidElement } from "react";
import { AemConstants as T } from "../../cms/aemConstants";
import { buildWidget } from "../../cms/pageProvider";
import type { AemComponent } from "../../utils/cms";
import { WeddingStoreProvider } from "../wedding/storePage";
import { CollectionLandingProvider } from "./collectionPage";
import { MicrositeProvider } from "./micrositePage";
import { SaleLandingProvider } from "./salePage";

/**
 * The keys are the page names that the rows below use.
 */
const TABLES = {
  microsite: MicrositeProvider,
  collection: CollectionLandingProvider,
  sale: SaleLandingProvider,
  wedding: WeddingStoreProvider,
};

/** `place` is a brand, or the name of a page on the innerwear line's host. */
function build(page: keyof typeof TABLES, component: AemComponent, place: string, more = {}) {
  // A place such as griwHome stands for brand gr on the innerwear host with griwHome as the page
  // name. A plain brand such as ql is its own page name, which the builders ignore off that host.
  const isHostGRIW = place.startsWith("griw");
  const selectedApp = isHostGRIW ? "gr" : place;
  // The extra fields are spread last, so a test can add loaded data or replace a default.
  const inputs = { component, selectedApp, isHostGRIW, pageName: place, icid: "", ...more };
  const widget = buildWidget(TABLES[page], inputs);
  // Builders may give false, null or undefined to draw nothing; all of these become undefined
  // here.
  return isValidElement(widget) ? widget : undefined;
}

/**
 * Short for a component that is refined by its selection alone.
 */
const of = (componentSelection: string) => ({ componentSelection });

// biome-ignore format: one line a kind of component
test.each<[keyof typeof TABLES, type: string, AemComponent, Record<string, string | null>]>([
  ["microsite", T.AEM_HERO_BANNER, {}, { griwHome: "HomeBannersGR", znr: "HomeBannersBN", klv: "HomeBannersKlv", nq: "HomeBannerNQ" }],
  ["microsite", T.AEM_HERO_BANNER, { bannerType: "short-banner" }, { klv: "HomeIvtSectionKLV" }],
  ["microsite", T.AEM_SIGNUP_BANNER, of("locate-store"), { bn: "HomeStoreBlock", nq: "HomeStoreBlock", tlm: "HomeSignUpBannerTLM", klv: "HomeSignUpBannerDV" }],
  ["microsite", T.AEM_SIGNUP_BANNER, of("sign-up"), { bn: "HomeSignUpBannerBN", nq: "HomeSignUpBannerNQ", ql: "HomeStoreBlock" }],
  ["microsite", T.AEM_SIGNUP_BANNER, {}, { bn: null, nq: null, griwHome: "HomeSignUpBannerDV" }],
  ["microsite", T.AEM_SHOP_BY_CATEGORY, {}, { griwHome: "CategoryBannerGRIW", griwMicrosite: "CategoryBannerCarouselGRIW", gr: "HomeCategoryCarouselNQ", znr: "ShopByCategoryZNR", ql: "ShopByCategoryQL" }],
  ["microsite", T.AEM_RECOMMENDATION, of("new-arrivals"), { griwHome: "HomeNewArrivalsGR", bn: "HomeNewArrivalsGR", tlm: "HomePageTrendingTLM", znr: "HomePageTrendingNowZNR", ql: "HomePageTrendingQL", klv: "HomeNewArrivalsKLV" }],
  ["microsite", T.AEM_RECOMMENDATION, of("recommend-you"), { znr: "ProductListCarousel", nq: "HomeRecommended", ql: "HomePageTrendingQL", klv: "ProductListCarouselKLV" }],
  ["microsite", T.AEM_RECOMMENDATION, of("product-list"), { znr: null, ql: null, klv: "ProductListCarousel" }],
  ["microsite", T.AEM_RECOMMENDATION, {}, { griwHome: "ProductListCarousel", gr: null }],
  ["microsite", T.AEM_LEFT_RIGHT_IMAGE, { size: "sixty-six" }, { griwHome: "MediaAndDescriptionGRIW", nq: "MediaAndDescription", ql: "MoreAboutUs" }],
  ["microsite", T.AEM_LEFT_RIGHT_IMAGE, {}, { bn: "MediaAndDescription", ql: "MensSports" }],
  ["microsite", T.AEM_FLASHDEAL_BANNER, {}, { griwHome: "FlashDealBannerGRIW", ql: "FlashDealBanner", bn: "HomeFlashDealBanner", tlm: "HomeFlashDealBannerTLM" }],
  ["microsite", T.AEM_TOP_BOTTOM_IMAGE, { style: "overlay" }, { griwHome: "FullMediaText", ql: "DiscoverOverlayQL", znr: "ShopNowZNR", bn: "DiscoverMoreDV" }],
  ["microsite", T.AEM_TITLE_TEXT, {}, { griwHome: "AemTitleGRIW", dv: "ShopByTitletextdv", nq: "HomeTitleTextNQ", ql: "ShopByTitleQL", gr: "HomeTitleLogoBN" }],
  ["microsite", T.AEM_BEST_OF_SALE, {}, { griwHome: "BestOfSaleGRIW", ql: "BestOfSaleQL", dv: "BestOfSaleZNR" }],
  ["microsite", T.BUTTON, {}, { griwHome: "ButtonGRIW", gr: "ViewAllProductsButton" }],
  ["collection", T.AEM_TOP_BOTTOM_IMAGE, {}, { bn: "AntiviralCollectionBN", dv: "CLShopProduct" }],
  ["collection", T.AEM_SIGNUP_BANNER, of("sign-up"), { bn: null, dv: "HomeStoreBlock" }],
  ["collection", T.AEM_RECOMMENDATION, of("new-arrivals"), { bn: null, gr: "CollectionRecommendation" }],
  ["sale", T.AEM_FLASHDEAL_BANNER, {}, { dv: "FlashDealBannerDV", bn: null }],
  ["sale", T.AEM_RECOMMENDATION, {}, { dv: "RecommendationDV", bn: "RecommendationDV" }],
  ["wedding", T.AEM_HERO_BANNER, {}, { nq: "WeddingHeroBanner", gr: "WeddingBanners" }],
  ["wedding", T.AEM_LEFT_RIGHT_IMAGE, {}, { nq: "WeddingNewCampaign", bn: "MediaAndDescription" }],
  ["wedding", T.AEM_SHOP_BY_CATEGORY, {}, { bn: "WeddingCategoryCarousel", dv: "ShopByCategory" }],
  ["wedding", T.AEM_TITLE_TEXT, {}, { gr: "BottomText", nq: "ShopByTitletextdv" }],
  ["wedding", T.AEM_SHOP_BY_OCASSION, {}, { nq: "WeddingShopByOccasion", bn: "CLShopProduct" }],
  ["wedding", T.AEM_RECOMMENDATION, of("recommend-you"), { bn: "HandPickedForYou" }],
  ["wedding", T.AEM_RECOMMENDATION, of("flash-deals"), { bn: "NewArrivalWeddingGR" }],
])("%s: %s with %j", (page, type, refinement, widgets) => {
  // Reads the name from the type of the element, so the widget itself never runs. The missing name
  // becomes null because toEqual tells null from undefined, and the rows are written with null.
  const nameIn = (place: string) => (build(page, { ":type": type, ...refinement }, place)?.type as { displayName?: string } | undefined)?.displayName ?? null;
  // Builds an object with the places of the row and compares it whole, so one failure shows the
  // wrong brands beside the right ones.
  expect(Object.fromEntries(Object.keys(widgets).map((place) => [place, nameIn(place)]))).toEqual(widgets);
});

// The rows above check the choice of widget but not its props. Here the full set of lists must
// arrive with the widget, or its tabs would have nothing to show beyond their own rail.
test.each(["microsite", "collection"] as const)("rails with tabs get all lists of a %s", (page) => {
  const productsRawData = [{ strategyMessage: "Shirts" }];
  const component = { ":type": T.AEM_RECOMMENDATION, ...of("new-arrivals") };
  // Brand gr suits both tables: with new arrivals selected, the collection page draws nothing for
  // bn.
  const rail = build(page, component, "gr", { recomProductsData: { productsRawData } });
  expect(rail?.props).toMatchObject({ productsRawData });
});
