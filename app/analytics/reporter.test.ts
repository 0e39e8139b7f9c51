import { apiClient } from "../api/http";
import type { AppConfig } from "../config/appConfig";
import { setAppConfig } from "../config/configSlice";
import { chooseSdks, sdks } from "../platform/sdks/sdks";
import { type Recorded, standIns } from "../platform/sdks/standIns";
import { setUserInfo } from "../screens/account/state/profileSlice";
import { dispatch, injectStore } from "../store/holder";
import { setAnalyticsFlags } from "../store/session/coreSlice";
import { createStore } from "../store/store";
import { logAddToCartEvent, logScreenView, viewItemAnalytics } from "./appAnalytics";
import { logCrashUserId, onSignInLog } from "./crashLog";
import { measureApiCalls, startTrace, stopTrace } from "./performance";
import { viewer } from "./shopper";

let recorded: Recorded[] = [];
/**
 * Flattens a call into its operation followed by its arguments, which keeps the expected lists
 * short.
 */
const values = () => recorded.map((call) => [call.operation, ...call.values]);

beforeEach(() => {
  recorded = [];
  chooseSdks(standIns((call) => recorded.push(call)));
  injectStore(createStore());
});

// The same product view is sent twice, with GA4 off and then on, and may show up once. The screen
// view in between arrives although GA4 is off.
test("a switch stops its own service only", async () => {
  dispatch(setAnalyticsFlags({ enableGA4: false }));
  await viewItemAnalytics({ brand: "bn" });
  await logScreenView("plp_screen");
  dispatch(setAnalyticsFlags({ enableGA4: true }));
  await viewItemAnalytics({ brand: "bn" });
  expect(values()).toEqual([
    ["logScreenView", expect.objectContaining({ screen_name: "plp_screen" })],
    ["logEvent", "view_item", { brand: "bn" }],
  ]);
});

// Covers both ways to fail: an error thrown during the call itself, and a promise that rejects
// later. The second is caught only because the reporter awaits what the sender returns.
test.each([
  [
    "throws",
    () => {
      throw new Error("no service");
    },
  ],
  ["rejects", () => Promise.reject(new Error("no service"))],
])("a service that %s doesn't disturb the screen", async (_, logEvent) => {
  // Only logEvent is swapped; the spread keeps the other recording functions of the service.
  chooseSdks({ appAnalytics: { ...sdks.appAnalytics, logEvent } });
  await expect(viewItemAnalytics({})).resolves.toBeUndefined();
});

test("before there is a store nothing is reported and nothing fails", async () => {
  // Without a store isOn reads undefined, which is not true, so the report counts as switched off
  // instead of throwing.
  injectStore(undefined as never);
  await viewItemAnalytics({});
  expect(recorded).toEqual([]);
});

test("amounts of the bag count as numbers", async () => {
  await logAddToCartEvent({ id: "1", quantity: "2", price: "999" });
  const items = [expect.objectContaining({ item_id: "1", quantity: 2, price: 999 })];
  // Quantity and price arrive as text and are sent as numbers; the value is their product, 2 x 999
  // = 1998.
  expect(values()).toEqual([["logAddToCart", { currency: "INR", value: 1998, items }]]);
});

test("a birthday that nobody gave isn't reported as one", () => {
  // The back end's way of saying that there is no birthday. Both the date and the age must come
  // out empty, not as an age counted from year 0.
  dispatch(setUserInfo({ data: { birthday: "0000-00-00" } }));
  expect(viewer()).toMatchObject({ dob: "", user_details: { age: "" } });
});

test("crash reports know a guest as 0 and a customer without a last name", async () => {
  await logCrashUserId(undefined);
  await onSignInLog({ id_customer: 8, firstname: "Asha" });
  // A missing last name leaves no trailing space in the username, and missing contact fields are
  // sent as empty text. The customer's number becomes text, as ids do for this SDK.
  expect(values()).toEqual([
    ["log", "log_user_id: 0"],
    ["setUserId", "0"],
    ["log", "log_user_data"],
    ["setUserId", "8"],
    ["setAttribute", "group", ""],
    ["setAttributes", { customerId: "8", email: "", mobile: "", username: "Asha" }],
  ]);
});

test("pages and requests are measured until they end", async () => {
  // A status of 201 rather than the usual 200, so the expected value can only come from this
  // answer.
  jest.spyOn(globalThis, "fetch").mockResolvedValue(new Response("{}", { status: 201 }));
  dispatch(setAppConfig({ APIBaseUrl: "https://main.test" } as AppConfig));
  const stop = measureApiCalls();
  const trace = await startTrace("Home Page");
  await apiClient.get("https://main.test", "/menu?new=1");
  await stopTrace(trace);
  stop();
  // The request stands before the page, though its measuring began later, because a measurement is
  // recorded when it stops. The expected url has lost its query.
  expect(values()).toEqual([
    [
      "request",
      "GET https://main.test/menu?new=1",
      { url: "/menu" },
      expect.objectContaining({ status: 201 }),
    ],
    [
      "trace",
      "HOME PAGE - DEV",
      expect.objectContaining({ buildVersion: "v29" }),
      expect.anything(),
    ],
  ]);
});
