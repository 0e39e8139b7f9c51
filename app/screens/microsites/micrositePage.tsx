/*
 * Maps the component types of a microsite to widgets, by brand and by kind of page. A builder gets
 * the component together with the screen's inputs and the loaded data, and returns an element, or
 * nothing to leave the component out. Where the innerwear line has a widget of its own, its host
 * is checked first, because such a page also carries an ordinary brand. After that pickByBrand
 * takes the brand's entry or the fallback given last.
 */
import type { ReactNode } from "react";
import { API_CONSTANTS } from "../../api/constants";
import { AemConstants as T } from "../../cms/aemConstants";
import * as category from "../../cms/namedWidgets/category";
import * as home from "../../cms/namedWidgets/home";
import * as w from "../../cms/namedWidgets/sale";
import {
  type Builder as AnyBuilder,
  type PageTable,
  pickByBrand,
  railOf,
  railsOf,
} from "../../cms/pageProvider";
import { BrandConstants } from "../../config/brandConstants";

/**
 * What the screen adds to the inputs that every page gives its builders. These values come from
 * the route, so a builder must not read the selected brand from the store instead.
 */
type MicrositeWidgetProps = {
  /** That of the route, which need not be the selected one. */
  selectedApp: string;
  /** The page was opened on a host of the innerwear line, which counts before the brand. */
  isHostGRIW: boolean;
  /**
   * Tells the innerwear home from the line's campaign pages in shopByCategory.
   */
  pageName: string;
  /** The campaign that reports of presses name. */
  icid: string;
  /** In place of the brand's, in the widgets that take one. */
  fontFamily?: string;
};
type Builder = AnyBuilder<MicrositeWidgetProps>;

/**
 * Tells the widgets shared with other pages where they are drawn.
 */
const from = "MicrositeProvider";

/**
 * Brands without an entry, such as znr, get the bn banners, which are therefore told the brand.
 */
const heroBanner: Builder = ({ component, engageData, selectedApp, isHostGRIW, icid }) => {
  const hero = { dataList: component, engageData, icid };
  // Returns before the choice by brand, as the gr entry below would draw the same widget without
  // isGRIW.
  if (isHostGRIW) return <home.HomeBannersGR {...hero} isGRIW />;
  return pickByBrand(
    selectedApp,
    {
      tlm: <home.HomeBannersTLM {...hero} />,
      dv: <home.HomeBannersDV {...hero} />,
      nq: <home.HomeBannerNQ {...hero} />,
      ql: <home.HomeBannersQL {...hero} />,
      gr: <home.HomeBannersGR {...hero} />,
      klv:
        component.bannerType === "short-banner" ? (
          <home.HomeIvtSectionKLV componentData={component} />
        ) : (
          <home.HomeBannersKlv {...hero} />
        ),
    },
    <home.HomeBannersBN {...hero} selectedApp={selectedApp} from={from} />,
  );
};

/**
 * Doesn't look at the innerwear host, so a page there gets what its brand gets: with gr, the
 * fallback.
 */
const signUpBanner: Builder = ({ component, selectedApp, scrollHandler }) => {
  const finder = (
    <home.HomeStoreBlock data={component} type="homepage" scrollHandler={scrollHandler} />
  );
  // Picks by the component's selection. An unknown or missing one gives undefined, so bn and nq
  // then draw nothing and don't take the fallback.
  const selected = (signUp: ReactNode) =>
    ({ [T.LOCATE_STORE]: finder, [T.SIGN_UP]: signUp })[component.componentSelection ?? ""];
  // The selection matters to bn and nq alone: ql shows the store finder and tlm its sign-up banner
  // whatever the component says.
  return pickByBrand(
    selectedApp,
    {
      tlm: <home.HomeSignUpBannerTLM dataList={component} />,
      bn: selected(<home.HomeSignUpBannerBN dataList={component} />),
      nq: selected(<home.HomeSignUpBannerNQ dataList={component} />),
      ql: finder,
    },
    <home.HomeSignUpBannerDV dataList={component} />,
  );
};

/**
 * The rest parameter keeps the inputs that only choose a widget apart from those handed on to it.
 */
