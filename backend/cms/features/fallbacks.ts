/*
 * Builds two pages for each brand in the RECIPES table: one for a search without results and one
 * for an unknown address. A recipe turns a brand's writers into a list of components, so brands
 * can share one. landingPage keeps the recipe and runs it only when the page's components are
 * asked for. A brand that is absent from the table gets neither page.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import { type LandingWriters, landingPage, type Recipe } from "./landing/writers";

const trending: Recipe = (w) => [w.mustHaves("Trending right now")];

/**
 * The placeholder becomes "search_page.trending_1,search_page.trending_2" and so on up to 4, as
 * join without an argument puts commas between the places.
 */
const personal: Recipe = (w) => [
  {
    ...w.mustHaves("Trending right now"),
    enableAlgonomy: "true",
    algonomyPlaceHolder: [1, 2, 3, 4].map((place) => `search_page.trending_${place}`).join(),
  },
];

const discover = (w: LandingWriters) => w.discoverNew("1x1", ["New"]);
const popular = (w: LandingWriters) => w.c.recommended("Popular right now");

const tolmere: Recipe = (w) => [discover(w), w.categories("1x1", "tile", 4)];

/**
 * In the second component the title stands after the spread, so it replaces the one that
 * discoverNew wrote.
 */
const kelvo: Recipe = (w) => [
  w.component(T.AEM_TITLE_TEXT, { title: "Keep moving" }),
  { ...w.discoverNew("2x3", ["Just in", "Favourites"]), title: "" },
  w.c.shoppingFor("Start again", ["store", "men", 0], [w.all]),
  popular(w),
];

const withCategories =
  (ratio: string): Recipe =>
  (w) => [w.mustHaves("You may be looking for"), w.categories(ratio, "tile", 6)];

/** In each of them exactly one component carries the brand's message. */
const RECIPES: { [Brand in BrandKey]?: [noResult: Recipe, notFound: Recipe] } = {
  bn: [
    personal,
    (w) => [
      w.container(w.tiles("2x1", "rail", 3), { sectionHeader: "Try these instead" }),
      w.categories("3x4", "hanger", 6),
    ],
  ],
  tlm: [tolmere, tolmere],
  dv: [trending, withCategories("3x4")],
  nq: [trending, withCategories("1x1")],
  klv: [kelvo, kelvo],
  ql: [
    (w) => [...trending(w), popular(w)],
    (w) => [w.mustHaves("Try these", "3x5"), w.discoverNew("16x21", ["New"]), popular(w)],
  ],
  gr: [personal, withCategories("1x1")],
};

export const fallbackPages = Object.entries(RECIPES).flatMap(([brand, [noResult, notFound]]) => [
  landingPage(brand as BrandKey, "/no-search-result", noResult, "noResult", "searchPage"),
  landingPage(brand as BrandKey, "/404", notFound, "404"),
]);
