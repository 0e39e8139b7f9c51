/*
 * Chooses the widget for each component of a home page. The table at the end leads from a
 * component's type to a builder, which takes the page's inputs and returns an element, or null
 * where nothing is to show. Builders that differ by brand hand pickByBrand a map of brands and a
 * fallback for those not in it. Recommendations go through a second table, keyed by the
 * component's selection, and withRoom wraps the builders whose rails may arrive late.
 */
import { BrandConstants } from "../config/brandConstants";
import { UIStrings } from "../config/uiStrings";
import type { RecomWidget } from "../utils/catalogue/recommendations";
import { AemConstants as T } from "./aemConstants";
import * as w from "./namedWidgets/home";
import {
  type Builder,
  type PageInputs,
  type PageTable,
  pickByBrand,
  railOf,
  railsOf,
} from "./pageProvider";
import { RailComing, usualRails } from "./widgets/rails/RailComing";

const HeroBanner: Builder = ({ component, engageData, selectedApp }) => {
  const banner = { dataList: component, engageData };
  // All these elements are created on each call, but only the one picked is returned, so the other
  // widgets never render. The banner type counts for klv alone: a short banner of another brand
  // gets that brand's usual widget.
  return pickByBrand(
    selectedApp,
    {
      tlm: <w.HomeBannersTLM {...banner} />,
      dv: <w.HomeBannersDV {...banner} />,
      nq: <w.HomeBannerNQ {...banner} />,
      klv:
        component.bannerType === "short-banner" ? (
          <w.HomeIvtSectionKLV componentData={component} />
        ) : (
          <w.HomeBannersKlv {...banner} />
        ),
      ql: <w.HomeBannersQL {...banner} />,
      gr: <w.HomeBannersGR {...banner} />,
    },
    <w.HomeBannersBN {...banner} selectedApp={selectedApp} />,
  );
};

/** The other brands pin their categories above the page, or have none. */
const ShopByCategory: Builder = ({ component, engageData, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { gr: <w.HomeCategoryCarouselNQ carouselData={component} engageData={engageData} /> },
    null,
  );

/**
 * Reached only when the component doesn't ask for the store finder, which the page table checks
 * first. The brands without an entry, klv and bn among them, share the fallback.
 */
const homeSignUpBanner: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    {
      tlm: <w.HomeSignUpBannerTLM dataList={component} />,
      dv: <w.HomeSignUpBannerDV dataList={component} />,
      gr: <w.HomeSignUpBannerDV dataList={component} />,
      nq: <w.HomeSignUpBannerNQ dataList={component} />,
      ql: <w.HomeSignUpBannerQL dataList={component} />,
    },
    <w.HomeSignUpBannerBN dataList={component} />,
  );

/** Keeps a rail's room until the engine has answered: the page would jump by its height. */
const withRoom =
  (build: Builder): Builder =>
  (page) => {
    // The rails tell three states apart: undefined means that none are awaited, an empty object
    // that the answer is still to come, and an array or a filled object that it is there.
    const { component, recomProductsData: rails } = page;
    // The array check matters, since an empty array has no keys either. It is an answer without
    // products, and without the check its room would be held for good.
    const isComing = rails && !Array.isArray(rails) && Object.keys(rails).length === 0;
    if (!isComing) return build(page);
    return <RailComing>{build({ ...page, recomProductsData: usualRails(component) })}</RailComing>;
  };

/** What the engine sent for this component, or else its whole answer for the page. */
const anyRail = (page: PageInputs) =>
  railOf(page) ?? (page.recomProductsData as RecomWidget | undefined) ?? {};

/**
 * Most brands also get all rails as productsRawData, beside the one in productData. The carousel
 * for dv takes just the one.
 */
const homePageNewArrivals: Builder = (page) => {
  const rail = { carouselData: page.component, productData: anyRail(page) };
  const tabs = { ...rail, productsRawData: railsOf(page) };
  return pickByBrand(
    page.selectedApp,
    {
      tlm: <w.HomePageTrendingTLM {...tabs} />,
      znr: <w.HomePageTrendingNowZNR {...tabs} />,
      ql: <w.HomePageTrendingQL {...tabs} />,
      dv: <w.ProductListCarousel {...rail} />,
      nq: <w.TrendingNowNQHomePage {...tabs} />,
      gr: <w.HomeNewArrivalsGR {...tabs} />,
      klv: <w.HomeNewArrivalsKLV {...tabs} />,
    },
    <w.HomePageTrendingNowBN {...tabs} />,
  );
};

/**
 * Unlike the new arrivals, these widgets get a single rail and no productsRawData, even where the
 * widget is the same, as for tlm and ql.
 */
