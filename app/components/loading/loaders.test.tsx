/*
 * Checks which picture Loader and RootLoader choose, at what size, and that the sign is there only
 * while something loads. The mark and the picture are replaced by mocks that draw nothing, and
 * drawn() reads the choice from their last props.
 */
import { act, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { show } from "../../../test/show";
import { ROUTE_NAMES } from "../../navigation/routes";
import { setSelectedPdpShopId } from "../../screens/productPage/state/pdpSlice";
import { hideLoader, type LoaderType, showLoader } from "../../store/requests/loaderSlice";
import { setCurrentRouteName } from "../../store/session/coreSlice";
import { Picture } from "../media/Picture";
import { Loader } from "./Loader";
import { LoaderMark } from "./LoaderMark";
import { RootLoader } from "./RootLoader";

jest.mock("./LoaderMark", () => ({ LoaderMark: jest.fn(() => null) }));
jest.mock("../media/Picture", () => ({ Picture: jest.fn(() => null) }));

/**
 * Only the end of the address is compared, so the test doesn't depend on the CDN's base.
 */
const DV = expect.stringMatching(/Loader\/loader-DV\.gif$/);
const NQ = expect.stringMatching(/NQ_Cricket\/ball\.gif$/);

/** The picture or else the mark drawn last, and its size. */
function drawn() {
  // The picture goes first: once it was called, it is what shows, and the mark is merely its
  // placeholder.
  const picture = jest.mocked(Picture).mock.lastCall?.[0];
  const mark = jest.mocked(LoaderMark).mock.lastCall?.[0];
  return picture
    ? [picture.source, StyleSheet.flatten(picture.style)?.width]
    : [mark?.kind, mark?.size];
}
/**
 * Found by role and label, which the spinner, the layer and the modal have in common.
 */
const progress = () => screen.queryByRole("progressbar", { name: "Loading" });

// Without this, a picture from an earlier test would hide the mark of the present one from
// drawn().
beforeEach(() => jest.clearAllMocks());

// The fourth row shows that picture and size have separate sources: shop 5 gives the picture, the
// selected "dv" the size of 100. The last shows that common overrules both.
test.each([
  { selected: "bn", picture: "bn", size: 50 },
  { selected: "dv", picture: DV, size: 100 },
  { selected: "gr", picture: "brand", size: 50 },
  { selected: "dv", of: 5, picture: NQ, size: 100 },
  { selected: "dv", isCommon: true, picture: "common", size: 50 },
])("with $selected selected it shows the picture of its brand", (row) => {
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
    // Two calls are under way, so the first hideLoader leaves one and the sign must stay.
    act(() => [store.dispatch(showLoader()), store.dispatch(showLoader())]);
    act(() => void store.dispatch(hideLoader()));
    expect(progress()).toBeOnTheScreen();
    act(() => void store.dispatch(hideLoader()));
    expect(progress()).toBeNull();
  });

  // The product's shop is 3 in all rows while "bn" is selected. Only the product page goes by that
  // shop; the list keeps to the selected brand and the bag to the common mark.
  test.each([
    ["in the bag", ROUTE_NAMES.CART_SCREEN, ["common", 50]],
    ["on a product page", ROUTE_NAMES.PDP, [DV, 100]],
    ["in a list", ROUTE_NAMES.PLP, ["bn", 50]],
  ])("%s it has the picture that fits there", (_, route, picture) => {
    const { store } = show(<RootLoader />, { brand: "bn" });
    // Shop and route are set before the loader is shown, so what is drawn last reflects all three.
    act(() => {
      store.dispatch(setSelectedPdpShopId(3));
      store.dispatch(setCurrentRouteName(route));
      store.dispatch(showLoader());
    });
    expect(drawn()).toEqual(picture);
  });
});
