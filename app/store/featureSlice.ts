import {
  type CaseReducer,
  createSlice,
  type Draft,
  type PayloadAction,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from "@reduxjs/toolkit";
import { customerLeft } from "./actions";

export type CommonState = { isLoading: boolean; errorMessage: string };

/** Makes reducers that put their payload into one field: `const set = setter<State>(); set("field")`. */
export const setter =
  <S>() =>
  <K extends keyof S>(field: K) =>
  (state: S, { payload }: PayloadAction<S[K]>) => {
    state[field] = payload;
  };

/** The same for payloads that come as `{ data }`. */
export const dataSetter =
  <S>() =>
  <K extends keyof S>(field: K) =>
  (state: S, { payload }: PayloadAction<{ data: S[K] }>) => {
    state[field] = payload.data;
  };

/**
 * A slice with the actions that nearly all have: `startLoading`, `stopLoading`, `errorMessage` and `clearAll`.
 * The store key is the prefix of its action types, so two slices never answer each other's actions.
 */
export function createFeatureSlice<
  S extends object,
  R extends SliceCaseReducers<S & CommonState>,
  K extends string,
>(options: {
  storeKey: K;
  initialState: S;
  reducers: ValidateSliceCaseReducers<S & CommonState, R>;
  /** What is a customer's own, the whole slice or some fields, goes when that customer does. */
  ofCustomer?: boolean | readonly (keyof S)[];
}) {
  type State = S & CommonState;
  const initialState: State = { isLoading: false, errorMessage: "", ...options.initialState };
  const { ofCustomer } = options;
  const setLoading =
    (isLoading: boolean): CaseReducer<State> =>
    (state) => {
      (state as CommonState).isLoading = isLoading;
    };
  const common = {
    startLoading: setLoading(true),
    stopLoading: setLoading(false),
    errorMessage: (state: Draft<State>, { payload }: PayloadAction<string>) => {
      (state as CommonState).errorMessage = payload;
    },
    clearAll: () => initialState,
  };
  return createSlice({
    name: options.storeKey,
    initialState,
    reducers: { ...common, ...options.reducers } as ValidateSliceCaseReducers<
      State,
      typeof common & R
    >,
    extraReducers: (builder) => {
      if (!ofCustomer) return;
      builder.addCase(customerLeft, (state) => {
        if (ofCustomer === true) return initialState;
        const own = Object.fromEntries(ofCustomer.map((field) => [field, initialState[field]]));
        Object.assign(state, own);
      });
    },
  });
}
