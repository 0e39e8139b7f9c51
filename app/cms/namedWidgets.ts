import { lazyWidget } from "../components/lazyWidget";

// The widgets that pages name. A page loads the code of those that it shows.
export const ColourOfTheMonthBannerQL = lazyWidget(
  () => import("./widgets/ColourOfTheMonthBannerQL"),
  "ColourOfTheMonthBannerQL",
);
export const DiscoverMoreDV = lazyWidget(
  () => import("./widgets/DiscoverMoreDV"),
  "DiscoverMoreDV",
);
export const FixedCategoryCard = lazyWidget(
  () => import("./widgets/FixedCategoryCard"),
  "FixedCategoryCard",
);
export const ProductListCarousel = lazyWidget(
  () => import("./widgets/ProductListCarousel"),
  "ProductListCarousel",
);
export const ViewAllProductsButton = lazyWidget(
  () => import("./widgets/ViewAllProductsButton"),
  "ViewAllProductsButton",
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
export const HomeCategoryCarousel = lazyWidget(
  () => import("./widgets/HomeCategoryCarousel"),
  "HomeCategoryCarousel",
);
