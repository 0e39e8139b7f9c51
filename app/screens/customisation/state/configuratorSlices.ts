import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { CartItem } from "../../bag/state/cartRecords";
import type { Category, CustomProduct, Found, Option } from "./readers";

type State = {
  /** Of the brand whose products are put together. */
  shopId?: number;
  status: "loading" | "ready" | "failed";
  category?: Category;
  /** The last search, from which the steps take their options. */
  found: Found;
  /** From 0; the preview comes after the last. */
  step: number;
  /** What is tapped on this step and not yet confirmed. */
  pick?: Option;
  /** What is confirmed, from the first step on and without gaps. */
  overAllFilters: Option[];
  /** The product that the choices so far make; in the preview, the finished one. */
  product?: CustomProduct;
  isAdded: boolean;
  /** A line of the bag that waits to be edited, and how many were handed over. */
  productFromCart?: CartItem;
  handOvers: number;
};

const noChoices = {
  step: 0,
  pick: undefined,
  overAllFilters: [],
  product: undefined,
  isAdded: false,
};
const initialState: State = {
  ...noChoices,
  status: "loading",
  found: { products: [], options: {} },
  handOvers: 0,
};

type Made = { choices: Option[]; product: CustomProduct; found: Found };

const configuratorSlice = (storeKey: "CSReducer" | "BNCustomReducer") =>
  createFeatureSlice({
    storeKey,
    initialState,
    reducers: {
      setProductFromCart: (state, { payload }: PayloadAction<CartItem>) => {
        state.productFromCart = payload;
        state.handOvers++;
      },
      started: (state, { payload: shopId }: PayloadAction<number | undefined>) => {
        Object.assign(state, noChoices, { shopId, status: "loading", productFromCart: undefined });
      },
      loaded: (state, { payload }: PayloadAction<{ category: Category; found: Found }>) => {
        Object.assign(state, payload, { status: "ready" });
      },
      failed: (state) => {
        state.status = "failed";
      },
      picked: setter<State>()("pick"),
      /** Goes to the step after these choices. Later choices are kept if these are the same as before. */
      confirmed: (state, { payload: { choices, product, found } }: PayloadAction<Made>) => {
        const isSame = choices.every(({ key }, at) => key === state.overAllFilters[at]?.key);
        if (!isSame) state.overAllFilters = choices;
        Object.assign(state, { product, found, step: choices.length, pick: undefined });
      },
      jumped: (state, { payload }: PayloadAction<{ step: number; found: Found }>) => {
        Object.assign(state, payload, { pick: undefined, isAdded: false });
      },
      added: (state) => {
        state.isAdded = true;
      },
    },
  });

/** Custom shirts. */
export const CS = configuratorSlice("CSReducer");
/** Custom jeans. */
export const BNCustom = configuratorSlice("BNCustomReducer");
