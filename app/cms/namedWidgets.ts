/*
 * Binds the names that pages use for widgets to their components, by one of two routes. Most go
 * through `widget`, which hands `lazyWidget` a function that imports the code, a name and a fixed
 * room. The hero banners are imported along with this module instead and wrapped by `safeWidget`.
 * All these calls run once, while the module is evaluated from top to bottom, so a constant that a
 * call uses must stand above it.
 */
import { lazyWidget, safeWidget } from "../components/lazyWidget";
import * as hero from "./widgets/hero/HeroBanners";

/** What a widget takes at least, so that a page loads no others than those near its visible part. */
const ROOM = 250;
/**
 * Takes just a loader and a name, so that every lazy widget here gets the same room; a third
 * argument from a caller would be dropped. The import paths stay inside the callers' own
 * functions, because the bundler can only follow an `import()` whose path is written out.
 */
const widget: typeof lazyWidget = (load, name) => lazyWidget(load, name, ROOM);

// The widgets that pages name. A page loads the code of those that it shows.
export const ChartPredictor = widget(() => import("./widgets/ChartPredictor"), "ChartPredictor");
export const ColourOfTheMonthBanner = widget(
  () => import("./widgets/ColourOfTheMonthBanner"),
  "ColourOfTheMonthBanner",
);
export const ColourOfTheMonthBannerQL = widget(
  () => import("./widgets/ColourOfTheMonthBannerQL"),
  "ColourOfTheMonthBannerQL",
);
export const DiscountBanner = widget(() => import("./widgets/DiscountBanner"), "DiscountBanner");
export const DiscoverMoreDV = widget(() => import("./widgets/DiscoverMoreDV"), "DiscoverMoreDV");
export const FixedCategoryCard = widget(
  () => import("./widgets/FixedCategoryCard"),
  "FixedCategoryCard",
);
export const HomeBrandsCarousel = widget(
  () => import("./widgets/HomeBrandsCarousel"),
  "HomeBrandsCarousel",
);
export const HomeMastheadBanner = widget(
  () => import("./widgets/HomeMastheadBanner"),
  "HomeMastheadBanner",
);
export const HomeReferAndEarn = widget(
  () => import("./widgets/HomeReferAndEarn"),
  "HomeReferAndEarn",
);
export const HomeShoppingFor = widget(() => import("./widgets/HomeShoppingFor"), "HomeShoppingFor");
export const HomeTwoImageContainer = widget(
  () => import("./widgets/HomeTwoImageContainer"),
  "HomeTwoImageContainer",
);
export const MediaAndDescription = widget(
  () => import("./widgets/MediaAndDescription"),
  "MediaAndDescription",
);
export const ProductListCarousel = widget(
  () => import("./widgets/ProductListCarousel"),
  "ProductListCarousel",
);
/**
 * Gives the same module and name as ProductListCarousel, so a page can use either name for one
 * component. The string, not the name of the constant, is what reaches `lazyWidget`.
 */
export const ProductListRecommended = widget(
  () => import("./widgets/ProductListCarousel"),
  "ProductListCarousel",
);
export const SpecificationListKLV = widget(
  () => import("./widgets/SpecificationListKLV"),
  "SpecificationListKLV",
);
export const StoreLocator = widget(() => import("./widgets/StoreLocator"), "StoreLocator");
export const ViewAllProductsButton = widget(
  () => import("./widgets/ViewAllProductsButton"),
  "ViewAllProductsButton",
);
export const YoutubeVideoNQ = widget(() => import("./widgets/YoutubeVideoNQ"), "YoutubeVideoNQ");
// They open the page with which the app starts.
export const HomeBannerNQ = safeWidget(hero.HomeBannerNQ, "HomeBannerNQ");
export const HomeBannersBN = safeWidget(hero.HomeBannersBN, "HomeBannersBN");
export const HomeBannersDV = safeWidget(hero.HomeBannersDV, "HomeBannersDV");
export const HomeBannersGR = safeWidget(hero.HomeBannersGR, "HomeBannersGR");
export const HomeBannersKlv = safeWidget(hero.HomeBannersKlv, "HomeBannersKlv");
export const HomeBannersQL = safeWidget(hero.HomeBannersQL, "HomeBannersQL");
export const HomeBannersTLM = safeWidget(hero.HomeBannersTLM, "HomeBannersTLM");
/**
 * One loader serves nine widgets, and the name passed beside it is all that tells them apart. The
 * first of them to load brings the code of all nine; later calls get the module that is already
 * there.
 */
const recomRails = () => import("./widgets/rails/RecomRails");
export const HomeNewArrivalsGR = widget(recomRails, "HomeNewArrivalsGR");
export const HomeNewArrivalsKLV = widget(recomRails, "HomeNewArrivalsKLV");
export const HomePageTrendingNowBN = widget(recomRails, "HomePageTrendingNowBN");
export const HomePageTrendingNowZNR = widget(recomRails, "HomePageTrendingNowZNR");
export const HomePageTrendingQL = widget(recomRails, "HomePageTrendingQL");
export const HomePageTrendingTLM = widget(recomRails, "HomePageTrendingTLM");
export const HomeRecommended = widget(recomRails, "HomeRecommended");
export const ProductListCarouselKLV = widget(recomRails, "ProductListCarouselKLV");
export const TrendingNowNQHomePage = widget(recomRails, "TrendingNowNQHomePage");
const signUpBanners = () => import("./widgets/SignUpBanners");
export const HomeSignUpBannerBN = widget(signUpBanners, "HomeSignUpBannerBN");
export const HomeSignUpBannerDV = widget(signUpBanners, "HomeSignUpBannerDV");
export const HomeSignUpBannerNQ = widget(signUpBanners, "HomeSignUpBannerNQ");
export const HomeSignUpBannerQL = widget(signUpBanners, "HomeSignUpBannerQL");
export const HomeSignUpBannerTLM = widget(signUpBanners, "HomeSignUpBannerTLM");
/**
 * Lies in the folder of the hero banners but not in their module, so it can still load on demand.
 */
export const HomeIvtSectionKLV = widget(
  () => import("./widgets/hero/HomeIvtSectionKLV"),
  "HomeIvtSectionKLV",
);
export const HomeShopTheLookNQ = widget(
  () => import("./widgets/looks/HomeShopTheLookNQ"),
  "HomeShopTheLookNQ",
);
/**
 * The module's file name has no NQ at its end, but the name passed on does.
 */
export const HomeCategoryCarouselNQ = widget(
  () => import("./widgets/HomeCategoryCarousel"),
  "HomeCategoryCarouselNQ",
);
