/*
 * Plays the life of a session against a test back end: it is forgotten while the app runs, cut off
 * amid a sign-in, and taken up again at the next start. The tests put the store into the state
 * that such a moment leaves behind, run verifyUserPresence or some calls, and then check the
 * requests sent and who is signed in.
 */
import { resetState } from "../../backend/state";
import { startWithBackEnd } from "../../test/backEnd";
import { API_CONSTANTS } from "../api/constants";
import { toast } from "../platform/toast";
import { getUserCreditApi } from "../screens/account/state/creditCalls";
import { stateRestored } from "../store/actions";
import { keepStored } from "../store/persistence";
import { getCaptchaApi } from "../store/requests/sharedRequests";
import { signInMark } from "../store/signIn/signInMark";
import { createStore } from "../store/store";
import { encryptText } from "../utils/storage/crypto";
import { verifyUserPresence, watchSession } from "./session";

// The first test depends on this observer: it is what asks for the session anew when an answer
// shows that it is lost.
beforeAll(watchSession);

test.each([
  ["a guest notices nothing", false],
  ["a customer is told and goes on as a guest", true],
])("when calls find out that the back end has forgotten the device, %s", async (_, isCustomer) => {
  const { store, signIn, sent, settled } = await startWithBackEnd();
  if (isCustomer) await signIn();
  jest.mocked(toast).mockClear();
  // Empties the list in place, so that only requests after the reset are counted.
  sent.length = 0;

  resetState();
  // Both calls go out together and may both learn of the loss, yet only one registration may
  // follow.
  await Promise.all([getCaptchaApi(), store.dispatch(getUserCreditApi(1001))]);
  await settled();
  expect(sent.filter(({ path }) => path === "/user/device")).toHaveLength(1);
  expect(store.getState().CoreUserReducer.isLoggedIn).toBe(false);
  expect(toast).toHaveBeenCalledTimes(isCustomer ? 1 : 0);
  expect(await getCaptchaApi()).toMatchObject({ success: true });
});

test.each([
  ["before its result was stored leaves a clean guest", false],
  ["just after its result came keeps the customer", true],
])("an app that is ended %s", async (_, isStored) => {
  const { store, signIn, sent } = await startWithBackEnd();
  const asGuest = store.getState();
  const stop = isStored ? keepStored(store) : undefined;
  await signIn();
  stop?.();
  // Puts the guest's state back as if the sign-in had never been saved. The mark is still set, so
  // verifyUserPresence logs the device out.
  if (!isStored) store.dispatch(stateRestored(asGuest));

  await verifyUserPresence();
  expect(sent.some(({ path }) => path === "/user/logout")).toBe(!isStored);
  expect(store.getState().CoreUserReducer.isLoggedIn).toBe(isStored);
});

/** The app with all brands, started anew on this phone. */
async function startAgain() {
  const app = await startWithBackEnd();
  await app.signIn();
  // Were the mark still set, verifyUserPresence would log the customer out first.
  await signInMark.clear();
  // These two slices fall back to those of a new store, so no brand is selected and the switches
  // are at their defaults. The old LoginReducer is returned for comparison.
  const { LoginReducer, BrandReducer, ...kept } = app.store.getState();
  app.store.dispatch(stateRestored({ ...createStore().getState(), ...kept }));
  app.sent.length = 0;
  return { ...app, LoginReducer };
}

test("a start without a brand keeps the customer and gets the back end's switches", async () => {
  const { store, LoginReducer } = await startAgain();
  const before = store.getState().LoginReducer.showCaptcha;

  await verifyUserPresence();
  expect(store.getState().CoreUserReducer.isLoggedIn).toBe(true);
  expect(store.getState().LoginReducer.showCaptcha).toBe(LoginReducer.showCaptcha);
  // Shows that the default differs from the back end's value; if they were equal, the check above
  // would prove nothing.
  expect(LoginReducer.showCaptcha).not.toBe(before);
});

// Without a selected brand, loggedInApps isn't consulted and the customer's number decides: 1001
// matches, so the session is renewed, while 0 forces a logout.
test.each([
  ["the same customer, only the session is renewed", 1001, ["/user/session"]],
  ["nobody, the customer leaves", 0, ["/user/logout", "/user/device", "/cart", "/user/cartCount"]],
])("when the maker's other apps name %s", async (_, customerId, calls) => {
  const { store, sent, settled } = await startAgain();
  const { deviceId, deviceData } = store.getState().CoreReducers;
  const shared = {
    loggedInApps: ["dv"],
    customerId,
    deviceId,
    deviceToken: deviceData.deviceToken,
  };
  await verifyUserPresence(
    encryptText(JSON.stringify(shared), API_CONSTANTS.AWS_DECRYPT_SECRET_KEY),
  );
  await settled();
  expect(sent.map(({ path }) => path)).toEqual(calls);
  expect(store.getState().CoreUserReducer.customerId).toBe(customerId);
});
