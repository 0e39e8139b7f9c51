import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../../store/featureSlice";
import type { CartItem } from "./cartRecords";

type Id = number | string;

/** What the shopper wants a row to be; a quantity of 0 removes it. */
export type Choice = { quantity: number; size?: string; sizeId?: Id };

type CartActionsState = {
  /** The server's bag may differ from the one on show: it was changed, or could not be read. */
  isOutdated: boolean;
  /** Choices that the bag on show doesn't have yet, by row. */
  chosen: Record<string, Choice>;
  /** Rows that were taken out to be put back afresh, and then could not be. */
  offered: CartItem[];
};

const initialState: CartActionsState = { isOutdated: false, chosen: {}, offered: [] };

/** What happens between a change of the bag and the answer that shows it. */
export const CartActionsSlice = createFeatureSlice({
  storeKey: "CartActionsReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    bagOutdated: (state) => {
      state.isOutdated = true;
    },
    bagUpToDate: (state) => {
      state.isOutdated = false;
      state.chosen = {};
    },
    choose: (state, { payload }: PayloadAction<{ row: string; choice: Choice }>) => {
      state.chosen[payload.row] = payload.choice;
    },
    dropChoice: (state, { payload }: PayloadAction<string>) => {
      delete state.chosen[payload];
    },
    offerRow: (state, { payload }: PayloadAction<CartItem>) => {
      state.offered.push(payload);
    },
    withdrawRow: (state, { payload }: PayloadAction<CartItem>) => {
      state.offered = state.offered.filter(
        ({ id_cart_product }) => id_cart_product !== payload.id_cart_product,
      );
    },
  },
});

export const { bagOutdated, bagUpToDate, choose, dropChoice, offerRow, withdrawRow } =
  CartActionsSlice.actions;
