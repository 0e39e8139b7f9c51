/*
 * Checks the call log from entry to clipboard: its length and order, its switch, the masking of
 * secrets, and which API calls enter it. Entries go through the real store, so each test gets a
 * fresh one with logging switched on; otherwise `addLogToClipboard` would drop everything.
 */
import { apiClient } from "../../api/http";
import type { AppConfig } from "../../config/appConfig";
import { setAppConfig } from "../../config/configSlice";
import { copyText } from "../../platform/clipboard";
import { dispatch, injectStore } from "../holder";
import { disableLogsCopyBtn, enableLogsCopyBtn } from "../session/coreSlice";
import { createStore } from "../store";
import { addLogToClipboard, copyClipboard, getLogFromClipboard, logApiCalls } from "./callLog";

beforeEach(() => {
  injectStore(createStore());
  dispatch(enableLogsCopyBtn());
});

test("keeps the latest hundred entries, newest first, while switched on", () => {
  // This adds 101 entries, 0 to 100, so "0" falls off the end: "100" is at index 0 and "1" at
  // index 99.
  for (let at = 0; at <= 100; at++) addLogToClipboard({ route: String(at), mode: "API" });
  dispatch(disableLogsCopyBtn());
  addLogToClipboard({ route: "unseen", mode: "API" });
  const routes = getLogFromClipboard().map(({ route }) => route);
  expect([routes.length, routes[0], routes[99]]).toEqual([100, "100", "1"]);
});

test("copies an entry without its secrets", () => {
  addLogToClipboard({ route: "Req: cardTxn", mode: "juspay", data: { cardNumber: "4111" } });
  // Only one entry exists, so position 1 is empty and nothing may be copied.
  copyClipboard(1);
  expect(copyText).not.toHaveBeenCalled();
  copyClipboard(0);
  expect(copyText).toHaveBeenCalledWith(expect.stringContaining('"data":{"cardNumber":"******"}'));
});

test("enters what is sent, with the answer, also a refusing one", async () => {
  dispatch(setAppConfig({ APIBaseUrl: "https://main.test" } as AppConfig));
  // A body can be read only once, so each fetch gets a new `Response`.
  const answer = () => new Response('{"success":false,"accessToken":"t"}', { status: 500 });
  jest.spyOn(globalThis, "fetch").mockImplementation(async () => answer());
  const stop = logApiCalls();
  await apiClient.get("https://main.test", "/messages").catch(() => {});
  await apiClient
    .post("https://main.test", "/otp", { hash: "h" }, null, { otp: "1234" })
    .catch(() => {});
  stop();
  // One entry, though two calls were made: a get is not logged. The hash, the code and the token
  // in the answer are all covered.
  expect(getLogFromClipboard()).toEqual([
    expect.objectContaining({
      route: "/otp",
      requestType: "post",
      status: 500,
      headers: expect.objectContaining({ hash: "******" }),
      data: { otp: "******" },
      response: expect.objectContaining({ data: { success: false, accessToken: "******" } }),
    }),
  ]);
});
