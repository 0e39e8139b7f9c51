import { DrawerActions } from "@react-navigation/native";
import type { Navigation } from "../../service";

/** What every block of the menu panel gets. */
export type BlockProps = {
  navigation: Navigation;
  /** Given by a host other than the drawer, which it closes. */
  closeModal?: () => void;
};

export function closeMenu({ navigation, closeModal }: BlockProps) {
  if (closeModal) closeModal();
  else navigation.dispatch(DrawerActions.closeDrawer());
}
