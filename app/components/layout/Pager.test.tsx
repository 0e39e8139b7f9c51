/*
 * Drives the pager through scroll and touch events and checks the page it shows and the calls it
 * makes to `scrollTo`. Time is faked, because both the end of scrolling and the automatic turning
 * hang on timers. Pages are 100 wide, so an offset of 200 is the third page, or the second one in
 * a loop, where a copy lies in front.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo, ScrollView, Text } from "react-native";
import { Pager } from "./Pager";

/**
 * Read while the module loads, before `beforeEach` clears the recorded calls. The second argument
 * of the first call is the handler that hears whether a screen reader is on.
 */
const { calls } = jest.mocked(AccessibilityInfo.addEventListener).mock;
const [[, turnReader]] = calls as unknown as [[string, (isOn: boolean) => void]];

const WIDTH = 100;
const pager = (more: object = {}) => (
  <Pager
    data={["a", "b", "c"]}
    width={WIDTH}
    renderItem={(item, _index, isShown) => <Text>{isShown ? `${item} shown` : item}</Text>}
    {...more}
  />
);

beforeEach(() => {
  jest.clearAllMocks(); // all lists share their methods
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const list = () => screen.UNSAFE_getByType(ScrollView);
/**
 * 200 ms outlast the 120 ms pause that `useRest` takes for the end of scrolling. While a finger
 * holds the list it waits 5000 ms instead, so then nothing comes to rest here.
 */
const scrolled = (page: number) => {
  fireEvent.scroll(list(), { nativeEvent: { contentOffset: { x: page * WIDTH } } });
  act(() => jest.advanceTimersByTime(200));
};

test("the page that scrolling ends on is the one shown", () => {
  const onIndexChange = jest.fn();
  render(pager({ onIndexChange }));
  scrolled(2);
  expect(onIndexChange.mock.calls).toEqual([[2]]);
  expect(screen.getByText("c shown")).toBeOnTheScreen();
  expect(screen.getByRole("img", { name: "Page 3 of 3" })).toBeOnTheScreen();
});

test("behind the last page comes the first, and back", () => {
  render(pager({ loop: true }));
  const scrollTo = jest.spyOn(list().instance, "scrollTo");
  // In a loop the pages are c, a, b, c, a. Place 4 is the copy of the first page, so the list
  // jumps unseen to the real one at place 1; place 0 likewise leads to place 3.
  scrolled(4);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: WIDTH, animated: false });
  expect(screen.getByText("a shown")).toBeOnTheScreen();
  scrolled(0);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 3 * WIDTH, animated: false });
  expect(screen.getByText("c shown")).toBeOnTheScreen();
});

test("it doesn't jump under a resting finger", () => {
  render(pager({ loop: true }));
  const scrollTo = jest.spyOn(list().instance, "scrollTo");
  fireEvent(list(), "touchStart");
  // 3.6 rounds to place 4, a copy, so a jump is due, but only after the finger has let go and 120
  // ms have passed.
  scrolled(3.6);
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(list(), "touchEnd");
  act(() => jest.advanceTimersByTime(200));
  expect(scrollTo).toHaveBeenCalledWith({ x: WIDTH, animated: false });
});

test("a drag whose end is never told leaves no page halfway, and the next ones still come", () => {
  render(pager({ autoPlay: 6000 }));
  const scrollTo = jest.spyOn(list().instance, "scrollTo");
  fireEvent(list(), "scrollBeginDrag");
  scrolled(0.2);
  // The drag counts as lost 5000 ms after the last scroll event. An offset of 20 rounds to page 0,
  // and the list glides back there. The automatic turn at 6000 ms then finds it free.
  act(() => jest.advanceTimersByTime(5000));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: true });
  act(() => jest.advanceTimersByTime(1000));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: WIDTH, animated: true });

  // With no offset there is nothing to settle, yet the hold must still be dropped after 5000 ms,
  // or the turn at 12000 ms would be skipped.
  fireEvent(list(), "scrollBeginDrag"); // and moves nothing
  act(() => jest.advanceTimersByTime(6000));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * WIDTH, animated: true });
});

test("it turns by itself, but not while it is held", () => {
  render(pager({ autoPlay: 3000 }));
  const scrollTo = jest.spyOn(list().instance, "scrollTo");
  fireEvent(list(), "touchStart");
  // Shorter than the 5000 ms after which a hold is given up, so the tick at 3000 ms is skipped
  // because of the finger.
  act(() => jest.advanceTimersByTime(3000));
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(list(), "touchEnd");
  act(() => jest.advanceTimersByTime(3000));
  expect(scrollTo).toHaveBeenCalledWith({ x: WIDTH, animated: true });
});

test("it doesn't turn away under a screen reader", () => {
  render(pager({ autoPlay: 3000 }));
  const scrollTo = jest.spyOn(list().instance, "scrollTo");
  turnReader(true);
  // Two ticks pass without a turn. The interval itself goes on, so the next tick after the reader
  // is off turns the page.
  act(() => jest.advanceTimersByTime(6000));
  expect(scrollTo).not.toHaveBeenCalled();
  turnReader(false);
  act(() => jest.advanceTimersByTime(3000));
  expect(scrollTo).toHaveBeenCalledWith({ x: WIDTH, animated: true });
});

test("one page alone has neither dots nor arrows, and doesn't turn", () => {
  // Loop, automatic turning and arrows are all asked for, but each needs at least two pages.
  render(pager({ data: ["a"], loop: true, autoPlay: 3000, showArrows: true }));
  const scrollTo = jest.spyOn(list().instance, "scrollTo");
  act(() => jest.advanceTimersByTime(9000));
  expect(scrollTo).not.toHaveBeenCalled();
  expect(screen.queryByRole("img")).toBeNull();
  expect(screen.queryByRole("button")).toBeNull();
});

test.each([
  ["the only page", ["a"], 0, ["Previous", "Next"]],
  ["the first page", ["a", "b", "c"], 0, ["Previous"]],
  ["a page between", ["a", "b", "c"], 1, []],
  ["the last page", ["a", "b", "c"], 2, ["Next"]],
])("where only arrows turn it, those rest that lead nowhere: %s", (_, data, page, resting) => {
  render(pager({ data, arrowsOnly: true }));
  // The pager starts on page 0, so only other pages need scrolling to. With a single page, index 0
  // is both the first and the last, and both arrows rest.
  if (page) scrolled(page);
  const disabled = screen.queryAllByRole("button", { disabled: true });
  expect(disabled.map(({ props }) => props.accessibilityLabel)).toEqual(resting);
});
