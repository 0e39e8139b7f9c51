/*
 * Tests `checkAppVersion` with the update and analytics modules mocked, a real store and faked
 * navigation routes. The checker remembers a waiting package in module state, which
 * `clearAllMocks` doesn't touch, so the order of the tests counts. The last one leaves a package
 * waiting, and a test placed after it would not begin with a search.
 */
import { CTOTAEvent } from "../../analytics/crm/app";
import { downloadUpdate, findUpdate, restartWithUpdate } from "../../platform/updates";
import { stateRestored } from "../../store/actions";
import { injectStore } from "../../store/holder";
import { hideLoginModal, showLoginModal } from "../../store/signIn/loginSlice";
import { createStore } from "../../store/store";
import { ROUTE_NAMES } from "../routes";
import { navigationRef } from "../service";
import { checkAppVersion } from "./checkAppVersion";

jest.mock("../../platform/updates");
jest.mock("../../analytics/crm/app");

const store = createStore();
injectStore(store);
/**
 * Fakes the root routes, among which the checker looks for checkout and payment polling.
 */
const show = (...names: string[]) =>
  jest.spyOn(navigationRef, "getRootState").mockReturnValue({
    routes: names.map((name) => ({ name, key: name })),
  } as ReturnType<typeof navigationRef.getRootState>);
const reported = () => jest.mocked(CTOTAEvent).mock.calls.map(([status]) => status);

// Clearing drops recorded calls but keeps mocked return values, so the routes of the test before
// must be overwritten here.
beforeEach(() => {
  jest.clearAllMocks();
  show(ROUTE_NAMES.MENU);
});

test("a failed check is reported and leaves the app alone", async () => {
  jest.mocked(findUpdate).mockRejectedValueOnce(new Error("offline"));
  await checkAppVersion();
  expect(reported()).toEqual(["UNKNOWN_ERROR"]);
});

test("a mandatory package waits for the next start", async () => {
  jest.mocked(findUpdate).mockResolvedValueOnce({ isMandatory: true, bytes: 5 });
  await checkAppVersion();
  expect(reported()).toEqual(["DOWNLOADING_PACKAGE", "INSTALLING_UPDATE", "UPDATE_INSTALLED"]);
  // A mandatory package doesn't set the waiting flag, so this call searches again and doesn't come
  // to the restart branch.
  await checkAppVersion();
  expect(restartWithUpdate).not.toHaveBeenCalled();
});

test("another installs when the shopper returns, but not from a short errand or amid signing in or paying", async () => {
  jest.mocked(findUpdate).mockResolvedValue({ isMandatory: false, bytes: 5 });
  // Downloads the package and marks it as waiting. Each later call in this test only decides
  // whether to restart.
  await checkAppVersion();

  // Without an argument the time away is `Infinity`, so it can't be what holds the restart back.
  // The open sign-in, a checkout beneath another screen and a running payment are tried one at a
  // time.
  store.dispatch(showLoginModal());
  await checkAppVersion();
  store.dispatch(hideLoginModal());
  show(ROUTE_NAMES.MENU, ROUTE_NAMES.CHECKOUT, ROUTE_NAMES.ADD_ADDRESS);
  await checkAppVersion();
  show(ROUTE_NAMES.MENU, ROUTE_NAMES.PDP);
  const { PaymentAttemptReducer } = store.getState();
  const paying = { ...PaymentAttemptReducer, attempt: { phase: "inSdk" } } as const;
  store.dispatch(stateRestored({ PaymentAttemptReducer: paying }));
  await checkAppVersion();
  store.dispatch(stateRestored({ PaymentAttemptReducer }));
  expect(downloadUpdate).toHaveBeenCalledTimes(1);
  expect(restartWithUpdate).not.toHaveBeenCalled();

  // One minute is less than the five of `ERRAND`, so with nothing else busy the time alone
  // prevents the restart.
  await checkAppVersion(60_000);
  expect(restartWithUpdate).not.toHaveBeenCalled();
  await checkAppVersion();
  expect(restartWithUpdate).toHaveBeenCalledTimes(1);
});
