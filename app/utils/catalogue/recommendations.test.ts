/*
 * Checks how the engine's rails and banners are keyed by place, split among tabs and merged across
 * shops. The merging test builds its rails with createCartObj first, since
 * getCombinedRecommendations reads the groups by shop and placement that it returns.
 */
import {
  createCartObj,
  createEngageObj,
  createWidgetObject,
  getCombinedRecommendations,
  getDataforTabs,
  type RecomWidget,
} from "./recommendations";

const rail = (strategyMessage: string, sequence = 1): RecomWidget => ({
  componentName: "tabs",
  sequence,
  strategyMessage,
});

test("keys the engine's rails by their place; the last of a place counts", () => {
  // The first and third rail share sequence 1 and so the key "tabs_1", where the later one
  // overwrites the earlier.
  const [first, second, third] = [rail("a"), rail("b", 2), rail("c")];
  const products = [first, second, third];
  expect(createWidgetObject({ products })).toEqual({
    tabs_1: third,
    tabs_2: second,
    productsRawData: products,
  });
  expect(createWidgetObject({ products: [] })).toEqual([]);
  expect(createWidgetObject({})).toBeUndefined();
});

test("splits a tabbed rail in the order of its tabs or of the engine", () => {
  const section = { ":type": "tabs", sequence: 1, items: [{ title: "Men" }, { title: "Kids" }] };
  // "Women" has no tab and drops out in both orders. Titles match whatever their case, but the
  // headings keep the engine's spelling.
  const rails = [rail("KIDS"), rail("Women"), rail("men")];
  expect(getDataforTabs({}, section, rails).headingData).toEqual(["men", "KIDS"]);
  expect(getDataforTabs({}, section, rails, true).headingData).toEqual(["KIDS", "men"]);
  const fallback = rail("all");
  expect(getDataforTabs(fallback, { ":type": "tabs" }, rails)).toEqual({
    productData: [fallback],
    headingData: [],
  });
});

test("keys the engine's banners by placement", () => {
  // A placement without creatives gets no key, while an empty list is kept.
  const engageData = [
    { placement: "home.hero.app", creatives: [{ id: 1 }] },
    { placement: "home.none" },
    { placement: "home.empty", creatives: [] },
  ];
  expect(createEngageObj({ engageData })).toEqual({
    "home-hero-app": [{ id: 1 }],
    "home-empty": [],
  });
});

// How many products each shop gives, when 20 are there.
test.each([
  [1, 16],
  [2, 8],
  [3, 5],
  [8, 2],
  [9, 20],
])("of %i shops each gives at most %i products to a common rail", (shops, share) => {
  const hits = (shop: number) => Array.from({ length: 20 }, (_, at) => ({ _id: `${shop}-${at}` }));
  // Shop numbers count down here, yet the shares are expected from shop 1 upwards, because
  // number-like keys are read in rising order.
  const widgets = Array.from({ length: shops }, (_, shop) => ({
    shopId: shops - shop,
    placement: shop === 0 && shops > 1 ? "bag.recs_2_app" : "bag.recs_1_app",
    hits: hits(shops - shop),
    productsClickAndLabelData: { [`${shops - shop}-0`]: { clickURL: "x" } },
  }));
  // Second rails for the same shops and placements, without products: if they replaced the first
  // ones, the common rail would be empty.
  const again = widgets.map((widget) => ({ ...widget, hits: [] }));
  const rail = getCombinedRecommendations(createCartObj([...widgets, ...again]), "recs_1_app");

  // The share still depends on all the shops: of three, two give 5 products each, which makes 10.
  const givers = shops > 1 ? shops - 1 : 1; // the last shop has another placement only
  const expected = Array.from({ length: givers }, (_, at) => hits(at + 1).slice(0, share)).flat();
  expect(rail.hits).toHaveLength(expected.length);
  // Compared as sets, because the products of several shops are shuffled; a single shop keeps its
  // order.
  expect(new Set(rail.hits)).toEqual(new Set(expected));
  expect(Object.keys(rail.productsClickAndLabelData)).toHaveLength(givers);
  if (shops === 1) expect(rail.hits).toEqual(expected);
});