const shopByCategory: Builder = ({ component, engageData, icid, fontFamily, ...page }) => {
  const cards = { carouselData: component, icid };
  if (page.isHostGRIW) {
    // The home shows the banner and the line's other pages show the carousel. Neither is given
    // engage data.
    return page.pageName === API_CONSTANTS.GRIW_HOME ? (
      <w.CategoryBannerGRIW {...cards} />
    ) : (
      <w.CategoryBannerCarouselGRIW {...cards} />
    );
  }
  // The innerwear widgets above do without engageData, so it is added after that branch.
  const personal = { ...cards, engageData };
  return pickByBrand(
    page.selectedApp,
    {
      znr: <w.ShopByCategoryZNR componentData={component} engageData={engageData} icid={icid} />,
      ql: <category.ShopByCategoryQL {...personal} />,
    },
    <home.HomeCategoryCarouselNQ {...personal} from={from} fontFamily={fontFamily} />,
  );
};

const { NEW_ARRIVAL, RECOMMENDED_YOU, FLASH_DEAL, PRODUCT_LIST } = T;

/**
 * Chooses a product rail in two steps. A table of selections shared by the brands is laid out
 * first, then the brand's own entries are spread over it. For klv that replaces new arrivals and
 * recommendations, while flash deals and the product list keep the shared widgets.
 */
const recommendation: Builder = (page) => {
  const { component, fontFamily } = page;
  // For widgets that show a single list.
  const rail = { carouselData: component, productData: railOf(page) };
  // Widgets with tabs need all the lists, not just the component's own.
  const tabs = { ...rail, productsRawData: railsOf(page) };
  // Creating an element doesn't render it, so those that aren't chosen cost little and never
  // mount.
  const arrivals = <home.HomeNewArrivalsGR {...tabs} />;
  if (page.isHostGRIW) {
    // On the innerwear host each selection but new arrivals gives the carousel, even a missing
    // one. Elsewhere a missing selection draws nothing.
    const isNew = component.componentSelection === NEW_ARRIVAL;
    return isNew ? arrivals : <home.ProductListCarousel {...rail} isGRIW />;
  }
  const carousel = <home.ProductListCarousel {...rail} fontFamily={fontFamily} />;
  // For brands that show one widget for both selections.
  const both = (widget: ReactNode) => ({ [NEW_ARRIVAL]: widget, [RECOMMENDED_YOU]: widget });
  // Order matters: the brand's entries must come last to win. A null among them, as for
  // product-list with znr and ql, removes the shared widget, whereas a selection left out keeps
  // it.
  const kinds: Record<string, ReactNode> = {
    [NEW_ARRIVAL]: arrivals,
    [RECOMMENDED_YOU]: carousel,
    [FLASH_DEAL]: carousel,
    [PRODUCT_LIST]: <home.ProductListCarousel {...rail} isVertical fontFamily={fontFamily} />,
    ...pickByBrand<Record<string, ReactNode>>(
      page.selectedApp,
      {
        tlm: both(<home.HomePageTrendingTLM {...tabs} />),
        znr: { [NEW_ARRIVAL]: <home.HomePageTrendingNowZNR {...tabs} />, [PRODUCT_LIST]: null },
        nq: { [RECOMMENDED_YOU]: <home.HomeRecommended {...tabs} /> },
        ql: {
          ...both(<home.HomePageTrendingQL {...tabs} from="microsite" />),
          [PRODUCT_LIST]: null,
        },
        klv: {
          [NEW_ARRIVAL]: <home.HomeNewArrivalsKLV {...tabs} />,
          [RECOMMENDED_YOU]: <home.ProductListCarouselKLV {...rail} />,
        },
      },
      {},
    ),
  };
  // A selection without an entry gives undefined, and the component is left out.
  return kinds[component.componentSelection ?? ""];
};

/**
 * The checks go from the narrowest case to the widest, and their order decides. A ql component of
 * size sixty-six becomes MoreAboutUs; with another size it becomes MensSports.
 */
const leftRightImage: Builder = ({ component, selectedApp, isHostGRIW, icid }) => {
  if (isHostGRIW) return <category.MediaAndDescriptionGRIW carouselData={component} />;
  // For nq the size makes no difference, and it goes on to the common widget below.
  if (component.size === T.SIXTY_SIX && selectedApp !== "nq") {
    return <home.MoreAboutUs data={component} from={from} icid={icid} />;
  }
  if (selectedApp === "ql") {
    return <category.MensSports data={component} selectedApp={selectedApp} icid={icid} />;
  }
  // Undefined leaves the prop unset for the brands other than gr.
  const textAlign = selectedApp === "gr" ? "center" : undefined;
  return <home.MediaAndDescription data={component} from={from} showCTA textAlign={textAlign} />;
};

/**
 * Past the innerwear host tlm has its own widget, and the other brands share one.
 */
