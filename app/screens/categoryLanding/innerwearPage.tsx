import { AemConstants as T } from "../../cms/aemConstants";
import * as w from "../../cms/namedWidgets/category";
import * as home from "../../cms/namedWidgets/home";
import { type PageTable, railOf } from "../../cms/pageProvider";
import { BrandConstants } from "../../config/brandConstants";

/** What a category page of the innerwear line shows for each type of component. */
export const CategoryLandingProviderGRIW: PageTable = {
  [T.AEM_HERO_BANNER]: ({ component }) => <home.HomeBannersGR dataList={component} isGRIW />,
  [T.AEM_TOP_BOTTOM_IMAGE]: ({ component }) => (
    <w.FullMediaText data={component} selectedApp={BrandConstants.BRAND_KEY_GRAVELL_INNERWEAR} />
  ),
  [T.AEM_TITLE_TEXT]: ({ component }) => <w.AemTitleGRIW componentData={component} />,
  [T.AEM_SHOP_BY_CATEGORY]: ({ component }) => <w.CategoryCarouselGRIW carouselData={component} />,
  [T.AEM_LEFT_RIGHT_IMAGE]: ({ component }) => (
    <w.MediaAndDescriptionGRIW carouselData={component} />
  ),
  [T.AEM_RECOMMENDATION]: (page) => {
    const rail = { carouselData: page.component, productData: railOf(page) };
    return page.component.componentSelection === T.NEW_ARRIVAL ? (
      <home.HomeNewArrivalsGR {...rail} />
    ) : (
      <w.ProductListCLP {...rail} isGRIW />
    );
  },
  [T.AEM_STYLE_UP]: ({ component }) => <w.StyleUpGRIW componentData={component} />,
};
