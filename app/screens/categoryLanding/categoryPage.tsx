import type { ReactNode } from "react";
import { AemConstants as T } from "../../cms/aemConstants";
import * as w from "../../cms/namedWidgets/category";
import * as home from "../../cms/namedWidgets/home";
import {
  type Builder as AnyBuilder,
  type PageTable,
  pickByBrand,
  railOf,
} from "../../cms/pageProvider";
import { AppConstants } from "../../config/appConstants";

type Inputs = { categoryName: string };
type Builder = AnyBuilder<Inputs>;

const heroBanner: Builder = ({ component, engageData, selectedApp }) => {
  const banner = { dataList: component, engageData };
  const tall = <w.WeddingBanners dataList={component} selectedApp={selectedApp} />;
  return pickByBrand(
    selectedApp,
    {
      tlm: <home.HomeBannersTLM {...banner} isCLP />,
      znr: <home.HomeBannersBN {...banner} selectedApp={selectedApp} from="CategoryLanding" />,
      dv: tall,
      nq: tall,
      klv: <home.HomeBannersKlv {...banner} fromCLP />,
      ql: <home.HomeBannersQL {...banner} isCLP />,
      gr: <w.CLPHeroBannerGR aemData={component} />,
    },
    <w.CLPHeroBannerBN data={component} />,
  );
};

const topBottomImage: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    {
      tlm: <home.DiscoverMoreTLM data={component} isCLP />,
      znr: <w.ShopNowZNR componentData={component} />,
      dv: <w.TextOnImageCLPContainer aemData={component} />,
      klv: <w.IVTSectionKLV data={component} />,
      ql:
        component.style === T.OVERLAY ? (
          <home.DiscoverOverlayQL data={component} />
        ) : (
          <home.DiscoverMoreQL data={component} />
        ),
    },
    <w.FullMediaText data={component} selectedApp={selectedApp} />,
  );

const shopByCategory: Builder = ({ component, engageData, selectedApp }) => {
  const own = { carouselData: component };
  return pickByBrand(
    selectedApp,
    {
      bn: <w.ShopByCategoryBN {...own} selectedApp={selectedApp} />,
      znr: <w.CategoryShopZNR {...own} engageData={engageData} selectedApp={selectedApp} isCLP />,
      dv: <w.RoundedImageInCLP aemData={component} />,
      nq: <w.ShopByCategoryNQ {...own} />,
      klv: <w.ShopByCategoryCLP aemData={component} engageData={engageData} />,
      ql: <w.ShopByCategoryQL {...own} engageData={engageData} isCLP />,
      gr: <w.ShopByCategory {...own} />,
    },
    <w.ShopByCategoryTLM {...own} />,
  );
};

const subBanner: Builder = ({ component, selectedApp }) =>
  selectedApp === "klv" ? (
    <w.SubBannerCLP data={component} />
  ) : (
    <w.SubBannersTLM data={component} />
  );

const collectionList: Builder = ({ component, engageData, selectedApp }) => {
  if (selectedApp !== "tlm") return null;
  return component.componentSelection === AppConstants.CAROUSEL ? (
    <w.CollectionsCLP data={component} engageData={engageData} />
  ) : (
    <w.CollectionsCardCLP data={component} />
  );
};

const { NEW_ARRIVAL, RECOMMENDED_YOU, FLASH_DEAL, PRODUCT_LIST } = T;

/** Most brands draw only some kinds of rail. */
const recommendation: Builder = (page) => {
  const rail = { carouselData: page.component, productData: railOf(page) };
  const carousel = <home.ProductListCarousel {...rail} />;
  const both = (widget: ReactNode) => ({ [NEW_ARRIVAL]: widget, [RECOMMENDED_YOU]: widget });
  const kinds = pickByBrand<Record<string, ReactNode> | null>(
    page.selectedApp,
    {
      tlm: { ...both(<w.ProductListCLP {...rail} />), [FLASH_DEAL]: carousel },
      bn: { [NEW_ARRIVAL]: <home.HomePageTrendingNowBN {...rail} /> },
      znr: { ...both(<home.HomePageTrendingNowZNR {...rail} />), [FLASH_DEAL]: carousel },
      dv: { [NEW_ARRIVAL]: <w.ProductHorizontalList {...rail} />, [PRODUCT_LIST]: carousel },
      nq: { [NEW_ARRIVAL]: <home.TrendingNowNQHomePage {...rail} /> },
      ql: both(<home.HomePageTrendingQL {...rail} />),
      gr: { [NEW_ARRIVAL]: <w.ProductListCLP {...rail} /> },
    },
    null,
  );
  if (kinds) return kinds[page.component.componentSelection ?? ""];
  return <w.CLPRecommendations data={page.component} productData={rail.productData} />;
};

const shopByOccasion: Builder = ({ component, selectedApp }) => {
  if (selectedApp !== "bn") return <w.ShopByOccasionNQ data={component} />;
  return component.sectionHeader === T.INFANTS ? (
    <w.Infants data={component} />
  ) : (
    <w.FromThePeopleBN data={component} />
  );
};

const flashDealBannerWithoutTime: Builder = ({ component, selectedApp }) => (
  <w.FlashDealBanner data={component} selectedApp={selectedApp} />
);

const flashDealBannerWithTime: Builder = (page) =>
  page.selectedApp === "ql" ? (
    flashDealBannerWithoutTime(page)
  ) : (
    <w.MensDealsToday carouselData={page.component} />
  );

const DEALS: PageTable<Inputs> = {
  [T.BANNERWITHOUTTIME]: flashDealBannerWithoutTime,
  [T.BANNER_WITH_TIME]: flashDealBannerWithTime,
};

