/*
 * Keeps in the store a list of the screens whose requests failed. An observer of finished API
 * calls works out the next list from the current one and stores it. Nothing is recorded until
 * watchApiErrors has been called.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { type ErrRow, withOutcome } from "../../../api/errorMap";
import { observeApi } from "../../../api/observers";
import { createFeatureSlice } from "../../../store/featureSlice";
import { dispatch, getState } from "../../../store/holder";

type CollectionLandingState = {
  /** Which screens could not load; empty until one fails. */
  checkApiErrData: readonly ErrRow[];
};

const initialState: CollectionLandingState = { checkApiErrData: [] };

export const CollectionLandingSlice = createFeatureSlice({
  storeKey: "CollectionLandingReducers",
  initialState,
  reducers: {
    setCheckApiErrDataa: (
      state: CollectionLandingState,
      { payload }: PayloadAction<{ data: readonly ErrRow[] }>,
    ) => {
      state.checkApiErrData = payload.data;
    },
  },
});

const { setCheckApiErrDataa } = CollectionLandingSlice.actions;

/** Keeps the list of failed screens from now on. */
export const watchApiErrors = () =>
  observeApi({
    finished: (call) => {
      // Read afresh at each finished call, so that an outcome stored a moment ago isn't lost.
      const list = getState().CollectionLandingReducers.checkApiErrData;
      const next = withOutcome(list, call);
      // Compares references: the same list means that the call changed nothing, and the store is
      // left alone.
      if (next !== list) dispatch(setCheckApiErrDataa({ data: next }));
    },
  });
