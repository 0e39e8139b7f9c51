/*
 * Binds the widgets of home pages to their code, in three ways. Larger or single widgets have a
 * loader of their own, families of similar ones share a loader and are told apart by the name
 * passed with it, and the hero banners are imported statically and only wrapped by `safeWidget`.
 * The exports are built once, when this module is evaluated, and a shared loader is read at that
 * moment, so it has to be declared above the first widget that uses it. A new widget needs its
 * name twice, as the export and as the string, since the string can't be derived from the
 * constant.
 */
import { safeWidget } from "../../components/loading/lazyWidget";
import { widget } from "../widget";
import * as hero from "../widgets/hero/HeroBanners";

// The widgets of home pages, some of which other pages name too. A page loads the code of those that it shows.
export const ChartPredictor = widget(
  () => import("../widgets/home/ChartPredictor"),
  "ChartPredictor",
);
export const ColourOfTheMonthBanner = widget(
  () => import("../widgets/home/ColourOfTheMonthBanner"),
  "ColourOfTheMonthBanner",
);
/**
 * Has a module apart from that of ColourOfTheMonthBanner, so a page with one of the two doesn't
 * load the other.
 */
export const ColourOfTheMonthBannerQL = widget(
  () => import("../widgets/home/ColourOfTheMonthBannerQL"),
  "ColourOfTheMonthBannerQL",
);
export const DiscountBanner = widget(
  () => import("../widgets/home/DiscountBanner"),
  "DiscountBanner",
);
export const FixedCategoryCard = widget(
  () => import("../widgets/home/FixedCategoryCard"),
  "FixedCategoryCard",
);
export const HomeBrandsCarousel = widget(
  () => import("../widgets/home/HomeBrandsCarousel"),
  "HomeBrandsCarousel",
);
export const HomeMastheadBanner = widget(
  () => import("../widgets/home/HomeMastheadBanner"),
  "HomeMastheadBanner",
);
export const HomeReferAndEarn = widget(
  () => import("../widgets/home/HomeReferAndEarn"),
  "HomeReferAndEarn",
);
export const HomeShoppingFor = widget(
  () => import("../widgets/home/HomeShoppingFor"),
  "HomeShoppingFor",
);
export const HomeTwoImageContainer = widget(
  () => import("../widgets/home/HomeTwoImageContainer"),
  "HomeTwoImageContainer",
);
export const MediaAndDescription = widget(
  () => import("../widgets/parts/MediaAndDescription"),
  "MediaAndDescription",
);
export const ProductListCarousel = widget(
  () => import("../widgets/rails/ProductListCarousel"),
  "ProductListCarousel",
);
export const SpecificationListKLV = widget(
  () => import("../widgets/home/SpecificationListKLV"),
  "SpecificationListKLV",
);
/**
 * Imports from the screens, outside the widgets' folder. A static import in its place would pull
 * the store finder into the code that is evaluated with this module.
 */
export const HomeStoreBlock = widget(
  // biome-ignore lint/style/noRestrictedImports: the store finder is a feature, which pages only load on demand
  () => import("../../screens/location/storeLocator/HomeStoreBlock"),
  "HomeStoreBlock",
);
export const ViewAllProductsButton = widget(
  () => import("../widgets/parts/ViewAllProductsButton"),
  "ViewAllProductsButton",
);
export const YoutubeVideoNQ = widget(
  () => import("../widgets/home/YoutubeVideoNQ"),
  "YoutubeVideoNQ",
);
// They stand at the top of the home page, so their code comes with the page's instead of on demand.
export const HomeBannerNQ = safeWidget(hero.HomeBannerNQ, "HomeBannerNQ");
/**
 * `hero` is read here while this module is being evaluated, so HeroBanners must have finished by
 * then. If it came to import this module, directly or through others, the banners could still be
 * undefined at this point.
 */
export const HomeBannersBN = safeWidget(hero.HomeBannersBN, "HomeBannersBN");
export const HomeBannersDV = safeWidget(hero.HomeBannersDV, "HomeBannersDV");
export const HomeBannersGR = safeWidget(hero.HomeBannersGR, "HomeBannersGR");
export const HomeBannersKlv = safeWidget(hero.HomeBannersKlv, "HomeBannersKlv");
export const HomeBannersQL = safeWidget(hero.HomeBannersQL, "HomeBannersQL");
export const HomeBannersTLM = safeWidget(hero.HomeBannersTLM, "HomeBannersTLM");
/**
 * Holds the path in one place for nine widgets. Declaring it imports nothing; the import starts
 * when the function is called, and repeated calls share one module.
 */
const recomRails = () => import("../widgets/rails/RecomRails");
export const HomeNewArrivalsGR = widget(recomRails, "HomeNewArrivalsGR");
export const HomeNewArrivalsKLV = widget(recomRails, "HomeNewArrivalsKLV");
export const HomePageTrendingNowBN = widget(recomRails, "HomePageTrendingNowBN");
export const HomePageTrendingNowZNR = widget(recomRails, "HomePageTrendingNowZNR");
export const HomePageTrendingQL = widget(recomRails, "HomePageTrendingQL");
export const HomePageTrendingTLM = widget(recomRails, "HomePageTrendingTLM");
export const HomeRecommended = widget(recomRails, "HomeRecommended");
/**
 * Belongs to RecomRails, unlike ProductListCarousel, which has its own module in the same folder.
 * A page that shows both loads two modules.
 */
