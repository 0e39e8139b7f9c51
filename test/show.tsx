/*
 * Renders a single element inside the Redux and safe-area providers, for tests that don't need the
 * whole app. A store passed in wins over `state`, which only seeds a new one. The result joins
 * that store with what `render` returns.
 */
import "react-native-gesture-handler/jestSetup";
import { render } from "@testing-library/react-native";
import type { ReactElement, ReactNode } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { setSelectedApp } from "../app/store/brand/brandSlice";
import { injectStore } from "../app/store/holder";
import { type AppStore, createStore, type RootState } from "../app/store/store";

/**
 * With metrics given up front, the provider draws its children without waiting for a native
 * measurement.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

type Options = { brand?: string; state?: Partial<RootState>; store?: AppStore };

/** Draws something of the app on a store of its own: `const { store } = show(<Bar />, { brand: "nq" })`. */
export function show(
  element: ReactElement,
  { brand, state, store = createStore(state) }: Options = {},
) {
  // Code outside React reaches the store through the holder, so it must be the one given to the
  // Provider.
  injectStore(store);
  if (brand) store.dispatch(setSelectedApp({ data: brand }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={phone}>{children}</SafeAreaProvider>
    </Provider>
  );
  return { store, ...render(element, { wrapper }) };
}
