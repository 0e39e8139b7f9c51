/*
 * Stacks the blocks of the drawer menu in a fixed order and hands each of them the same navigation
 * object. The logo of the selected brand goes to the header and the selected app to the user
 * block, while the refer-and-earn block is rendered for a signed-in customer.
 */
import { View } from "react-native";
import { useBrandState, useCoreUserState } from "../../store/accessors";
import { useBrandTheme } from "../../theme/brandTheme";
import type { Navigation } from "../service";
import { MenuBottomItems } from "./MenuBottomItems";
import { MenuHeader } from "./MenuHeader";
import { MenuItems } from "./MenuItems";
import { MenuReferAndEarn } from "./MenuReferAndEarn";
import { MenuUser } from "./MenuUser";
import { menuNavigatorStyles } from "./styles";

/** All that the menu panel holds. */
export function MenuBlocks({ navigation }: { navigation: Navigation }) {
  const { selectedApp } = useBrandState();
  // When this is false the refer-and-earn block drops out, but the separators around it stay.
  const { isLoggedIn } = useCoreUserState();
  const { selectedBrand } = useBrandTheme();
  const styles = menuNavigatorStyles();
  return (
    <>
      <MenuHeader navigation={navigation} appLogo={selectedBrand?.logoDrawer} />
      <MenuUser navigation={navigation} selectedApp={selectedApp} />
      <MenuItems navigation={navigation} />
      <View style={styles.separator} />
      <MenuBottomItems navigation={navigation} />
      <View style={styles.separator} />
      {isLoggedIn && <MenuReferAndEarn navigation={navigation} />}
      <View style={styles.separator} />
    </>
  );
}