export const ProductListCarouselKLV = widget(recomRails, "ProductListCarouselKLV");
export const TrendingNowNQHomePage = widget(recomRails, "TrendingNowNQHomePage");
/**
 * A page tends to need one of these five, yet gets the code of all five with it, as they are one
 * module.
 */
const signUpBanners = () => import("../widgets/home/SignUpBanners");
export const HomeSignUpBannerBN = widget(signUpBanners, "HomeSignUpBannerBN");
export const HomeSignUpBannerDV = widget(signUpBanners, "HomeSignUpBannerDV");
export const HomeSignUpBannerNQ = widget(signUpBanners, "HomeSignUpBannerNQ");
export const HomeSignUpBannerQL = widget(signUpBanners, "HomeSignUpBannerQL");
export const HomeSignUpBannerTLM = widget(signUpBanners, "HomeSignUpBannerTLM");
export const HomeIvtSectionKLV = widget(
  () => import("../widgets/hero/HomeIvtSectionKLV"),
  "HomeIvtSectionKLV",
);
export const HomeShopTheLookNQ = widget(
  () => import("../widgets/looks/HomeShopTheLookNQ"),
  "HomeShopTheLookNQ",
);
/**
 * The string must be the widget's name with its NQ, even though the path ends without it.
 */
export const HomeCategoryCarouselNQ = widget(
  () => import("../widgets/home/HomeCategoryCarousel"),
  "HomeCategoryCarouselNQ",
);

// Content blocks, loaded with others of their kind.
const banners = () => import("../widgets/blocks/banners");
/**
 * This `banners` is local to the module, as is the one for brand pages, which points to another
 * file. The two can't clash, because neither is exported.
 */
export const BNStaplesCards = widget(banners, "BNStaplesCards");
export const HomeShopByOccasion = widget(banners, "HomeShopByOccasion");
export const NQHomePageBanners = widget(banners, "NQHomePageBanners");
export const ShoppingForBannersZNR = widget(banners, "ShoppingForBannersZNR");
/**
 * A loader for each kind keeps the kinds apart: a page with a blog block but no deal loads this
 * module and leaves that of the deals alone.
 */
const blogs = () => import("../widgets/blocks/blogs");
export const HomeBlogCarouselNQ = widget(blogs, "HomeBlogCarouselNQ");
export const HomeBlogsBN = widget(blogs, "HomeBlogsBN");
export const HomeBlogsDV = widget(blogs, "HomeBlogsDV");
/**
 * Names are compared with their case, and both Klv and KLV occur among these widgets, so a name
 * has to be copied exactly, as here and in HomeFlashDealBannerKLV.
 */
export const HomeBlogsKlv = widget(blogs, "HomeBlogsKlv");
export const HomeBlogsTLM = widget(blogs, "HomeBlogsTLM");
const deals = () => import("../widgets/blocks/deals");
export const HomeFlashDealBanner = widget(deals, "HomeFlashDealBanner");
export const HomeFlashDealBannerBN = widget(deals, "HomeFlashDealBannerBN");
export const HomeFlashDealBannerGR = widget(deals, "HomeFlashDealBannerGR");
export const HomeFlashDealBannerKLV = widget(deals, "HomeFlashDealBannerKLV");
export const HomeFlashDealBannerTLM = widget(deals, "HomeFlashDealBannerTLM");
const discoverNew = () => import("../widgets/blocks/discoverNew");
export const HomeDiscoverNewBN = widget(discoverNew, "HomeDiscoverNewBN");
export const HomeDiscoverNewQL = widget(discoverNew, "HomeDiscoverNewQL");
export const HomeDiscoverNewTLM = widget(discoverNew, "HomeDiscoverNewTLM");
const feeds = () => import("../widgets/blocks/feeds");
export const SocialMediaFeed = widget(feeds, "SocialMediaFeed");
export const SocialMediaFeedNQ = widget(feeds, "SocialMediaFeedNQ");
const picks = () => import("../widgets/blocks/picks");
export const HomeDesignerPicksBN = widget(picks, "HomeDesignerPicksBN");
export const HomeDesignerPicksQL = widget(picks, "HomeDesignerPicksQL");
export const HomeDesignerPicksZNR = widget(picks, "HomeDesignerPicksZNR");
/**
 * The nine widgets below load together. To move one to another module, change the loader in its
 * line; its export and the pages that name it can stay as they are.
 */
const stories = () => import("../widgets/blocks/stories");
export const BrandStory = widget(stories, "BrandStory");
export const DiscoverMoreDV = widget(stories, "DiscoverMoreDV");
export const DiscoverMoreQL = widget(stories, "DiscoverMoreQL");
export const DiscoverMoreTLM = widget(stories, "DiscoverMoreTLM");
export const DiscoverOverlayQL = widget(stories, "DiscoverOverlayQL");
export const MoreAboutUs = widget(stories, "MoreAboutUs");
export const NewCampaign = widget(stories, "NewCampaign");
export const SubBannerContainer = widget(stories, "SubBannerContainer");
export const SubBannerContainerTLM = widget(stories, "SubBannerContainerTLM");
const styleUps = () => import("../widgets/blocks/styleUps");
export const HomeStyleUpGRDV = widget(styleUps, "HomeStyleUpGRDV");
export const HomeStyleUpTLM = widget(styleUps, "HomeStyleUpTLM");
const titles = () => import("../widgets/blocks/titles");
export const HomeTitleLogoBN = widget(titles, "HomeTitleLogoBN");
export const KlvTitle = widget(titles, "KlvTitle");
