/*
 * Checks how a CMS page becomes a map of cleaned components, how places are named and which items
 * show at a given time. The time cases run at a fixed noon, and real timers return after each. The
 * names matter beyond the page, since the engine's rails are looked up by the same ones.
 */
import {
  type AemPageModel,
  checkValidity,
  componentAemMapping,
  filterListData,
  getPlacementName,
  isLive,
} from "./cms";

/**
 * Wraps a container at the depth where componentAemMapping looks for it.
 */
const page = (container?: object | null) =>
  ({ ":items": { root: { ":items": { container } } } }) as AemPageModel;

test("picks a page's components in the order of the page", () => {
  const components = {
    rail: { ":type": "rail" },
    untyped: { title: "x" },
    hero: { ":type": "hero" },
    unlisted: { ":type": "hero" },
  };
  // A key without a component or without a ":type" is skipped. Naming "hero" twice neither doubles
  // it nor moves it behind "rail".
  const order = ["hero", "missing", "untyped", "rail", "hero"];
  const map = componentAemMapping(page({ ":items": components, ":itemsOrder": order }));
  expect(Object.entries(map ?? {})).toEqual([
    ["hero", components.hero],
    ["rail", components.rail],
  ]);
});

test("what widgets draw is a text, lists are lists, and nothing is null", () => {
  // Fields fall into three kinds: those kept as sent, such as the null of showSection, those read
  // as lists of items, and the rest, which become texts or vanish. "items" holds no list here, so
  // it goes.
  const rail = {
    ":type": "rail",
    title: 2026,
    subTitle: { text: "x" },
    alt: null,
    defaultBanner: false,
    showSection: null, // hides it
    collectionId: 10641,
    sequence: 2,
    items: "x",
    data: [null, "x", { title: 7, collectionId: "7", itemsImages: null }],
    ":itemsOrder": ["film"],
    ":items": { film: { title: 8 } },
  };
  const map = componentAemMapping(page({ ":items": { rail }, ":itemsOrder": ["rail"] }));
  // The strict comparison also fails on keys left behind with the value undefined, so dropped
  // fields must be gone altogether.
  expect(map?.rail).toStrictEqual({
    ":type": "rail",
    title: "2026",
    defaultBanner: false,
    showSection: null,
    collectionId: 10641,
    sequence: 2,
    data: [{ title: "7", collectionId: "7" }],
    ":itemsOrder": ["film"],
    ":items": { film: { title: "8" } },
  });
});

test("tells an empty page from something that is no page", () => {
  // A missing or null container is an empty page and gives an empty map.
  expect([componentAemMapping(page()), componentAemMapping(page(null))]).toEqual([{}, {}]);
  // Each of these breaks off the path to the components, the last one by lacking ":itemsOrder";
  // the error is caught and undefined returned.
  const broken = [null, {}, { ":items": {} }, page({ ":items": {} })] as AemPageModel[];
  expect(broken.map(componentAemMapping)).toEqual([undefined, undefined, undefined, undefined]);
});

const rail = { ":type": "rail", componentSelection: "recommend-you" };
// A position of 0 gives way to the sequence, so 0 and 2 end in "_2". A missing position leaves a
// trailing "_", but a negative one leaves out the part with its separator.
test.each([
  [{ ...rail, componentPosition: 3 }, false, "rail_recommend-you_3"],
  [{ ...rail, componentPosition: 0, sequence: 2 }, false, "rail_recommend-you_2"],
  [{ componentName: "rail" }, false, "rail_"],
  [{ ...rail, sequence: -1 }, false, "rail_recommend-you"],
  [{ componentName: "rail", sequence: "1", strategyMessage: "New In" }, true, "rail_1_new in"],
  [{ ...rail, componentName: "defaultStaticComponentType" }, true, "defaultStaticComponentType"],
  [{ componentSelection: "recommend-you" }, false, ""],
])("names the place of %j", (record, withStrategy, name) => {
  expect(getPlacementName(record, withStrategy)).toBe(name);
});

describe("time windows", () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date("2026-05-10T12:00:00") }));
  afterEach(() => jest.useRealTimers());

  const live = { startDate: "2026-05-10 11:00:00", endDate: "2026-05-11" };
  // The end has no time of day and is over by noon of that same day.
  const over = { startDate: "2026-05-01", endDate: "2026-05-10" };

  test("need both ends", () => {
    expect(checkValidity(live.startDate, live.endDate)).toBe(true);
    expect(checkValidity(over.startDate, over.endDate)).toBe(false);
    expect(checkValidity(live.startDate, undefined)).toBe(false);
  });

  test("a banner without one shows only when it is the default", () => {
    // "b" has no dates and isn't the default, so it stays hidden; "c" shows although its time is
    // over.
    const data = [
      { title: "a", ...live },
      { title: "b" },
      { title: "c", defaultBanner: true, ...over },
    ];
    expect(data.filter(isLive).map(({ title }) => title)).toEqual(["a", "c"]);
  });

  test("the first tile of a title speaks for all of them", () => {
    // The second "a" is live but hidden, because the expired first one has already claimed the
    // title. Unlike with isLive, "b" shows without dates.
    const tiles = [
      { title: "a", ...over },
      { title: "a", ...live },
      { title: "b" },
      { title: "c", ...live },
      { title: "c" },
    ];
    expect(filterListData(tiles)).toEqual([{ title: "b" }, { title: "c", ...live }]);
  });
});
