/*
 * Tests the account pages by showing real screens against the test back end and looking at what
 * the shopper sees and what was sent. The first tables check small pure helpers: masking, tier
 * progress, signed amounts and tracking addresses. The rest mostly follow one pattern: sign in,
 * override a route with `answer`, act, then restore normal answers with `passOn`. Failed or late
 * requests are the main subject, since a page must not pass them off as empty data.
 */
import { StackActions } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { customerById } from "../../../backend/state";
import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { showScreen } from "../../../test/showScreen";
import { UIStrings } from "../../config/uiStrings";
import { openHomeScreen } from "../../navigation/openers";
import { navigationRef } from "../../navigation/service";
import { MyProfileTabScreen } from "../../navigation/shell/tabs/MyProfileTabScreen";
import { systemAlert } from "../../platform/alert";
import { chooseSdks } from "../../platform/sdks/sdks";
import { standIns } from "../../platform/sdks/standIns";
import { toast } from "../../platform/toast";
import { AccountEditScreen } from "./AccountEditScreen";
import { AccountScreen } from "./AccountScreen";
import { AddCardScreen } from "./AddCardScreen";
import { CreditScreen } from "./CreditScreen";
import { MyAccountDeleteAccount } from "./details/MyAccountDeleteAccount";
import { LoyaltyPointsScreen } from "./LoyaltyPointsScreen";
import { maskedCardNumber, maskedEmail } from "./masks";
import { ReferFriendScreen } from "./ReferFriendScreen";
import { signed, tierProgress } from "./rewards/entries";
import { SavedCardsScreen } from "./SavedCardsScreen";
import { SettingsScreen } from "./SettingsScreen";
import { trackingAddress } from "./state/accountDetailsSlice";
import { getUserCreditHistoryApi } from "./state/creditCalls";
import { fetchAemAccount, getUserInfo } from "./state/profileCalls";
import { ProfileSlice } from "./state/profileSlice";

// The system's alert can't be pressed in a test, so it is recorded, and the deletion test calls
// the button's handler itself.
jest.mock("../../platform/alert", () => ({ systemAlert: jest.fn() }));
// Only the way to the home screen is replaced, so that its calls can be counted. The other openers
// stay real.
jest.mock("../../navigation/openers", () => ({
  ...jest.requireActual("../../navigation/openers"),
  openHomeScreen: jest.fn(),
}));
// Jest's usual limit is five seconds, which a single wait below may already use up.
jest.setTimeout(30_000);

/**
 * Signs in and then forgets the requests and mock calls made so far, so that the tests count just
 * their own. The log is emptied in place because `bodies` and the spread `app` share the same
 * array.
 */
async function signedIn(mobile?: string) {
  const app = await startWithBackEnd();
  await app.signIn(mobile);
  app.sent.length = 0;
  jest.clearAllMocks();
  return {
    ...app,
    // The bodies sent to one route, in the order of sending.
    bodies: (route: string) => app.sent.filter(({ path }) => path === route).map((it) => it.body),
    // Presses and then waits until the app has settled, so the lines after it see the result.
    async press(name: string | RegExp) {
      fireEvent.press(screen.getByRole("button", { name }));
      await act(app.settled);
    },
    // Fetches the user again, which puts a new record in the store, as a refresh during a visit
    // would.
    reloadUser: () =>
      act(async () => {
        const { customerId } = app.store.getState().CoreUserReducer;
        await app.store.dispatch(getUserInfo({ customerId }));
        await app.settled();
      }),
  };
}

// Half the name is kept, rounded down, but three letters at most: 8 letters keep 3, 4 keep 2, and
// 1 keeps none. Text without an @ gets a fixed mask that gives nothing away.
test.each([
  ["asha.rao@mail.example", "ash*****@mail.example"],
  ["asha@mail.example", "as**@mail.example"],
  ["a@mail.example", "*@mail.example"],
  ["asha", "*****@mail.example"],
])("%s is masked as %s", (email, masked) => expect(maskedEmail(email)).toBe(masked));

// The digits are taken from the part after the last dash, or from the whole number if it has none:
// 10005 shows 0005.
test.each([
  ["4111-XXXX-XXXX-4242", "4242"],
  ["4111111111114242", "4242"],
  ["3782-822463-10005", "0005"],
  [undefined, ""],
])("of card %s only %j shows", (number, last) =>
  expect(maskedCardNumber(number)).toBe(`************${last}`),
);

