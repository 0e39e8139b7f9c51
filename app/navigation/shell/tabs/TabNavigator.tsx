import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { type ComponentType, useEffect, useRef, useState } from "react";
import { Reachable } from "../../../components/layout/Reachable";
import { useBrandState, useCoreState } from "../../../store/accessors";
import { ROUTE_NAMES } from "../../routes";
import { useBackButton } from "../../useBackButton";
import { ErrorBoundary } from "../ErrorBoundary";
import { fetchRemoteData } from "../remoteFlags";
import { SCREENS, TAB_SCREENS } from "../screens";
import { ChooseBrand } from "./ChooseBrand";
import { MoreBrands } from "./MoreBrands";
import { MyTabBar } from "./MyTabBar";
import { WalkThroughModal } from "./WalkThroughModal";

const Tab = createBottomTabNavigator();

type Screen = ComponentType<object>;
const HomeScreen = SCREENS[ROUTE_NAMES.HOME] as Screen;
const ZNRDowntime = SCREENS[ROUTE_NAMES.ZNR_DOWNTIME] as Screen;
const Reels = SCREENS[ROUTE_NAMES.BN_STYLE_SNIPPET_STACK] as Screen;
const Blog = SCREENS[ROUTE_NAMES.MY_ORDER_TRACKING] as Screen;
/** In the app with all brands there is nothing to show before one is chosen. */
const ofBrand = (Screen: Screen) => (props: object) =>
  useBrandState().selectedApp ? <Screen {...props} /> : <ChooseBrand />;
const HomeTab = ofBrand(HomeScreen);
const CategoryTab = ofBrand(TAB_SCREENS[ROUTE_NAMES.TAB_CATEGORY]);
const Explore = ofBrand(TAB_SCREENS[ROUTE_NAMES.TAB_EXPLORE]);
/** Never shown: the tab opens the brand switcher instead of a screen. */
const Nothing = () => null;

/** Milliseconds until the remote flags are read: the first page's own requests go first. */
const FLAGS_AFTER = 200;

/** The brand's own tab. */
function fourthTab(brandKey?: string): [name: string, screen: Screen] {
  switch (brandKey) {
    case "bn":
      return [ROUTE_NAMES.BN_STYLE_SNIPPET, Reels];
    case "klv":
      return [ROUTE_NAMES.KLV_SPOTLIGHT, Reels];
    case "znr":
      return [ROUTE_NAMES.TAB_EXPLORE, Explore];
    default:
      return [ROUTE_NAMES.BLOGS, brandKey ? Blog : Explore];
  }
}

/** The tabs, the brand switcher that covers them, and at the first start the walkthrough over both. */
export function TabNavigator({ route }: { route: { params?: object } }) {
  const { selectedApp } = useBrandState();
  // Not while a brand is still to be chosen: that page shows them all itself.
  const isWelcome = useCoreState().showWalkThrough && !!selectedApp;
  const [isOpen, setOpen] = useState(false);
  const lastTab = useRef<string>(ROUTE_NAMES.TAB_HOME);
  const [fourth, FourthScreen] = fourthTab(selectedApp);

  useEffect(() => {
    const timer = setTimeout(fetchRemoteData, FLAGS_AFTER);
    return () => clearTimeout(timer);
  }, []);
  const showBrandModal = () => setOpen(true);
  const hideBrandModal = () => setOpen(false);
  useBackButton(isOpen, hideBrandModal);

  return (
    <>
      <Reachable when={!isWelcome}>
        <Tab.Navigator
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => (
            <Reachable when={!isOpen}>
              <ErrorBoundary brand={selectedApp}>{children}</ErrorBoundary>
            </Reachable>
          )}
          tabBar={(bar) => (
            <>
              {isOpen && <MoreBrands navigation={bar.navigation} close={hideBrandModal} />}
              <MyTabBar {...bar} {...{ isOpen, showBrandModal, hideBrandModal, lastTab }} />
            </>
          )}
        >
          <Tab.Screen
            name={ROUTE_NAMES.TAB_HOME}
            component={HomeTab}
            initialParams={route.params}
          />
          <Tab.Screen name={ROUTE_NAMES.TAB_CATEGORY} component={CategoryTab} />
          <Tab.Screen name={ROUTE_NAMES.TAB_BRANDS} component={Nothing} />
          <Tab.Screen name={fourth} component={FourthScreen} />
          <Tab.Screen
            name={ROUTE_NAMES.TAB_PROFILE}
            component={TAB_SCREENS[ROUTE_NAMES.TAB_PROFILE]}
          />
          <Tab.Screen
            name={ROUTE_NAMES.ZNR_DOWNTIME}
            component={ZNRDowntime}
            initialParams={route.params}
          />
        </Tab.Navigator>
      </Reachable>
      {isWelcome && <WalkThroughModal />}
    </>
  );
}
