/*
 * Runs fetchRemoteData against a real store, with the dialogs, the links and the flag service
 * mocked, and checks isOlder on its own. The read helper feeds in a set of flags and returns the
 * arguments of the first dialog, from which the tests take the title or press a button. The flag
 * names rely on PLATFORM being "android" in the test run.
 */
import { systemAlert } from "../../platform/alert";
import { openUrl } from "../../platform/links";
import { type Flags, fetchFlags } from "../../platform/remoteFlags";
import { injectStore } from "../../store/holder";
import { createStore } from "../../store/store";
import { fetchRemoteData, isOlder } from "./remoteFlags";

jest.mock("../../platform/alert");
jest.mock("../../platform/links");
jest.mock("../../platform/remoteFlags");
// Only the version is replaced. PLATFORM stays the real one, and it decides which flags are looked
// at.
jest.mock("../../platform/device", () => ({
  ...jest.requireActual("../../platform/device"),
  getAppVersion: () => "3.9.0",
}));

const store = createStore();
// The code under test reaches the store through the holder, so this has to happen before the first
// read.
injectStore(store);

/**
 * Gives every flag the same source and returns the first dialog's title, message and buttons, or
 * an empty array when none was shown.
 */
async function read(values: Record<string, string>, source: "remote" | "default" = "remote") {
  // Without this, calls[0] could be a dialog of an earlier read.
  jest.clearAllMocks();
  const flags = Object.entries(values).map(([name, value]) => [name, { value, source }]);
  jest.mocked(fetchFlags).mockResolvedValue(Object.fromEntries(flags) as Flags);
  await fetchRemoteData();
  return jest.mocked(systemAlert).mock.calls[0] ?? [];
}

test.each([
  ["3.9.0", "3.10.0", true],
  ["3.10.0", "3.9.9", false],
  ["3.9.0", "3.9.5", false],
  ["2.12", "3.0", true],
])("%s is older than %s: %s", (version, than, result) => {
  expect(isOlder(version, than)).toBe(result);
});

// An undefined title means that no dialog may appear.
test.each<[what: string, flags: Record<string, string>, title: string | undefined]>([
  ["a newer version", { Android_storeAppVersion: "3.10.0" }, "Update Available"],
  [
    "one below the threshold",
    { Android_storeAppVersion: "3.11.0", Android_minVerThreshold: "3.10" },
    "Update Needed",
  ],
  ["the version that is installed", { Android_storeAppVersion: "3.9.4" }, undefined],
  ["the other platform's version", { Ios_storeAppVersion: "4.0" }, undefined],
  [
    "maintenance, which comes before updates",
    { Android_maintanceMode: "true", Android_storeAppVersion: "4.0" },
    "Maintenance Mode",
  ],
  [
    "a re-login of somebody else, after which nothing is looked at",
    { Relogin_Required: "true", User_Cred: "9", Android_maintanceMode: "true" },
    undefined,
  ],
])("%s", async (_, flags, title) => {
  // The update switch is on in every case, so a case without a dialog owes that to its own flags.
  expect((await read({ Android_forceUpdate: "true", ...flags }))[0]).toBe(title);
});

test("maintenance blocks the app, unless it is only a default", async () => {
  const flags = { Android_maintanceMode: "true", Android_maintanceTitle: "Back at 9" };
  expect(await read(flags, "default")).toEqual([]);
  const [, , buttons] = await read(flags);
  // Pressing the only button must bring the dialog back: one call from the read and one from the
  // press.
  buttons?.[0]?.onPress?.();
  expect(systemAlert).toHaveBeenCalledTimes(2);
});

test("only the address of a store is opened", async () => {
  const offer = { Android_forceUpdate: "true", Android_storeAppVersion: "4.0" };
  for (const android of ["javascript:alert(1)", "market://details?id=x"]) {
    const [, , buttons] = await read({ ...offer, android });
    // Without a threshold the dialog is the one that can be cancelled, and its second button opens
    // the store.
    buttons?.[1]?.onPress?.();
  }
  expect(jest.mocked(openUrl).mock.calls).toEqual([["market://details?id=x"]]);
});

test("switches keep their values when the service can't be reached", async () => {
  await read({ GA_Enabled: "true" });
  jest.mocked(fetchFlags).mockRejectedValue(new Error("offline"));
  // The failure is caught and logged inside, so this doesn't throw, and nothing is dispatched over
  // the values of the first read.
  await fetchRemoteData();
  expect(store.getState().CoreReducers).toMatchObject({ enableGA4: true, enableCT: false });
});
