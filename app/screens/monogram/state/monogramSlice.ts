import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../../store/featureSlice";

export const MonogramSlice = createFeatureSlice({
  storeKey: "MonogramReducer",
  /** While the editor's transition settles, the product page hides its footer. */
  initialState: { isBackLoad: false },
  reducers: {
    setIsBackLoad: (state, { payload }: PayloadAction<{ data: boolean }>) => {
      state.isBackLoad = payload.data;
    },
  },
});

export const { setIsBackLoad } = MonogramSlice.actions;
