/*
 * Checks the logic that CMS widgets share: which items a component shows, how a countdown and its
 * section end, how rail tabs follow the engine's lists, and how style-up choices become a product
 * search. Hooks are read through `renderHook`, components are drawn with `show`. The countdown
 * tests switch to fake timers, which also hold the clock still between advances, and must put the
 * real ones back for the tests after them.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, renderHook, screen } from "@testing-library/react-native";
import { Profiler } from "react";
import { Text } from "react-native";
import { show } from "../../../../test/show";
import { openPLPScreen } from "../../../navigation/openers";
import type { AemComponent } from "../../../utils/cms";
import { DAY } from "../../../utils/text/times";
import type { EngageData } from "../../placements";
import { useRailTabs } from "../rails/useRailTabs";
import { DealCountdown } from "./DealCountdown";
import { SectionGate } from "./SectionGate";
import { setOptionsValue, styleUpBtnClick, styleUpLists } from "./StyleUp";
import { useCmsItems } from "./useCmsItems";

// Jest lifts this above the imports, so the style-up code gets the mocked opener whose calls the
// last test reads.
jest.mock("../../../navigation/openers");

const HOUR = 3_600_000;
/**
 * Counted from the moment of the call: `at(-1)` is an hour ago, `at(1)` an hour ahead.
 */
const at = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();
/**
 * Worked out once, when the tests load. An hour on either side leaves room for the few seconds
 * that they take or advance.
 */
const now = { startDate: at(-1), endDate: at(1) };
const over = { startDate: at(-2), endDate: at(-1) };

describe("the items of a component", () => {
  // One item for each case of the date check: within its dates, past them, without dates, and
  // without dates but marked as the default banner. Only the first and the last should show.
  const own: AemComponent = {
    data: [
      { title: "Live", ...now },
      { title: "Over", ...over },
      { title: "Undated" },
      { title: "Always", defaultBanner: true },
    ],
  };
  // The placeholder has a dot, but the engine's answer below has its list under "home-hero", with
  // a dash. The flag is the string "true", not a boolean.
  const personal = { ...own, enableAlgonomy: "true", algonomyPlaceHolder: "home.hero" };
  // Returns titles, pending and personal in the order of the table's last three columns, so that
  // the rest parameter `expected` can be compared as it is.
  const shown = (component: AemComponent, engageData?: EngageData, meanwhile?: "own") => {
    const { current } = renderHook(() => useCmsItems(component, engageData, { meanwhile })).result;
    return [current.items.map(({ title }) => title), current.isPending, current.isPersonal];
  };

  // An empty object means that no answer has come yet. `{ success: false }` has a key, so it ends
  // the wait, yet holds no items for the placeholder, and the component falls back to its own.
  test.each<
    [
      string,
      AemComponent,
      EngageData | undefined,
      titles: string[],
      pending: boolean,
      personal: boolean,
    ]
  >([
    ["are the CMS's own that show now", own, undefined, ["Live", "Always"], false, false],
    ["wait for the engine where they are personal", personal, {}, [], true, false],
    [
      "are those that the engine chose",
      personal,
      { "home-hero": [{ TITLE: "For you" }] },
      ["For you"],
      false,
      true,
    ],
    [
      "are its own when the engine fails",
      personal,
      { success: false },
      ["Live", "Always"],
      false,
      false,
    ],
    [
      "are its own when the engine has none for them",
      personal,
      { other: [{}] },
      ["Live", "Always"],
      false,
      false,
    ],
  ])("%s", (_, component, engageData, ...expected) => {
    expect(shown(component, engageData)).toEqual(expected);
  });

  // The date filter runs only once the wait is over, so "Over" and "Undated" stand in too.
  test("may all stand in until the engine has answered", () => {
    expect(shown(personal, {}, "own")).toEqual([
      ["Live", "Over", "Undated", "Always"],
      true,
      false,
    ]);
  });
});

