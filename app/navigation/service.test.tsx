/*
 * Checks how the service moves through real navigators: a root stack, a frame inside its first
 * screen, and two tabs inside that. Before each test the tree is mounted with the service's own
 * container ref, and every leaf screen records its navigation object in a shared table. A test
 * takes a screen from that table as the caller, lets the service act, and reads the result from
 * the root state. A screen must have been rendered before it can be a caller.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer, type NavigationState } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { ROUTE_NAMES } from "./routes";
import { type Navigation, NavigationService, navigationRef, TABS } from "./service";

const Stack = createNativeStackNavigator();
/**
 * One level between the root stack and the tabs, because the service names the way to a tab as
 * menu, then `TABS`, then the tab.
 */
const Frame = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const { TAB_HOME, TAB_CATEGORY, MENU, PDP, PLP, CART_SCREEN, MY_ORDER_EXCHANGE_SUCCESS } =
  ROUTE_NAMES;

/** The navigation object of each screen that is or was shown. */
const of: Record<string, Navigation> = {};
/**
 * The last one rendered under a name wins: with products 1 and 2 piled up, the entry for PDP is
 * that of product 2 once it has opened.
 */
const Screen = ({ navigation, route }: { navigation: Navigation; route: { name: string } }) => {
  of[route.name] = navigation;
  return null;
};

/**
 * With the history behaviour, a tab can go back only after another was visited, so a freshly
 * opened home tab has nothing to go back to.
 */
const TabShell = () => (
  <Tabs.Navigator backBehavior="history">
    <Tabs.Screen name={TAB_HOME} component={Screen} />
    <Tabs.Screen name={TAB_CATEGORY} component={Screen} />
  </Tabs.Navigator>
);
const Menu = () => (
  <Frame.Navigator>
    <Frame.Screen name={TABS} component={TabShell} />
  </Frame.Navigator>
);

const start = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={MENU} component={Menu} />
        {[PDP, PLP, CART_SCREEN, MY_ORDER_EXCHANGE_SUCCESS].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );

const root = () => navigationRef.getRootState() as NavigationState;
/**
 * The menu's own parameters are left out, as opening a tab from outside leaves the nested target
 * in them. Other routes read as their name, a space and the JSON of their parameters.
 */
const stack = () =>
  root().routes.map(({ name, params }) =>
    params && name !== MENU ? `${name} ${JSON.stringify(params)}` : name,
  );
const shown = () => navigationRef.getCurrentRoute();
const from = (name: string) => of[name] as Navigation;
const product = (productId: number) => ({ productId, brandShopId: 2 });

beforeEach(start);

test("navigating returns to the open entry of a route and gives it the new parameters", () => {
  act(() => NavigationService.navigate(from(TAB_HOME), PLP, { searchProduct: "shirt" }));
  // The list stays open beneath the cart, so the next call finds it there, drops the cart and
  // swaps "shirt" for "jeans".
  act(() => NavigationService.navigate(from(PLP), CART_SCREEN));
  act(() => NavigationService.navigate(from(CART_SCREEN), PLP, { searchProduct: "jeans" }));
  expect(stack()).toEqual([MENU, `${PLP} {"searchProduct":"jeans"}`]);
});

test("pushing piles up different products and returns to one that is open already", () => {
  act(() => NavigationService.push(from(TAB_HOME), PDP, product(1)));
  act(() => NavigationService.push(from(PDP), PDP, product(2)));
  // Parameters are compared as JSON text, so a new but equal object counts as the same product.
  // The entry is already on top at index 2, and the stack keeps its three routes.
  act(() => NavigationService.push(from(PDP), PDP, product(2)));
  expect(stack()).toHaveLength(3);
  // Product 1 is at index 1, so the routes are cut to the first two and product 2 closes.
  act(() => NavigationService.push(from(PDP), PDP, product(1)));
  expect(stack()).toEqual([MENU, `${PDP} ${JSON.stringify(product(1))}`]);
});

test("a tab can be opened from a screen above the tabs, from a tab, and from outside the screens", () => {
  act(() => NavigationService.navigate(from(TAB_HOME), CART_SCREEN));
  // The root stack doesn't know the tab, so the service goes by way of the menu, which also closes
  // the cart.
  act(() => NavigationService.navigate(from(CART_SCREEN), TAB_CATEGORY, [2]));
  expect(stack()).toEqual([MENU]);
  expect(shown()).toMatchObject({ name: TAB_CATEGORY, params: [2] });
  act(() => NavigationService.navigate(from(TAB_CATEGORY), TAB_HOME));
  expect(shown()).toMatchObject({ name: TAB_HOME });
  act(() => NavigationService.navigate(navigationRef, TAB_CATEGORY, [1]));
  expect(shown()).toMatchObject({ name: TAB_CATEGORY, params: [1] });
});

test("going back without an earlier entry leads home", () => {
  act(() => NavigationService.navigate(from(TAB_HOME), CART_SCREEN));
  act(() => NavigationService.goBack(from(CART_SCREEN)));
  expect(stack()).toEqual([MENU]);

  act(() => NavigationService.reset(navigationRef, CART_SCREEN));
  expect(stack()).toEqual([CART_SCREEN]);
  // The cart is now the sole entry, so this takes the other branch and resets to the home tab
  // through a new menu.
  act(() => NavigationService.goBack(from(CART_SCREEN)));
  expect(shown()).toMatchObject({ name: TAB_HOME });
  act(() => NavigationService.goBack(from(TAB_HOME)));
  expect(shown()).toMatchObject({ name: TAB_HOME });
});

// The tabs and the frame have no route named `MENU`, so the reset climbs to the root stack. There
// the route comes without a key and gets a new one, which mounts everything inside it afresh.
test("resetting to the menu from a tab builds the shell anew", () => {
  const before = root().routes[0]?.key;
  act(() => NavigationService.reset(from(TAB_HOME), MENU, { urlValue: "/" }));
  const { routes } = root();
  expect(routes).toEqual([expect.objectContaining({ name: MENU, params: { urlValue: "/" } })]);
  expect(routes[0]?.key).not.toBe(before);
});

test("a replacing screen finds what it was given in the field `params`", () => {
  act(() => NavigationService.navigate(from(TAB_HOME), CART_SCREEN));
  act(() =>
    NavigationService.replace(from(CART_SCREEN), MY_ORDER_EXCHANGE_SUCCESS, { reason: "size" }),
  );
  expect(stack()).toEqual([MENU, `${MY_ORDER_EXCHANGE_SUCCESS} {"params":{"reason":"size"}}`]);
});
