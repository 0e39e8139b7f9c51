import { AemConstants as T } from "../../cms/aemConstants";
import * as w from "../../cms/namedWidgets/wedding";
import { type Builder, type PageTable, railsOf } from "../../cms/pageProvider";

const block =
  (Widget: typeof w.HeroBannerBW): Builder =>
  ({ component, position }) => <Widget componentData={component} index={position} />;

/** What the wedding campaign shows for each type of component. */
export const BollywoodHomePageProvider: PageTable = {
  // The screen draws it behind the list.
  [T.AEM_BG_IMAGE]: () => null,
  [T.AEM_HERO_BANNER]: block(w.HeroBannerBW),
  [T.AEM_TITLE_TEXT]: block(w.TitleLogoBW),
  [T.AEM_FLASHDEAL_BANNER]: block(w.FlashDealBannerBW),
  [T.AEM_TOP_BOTTOM_IMAGE]: block(w.DiscoverMoreBW),
  [T.AEM_SHOP_BY_OCASSION]: block(w.FeaturedCollectionsBW),
  [T.AEM_RECOMMENDATION]: (page) => (
    <w.HomeRecommendedBW carouselData={page.component} productsRawData={railsOf(page)} />
  ),
};
