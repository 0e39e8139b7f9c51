/*
 * Drives the endless strip with hand-made scroll events and fake timers, then reads where it was
 * told to scroll. Items are 100 wide without a gap, so an offset divided by 100 is a place in the
 * row: with three items, places 0 to 2 are the first copy, 3 to 5 the middle one and 6 to 8 the
 * last. The final test renders the product's media within a page context instead.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { ScrollView, Text } from "react-native";
import { show as showInApp } from "../../../../test/show";
import { PageContext, type ProductPage } from "../page";
import { MediaStrip } from "./MediaStrip";
import { PDPMedia } from "./PDPMedia";

const STEP = 100;

const strip = (items: string) => (
  <MediaStrip
    data={[...items]}
    itemStyle={{ width: STEP, height: STEP, marginEnd: 0 }}
    renderItem={(item) => <Text>{item}</Text>}
  />
);

function show(items = "abc") {
  jest.useFakeTimers();
  render(strip(items));
  const list = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(list.instance, "scrollTo");
  scrollTo.mockClear(); // all lists share their methods
  return { list, scrollTo };
}

const at = (item: number) => ({ nativeEvent: { contentOffset: { x: item * STEP } } });
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

// Place 5.6 rounds to 6, the first item in the last copy, so the strip should go to the same item
// in the middle copy, place 3. The drag begins before the time has passed and has to hold that
// jump back.
test("it moves back to the middle copy, but not under the finger that caught it", () => {
  const { list, scrollTo } = show();
  fireEvent.scroll(list, at(5.6));
  fireEvent(list, "scrollBeginDrag", at(5.6));
  wait(200);
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(list, "scrollEndDrag", at(5.6));
  wait(200);
  expect(scrollTo.mock.calls).toEqual([[{ x: 3 * STEP, animated: false }]]);
});

// Place 3.4 rounds to 3, which already lies in the middle copy, so the jump comes only from the
// flag for a lost drag.
test("a drag whose end is never told leaves no item halfway", () => {
  const { list, scrollTo } = show();
  fireEvent(list, "scrollBeginDrag", at(3));
  fireEvent.scroll(list, at(3.4));
  wait(5000);
  expect(scrollTo.mock.calls).toEqual([[{ x: 3 * STEP, animated: false }]]);
});

// The last column is the new number of items plus the index kept: 3 + 2 = 5 for one still there, 3
// + 0 = 3 for index 4 of three items, 7 + 1 = 8 when more come.
test.each([
  ["the first stays", 0, "abc", 3],
  ["one that is still there stays", 2, "abc", 5],
  ["one that is gone gives way to the first", 4, "abc", 3],
  ["more come", 1, "abcdefg", 8],
])("with other items %s", (_, index, items, place) => {
  const { list, scrollTo } = show("abcde");
  // Places 5 to 9 are the middle copy of five items, so coming to rest there causes no jump, and
  // the one call expected below belongs to the size change.
  fireEvent.scroll(list, at(5 + index));
  wait(200);
  screen.rerender(strip(items));
  fireEvent(list, "contentSizeChange");
  expect(scrollTo.mock.calls).toEqual([[{ x: place * STEP, animated: false }]]);
});

test("a film plays once, not in each copy that closes the loop", () => {
  const film = { Path: "https://cdn.test/film.mp4", SFO: 1 };
  const Media = { Images: [{ ID: 1, Extension: "jpg", SFO: 1 }], Videos: [film] };
  const page = { pdpData: { ProductID: 1, Media }, positions: {} } as Partial<ProductPage>;
  showInApp(
    <PageContext value={page as ProductPage}>
      <PDPMedia />
    </PageContext>,
  );
  // The copies are hidden from accessibility, so this query finds a single button. The count below
  // includes hidden elements in order to look into the copies too.
  fireEvent.press(screen.getByRole("button", { name: "Play" }));
  expect(screen.getAllByLabelText("Pause", { includeHiddenElements: true })).toHaveLength(1);
});
