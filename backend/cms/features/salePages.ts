/*
 * Composes the collections and sale pages of the brands from recipes, which are functions from a
 * set of writers to a list of components. Two tables keep the recipes by brand, and `page` turns
 * each entry into a page under that brand's folder. The same tables answer whether a brand has
 * such a page, so the menu and the pages agree. Recipes run only when a page's components are
 * asked for.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import { list, SILK } from "../components";
import { topicOf, WORDS } from "./category/topics";
import { type Recipe, topicPage } from "./sale/writers";

/**
 * Frames a brand's own part: an opening slide before it, recommendations and the store finder
 * after it. Both parts get the same writers, so they keep to one topic.
 */
const collections =
  (own: Recipe): Recipe =>
  (w) => [
    w.slides("10x13", w.all, [["Collections", "This season's", w.outfit(4)]]),
    ...own(w),
    w.c.recommended("From the collections"),
    w.c.storeFinder("Try them on", "Find the store nearest to you."),
  ];

const COLLECTIONS = {
  bn: collections((w) => [
    w.byOccasion("Shop by collection", "4x3"),
    w.cards("10x13", [
      ["Work & beyond", "Shirts that look as fresh at six as at nine."],
      ["The weekend", "Soft cloths and no plans."],
    ]),
    w.discoverNew("5x6", ["New"]),
    w.topBottom("The fresh collection", 15, "10x13"),
    w.leftRight("Made to move", 2, "4x3"),
  ]),
  dv: collections((w) => [
    w.byOccasion("Shop by collection", "4x3"),
    w.topBottom("Black tie", 8, "4x3"),
    w.leftRight("The ceremony collection", 3, "4x3"),
    w.newIn(),
  ]),
  gr: collections((w) => [
    w.c.title("Three ways to dress"),
    w.container(w.occasions("5x6", 3)),
    w.leftRight("The linen club", 1, "5x6"),
    w.leftRight("Black tie", 2, "5x6", {
      mobileVideoAem: SILK.appVideoSrc,
      mobileImage: SILK.appImage,
    }),
  ]),
};

const SALES: Record<string, Recipe> = {
  dv: (w) => [
    w.slides(
      "4x3",
      ["Shop the sale", list("sale")],
      [["The private sale", "Past collections at up to half their price.", w.outfit(1, "rail")]],
    ),
    w.component(T.AEM_SHOP_BY_CATEGORY, {
      sectionHeader: "Shop by category",
      data: w.offers("3x4", "hanger", 6),
    }),
    w.dealCards("Private hours", "4x3"),
    w.component(T.AEM_STYLE_UP, {
      title: "Shop by size",
      filterLabelOne: "I am after",
      filterLabelTwo: "In size",
      ctaLabel: "Show me",
    }),
    w.c.flashDeal("The last pieces", 4),
    w.byOccasion("Explore the deals", "4x3"),
    w.bestOfSale("Best of the sale", 5),
    w.offer(),
  ],
  bn: (w) => [w.offer(), w.c.flashDeal("Ends soon", 3), w.c.recommended("Picked for you")],
};

/**
 * Takes the file and engine names first and returns a function of one entry, so that `map` can
 * call it with each pair of `Object.entries`. The entry for `bn` in the first table becomes
 * "/bn/category-pages/collections". The cast is needed because `Object.entries` gives its keys as
 * plain strings.
 */
const page =
  (file: string, engineNames: string[]) =>
  ([brand, recipe]: [string, Recipe]) =>
    topicPage(
      topicOf(brand as BrandKey, "products", WORDS.products),
      `/category-pages/${file}`,
      recipe,
      ...engineNames,
    );

export const hasCollections = (brand: BrandKey) => brand in COLLECTIONS;
/**
 * The menu links to "/m/sale" where this holds and to "/c/sale" elsewhere, so adding a recipe also
 * moves that link.
 */
export const hasSalePage = (brand: BrandKey) => brand in SALES;

/** The brands' collection and sale pages. */
export const salePages = [
  ...Object.entries(COLLECTIONS).map(
    page("collections", ["clp_collections", "griwClp_collections"]),
  ),
  ...Object.entries(SALES).map(page("sale-landing", ["ladingPage_sale"])),
];
