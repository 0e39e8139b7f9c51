// Stand-ins for the libraries whose native half a test doesn't have.
import "react-native-gesture-handler/jestSetup";
import type { ReactNode } from "react";

jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);
// Only the iOS run gets the window model; elsewhere React Native's own modal stays.
if (process.env.EXPO_OS === "ios")
  jest.mock("react-native/Libraries/Modal/Modal", () => jest.requireActual("./PhoneWindow"));
jest.mock("react-native-webview", () => ({ WebView: "WebView" }));
jest.mock("react-native-maps", () => {
  // Jest lifts mocks above the imports, so the factory fetches `View` itself.
  const { View } = jest.requireActual("react-native");
  // As a class it gives refs an instance, on which the camera methods can be called.
  class MapView extends View {
    animateToRegion() {}
    animateCamera() {}
    fitToCoordinates() {}
  }
  return { __esModule: true, default: MapView, Marker: View, Callout: View };
});
// Draws the content behind the drawer but never the drawer's own.
jest.mock("react-native-drawer-layout", () => ({
  Drawer: ({ children }: { children: ReactNode }) => children,
}));
jest.mock("expo-audio", () => {
  // A single player serves every caller, so its identity stays the same between renders.
  const player = {
    play() {},
    pause() {},
    seekTo() {},
    remove() {},
    addListener: () => ({ remove() {} }),
  };
  return {
    useAudioPlayer: () => player,
    createAudioPlayer: () => player,
    setAudioModeAsync: async () => {},
    requestNotificationPermissionsAsync: async () => {},
  };
});
jest.mock("../../app/utils/logging/log", () => ({
  ...jest.requireActual("../../app/utils/logging/log"),
  // Sends logged errors to the console, where `start` collects them as complaints.
  logError: (...details: unknown[]) => console.error(...details),
}));

// Nothing is laid out here, and a list without a size draws no rows.
jest.mock("@shopify/flash-list/dist/recyclerview/utils/measureLayout", () => {
  // Items of 200 in a list 844 high mean that a little over four rows fill it.
  const sized = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual("@shopify/flash-list/dist/recyclerview/utils/measureLayout"),
    measureParentSize: sized(844),
    measureFirstChildLayout: sized(844),
    measureItemLayout: sized(200),
  };
});
