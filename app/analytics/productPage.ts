import { getState } from "../store/holder";

// What the product page keeps.
export const chosenSize = () => getState().PDPReducers.selectedUserSize;
export const advisedSize = () => getState().PrimeAiReducer.primeAiRecomSize;
