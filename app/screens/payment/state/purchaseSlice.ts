import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { AppThunk } from "../../../store/store";
import type { CartResponse } from "../../bag/state/cartRecords";
import { attemptMoved } from "./attemptSlice";
import { setPaymentError } from "./paymentSlice";

type PurchaseState = {
  /** The carts that are paid from. The bag's own copies are priced for another page and place. */
  checkoutCartData?: CartResponse;
  buyCartData?: CartResponse;
  /** The address that the back end has taken for the cart. */
  acceptedAddressId?: number;
  /** Changes that the cart on show doesn't have yet. */
  changes: number;
  /** The last read of the cart failed. */
  isOutdated: boolean;
};

const initialState: PurchaseState = { changes: 0, isOutdated: false };
const set = setter<PurchaseState>();

export const PurchaseSlice = createFeatureSlice({
  storeKey: "PurchaseReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    setCheckoutCartData: set("checkoutCartData"),
    /** The back end may send the bag's other rows along. */
    setBuyCartData: (state, { payload }: PayloadAction<CartResponse>) => {
      const results = payload.results?.map((cart) => ({
        ...cart,
        products: cart.products?.filter(({ buy_now }) => Number(buy_now) === 1),
      }));
      state.buyCartData = { ...payload, results };
    },
    setAcceptedAddress: set("acceptedAddressId"),
    setOutdated: set("isOutdated"),
    countChange: (state, { payload }: PayloadAction<1 | -1>) => {
      state.changes = Math.max(state.changes + payload, 0);
    },
    clearPurchase: ({ changes, isLoading, errorMessage }) => ({
      ...initialState,
      changes,
      isLoading,
      errorMessage,
    }),
  },
});

export const {
  setCheckoutCartData,
  setBuyCartData,
  setAcceptedAddress,
  setOutdated,
  countChange,
  clearPurchase,
} = PurchaseSlice.actions;

/** Forgets the last purchase. A payment that is under way or undecided stays. */
export const resetPaymentSlices = (): AppThunk => (dispatch) => {
  dispatch(clearPurchase());
  dispatch(setPaymentError(""));
  dispatch(attemptMoved({ type: "reset" }));
};
