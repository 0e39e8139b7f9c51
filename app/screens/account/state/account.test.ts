/*
 * Runs the account thunks against a test back end and checks what ends up in the store or what was
 * sent. Each test starts its own signed-in app through signedIn, dispatches thunks in the order a
 * shopper would cause them, and then reads the reducers or the list of sent requests. Some checks
 * depend on the brands and entries that the back end holds.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { performLogout } from "../../../store/signIn/logout";
import {
  getEmailOTPVerify,
  getEmailUpdateOtp,
  getEmailupdateSuccesfully,
  getMobileOTPVerify,
  getUpdateEmailMobileOTP,
  updateUserProfileApi,
} from "./accountDetailsCalls";
import { getUserCreditApi, getUserCreditHistoryApi } from "./creditCalls";
import { getUserLoyaltyApi, getUserLoyaltyProgressbarApi } from "./loyaltyCalls";
import { getUserInfo } from "./profileCalls";

const ID = 1001;

/**
 * Emptying sent in place drops the requests made by starting and signing in, while the array stays
 * the one the app records into. A test can then take the first entry as its own first request.
 */
async function signedIn() {
  const app = await startWithBackEnd();
  await app.signIn();
  app.sent.length = 0;
  return app;
}

test("credits are shown for each brand, their history page by page", async () => {
  const { store } = await signedIn();
  // A function, so that each check reads the current state and not a snapshot from before a
  // dispatch.
  const credits = () => store.getState().UserCreditReducer;
  expect(credits().creditList.map(({ brandKey }) => brandKey)).toHaveLength(7);
  // The brands are listed before anything is fetched, only without a balance.
  expect(credits().creditList[0]).not.toHaveProperty("a_points");

  await store.dispatch(getUserCreditApi(ID));
  expect(credits().creditList[0]).toMatchObject({ brandKey: "bn", a_points: 500 });

  await store.dispatch(getUserCreditHistoryApi({ customerId: ID }));
  await store.dispatch(getUserCreditHistoryApi({ customerId: ID, pageNo: 1 }));
  // Two pages have been asked for: ten of the twelve entries are held, and their dates must run
  // from newest to oldest.
  const dates = credits().transactionLogList.map(({ a_addeddate }) => a_addeddate);
  expect(dates).toHaveLength(10);
  expect(dates).toEqual([...dates].sort().reverse());
  expect(credits().transactionCount).toBe(12);

  // Asking for one brand without a page number starts the list afresh: 5 entries, not the 10 held
  // before plus 5.
  await store.dispatch(getUserCreditHistoryApi({ customerId: ID, brandShopId: 2 }));
  expect(credits().transactionLogList).toHaveLength(5);
});

test("loyalty cards stand by their titles, or in the order of the brands beside their progress", async () => {
  const { store, answer } = await signedIn();
  const cards = () => store.getState().UserLoyaltyReducer.loyaltyList;
  await store.dispatch(getUserLoyaltyApi(ID, 0));
  // The same four cards change order with the call that loaded them: gr stands before nq here, and
  // after it once the progress has been fetched.
  expect(cards().map(({ brandKey }) => brandKey)).toEqual(["bn", "dv", "gr", "nq"]);
  await store.dispatch(getUserLoyaltyProgressbarApi(ID, 0));
  expect(cards().map(({ brandKey }) => brandKey)).toEqual(["bn", "dv", "nq", "gr"]);

  answer("/user/loyalty", () => ({ success: true, results: [{ shop_id: "2", loyalty_point: 9 }] }));
  await store.dispatch(getUserLoyaltyApi(ID, 0));
  expect(cards()[0]).not.toHaveProperty("loyalty_point");
  expect(store.getState().UserLoyaltyReducer.threshold).toEqual([]);
});

test("a new e-mail address counts only once it is changed, and for its owner only", async () => {
  const { store, signIn } = await signedIn();
  const { dispatch, getState } = store;
  const details = () => getState().AccountDetailsReducer;
  const email = "new@mail.example";
  const check = { mobileNo: "9876543210", otp: "123456", email };

  await dispatch(getUpdateEmailMobileOTP(check));
  // One of three allowed sends is used, so 2 is the number left.
  expect(details()).toMatchObject({ MaxOtpAllowed: 3, completedOTPAttempts: 2 });
  await dispatch(getMobileOTPVerify(check));
  await dispatch(getEmailUpdateOtp({ email }));
  await dispatch(getEmailOTPVerify(check));
  // Both passwords have been checked by now, yet the address must stay unset until the final call
  // succeeds.
  expect(details().updateEmail).toBeUndefined();
  await dispatch(getEmailupdateSuccesfully({ email }));
  expect(details().updateEmail).toBe(email);

  await dispatch(performLogout());
  expect(details().updateEmail).toBeUndefined();
  await signIn();
  // Logging out cleared the address from the details, so after the new sign-in it can only come
  // from the profile.
  expect(getState().ProfileReducer.userInfo.email).toBe(email);
});

test("a profile change is sent without what isn't known, and shows at once", async () => {
  const { store, sent, settled } = await signedIn();
  await store.dispatch(
    updateUserProfileApi({ customerId: ID, firstName: "Ila", lastName: "Rao", email: "" }),
  );
  // The update starts a profile fetch without awaiting it, so the test waits for that before it
  // reads the new name.
  await settled();
  const [{ body }] = sent as [(typeof sent)[0]];
  // The two unknowns differ: a missing birth date is sent as "", while an empty e-mail address is
  // left out of the body.
  expect(body).toMatchObject({ firstName: "Ila", dateOfBirth: "" });
  expect(body).not.toHaveProperty("email");
  expect(body).not.toHaveProperty("profileVerified");
  expect(store.getState().ProfileReducer.userInfo.firstname).toBe("Ila");
});

// Shop 2 causes no registration, while 32 and 35 cause one request each, with the shop id as text
// in the shopid header.
test.each([
  [2, []],
  [32, ["32"]],
  [35, ["35"]],
])("looking at shop %d registers the shopper with %j", async (shopId, registered) => {
  const { store, sent } = await signedIn();
  await store.dispatch(getUserInfo({ customerId: ID, shopId }));
  const calls = sent.filter(({ path }) => path === "/user/brandMapping");
  expect(calls.map(({ headers }) => headers.get("shopid"))).toEqual(registered);
});
