/*
 * Maps each type of content component on a brand's story page to the widget that draws it. Where
 * brands differ, a named builder chooses by selectedApp, either with pickByBrand, whose last
 * argument serves the brands not listed, or with a plain comparison. The other types use one
 * widget for all brands and are written straight into the table.
 */
import { ADOBE_STRING_CONSTANTS } from "../../analytics/pages/vocabulary";
import { AemConstants as T } from "../../cms/aemConstants";
import * as w from "../../cms/namedWidgets/brand";
import { ShopByCategory } from "../../cms/namedWidgets/category";
import { SocialMediaFeed } from "../../cms/namedWidgets/home";
import { type Builder, type PageTable, pickByBrand, railOf } from "../../cms/pageProvider";

const { BLP } = ADOBE_STRING_CONSTANTS;

/**
 * The nq widget takes the same two values under a prop name of its own, so they are passed one by
 * one and not spread. An element is created for each brand here, but only the one returned gets
 * mounted.
 */
const recommendation: Builder = (page) => {
  const rail = { carouselData: page.component, productData: railOf(page) };
  return pickByBrand(
    page.selectedApp,
    {
      nq: <w.NQShopProduct NQRecommendData={page.component} productData={rail.productData} />,
      gr: <w.HandPickedForYoublpGR {...rail} imageWidth={198} imageScale={1.5} />,
    },
    <w.RecommendedProductListDV {...rail} />,
  );
};

/**
 * isHeroBanner sets this use of MediaStack apart from the one for generic containers in the table
 * below.
 */
const heroBanner: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    {
      nq: <w.NQHeroBannerArray data={component} />,
      gr: <w.CollectionVideoBanner data={component} />,
    },
    <w.MediaStack data={component} isHeroBanner />,
  );

const leftRightImage: Builder = ({ component, selectedApp }) =>
  selectedApp === "nq" ? (
    <w.NQHeroBanner data={component} />
  ) : (
    <w.StoryBannerBLP data={component} />
  );

/**
 * NQShopProduct also serves the recommendations. Which prop is filled tells the uses apart:
 * NQSubHeroBanner here, NQRecommendData there.
 */
const subBanner: Builder = ({ component, selectedApp }) =>
  selectedApp === "nq" ? (
    <w.NQShopProduct NQSubHeroBanner={component} sectionName={BLP} />
  ) : (
    <w.RecommendationForBLP data={component} />
  );

/**
 * The comparison is strict on purpose of the result: for dv, an empty contentText leads to the
 * store locator, while a missing one leads to DiscoverMore, as with other brands.
 */
const topBottomImage: Builder = ({ component, selectedApp }) =>
  selectedApp === "dv" && component.contentText === "" ? (
    <w.StoreLocator data={component} />
  ) : (
    <w.DiscoverMore data={component} />
  );

/** What a brand's story page shows for each type of component. */
export const BLPProvider: PageTable = {
  [T.AEM_RECOMMENDATION]: recommendation,
  [T.AEM_HERO_BANNER]: heroBanner,
  [T.AEM_SOCIAL_MEDIA_FEED]: ({ component }) => <SocialMediaFeed dataList={component} />,
  [T.AEM_TITLE_TEXT]: ({ component }) => <w.BottomText aemData={component} />,
  [T.AEM_GENERIC_CONTAINER]: ({ component }) => <w.MediaStack data={component} />,
  // Any other selection yields false, which draws nothing: "two" gives the collection and "three"
  // an empty place.
  [T.AEM_COLUMN_CONTROLLER]: ({ component }) =>
    component.columnSelection === "two" && <w.Collection data={component} />,
  [T.AEM_FASHION_SEASON]: ({ component }) => <w.FashionMustHave carouselData={component} />,
  [T.AEM_SHOP_BY_CATEGORY]: ({ component }) => <ShopByCategory carouselData={component} />,
  [T.AEM_FLASHDEAL_BANNER]: ({ component }) => <w.SubBanner aemData={component} />,
  [T.AEM_PROMO_BANNER]: ({ component }) => <w.TextBanner aemData={component} />,
  // The brand is handed on here, so the choice between looks is left to the widget.
  [T.AEM_DETAIL_BANNER]: ({ component, selectedApp }) => (
    <w.DetailBanner bannerData={component} selectedApp={selectedApp} />
  ),
  [T.AEM_LEFT_RIGHT_IMAGE]: leftRightImage,
  [T.AEM_SUBBANNER]: subBanner,
  [T.AEM_TOP_BOTTOM_IMAGE]: topBottomImage,
};