test("a countdown works only when a number changes, and not under another page", () => {
  jest.useFakeTimers();
  const drawn = jest.fn();
  // 30 seconds past three full days. After 20 seconds the days, hours and minutes are still 3, 0
  // and 0; after 40 they are 2, 23 and 59.
  const endDate = new Date(Date.now() + 3 * DAY + 30_000).toISOString();
  const counter = (
    <Profiler id="counter" onRender={drawn}>
      <DealCountdown of={{ startDate: at(-1), endDate, enablePromoTimer: true }} />
    </Profiler>
  );
  show(counter);
  // Forgets the first drawing, so that only redraws caused by the timer count.
  drawn.mockClear();
  act(() => jest.advanceTimersByTime(20_000));
  expect(drawn).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(20_000));
  expect(screen.getByRole("timer")).toHaveAccessibleName("2 Days 23 Hours 59 Min");

  // A navigation object whose page is not in front. `addListener` must return a function, since it
  // serves as the unsubscribe; `as never` lets so partial an object pass the type check.
  const covered = { isFocused: () => false, addListener: () => () => {} };
  screen.rerender(<NavigationContext value={covered as never}>{counter}</NavigationContext>);
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

test("a section goes with its countdown, until there is another deal", () => {
  jest.useFakeTimers();
  const section = (deal: AemComponent) => (
    <SectionGate of={deal}>
      <Text>Deals</Text>
      <DealCountdown of={{ ...deal, enablePromoTimer: true }} />
    </SectionGate>
  );
  // Part seconds are dropped: 2500 ms left reads as 2, 1500 as 1. After 3000 in all the deal is
  // over.
  show(section({ startDate: at(-1), endDate: new Date(Date.now() + 2500).toISOString() }));
  expect(screen.getByRole("timer")).toHaveAccessibleName("0 Hours 0 Min 2 Sec");
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByRole("timer")).toHaveAccessibleName("0 Hours 0 Min 1 Sec");
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText("Deals")).toBeNull();
  expect(jest.getTimerCount()).toBe(0);
  // The same mounted gate gets a running deal and must open again.
  screen.rerender(section(now));
  expect(screen.getByText("Deals")).toBeOnTheScreen();
  jest.useRealTimers();
});

test("each tab of a rail keeps its own products and link, and new products bring the first one back", () => {
  // The message serves as the tab's label and as the id of its only product, which shows whose
  // products are on view.
  const list = (strategyMessage: string) => ({
    componentName: "rail",
    componentPosition: 1,
    strategyMessage,
    hits: [{ _id: strategyMessage }],
  });
  const component: AemComponent = {
    ":type": "rail",
    componentPosition: 1,
    items: [
      { title: "Shoes", targetLink: "/c/shoes" },
      { title: "Men", targetLink: "/c/men" },
      { title: "Women", targetLink: "/c/women" },
    ],
  };
  // The engine has nothing for the first tab.
  const { result, rerender } = renderHook(useRailTabs, {
    initialProps: { component, widgets: [list("Women"), list("Men")] },
  });
  // The tabs follow the order of the component's items, not that of the engine's lists, which came
  // as Women, Men.
  expect(result.current.tabs.map(({ label, link }) => [label, link])).toEqual([
    ["Men", "/c/men"],
    ["Women", "/c/women"],
  ]);
  act(() => result.current.select(1));
  expect(result.current.tab?.widget.hits).toEqual([{ _id: "Women" }]);
  // Index 1 was selected, but only one tab is left.
  rerender({ component, widgets: [list("Men")] });
  expect(result.current.tab?.label).toBe("Men");
});

test("a choice offers what lies below it, or what lies below the first one", () => {
  // Children of a first-level option are in `ichildItems`, those of a second-level one in
  // `childItems`.
  const option = (value: string, more = {}) => ({ value, label: value, ...more });
  const office = option("office");
  const options = [
    option("men", { ichildItems: [option("shirts", { childItems: [office] }), option("suits")] }),
    option("women", { ichildItems: [option("dresses", { childItems: [option("party")] })] }),
    option("kids"),
  ];
  const chosen = (...values: string[]) =>
    styleUpLists(options, values).map((level) => level.option?.value);
  // With nothing chosen, each level takes its first option.
  expect(chosen()).toEqual(["men", "shirts", "office"]);
  expect(chosen("women")).toEqual(["women", "dresses", "party"]);
  // "suits" has nothing below it, so the third level borrows from "shirts", the first of its list.
  // "kids" borrows both lower levels in the same way.
  expect(chosen("men", "suits")).toEqual(["men", "suits", "office"]);
  expect(chosen("kids")).toEqual(["kids", "shirts", "office"]);

  // A choice at a lower level also takes what the levels above it show.
  const levels = styleUpLists(options, []);
  // Levels count from 0. The result ends at the level that was set, so an earlier choice below it
  // is dropped.
  expect(setOptionsValue(levels, 1, "suits")).toEqual(["men", "suits"]);
  expect(setOptionsValue(levels, 2, "office")).toEqual(["men", "shirts", "office"]);
});

test("a choice opens the products that fit it", () => {
  const options = [
    ["men", "Men"],
    ["t-shirts", "T-shirts"],
    ["polo/tees", "Polos"],
  ].map(([value = "", label = ""]) => ({ list: [], option: { value, label } }));
  styleUpBtnClick(options, "Style me");
  // Dashes and slashes in the values become spaces for the search, while the title joins the
  // labels unchanged: "T-shirts" keeps its dash.
  expect(openPLPScreen).toHaveBeenCalledWith(expect.anything(), {
    searchProduct: "men t shirts polo tees",
    pageTitle: "Men T-shirts Polos",
    pageName: "styleup",
  });
});
