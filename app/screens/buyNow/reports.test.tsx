import { act, fireEvent, screen } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { fillBag } from "../../../test/purchase";
import { show } from "../../../test/show";
import { UIStrings } from "../../config/uiStrings";
import { chooseSdks } from "../../platform/sdks/sdks";
import { standIns } from "../../platform/sdks/standIns";
import { setAddressConfirmedInfo } from "../location/state/addressSlice";
import { readCart } from "../payment/state/purchase";
import { BuyNow } from "./BuyNow";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  // The sheet is drawn without a navigator, so focus is fixed to true and the other hooks do
  // nothing.
  useIsFocused: () => true,
  useFocusEffect: () => {},
  useNavigation: () => ({}),
}));

// These three stay real so that pending promises and requests can still finish while the timers
// are faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

test("the sheet counts as a page with its product, and its ways to pay as another once they show", async () => {
  const { store, signIn, settled } = await startWithBackEnd();
  await signIn();
  await fillBag({ buyNow: 1 });
  await readCart(1);
  store.dispatch(setAddressConfirmedInfo("confirmed"));
  const pages: unknown[] = [];
  // Keeps only the second value of each `trackState` call; other SDK calls are ignored.
  chooseSdks(
    standIns(({ operation, values }) => operation === "trackState" && pages.push(values[1])),
  );

  const addressInfo = { defaultAddressId: 501, showMap: false, editFlow: false };
  show(<BuyNow pdpData={{}} addressInfo={addressInfo} setModalVisibility={() => {}} />, { store });
  await act(settled);
  expect(pages).toMatchObject([
    { pageName: "quick checkout page", "&&products": expect.stringContaining("101003") },
  ]);

  fireEvent.press(screen.getByText(UIStrings.CHOSE_PAYMENT));
  await act(settled);
  // Exactly one further page may follow, so a repeated report of the sheet would fail here.
  expect(pages.slice(1)).toMatchObject([
    { pageName: "checkout payment method", pageType: "buynow page" },
  ]);
});
