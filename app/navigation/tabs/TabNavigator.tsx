/*
 * Sets up the bottom tabs, with a fourth tab that depends on the selected brand. Whether the brand
 * switcher is open is kept here, because the tab bar opens it, MoreBrands closes it and the Back
 * button closes it too. MoreBrands is drawn inside the tabBar callback, where it gets the
 * navigation of the bar. The params of the route go on to the home and the downtime screens as
 * their initial ones.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { type ComponentType, useEffect, useRef, useState } from "react";
import { onBackButton } from "../../platform/backButton";
import { useBrandState } from "../../store/accessors";
import { onDemand } from "../onDemand";
import { ROUTE_NAMES } from "../routes";
import { SCREENS } from "../screens";
import { MoreBrands } from "./MoreBrands";
import { MyTabBar } from "./MyTabBar";
import { WalkThroughModal } from "./WalkThroughModal";

const Tab = createBottomTabNavigator();

/**
 * Made once at module level: a component created during a render would be a new type each time,
 * and React would mount its screen afresh.
 */
const CategoryScreen = onDemand(() => import("./category/CategoryScreen"), "CategoryScreen");
const ExploreHomeScreen = onDemand(() => import("./ExploreHomeScreen"), "ExploreHomeScreen");
const MyProfileTabScreen = onDemand(() => import("./MyProfileTabScreen"), "MyProfileTabScreen");

type Screen = ComponentType<object>;
const HomeScreen = SCREENS[ROUTE_NAMES.HOME] as Screen;
const ZNRDowntime = SCREENS[ROUTE_NAMES.ZNR_DOWNTIME] as Screen;
const Reels = SCREENS[ROUTE_NAMES.BN_STYLE_SNIPPET_STACK] as Screen;
const Blog = SCREENS[ROUTE_NAMES.MY_ORDER_TRACKING] as Screen;
/** Its tab opens the brand switcher instead. */
const Nothing = () => null;

/** The brand's own tab. */
function fourthTab(brandKey?: string): [name: string, screen: Screen] {
  // Two brands share the Reels screen under different route names, so code that navigates there
  // has to use the brand's own name.
  switch (brandKey) {
    case "bn":
      return [ROUTE_NAMES.BN_STYLE_SNIPPET, Reels];
    case "klv":
      return [ROUTE_NAMES.KLV_SPOTLIGHT, Reels];
    case "znr":
      return [ROUTE_NAMES.TAB_EXPLORE, ExploreHomeScreen];
    default:
      // Until a brand is known, this route shows ExploreHomeScreen; a brand not listed above gets
      // Blog.
      return [ROUTE_NAMES.BLOGS, brandKey ? Blog : ExploreHomeScreen];
  }
}

/** The tabs, the brand switcher that covers them, and at the first start the walkthrough over both. */
export function TabNavigator({ route }: { route: { params?: object } }) {
  const { selectedApp } = useBrandState();
  const [isOpen, setOpen] = useState(false);
  // A ref, so writing to it causes no render. MyTabBar receives it, with the home tab as the
  // starting value.
  const lastTab = useRef<string>(ROUTE_NAMES.TAB_HOME);
  const [fourth, FourthScreen] = fourthTab(selectedApp);

  useEffect(() => {
    // Back is taken over only while the switcher is open. What onBackButton returns becomes the
    // effect's clean-up, so the handler goes once isOpen turns false. Returning true marks the
    // press as dealt with.
    if (!isOpen) return;
    return onBackButton(() => {
      setOpen(false);
      return true;
    });
  }, [isOpen]);

  return (
    <>
      <Tab.Navigator
        screenOptions={{ headerShown: false }}
        tabBar={(bar) => (
          <>
            {isOpen && <MoreBrands navigation={bar.navigation} close={() => setOpen(false)} />}
            <MyTabBar {...bar} isOpen={isOpen} setOpen={setOpen} lastTab={lastTab} />
          </>
        )}
      >
        <Tab.Screen
          name={ROUTE_NAMES.TAB_HOME}
          component={HomeScreen}
          initialParams={route.params}
        />
        <Tab.Screen name={ROUTE_NAMES.TAB_CATEGORY} component={CategoryScreen} />
        <Tab.Screen name={ROUTE_NAMES.TAB_BRANDS} component={Nothing} />
        <Tab.Screen name={fourth} component={FourthScreen} />
        <Tab.Screen name={ROUTE_NAMES.TAB_PROFILE} component={MyProfileTabScreen} />
        <Tab.Screen
          name={ROUTE_NAMES.ZNR_DOWNTIME}
          component={ZNRDowntime}
          initialParams={route.params}
        />
      </Tab.Navigator>
      <WalkThroughModal />
    </>
  );
}
