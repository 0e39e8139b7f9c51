/*
 * Keeps a customer's arriving orders, two one-time password counts and a changed email address in
 * the store. Screens and request thunks change them through the exported actions. The orders
 * arrive wrapped in `data` and have a reducer of their own, while the other three fields share the
 * `setter` helper. `isLoading` and `errorMessage` aren't declared in the state type here.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice, setter } from "../../store/featureSlice";

type AccountDetailsState = {
  /** Orders on their way. */
  arrivingOrderList: Record<string, unknown>[];
  MaxOtpAllowed?: number;
  /** One-time passwords that may still be sent, in spite of its name. */
  completedOTPAttempts?: number;
  /** The shopper's new address, once the change is made. */
  updateEmail?: string;
};

const initialState: AccountDetailsState = {
  arrivingOrderList: [],
  MaxOtpAllowed: undefined,
  completedOTPAttempts: undefined,
  updateEmail: undefined,
};
const set = setter<AccountDetailsState>();

export const AccountDetailsSlice = createFeatureSlice({
  storeKey: "AccountDetailsReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    clearAll: (state) => {
      state.isLoading = false;
      state.errorMessage = "";
      state.arrivingOrderList = [];
    },
    setArrivingOrderList: (
      state,
      { payload }: PayloadAction<{ data: Record<string, unknown>[] }>,
    ) => {
      // The payload replaces the whole list and nothing is merged, so a caller passes all the
      // orders that are to remain.
      state.arrivingOrderList = payload.data;
    },
    setmMaxOtpAllowed: set("MaxOtpAllowed"),
    setCompletedOTPAttempts: set("completedOTPAttempts"),
    setUpdateEmail: set("updateEmail"),
  },
});

export const { setArrivingOrderList, setmMaxOtpAllowed, setCompletedOTPAttempts, setUpdateEmail } =
  AccountDetailsSlice.actions;