const styleUp: Builder = ({ component, selectedApp, isHostGRIW }) => {
  if (isHostGRIW) return <category.StyleUpGRIW componentData={component} />;
  return selectedApp === "tlm" ? (
    <home.HomeStyleUpTLM data={component} />
  ) : (
    <home.HomeStyleUpGRDV componentData={component} />
  );
};

/**
 * The campaign reaches the innerwear and ql widgets; the tlm widget and the fallback aren't given
 * it.
 */
const flashDealBanner: Builder = ({ component, selectedApp, isHostGRIW, icid }) => {
  if (isHostGRIW) return <w.FlashDealBannerGRIW carouselData={component} icid={icid} />;
  return pickByBrand(
    selectedApp,
    {
      tlm: <home.HomeFlashDealBannerTLM carouselData={component} />,
      ql: <category.FlashDealBanner data={component} selectedApp={selectedApp} icid={icid} />,
    },
    <home.HomeFlashDealBanner carouselData={component} />,
  );
};

/**
 * Both widgets take the same props, so choosing the component type is enough.
 */
const designerPicks: Builder = (page) => {
  const Picks = page.selectedApp === "ql" ? home.HomeDesignerPicksQL : home.HomeDesignerPicksBN;
  return <Picks data={page.component} recomProducts={railOf(page)} />;
};

/**
 * The tlm container isn't given the campaign, unlike the common one.
 */
const subBanner: Builder = ({ component, selectedApp, icid }) =>
  selectedApp === "tlm" ? (
    <home.SubBannerContainerTLM data={component} />
  ) : (
    <home.SubBannerContainer data={component} icid={icid} />
  );

/**
 * For ql the component's style decides between overlay and plain; the other brands ignore it.
 */
const topBottomImage: Builder = ({ component, selectedApp, isHostGRIW, fontFamily }) => {
  if (isHostGRIW) {
    // The widget is told the innerwear line's key in place of the route's brand.
    const line = BrandConstants.BRAND_KEY_GRAVELL_INNERWEAR;
    return <category.FullMediaText data={component} selectedApp={line} />;
  }
  return pickByBrand(
    selectedApp,
    {
      tlm: <home.DiscoverMoreTLM data={component} />,
      znr: <category.ShopNowZNR componentData={component} />,
      ql:
        component.style === T.OVERLAY ? (
          <home.DiscoverOverlayQL data={component} />
        ) : (
          <home.DiscoverMoreQL data={component} />
        ),
    },
    <home.DiscoverMoreDV data={component} from={from} fontFamily={fontFamily} />,
  );
};

/**
 * A second table, by selection, for the shop-the-look type. Its builders take the same page inputs
 * as those of the main table.
 */
const LOOKS: PageTable = {
  [T.INSTAGRAM]: ({ component }) => <home.SocialMediaFeed dataList={component} isInstaFeed />,
  [T.LOOKBOOK]: ({ component }) => <home.HomeShopTheLookNQ dataList={component} from={from} />,
};

/**
 * Only the ql widget gets engage data and the campaign; znr and the fallback work from the
 * component alone.
 */
const discoverNew: Builder = ({ component, engageData, selectedApp, icid }) => {
  const personal = { dataList: component, engageData, icid };
  return pickByBrand(
    selectedApp,
    {
      znr: <w.HomeDiscoverNewZNR componentData={component} />,
      ql: <home.HomeDiscoverNewQL {...personal} isFrom="microsite" />,
    },
    <home.HomeDiscoverNewBN dataList={component} />,
  );
};

/**
 * The font of the screen is handed to the dv title alone, so on other brands it has no effect
 * here.
 */
const titleText: Builder = ({ component, selectedApp, isHostGRIW, fontFamily }) => {
  if (isHostGRIW) return <category.AemTitleGRIW componentData={component} />;
  return pickByBrand(
    selectedApp,
    {
      znr: <w.HomeTitleLogoZNR componentData={component} />,
      dv: <w.ShopByTitletextdv aemData={component} textAlign="justify" fontFamily={fontFamily} />,
      nq: <w.HomeTitleTextNQ data={component} />,
      ql: <w.ShopByTitleQL aemData={component} />,
      klv: <home.KlvTitle componentData={component} />,
    },
    <home.HomeTitleLogoBN data={component} />,
  );
};

/**
 * The nq carousel takes the campaign and the klv widget the engage data. Brands without an entry
 * get the dv blogs.
 */
