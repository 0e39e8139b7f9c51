/*
 * Puts the shared top bar on a screen together with a menu that slides in from the side. A single
 * boolean in PersonalizeToolbar joins the two: the bar sets it through setFilterVisible, and the
 * sheet shows by it and sets it to false on closing.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { buttonClick } from "../../analytics/pages/clicks";
import { getCurrentPage } from "../../analytics/pages/core";
import { lazyWidget } from "../../components/loading/lazyWidget";
import { SideSheet } from "../../components/overlays/Sheet";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { navigationRef } from "../../navigation/service";
import { useCoreState } from "../../store/accessors";

const MenuBlocks = lazyWidget(
  // biome-ignore lint/style/noRestrictedImports: the drawer's own content, loaded on demand
  () => import("../../navigation/shell/drawer/MenuBlocks"),
  "MenuBlocks",
);

type MenuProps = { visible: boolean; setFilterVisible: (visible: boolean) => void };

/** The drawer's content, for screens that lie above the drawer. */
function PersonalizeMenuModal({ visible, setFilterVisible }: MenuProps) {
  // Taken from the current route, so the report names the page that the menu was opened over.
  const { pageName, channel } = getCurrentPage(useCoreState().currentRouteName);
  // Given to both the sheet and the menu blocks, so either way of closing sends the same report
  // before the sheet goes.
  const close = () => {
    buttonClick("menu close", pageName, channel);
    setFilterVisible(false);
  };
  return (
    <SideSheet side="start" visible={visible} onClose={close} style={{ width: "75%" }}>
      <ScrollView bounces={false}>
        <MenuBlocks navigation={navigationRef} closeModal={close} />
      </ScrollView>
    </SideSheet>
  );
}

/** The top bar with the menu in place of Back. */
export function PersonalizeToolbar({ shopId }: { shopId?: number | string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <HomeTitle shopId={shopId} showCustomHamburger setFilterVisible={setOpen} />
      <PersonalizeMenuModal visible={isOpen} setFilterVisible={setOpen} />
    </>
  );
}