// 7500 of 30,000 is 25%. Purchases beyond the band stop at 100 and negative ones at 0, while a
// tier that isn't among the bands fills nothing. The tier's name matches in any case.
test.each([
  ["GOLD", 7500, 25],
  ["Gold", 99_000, 100],
  ["Gold", -5, 0],
  ["Bronze", 7500, 0],
])(
  "in tier %s, purchases of %d fill %d%% of the bar",
  (current_slab, lifetime_purchases, share) => {
    const slab = { current_slab, lifetime_purchases, loyalty_points: 0, loyalty_points_value: 0 };
    expect(tierProgress(slab, [{ band_name: "gold", max: 30_000 }])).toBe(share);
  },
);

// The sign comes from the entry's type, not from its number, so a debit of -250 has one minus and
// not two.
test.each([
  ["Credit", 500, "+500.00"],
  ["Debit", -250, "-250.00"],
  ["", 10, "-10.00"],
])("an entry of type %j and %d reads %s", (type, points, text) => {
  const { sign, amount } = signed(type, points, 2);
  expect(sign + amount).toBe(text);
});

// The number is percent-encoded, so that its slash and hash can't alter the address, and an
// address that would run script gives no link.
test.each([
  ["https://parcels.example/t/", "A 1/#", "https://parcels.example/t/A%201%2F%23"],
  ["javascript:alert(1)//", "1", undefined],
  ["", "1", undefined],
])("a parcel at %j with number %j is tracked at %s", (trackingUrl, trackingNumber, address) => {
  const order = { orderNo: "", deliveredDate: "", imagePath: "" };
  expect(trackingAddress({ ...order, shipmentData: { trackingUrl, trackingNumber } })).toBe(
    address,
  );
});

test("the shopper's details wait for the parcels that stand above them, but not for long", async () => {
  const app = await signedIn();
  await app.reloadUser();
  let arrive = () => {};
  const late = new Promise<void>((done) => {
    arrive = done;
  });
  // The parcels' answer hangs on a promise that the test resolves by hand near its end.
  app.answer("/order/arriving", () => late);
  // `settled` is replaced by an empty wait, because the real one would wait for the request that
  // is being held back.
  await showScreen({ ...app, settled: async () => {} }, AccountScreen);
  expect(screen.queryByText(UIStrings.PERSONAL_INFO)).toBeNull();
  // The details appear though the parcels still haven't come, which shows that the page stops
  // waiting by itself.
  expect(await screen.findByText(UIStrings.PERSONAL_INFO, {}, { timeout: 5000 })).toBeOnTheScreen();
  // Lets the held request finish, so that no work is left running after the test.
  arrive();
  await act(app.settled);
});

// This number signs in a shopper whose address isn't verified, so the pop-up opens unasked.
test("an unverified address is brought up once a visit, and the shopper hears whether its link was sent", async () => {
  const app = await signedIn("9811122233");
  await showScreen(app, AccountScreen);
  app.answer("/user/verifyEmail", noConnection);
  await app.press(UIStrings.SEND_LINK);
  expect(toast).toHaveBeenCalledWith("error", expect.any(String));

  // A fresh user record is what could bring the pop-up back. It must stay closed, and the parcels
  // must not be fetched a second time.
  await app.reloadUser();
  expect(screen.queryByText("nis********@mail.example")).toBeNull();
  expect(app.bodies("/order/arriving")).toHaveLength(1);
  // The shopper can still open it by hand.
  await app.press("Verify your email");
  expect(screen.getByText("nis********@mail.example")).toBeTruthy();

  app.answer("/user/verifyEmail", () => ({ success: true, msg: [] }));
  await app.press(UIStrings.SEND_LINK);
  expect(toast).toHaveBeenLastCalledWith("success", expect.any(String));
});

test("the shopper is signed out only once the account is deleted", async () => {
  const app = await signedIn();
  await showScreen(app, MyAccountDeleteAccount);
  await app.press(UIStrings.DELETE);
  // Takes the buttons from the alert's third argument and runs the first one's handler, as a tap
  // on it would. It can be called again for a second attempt.
  const confirm = () =>
    act(async () => {
      await jest.mocked(systemAlert).mock.lastCall?.[2][0]?.onPress?.();
      await app.settled();
    });
  const isLoggedIn = () => app.store.getState().CoreUserReducer.isLoggedIn;

  app.answer("/user/deleteProfile", noConnection);
  // The deletion fails for lack of a connection, so the shopper is told and stays signed in.
  await confirm();
  expect(toast).toHaveBeenCalledWith("error", expect.any(String));
  expect(isLoggedIn()).toBe(true);

  app.passOn();
  await confirm();
  expect(isLoggedIn()).toBe(false);
  // One call over both attempts: the failed one didn't lead home.
  expect(openHomeScreen).toHaveBeenCalledTimes(1);
});

