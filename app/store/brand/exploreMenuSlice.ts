/*
 * Keeps explore-page components under their brand's key, so storing one brand's menu leaves the
 * others' in place.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../featureSlice";

/** The components of each brand's explore page. */
const initialState: { eploreMenuData: Record<string, Record<string, unknown>> } = {
  eploreMenuData: {},
};

export const ExploreMenuSlice = createFeatureSlice({
  storeKey: "ExploreMenuReducer",
  initialState,
  reducers: {
    setExploreMenuData: (
      state,
      { payload }: PayloadAction<{ brandKey?: string; data?: Record<string, unknown> }>,
    ) => {
      const { brandKey, data } = payload;
      // Without a key or data the state stays as it is; an empty object counts as data and
      // replaces the brand's entry.
      if (brandKey && data) state.eploreMenuData[brandKey] = data;
    },
  },
});

export const { clearAll, setExploreMenuData } = ExploreMenuSlice.actions;
