import { isValidElement } from "react";
import { AemConstants as T } from "../../cms/aemConstants";
import { buildWidget } from "../../cms/pageProvider";
import type { AemComponent } from "../../utils/cms";
import { CategoryLandingProvider } from "./categoryPage";
import { CategoryLandingProviderGRIW } from "./innerwearPage";

/** The name of the widget for a component. "griw" stands for a page of the innerwear line. */
function widgetFor(component: AemComponent, selectedApp: string) {
  const table = selectedApp === "griw" ? CategoryLandingProviderGRIW : CategoryLandingProvider;
  const widget = buildWidget(table, { component, selectedApp, categoryName: "men" });
  return isValidElement(widget) ? (widget.type as { displayName?: string }).displayName : null;
}

const of = (componentSelection: string) => ({ componentSelection });
const tiles = (title: string, length: number) => ({
  data: Array.from({ length }, () => ({ title })),
});

// biome-ignore format: one line a kind of component
test.each<[type: string, refinement: AemComponent, widgets: Record<string, string | null>]>([
  [T.AEM_HERO_BANNER, {}, { tlm: "HomeBannersTLM", bn: "CLPHeroBannerBN", znr: "HomeBannersBN", dv: "WeddingBanners", nq: "WeddingBanners", klv: "HomeBannersKlv", ql: "HomeBannersQL", gr: "CLPHeroBannerGR", griw: "HomeBannersGR", other: "CLPHeroBannerBN" }],
  [T.AEM_TOP_BOTTOM_IMAGE, {}, { tlm: "DiscoverMoreTLM", znr: "ShopNowZNR", dv: "TextOnImageCLPContainer", klv: "IVTSectionKLV", ql: "DiscoverMoreQL", nq: "FullMediaText", griw: "FullMediaText" }],
  [T.AEM_TOP_BOTTOM_IMAGE, { style: "overlay" }, { ql: "DiscoverOverlayQL", bn: "FullMediaText" }],
  [T.AEM_SHOP_BY_CATEGORY, {}, { bn: "ShopByCategoryBN", znr: "CategoryShopZNR", dv: "RoundedImageInCLP", nq: "ShopByCategoryNQ", klv: "ShopByCategoryCLP", ql: "ShopByCategoryQL", gr: "ShopByCategory", griw: "CategoryCarouselGRIW", other: "ShopByCategoryTLM" }],
  [T.AEM_SUBBANNER, {}, { klv: "SubBannerCLP", dv: "SubBannersTLM", griw: null }],
  [T.AEM_COLLECTION_LIST, of("carousel"), { tlm: "CollectionsCLP", bn: null }],
  [T.AEM_COLLECTION_LIST, of("Carousel"), { tlm: "CollectionsCardCLP" }],
  [T.AEM_RECOMMENDATION, of("new-arrivals"), { tlm: "ProductListCLP", bn: "HomePageTrendingNowBN", znr: "HomePageTrendingNowZNR", dv: "ProductHorizontalList", nq: "TrendingNowNQHomePage", klv: "CLPRecommendations", ql: "HomePageTrendingQL", gr: "ProductListCLP", griw: "HomeNewArrivalsGR" }],
  [T.AEM_RECOMMENDATION, of("recommend-you"), { tlm: "ProductListCLP", bn: null, ql: "HomePageTrendingQL", gr: null, griw: "ProductListCLP", other: "CLPRecommendations" }],
  [T.AEM_RECOMMENDATION, of("flash-deals"), { tlm: "ProductListCarousel", znr: "ProductListCarousel", dv: null }],
  [T.AEM_RECOMMENDATION, of("product-list"), { dv: "ProductListCarousel", nq: null, tlm: null }],
  [T.AEM_SHOP_BY_OCASSION, { sectionHeader: "INFANTS" }, { bn: "Infants", nq: "ShopByOccasionNQ" }],
  [T.AEM_SHOP_BY_OCASSION, { sectionHeader: "Infants" }, { bn: "FromThePeopleBN" }],
  [T.AEM_FLASHDEAL_BANNER, of("bannerWithTime"), { ql: "FlashDealBanner", gr: "MensDealsToday" }],
  [T.AEM_FLASHDEAL_BANNER, of("bannerWithoutTime"), { bn: "FlashDealBanner" }],
  [T.AEM_FLASHDEAL_BANNER, {}, { bn: null }],
  [T.AEM_DESIGNER_PICKS, {}, { znr: "HomeDesignerPicksZNR", dv: "DesignersPick" }],
  [T.AEM_SHOP_THE_LOOK, {}, { bn: "ShopTheLookBNCLP", klv: "HomeShopTheLookNQ" }],
  [T.AEM_LEFT_RIGHT_IMAGE, {}, { bn: "MensSports", ql: "MensSports", gr: "CLShopMedia", nq: "MediaAndDescription", griw: "MediaAndDescriptionGRIW" }],
  [T.AEM_LEFT_RIGHT_IMAGE, { size: "sixty-six" }, { gr: "MoreAboutUs", griw: "MediaAndDescriptionGRIW" }],
  [T.AEM_TITLE_TEXT, {}, { znr: "ShopByTitleZNR", gr: "CLShopProduct", griw: "AemTitleGRIW", tlm: "CLPLogo" }],
  [T.AEM_CHILD_CONTAINER, tiles("WOMEN", 6), { gr: "FixedCategoryCardCLP" }],
  [T.AEM_CHILD_CONTAINER, tiles("WORK & BEYOND", 6), { nq: "Collections" }],
  [T.AEM_CHILD_CONTAINER, tiles("SHIRTS", 6), { gr: "CategoryThumbnails" }],
  [T.AEM_CHILD_CONTAINER, tiles("SHIRTS", 5), { bn: "CategoryThumbnailsWomen", gr: "CLShopProduct", dv: "BrowseBySubCategory" }],
  [T.AEM_DISCOVER_NEW, {}, { klv: "DiscoverNewKLV", tlm: "ClpDiscoverNewBN" }],
  [T.AEM_IMAGE_BANNERS, {}, { znr: "ShoppingForBannersZNR", nq: "ImageBanners" }],
  [T.AEM_STYLE_UP, {}, { bn: "StyleUpBN", znr: "HomeStyleUpGRDV", nq: "HomeStyleUpNQ", griw: "StyleUpGRIW", klv: "StyleUpGRDV" }],
  [T.AEM_BLOGS, { showSection: "hide" }, { tlm: null }],
])("%s with %j", (type, refinement, widgets) => {
  const shown = Object.keys(widgets).map((brand) => [brand, widgetFor({ ":type": type, ...refinement }, brand)]);
  expect(Object.fromEntries(shown)).toEqual(widgets);
});
