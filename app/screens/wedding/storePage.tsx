/*
 * Decides which widget draws each type of component in a wedding store, with one table for several
 * brands. Where brands differ, a builder compares selectedApp and falls back to a widget that the
 * others share. The widgets take the component under different names, such as data, dataList,
 * aemData or carouselData, so a swap of widgets may need another prop too.
 */
import { AemConstants as T } from "../../cms/aemConstants";
import * as brand from "../../cms/namedWidgets/brand";
import * as category from "../../cms/namedWidgets/category";
import * as home from "../../cms/namedWidgets/home";
import { ShopByTitletextdv } from "../../cms/namedWidgets/sale";
import * as w from "../../cms/namedWidgets/wedding";
import { type Builder, type PageTable, railOf } from "../../cms/pageProvider";

const leftRightImage: Builder = ({ component, selectedApp }) =>
  selectedApp === "nq" ? (
    <w.WeddingNewCampaign data={component} />
  ) : (
    <home.MediaAndDescription data={component} showCTA />
  );

/**
 * Only the shared widget is told the brand; the other is drawn for "nq" alone.
 */
const heroBanner: Builder = ({ component, selectedApp }) =>
  selectedApp === "nq" ? (
    <w.WeddingHeroBanner dataList={component} />
  ) : (
    <category.WeddingBanners dataList={component} selectedApp={selectedApp} />
  );

/**
 * Both widgets take the same prop, so the choice falls on the component itself. The capital letter
 * matters: JSX would take a lowercase name for a built-in element.
 */
const shopByCategory: Builder = ({ component, selectedApp }) => {
  const Categories = selectedApp === "bn" ? w.WeddingCategoryCarousel : category.ShopByCategory;
  return <Categories carouselData={component} />;
};

const titleText: Builder = ({ component, selectedApp }) => {
  const Title = selectedApp === "gr" ? brand.BottomText : ShopByTitletextdv;
  return <Title aemData={component} />;
};

const shopByOcassion: Builder = ({ component, selectedApp }) =>
  selectedApp === "nq" ? (
    <w.WeddingShopByOccasion data={component} />
  ) : (
    <category.CLShopProduct kind="occasions" data={component} />
  );

/**
 * The editor's selection decides here, not the brand. Any value but RECOMMENDED_YOU, a missing one
 * included, gives the new arrivals. The page stays whole because railOf reads the products from
 * it.
 */
const recommendation: Builder = (page) => {
  const isPicked = page.component.componentSelection === T.RECOMMENDED_YOU;
  const Rail = isPicked ? w.HandPickedForYou : w.NewArrivalWeddingGR;
  return <Rail carouselData={page.component} productData={railOf(page)} />;
};

/** What a brand's wedding store shows for each type of component. */
export const WeddingStoreProvider: PageTable = {
  // The entries written in place draw the same widget for each brand. Those with a choice to make
  // have a builder above.
  [T.AEM_GENERIC_CONTAINER]: ({ component }) => <brand.MediaStack data={component} />,
  [T.AEM_LEFT_RIGHT_IMAGE]: leftRightImage,
  [T.AEM_HERO_BANNER]: heroBanner,
  [T.AEM_SHOP_BY_CATEGORY]: shopByCategory,
  [T.AEM_TITLE_TEXT]: titleText,
  [T.AEM_SHOP_BY_OCASSION]: shopByOcassion,
  [T.AEM_FLASHDEAL_BANNER]: ({ component }) => <brand.SubBanner aemData={component} />,
  [T.AEM_RECOMMENDATION]: recommendation,
  [T.AEM_SOCIAL_MEDIA_FEED]: ({ component }) => <home.SocialMediaFeed dataList={component} />,
  [T.AEM_TOP_BOTTOM_IMAGE]: ({ component }) => <home.DiscoverMoreDV data={component} />,
  [T.AEM_IMAGE_BANNERS]: ({ component }) => <w.WeddingShoppingBanner data={component} />,
  [T.AEM_PROMO_BANNER]: ({ component }) => <brand.TextBanner aemData={component} />,
  [T.AEM_COLUMN_CONTROLLER]: ({ component }) => <brand.Collection data={component} />,
};
