import { AemConstants as T } from "../../cms/aemConstants";
import { RecommendationForBLP } from "../../cms/namedWidgets/brand";
import * as w from "../../cms/namedWidgets/campaign";
import * as home from "../../cms/namedWidgets/home";
import { type Builder, type PageTable, railOf, railsOf } from "../../cms/pageProvider";
import { flashDealBanner, playfulDesigns, uspBanner } from "./everyBrand";

const topBottomImage: Builder = ({ component, selectedApp }) =>
  selectedApp === "bn" ? (
    <w.FestivalCollection data={component} />
  ) : (
    <w.HeroBannerOther data={component} />
  );

const recommendation: Builder = (page) => {
  const rail = { carouselData: page.component, productData: railOf(page) };
  if (page.selectedApp !== "bn") return <home.ProductListCarousel {...rail} />;
  return (
    page.component.componentSelection === T.NEW_ARRIVAL && (
      <w.ShopTheCollectionBN {...rail} productsRawData={railsOf(page)} />
    )
  );
};

const childContainer: Builder = ({ component, selectedApp }) =>
  selectedApp === "bn" ? (
    <w.TribeChildCollection data={component} />
  ) : (
    <w.ShopByCatOther data={component} />
  );

const leftRightImage: Builder = ({ component, selectedApp }) =>
  selectedApp === "dv" && component.size === T.SIXTY_SIX ? (
    <home.MoreAboutUs data={component} />
  ) : (
    <home.MediaAndDescription data={component} showCTA />
  );

const shopTheLook: Builder = ({ component, selectedApp }) => {
  const kind = selectedApp === "dv" ? component.componentSelection : T.LOOKBOOK;
  if (kind === T.INSTAGRAM) return <home.SocialMediaFeed dataList={component} isInstaFeed />;
  return kind === T.LOOKBOOK && <home.HomeShopTheLookNQ dataList={component} />;
};

export const CampaignOtherProvider: PageTable = {
  [T.AEM_TOP_BOTTOM_IMAGE]: topBottomImage,
  [T.AEM_PLAYFUL_DESIGNS]: playfulDesigns,
  [T.AEM_RECOMMENDATION]: recommendation,
  [T.AEM_CHILD_CONTAINER]: childContainer,
  [T.AEM_USP_BANNER]: uspBanner,
  [T.AEM_FLASHDEAL_BANNER]: flashDealBanner,
  [T.AEM_LEFT_RIGHT_IMAGE]: leftRightImage,
  [T.AEM_SUBBANNER]: ({ component }) => <RecommendationForBLP data={component} />,
  [T.AEM_SOCIAL_MEDIA_FEED]: ({ component }) => <home.SocialMediaFeed dataList={component} />,
  [T.AEM_SHOP_THE_LOOK]: shopTheLook,
};
