/*
 * Runs the size shop against a back end whose answers the test sets, with the brand and its menu
 * loaded before the component shows. The first test takes one screen through a late answer, a
 * failure and a retry, so its steps build on each other and can't be reordered. Results are read
 * from what the button hands to the mocked openPLPScreen.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { show } from "../../../../test/show";
import { openPLPScreen } from "../../../navigation/openers";
import { changeAppBrand } from "../../../store/brand/brandThunks";
import { updateMenu } from "../../../store/session/shopContent";
import { showToast } from "../../../utils/device/toast";
import { CLShopProduct } from "./CLShopProduct";

jest.mock("../../../navigation/openers");
jest.mock("../../../utils/device/toast");
jest.mock("../../../utils/logging/log");

const ROUTE = "/products/lookbook/collection";
const texts = { title: "Shop by size", ctaLabel: "Show me" };

async function start(props: Parameters<typeof CLShopProduct>[0]) {
  const app = await startWithBackEnd();
  app.store.dispatch(changeAppBrand("dv"));
  await app.store.dispatch(updateMenu("dv"));
  await app.settled();
  show(<CLShopProduct {...props} />, app);
  // Opens the dropdown at that position, 0 for the category and 1 for the size, and presses the
  // option. Waiting for setImmediate inside act lets promise callbacks and their state updates
  // land before the test goes on.
  const pick = async (picker: number, name: string) => {
    fireEvent.press(screen.getAllByRole("combobox")[picker] ?? screen.root);
    fireEvent.press(screen.getByRole("radio", { name }));
    await act(() => new Promise(setImmediate));
  };
  return { ...app, pick };
}

/**
 * Clearing the mock first makes a press that opens nothing give undefined, not the values of an
 * earlier press.
 */
const openedWith = () => {
  jest.mocked(openPLPScreen).mockClear();
  fireEvent.press(screen.getByText("Show me"));
  return jest.mocked(openPLPScreen).mock.lastCall?.[1]?.prefillItems?.map(({ value }) => value);
};

test("the button never opens a category with another one's size", async () => {
  const app = await start({ kind: "sizes", data: texts });
  let arrive = () => {};
  const sizes = (key: string) => ({
    success: true,
    results: { aggregations: { Sizes: { Sizes: { buckets: [{ key }, { key: "XL" }] } } } },
  });
  app.answer(
    ROUTE,
    () =>
      new Promise((done) => {
        arrive = () => done(sizes("32"));
      }),
  );
  await app.pick(0, "Trousers");
  expect(openedWith()).toBeUndefined();

  app.answer(ROUTE, () => sizes("M"));
  await app.pick(0, "Shirts");
  // The sizes for trousers arrive after those for shirts, so a stale "32" would show up below in
  // place of "M".
  arrive();
  await act(app.settled);
  expect(openedWith()).toEqual(["M", "Shirts"]);
  await app.pick(1, "XL");
  expect(openedWith()).toEqual(["XL", "Shirts"]);

  app.answer(ROUTE, noConnection);
  await app.pick(0, "Trousers");
  await act(app.settled);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(openedWith()).toBeUndefined();

  // The same category as in the failed pick, so sizes can come only if a repeated pick sends a new
  // request.
  app.passOn();
  await app.pick(0, "Trousers");
  await act(app.settled);
  expect(openedWith()).toEqual([expect.stringMatching(/^\d+$/), "Trousers"]);
});

test.each([
  { kind: "title", data: texts },
  { kind: "sizes", data: { title: "No button" } },
] as const)("no pickers for %j", async (props) => {
  await start(props);
  expect(screen.queryByRole("combobox")).toBeNull();
});
