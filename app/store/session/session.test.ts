/*
 * Runs the session code against a test back end and checks which customer, cart and device token
 * the store ends up with. Tests start an app through startWithBackEnd and sign in where they need
 * a customer. With answer they replace the reply for one path, or for "*", and passOn lets the
 * back end itself reply again, so the order of these calls decides what the app meets.
 */
import { resetState } from "../../../backend/state";
import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { API_CONSTANTS } from "../../api/constants";
import { AppConstants } from "../../config/appConstants";
import { encryptText } from "../../utils/storage/crypto";
import { StorageHelper } from "../../utils/storage/storage";
import { customerLeft } from "../actions";
import { changeAppBrand } from "../brand/brandThunks";
import { getCaptchaApi } from "../requests/sharedRequests";
import { performLogout } from "../signIn/logout";
import { sharedSessionApi } from "../signIn/sharedLogin";
import { readSharedUserData } from "../signIn/sharedRecord";
import { updateCartId } from "./cartId";
import { CoreSlice, setDeviceId } from "./coreSlice";
import { SessionApi } from "./session";

test("another brand has its session refreshed once; an unknown one changes nothing", async () => {
  const { store, sent, settled } = await startWithBackEnd();
  // Emptied in place, so that the requests of the start don't count in the list compared below.
  sent.length = 0;
  for (const brand of ["tlm", "tlm", "ulmora", "nobody"]) store.dispatch(changeAppBrand(brand));
  await settled();
  expect(store.getState().BrandReducer).toMatchObject({ selectedApp: "tlm", selectedStoreId: 15 });
  expect(sent.map(({ path }) => path)).toEqual(["/user/session"]);
});

test("a signed-in customer whose cart is gone gets a new one", async () => {
  const { store, signIn, answer, passOn } = await startWithBackEnd();
  await signIn();
  const { cartId } = store.getState().CoreUserReducer;
  answer("/user/session", () => ({ success: true, results: { deviceToken: "a.b", cartId: "0" } }));

  // With keepCart the "0" in the answer is neither stored nor taken as a lost cart. The second
  // call below stores 0, then replaceLostCart has a cart opened, whose "777" reaches the store as
  // a number.
  await SessionApi(true);
  expect(store.getState().CoreUserReducer.cartId).toBe(cartId);

  answer("/cart", () => ({ success: true, results: [{ id_cart: "777" }] }));
  await SessionApi();
  expect(store.getState().CoreUserReducer.cartId).toBe(777);
  passOn();
});

test("a session that the back end has forgotten becomes a guest's; a failing back end signs nobody out", async () => {
  const { store, signIn, answer, passOn } = await startWithBackEnd();
  await signIn();
  answer("/user/session", noConnection);
  await SessionApi();
  // Only INVALID_SESSION leads to replaceSession, so the login survives both this code and the
  // missing answer before it.
  answer("/user/session", () => ({ success: false, msg: ["TRY_AGAIN"] }));
  await SessionApi();
  expect(store.getState().CoreUserReducer.isLoggedIn).toBe(true);

  passOn();
  // The back end forgets the device while the app keeps its old token. The next session call thus
  // ends in performLogout(true).
  resetState();
  await SessionApi();
  const { CoreUserReducer, CoreReducers, CartReducers } = store.getState();
  expect(CoreUserReducer).toMatchObject({ isLoggedIn: false, customerId: 0 });
  expect(CoreReducers.deviceData.deviceToken).toMatch(/^\w{32}\./);
  // The bag was read anew, as its screen may be open.
  expect(CartReducers.mainCompleteCartData.success).toBe(true);
});

test("a device that started without a connection registers when the sign-in needs it", async () => {
  const { store, answer, passOn } = await startWithBackEnd();
  answer("*", noConnection);
  await store.dispatch(performLogout());
  // Comes after the logout, so that the device is still unregistered when getCaptchaApi is called.
  passOn();
  expect(await getCaptchaApi()).toMatchObject({ success: true });
});

describe("the login of another app", () => {
  /** What the other app wrote when the known customer signed in there. */
  async function signedInElsewhere() {
    const app = await startWithBackEnd();
    await app.signIn();
    const { deviceId, deviceData } = app.store.getState().CoreReducers;
    // Puts the id and token that the back end knows over those in record. That constant is
    // declared further down, which works because this body runs only when a test calls it.
    return { ...app, shared: { ...record, deviceId, deviceToken: deviceData.deviceToken } };
  }
  const record = {
    loggedInApps: ["dv"],
    defaultCtidentity: "",
    capillaryUserId: 0,
    customerId: 1001,
    rcsid: "",
    secure_key: 0,
    session_id: 0,
    deviceId: "other-device",
    deviceToken: "unknown",
  };

  test("is taken over, with a token of this app's own", async () => {
    const { store, shared } = await signedInElsewhere();
    store.dispatch(customerLeft());
    store.dispatch(CoreSlice.actions.clearAll());
    store.dispatch(setDeviceId("this-device"));

    await sharedSessionApi(shared);
    const { CoreUserReducer, CoreReducers } = store.getState();
    expect(CoreUserReducer).toMatchObject({ customerId: 1001, loginFullName: "Asha Rao" });
    expect(CoreReducers.deviceData.deviceToken).not.toBe(shared.deviceToken);
  });

  test.each([
    ["no answer comes", () => Promise.reject(new Error("offline")), true],
    ["the back end refuses", () => ({ success: false, msg: ["INVALID_SESSION"] }), false],
  ])("when %s", async (_case, reply, staysSignedIn) => {
    // The app is signed in before the reply is replaced, so true means that the login was left
    // alone and false that it was ended.
    const { store, answer } = await signedInElsewhere();
    answer("/user/session", reply);
    expect(await sharedSessionApi(record)).toBeNull();
    expect(store.getState().CoreUserReducer.isLoggedIn).toBe(staysSignedIn);
  });

  test.each([
    ["complete", record, true],
    ["with a customer id in words", { ...record, customerId: "1 or 1" }, false],
    ["without a token", { ...record, deviceToken: undefined }, false],
    ["with apps that aren't texts", { ...record, loggedInApps: [{}] }, false],
  ])("a record %s", (_case, data, isRead) => {
    // JSON.stringify leaves out a key whose value is undefined, so the third record really lacks
    // its deviceToken.
    const text = encryptText(JSON.stringify(data), API_CONSTANTS.AWS_DECRYPT_SECRET_KEY);
    expect(readSharedUserData(text) !== undefined).toBe(isRead);
    expect(readSharedUserData(encryptText(JSON.stringify(data), "another"))).toBeUndefined();
  });
});

test("a new cart forgets the store that was chosen for the old one", async () => {
  const { store } = await startWithBackEnd();
  const key = AppConstants.HYPERLOCAL_STORE_KEY;
  const keptAfter = async (cartId: number | string) => {
    await StorageHelper.saveItem(key, "chosen");
    store.dispatch(updateCartId(cartId));
    return (await StorageHelper.readItem(key)) !== null;
  };
  // The elements are awaited in order, each building on the cart left by the one before. toId
  // makes "101" the same cart as 101, so the choice stays; 102 differs from the stored 101, and
  // the choice is deleted.
  expect([await keptAfter(101), await keptAfter("101"), await keptAfter(102)]).toEqual([
    true,
    true,
    false,
  ]);
});
