/*
 * Maps kinds of CMS component to builders that render the blocks of the 404 page for each brand. A
 * builder gets the component, the engage data and the selected app, and in most cases lets
 * pickByBrand choose the element. The error message comes from the blocks themselves: underMessage
 * sets it above a block, and the title entry renders it alone. Which builder carries it differs by
 * brand, so moving a brand from one map to another can lose the message or show it twice.
 */
import type { ReactNode } from "react";
import { AemConstants as T } from "../../cms/aemConstants";
import * as category from "../../cms/namedWidgets/category";
import * as home from "../../cms/namedWidgets/home";
import { type Builder, type PageTable, pickByBrand, railOf } from "../../cms/pageProvider";
import { widget } from "../../cms/widget";
import { UIStrings } from "../../config/uiStrings";
import { ErrorPage } from "./ErrorPage";

/**
 * The import sits in a function, so nothing loads until it is called. The four widgets share it,
 * and the module is evaluated only once.
 */
const tiles = () => import("./tiles");
const ErrorRecommendedPageDV = widget(tiles, "ErrorRecommendedPageDV");
const ErrorShopByCategory = widget(tiles, "ErrorShopByCategory");
const FixedCard = widget(tiles, "FixedCard");
const ShopByOccasionZNR = widget(tiles, "ShopByOccasionZNR");

const isFrom = UIStrings.PAGE_NOT_FOUND;

const underMessage = (brand: string | undefined, block: ReactNode) => (
  <>
    <ErrorPage brand={brand} />
    {block}
  </>
);

/** In most brands this component carries the message. */
const fashionSeason: Builder = ({ component, engageData, selectedApp }) => {
  // Serves three brands in the map and is also the fallback at the end, where it stands without
  // the message.
  const rail = <ErrorRecommendedPageDV componentData={component} engageData={engageData} />;
  const categories = { carouselData: component, engageData };
  // The elements of the map are all created on each call, but only the chosen one is mounted.
  const block = pickByBrand(
    selectedApp,
    {
      bn: <FixedCard data={component} />,
      znr: <category.ShopByCategoryBN {...categories} selectedApp={selectedApp} />,
      ql: <category.ShopByCategoryQL {...categories} isCLP is404 />,
      gr: rail,
      dv: rail,
      nq: rail,
    },
    null,
  );
  // For gr the block is the rail, and the message goes above it. For tlm or klv the map has no
  // entry, so the rail comes back alone; those two get the message from discoverNew and from the
  // title entry.
  return block ? underMessage(selectedApp, block) : rail;
};

/**
 * Only tlm is wrapped in the message here, because fashionSeason has no block for it. For ql that
 * builder has already supplied it.
 */
const discoverNew: Builder = ({ component, engageData, selectedApp }) => {
  const block = { dataList: component, engageData, isFrom };
  return pickByBrand(
    selectedApp,
    {
      tlm: underMessage(selectedApp, <home.HomeDiscoverNewTLM {...block} />),
      klv: <category.DiscoverNewKLV componentData={component} engageData={engageData} />,
      ql: <home.HomeDiscoverNewQL {...block} />,
    },
    null,
  );
};

/**
 * Takes the page whole instead of unpacking it, since railOf needs all of it.
 */
const recommendation: Builder = (page) => {
  const rail = { carouselData: page.component, productData: railOf(page) };
  const carousel = <home.ProductListCarousel {...rail} />;
  const klv = <home.ProductListCarouselKLV {...rail} />;
  return pickByBrand(page.selectedApp, { klv, ql: carousel, znr: carousel }, null);
};

const topBottomImage: Builder = ({ component, selectedApp }) =>
  pickByBrand(
    selectedApp,
    {
      klv: <home.HomeShoppingFor data={component} isFrom={isFrom} />,
      ql: <home.DiscoverOverlayQL data={component} />,
    },
    null,
  );

/**
 * The fallback is a widget, not null: gr, dv and nq land there, and it chooses among them itself.
 */
const shopByCategory: Builder = ({ component, engageData, selectedApp }) => {
  const block = { componentData: component, engageData };
  return pickByBrand(
    selectedApp,
    {
      bn: <ErrorRecommendedPageDV {...block} />,
      tlm: <category.ShopByCategoryTLM carouselData={component} engageData={engageData} />,
      znr: <ShopByOccasionZNR {...block} />,
    },
    <ErrorShopByCategory {...block} />,
  );
};

export const PageNotFoundprovider: PageTable = {
  [T.AEM_FASHION_SEASON]: fashionSeason,
  [T.AEM_CHILD_CONTAINER]: fashionSeason,
  // For other brands this yields false, which React renders as nothing.
  [T.AEM_TITLE_TEXT]: ({ component, selectedApp }) =>
    selectedApp === "klv" && <ErrorPage brand={selectedApp} nextTitle={component.title} />,
  [T.AEM_DISCOVER_NEW]: discoverNew,
  [T.AEM_RECOMMENDATION]: recommendation,
  [T.AEM_TOP_BOTTOM_IMAGE]: topBottomImage,
  [T.AEM_SHOP_BY_CATEGORY]: shopByCategory,
};
