import { AemConstants as T } from "../../cms/aemConstants";
import { DiscoverNewKLV, ShopByCategoryTLM } from "../../cms/namedWidgets/category";
import * as home from "../../cms/namedWidgets/home";
import {
  type Builder as AnyBuilder,
  type PageTable,
  pickByBrand,
  railOf,
} from "../../cms/pageProvider";
import { widget } from "../../cms/widget";
import { NoResultTitle } from "../../components/loading/NoResultTitle";
import { UIStrings } from "../../config/uiStrings";
import { BrowseByOccasion } from "../search/BrowseByOccasion";
import { NoResultTitleKLV, NoResultTitleTLM, type NoResultType } from "./titles";

/**
 * Loaded by a dynamic import, so the rail's code is fetched apart from this module.
 */
const TrendingRightNow = widget(() => import("./TrendingRightNow"), "TrendingRightNow");

type Inputs = { type: NoResultType };
type Builder = AnyBuilder<Inputs>;

const { NO_RESULTS } = UIStrings;

/** An empty list gets none of what a fruitless search is offered. */
const afterSearch =
  (build: Builder): Builder =>
  (page) =>
    page.type === "" ? build(page) : null;

/**
 * Serves the brands other than tlm and klv, whose titles hang on other component types. It isn't
 * wrapped in afterSearch, because an empty list needs the title too; the rail and the occasions
 * are left out for it here.
 */
const fashionSeason: Builder = ({ component, engageData, selectedApp, type }) => {
  if (selectedApp === "tlm" || selectedApp === "klv") return null;
  const title = <NoResultTitle componentData={{}} type={type} />;
  if (type === "empty") return title;
  return (
    <>
      {title}
      <TrendingRightNow dataList={component} engageData={engageData} />
      <BrowseByOccasion noResultsProvider />
    </>
  );
};

/**
 * The tlm title travels with this component, as fashionSeason gives that brand nothing. Both
 * elements are created on each call, but only the one picked is mounted; other brands get the null
 * at the end.
 */
const discoverNew: Builder = ({ component, engageData, selectedApp, type }) =>
  pickByBrand(
    selectedApp,
    {
      tlm: (
        <>
          <NoResultTitleTLM type={type} />
          <home.HomeDiscoverNewTLM
            dataList={component}
            engageData={engageData}
            isFrom={NO_RESULTS}
          />
        </>
      ),
      klv: <DiscoverNewKLV componentData={component} engageData={engageData} />,
    },
    null,
  );

/**
 * Also unwrapped: ql and znr get their carousel for an empty list as well, while klv gets its own
 * only after a search.
 */
const recommendation: Builder = (page) => {
  const rail = { carouselData: page.component, productData: railOf(page) };
  const carousel = <home.ProductListCarousel {...rail} />;
  const klv = page.type === "" ? <home.ProductListCarouselKLV {...rail} /> : null;
  return pickByBrand(page.selectedApp, { klv, ql: carousel, znr: carousel }, null);
};

/** It gets hidden components too: a title shows also when the component that carries it doesn't. */
export const NoResultProvider: PageTable<Inputs> = {
  // The klv title takes its component along, since its last line is the title set in the CMS.
  [T.AEM_TITLE_TEXT]: ({ component, selectedApp, type }) =>
    selectedApp === "klv" && <NoResultTitleKLV componentData={component} type={type} />,
  [T.AEM_FASHION_SEASON]: fashionSeason,
  [T.AEM_DISCOVER_NEW]: afterSearch(discoverNew),
  [T.AEM_SHOP_BY_CATEGORY]: afterSearch(
    ({ component, selectedApp }) =>
      selectedApp === "tlm" && <ShopByCategoryTLM carouselData={component} />,
  ),
  [T.AEM_TOP_BOTTOM_IMAGE]: afterSearch(
    ({ component, selectedApp }) =>
      selectedApp === "klv" && <home.HomeShoppingFor data={component} isFrom={NO_RESULTS} />,
  ),
  [T.AEM_RECOMMENDATION]: recommendation,
};

/** What needs no CMS, for when the page didn't come. */
export const withoutPage = (brand: string | undefined, type: NoResultType) => (
  <>
    {pickByBrand(
      brand,
      { tlm: <NoResultTitleTLM type={type} />, klv: <NoResultTitleKLV type={type} /> },
      <NoResultTitle componentData={{}} type={type} />,
    )}
    {type === "" && <BrowseByOccasion noResultsProvider />}
  </>
);
