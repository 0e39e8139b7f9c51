import type { AppStore } from "./store";

let store: AppStore | undefined;

/** Makes the store reachable for code outside the screen tree. Only types are imported here, so that everything below the slices may use it. */
export function injectStore(created: AppStore) {
  store = created;
}

export const getReduxStore = () => store;

/** The current state, for code that runs only once the app has started. */
export function getState() {
  if (!store) throw new Error("The store does not exist yet");
  return store.getState();
}

export const dispatch: AppStore["dispatch"] = ((action: Parameters<AppStore["dispatch"]>[0]) => {
  if (!store) throw new Error("The store does not exist yet");
  return store.dispatch(action);
}) as AppStore["dispatch"];
