/*
 * Tests the bag screen, the price summary and the e-mail modal by what the shopper reads. The
 * screen and modal tests start an app with a test back end, whose answers can be set by path, and
 * wait for it to settle before they look at the result. The summary tests need neither, since they
 * draw from a cart passed in directly.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { UIStrings } from "../../config/uiStrings";
import { CartScreen } from "./CartScreen";
import { changeBag } from "./state/bagQueue";
import { getCart } from "./state/cartOperation";
import type { CartRecord, CartResponse } from "./state/cartRecords";
import { setHasWishlist } from "./state/cartSlice";
import { CartEmailUpdateModal } from "./summary/CartEmailUpdateModal";
import { OrderSummaryPriceSection } from "./summary/OrderSummaryPriceSection";

const Stack = createNativeStackNavigator();

/**
 * Adds one product and then draws the screen, so special answers for a path have to be set before
 * this is called.
 */
async function showBag(app: Awaited<ReturnType<typeof startWithBackEnd>>) {
  const operation = { productId: 101003, productAttributeId: 1010032 };
  await changeBag(() => getCart({ ...operation, cartOperation: "add" }));
  // The cast only affects types: it hides the screen's own props from the navigator, which passes
  // them at run time.
  const bag = CartScreen as unknown as ComponentType<object>;
  show(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="CartScreen" component={bag} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store: app.store },
  );
  // Waits for the requests that drawing the screen sets off, inside act so that their state
  // updates are applied.
  await act(() => app.settled());
}

test("after a restart the bag links to the wishlist before that has come", async () => {
  const app = await startWithBackEnd();
  await app.signIn();
  // Plays the part of what a restart keeps: the flag is there, while the list itself fails to
  // load.
  app.store.dispatch(setHasWishlist(true));
  app.answer("/wishlist", noConnection);
  await showBag(app);
  expect(screen.getByText(UIStrings.ADD_ITEM_FROM_WISHLIST)).toBeOnTheScreen();
});

test("a bag that can't be read can be asked for again", async () => {
  const app = await startWithBackEnd();
  app.answer("/cart", noConnection);
  await showBag(app);
  // A failed reading must not pass for an empty bag.
  expect(screen.queryByText("Your bag is empty")).toBeNull();
  // Has to come before the press, or the second reading would fail like the first.
  app.passOn();
  fireEvent.press(screen.getByText("Retry"));
  await act(() => app.settled());
  expect(screen.getByText("MY SHOPPING BAG (1)")).toBeTruthy();
  expect(screen.getByText("CHECKOUT (1)")).toBeTruthy();
});

// The columns are the name, the fields laid over the bag record, the rest of the cart answer, the
// texts that must appear and those that must not.
test.each<[string, Partial<CartRecord>, CartResponse, string[], string[]]>([
  ["nothing saved", { totalproductdiscount: 0 }, {}, ["₹ 899"], ["Product savings:"]],
  [
    "an unreadable sum",
    { finalcartvalue: "" },
    {},
    ["Amount payable:\n(inclusive of all taxes)"],
    ["₹ 0"],
  ],
  [
    "coupons",
    {},
    { discountDetails: { coupons: [{ actual_discount: "100.50" }, { actual_discount: "49.50" }] } },
    ["Coupon savings:", "- ₹ 150"],
    [],
  ],
  [
    "points that came to nothing, and credits",
    {
      discounts: [
        { offer_name: "Loyalty Discount BN", actual_discount: "0" },
        { offer_name: "Credits", actual_discount: 70 },
      ],
    },
    {},
    ["My credits:", "- ₹ 70"],
    ["Loyalty points:"],
  ],
])("the summary of a bag with %s", (_, bag, answer, shown, hidden) => {
  // The fields of the case come last and win, so a case states only what differs from a bag of 999
  // with 899 to pay.
  const record = { id_cart: 1, totalprice: "999", finalcartvalue: "899", ...bag };
  show(<OrderSummaryPriceSection cart={{ ...answer, results: [record] }} />);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

// Each coupon is cut to whole rupees before adding: 100.50 and 49.50 give 100 + 49 = 149. The
// summary without showsShipping shows 150 for the same two.
test("the checkout's own bill counts whole rupees of each coupon", () => {
  const coupons = [{ actual_discount: "100.50" }, { actual_discount: "49.50" }];
  const cart = { results: [{ id_cart: 1 }], discountDetails: { coupons } };
  show(<OrderSummaryPriceSection showsShipping cart={cart} />);
  expect(screen.getByText("- ₹ 149")).toBeTruthy();
});

test("a customer without an e-mail address gives one, which is saved with what is known", async () => {
  const app = await startWithBackEnd();
  await app.signIn();
  app.answer("/user/updateProfile", () => ({ success: true }));
  show(<CartEmailUpdateModal visibility onChangeVisibility={jest.fn()} />, { store: app.store });
  // A function and not a value, so each call sees the requests sent by then.
  const saved = () => app.sent.filter(({ path }) => path === "/user/updateProfile");
  // Submitted while still empty: the alert appears and nothing is sent.
  fireEvent.press(screen.getByText("SUBMIT"));
  expect(screen.getByRole("alert")).toHaveTextContent(/valid email address/);
  expect(saved()).toEqual([]);
  fireEvent.changeText(screen.getByLabelText("EMAIL ADDRESS"), "asha@mail.example");
  fireEvent.press(screen.getByText("SUBMIT"));
  await act(() => app.settled());
  // Name and gender weren't typed here; they come from the profile of the signed-in customer.
  expect(saved()[0]?.body).toMatchObject({
    firstName: "Asha",
    gender: 2,
    email: "asha@mail.example",
  });
  expect(screen.getByText("EMAIL ADDRESS ADDED SUCCESSFULLY")).toBeTruthy();
});
