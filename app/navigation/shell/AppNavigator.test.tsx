/*
 * Runs the app's frame with its real navigators, tab bar, drawer panel and error boundaries, while
 * most of the screens are replaced by empty or failing ones. Each test mounts the frame anew, but
 * all share one store, so the brand and menu data left by one test are there for the next. Tests
 * act by pressing buttons and tabs, by dispatching to the store or through the navigation service,
 * then look at the route, the store or the screen. The order of the tests matters for this reason.
 */
import { NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { show } from "../../../test/show";
import { onConnectionChange } from "../../platform/network";
import { setSelectedApp } from "../../store/brand/brandSlice";
import { setMenuData } from "../../store/session/coreSlice";
import { createStore } from "../../store/store";
import { ROUTE_NAMES } from "../routes";
import { NavigationService, navigationRef } from "../service";
import { AppNavigator } from "./AppNavigator";

// The frame is tested here, not the screens in it.
jest.mock("./screens", () => {
  // The factory runs ahead of the imports of the test, so it has to fetch what it needs by itself.
  const Empty = () => null;
  const { CategoryScreen } = jest.requireActual("./tabs/category/CategoryScreen");
  const { ROUTE_NAMES: R, STACK_ROUTE_NAMES } = jest.requireActual("../routes");
  // The navigator lists these two itself and spreads `SCREENS` after them, so an empty one here
  // would take the place of the real one.
  const screens = STACK_ROUTE_NAMES.filter((name: string) => name !== R.SPLASH && name !== R.MENU);
  const Broken = () => {
    throw new Error("broken");
  };
  const { useBrandState } = jest.requireActual("../../store/accessors");
  // Reads the brand from the store, so it renders again when the brand changes and can recover
  // without being replaced.
  const BrokenButInDravemont = () => (useBrandState().selectedApp === "dv" ? null : Broken());
  return {
    SCREENS: {
      ...Object.fromEntries(screens.map((name: string) => [name, Empty])),
      [R.PLP]: Broken,
    },
    TAB_SCREENS: {
      [R.TAB_CATEGORY]: CategoryScreen,
      [R.TAB_EXPLORE]: Empty,
      [R.TAB_PROFILE]: BrokenButInDravemont,
    },
  };
});
// Skips the lazy loading, so that the menu blocks are there at the first render. Any other lazy
// widget renders nothing.
jest.mock("../../components/loading/lazyWidget", () => ({
  lazyWidget: (_load: unknown, name: string) => (props: object) => {
    const { createElement } = jest.requireActual("react");
    const { MenuBlocks } = jest.requireActual("./drawer/MenuBlocks");
    return name === "MenuBlocks" && createElement(MenuBlocks, props);
  },
}));
// The real drawer needs worklets. It matters only that the panel and the screen are both there.
jest.mock("react-native-drawer-layout", () => {
  // Calls for the panel's content at every render, so its buttons can be pressed whether or not
  // the drawer is open.
  const { createElement, Fragment } = jest.requireActual("react");
  const Drawer = ({ children, renderDrawerContent }: DrawerProps) =>
    createElement(Fragment, null, renderDrawerContent(), children);
  return { Drawer };
});

type DrawerProps = { children: ReactNode; renderDrawerContent: () => ReactNode };

/**
 * Waits 50 ms of real time inside `act`, so that updates from timers and promises are applied
 * before the test looks again.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
/**
 * Fails if no button or more than one has the name, so the name must be unique on the screen at
 * that moment.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole("button", { name }));
  await settle();
};
const tabs = () => screen.getAllByRole("tab").map((tab) => tab.props.accessibilityLabel);
const pressTab = async (name: string) => {
  fireEvent.press(screen.getByRole("tab", { name }));
  await settle();
};

/**
 * No brand is chosen yet, which the first test needs. That test leaves "nq" selected, the key
 * under which the next one stores its menu.
 */
const store = createStore();

beforeEach(async () => {
  show(
    <NavigationContainer ref={navigationRef}>
      <AppNavigator />
    </NavigationContainer>,
    { store },
  );
  await settle();
});

test("a new shopper chooses a brand, learns of the others, and switches to another", async () => {
  expect(screen.queryByText("Got it")).toBeNull();
  await press("Brenvik");
  await press("Got it");
  expect(screen.queryByText("Got it")).toBeNull();
  expect(tabs()).toEqual(["HOME", "CATEGORY", "MORE BRANDS", "STYLE STORIES", "PROFILE"]);
  expect(store.getState().BrandReducer).toMatchObject({ selectedApp: "bn", isFromUrl: false });

  await pressTab("CATEGORY");
  await pressTab("MORE BRANDS");
  await press("Norquay");
  expect(tabs()).toContain("BLOGS");
  expect(store.getState().BrandReducer.selectedApp).toBe("nq");
  // The shopper came through two other tabs, yet a switch of brand has to end at the home page.
  expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTE_NAMES.TAB_HOME);
  expect(screen.queryByRole("button", { name: "Norquay" })).toBeNull();
});

