/*
 * Checks the home bar against a store: the counts in the button names, the sign-in that guards the
 * wishlist, the change of brand by the logo and the delayed load of the counts. The openers and
 * both requests are mocked, so a press is judged by the calls and the state it leaves. Fake timers
 * run in every test, because the load waits for a timer.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { openHomeScreen, openWishlist } from "../../navigation/openers";
import { setCartCount } from "../../screens/home/state/homeSlice";
import { setWishListData } from "../../screens/wishlist/state/productWishlistSlice";
import { getWishlistHomeApi } from "../../screens/wishlist/state/wishlistCalls";
import { getCartCountAPI } from "../../store/session/cart";
import { setUserLogin } from "../../store/signIn/coreUserSlice";
import { HomeTitle } from "./HomeTitle";

jest.mock("../../navigation/openers");
jest.mock("../../store/session/cart");
// The mock keeps a thunk's two steps: the call with the customer's id is recorded, and the
// function it gives back can be dispatched and resolves to null.
jest.mock("../../screens/wishlist/state/wishlistCalls", () => ({
  getWishlistHomeApi: jest.fn(() => async () => null),
}));

const customer = { data: { isLoggedIn: true, customerId: 12 } };
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// No count is spoken at 0, and 99 is the last exact number before the cap.
test.each([
  [0, "Wishlist"],
  [99, "Wishlist, 99"],
  [100, "Wishlist, 99+"],
])("with %s wished products the button says %p", (count, name) => {
  const { store } = show(<HomeTitle />);
  act(() => {
    store.dispatch(setUserLogin(customer));
    store.dispatch(setWishListData({ wishListData: [], totalwishlistitems: count }));
  });
  expect(screen.getByRole("button", { name })).toBeOnTheScreen();
});

test("a guest sees the bag's count, and must sign in for the wishlist", () => {
  const { store } = show(<HomeTitle />);
  act(() => {
    store.dispatch(setCartCount({ cartMetaInfo: { productCount: 250 } }));
  });
  expect(screen.getByRole("button", { name: "Bag, 250" })).toBeOnTheScreen();

  press("Wishlist");
  expect(openWishlist).not.toHaveBeenCalled();
  const { loginModalVisible, doAction } = store.getState().LoginReducer;
  expect(loginModalVisible).toBe(true);
  // The interrupted action waits in the store; running it by hand takes the place of signing in.
  doAction?.();
  expect(openWishlist).toHaveBeenCalledWith(expect.anything(), true);
});

test("the logo turns the app to its brand and leads home", async () => {
  const { store } = show(<HomeTitle shopId={5} />, { brand: "bn" });
  // The async `act` also lets promises started by the press settle before the state is read.
  await act(async () => press("Norquay home"));
  expect(store.getState().BrandReducer.selectedApp).toBe("nq");
  expect(store.getState().HomeReducers.refreshHome).toBe(true);
  expect(openHomeScreen).toHaveBeenCalledTimes(1);
});

test("the counts are loaded a while after the screen opened, unless it was left by then", () => {
  const { store } = show(<HomeTitle />);
  act(() => void store.dispatch(setUserLogin(customer)));
  // The boundary is 3000 ms: one less loads nothing, and the next millisecond loads both counts.
  act(() => jest.advanceTimersByTime(2999));
  expect(getCartCountAPI).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(getCartCountAPI).toHaveBeenCalledTimes(1);
  expect(getWishlistHomeApi).toHaveBeenCalledWith(12);

  screen.unmount();
  // This second screen closes before its timer is due. After 9000 ms, three times the wait, there
  // is still just the first screen's call.
  show(<HomeTitle />).unmount();
  jest.advanceTimersByTime(9000);
  expect(getCartCountAPI).toHaveBeenCalledTimes(1);
});
