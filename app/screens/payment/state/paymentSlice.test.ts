/*
 * Both tests dispatch the slice's thunks on a store from `startWithBackEnd` and read the resulting
 * state, one with a fake clock and one with set answers.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { getSavedCards, handlePaymentError } from "./paymentSlice";

test("a payment error shows for its own time, and a later one starts afresh", async () => {
  const { store } = await startWithBackEnd();
  jest.useFakeTimers();
  const shown = () => store.getState().PaymentReducer.paymentError;
  store.dispatch(handlePaymentError("First"));
  jest.advanceTimersByTime(20_000);
  // An empty message must neither clear "First" nor touch its timer.
  store.dispatch(handlePaymentError(""));
  store.dispatch(handlePaymentError("Second"));
  // The first message's timer would have fired 7 seconds into this stretch, so "Second" still
  // showing proves that it was cancelled.
  jest.advanceTimersByTime(26_000);
  expect(shown()).toBe("Second");
  jest.advanceTimersByTime(1_000);
  expect(shown()).toBe("");
  jest.useRealTimers();
});

test("a refusal leaves the saved cards as they are", async () => {
  const { store, answer } = await startWithBackEnd();
  const cards = [{ card_token: "1" }];
  answer("/payment/tokenizedCard", () => ({ success: true, results: { response: cards } }));
  await store.dispatch(getSavedCards());
  answer("/payment/tokenizedCard", () => ({ success: false, msg: ["TRY_AGAIN"] }));
  await store.dispatch(getSavedCards());
  // The refused second load must not empty the list that the first one filled.
  expect(store.getState().PaymentReducer).toMatchObject({ savedCards: cards, isLoading: false });
});
