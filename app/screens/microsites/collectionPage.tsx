/*
 * Maps the component types of a collection page to widgets. The page provider looks up a
 * component's type here and calls the builder with the component, the brand and the loaded rails.
 * A builder that gives false draws nothing, which is how a brand leaves a type out.
 */
import { AemConstants as T } from "../../cms/aemConstants";
import { CLShopProduct } from "../../cms/namedWidgets/category";
import { HomeStoreBlock } from "../../cms/namedWidgets/home";
import * as w from "../../cms/namedWidgets/sale";
import {
  type Builder,
  type PageInputs,
  type PageTable,
  railOf,
  railsOf,
} from "../../cms/pageProvider";

/** Brenvik shows only one selection of some types; the other brands show all. */
const shows = ({ component, selectedApp }: PageInputs, selection: string) =>
  selectedApp !== "bn" || component.componentSelection === selection;

/** Gravell's page draws none. */
const topBottomImage: Builder = ({ component, selectedApp }) => {
  if (selectedApp === "bn") return <w.AntiviralCollectionBN data={component} />;
  // False for gr draws nothing, and the remaining brands share one widget.
  return selectedApp !== "gr" && <CLShopProduct kind="collection" data={component} />;
};

/**
 * With the selection sign-up, bn draws nothing, while dv still gets the store block.
 */
const signupBanner: Builder = (page) =>
  shows(page, T.LOCATE_STORE) && (
    <HomeStoreBlock data={page.component} type="collection" scrollHandler={page.scrollHandler} />
  );

/**
 * The widget takes both its own rail and the full set of lists, which its tabs need. For bn the
 * selection must be the recommended one.
 */
const recommendation: Builder = (page) =>
  shows(page, T.RECOMMENDED_YOU) && (
    <w.CollectionRecommendation
      carouselData={page.component}
      productData={railOf(page)}
      productsRawData={railsOf(page)}
    />
  );

/** What a brand's collection page shows for each type of component. */
export const CollectionLandingProvider: PageTable = {
  [T.AEM_SHOP_BY_OCASSION]: ({ component }) => <CLShopProduct kind="categories" data={component} />,
  [T.AEM_TOP_BOTTOM_IMAGE]: topBottomImage,
  [T.AEM_HERO_BANNER]: ({ component }) => <w.HeroBannerCollectionBN data={component} />,
  [T.AEM_IMAGE_BANNERS]: ({ component }) => <w.FixedCollectionCardBN data={component} />,
  [T.AEM_DISCOVER_NEW]: ({ component }) => <w.DiscoverNewCollectionBN data={component} />,
  [T.AEM_SIGNUP_BANNER]: signupBanner,
  [T.AEM_RECOMMENDATION]: recommendation,
  // Drawn with the same kind as the top-bottom image has outside bn, here for all brands.
  [T.AEM_LEFT_RIGHT_IMAGE]: ({ component }) => <CLShopProduct kind="collection" data={component} />,
  [T.AEM_TITLE_TEXT]: ({ component }) => <CLShopProduct kind="title" data={component} />,
  [T.AEM_CHILD_CONTAINER]: ({ component }) => <CLShopProduct kind="collections" data={component} />,
};
