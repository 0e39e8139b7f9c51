import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { storage } from "../../platform/storage";
import { setRatingData } from "../../screens/account/state/appReviewSlice";
import { getUserCreditApi, getUserCreditHistoryApi } from "../../screens/account/state/creditCalls";
import { getUserLoyaltyApi } from "../../screens/account/state/loyaltyCalls";
import { getUserSavedCardApi } from "../../screens/account/state/paymentCardCalls";
import { setRecomProductsData } from "../../screens/home/state/homeSlice";
import { setBrandStoreData } from "../../screens/location/state/hyperlocalSlice";
import { successLoginUpdate } from "./login";
import { showLoginModal } from "./loginSlice";
import { performLogout } from "./logout";
import { getFromNative } from "./sharedRecord";
import { getLoginOTP, getLoginOTPVerify, userRegister } from "./signInRequests";

type App = Awaited<ReturnType<typeof startWithBackEnd>>;

const PERSON = {
  mobileNo: "9000000001",
  firstName: "Mira",
  lastName: "Sen",
  emailId: "mira@mail.example",
  dob: "1999-01-02",
};

const place = "cache_fetchPlaceData_12.97_77.64";
const measures = "bodyDetails";

/** Signs in and opens all that the account pages show. */
async function signInAndLookAround(app: App) {
  await app.signIn();
  const { dispatch } = app.store;
  dispatch(setRatingData({ rating: 4 }));
  dispatch(setBrandStoreData({ bn: { enabled: true, store: { store_name: "Indiranagar" } } }));
  dispatch(setRecomProductsData({ data: { seen: { strategyMessage: "For Asha" } } as never }));
  await dispatch(getUserCreditApi(1001));
  await dispatch(getUserCreditHistoryApi({ customerId: 1001 }));
  await dispatch(getUserLoyaltyApi(1001, 0));
  await dispatch(getUserSavedCardApi());
  for (const key of [place, measures]) await storage.write(key, "Asha's");
}

/** What the store and the device still say of the known customer. */
const traces = async (app: App) =>
  JSON.stringify([
    app.store.getState(),
    await storage.read(place),
    await storage.read(measures),
  ]).match(
    /Asha|asha\.rao|Indiranagar|9876543210|\D1001,|a_points":\d*[1-9]|loyalty_points":[1-9]|4242|RatingValue":4/g,
  );

test("a sign-in fills the session, the profile and the addresses, and tells the other apps", async () => {
  const app = await startWithBackEnd();
  app.store.dispatch(showLoginModal({ doAction: jest.fn() }));
  await app.signIn();

  const state = app.store.getState();
  expect(state.CoreUserReducer).toMatchObject({ customerId: 1001, loginFullName: "Asha Rao" });
  expect(state.CoreUserReducer.cartId).toBeGreaterThan(0);
  expect(state.CoreUserReducer.region).toBe("KA");
  expect(state.AddressReducer.addressList).toHaveLength(2);
  expect(state.ProfileReducer.userInfo.email).toBe("asha.rao@mail.example");
  expect(state.LoginReducer).toMatchObject({ loginModalVisible: false, isProfileVerified: 1 });
  expect(state.RootLoaderState).toMatchObject({ isLoading: false, queue: 0 });
  expect(await getFromNative()).toMatchObject({ customerId: 1001, loggedInApps: ["bn"] });
});

test("a new customer whose details are refused is asked for them; a known one never is", async () => {
  const app = await startWithBackEnd();
  const { dispatch, getState } = app.store;
  app.answer("/validatePost", () => ({
    success: true,
    results: [{ instancePath: "/lastname", message: "Too short" }],
  }));
  await dispatch(getLoginOTP({ mobileNo: PERSON.mobileNo, isRegister: true, captchaText: "" }));
  const check = { mobileNo: PERSON.mobileNo, otp: "123456", isRegister: true };
  expect(await dispatch(getLoginOTPVerify(check))).toMatchObject({ success: true });
  expect(getState().CoreUserReducer.isLoggedIn).toBe(false);

  await dispatch(userRegister(PERSON));
  expect(getState().CoreUserReducer.loginFullName).toBe("Mira Sen");
  expect(getState().LoginReducer.profileValPopUp).toBe(true);

  await dispatch(performLogout());
  await app.signIn();
  expect(getState().LoginReducer.profileValPopUp).toBe(false);
});

test.each([
  [{}, "xxxxxxxxxxxx"],
  [{ captchaText: "" }, ""],
  [{ captchaText: "1234" }, "1234"],
  [{ captchaText: "1234", resendOtp: true }, ""],
])("a one-time password asked for with %j carries the captcha %j", async (request, captcha) => {
  const { store, sent } = await startWithBackEnd();
  await store.dispatch(getLoginOTP({ mobileNo: "9876543210", ...request }));
  expect(sent.at(-1)?.body).toMatchObject({ captcha, mode: "loginWithOTP", brand: "ulmora" });
});

test("an answer that names no customer signs nobody in", async () => {
  const app = await startWithBackEnd();
  app.answer("/otp/verify", () => ({ success: true, results: {} }));
  const answer = await app.signIn();
  expect(answer).toMatchObject({ success: false, msg: [expect.stringContaining("sign you in")] });
  expect(app.store.getState().CoreUserReducer.isLoggedIn).toBe(false);
});

test("nothing of a customer is left after signing out", async () => {
  const app = await startWithBackEnd();
  await signInAndLookAround(app);
  expect((await traces(app))?.length).toBeGreaterThan(10);

  const before = app.store.getState().CoreReducers.deviceData.deviceToken;
  app.sent.length = 0;
  await app.store.dispatch(performLogout());
  await app.settled();

  expect(await traces(app)).toBeNull();
  const token = app.store.getState().CoreReducers.deviceData.deviceToken;
  expect(token).not.toBe(before);
  // The guest's cart is the new session's.
  const opened = app.sent.find(({ path }) => path === "/cart");
  expect(opened?.headers.get("devicetoken")).toBe(token);
  expect(app.store.getState().CoreUserReducer.cartId).toBeGreaterThan(0);
  expect(await getFromNative()).toMatchObject({ customerId: 0, loggedInApps: [] });
});

test("signing out works without the back end, too", async () => {
  const app = await startWithBackEnd();
  await signInAndLookAround(app);
  app.answer("*", noConnection);
  await app.store.dispatch(performLogout());
  await app.settled();

  expect(await traces(app)).toBeNull();
  expect(app.store.getState().CoreReducers.deviceData.deviceToken).toBe("123");
});

test("the next customer sees nothing of the one before, not even what arrives late", async () => {
  const app = await startWithBackEnd();
  await signInAndLookAround(app);
  let arrive = () => {};
  app.answer("/user/credits", () => new Promise<void>((resolve) => (arrive = resolve)));
  const late = app.store.dispatch(getUserCreditApi(1001));
  await new Promise(setImmediate);

  await app.store.dispatch(successLoginUpdate({ customerId: 2002, isLoggedIn: true }));
  arrive();
  await late;
  await app.settled();
  expect(await traces(app)).toBeNull();
});
