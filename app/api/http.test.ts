/*
 * Exercises the HTTP core against a test back end, with an observer collecting finished calls. It
 * covers requests that are held back, failures, time-outs, and the merging of headers and
 * parameters. The observer is registered before each test and removed after it, so calls don't
 * reach the list of another test.
 */
import { startWithBackEnd } from "../../test/backEnd";
import { setAppConfig } from "../config/configSlice";
import { isOnline } from "../platform/network";
import { apiClient } from "./http";
import { HttpError, mergeHeaders, withParams } from "./httpClient";
import { type ApiCall, observeApi } from "./observers";

const HOST = "http://localhost:3000/api";
let app: Awaited<ReturnType<typeof startWithBackEnd>>;
let calls: ApiCall[];
let stop: () => void;

beforeEach(async () => {
  app = await startWithBackEnd();
  app.sent.length = 0;
  calls = [];
  stop = observeApi({ finished: (call) => calls.push(call) });
});
afterEach(() => stop());

test.each([
  ["offline", () => jest.mocked(isOnline).mockReturnValueOnce(false)],
  ["not configured", () => app.store.dispatch(setAppConfig(undefined))],
])("sends nothing while it is %s", async (_, prepare) => {
  prepare();
  expect(await apiClient.post(HOST, "/messages")).toBeNull();
  expect(app.sent).toEqual([]);
  expect(calls).toEqual([]);
});

test("a failure rejects with the reply, and observers hear of it", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  // The promise is kept so that two expectations can look at one request, which is why a single
  // call is recorded.
  const failure = apiClient.post(HOST, "/unknown", { shopid: 2 }, null, { a: 1 });
  await expect(failure).rejects.toBeInstanceOf(HttpError);
  await expect(failure).rejects.toMatchObject({ response: { status: 404 } });
  expect(calls).toMatchObject([{ succeeded: false, route: "/unknown", response: { status: 404 } }]);
});

test.each<[string, typeof fetch]>([
  [
    "never comes",
    (_, init) =>
      new Promise((_resolve, reject) => {
        // This answer settles when the signal aborts and at no other time, so the test passes only
        // if the time-out really aborts the fetch.
        init?.signal?.addEventListener("abort", () => reject(new Error("aborted")));
      }),
  ],
  [
    "breaks off",
    async () => Object.assign(new Response("{"), { text: () => new Promise<string>(() => {}) }),
  ],
])("gives up after its own time-out on an answer that %s", async (_, answer) => {
  globalThis.fetch = answer;
  // The fifth argument of `get` is the time-out, here 20 ms in place of the default of 15 seconds.
  await expect(apiClient.get(HOST, "/messages", null, null, 20)).rejects.toMatchObject({
    message: "No answer within 20 ms",
    response: undefined,
  });
});

test("headers merge without regard to case, and the caller's wins", () => {
  expect(mergeHeaders({ deviceid: "a", shopid: 2 }, { deviceId: "b", hash: undefined })).toEqual({
    deviceId: "b",
    shopid: "2",
  });
});

test("values in a query can't add parameters", () => {
  // Undefined values are left out, and an object travels as encoded JSON text.
  expect(withParams("/x?a=1", { q: "b&c=d", none: undefined, map: { e: 1 } })).toBe(
    "/x?a=1&q=b%26c%3Dd&map=%7B%22e%22%3A1%7D",
  );
});
