/*
 * Checks the cache through the storage beneath it, on a clock that the tests move by hand. An
 * entry is two stored items, the value and its expiry, so the tests look at the keys as well as at
 * the answers.
 */
import { storage } from "../../platform/storage";
import { CacheHelper } from "./cache";

beforeEach(() => jest.useFakeTimers({ now: new Date("2026-01-31T18:45:00Z") }));
afterEach(() => jest.useRealTimers());

test("keeps a value until its time is over, then forgets it", async () => {
  expect(await CacheHelper.saveCache("words", ["linen"], 60)).toEqual(["linen"]);
  // 60 seconds after the faked start.
  expect(await storage.read("cache_wordsTTL")).toBe("2026-01-31T18:46:00.000Z");
  jest.setSystemTime(new Date("2026-01-31T18:45:59Z"));
  expect(await CacheHelper.getCache("words")).toEqual(["linen"]);
  // The expiry itself is already too late: a value is returned only while its expiry lies ahead of
  // now.
  jest.setSystemTime(new Date("2026-01-31T18:46:00Z"));
  expect(await CacheHelper.getCache("words")).toBeNull();
  expect(await storage.keys()).toEqual([]);
});

test("forgets with the next value what nobody asked for in time", async () => {
  await CacheHelper.saveCache("12.97_77.64", "Ferrow Towers", 60);
  jest.setSystemTime(new Date("2026-01-31T18:46:00Z"));
  await CacheHelper.saveCache("words", ["linen"], 60);
  // saveCache doesn't wait for its clean-up, so that has to finish before the keys are read.
  await jest.runAllTimersAsync();
  expect(await storage.keys()).toEqual(["cache_wordsTTL", "cache_words"]);
});

test("takes a damaged value for none", async () => {
  await CacheHelper.saveCache("words", ["linen"], 60);
  // The expiry still holds, so getCache reaches the broken JSON and has to answer null instead of
  // throwing.
  await storage.write("cache_words", "[");
  expect(await CacheHelper.getCache("words")).toBeNull();
});

test("clears nothing but the cache", async () => {
  await storage.write("STORE_LOCATION_DETAILS", "{}");
  await CacheHelper.saveCache("words", 1, 60);
  await CacheHelper.clearAll();
  expect(await storage.keys()).toEqual(["STORE_LOCATION_DETAILS"]);
});
