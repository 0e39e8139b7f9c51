/*
 * Tests the payment hook of the checkout and the polling page against a back end that the tests
 * start themselves. atCheckout signs in, fills the bag and renders usePayment; the tests then
 * drive the hook or the stored attempt and look at the requests in app.sent, the choice in the
 * form, or the navigation calls. The clock is faked, so time passes only where a test moves it.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { cartById } from "../../../backend/state";
import { startWithBackEnd } from "../../../test/backEnd";
import { fillBag } from "../../../test/purchase";
import { show } from "../../../test/show";
import { openCartScreen } from "../../navigation/openers";
import type { Navigation } from "../../navigation/service";
import { setAddressConfirmedInfo } from "../location/state/addressSlice";
import { PaymentPollingPage } from "./PaymentPollingPage";
import { attemptMoved } from "./state/attemptSlice";
import { NO_CARD, onChangeCredit, onChangeExpiry } from "./state/cardForm";
import { readCart, usePurchase } from "./state/purchase";
import * as sdkSession from "./state/sdkSession";
import { storeAttempt } from "./state/storedAttempt";
import { usePayment } from "./usePayment";

// There is no navigator around what is rendered, so the screen always counts as focused and focus
// effects do nothing.
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
  useFocusEffect: () => {},
}));
jest.mock("../../navigation/openers", () => ({ openCartScreen: jest.fn() }));
// Just the card lookup is replaced, so a test can decide when its answer arrives; the rest of the
// session is real.
jest.mock("./state/sdkSession", () => ({
  ...jest.requireActual("./state/sdkSession"),
  getCardInfo: jest.fn(),
}));

// These three stay real, so that awaited work goes on while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

async function atCheckout() {
  const app = await startWithBackEnd();
  await app.signIn();
  await fillBag();
  app.store.dispatch(setAddressConfirmedInfo("confirmed"));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>{children}</Provider>
  );
  const { result } = renderHook(
    () =>
      usePayment({
        purchase: usePurchase(0),
        addressId: 501,
        showAddress() {},
        analyticsPress() {},
      }),
    { wrapper },
  );
  await act(app.settled);
  return { app, result };
}

test("a bag that another device has emptied comes into view, but not during a payment", async () => {
  const { app } = await atCheckout();
  const cart = cartById(app.store.getState().CoreUserReducer.cartId);
  // The back end's cart is emptied behind the app's back, so the app learns of it from readCart
  // alone.
  if (cart) cart.lines = [];
  act(() => void app.store.dispatch(attemptMoved({ type: "start" })));
  await act(() => readCart(0));
  expect(openCartScreen).not.toHaveBeenCalled();
  // The end of the payment opens the bag without a second read: the emptied cart was already
  // known.
  act(() => void app.store.dispatch(attemptMoved({ type: "refused" })));
  expect(openCartScreen).toHaveBeenCalledTimes(1);
});

test("an answer for an earlier card number is dropped, and leaving the field never pays", async () => {
  const { app, result } = await atCheckout();

  // Each lookup leaves its answer here, and `answer` releases the oldest first.
  const answers: (() => void)[] = [];
  const payload = { brand: "VISA", type: "CREDIT", country: "INDIA" };
  jest
    .mocked(sdkSession.getCardInfo)
    .mockImplementation(
      () =>
        new Promise((resolve) => answers.push(() => resolve({ event: "process_result", payload }))),
    );
  const type = (number: string) =>
    act(() =>
      result.current.setChoice({
        kind: "card",
        card: { ...onChangeCredit(NO_CARD, number), expiry: "12/39", cvv: "123" },
      }),
    );
  // Settles first, so that the lookup has been made before its answer is released, and afterwards
  // so that the hook has dealt with it.
  const answer = () =>
    act(async () => {
      await app.settled();
      answers.shift()?.();
      return app.settled();
    });
  const transactions = () => app.sent.filter(({ path }) => path.endsWith("/txns"));

  // The number changes while the lookup for the first one is open. Its answer must neither mark
  // the new card nor go on to pay.
  type("4242424242424242");
  act(() => void result.current.pay());
  type("4111111111111111");
  await answer();
  expect(result.current.choice).not.toHaveProperty("card.info.brand");

  // The expiry changes during this lookup, and the answer must add `info` without putting the old
  // 12/39 back.
  act(() => void result.current.validateCard());
  act(() => result.current.changeCard((card) => onChangeExpiry(card, "1138")));
  await answer();
  expect(result.current.choice).toMatchObject({ card: { expiry: "11/38", info: payload } });
  expect(transactions()).toHaveLength(0);

  act(() => void result.current.pay());
  await act(app.settled);
  expect(transactions()).toHaveLength(1);
});

// At one poll in ten seconds, "lost", "400" and "01" take 30 seconds and "227" takes 10. With no
// codes listed each poll gets "400", and the page gives up at 210.
test.each([
  ["a failed check is a missed one, and a paid answer ends the wait", ["lost", "400", "01"], 30],
  ["a final code ends it", ["227"], 10],
  ["so does the time", [], 210],
])("the polling page: %s", async (_, codes: string[], seconds) => {
  const app = await startWithBackEnd();
  await app.signIn();
  // The order id matches the route's parameter below, and 1001 is the customer who is signed in.
  await storeAttempt(1001, { orderId: 7, orderNumber: "MQ7", cartId: 1, buyNow: 0 });
  app.answer("/payment/paytmStatus", () => {
    const resultCode = codes.shift() ?? "400";
    if (resultCode === "lost") throw new Error("no connection");
    return { success: resultCode === "01", results: { body: { resultInfo: { resultCode } } } };
  });
  const goBack = jest.fn();
  const navigation = { canGoBack: () => true, goBack } as unknown as Navigation;
  show(
    <PaymentPollingPage
      navigation={navigation}
      route={{ key: "", name: "", params: { orderId: 7 } }}
    />,
    { store: app.store },
  );

  for (let passed = 0; passed < seconds; passed += 10) {
    // Checked before each step, so the page may not leave early: for 30 seconds it must still be
    // there at 0, 10 and 20.
    expect(goBack).not.toHaveBeenCalled();
    await act(() => {
      jest.advanceTimersByTime(10_000);
      return app.settled();
    });
  }
  await act(app.settled);
  expect(goBack).toHaveBeenCalledTimes(1);
  // However the wait ends, the order's status is asked for exactly once.
  expect(app.sent.filter(({ path }) => path.endsWith("/orderStatus"))).toHaveLength(1);
});
