import * as v from "valibot";
import { amount, text } from "../../../api/reading";
import { createFeatureSlice, setter } from "../../../store/featureSlice";

export const adviceReader = v.union([text, v.object({ a: amount, b: amount })]);
/** The name of a size, or waist and length. */
export type AdvisedSize = v.InferOutput<typeof adviceReader>;

type PrimeAiState = {
  /** An empty text before any advice; "-1" and "NONE" when the service has none to give. */
  primeAiRecomSize: AdvisedSize;
  primeAiSizeOutOfStock: boolean;
};

const initialState: PrimeAiState = { primeAiRecomSize: "", primeAiSizeOutOfStock: false };
const set = setter<PrimeAiState>();

export const PrimeAiSlice = createFeatureSlice({
  storeKey: "PrimeAiReducer",
  initialState,
  reducers: {
    setPrimeAiRecomSize: set("primeAiRecomSize"),
    setPrimeAiSizeOutOfStock: set("primeAiSizeOutOfStock"),
  },
});

export const {
  startLoading,
  stopLoading,
  clearAll: resetPrimeAiData,
  setPrimeAiRecomSize,
  setPrimeAiSizeOutOfStock,
} = PrimeAiSlice.actions;
