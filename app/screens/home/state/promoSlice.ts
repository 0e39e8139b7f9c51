import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../../store/featureSlice";
import type { AemComponent } from "../../../utils/cms";

/** A short message over a brand's pages. */
export type PromoStripEntry = AemComponent & {
  /** HTML. */
  textApp?: string;
  textColor?: string;
  stripColor?: string;
  endInLabel?: string;
  /** It runs sideways. */
  scrollContent?: boolean;
  withClose?: boolean;
  targetLinkA?: string;
  // Where it shows
  allBrandPages?: boolean;
  blpOrClp?: boolean;
  homePage?: boolean;
  pdp?: boolean;
  plp?: boolean;
  // For whom the headline shows it
  messageType?: string;
  appDevice?: string;
  genericDevice?: boolean;
};

type PromoState = {
  /** By brand. */
  brandPromoStripData: Record<string, PromoStripEntry[]>;
  isStripClosed: boolean;
  /** The shops in which a strip was closed. */
  closedStoreId: number[];
};

const initialState: PromoState = {
  brandPromoStripData: {},
  isStripClosed: false,
  closedStoreId: [],
};

export const PromostripSlice = createFeatureSlice({
  storeKey: "PromostripReducer",
  initialState,
  reducers: {
    /** With new messages, what was closed is open again. */
    setPromoStripList: (
      state,
      { payload }: PayloadAction<{ brandKey?: string; data?: PromoStripEntry[] }>,
    ) => {
      const { brandKey, data } = payload;
      if (!brandKey || !data) return;
      state.brandPromoStripData[brandKey] = data;
      state.isStripClosed = false;
      state.closedStoreId = [];
    },
    setStripClosed: (state, { payload }: PayloadAction<{ storeId: number }>) => {
      state.isStripClosed = true;
      state.closedStoreId.push(payload.storeId);
    },
  },
});

export const { setPromoStripList, setStripClosed } = PromostripSlice.actions;
