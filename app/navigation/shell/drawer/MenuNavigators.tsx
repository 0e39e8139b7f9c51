/*
 * Lays a side drawer with the menu over the bottom tabs. The drawer's status steers both sides
 * through `Reachable`: the panel counts as reachable while open, the screens beneath while closed.
 * The menu's blocks are imported lazily and mounted at the first opening, so a start of the app
 * doesn't pay for them.
 */
import {
  createDrawerNavigator,
  type DrawerNavigationOptions,
  useDrawerStatus,
} from "@react-navigation/drawer";
import { type ReactNode, useState } from "react";
import { ScrollView } from "react-native";
import { Reachable } from "../../../components/layout/Reachable";
import { lazyWidget } from "../../../components/loading/lazyWidget";
import { themeColors } from "../../../theme/palette";
import type { ROUTE_NAMES } from "../../routes";
import { type Navigation, type ScreenProps, TABS } from "../../service";
import { useBackButton } from "../../useBackButton";
import { TabNavigator } from "../tabs/TabNavigator";
import { closeMenu } from "./block";
import { drawerWidth, menuNavigatorStyles } from "./styles";

const Drawer = createDrawerNavigator();
const MenuBlocks = lazyWidget(() => import("./MenuBlocks"), "MenuBlocks");

/** Built when it is first opened. */
function Panel({ navigation }: { navigation: Navigation }) {
  const isOpen = useDrawerStatus() === "open";
  const [wasOpen, setWasOpen] = useState(false);
  // Setting state while rendering is allowed for the component itself: React renders again at
  // once, and the condition keeps this from repeating. The flag never goes back, so the blocks
  // stay mounted after closing and keep their state, such as an unfolded entry.
  if (isOpen && !wasOpen) setWasOpen(true);
  useBackButton(isOpen, () => closeMenu({ navigation }));
  return (
    <Reachable when={isOpen}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={menuNavigatorStyles().panel}
      >
        {wasOpen && <MenuBlocks navigation={navigation} />}
      </ScrollView>
    </Reachable>
  );
}

/** The screens that the open panel covers. */
const Beneath = ({ children }: { children: ReactNode }) => (
  <Reachable when={useDrawerStatus() === "closed"}>{children}</Reachable>
);

/** The menu shell: a side drawer over the bottom tabs. */
export function MenuNavigators({ route }: ScreenProps<typeof ROUTE_NAMES.MENU>) {
  // Built at each render, so `drawerWidth()` is asked again each time. With "front" the panel
  // slides over the screens and they stay in place; the zero radii keep its edge square.
  const screenOptions: DrawerNavigationOptions = {
    headerShown: false,
    drawerType: "front",
    overlayColor: themeColors.overlayClr,
    drawerStyle: {
      width: drawerWidth(),
      borderTopRightRadius: 0,
      borderBottomRightRadius: 0,
    },
  };
  // The route's other parameters name the tab to show, and mustn't reach the tabs.
  const { urlValue } = route.params ?? {};
  return (
    <Drawer.Navigator
      screenOptions={screenOptions}
      drawerContent={({ navigation }) => <Panel navigation={navigation} />}
      screenLayout={({ children }) => <Beneath>{children}</Beneath>}
    >
      <Drawer.Screen name={TABS} component={TabNavigator} initialParams={{ urlValue }} />
    </Drawer.Navigator>
  );
}