const designerPicks: Builder = (page) =>
  page.selectedApp === "znr" ? (
    <home.HomeDesignerPicksZNR data={page.component} recomProducts={railOf(page)} />
  ) : (
    <w.DesignersPick dataList={page.component} recomProducts={railOf(page)} />
  );

const shopTheLook: Builder = ({ component, selectedApp, categoryName }) =>
  selectedApp === "bn" ? (
    <w.ShopTheLookBNCLP dataList={component} categoryName={categoryName} />
  ) : (
    <home.HomeShopTheLookNQ dataList={component} />
  );

const leftRightImage: Builder = ({ component, selectedApp }) => {
  if (component.size === T.SIXTY_SIX) return <home.MoreAboutUs data={component} />;
  const panel = <w.MensSports data={component} selectedApp={selectedApp} />;
  return pickByBrand(
    selectedApp,
    { bn: panel, ql: panel, gr: <w.CLShopMedia data={component} /> },
    <home.MediaAndDescription data={component} showCTA />,
  );
};

const titleText: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    {
      znr: <w.ShopByTitleZNR aemData={component} />,
      gr: <w.CLShopProduct kind="title" data={component} />,
    },
    <w.CLPLogo data={component} />,
  );

/** Editors choose some widgets by the title of the first tile, and Gravell's large tiles by the component's key. */
const childContainer: Builder = ({ component, componentKey, selectedApp }) => {
  const first = component.data?.[0]?.title;
  const hasSix = component.data?.length === 6;
  if (first === T.WOMEN_TEXT) return <w.FixedCategoryCardCLP data={component} />;
  if (hasSix && first === T.WORK_BEYOND) return <w.Collections data={component} />;
  if (hasSix && first === T.SHIRTS_TEXT) return <w.CategoryThumbnails dataList={component} />;
  return pickByBrand(
    selectedApp,
    {
      bn: <w.CategoryThumbnailsWomen dataList={component} />,
      gr: (
        <w.CLShopProduct
          kind="tiles"
          data={component}
          place={{
            isFirst: componentKey === T.CHILD_CONTAINER_TEXT,
            isLast: componentKey === T.CHILD_CONTAINER_TEXT_1301356990,
            isWomenFirstKey: componentKey === T.CHILD_CONTAINER_COPY,
            isWomenLastKey: componentKey === T.CHILD_CONTAINER_2136,
          }}
        />
      ),
    },
    <w.BrowseBySubCategory data={component} />,
  );
};

const discoverNew: Builder = ({ component, selectedApp }) =>
  selectedApp === "klv" ? (
    <w.DiscoverNewKLV componentData={component} />
  ) : (
    <w.ClpDiscoverNewBN dataList={component} selectedApp={selectedApp} />
  );

const imageBanners: Builder = ({ component, selectedApp }) =>
  selectedApp === "znr" ? (
    <home.ShoppingForBannersZNR data={component} />
  ) : (
    <w.ImageBanners data={component} />
  );

const styleUp: Builder = ({ component, selectedApp, categoryName }) =>
  pickByBrand(
    selectedApp,
    {
      bn: <w.StyleUpBN data={component} categoryName={categoryName} />,
      znr: <home.HomeStyleUpGRDV componentData={component} />,
      nq: <w.HomeStyleUpNQ data={component} />,
    },
    <w.StyleUpGRDV data={component} />,
  );

/** What a brand's category page shows for each type of component. */
export const CategoryLandingProvider: PageTable<Inputs> = {
  [T.AEM_HERO_BANNER]: heroBanner,
  [T.AEM_TOP_BOTTOM_IMAGE]: topBottomImage,
  [T.AEM_SHOP_BY_CATEGORY]: shopByCategory,
  [T.AEM_SUBBANNER]: subBanner,
  [T.AEM_COLLECTION_LIST]: collectionList,
  [T.AEM_RECOMMENDATION]: recommendation,
  [T.AEM_BLOGS]: ({ component, engageData }) => (
    <home.HomeBlogsTLM data={component} engageData={engageData} />
  ),
  [T.AEM_SHOP_BY_OCASSION]: shopByOccasion,
  [T.AEM_COLUMN_CONTROLLER]: ({ component }) => <w.ShopTheEssentials data={component} />,
  [T.AEM_FLASHDEAL_BANNER]: (page) => DEALS[page.component.componentSelection ?? ""]?.(page),
  [T.AEM_DESIGNER_PICKS]: designerPicks,
  [T.AEM_SHOP_BY_OCASSION_CAROUSEL]: ({ component }) => (
    <w.ShopByOccasionCLP dataList={component} />
  ),
  [T.AEM_SHOP_THE_LOOK]: shopTheLook,
  [T.AEM_LEFT_RIGHT_IMAGE]: leftRightImage,
  [T.AEM_TITLE_TEXT]: titleText,
  [T.AEM_DISCOVER_NEW]: discoverNew,
  [T.AEM_CHILD_CONTAINER]: childContainer,
  [T.AEM_IMAGE_BANNERS]: imageBanners,
  [T.AEM_STYLE_UP]: styleUp,
  [T.AEM_PROMO_BANNER]: ({ component }) => <w.PromoStipBanner aemData={component} />,
  [T.AEM_CATEGORY_LIST]: ({ component, engageData }) => (
    <w.CategoryList aemData={component} engageData={engageData} />
  ),
  [T.AEM_COLLECTION_BANNER]: ({ component }) => <w.CLShopList grTopWearBanner={component} />,
  [T.AEM_SHOPBY_LABELS]: ({ component }) => <w.CLShopList grShopLabelData={component} />,
};
