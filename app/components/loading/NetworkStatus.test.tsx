/*
 * Plays a loss and return of the connection on fake timers, once on either side of the 3000 ms
 * limit, and checks the alert and the home page's refresh flag.
 */
import { act, screen } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { onConnectionChange } from "../../platform/network";
import { NetworkStatus } from "./NetworkStatus";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["short", 2000, false],
  ["long", 4000, true],
])(
  "a %s loss of the connection shows for a moment; home reloads after it: %p",
  (_, lost, reloads) => {
    const { store } = show(<NetworkStatus />);
    // Calls the listener that the component handed to the mocked onConnectionChange last.
    const report = (online: boolean) =>
      act(() => jest.mocked(onConnectionChange).mock.lastCall?.[0](online));
    // The component starts out as online, so this report changes nothing.
    report(true);
    expect(screen.queryByRole("alert")).toBeNull();
    report(false);
    expect(screen.getByRole("alert")).toBeOnTheScreen();
    act(() => jest.advanceTimersByTime(lost));
    // After 2000 ms the notice is still up; after 4000 ms its own timer has hidden it.
    expect(!!screen.queryByRole("alert")).toBe(lost < 3000);
    report(true);
    expect(screen.queryByRole("alert")).toBeNull();
    expect(store.getState().HomeReducers.refreshHome).toBe(reloads);
  },
);
