/*
 * Stacks the blocks of the menu from top to bottom and hands each the whole `host`, through which
 * they navigate and close the menu. Brand and logo are read here and given only to the blocks that
 * take them as props. The referral block is mounted only for a logged-in customer.
 */
import { View } from "react-native";
import { useBrandState, useCoreUserState } from "../../../store/accessors";
import { useBrandTheme } from "../../../theme/brandTheme";
import type { BlockProps } from "./block";
import { MenuBottomItems } from "./MenuBottomItems";
import { MenuHeader } from "./MenuHeader";
import { MenuItems } from "./MenuItems";
import { MenuReferAndEarn } from "./MenuReferAndEarn";
import { MenuUser } from "./MenuUser";
import { menuNavigatorStyles } from "./styles";

/** All that the menu panel holds. */
export function MenuBlocks(host: BlockProps) {
  const { selectedApp } = useBrandState();
  const { isLoggedIn } = useCoreUserState();
  const { selectedBrand } = useBrandTheme();
  const styles = menuNavigatorStyles();
  return (
    <>
      <MenuHeader {...host} appLogo={selectedBrand?.logoDrawer} />
      <MenuUser {...host} selectedApp={selectedApp} />
      <MenuItems {...host} />
      <View style={styles.separator} />
      <MenuBottomItems {...host} />
      <View style={styles.separator} />
      {isLoggedIn && <MenuReferAndEarn {...host} />}
      <View style={styles.separator} />
    </>
  );
}
