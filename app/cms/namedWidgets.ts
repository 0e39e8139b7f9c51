import { lazyWidget } from "../components/lazyWidget";

// The widgets that pages name. A page loads the code of those that it shows.
export const ChartPredictor = lazyWidget(
  () => import("./widgets/ChartPredictor"),
  "ChartPredictor",
);
export const ColourOfTheMonthBanner = lazyWidget(
  () => import("./widgets/ColourOfTheMonthBanner"),
  "ColourOfTheMonthBanner",
);
export const ColourOfTheMonthBannerQL = lazyWidget(
  () => import("./widgets/ColourOfTheMonthBannerQL"),
  "ColourOfTheMonthBannerQL",
);
export const DiscountBanner = lazyWidget(
  () => import("./widgets/DiscountBanner"),
  "DiscountBanner",
);
export const DiscoverMoreDV = lazyWidget(
  () => import("./widgets/DiscoverMoreDV"),
  "DiscoverMoreDV",
);
export const FixedCategoryCard = lazyWidget(
  () => import("./widgets/FixedCategoryCard"),
  "FixedCategoryCard",
);
export const HomeBrandsCarousel = lazyWidget(
  () => import("./widgets/HomeBrandsCarousel"),
  "HomeBrandsCarousel",
);
export const HomeMastheadBanner = lazyWidget(
  () => import("./widgets/HomeMastheadBanner"),
  "HomeMastheadBanner",
);
export const HomeReferAndEarn = lazyWidget(
  () => import("./widgets/HomeReferAndEarn"),
  "HomeReferAndEarn",
);
export const HomeShoppingFor = lazyWidget(
  () => import("./widgets/HomeShoppingFor"),
  "HomeShoppingFor",
);
export const HomeTwoImageContainer = lazyWidget(
  () => import("./widgets/HomeTwoImageContainer"),
  "HomeTwoImageContainer",
);
export const MediaAndDescription = lazyWidget(
  () => import("./widgets/MediaAndDescription"),
  "MediaAndDescription",
);
export const ProductListCarousel = lazyWidget(
  () => import("./widgets/ProductListCarousel"),
  "ProductListCarousel",
);
export const SpecificationListKLV = lazyWidget(
  () => import("./widgets/SpecificationListKLV"),
  "SpecificationListKLV",
);
export const StoreLocator = lazyWidget(() => import("./widgets/StoreLocator"), "StoreLocator");
export const ViewAllProductsButton = lazyWidget(
  () => import("./widgets/ViewAllProductsButton"),
  "ViewAllProductsButton",
);
export const YoutubeVideoNQ = lazyWidget(
  () => import("./widgets/YoutubeVideoNQ"),
  "YoutubeVideoNQ",
);
const heroBanners = () => import("./widgets/hero/HeroBanners");
export const HomeBannerNQ = lazyWidget(heroBanners, "HomeBannerNQ");
export const HomeBannersBN = lazyWidget(heroBanners, "HomeBannersBN");
export const HomeBannersDV = lazyWidget(heroBanners, "HomeBannersDV");
export const HomeBannersGR = lazyWidget(heroBanners, "HomeBannersGR");
export const HomeBannersKlv = lazyWidget(heroBanners, "HomeBannersKlv");
export const HomeBannersQL = lazyWidget(heroBanners, "HomeBannersQL");
export const HomeBannersTLM = lazyWidget(heroBanners, "HomeBannersTLM");
const recomRails = () => import("./widgets/rails/RecomRails");
export const HomeNewArrivalsGR = lazyWidget(recomRails, "HomeNewArrivalsGR");
export const HomeNewArrivalsKLV = lazyWidget(recomRails, "HomeNewArrivalsKLV");
export const HomePageTrendingNowBN = lazyWidget(recomRails, "HomePageTrendingNowBN");
export const HomePageTrendingNowZNR = lazyWidget(recomRails, "HomePageTrendingNowZNR");
export const HomePageTrendingQL = lazyWidget(recomRails, "HomePageTrendingQL");
export const HomePageTrendingTLM = lazyWidget(recomRails, "HomePageTrendingTLM");
export const HomeRecommended = lazyWidget(recomRails, "HomeRecommended");
export const ProductListCarouselKLV = lazyWidget(recomRails, "ProductListCarouselKLV");
export const TrendingNowNQHomePage = lazyWidget(recomRails, "TrendingNowNQHomePage");
const signUpBanners = () => import("./widgets/SignUpBanners");
export const HomeSignUpBannerBN = lazyWidget(signUpBanners, "HomeSignUpBannerBN");
export const HomeSignUpBannerDV = lazyWidget(signUpBanners, "HomeSignUpBannerDV");
export const HomeSignUpBannerNQ = lazyWidget(signUpBanners, "HomeSignUpBannerNQ");
export const HomeSignUpBannerQL = lazyWidget(signUpBanners, "HomeSignUpBannerQL");
export const HomeSignUpBannerTLM = lazyWidget(signUpBanners, "HomeSignUpBannerTLM");
export const HomeIvtSectionKLV = lazyWidget(
  () => import("./widgets/hero/HomeIvtSectionKLV"),
  "HomeIvtSectionKLV",
);
export const HomeShopTheLookNQ = lazyWidget(
  () => import("./widgets/looks/HomeShopTheLookNQ"),
  "HomeShopTheLookNQ",
);
export const HomeCategoryCarouselNQ = lazyWidget(
  () => import("./widgets/HomeCategoryCarousel"),
  "HomeCategoryCarouselNQ",
);
