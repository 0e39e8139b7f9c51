/*
 * Runs initAwsDetails against the back end app within the same process, so request, encryption and
 * storage are exercised together. Each test starts with a new store, no stored configuration and a
 * clock fixed at NOW. What counts is the answer, the address that reaches the store and how often
 * fetch was called.
 */
import { createApp } from "../../backend/app";
import { API_CONSTANTS } from "../api/constants";
import { secureStorage } from "../platform/secureStorage";
import { injectStore } from "../store/holder";
import { createStore } from "../store/store";
import { encryptText } from "../utils/storage/crypto";
import { initAwsDetails } from "./remoteConfig";

/**
 * Has to equal the key in remoteConfig.ts, or the stored cases below would write where nobody
 * reads.
 */
const STORED_AS = "awsSecretDetails";
const HOUR = 3_600_000;
const NOW = 1_800_000_000_000;

/**
 * A negative age puts the timestamp after NOW.
 */
const kept = (age: number, awsEnv = "DEV") =>
  secureStorage.write(
    STORED_AS,
    JSON.stringify({
      AppConfig: { APIBaseUrl: "kept" },
      lastFetchedTimestamp: NOW - age,
      awsEnv,
    }),
  );

const backEnd = createApp();
const online = async (input: RequestInfo | URL, init?: RequestInit) =>
  backEnd.fetch(new Request(input, init));

let store: ReturnType<typeof createStore>;
const baseUrl = () => store.getState().ConfigReducer.AppConfig?.APIBaseUrl;

beforeEach(async () => {
  store = createStore();
  injectStore(store);
  await secureStorage.remove(STORED_AS);
  jest.spyOn(Date, "now").mockReturnValue(NOW);
  global.fetch = jest.fn(online) as typeof fetch;
});

test("fetches, decrypts and keeps the configuration for an hour", async () => {
  expect(await initAwsDetails()).toBe(true);
  expect(baseUrl()).toMatch(/\/api$/);

  // An empty store with the storage left as it was stands for a second start: the address can then
  // come only from storage, and fetch stays at one call.
  store = createStore();
  injectStore(store);
  expect(await initAwsDetails()).toBe(true);
  expect(baseUrl()).toMatch(/\/api$/);
  expect(fetch).toHaveBeenCalledTimes(1);
});

// The age limit is exclusive: HOUR - 1 is still used, HOUR is fetched anew. An age of -24 hours
// counts as 24 hours, because the sign is dropped.
test.each([
  ["younger than an hour", () => kept(HOUR - 1), 0],
  ["an hour old", () => kept(HOUR), 1],
  ["from a day to come", () => kept(-24 * HOUR), 1],
  ["of another environment", () => kept(0, "SIT"), 1],
  ["damaged", () => secureStorage.write(STORED_AS, "{"), 1],
])("a stored configuration that is %s", async (_, store, fetched) => {
  await store();
  expect(await initAwsDetails()).toBe(true);
  expect(fetch).toHaveBeenCalledTimes(fetched);
});

const answerWith = (cipherText: string) =>
  Response.json({ success: true, results: { results: [cipherText] } });
/**
 * Stringified twice because getAwsDetails parses twice.
 */
const sealed = (record: object) =>
  encryptText(JSON.stringify(JSON.stringify(record)), API_CONSTANTS.AWS_DECRYPT_SECRET_KEY);

test.each([
  ["no connection", () => Promise.reject(new TypeError("offline"))],
  ["an answer that can't be read", async () => new Response("}{")],
  ["a refusal", async () => Response.json({ success: false })],
  ["another cipher", async () => answerWith("eHh4")],
  ["a configuration without addresses", async () => answerWith(sealed({ AppConfig: {} }))],
])("says so after %s, and keeps nothing", async (_, answer) => {
  global.fetch = jest.fn(answer) as typeof fetch;
  expect(await initAwsDetails()).toBe(false);
  // Nothing is dispatched or written until all checks have passed, so a failure leaves both places
  // empty.
  expect(baseUrl()).toBeUndefined();
  expect(await secureStorage.read(STORED_AS)).toBeNull();
});
