import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../store/featureSlice";

/** A link that was followed: its whole text, the parts of its path, and its query. */
export type LinkRecord = { url?: string; path?: string[]; query?: Record<string, string> };

type AfState = {
  /** What the attribution service calls this installation. */
  appsflyer_id: string;
  /** The last link, until a sign-in or registration has named it as its campaign. */
  utmParameters?: LinkRecord;
};

const initialState: AfState = { appsflyer_id: "", utmParameters: {} };

export const AfSlice = createFeatureSlice({
  storeKey: "AfSlice",
  initialState,
  reducers: {
    set_appsflyer_id: (state, { payload }: PayloadAction<{ data: string }>) => {
      state.appsflyer_id = payload.data;
    },
    set_af_utm_parameters: (state, { payload }: PayloadAction<{ data?: LinkRecord }>) => {
      state.utmParameters = payload.data;
    },
  },
});

export const { set_appsflyer_id, set_af_utm_parameters } = AfSlice.actions;
