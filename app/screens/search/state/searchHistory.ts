/*
 * Keeps the recent searches of the brands in one array of the store, where each brand that takes
 * part has a fixed place. Reading picks the selected brand's slot and checks its end time; a
 * change does the same, alters the entries and writes the table back with a new end time. An
 * expired slot already counts as empty before forgetExpired clears it.
 */
import type { SearchHistoryEntry, SearchHistorySlot } from "../../../store/session/coreSlice";
import { updateSearchHistory } from "../../../store/session/shopContent";
import type { AppThunk, RootState } from "../../../store/store";
import { DAY } from "../../../utils/text/times";
import { SearchIndexing } from "../../account/state/brandLists";

const EMPTY: SearchHistorySlot = { allHistory: [], duration: 0 };

/** Not all brands have a place in the table. */
const placeOf = ({ BrandReducer }: RootState) => SearchIndexing[BrandReducer.selectedApp ?? ""];

/**
 * No array has an element at -1, so a brand without a place reads as EMPTY.
 */
const slotOf = (state: RootState) =>
  state.CoreReducers.searchHistory[placeOf(state) ?? -1] ?? EMPTY;

/**
 * The field holds the moment at which the searches lapse, in milliseconds, not a length of time.
 * EMPTY has 0 and so is expired from the start.
 */
const isExpired = ({ duration }: SearchHistorySlot) => duration <= Date.now();

/** What was searched for in the selected brand, the newest last. */
export function recentSearches(state: RootState) {
  const slot = slotOf(state);
  return (isExpired(slot) ? EMPTY : slot).allHistory;
}

const maintainHistory =
  (slot: SearchHistorySlot): AppThunk =>
  (dispatch, getState) => {
    const place = placeOf(getState());
    if (place === undefined) return;
    const table = getState().CoreReducers.searchHistory;
    // The table grows to reach the place, without gaps. With two slots and place 4 it gets five: 0
    // and 1 stay, 2 and 3 are EMPTY, 4 is the new one.
    const slots = Array.from({ length: Math.max(table.length, place + 1) }, (_, at) =>
      at === place ? slot : (table[at] ?? EMPTY),
    );
    dispatch(updateSearchHistory(slots));
  };

/** Each change keeps the brand's searches for another day. Those whose day is over don't come back. */
const changeHistory =
  (change: (entries: SearchHistoryEntry[]) => SearchHistoryEntry[]): AppThunk =>
  (dispatch, getState) => {
    const slot = slotOf(getState());
    const allHistory = change(isExpired(slot) ? [] : slot.allHistory);
    dispatch(maintainHistory({ allHistory, duration: Date.now() + DAY }));
  };

const without = (entries: SearchHistoryEntry[], name: string) =>
  entries.filter((entry) => entry.name !== name);

/**
 * A repeated name moves to the end: a, b, c and then a again gives b, c, a.
 */
export const addHistory = (entry: SearchHistoryEntry) =>
  changeHistory((entries) => [...without(entries, entry.name), entry]);

export const deleteHistory = (name: string) => changeHistory((entries) => without(entries, name));

export const forgetExpired = (): AppThunk => (dispatch, getState) => {
  const slot = slotOf(getState());
  if (slot.allHistory.length > 0 && isExpired(slot)) dispatch(maintainHistory(EMPTY));
};
