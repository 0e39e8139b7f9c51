/*
 * Drives `useStoreSearch` through a bare component, with the map service and the store request
 * mocked and the clock faked. `held` keeps answers back, so a test can give them in any order and
 * see that late ones are dropped. `shown.finder` carries the hook's last result out of the render.
 */
import { act } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { getSelectedPlace, placeAt, suggestPlaces } from "../../../api/maps";
import { storeApi } from "../../../store/requests/sharedRequests";
import { PROBLEMS } from "./places";
import { useStoreSearch } from "./useStoreSearch";

jest.mock("../../../api/maps");
jest.mock("../../../store/requests/sharedRequests");

/** Makes each call wait, and gives the ways to answer them. */
function held<Answer>(call: (...args: never[]) => Promise<Answer>) {
  // One resolver for each call, in the order of the calls, so index 1 answers the second call.
  const answers: ((answer: Answer | Promise<Answer>) => void)[] = [];
  jest
    .mocked(call)
    .mockReset()
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  return (at: number, answer: Answer | Promise<Answer>) => act(async () => answers[at]?.(answer));
}

/**
 * Filled at each render, so `finder` must be read anew after each `act`.
 */
const shown = {} as { finder: ReturnType<typeof useStoreSearch> };
const Probe = () => {
  Object.assign(shown, { finder: useStoreSearch({}, PROBLEMS.noStore) });
  return null;
};
const type = (text: string) => act(async () => shown.finder.type(text, false));
/**
 * As long as the pause in `usePlaceSearch`; the async form also lets pending promises run.
 */
const pause = () => act(() => jest.advanceTimersByTimeAsync(1000));
/**
 * `void` keeps `act` from waiting for the search, which can't end before the test answers it.
 */
const _locationStoreApi = (place: object) =>
  act(async () => void shown.finder._locationStoreApi(place));

beforeEach(() => {
  jest.useFakeTimers();
  show(<Probe />);
});
afterEach(() => jest.useRealTimers());

test("a pause asks once, and a late answer doesn't replace newer suggestions", async () => {
  const answer = held(suggestPlaces);
  await type("Ban");
  await type("Band");
  await pause();
  await type("Saket");
  await pause();
  // `Ban` was replaced within the pause, so it is not asked for.
  expect(jest.mocked(suggestPlaces).mock.calls).toEqual([["Band"], ["Saket"]]);
  await answer(1, [{ address1: "", city: "Saket", placeId: "s", item: { description: "" } }]);
  await answer(0, []);
  expect(shown.finder.search).toMatchObject({ rows: [{ placeId: "s" }], problem: "" });
});

test("the stores and the ids are those of the place that was searched last", async () => {
  const answer = held(storeApi);
  jest.mocked(getSelectedPlace).mockResolvedValue({ latitude: 28.5, longitude: 77.2 });
  jest.mocked(placeAt).mockResolvedValue({ pincode: "110017" } as never);
  await _locationStoreApi({ isSaved: true, id_address: 501, address1: "Home", postcode: "560038" });
  await _locationStoreApi({ placeId: "s", city: "Saket" });
  // The newer search is answered first; the older answer comes late and must change nothing.
  await answer(1, { success: true, results: [{ storeId: 6 }] });
  await answer(0, { success: true, results: [{ storeId: 1 }] });
  expect(shown.finder).toMatchObject({
    stores: [{ storeId: 6 }],
    place: { placeId: "s", postcode: "110017" },
  });
  // `toMatchObject` passes over extra members, so a left-over 501 needs its own check.
  expect(shown.finder.place?.id_address).toBeUndefined();
});

test.each([
  [{ success: true, results: [] }, PROBLEMS.noStore],
  [null, PROBLEMS.noAnswer],
])("the answer %j says why there are no stores, and leaves the text", async (reply, problem) => {
  const answer = held(storeApi);
  await _locationStoreApi({ address: "Jaipur" });
  await answer(0, reply);
  expect(shown.finder.search).toMatchObject({ text: "Jaipur", problem });
});

test("a search that failed can be repeated without typing", async () => {
  const answer = held(storeApi);
  await _locationStoreApi({ address: "Saket" });
  await answer(0, null);
  await act(async () => void shown.finder.repeat());
  // Index 1, as `repeat` makes a second request.
  await answer(1, { success: true, results: [{ storeId: 6 }] });
  expect(shown.finder).toMatchObject({ stores: [{ storeId: 6 }], search: { problem: "" } });
});