test("the edit form checks, keeps what was typed, and saves once", async () => {
  const app = await signedIn("9811122233");
  const { isLeft } = await showScreen(app, AccountEditScreen);
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  const told = (text: string) => screen.queryByText(text, { exact: false });

  // Two letters are one too few, and an empty last name and no gender are wrong as well, so three
  // messages are due at once.
  type(UIStrings.FIRST_NAME, "Jo");
  type(UIStrings.LAST_NAME, "");
  await app.press(UIStrings.SAVE);
  expect(told(UIStrings.FIRST_NAME_ERROR_MIN_CHAR)).toBeTruthy();
  expect(told(UIStrings.LAST_NAME_ERROR_MIN_CHAR)).toBeTruthy();
  expect(told(UIStrings.GENDER_ERROR)).toBeTruthy();

  type(UIStrings.FIRST_NAME, "Joy ");
  // One letter passes the form's own check, which asks only that the last name isn't empty. The
  // refusal that follows is the back end's, and it must stop the update from being sent.
  type(UIStrings.LAST_NAME, "M");
  fireEvent.press(screen.getByRole("radio", { name: "Others" }));
  expect(told(UIStrings.GENDER_ERROR)).toBeNull();
  await app.press(UIStrings.SAVE);
  expect(told("Please enter at least 3 letters.")).toBeTruthy(); // the back end's word
  expect(app.bodies("/user/updateProfile")).toEqual([]);

  type(UIStrings.LAST_NAME, "Mathew");
  // A new user record arrives while the form holds typed values. The body checked at the end
  // proves that they survived.
  await app.reloadUser();
  app.answer("/user/updateProfile", noConnection);
  await app.press(UIStrings.SAVE);
  expect(toast).toHaveBeenCalledWith("error", UIStrings.PROFILE_UPDATE_ERROR);
  // A failed update keeps the shopper on the form, with the typed text still there.
  expect(isLeft()).toBe(false);

  app.passOn();
  // Forgets the failed attempt, so that the list below holds what the next presses send.
  app.sent.length = 0;
  // Pressed twice with no wait between. The array matches only if it has a single entry, so the
  // second press must send nothing.
  fireEvent.press(screen.getByRole("button", { name: UIStrings.SAVE }));
  await app.press(UIStrings.SAVE);
  expect(app.bodies("/user/updateProfile")).toMatchObject([
    { firstName: "Joy", lastName: "Mathew", gender: 3, dateOfBirth: "", profileVerified: 1 },
  ]);
  expect(isLeft()).toBe(true);
});

test("credits come page by page: a failed page is asked for again, a late one dropped", async () => {
  const app = await signedIn();
  await showScreen(app, CreditScreen);
  // Counts the entries on show by their order numbers.
  const rows = () => screen.queryAllByText(/^MQ\d+$/).length;
  app.answer("/user/creditsHistory", noConnection);
  await app.press(UIStrings.VIEW_MORE);
  expect(rows()).toBe(5);
  app.passOn();
  await app.press(UIStrings.VIEW_MORE);
  // The first page starts at 0. The failed request and its repeat both start at 5, so a failure
  // doesn't move the offset on and no entries are skipped.
  expect(app.bodies("/user/creditsHistory").map(({ offset }) => offset)).toEqual([0, 5, 5]);
  expect(rows()).toBe(10);

  // While the next page is on its way, the history of one brand is asked for and arrives first.
  // `passOn` has to come before the dispatch, or the inner request would land in this same handler
  // again.
  app.answer("/user/creditsHistory", () => {
    app.passOn();
    return app.store
      .dispatch(getUserCreditHistoryApi({ customerId: 1001, brandShopId: 2 }))
      .then(() => undefined);
  });
  await app.press(UIStrings.VIEW_MORE);
  // Five rows, not more: the late page belonged to the earlier list and wasn't added to the
  // brand's.
  expect(rows()).toBe(5); // all of that brand, and so no more to view
  expect(screen.queryByText(UIStrings.VIEW_MORE)).toBeNull();
});

