import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../../store/featureSlice";
import type { SearchHistoryEntry } from "../../../store/session/coreSlice";

/** What the engine proposes before anything is typed. */
export type TrendingWords = {
  trending?: { name: string }[];
  /** With a picture and a link of their own, or without. */
  occasion?: SearchHistoryEntry[];
};

const initialState: { trendingList: TrendingWords } = {
  trendingList: { trending: [], occasion: [] },
};

export const TrendingDataSlice = createFeatureSlice({
  storeKey: "TrendingDataReducer",
  initialState,
  reducers: {
    setTrendingList: (state, { payload }: PayloadAction<{ data?: TrendingWords }>) => {
      state.trendingList = payload.data ?? {};
    },
  },
});

export const { setTrendingList, clearAll } = TrendingDataSlice.actions;
