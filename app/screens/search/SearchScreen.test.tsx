/*
 * Drives the whole search screen as a shopper would, by typing, pressing and speaking, and checks
 * which product lists it opens. Navigation, analytics and the search requests are mocked, and fake
 * timers let the tests stand just before and just after a delay. The voice tests put a fake
 * recogniser on the global object and call its handlers by hand, in the place of a browser.
 */
import { useIsFocused } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { openPLPScreen } from "../../navigation/openers";
import { toast } from "../../platform/toast";
import { SearchScreen } from "./SearchScreen";
import { getSearchResults } from "./state/searchCalls";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: jest.fn(() => true),
}));
jest.mock("../../analytics/pages/loads");
jest.mock("../../components/toolbar/ToolbarCommon", () => ({ ToolbarCommon: () => null }));
jest.mock("../../navigation/linkRouter");
jest.mock("../../navigation/openers");
// The web version of speech is used for real, so the fake `webkitSpeechRecognition` below is what
// it finds.
jest.mock("../../platform/speech", () => jest.requireActual("../../platform/speech.web"));
jest.mock("./state/searchCalls", () => ({
  getSearchResults: jest.fn(),
  // A thunk that gives null, so the request made by the screen's occasions does nothing here.
  getTrendingList: () => async () => null,
}));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  // Clearing mocks forgets their calls but not their return values, so the false that a voice test
  // sets would otherwise stay for the next test.
  jest.mocked(useIsFocused).mockReturnValue(true);
});
afterEach(() => jest.useRealTimers());

/**
 * Wrapped in `act` so that state changes caused by the timers are rendered before the next check.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * The parameters of each product list opened so far, in order.
 */
const opened = () => jest.mocked(openPLPScreen).mock.calls.map(([, params]) => params);

test("suggestions come once the shopper pauses, and a late answer doesn't replace a newer one", async () => {
  const answers: Record<string, () => Promise<void>> = {};
  jest.mocked(getSearchResults).mockImplementation(
    (word) => () =>
      new Promise((resolve) => {
        // Keeps each request open under its word, so that the test decides the order in which the
        // answers arrive.
        answers[word] = () =>
          act(async () => resolve({ success: true, results: [{ terms: `Blue ${word}` }] }));
      }),
  );
  show(<SearchScreen />, { brand: "nq" });
  const type = (text: string) => fireEvent.changeText(screen.getByRole("searchbox"), text);

  for (const text of ["s", "sh", "shi"]) type(text);
  // The pause is 500 ms after the last letter: nothing is asked at 499, and one more millisecond
  // sends "shi" alone, without "s" or "sh".
  pass(499);
  expect(getSearchResults).not.toHaveBeenCalled();
  pass(1);
  type("shirt");
  pass(500);
  expect(Object.keys(answers)).toEqual(["shi", "shirt"]);
  // The newer word is answered first and the older one last, the order in which a careless screen
  // would end up showing "Blue shi".
  await answers.shirt?.();
  await answers.shi?.();
  expect(screen.queryByText("Blue shi")).toBeNull();
  fireEvent.press(screen.getByText("Blue shirt"));
  // The suggestion reads "Blue shirt", but the products are asked for in lower case.
  expect(opened()).toEqual([{ searchProduct: "blue shirt", from: "search" }]);
  // Reports count a suggestion's letters as an address would hold them.
  expect(jest.mocked(adobeLoadCommon).mock.lastCall?.[2]).toMatchObject({
    searchTerm: "blue shirt",
    searchType: "predictive",
    searchResultCount: "blue%20shirt".length,
  });
});

describe("the voice search", () => {
  type Event = { results: { transcript: string }[][] };
  // Each recogniser that was started, oldest first; the handlers are null until the speech code
  // sets them.
  const recognisers: {
    onresult: ((event: Event) => void) | null;
    onerror: ((event: { error: string }) => void) | null;
    onend: (() => void) | null;
    abort: jest.Mock;
  }[] = [];
  beforeEach(() => {
    recognisers.length = 0;
    Object.assign(globalThis, {
      webkitSpeechRecognition: class {
        onresult = null;
        onerror = null;
        onend = null;
        /**
         * Registers itself on start, so a recogniser that was made but never started isn't
         * counted.
         */
        start = () => recognisers.push(this);
        abort = jest.fn();
      },
    });
  });
  afterEach(() => {
    Reflect.deleteProperty(globalThis, "webkitSpeechRecognition");
  });
  const speak = () => fireEvent.press(screen.getByRole("button", { name: "Search by voice" }));
  // Speaks to the latest recogniser, even if it was already aborted, which lets a test send a late
  // result.
  const hear = (transcript: string) =>
    act(() => recognisers.at(-1)?.onresult?.({ results: [[{ transcript }]] }));

  test("searches for what it heard, a second after its sheet has closed", () => {
    show(<SearchScreen />, { brand: "nq" });
    speak();
    hear("Blue Shirt");
    expect(screen.queryByTestId("backdrop")).toBeNull();
    expect(recognisers[0]?.abort).toHaveBeenCalled();
    // The search waits exactly a second: nothing at 999 ms, opened at 1000.
    pass(999);
    expect(opened()).toEqual([]);
    pass(1);
    expect(opened()).toEqual([{ searchProduct: "blue shirt", from: "search" }]);
  });

  test("stops with its sheet, and opens nothing once the screen was left", () => {
    show(<SearchScreen />, { brand: "nq" });
    speak();
    fireEvent.press(screen.getByTestId("backdrop"));
    expect(recognisers[0]?.abort).toHaveBeenCalled();
    // This result comes after the sheet was closed, and must not lead to a search.
    hear("Blue Shirt");

    speak();
    hear("Red Shirt");
    // The search for "Red Shirt" is already waiting when focus goes. Two seconds are more than its
    // delay, so an uncancelled one would show up.
    jest.mocked(useIsFocused).mockReturnValue(false);
    screen.rerender(<SearchScreen />);
    pass(2000);
    expect(opened()).toEqual([]);
  });

  test.each([
    ["no-speech", "Sorry, we didn't hear you. Please try again."],
    ["network", "Voice search isn't available right now."],
    ["not-allowed", undefined],
  ])("stops listening after the error %s, and says %s", (error, text) => {
    show(<SearchScreen />, { brand: "nq" });
    speak();
    // An error is followed by the end event, and the pair must give one message at most.
    act(() => {
      recognisers[0]?.onerror?.({ error });
      recognisers[0]?.onend?.();
    });
    expect(screen.queryByTestId("backdrop")).toBeNull();
    // Compares the full list of calls, so a second toast fails the test; a refused permission
    // expects none.
    expect(jest.mocked(toast).mock.calls).toEqual(text ? [["warning", text]] : []);
  });

  test("isn't offered where nothing understands speech", () => {
    Reflect.deleteProperty(globalThis, "webkitSpeechRecognition");
    show(<SearchScreen />, { brand: "nq" });
    expect(screen.queryByRole("button", { name: "Search by voice" })).toBeNull();
  });
});
