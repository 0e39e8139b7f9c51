import { screen } from "@testing-library/react-native";
import { isValidElement } from "react";
import { show } from "../../test/show";
import type { BrandKey } from "../config/brandKeys";
import type { AemComponent } from "../utils/cms";
import { AemConstants as T } from "./aemConstants";
import { homePage } from "./homePage";
import { PageBlock } from "./page/PageList";
import { buildWidget } from "./pageProvider";

const others = undefined;

/** The name of the widget that a home page shows for a component. */
function widgetFor(component: AemComponent, selectedApp?: BrandKey) {
  const widget = buildWidget(homePage, { component, selectedApp, engageData: {} });
  return isValidElement(widget) ? (widget.type as { displayName?: string }).displayName : null;
}

// A brand of "others" stands for those without a widget of their own, the innerwear line among them.
test.each<
  [type: string, refinement: AemComponent, brand: BrandKey | undefined, widget: string | null]
>([
  [T.AEM_HERO_BANNER, {}, "tlm", "HomeBannersTLM"],
  [T.AEM_HERO_BANNER, {}, "dv", "HomeBannersDV"],
  [T.AEM_HERO_BANNER, {}, "nq", "HomeBannerNQ"],
  [T.AEM_HERO_BANNER, {}, "ql", "HomeBannersQL"],
  [T.AEM_HERO_BANNER, {}, "gr", "HomeBannersGR"],
  [T.AEM_HERO_BANNER, {}, "klv", "HomeBannersKlv"],
  [T.AEM_HERO_BANNER, { bannerType: "short-banner" }, "klv", "HomeIvtSectionKLV"],
  [T.AEM_HERO_BANNER, { bannerType: "short-banner" }, others, "HomeBannersBN"],
  [T.AEM_SHOP_BY_CATEGORY, {}, "gr", "HomeCategoryCarouselNQ"],
  [T.AEM_SHOP_BY_CATEGORY, {}, others, null],
  [T.AEM_SIGNUP_BANNER, { componentSelection: "sign-up" }, "gr", "HomeSignUpBannerDV"],
  [T.AEM_SIGNUP_BANNER, {}, "klv", "HomeSignUpBannerBN"],
  [T.AEM_SIGNUP_BANNER, { componentSelection: "locate-store" }, "klv", "HomeStoreBlock"],
  [T.AEM_REFER_AND_EARN, {}, others, "HomeReferAndEarn"],
  [T.AEM_MULTI_IMAGE, {}, others, "HomeTwoImageContainer"],
  [
    T.AEM_RECOMMENDATION,
    { componentSelection: T.AEM_MULTI_IMAGE },
    others,
    "HomeTwoImageContainer",
  ],
  [T.AEM_CHART_PREDICTOR, {}, others, "ChartPredictor"],
  [T.COLOR_OF_THE_MONTH, {}, others, "ColourOfTheMonthBanner"],
  [T.AEM_USP_BANNER, {}, others, "HomeMastheadBanner"],
  [T.AEM_PROMO_BANNER, {}, "gr", "DiscountBanner"],
  [T.AEM_TRENDING_BRANDS, {}, others, "HomeBrandsCarousel"],
  [T.AEM_SPECIFICATION_LIST, {}, "bn", "SpecificationListKLV"],
  [T.AEM_VIDEO_LIST, {}, "bn", "YoutubeVideoNQ"],
  [T.AEM_SHOP_THE_LOOK, { componentSelection: "lookbook" }, "tlm", "HomeShopTheLookNQ"],
  [T.AEM_SHOP_THE_LOOK, { componentSelection: "instagram" }, "tlm", "SocialMediaFeed"],
  [T.AEM_CHILD_CONTAINER, {}, others, "FixedCategoryCard"],
  [T.AEM_CHILD_CONTAINER, { showSection: "hide" }, others, null],
  [T.AEM_LEFT_RIGHT_IMAGE, { cta: "multi-cta" }, "ql", "ColourOfTheMonthBannerQL"],
  [T.AEM_LEFT_RIGHT_IMAGE, { cta: "single-cta" }, "ql", "MediaAndDescription"],
  [T.AEM_LEFT_RIGHT_IMAGE, { cta: "multi-cta", size: "sixty-six" }, "ql", "MoreAboutUs"],
  [T.AEM_TOP_BOTTOM_IMAGE, { style: "multiCTA" }, others, "HomeShoppingFor"],
  [T.AEM_TOP_BOTTOM_IMAGE, { style: "default" }, others, "DiscoverMoreDV"],
  [T.AEM_TOP_BOTTOM_IMAGE, { style: "Overlay" }, "tlm", "DiscoverMoreDV"],
  [T.AEM_RECOMMENDATION, { componentSelection: "new-arrivals" }, "dv", "ProductListCarousel"],
  [T.AEM_RECOMMENDATION, { componentSelection: "new-arrivals" }, "tlm", "HomePageTrendingTLM"],
  [T.AEM_RECOMMENDATION, { componentSelection: "new-arrivals" }, "nq", "TrendingNowNQHomePage"],
  [T.AEM_RECOMMENDATION, { componentSelection: "new-arrivals" }, "gr", "HomeNewArrivalsGR"],
  [T.AEM_RECOMMENDATION, { componentSelection: "new-arrivals" }, others, "HomePageTrendingNowBN"],
  [T.AEM_RECOMMENDATION, { componentSelection: "recommend-you" }, "nq", "HomeRecommended"],
  [T.AEM_RECOMMENDATION, { componentSelection: "recommend-you" }, "klv", "ProductListCarouselKLV"],
  [T.AEM_RECOMMENDATION, { componentSelection: "recommend-you" }, others, "ProductListCarousel"],
  [T.AEM_RECOMMENDATION, { componentSelection: "flash-deals" }, "bn", "ProductListCarousel"],
  [T.AEM_RECOMMENDATION, { componentSelection: "product-list" }, others, null],
  [T.AEM_BLOGS, {}, "tlm", "HomeBlogsTLM"],
  [T.AEM_BLOGS, {}, "dv", "HomeBlogsDV"],
  [T.AEM_BLOGS, {}, "nq", "HomeBlogCarouselNQ"],
  [T.AEM_BLOGS, {}, "klv", "HomeBlogsKlv"],
  [T.AEM_BLOGS, {}, others, "HomeBlogsBN"],
  [T.AEM_TITLE_TEXT, {}, "klv", "KlvTitle"],
  [T.AEM_TITLE_TEXT, {}, others, "HomeTitleLogoBN"],
  [T.AEM_SOCIAL_MEDIA_FEED, {}, "nq", "SocialMediaFeedNQ"],
  [T.AEM_SOCIAL_MEDIA_FEED, {}, others, "SocialMediaFeed"],
  [T.AEM_TOP_BOTTOM_IMAGE, { style: "overlay" }, "ql", "DiscoverOverlayQL"],
  [T.AEM_TOP_BOTTOM_IMAGE, { style: "overlay" }, others, "DiscoverMoreTLM"],
  [T.AEM_SUBBANNER, {}, "tlm", "SubBannerContainerTLM"],
  [T.AEM_SUBBANNER, {}, others, "SubBannerContainer"],
  [T.AEM_DESIGNER_PICKS, {}, "znr", "HomeDesignerPicksZNR"],
  [T.AEM_DESIGNER_PICKS, {}, "ql", "HomeDesignerPicksQL"],
  [T.AEM_DESIGNER_PICKS, {}, others, "HomeDesignerPicksBN"],
  [T.AEM_FLASHDEAL_BANNER, {}, "tlm", "HomeFlashDealBannerTLM"],
  [T.AEM_FLASHDEAL_BANNER, {}, "bn", "HomeFlashDealBannerBN"],
  [T.AEM_FLASHDEAL_BANNER, {}, "klv", "HomeFlashDealBannerKLV"],
  [T.AEM_FLASHDEAL_BANNER, {}, "gr", "HomeFlashDealBannerGR"],
  [T.AEM_FLASHDEAL_BANNER, {}, others, "HomeFlashDealBanner"],
  [T.AEM_STYLE_UP, {}, "tlm", "HomeStyleUpTLM"],
  [T.AEM_STYLE_UP, {}, others, "HomeStyleUpGRDV"],
  [T.AEM_SHOP_BY_OCASSION, {}, "bn", "BNStaplesCards"],
  [T.AEM_SHOP_BY_OCASSION, {}, "nq", "NQHomePageBanners"],
  [T.AEM_SHOP_BY_OCASSION, {}, others, "HomeShopByOccasion"],
  [T.AEM_IMAGE_BANNERS, {}, "znr", "ShoppingForBannersZNR"],
  [T.AEM_IMAGE_BANNERS, {}, others, "NQHomePageBanners"],
  [T.AEM_LEFT_RIGHT_IMAGE, { size: "sixty-six" }, "gr", "BrandStory"],
  [T.AEM_LEFT_RIGHT_IMAGE, { size: "sixty-six" }, "nq", "NewCampaign"],
  [T.AEM_DISCOVER_NEW, {}, "tlm", "HomeDiscoverNewTLM"],
  [T.AEM_DISCOVER_NEW, {}, "ql", "HomeDiscoverNewQL"],
  [T.AEM_DISCOVER_NEW, {}, others, "HomeDiscoverNewBN"],
  [T.BUTTON, {}, "gr", "ViewAllProductsButton"],
  [T.AEM_BG_IMAGE, {}, others, null],
  [T.AEM_COLLECTION_BANNER, {}, others, null],
])("%s with %p shows for %s", (type, refinement, brand, widget) => {
  expect(widgetFor({ ":type": type, ...refinement }, brand)).toBe(widget);
});

test("a rail holds its place, unseen, until the engine has answered", async () => {
  await import("./widgets/rails/RecomRails");
  const component = {
    ":type": T.AEM_RECOMMENDATION,
    componentSelection: T.NEW_ARRIVAL,
    title: "Just landed",
    items: [{ title: "Men" }],
  };
  const block = { id: "0", key: "rail", component };
  const home = { table: homePage, block, position: 0 };
  const { rerender } = show(
    <PageBlock {...home} inputs={{ selectedApp: "tlm", recomProductsData: {} }} />,
  );
  await screen.findByText("Just landed", { includeHiddenElements: true });
  expect(screen.queryByText("Just landed")).toBeNull();
  rerender(<PageBlock {...home} inputs={{ selectedApp: "tlm", recomProductsData: [] }} />);
  expect(screen.queryByText("Just landed", { includeHiddenElements: true })).toBeNull();
});
