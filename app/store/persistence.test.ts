/*
 * Checks that kept slices survive a restart, by writing from one store and restoring into another.
 * `keepStored` listens to a store, changes are dispatched, fake time runs past the write delay,
 * and `restoreState` reads the entries back. The tests share one storage and depend on their
 * order: the last one reads the route and token that the first restart test left there.
 */
import type { UnknownAction } from "@reduxjs/toolkit";
import { secureStorage } from "../platform/secureStorage";
import { storage } from "../platform/storage";
import { setRCSValue, setRecomProductsData } from "../screens/home/state/homeSlice";
import { stateRestored } from "./actions";
import { injectStore } from "./holder";
import { keepStored, mergeStored, restoreState } from "./persistence";
import { setCurrentRouteName, setDeviceData } from "./session/coreSlice";
import { showLoginModal } from "./signIn/loginSlice";
import { createStore } from "./store";

test.each([
  ["a new field keeps its initial value", { a: 1, b: "new" }, { a: 2 }, { a: 2, b: "new" }],
  ["a field that is gone is dropped", { a: 1 }, { a: 2, old: 3 }, { a: 2 }],
  [
    "a field of another kind is dropped",
    { list: [1], map: {} },
    { list: {}, map: null },
    { list: [1], map: {} },
  ],
  [
    "a request that was running no longer is",
    { isLoading: false },
    { isLoading: true },
    { isLoading: false },
  ],
  ["a damaged slice starts afresh", { a: 1 }, "x", { a: 1 }],
])("%s", (_, initial, stored, merged) => {
  // The merge walks the initial fields, so `old` is never copied. `{}` for a list fails the array
  // check, and null needs a check of its own, as its `typeof` is "object" like that of `map`.
  expect(mergeStored<object>(initial, stored)).toEqual(merged);
});

test("a new run has the kept slices, and the session token never lies open", async () => {
  jest.useFakeTimers();
  const first = createStore();
  injectStore(first);
  keepStored(first);
  const results = { deviceToken: "secret.token", hash: "h" };
  // A new device token is urgent and written at once, while the route name below waits for the
  // timer.
  first.dispatch(setDeviceData({ data: { results } }));
  first.dispatch(setCurrentRouteName("Home"));
  first.dispatch(showLoginModal());
  // 1000 ms is past the 500 ms delay, and the async variant also lets the promised writes settle.
  await jest.advanceTimersByTimeAsync(1000);

  const texts = await Promise.all((await storage.keys()).map(storage.read));
  expect(texts.join()).toContain("Home");
  // `deviceData` has its entry in the secure store, so the token must not turn up in any plain
  // entry.
  expect(texts.join()).not.toContain("secret.token");

  const second = createStore();
  second.dispatch(stateRestored(await restoreState(second.getState())));
  const { CoreReducers, LoginReducer } = second.getState();
  expect(CoreReducers).toMatchObject({ currentRouteName: "Home", deviceData: results });
  // `LoginReducer` is not among the persisted slices, so an open modal is closed again in the next
  // run.
  expect(LoginReducer.loginModalVisible).toBe(false);
});

test("products are written when they change, or when that failed, and not with what lies beside them", async () => {
  jest.useFakeTimers();
  const store = createStore();
  injectStore(store);
  keepStored(store);
  const write = jest.spyOn(storage, "write");
  const written = async (change: UnknownAction) => {
    // This empties the recorded calls but keeps the queued rejection, so the first change still
    // meets the failure.
    write.mockClear();
    store.dispatch(change);
    await jest.advanceTimersByTimeAsync(1000);
    // The last part of the entry's key is the name of the field or slice.
    return write.mock.calls.map(([key]) => key.split("_").at(-1));
  };
  const data = { "home.rail": { hits: [] } };

  write.mockRejectedValueOnce(new Error("full"));
  // The field is written before its slice, so its failure ends that round and `HomeReducers` is
  // not reached.
  expect(await written(setRecomProductsData({ data }))).toEqual(["recomProductsData"]);
  // The failed products were not noted as held, so the next change of the slice writes them again,
  // though they are the same object.
  expect(await written(setRCSValue({ data: "a" }))).toEqual(["recomProductsData", "HomeReducers"]);
  expect(await written(setRCSValue({ data: "b" }))).toEqual(["HomeReducers"]);

  const next = createStore();
  const { HomeReducers } = await restoreState(next.getState());
  expect(HomeReducers).toMatchObject({ recomProductsData: data, rcsValue: "b" });
});

test("an entry that can't be read costs only itself", async () => {
  const initial = createStore().getState();
  const restored = async () => (await restoreState(initial)).CoreReducers;
  const session = jest.spyOn(secureStorage, "read").mockRejectedValue(new Error("no key"));
  // Only `deviceData` falls back to its initial value; the route comes from the slice's own entry.
  expect(await restored()).toMatchObject({
    currentRouteName: "Home",
    deviceData: initial.CoreReducers.deviceData,
  });

  session.mockRestore();
  const slice = (await storage.keys()).find((key) => key.endsWith("_CoreReducers")) ?? "";
  // A lone brace is not valid JSON, so the slice reads as null while the secure entry still gives
  // the token.
  await storage.write(slice, "{");
  expect(await restored()).toMatchObject({
    currentRouteName: "",
    deviceData: { deviceToken: "secret.token" },
  });
});
