/*
 * Draws the tab bar and decides what a press does, in place of the library's own bar. Brands is
 * not a destination: its tab toggles the switcher, whose open state lives in TabNavigator and
 * arrives here as isOpen with two functions to change it. The other tabs close the switcher and
 * navigate. The shared lastTab ref remembers the latest of them, so that closing the switcher can
 * lead back to it where needed.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Label } from "../../../components/texts/Label";
import type { BrandKey } from "../../../config/brandKeys";
import { useBrandState } from "../../../store/accessors";
import type { BrandThemePack } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { sheet } from "../../../theme/sheet";
import { checkBrandRemoved } from "../../../utils/brands";
import { reportClick } from "../../reports";
import { ROUTE_NAMES } from "../../routes";

const { TAB_BRANDS, ZNR_DOWNTIME } = ROUTE_NAMES;

/**
 * Keyed by route name, which is also the text under the icon. A route that is missing here gets
 * IC_EXPLORE.
 */
const ICONS: Record<string, IconName> = {
  [ROUTE_NAMES.TAB_HOME]: "IC_HOME",
  [ROUTE_NAMES.TAB_CATEGORY]: "IC_CATEGORIES",
  [TAB_BRANDS]: "IC_BRANDS",
  [ROUTE_NAMES.BN_STYLE_SNIPPET]: "IC_STORIES",
  [ROUTE_NAMES.KLV_SPOTLIGHT]: "IC_STORIES",
  [ROUTE_NAMES.TAB_EXPLORE]: "IC_EXPLORE",
  [ROUTE_NAMES.BLOGS]: "IC_BLOG",
  [ROUTE_NAMES.TAB_PROFILE]: "IC_USER",
};

type Props = BottomTabBarProps & {
  /** The brand switcher shows. */
  isOpen: boolean;
  showBrandModal: () => void;
  hideBrandModal: () => void;
  /** The tab that was opened last. */
  lastTab: { current: string };
};

/**
 * The rest of the props is gathered as modal, from which only the two functions for the switcher
 * are used.
 */
export function MyTabBar({ state, descriptors, navigation, isOpen, lastTab, ...modal }: Props) {
  const { selectedApp, selectedStoreId, ZNROpen } = useBrandState();
  const { colors, fonts } = useAppTheme();
  const styles = tabStyles(colors, fonts, selectedApp);
  // While this and ZNROpen both hold, every tab but Brands is disabled, so the shopper can still
  // pick another brand.
  const isRemoved = checkBrandRemoved(selectedStoreId);

  // Both reports go out first and count presses that change nothing. After that, a press on the
  // focused tab still matters while the switcher is open: on Home with the switcher over it,
  // pressing Home closes the switcher.
  const press = ({ key, name }: (typeof state.routes)[number], isFocused: boolean) => {
    reportClick("home page", "profile tab cta"); // the reports know every tab by this name
    // A custom bar has to emit this event itself. Screens listen to it, for example to scroll to
    // the top, and may prevent the navigation.
    const event = navigation.emit({ type: "tabPress", target: key, canPreventDefault: true });
    const { HOME_PAGE } = ADOBE_PAGE_NAME;
    buttonClick(name.toLowerCase(), HOME_PAGE, ADOBE_PAGE_CHANNEL.HOME);
    if (event.defaultPrevented || (isFocused && !isOpen)) return;
    // Opening does not navigate, so the tab below keeps its focus and its state.
    if (name === TAB_BRANDS && !isOpen) {
      modal.showBrandModal();
      return;
    }
    modal.hideBrandModal();
    if (name !== TAB_BRANDS) {
      // Only real destinations are stored, so Brands can never be the tab to return to. As a ref
      // it changes without drawing the tabs again.
      lastTab.current = name;
      navigation.navigate(name, { from: "tab" });
    } else if (!isRemoved && ZNROpen) {
      // The notice of the withdrawn brand may still show for the brand that was selected after it.
      navigation.navigate(lastTab.current);
    }
  };

  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.map((route, index) => {
        const { name, key } = route;
        // The route has to exist so that it can be navigated to, but has no button. Skipping it
        // within the map keeps index in step with state.index.
        if (name === ZNR_DOWNTIME) return null;
        const isBrands = name === TAB_BRANDS;
        const isFocused = state.index === index;
        // At most one tab looks selected: Brands while the switcher is open, else the focused one.
        // While the hidden route has the focus and the switcher is closed, none does.
        const isSelected = isBrands ? isOpen : isFocused && !isOpen;
        const color = isSelected ? colors.tab_selected : colors.tab_default;
        // The stories keep their mark while the brands lie over them.
        const isMarked = isFocused && name === ROUTE_NAMES.BN_STYLE_SNIPPET;
        const { tabBarAccessibilityLabel, tabBarButtonTestID } = descriptors[key]?.options ?? {};
        return (
          <Touch
            key={key}
            role="tab"
            label={tabBarAccessibilityLabel ?? name.trim()}
            aria-selected={isFocused}
            testID={tabBarButtonTestID}
            disabled={isRemoved && ZNROpen && !isBrands}
            style={styles.item}
            onPress={() => press(route, isFocused)}
          >
            <Icon
              name={ICONS[name] ?? "IC_EXPLORE"}
              color={isMarked ? colors.tab_selected : color}
            />
            <Label numberOfLines={1} style={[styles.label, { color }]}>
              {name}
            </Label>
            <View style={[styles.indicator, isSelected && styles.shownIndicator]} />
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * The indicator takes up its height of 3 on every tab and is merely painted on the selected one,
 * so the bar keeps its height and the labels stay in place.
 */
const tabStyles = sheet(
  (
    colors: BrandThemePack["colors"],
    fonts: BrandThemePack["fonts"],
    brandKey: BrandKey | undefined,
  ) => ({
    bar: {
      flexDirection: "row",
      borderTopWidth: 1,
      borderTopColor: "#00000026",
      backgroundColor: colors.tabbar_bg,
    },
    item: { flex: 1, alignItems: "center", paddingTop: 8, gap: 3 },
    label: { fontFamily: fonts.tabbar_text, fontSize: 10, letterSpacing: 0.3 },
    indicator: {
      width: brandKey === "klv" ? 17 : 60,
      height: 3,
      marginTop: 3,
      borderRadius: 2,
    },
    shownIndicator: { backgroundColor: colors.tab_indicator },
  }),
);