const homePageRecommendedYou: Builder = (page) => {
  const rail = { carouselData: page.component, productData: anyRail(page) };
  return pickByBrand(
    page.selectedApp,
    {
      tlm: <w.HomePageTrendingTLM {...rail} />,
      nq: <w.HomeRecommended {...rail} />,
      klv: <w.ProductListCarouselKLV {...rail} isFromHome />,
      ql: <w.HomePageTrendingQL {...rail} />,
    },
    <w.ProductListCarousel {...rail} />,
  );
};

/**
 * The same for all brands. It takes only the rail meant for this component and doesn't fall back
 * on the whole answer, as the two builders above do through anyRail.
 */
const homePageFlashDeal: Builder = (page) => (
  <w.ProductListCarousel carouselData={page.component} productData={railOf(page)} />
);

/**
 * Keyed by componentSelection, not by type. A row that shows products from the engine needs
 * withRoom, or the page jumps when they arrive.
 */
const RAILS: PageTable = {
  [T.NEW_ARRIVAL]: withRoom(homePageNewArrivals),
  [T.RECOMMENDED_YOU]: withRoom(homePageRecommendedYou),
  [T.FLASH_DEAL]: withRoom(homePageFlashDeal),
  // Draws from the component alone, so there is no answer to wait for.
  [T.AEM_MULTI_IMAGE]: ({ component }) => <w.HomeTwoImageContainer data={component} />,
};

const homePageBlog: Builder = ({ component, engageData, selectedApp }) =>
  pickByBrand(
    selectedApp,
    {
      tlm: <w.HomeBlogsTLM data={component} />,
      dv: <w.HomeBlogsDV data={component} />,
      nq: <w.HomeBlogCarouselNQ componentData={component} />,
      klv: <w.HomeBlogsKlv data={component} engageData={engageData} />,
    },
    <w.HomeBlogsBN data={component} />,
  );

const homePageTitleTxt: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { klv: <w.KlvTitle componentData={component} isFromHome /> },
    <w.HomeTitleLogoBN data={component} />,
  );

/**
 * Serves two rows of the page table: the social feed itself, and "shop the look" when its
 * selection is Instagram.
 */
const homePageSocialMedia: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { nq: <w.SocialMediaFeedNQ dataList={component} isInstaFeed /> },
    <w.SocialMediaFeed dataList={component} isInstaFeed />,
  );

const homePageOverlay: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { ql: <w.DiscoverOverlayQL data={component} /> },
    <w.DiscoverMoreTLM data={component} />,
  );

const homePageSubBanner: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { tlm: <w.SubBannerContainerTLM data={component} /> },
    <w.SubBannerContainer data={component} />,
  );

/**
 * The picks come from the engine, so the page table wraps this builder in withRoom, as RAILS does
 * with its own.
 */
const homePageDesignerPick: Builder = (page) => {
  const picks = { data: page.component, recomProducts: railOf(page) };
  return pickByBrand(
    page.selectedApp,
    { znr: <w.HomeDesignerPicksZNR {...picks} />, ql: <w.HomeDesignerPicksQL {...picks} /> },
    <w.HomeDesignerPicksBN {...picks} />,
  );
};

/**
 * Here bn has an entry of its own, apart from the fallback. An unknown brand therefore doesn't
 * look like bn, as it does in many builders above.
 */
const homePageFlashDealBanner: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    {
      tlm: <w.HomeFlashDealBannerTLM carouselData={component} />,
      bn: <w.HomeFlashDealBannerBN carouselData={component} />,
      klv: <w.HomeFlashDealBannerKLV carouselData={component} />,
      gr: <w.HomeFlashDealBannerGR carouselData={component} />,
    },
    <w.HomeFlashDealBanner carouselData={component} />,
  );

const homePageStyleUp: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { tlm: <w.HomeStyleUpTLM data={component} /> },
    <w.HomeStyleUpGRDV componentData={component} />,
  );

const homePageShopByOcation: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { bn: <w.BNStaplesCards data={component} />, nq: <w.NQHomePageBanners data={component} /> },
    <w.HomeShopByOccasion dataList={component} />,
  );

const homePageImageBanners: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { znr: <w.ShoppingForBannersZNR data={component} /> },
    <w.NQHomePageBanners data={component} />,
  );

/**
 * The size has already been checked by leftRightImage, the only caller.
 */
const homePageSixtySix: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    { gr: <w.BrandStory data={component} />, nq: <w.NewCampaign data={component} /> },
    <w.MoreAboutUs data={component} />,
  );

const homePageDiscoverNew: Builder = ({ component, engageData, selectedApp }) => {
  const block = { dataList: component, engageData, isFrom: UIStrings.HOMEPAGE };
  return pickByBrand(
    selectedApp,
    { tlm: <w.HomeDiscoverNewTLM {...block} />, ql: <w.HomeDiscoverNewQL {...block} /> },
    <w.HomeDiscoverNewBN {...block} />,
  );
};

