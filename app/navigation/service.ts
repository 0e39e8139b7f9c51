import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from "@react-navigation/native";
import type { ParamsOf, RouteName } from "./params";
import { ROUTE_NAMES, TAB_ROUTE_NAMES } from "./routes";

/** What moving needs of a navigation object: a screen's own, or the container's. */
export interface Navigation {
  dispatch(action: NavigationAction): void;
  canGoBack(): boolean;
  goBack(): void;
  getState(): NavigationState | undefined;
  getParent(): Navigation | undefined;
}

/** The properties of a screen's component: `function Wishlist({ route }: ScreenProps<typeof ROUTE_NAMES.MY_WISHLIST>)`. */
export interface ScreenProps<Name extends RouteName> {
  navigation: Navigation;
  route: { key: string; name: string; params: ParamsOf<Name> };
}

/** For code outside the screens, such as links and push messages. The root gives it to the container. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/** The only screen of the drawer; it holds the tabs. */
export const TABS = "Tab";

// The notice about the withdrawn brand is a hidden tab, too.
const inTabs = (name: string) =>
  name === ROUTE_NAMES.ZNR_DOWNTIME || (TAB_ROUTE_NAMES as readonly string[]).includes(name);

/** The container has no state of its own until something has moved. */
const stateOf = (navigation: Navigation) =>
  navigation === navigationRef ? navigationRef.getRootState() : navigation.getState();

/** The state of the nearest navigator, from the caller's outwards, that has the route. */
function stateWith(name: string, navigation: Navigation) {
  for (let level: Navigation | undefined = navigation; level; level = level.getParent()) {
    const state = stateOf(level);
    if (state?.routeNames.includes(name)) return state;
  }
}

type Target = { name: string; params?: object };

/** From outside the menu shell a tab isn't found by its name alone, so there the way to it is named too. */
function reachable(navigation: Navigation, name: string, params?: object | null): Target {
  const target = { name, params: params ?? undefined };
  // The stack may have the notice too, but without the tab bar, which is the only way out of it.
  const seen = name === ROUTE_NAMES.ZNR_DOWNTIME ? ROUTE_NAMES.TAB_HOME : name;
  return inTabs(name) && !stateWith(seen, navigation)
    ? { name: ROUTE_NAMES.MENU, params: { screen: TABS, params: { screen: name, params } } }
    : target;
}

const asText = (params: unknown) => JSON.stringify(params ?? null);

type Args<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name> | null] : [params: ParamsOf<Name>];

export const NavigationService = {
  /** Returns to the nearest open entry of the route and gives it these parameters, or opens a new one. */
  navigate<Name extends RouteName>(
    navigation: Navigation,
    route: Name,
    ...[given]: Args<Name>
  ): void {
    const { name, params } = reachable(navigation, route, given);
    navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
  },

  /** Returns to the route's open entry with the same parameters, or opens a new one on top. */
  push<Name extends RouteName>(navigation: Navigation, name: Name, ...[given]: Args<Name>): void {
    const state = stateWith(name, navigation);
    if (!state) return;
    const open = state.routes.findLastIndex(
      (route) => route.name === name && asText(route.params) === asText(given),
    );
    const action =
      open < 0
        ? StackActions.push(name, given ?? undefined)
        : CommonActions.reset({ ...state, routes: state.routes.slice(0, open + 1), index: open });
    navigation.dispatch({ ...action, target: state.key });
  },

  pop(navigation: Navigation, count = 1): void {
    navigation.dispatch(StackActions.pop(count));
  },

  /** Builds this route anew and closes all others. */
  reset<Name extends RouteName>(navigation: Navigation, name: Name, ...[given]: Args<Name>): void {
    const target = reachable(navigation, name, given);
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [target] }));
  },

  /** Opens the route right above the menu shell, and closes all others. */
  openOnMenu<Name extends RouteName>(
    navigation: Navigation,
    name: Name,
    params: ParamsOf<Name>,
  ): void {
    const menu = stateOf(navigation)?.routes.find((route) => route.name === ROUTE_NAMES.MENU);
    const routes = [
      { name: ROUTE_NAMES.MENU, key: menu?.key },
      { name, params },
    ];
    navigation.dispatch(CommonActions.reset({ index: 1, routes }));
  },

  /** Without anything to go back to, it leads home. */
  goBack(navigation: Navigation): void {
    if (navigation.canGoBack()) navigation.goBack();
    else NavigationService.reset(navigation, ROUTE_NAMES.TAB_HOME);
  },

  /** The new screen finds the given record in the field `params` of its parameters. */
  replace(navigation: Navigation, name: RouteName, params: object | null = null): void {
    navigation.dispatch(StackActions.replace(name, { params }));
  },

  navigateToDifferentStack(
    navigation: Navigation,
    navigator: RouteName,
    screen: string,
    params: { screen?: string; [more: string]: unknown },
  ): void {
    params.screen = screen;
    navigation.dispatch(CommonActions.navigate(navigator, params, { pop: true }));
  },
};

/** The screen under the one on top. */
export function previousRouteName() {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state?.routes[state.index - 1]?.name;
}
