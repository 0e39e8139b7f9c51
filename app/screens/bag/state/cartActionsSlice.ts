import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../../store/featureSlice";

type Id = number | string;

/** What the shopper wants a row to be; a quantity of 0 removes it. */
export type Choice = { quantity: number; size?: string; sizeId?: Id };

type CartActionsState = {
  /** The server's bag may differ from the one on show: it was changed, or could not be read. */
  isOutdated: boolean;
  /** Choices that the bag on show doesn't have yet, by row. */
  chosen: Record<string, Choice>;
};

const initialState: CartActionsState = { isOutdated: false, chosen: {} };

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
  },
});

export const { bagOutdated, bagUpToDate, choose, dropChoice } = CartActionsSlice.actions;
