import { isRecord } from "../api/reading";
import { AppConstants } from "../config/appConstants";
import { secureStorage } from "../platform/secureStorage";
import { storage } from "../platform/storage";
import { logError } from "../utils/logging/log";
import { signInMark } from "./signIn/signInMark";
import type { RootState } from "./store";

/** The slices that outlive a run. Each has an entry of its own, so that a change writes only that slice. */
const PERSISTED = [
  "CoreReducers",
  "CoreUserReducer",
  "hyperlocalReducer",
  "AfSlice",
  "CartReducers",
  "HomeReducers",
  "AppRatingReducer",
] as const satisfies (keyof RootState)[];
type PersistedKey = (typeof PERSISTED)[number];

const entry = (key: string) => `${AppConstants.REDUX_PERSIST_KEY}_${key}`;
const DEVICE = "deviceData"; // opens the customer's session, so it lies in the secure store
const WRITE_AFTER = 500;

/** What was stored, as far as it has the shape of today's state; a request that was running no longer is. */
export function mergeStored<S extends object>(initial: S, stored: unknown): S {
  if (!isRecord(stored)) return initial;
  const merged: Record<string, unknown> = Object.fromEntries(Object.entries(initial));
  for (const [name, value] of Object.entries(initial)) {
    const kept = stored[name];
    const sameShape =
      value === null || value === undefined
        ? kept !== undefined
        : typeof kept === typeof value &&
          Array.isArray(kept) === Array.isArray(value) &&
          kept !== null;
    if (sameShape && !/^is\w*Loading$/.test(name)) merged[name] = kept;
  }
  return merged as S;
}

/** An entry that can't be read is as good as none. */
async function readEntry(from: typeof storage | typeof secureStorage, key: string) {
  try {
    return JSON.parse((await from.read(entry(key))) ?? "null");
  } catch (error) {
    logError(error, "persistence", `read ${key}`);
    return null;
  }
}

async function readSlice(key: PersistedKey): Promise<unknown> {
  if (key !== "CoreReducers") return readEntry(storage, key);
  const [slice, deviceData] = await Promise.all([
    readEntry(storage, key),
    readEntry(secureStorage, DEVICE),
  ]);
  return { ...slice, deviceData };
}

/** The stored slices merged over their initial state. */
export async function restoreState(initial: RootState): Promise<Partial<RootState>> {
  const restored = await Promise.all(
    PERSISTED.map(async (key) => [key, mergeStored(initial[key], await readSlice(key))]),
  );
  return Object.fromEntries(restored);
}

async function writeSlice(key: PersistedKey, slice: RootState[PersistedKey]) {
  if (key === "CoreReducers") {
    const { deviceData, ...open } = slice as RootState["CoreReducers"];
    await secureStorage.write(entry(DEVICE), JSON.stringify(deviceData));
    return storage.write(entry(key), JSON.stringify(open));
  }
  return storage.write(entry(key), JSON.stringify(slice));
}

/** What must be stored before the next request: who the customer is, and what is out of the bag for a moment. */
const urgentOf = ({ CoreUserReducer, CoreReducers, CartReducers }: RootState) =>
  `${CoreUserReducer.customerId} ${CoreReducers.deviceData.deviceToken} ${CartReducers.offered.length}`;

/** Writes changed slices a moment after their change, one write at a time for each; what is urgent at once. */
export function keepStored(store: {
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}) {
  let written = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<unknown> = Promise.resolve();
  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    const changed = PERSISTED.filter((key) => state[key] !== written[key]);
    const hasSignedIn =
      state.CoreUserReducer.isLoggedIn &&
      state.CoreUserReducer.userLogin !== written.CoreUserReducer.userLogin;
    written = state;
    writing = writing.then(async () => {
      const failed: PersistedKey[] = [];
      await Promise.all(
        changed.map((key) =>
          writeSlice(key, state[key]).catch((error) => {
            failed.push(key);
            logError(error, "persistence", key);
          }),
        ),
      );
      if (hasSignedIn && !failed.includes("CoreUserReducer")) await signInMark.clear();
    });
  };
  return store.subscribe(() => {
    if (urgentOf(store.getState()) !== urgentOf(written)) write();
    else if (!timer && PERSISTED.some((key) => store.getState()[key] !== written[key])) {
      timer = setTimeout(write, WRITE_AFTER);
    }
  });
}
