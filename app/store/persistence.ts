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
const WRITE_AFTER = 500;

type Place = typeof storage | typeof secureStorage;

/**
 * Fields with an entry of their own: products and menus are most of a slice, and would be written with each page that
 * opens; the device's data opens the customer's session, so it lies in the secure store.
 */
const APART: Partial<Record<PersistedKey, Record<string, Place>>> = {
  CoreReducers: { deviceData: secureStorage, brandMenuData: storage },
  HomeReducers: { recomProductsData: storage },
  CartReducers: { topPicks: storage, recentlyViewed: storage },
};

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
async function readEntry(from: Place, key: string) {
  try {
    return JSON.parse((await from.read(entry(key))) ?? "null");
  } catch (error) {
    logError(error, "persistence", `read ${key}`);
    return null;
  }
}

async function readSlice(key: PersistedKey): Promise<unknown> {
  const apart = Object.entries(APART[key] ?? {});
  const [slice, ...fields] = await Promise.all([
    readEntry(storage, key),
    ...apart.map(async ([field, place]) => [field, await readEntry(place, field)]),
  ]);
  return { ...slice, ...Object.fromEntries(fields) };
}

/** The stored slices merged over their initial state. */
export async function restoreState(initial: RootState): Promise<Partial<RootState>> {
  const restored = await Promise.all(
    PERSISTED.map(async (key) => [key, mergeStored(initial[key], await readSlice(key))]),
  );
  return Object.fromEntries(restored);
}

/** `held` is what the fields' own entries hold. */
async function writeSlice(key: PersistedKey, slice: object, held: Map<string, unknown>) {
  const apart = APART[key] ?? {};
  const others: Record<string, unknown> = {};
  for (const [field, value] of Object.entries(slice)) {
    const place = apart[field];
    if (!place) others[field] = value;
    else if (held.get(field) !== value) {
      await place.write(entry(field), JSON.stringify(value));
      held.set(field, value);
    }
  }
  await storage.write(entry(key), JSON.stringify(others));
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
  const held = new Map(
    PERSISTED.flatMap((key) =>
      Object.entries(written[key]).filter(([field]) => APART[key]?.[field]),
    ),
  );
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
          writeSlice(key, state[key], held).catch((error) => {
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