/**
 * Size goes before the call to action: a component with both "sixty-six" and "multi-cta" shows the
 * sixty-six widget. Below that check the brand no longer matters.
 */
const leftRightImage: Builder = (page) => {
  const { component } = page;
  if (component.size === T.SIXTY_SIX) return homePageSixtySix(page);
  return component.cta === T.MULTI_CTA_TYPE ? (
    <w.ColourOfTheMonthBannerQL data={component} />
  ) : (
    <w.MediaAndDescription data={component} showCTA />
  );
};

/**
 * The style is compared letter for letter: "overlay" leads to the brand's overlay, while "Overlay"
 * ends up at the last widget, like "default".
 */
const topBottomImage: Builder = (page) => {
  const { component } = page;
  if (component.style === T.OVERLAY) return homePageOverlay(page);
  return component.style === T.MULTI_CTA ? (
    <w.HomeShoppingFor data={component} isFrom={UIStrings.HOMEPAGE} />
  ) : (
    <w.DiscoverMoreDV data={component} />
  );
};

/** What a brand's home page shows for each type of component. */
export const homePage: PageTable = {
  // The screen draws it behind the list.
  [T.AEM_BG_IMAGE]: () => null,
  [T.AEM_REFER_AND_EARN]: ({ component }) => <w.HomeReferAndEarn componentData={component} />,
  [T.AEM_MULTI_IMAGE]: ({ component }) => <w.HomeTwoImageContainer data={component} />,
  [T.AEM_CHART_PREDICTOR]: ({ component }) => <w.ChartPredictor data={component} />,
  [T.AEM_HERO_BANNER]: HeroBanner,
  [T.AEM_CHILD_CONTAINER]: ({ component }) => <w.FixedCategoryCard data={component} />,
  [T.AEM_SIGNUP_BANNER]: (page) =>
    page.component.componentSelection === T.LOCATE_STORE ? (
      <w.HomeStoreBlock data={page.component} type="homepage" scrollHandler={page.scrollHandler} />
    ) : (
      homeSignUpBanner(page)
    ),
  [T.COLOR_OF_THE_MONTH]: ({ component }) => <w.ColourOfTheMonthBanner data={component} />,
  // A selection that is missing or has no row gives undefined instead of an error, and the page
  // shows nothing for it.
  [T.AEM_RECOMMENDATION]: (page) => RAILS[page.component.componentSelection ?? ""]?.(page),
  [T.AEM_SHOP_BY_CATEGORY]: ShopByCategory,
  [T.AEM_LEFT_RIGHT_IMAGE]: leftRightImage,
  [T.AEM_USP_BANNER]: ({ component }) => <w.HomeMastheadBanner dataList={component} />,
  // The brand is fixed here, so the banner looks the same whichever brand's page it is on.
  [T.AEM_PROMO_BANNER]: ({ component }) => (
    <w.DiscountBanner data={component} selectedApp={BrandConstants.BRAND_KEY_BRENVIK} />
  ),
  [T.AEM_TRENDING_BRANDS]: ({ component }) => <w.HomeBrandsCarousel carouselData={component} />,
  [T.AEM_SPECIFICATION_LIST]: ({ component }) => <w.SpecificationListKLV dataList={component} />,
  [T.AEM_VIDEO_LIST]: ({ component }) => <w.YoutubeVideoNQ data={component} />,
  [T.AEM_TOP_BOTTOM_IMAGE]: topBottomImage,
  // Only Instagram is singled out. Other selections, or none, get the lookbook widget.
  [T.AEM_SHOP_THE_LOOK]: (page) =>
    page.component.componentSelection === T.INSTAGRAM ? (
      homePageSocialMedia(page)
    ) : (
      <w.HomeShopTheLookNQ dataList={page.component} />
    ),
  [T.AEM_BLOGS]: homePageBlog,
  [T.AEM_TITLE_TEXT]: homePageTitleTxt,
  [T.AEM_SOCIAL_MEDIA_FEED]: homePageSocialMedia,
  [T.AEM_SUBBANNER]: homePageSubBanner,
  [T.AEM_DESIGNER_PICKS]: withRoom(homePageDesignerPick),
  [T.AEM_FLASHDEAL_BANNER]: homePageFlashDealBanner,
  [T.AEM_STYLE_UP]: homePageStyleUp,
  [T.AEM_SHOP_BY_OCASSION]: homePageShopByOcation,
  [T.AEM_IMAGE_BANNERS]: homePageImageBanners,
  [T.AEM_DISCOVER_NEW]: homePageDiscoverNew,
  [T.BUTTON]: ({ component }) => <w.ViewAllProductsButton data={component} />,
};
