/*
 * Checks how product pages that lie on each other share one store, and how a page opens when its
 * product can't be loaded. Requests for data are mocked: each stays pending until the test calls
 * the function kept for that product in `asked`, so the order of answers is in the test's hands.
 * Focus comes from a context instead of real navigation, and rerendering with other ids opens or
 * closes pages.
 */
import { useIsFocused } from "@react-navigation/native";
import { act, screen, waitFor } from "@testing-library/react-native";
import { createContext, useContext } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { show } from "../../../../test/show";
import { getDataApi } from "../../../api/requests";
import { RootLoader } from "../../../components/loading/RootLoader";
import { getProductDetails } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { usePDPState } from "../../../store/accessors";
import { clearAll } from "../../../store/requests/loaderSlice";
import { setSelectedUserSize } from "./pdpSlice";
import { keepForPage } from "./preview";
import { useProductPage } from "./useProductPage";

/**
 * Stands in for navigation focus: the mocked useIsFocused reads the nearest value, and a component
 * outside any provider counts as in view.
 */
const Focus = createContext(true);
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: jest.fn(),
}));
jest.mock("../../../store/session/session", () => ({ SessionApi: jest.fn() }));
jest.mock("../../../api/requests");

type Answer = (name?: string) => Promise<void>;
/**
 * Holds one function per product id, for the latest request only: when a page asks again, the new
 * function replaces the old one, whose promise is already settled or stays pending.
 */
const asked: Record<string, Answer> = {};
beforeEach(() => {
  jest.mocked(useIsFocused).mockImplementation(() => useContext(Focus));
  jest.mocked(getDataApi).mockImplementation(
    (_route, { productId } = {}) =>
      new Promise((resolve) => {
        // Resolving inside act lets the resulting state updates reach the screen before the test
        // goes on to its expectations.
        asked[String(productId)] = (Name = `Shirt ${productId}`) =>
          act(async () => {
            const hits = { hits: { hits: [{ _source: { ProductID: productId, Name } }] } };
            resolve({ data: { success: true, results: { body: hits } } } as never);
          });
      }),
  );
});

function Shown({ of }: { of: number }) {
  const { pdpData, selectedPdpApp } = usePDPState();
  return <Text>{`${of}: ${pdpData.Name ?? "nothing"} of ${selectedPdpApp}`}</Text>;
}

/**
 * Renders under the store that useProductPage returns, so Shown reads the state as this page sees
 * it. Nothing is rendered while visit is 0.
 */
function Page({ id, shop }: { id: number; shop: number }) {
  const { store, visit } = useProductPage({ productId: id, brandShopId: shop });
  return (
    visit > 0 && (
      <Provider store={store}>
        <Shown of={id} />
      </Provider>
    )
  );
}

/** Product pages that lie on each other; only the last one is in view. */
const Pages = ({ ids }: { ids: number[] }) =>
  ids.map((id, at) => (
    <Focus key={id} value={at === ids.length - 1}>
      <Page id={id} shop={id === 1 ? 2 : 5} />
    </Focus>
  ));

// Page 1 is given shop 2 and the others shop 5, which appear in the expected texts as the brands
// bn and nq.
test("each page keeps its own product, size and brand, whatever lies on it", async () => {
  const { rerender, store } = show(<Pages ids={[1]} />);
  await asked[1]?.();
  const size = { ID: 11, Name: "M" };
  act(() => void store.dispatch(setSelectedUserSize(size)));
  expect(screen.getByText("1: Shirt 1 of bn")).toBeOnTheScreen();

  rerender(<Pages ids={[1, 2]} />);
  expect(screen.getByText("2: nothing of nq")).toBeOnTheScreen();
  // The page on top starts without a size, although the one beneath has chosen M.
  expect(store.getState().PDPReducers.selectedUserSize).toEqual({});
  await asked[2]?.();
  expect(screen.getByText("2: Shirt 2 of nq")).toBeOnTheScreen();
  // The shared state holds product 2 by now, so this text can only come from what page 1 keeps for
  // itself.
  expect(screen.getByText("1: Shirt 1 of bn")).toBeOnTheScreen();

  // The page beneath comes into view and loads again, before the other is quite gone.
  rerender(<Pages ids={[1]} />);
  expect(store.getState().PDPReducers).toMatchObject({
    selectedPdpApp: "bn",
    selectedUserSize: size,
  });
  await asked[1]?.("Shirt 1, reduced");
  expect(screen.getByText("1: Shirt 1, reduced of bn")).toBeOnTheScreen();

  rerender(<Pages ids={[]} />);
  expect(store.getState().PDPReducers.pdpData).toEqual({});
});

test("a link opens the page also when the product can't be looked up, under the loader until then", async () => {
  const { store } = show(<RootLoader />);
  const loader = () => screen.queryByRole("progressbar");
  // Replaces the pending answers from beforeEach with a failure; beforeEach sets them up again for
  // the next test.
  jest.mocked(getDataApi).mockRejectedValue(new Error("offline"));
  const dispatch = jest.fn();
  const getState = () => ({ routeNames: [ROUTE_NAMES.PDP], routes: [] });
  let opening: Promise<void> | undefined;
  act(() => {
    opening = getProductDetails({ dispatch, getState } as never, 7, 2);
    store.dispatch(clearAll()); // the home page asks its guests to sign in
  });
  expect(loader()).toBeOnTheScreen();
  await act(() => opening);
  expect(loader()).toBeNull();
  const params = expect.objectContaining({ productId: 7, brandShopId: 2 });
  expect(dispatch.mock.lastCall[0].payload).toEqual({ name: ROUTE_NAMES.PDP, params });
});

test("a page that was handed its sizes can sell them even when its product can't be loaded", async () => {
  const size = { ID: 31, Name: "L" };
  keepForPage({ ProductID: 3, Name: "Kept" }, { productSize: [size], selectedUserSize: size });
  jest.mocked(getDataApi).mockRejectedValue(new Error("offline"));
  const { store } = show(<Pages ids={[3]} />);
  expect(await screen.findByText("3: Kept of nq")).toBeOnTheScreen();
  // The failed request must have ended first, or the check below would pass before the failure
  // could clear the sizes.
  await waitFor(() => expect(store.getState().PDPReducers.isLoading).toBe(false));
  expect(store.getState().PDPReducers).toMatchObject({
    productSize: [size],
    selectedUserSize: size,
  });
});
