import type { AppStore, RootState } from "../../../store/store";

/**
 * The store as one product page sees it. All product pages share their state; while another page has it, this one
 * lies beneath and must neither change nor ask for anything, so for it the whole state stands still.
 */
export function pageView(store: AppStore) {
  let own: number | undefined;
  let seen: RootState = store.getState();
  const isOwner = () => store.getState().PDPReducers.page === own;
  const getState = () => {
    if (isOwner()) seen = store.getState();
    return seen;
  };
  return {
    store: { ...store, getState } satisfies AppStore,
    isOwner,
    /** To be called when the page has put its product into the state. */
    takeOver: () => {
      own = store.getState().PDPReducers.page;
    },
  };
}
