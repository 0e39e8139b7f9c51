/*
 * Tests the search functions against a real store: the history that each brand keeps, when it
 * expires, where a search or an occasion leads, and how trending words are loaded. Navigation and
 * the network call are mocked, so the checks look at what the openers were given and at the state
 * afterwards. Time is faked except in the last test, and each test starts with a new store on the
 * brand "nq".
 */
import { postPLPEngineDataApi } from "../../../api/engine";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { openPLPScreen } from "../../../navigation/openers";
import { setSelectedApp } from "../../../store/brand/brandSlice";
import { changeAppBrand } from "../../../store/brand/brandThunks";
import { injectStore } from "../../../store/holder";
import { createStore } from "../../../store/store";
import { openOccasion, searchAgain, searchFor } from "./search";
import { getTrendingList } from "./searchCalls";
import { deleteHistory, forgetExpired, recentSearches } from "./searchHistory";

jest.mock("../../../navigation/linkRouter");
jest.mock("../../../navigation/openers");
jest.mock("../../../store/session/session", () => ({ SessionApi: jest.fn() }));
jest.mock("../../../api/engine", () => ({
  ...jest.requireActual("../../../api/engine"),
  postPLPEngineDataApi: jest.fn(),
}));

const HOUR = 3_600_000;

let store: ReturnType<typeof createStore>;
const select = (data: string) => store.dispatch(setSelectedApp({ data }));
const names = () => recentSearches(store.getState()).map(({ name }) => name);

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  store = createStore();
  // `searchFor`, `openOccasion` and `searchAgain` are called directly rather than dispatched, so
  // they need the holder to reach this test's store.
  injectStore(store);
  select("nq");
});
afterEach(() => jest.useRealTimers());

test("each brand keeps its own searches, each once and the newest last", () => {
  // The repeated "Shirt" moves to the end instead of being listed twice.
  for (const word of ["Shirt", "Polo", "Shirt"]) searchFor(word);
  expect(names()).toEqual(["Polo", "Shirt"]);
  select("gr"); // its place is beyond the table's end
  searchFor("Trunks");
  expect(names()).toEqual(["Trunks"]);
  select("znr"); // has no place
  searchFor("Hoodie");
  expect(names()).toEqual([]);
  select("nq");
  store.dispatch(deleteHistory("Polo"));
  expect(names()).toEqual(["Shirt"]);
  // Writing beyond the table's end must not leave null or undefined among the slots.
  expect(store.getState().CoreReducers.searchHistory.every((slot) => slot)).toBe(true);
});

test("a brand's searches go a day after their last change, and only that brand's", () => {
  searchFor("Shirt");
  select("tlm");
  searchFor("Dress");
  // A new search renews the whole brand: "Skirt" at hour 23 keeps "Dress" from hour 0 alive until
  // hour 47.
  jest.advanceTimersByTime(23 * HOUR);
  searchFor("Skirt");
  select("nq");
  // It is now hour 25, so the "Shirt" of hour 0 is over, though nothing has removed it yet.
  jest.advanceTimersByTime(2 * HOUR);

  searchFor("Polo"); // doesn't bring back what is over
  expect(names()).toEqual(["Polo"]);
  // Hour 46: "Polo" is 21 hours old and the other brand's last change 23, so both lists stay.
  jest.advanceTimersByTime(21 * HOUR);
  store.dispatch(forgetExpired());
  expect(names()).toEqual(["Polo"]);
  select("tlm");
  expect(names()).toEqual(["Dress", "Skirt"]);
  // Hour 47 is exactly 24 hours after "Skirt", and that is enough to expire.
  jest.advanceTimersByTime(HOUR);
  store.dispatch(forgetExpired());
  expect(names()).toEqual([]);
});

test.each([
  ["blue%20shirt", "blue shirt"],
  ["50% off", "50% off"],
])("the products for %p are asked with %p", (word, searchProduct) => {
  // The first word is decoded. The second has a percent sign that starts no valid escape, so it
  // must pass unchanged instead of throwing.
  searchFor(word);
  expect(openPLPScreen).toHaveBeenCalledWith(expect.anything(), { searchProduct, from: "search" });
});

test("an occasion leads to its own page, also from the recent searches", () => {
  const wedding = { name: "Wedding", collectionURL: "/c/search?search_query=suit" };
  openOccasion(wedding);
  // The history entry has to keep the occasion's link, or this would become a plain product
  // search.
  searchAgain(recentSearches(store.getState())[0] ?? { name: "" });
  expect(jest.mocked(handleAEMNavigation).mock.calls.map(([, link]) => link)).toEqual([
    wedding.collectionURL,
    wedding.collectionURL,
  ]);
  // A link of only spaces counts as none, and the name is searched instead.
  openOccasion({ name: "Party", collectionURL: " " });
  expect(openPLPScreen).toHaveBeenCalledWith(expect.anything(), { searchProduct: "Party" });
  expect(names()).toEqual(["Wedding", "Party"]);
});

test("trending words are asked for once an hour, and shown in their own brand only", async () => {
  // The `setImmediate` awaited below would never fire under fake timers.
  jest.useRealTimers();
  let answer = () => {};
  const searchWordsData = { trending: [{ name: "polos" }] };
  jest.mocked(postPLPEngineDataApi).mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ data: { success: true, searchWordsData } } as never);
      }),
  );
  const shown = () => store.getState().TrendingDataReducer.trendingList.trending;

  const loading = store.dispatch(getTrendingList({ brand: "nq" }));
  // Lets the request start, so that `answer` is the one that resolves it.
  await new Promise(setImmediate);
  store.dispatch(changeAppBrand("tlm"));
  answer();
  await loading;
  // The words for "nq" arrived while "tlm" was selected, so they aren't shown.
  expect(shown()).toEqual([]);

  store.dispatch(changeAppBrand("nq"));
  // The late answer was still kept for its brand: this second call finds it, and the request count
  // stays at one.
  await store.dispatch(getTrendingList({ brand: "nq" }));
  expect(shown()).toEqual(searchWordsData.trending);
  expect(postPLPEngineDataApi).toHaveBeenCalledTimes(1);
  store.dispatch(changeAppBrand("tlm"));
  expect(shown()).toEqual([]);
});
