/*
 * Presses Back in the bar inside a real navigator and checks which route is shown afterwards and
 * which callbacks ran. `back` mounts the bar on top of a two-route history, presses the button and
 * returns the current route's name. One store serves the module and is also injected into the
 * holder, so what a case dispatches stays for the cases after it.
 */
import "react-native-gesture-handler/jestSetup";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { Provider } from "react-redux";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { navigationRef } from "../../navigation/service";
import { injectStore } from "../../store/holder";
import { createStore } from "../../store/store";
import { ToolbarTitle } from "./ToolbarTitle";

const Stack = createNativeStackNavigator();
const Empty = () => null;
const store = createStore();
injectStore(store);

/** Goes back from an order screen that has the bar. */
function back(props: ComponentProps<typeof ToolbarTitle>) {
  // The initial state names no index, so the stack focuses its last route: the detail screen is
  // shown with the menu beneath. A plain step back therefore ends at the menu, while the orders
  // screen can be reached only by a navigation of its own.
  const { MENU, MY_ORDER, MY_ORDER_DETAIL } = ROUTE_NAMES;
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: MENU }, { name: MY_ORDER_DETAIL }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={MENU} component={Empty} />
          <Stack.Screen name={MY_ORDER} component={Empty} />
          <Stack.Screen name={MY_ORDER_DETAIL}>
            {() => <ToolbarTitle showBack {...props} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => fireEvent.press(screen.getByRole("button", { name: "Back" })));
  return navigationRef.getCurrentRoute()?.name;
}

// Buy-now stays on the detail screen because its callback here only records the call and nothing
// else navigates.
test.each([
  ["anywhere", undefined, ROUTE_NAMES.MENU, ["left"]],
  ["the checkout", UIStrings.CHECKOUT_LABEL, ROUTE_NAMES.MENU, []],
  ["a requested exchange", UIStrings.EXCHANGE_ITEM, ROUTE_NAMES.MY_ORDER, []],
  ["buy-now", "buyNow", ROUTE_NAMES.MY_ORDER_DETAIL, ["buy-now"]],
])("a shopper who came from %s gets back where the screen belongs", (_, from, to, called) => {
  const calls: string[] = [];
  const skipRefresh = { current: false };
  const shown = back({
    from,
    skipRefresh,
    handleBackClick: () => calls.push("left"),
    buynowBackFn: () => calls.push("buy-now"),
  });
  expect(shown).toBe(to);
  expect(calls).toEqual(called);
  expect(skipRefresh.current).toBe(from === UIStrings.CHECKOUT_LABEL);
});

// The press on Back leaves the route alone; the press on a brand then changes both route and
// brand.
test("after an order the shopper chooses a brand to go on in", () => {
  expect(back({ from: UIStrings.THANKS })).toBe(ROUTE_NAMES.MY_ORDER_DETAIL);
  act(() => fireEvent.press(screen.getByRole("button", { name: "Quillan" })));
  expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTE_NAMES.MENU);
  expect(store.getState().BrandReducer.selectedApp).toBe("ql");
});
