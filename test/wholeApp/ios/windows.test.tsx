/*
 * Walks through the whole app along paths that open and close several windows, and checks that no
 * two of them clashed. Each row of the table gives a customer, a way in, the steps to take and a
 * text that proves the end. Every press first waits for its label, so the rows need no pauses. The
 * window model reports clashes through `console.error`, which `start` gathers in `complaints`.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { UIStrings } from "../../../app/config/uiStrings";
import { handleAEMNavigation } from "../../../app/navigation/linkRouter";
import { ROUTE_NAMES } from "../../../app/navigation/routes";
import { NavigationService, navigationRef } from "../../../app/navigation/service";
import { getState } from "../../../app/store/holder";
import { complaints, start } from "../start";
import { PLACED } from "../visits";

const CUSTOMER = "9876543210";
/** Its size 40 is sold out. */
const SHIRT = { productId: 101001, brandShopId: 2 };

const openShirt = () => NavigationService.navigate(navigationRef, ROUTE_NAMES.PDP, SHIRT);
const openShirts = () => handleAEMNavigation(navigationRef, "/c/men-shirts");
const openOrder = () =>
  NavigationService.navigate(navigationRef, ROUTE_NAMES.THANKS, { data: { results: PLACED } });

/** The last one lies uppermost. */
const found = (name: string | RegExp) =>
  [...screen.queryAllByLabelText(name), ...screen.queryAllByText(name)].at(-1);

/**
 * Looks again after the wait, so the caller gets the uppermost match of that moment.
 */
async function see(name: string | RegExp) {
  await waitFor(() => expect(found(name)).toBeTruthy(), { timeout: 15_000 });
  return found(name) as NonNullable<ReturnType<typeof found>>;
}

async function press(name: string | RegExp) {
  const button = await see(name);
  // The asynchronous `act` lets promises started by the press run on before the next step.
  await act(async () => fireEvent.press(button));
}

/** The app asks for a rating only after five seconds. */
const untilRatingIsAsked = () =>
  waitFor(() => expect(getState().AppRatingReducer.ratingModalVisible).toBe(true), {
    timeout: 15_000,
  });

/** The windows of one walk leave one after the other; the first of the next would wait for them. */
afterEach(() => new Promise((resolve) => setTimeout(resolve, 1000)));

const { ADD_TO_BAG, BUY_NOW, CLEAR, CLEAR_ALL, CONTINUE_SHOPPING, VIEW_SIZE_CHART } = UIStrings;

// biome-ignore format: one line a way
test.each([
  ["the size guide fills the bag", "", openShirt, [ADD_TO_BAG, VIEW_SIZE_CHART, "39", /^ADD SIZE/], UIStrings.ADDED_TO_CART],
  ["a sold-out size leads to another product", "", openShirt, [ADD_TO_BAG, "40, sold out", /Casual Shirt$/], ADD_TO_BAG],
  ["a guest wishes that product", "", openShirt, [ADD_TO_BAG, "40, sold out", "Add to wishlist"], "GET OTP"],
  ["a coupon's terms are read", CUSTOMER, openShirt, [BUY_NOW, "39", BUY_NOW, /coupons$/, "T&C"], /^20% off/],
  ["a coupon leads to a list", CUSTOMER, openShirt, [BUY_NOW, "39", BUY_NOW, /coupons$/, "SHOP NOW"], /items found/],
  ["all filters are cleared", "", openShirts, [/^Filter/, "Discounted items", CLEAR_ALL, CLEAR, "Sort"], "New Arrivals"],
  ["the app is rated after an order", CUSTOMER, openOrder, [CONTINUE_SHOPPING, untilRatingIsAsked, "Close"], UIStrings.RATE_APP],
])("%s", async (_, customer, open, steps, end) => {
  // An empty customer is falsy, so `start` skips the sign-in and the walk goes on as a guest.
  await start({ customer });
  await act(open);
  for (const step of steps) {
    // A function stands for a wait that no press can replace, such as the one for the rating
    // prompt.
    if (typeof step === "function") await step();
    else await press(step);
  }
  await see(end);
  // Other complaints don't fail the walk; the pattern matches the opening words of the window
  // model's rules.
  expect(complaints.filter((complaint) => /^A window/.test(complaint))).toEqual([]);
});