test.each([
  ["credits", CreditScreen, "₹ 500"],
  ["points", LoyaltyPointsScreen, UIStrings.LOYALTY_OFFER_STATUS_DISABLE],
  ["cards", SavedCardsScreen, "************4242"],
])("%s that didn't come are not shown as none", async (_name, Screen, text) => {
  const app = await signedIn();
  // Cuts off every route once the sign-in is over, so whatever the page needs fails.
  app.answer("*", noConnection);
  await showScreen(app, Screen);
  // A zero balance, a paused programme or a remark that no cards are saved would each state
  // something the page doesn't know.
  expect(screen.queryByText(/₹ 0|paused|haven't saved/)).toBeNull();
  app.passOn();
  await app.press("Retry");
  expect(screen.getByText(text)).toBeTruthy();
});

// The answer claims success but its results aren't a list. That counts as a failure with a Retry
// button, not as a shopper without transactions.
test.each([
  ["/user/creditsHistory", CreditScreen],
  ["/user/loyaltyTransactions", LoyaltyPointsScreen],
])("an unreadable %s is not an empty history", async (route, Screen) => {
  const app = await signedIn();
  app.answer(route, () => ({ success: true, results: "unreadable" }));
  await showScreen(app, Screen);
  expect(screen.queryByText(UIStrings.NO_TRANSACTION)).toBeNull();
  app.passOn();
  await app.press("Retry");
  expect(screen.getAllByText(/MQ\d+$/).length).toBeGreaterThan(1);
});

test("the profile tab loads the user record that the start didn't, and anew on each return", async () => {
  const app = await signedIn();
  // Empties the profile, as if the user record hadn't been loaded when the app started.
  app.store.dispatch(ProfileSlice.actions.clearAll());
  await showScreen(app, MyProfileTabScreen);
  expect(app.store.getState().ProfileReducer.userInfo.firstname).toBe("Asha");

  const refund = {
    a_addeddate: "",
    a_orderid: 1070012,
    a_points: 250,
    a_shopid: 2,
    a_type: "Credit",
  };
  // Added straight to the back end's data, so the app can learn of it only by asking again: 500 +
  // 250 = 750.
  customerById(1001)?.credits.push(refund);
  // Another screen covers the tab. The old balance must stand until the return, which is what
  // triggers the reload.
  await act(() => navigationRef.dispatch(StackActions.push("Opener")));
  expect(screen.queryByText("₹ 750")).toBeNull();
  await act(() => navigationRef.goBack());
  await act(app.settled);
  expect(screen.getByText("₹ 750")).toBeTruthy();
});

test("a guest's credits page asks for nothing but the sign-in", async () => {
  const app = await startWithBackEnd();
  await showScreen(app, CreditScreen);
  // The prefix covers the credit routes together, the history included.
  expect(app.sent.filter(({ path }) => path.startsWith("/user/credits"))).toEqual([]);
  expect(screen.getByText(UIStrings.LOG_IN_SIGN_UP)).toBeTruthy();
});

// Signing in on the page counts the account page a second time but not the credits page, so the
// expected numbers differ.
test.each([
  ["my credits page", 1, CreditScreen],
  ["My Account page", 2, AccountScreen],
])("%s counts %d times when the visitor signs in on it", async (name, times, Screen) => {
  const app = await startWithBackEnd();
  const pages: unknown[] = [];
  // Collects the page name from each `trackState` call and ignores the other operations. It has to
  // be set before the screen is shown, or the first count is missed.
  chooseSdks(
    standIns(({ operation, values }) => operation === "trackState" && pages.push(values[0])),
  );
  await showScreen(app, Screen);
  await act(() => app.signIn());
  await act(app.settled);
  expect(pages).toEqual(Array(times).fill(name));
});

test("another brand's programme never stays on show", async () => {
  const { store, answer } = await signedIn();
  const page = () => Object.values(store.getState().ProfileReducer.aemAccountData);
  await store.dispatch(fetchAemAccount("bn"));
  expect(page()).toHaveLength(1);
  answer("/cms/nq/my-account.model.json", noConnection);
  // Both brands are asked for at once, and the one asked for last fails. Its failure must leave
  // the page empty, even though the other brand's content was there before and is fetched again.
  await Promise.all([store.dispatch(fetchAemAccount("bn")), store.dispatch(fetchAemAccount("nq"))]);
  expect(page()).toEqual([]);
});

describe("the pages to which nothing leads", () => {
  test("the settings' switch turns", async () => {
    await showScreen(await startWithBackEnd(), SettingsScreen);
    // The press lands on the text beside the switch, so the label works as a control too.
    fireEvent.press(screen.getByText(UIStrings.DONT_MISS));
    expect(screen.getByRole("switch")).toBeChecked();
  });

  test("refer-a-friend can be left", async () => {
    const app = await signedIn();
    const { isLeft } = await showScreen(app, ReferFriendScreen);
    await app.press("Back");
    expect(isLeft()).toBe(true);
  });

  test("a typed card goes nowhere", async () => {
    const app = await signedIn();
    await showScreen(app, AddCardScreen);
    // The space and the letter are dropped as the number is typed, which is why the field shows
    // eight digits.
    fireEvent.changeText(screen.getByLabelText(UIStrings.CARD_NUMBER), "4111 x1111");
    await app.press(UIStrings.SAVE_CARD);
    expect(screen.getByDisplayValue("41111111")).toBeTruthy();
    // Searches the requests and the whole store as text, so the number would be found wherever it
    // was put.
    expect(JSON.stringify([app.sent, app.store.getState()])).not.toContain("41111111");
  });
});
