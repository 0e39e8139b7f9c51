/*
 * Tests when the login modal opens after a press in the menu: at once over the home tab, after a
 * delay over the category tab.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { setCurrentRouteName } from "../../../store/session/coreSlice";
import { hideLoginModal } from "../../../store/signIn/loginSlice";
import { ROUTE_NAMES } from "../../routes";
import { MenuUser } from "./MenuUser";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A stub with `dispatch` alone; `as never` lets it pass for the full navigation type.
 */
const navigation = { dispatch: jest.fn() } as never;

test.each([
  ["at once, and doesn't come back when it was closed,", ROUTE_NAMES.TAB_HOME, true, false],
  ["once the drawer is out of the way", ROUTE_NAMES.TAB_CATEGORY, false, true],
])("the sign-in opens %s over %s", (_, route, atOnce, later) => {
  const { store } = show(<MenuUser navigation={navigation} selectedApp="bn" />, { brand: "bn" });
  const isOpen = () => store.getState().LoginReducer.loginModalVisible;
  act(() => void store.dispatch(setCurrentRouteName(route)));
  fireEvent.press(screen.getByRole("button", { name: "Log in or sign up" }));
  expect(isOpen()).toBe(atOnce);
  // Closed before the clock moves on, so a modal that is open afterwards can only come from a
  // timer.
  act(() => void store.dispatch(hideLoginModal()));
  act(() => jest.advanceTimersByTime(1500));
  expect(isOpen()).toBe(later);
});
