import type { PayloadAction } from "@reduxjs/toolkit";
import type { CategoryBanner } from "../../../api/productLists";
import { createFeatureSlice } from "../../../store/featureSlice";

type CLPL2State = {
  /** The tiles of the block that shops by category, which a landing page keeps here between visits. */
  clpBannerData: CategoryBanner[];
};

const initialState: CLPL2State = { clpBannerData: [] };

/** Beside the second-level lists themselves, which keep their own state. */
export const CLPL2Slice = createFeatureSlice({
  storeKey: "CLPL2Reducers",
  initialState,
  reducers: {
    setClpBannerData: (state, { payload }: PayloadAction<{ data: CategoryBanner[] }>) => {
      state.clpBannerData = payload.data;
    },
  },
});

export const { setClpBannerData } = CLPL2Slice.actions;
