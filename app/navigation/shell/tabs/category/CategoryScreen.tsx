/*
 * Shows the groups of the brand's menu as a strip of tabs with one page per group. The chosen
 * position is state of the screen and is set by a press, by the route's params or by a reset when
 * the brand or store changes. With no groups, MissingMenu takes the place of strip and pages and
 * requests the menu. Once groups arrive in the menu, the screen draws them without further steps.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { CTMenuEvent } from "../../../../analytics/crm/browsing";
import { buttonClick } from "../../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../../analytics/pages/vocabulary";
import { TabStrip } from "../../../../components/inputs/TabStrip";
import { errScreen } from "../../../../components/loading/ErrScreen";
import { Loader } from "../../../../components/loading/Loader";
import { HomeTitle } from "../../../../components/toolbar/HomeTitle";
import { useAppDispatch, useBrandState, useHyperlocalState } from "../../../../store/accessors";
import { updateMenu } from "../../../../store/session/shopContent";
import { useAppTheme } from "../../../../theme/brandTheme";
import { type MenuGroup, tabGroups, useBrandMenu } from "../../../menu";
import { reportClick } from "../../../reports";
import type { ROUTE_NAMES } from "../../../routes";
import type { ScreenProps } from "../../../service";
import { CategoryTabView } from "./CategoryTabView";
import { CollectionTab } from "./CollectionTab";
import { categoryTabStyle } from "./styles";

/** The brand's menu: a tab for each of its groups. */
export function CategoryScreen({ route }: ScreenProps<typeof ROUTE_NAMES.TAB_CATEGORY>) {
  const { selectedApp, selectedStoreId } = useBrandState();
  // The fallback key only makes the lookup valid without a brand. A brand without store data gives
  // undefined for both values.
  const { enabled, store } = useHyperlocalState().brandStoreData[selectedApp ?? "bn"] ?? {};
  const { colors, fonts } = useAppTheme();
  const styles = categoryTabStyle(colors, fonts, selectedApp);
  const tabs = tabGroups(useBrandMenu());
  const [chosen, setChosen] = useState(0);
  // A new menu can be shorter before the reset takes effect: a choice of 4 with three tabs becomes
  // 2. With no tabs this is -1, but then neither strip nor pages are drawn.
  const index = Math.min(chosen, tabs.length - 1);
  const { params } = route;

  // Another brand or store has another menu.
  // biome-ignore lint/correctness/useExhaustiveDependencies: they only trigger
  useEffect(() => setChosen(0), [selectedApp, enabled, store?.storeId]);
  // The drawer names a tab.
  useEffect(() => {
    // Only an array names a tab, by its position. The tab bar passes an object with from, which
    // leaves the choice alone. This effect comes after the reset, so on mount a tab named by the
    // drawer wins over 0.
    if (Array.isArray(params)) setChosen(params[0]);
  }, [params]);

  // Runs only for presses on the strip, so resets and the drawer's choices are not reported as
  // clicks.
  const choose = (at: number, name: string) => {
    buttonClick(name, ADOBE_PAGE_NAME.CLP, ADOBE_PAGE_CHANNEL.CATEGORY, { menuNav: name });
    reportClick("category_page", `${name} tab`);
    CTMenuEvent({ l1: name }, selectedApp);
    setChosen(at);
  };
  // The key builds everything below anew for another brand. Otherwise the pages already seen, and
  // their state, would carry over to the new menu.
  return (
    <View key={selectedApp} style={styles.screen}>
      <HomeTitle shopId={selectedStoreId} showDrawer showBack={false} />
      {tabs.length === 0 ? (
        <MissingMenu />
      ) : (
        <>
          <TabStrip
            tabs={tabs.map(({ name }) => name)}
            index={index}
            onChange={choose}
            style={styles.row}
            tabStyle={styles.tab}
            textStyle={styles.label}
            markerStyle={styles.indicator}
          />
          <Pages tabs={tabs} index={index} />
        </>
      )}
    </View>
  );
}

/** The start's call for the menu may have failed, so the tab asks itself. */
function MissingMenu() {
  const dispatch = useAppDispatch();
  const { selectedApp, selectedBrandConfig } = useBrandState();
  const { aem_key = "", shop_id } = selectedBrandConfig;
  const { enabled, store } = useHyperlocalState().brandStoreData[selectedApp ?? "bn"] ?? {};
  // Counts only while the brand's store is enabled. The last argument of updateMenu follows from
  // it, so the two always agree.
  const storeId = enabled ? store?.storeId : undefined;
  // Starts as true, which makes the effect send the first request on mount.
  const [isLoading, setLoading] = useState(true);
  useEffect(() => {
    // isLoading is both display and trigger: the answer sets it to false, and the retry on the
    // error screen sets it back to true, which runs the effect again. If the answer brought no
    // groups, this component is still there and shows the error.
    if (!isLoading) return;
    dispatch(updateMenu(aem_key, shop_id, storeId, Boolean(storeId))).then(() => setLoading(false));
  }, [dispatch, isLoading, aem_key, shop_id, storeId]);
  return isLoading ? <Loader loading type="nonmodal" /> : errScreen(() => setLoading(true));
}

/** A page is built when its tab is first shown, and then keeps its state. */
function Pages({ tabs, index }: { tabs: MenuGroup[]; index: number }) {
  const { selectedApp } = useBrandState();
  const [seen, setSeen] = useState<readonly number[]>([index]);
  // Setting state during render makes React repeat this render at once, and the check keeps it
  // from looping. Opening tab 2 after tab 0 turns [0] into [0, 2], while page 1 stays unbuilt.
  if (!seen.includes(index)) setSeen([...seen, index]);
  return tabs.map((group, at) => {
    if (!seen.includes(at)) return null;
    // The special page depends on the brand as well as the exact group name, so a group called
    // Collections in another brand gets the usual page.
    const Page =
      selectedApp === "gr" && group.name === "Collections" ? CollectionTab : CategoryTabView;
    // A hidden page stays mounted with display none, which keeps its state. The key is the group's
    // name, so names must be unique within a menu.
    return (
      <View key={group.name} style={{ flex: 1, display: at === index ? "flex" : "none" }}>
        <Page group={group} />
      </View>
    );
  });
}