const blogs: Builder = ({ component, engageData, selectedApp, icid }) =>
  pickByBrand(
    selectedApp,
    {
      tlm: <home.HomeBlogsTLM data={component} />,
      nq: <home.HomeBlogCarouselNQ componentData={component} icid={icid} />,
      klv: <home.HomeBlogsKlv data={component} engageData={engageData} />,
    },
    <home.HomeBlogsDV data={component} />,
  );

/**
 * Outside the innerwear host every brand but ql gets the znr widget, so dv does too.
 */
const bestOfSale: Builder = ({ component, selectedApp, isHostGRIW }) => {
  if (isHostGRIW) return <w.BestOfSaleGRIW bestOfSale={component} />;
  return selectedApp === "ql" ? (
    <w.BestOfSaleQL bestOfSale={component} />
  ) : (
    <w.BestOfSaleZNR componentData={component} />
  );
};

/** What a microsite shows for each type of component. */
export const MicrositeProvider: PageTable<MicrositeWidgetProps> = {
  // The screen draws it behind the list.
  [T.AEM_BG_IMAGE]: () => null,
  [T.AEM_HERO_BANNER]: heroBanner,
  [T.AEM_MULTI_IMAGE]: ({ component }) => <home.HomeTwoImageContainer data={component} />,
  // The same carousel as the fallback of shopByCategory, but without engage data or the screen's
  // font.
  [T.AEM_FASHION_MUST_HAVE]: ({ component, icid }) => (
    <home.HomeCategoryCarouselNQ carouselData={component} from={from} icid={icid} />
  ),
  [T.AEM_REFER_AND_EARN]: ({ component }) => <home.HomeReferAndEarn componentData={component} />,
  [T.AEM_SIGNUP_BANNER]: signUpBanner,
  [T.AEM_SHOP_BY_CATEGORY]: shopByCategory,
  [T.AEM_RECOMMENDATION]: recommendation,
  [T.AEM_LEFT_RIGHT_IMAGE]: leftRightImage,
  [T.AEM_SHOP_BY_OCASSION]: ({ component }) => <w.SaleOnlineCard data={component} />,
  // Unlike the Instagram feed in LOOKS, these feeds are not given isInstaFeed.
  [T.AEM_SOCIAL_MEDIA_FEED]: ({ component, selectedApp }) => {
    const Feed = selectedApp === "nq" ? home.SocialMediaFeedNQ : home.SocialMediaFeed;
    return <Feed dataList={component} />;
  },
  [T.AEM_STYLE_UP]: styleUp,
  [T.AEM_USP_BANNER]: ({ component, icid }) => (
    <home.HomeMastheadBanner dataList={component} icid={icid} />
  ),
  [T.AEM_FLASHDEAL_BANNER]: flashDealBanner,
  [T.AEM_DESIGNER_PICKS]: designerPicks,
  [T.AEM_SUBBANNER]: subBanner,
  [T.AEM_PROMO_BANNER]: ({ component, selectedApp }) => (
    <home.DiscountBanner data={component} selectedApp={selectedApp} />
  ),
  [T.AEM_TRENDING_BRANDS]: ({ component }) => <home.HomeBrandsCarousel carouselData={component} />,
  [T.AEM_TOP_BOTTOM_IMAGE]: topBottomImage,
  // Hands the whole page on to the builder of the selection. The optional call gives undefined for
  // a selection without one, so an unknown kind is left out and doesn't throw.
  [T.AEM_SHOP_THE_LOOK]: (page) => LOOKS[page.component.componentSelection ?? ""]?.(page),
  [T.AEM_DISCOVER_NEW]: discoverNew,
  // The innerwear button belongs to the host, not to the brand: gr on an ordinary page gets the
  // common one.
  [T.BUTTON]: ({ component, isHostGRIW }) =>
    isHostGRIW ? (
      <w.ButtonGRIW componentData={component} />
    ) : (
      <home.ViewAllProductsButton data={component} />
    ),
  [T.AEM_TITLE_TEXT]: titleText,
  [T.AEM_BLOGS]: blogs,
  [T.AEM_BEST_OF_SALE]: bestOfSale,
  [T.AEM_VIDEO_LIST]: ({ component }) => <home.YoutubeVideoNQ data={component} />,
  [T.AEM_IMAGE_BANNERS]: ({ component, icid }) => (
    <home.NQHomePageBanners data={component} icid={icid} />
  ),
  [T.COLOR_OF_THE_MONTH]: ({ component }) => <home.ColourOfTheMonthBanner data={component} />,
};
