import { act, renderHook } from "@testing-library/react-native";
import { usePositions } from "./usePositions";

/** The shopper has pressed what leads to the reviews. */
function leadToReviews() {
  const { result } = renderHook(usePositions);
  const { scrollViewRef, contentRef, locate } = result.current;
  const page = { scrollTo: jest.fn(), reviews: 1000 };
  const part = {
    // Reads page.reviews at each call, so a later change of it acts like content growing above.
    measureLayout: (_: unknown, tell: (...at: number[]) => void) => tell(0, page.reviews),
  };
  scrollViewRef.current = page as never;
  contentRef.current = {} as never;
  act(() => locate("ratingPosition", { current: part as never }, true));
  result.current.scrollTo("ratingPosition");
  return { page, guide: result.current.guide };
}

test.each([
  ["follows what loads above them on the way", () => {}, [1000, 1200]],
  ["is over once the shopper scrolls by hand", (guide: Guide) => guide.onTouchStart(), [1000]],
  [
    "is over after a while, as a screen reader scrolls unnoticed",
    () => jest.advanceTimersByTime(6000),
    [1000],
  ],
])("the way to the reviews %s", (_, meanwhile, expected) => {
  // Has to come before the lead, whose deadline is taken from Date.now(); 6000 ms then passes the
  // limit of 5000.
  jest.useFakeTimers();
  const { page, guide } = leadToReviews();
  meanwhile(guide);
  page.reviews = 1200;
  guide.onContentSizeChange();
  expect(page.scrollTo.mock.calls.map(([to]) => to.y)).toEqual(expected);
});

type Guide = ReturnType<typeof usePositions>["guide"];