test("the drawer opens the category tab at the entry that was pressed, the blog having none", async () => {
  const groupData = [{ groupName: "Polos", itemsData: [] }];
  // Expects `[1]` for "Men" although it stands at index 2 here: "Blog" gets no category tab, so
  // "Women" is 0 and "Men" is 1.
  const menu = ["Women", "Blog", "Men"].map((name) => ({ name, link: "/c/x", groupData }));
  act(() => void store.dispatch(setMenuData({ brandKey: "nq", data: { results: menu } })));
  await pressTab("CATEGORY");
  await press("Menu");
  await press("Men");
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: ROUTE_NAMES.TAB_CATEGORY,
    params: [1],
  });
  expect(screen.getByRole("tab", { name: "Men" })).toBeSelected();
});

test("the withdrawn brand has its notice in place of a home page", () => {
  const routes = () => navigationRef.getRootState()?.routeNames ?? [];
  // One of the two routes, home or notice, is absent at any time: 87 listed less one is 86. The
  // swap keeps the count, while a new stack route changes it.
  expect(routes()).toHaveLength(86);
  expect(routes()).toContain(ROUTE_NAMES.HOME);
  act(() => void store.dispatch(setSelectedApp({ data: "znr" })));
  expect(routes()).toHaveLength(86);
  expect(routes()).toContain(ROUTE_NAMES.ZNR_DOWNTIME);
  expect(routes()).not.toContain(ROUTE_NAMES.HOME);
});

test("its notice keeps the way to the other brands", () => {
  act(() => void store.dispatch(setSelectedApp({ data: "znr" })));
  act(() => NavigationService.navigate(navigationRef, ROUTE_NAMES.ZNR_DOWNTIME));
  expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTE_NAMES.ZNR_DOWNTIME);
  // The root stack has a route of the same name for this brand, so the name alone wouldn't tell
  // the two apart. The tab bar proves that the notice opened inside the tabs.
  expect(screen.getByRole("tab", { name: "MORE BRANDS" })).toBeOnTheScreen();
});

test("a screen that fails gives way to a page that leads home", async () => {
  // React reports a caught render error on the console, which would clutter the output of a test
  // that provokes one.
  jest.spyOn(console, "error").mockImplementation();
  act(() => NavigationService.navigate(navigationRef, ROUTE_NAMES.PLP));
  await press(/Back to Homepage/);
  expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTE_NAMES.TAB_HOME);
});

test("a tab that fails leaves the others and other brands within reach", async () => {
  jest.spyOn(console, "error").mockImplementation();
  // A query returns null where a getter would throw, so it serves for both presence and absence.
  const wayHome = () => screen.queryByRole("button", { name: /Back to Homepage/ });
  await pressTab("PROFILE");
  expect(wayHome()).toBeOnTheScreen();
  await pressTab("CATEGORY");
  expect(wayHome()).toBeNull();
  await pressTab("PROFILE");
  act(() => void store.dispatch(setSelectedApp({ data: "dv" })));
  // The profile screen renders without an error for "dv". A boundary that held on to the earlier
  // failure would still show its button.
  expect(wayHome()).toBeNull();
});

test("whatever screen is on, a lost connection is told", () => {
  // The subscription is a mock, so its latest listener is taken from the recorded call and told
  // directly that the connection is gone. Without a subscriber nothing happens, and the
  // expectation below fails.
  act(() => jest.mocked(onConnectionChange).mock.lastCall?.[0](false));
  expect(screen.getByRole("alert", { name: "You're offline" })).toBeOnTheScreen();
});
