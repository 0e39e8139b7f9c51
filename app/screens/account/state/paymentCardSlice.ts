/*
 * Holds the saved payment cards as loose records and replaces the list whole on each load, so a
 * card that is absent from the payload disappears.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../../store/featureSlice";

export type SavedCard = Record<string, unknown>;

const initialState: { paymentCardList: SavedCard[] } = { paymentCardList: [] };

export const PaymentCardSlice = createFeatureSlice({
  storeKey: "PaymentCardReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    setPaymentCardList: (state, { payload }: PayloadAction<{ data: SavedCard[] }>) => {
      state.paymentCardList = payload.data;
    },
  },
});

export const { setPaymentCardList } = PaymentCardSlice.actions;
