/*
 * Checks which picture the loaders draw, at which size, and when they show at all. `Animation` and
 * `Picture` are replaced by mocks that draw nothing but record their props, which `drawn` reads
 * back. `Loader` is tested through its props, `RootLoader` through actions sent to the store.
 */
import { act, screen } from "@testing-library/react-native";
import { show } from "../../test/show";
import { loaderAnimations } from "../assets/animations/loaders";
import { ROUTE_NAMES } from "../navigation/routes";
import { setSelectedPdpShopId } from "../screens/productPage/pdpSlice";
import { setCurrentRouteName } from "../store/coreSlice";
import { hideLoader, type LoaderType, showLoader } from "../store/loaderSlice";
import { Animation } from "./Animation";
import { Loader } from "./Loader";
import { Picture } from "./Picture";
import { RootLoader } from "./RootLoader";

jest.mock("./Animation", () => ({ Animation: jest.fn(() => null) }));
jest.mock("./Picture", () => ({ Picture: jest.fn(() => null) }));

const { common, bn, brand } = loaderAnimations;
/**
 * Only the end of the path is compared, so the folder in front of it doesn't matter.
 */
const DV = expect.stringMatching(/Loader\/loader-DV\.gif$/);
const NQ = expect.stringMatching(/NQ_Cricket\/ball\.gif$/);
const small = { width: 50, height: 50 };
const large = { width: 100, height: 100 };

/** The picture drawn last, and its size. */
function drawn() {
  // Calls of `Picture` are put behind those of `Animation`, so one of them wins whenever there is
  // any, whatever the order in time. Without calls both values are undefined.
  const calls = [...jest.mocked(Animation).mock.calls, ...jest.mocked(Picture).mock.calls];
  const { source, style }: { source?: unknown; style?: unknown } = calls.at(-1)?.[0] ?? {};
  return [source, style];
}
const progress = () => screen.queryByRole("progressbar", { name: "Loading" });

// Forgets the recorded calls but keeps the mocks' implementations, so `drawn` can't pick up a
// picture from an earlier test.
beforeEach(() => jest.clearAllMocks());

test.each([
  { selected: "bn", picture: bn, size: small },
  { selected: "dv", picture: DV, size: large },
  { selected: "gr", picture: brand, size: small },
  { selected: "dv", of: 5, picture: NQ, size: large },
  { selected: "dv", isCommon: true, picture: common, size: small },
])("with $selected selected it shows the picture of its brand", (row) => {
  // `brandShopId` outweighs the selected brand, as with 5 under "dv", and so does `common`.
  show(<Loader loading common={row.isCommon} brandShopId={row.of} />, { brand: row.selected });
  expect(drawn()).toEqual([row.picture, row.size]);
});

test.each<LoaderType>(["", "nonmodal", "checkout", "activityIndicator", "webViewLoader"])(
  "of type %p it shows only while loading",
  (type) => {
    show(<Loader loading type={type} />);
    expect(progress()).toBeOnTheScreen();
    screen.rerender(<Loader loading={false} type={type} />);
    expect(progress()).toBeNull();
  },
);

describe("the app's own loader", () => {
  test("stays until the last call that holds it up has ended", () => {
    const { store } = show(<RootLoader />);
    // Two calls are shown and one is hidden, so the loader must count them: a mere flag would go
    // out too early.
    act(() => [store.dispatch(showLoader()), store.dispatch(showLoader())]);
    act(() => void store.dispatch(hideLoader()));
    expect(progress()).toBeOnTheScreen();
    act(() => void store.dispatch(hideLoader()));
    expect(progress()).toBeNull();
  });

  test.each([
    ["in the bag", ROUTE_NAMES.CART_SCREEN, [common, small]],
    ["on a product page", ROUTE_NAMES.PDP, [DV, large]],
    ["in a list", ROUTE_NAMES.PLP, [bn, small]],
  ])("%s it has the picture that fits there", (_, route, picture) => {
    const { store } = show(<RootLoader />, { brand: "bn" });
    // Every row has "bn" selected and 3 as the product's shop. Only the route differs: the product
    // page follows the shop, the list the selected brand, and the bag neither.
    act(() => {
      store.dispatch(setSelectedPdpShopId(3));
      store.dispatch(setCurrentRouteName(route));
      store.dispatch(showLoader());
    });
    expect(drawn()).toEqual(picture);
  });
});
