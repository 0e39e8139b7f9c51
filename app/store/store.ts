import { configureStore, type ThunkAction, type UnknownAction } from "@reduxjs/toolkit";
import { rootReducer } from "./rootReducer";

/** `preloadedState` is for tests; the app restores its persisted slices itself. */
export const createStore = (preloadedState?: Partial<RootState>) =>
  configureStore({
    reducer: rootReducer,
    preloadedState,
    // Slices may hold functions (what to do after a sign-in) and large page models.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });

export type RootState = ReturnType<typeof rootReducer>;
export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore["dispatch"];
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;
