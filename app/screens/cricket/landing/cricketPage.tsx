/*
 * Ties the types of CMS components to the widgets of the cricket page. A builder gets the page's
 * data and returns an element, or null to show nothing. Each entry goes through inNorquay, so the
 * table draws nothing in another app.
 */
import { AemConstants as T } from "../../../cms/aemConstants";
import { type Builder, type PageTable, railOf } from "../../../cms/pageProvider";
import { widget } from "../../../cms/widget";

/**
 * A function, so the import starts only when it is called. The module is loaded once and then
 * shared by the six widgets below.
 */
const blocks = () => import("./blocks");
/**
 * The text must be the exact name of an export of the blocks. The test also expects it as the
 * widget's displayName.
 */
const BannerImageWorldCup = widget(blocks, "BannerImageWorldCup");
const BlogWorldCup = widget(blocks, "BlogWorldCup");
const NewCampaignWorldCup = widget(blocks, "NewCampaignWorldCup");
const RecommendationWorldCup = widget(blocks, "RecommendationWorldCup");
const ShopByCategoryWorldCup = widget(blocks, "ShopByCategoryWorldCup");
const ShopTheLookWorldCup = widget(blocks, "ShopTheLookWorldCup");

/**
 * Checks the app before the inner builder runs: "nq" gets what it builds, while "bn", for example,
 * gets null.
 */
const inNorquay =
  (build: Builder): Builder =>
  (page) =>
    page.selectedApp === "nq" ? build(page) : null;

/** What the cricket page shows for each type of component. */
export const WorldCupProvider: PageTable = {
  [T.AEM_HERO_BANNER]: inNorquay(({ component }) => <BannerImageWorldCup of={component} />),
  [T.AEM_TOP_BOTTOM_IMAGE]: inNorquay(({ component }) => (
    <BannerImageWorldCup of={component} isWinBig />
  )),
  [T.AEM_LEFT_RIGHT_IMAGE]: inNorquay(({ component }) => <NewCampaignWorldCup of={component} />),
  [T.AEM_RECOMMENDATION]: inNorquay((page) =>
    page.component.componentSelection === T.RECOMMENDED_YOU ? (
      <RecommendationWorldCup of={page.component} products={railOf(page)} />
    ) : null,
  ),
  [T.AEM_SHOP_THE_LOOK]: inNorquay(({ component }) => <ShopTheLookWorldCup of={component} />),
  [T.AEM_SHOP_BY_OCASSION]: inNorquay(({ component }) => <ShopByCategoryWorldCup of={component} />),
  [T.AEM_BLOGS]: inNorquay(({ component }) => <BlogWorldCup of={component} />),
};
