/*
 * Lists the brand's menu entries and decides where each one leads. A press is reported to
 * analytics, then an entry without groups follows its link, while one with groups opens the blog
 * page or its category tab. The list works in two kinds of host, told apart by `closeModal`: a
 * modal is closed before navigating, the drawer afterwards. The brand `dv` can get one more entry,
 * which unfolds in place.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { CTMenuEvent } from "../../../analytics/crm/browsing";
import { buttonClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { AppConstants } from "../../../config/appConstants";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState, useHyperlocalState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { handleAEMNavigation } from "../../linkRouter";
import { type MenuGroup, tabGroups, useBrandMenu } from "../../menu";
import { openOrderTrackingScreen } from "../../openers";
import { reportClick } from "../../reports";
import { ROUTE_NAMES } from "../../routes";
import { NavigationService } from "../../service";
import { type BlockProps, closeMenu } from "./block";
import { itemsStyles } from "./styles";

/**
 * The type admits `undefined` so that `includes` accepts a missing brand key, which then simply
 * isn't found.
 */
const SALE_IN_RED: readonly (BrandKey | undefined)[] = ["bn", "nq", "klv", "dv"];

/** Some brands highlight some entries. */
function getColor({ name }: MenuGroup, brandKey?: BrandKey) {
  // Names are compared in capitals, so "Sale" and "SALE" are alike. A name that matches nothing
  // gets `undefined`, and the text keeps the colour of its style.
  const word = name.toUpperCase();
  if (word === UIStrings.SALE.toUpperCase() && SALE_IN_RED.includes(brandKey)) {
    return themeColors.klv_red;
  }
  if (brandKey === "nq" && word === "NEW ARRIVALS") return themeColors.darkCyan;
}

type ItemProps = {
  name: string;
  color?: string;
  arrow?: "IC_NEXT_LARGE" | "IC_DOWN" | false;
  /**
   * Left out for entries that lead elsewhere; only one that unfolds in place reports a state
   * through `aria-expanded`.
   */
  isOpen?: boolean;
  onItemClick: () => void;
};

function ItemView({ name, color, arrow, isOpen, onItemClick }: ItemProps) {
  const { colors, fonts } = useAppTheme();
  const styles = itemsStyles(colors, fonts);
  return (
    <Touch style={styles.item} aria-expanded={isOpen} onPress={onItemClick}>
      <Text style={[styles.name, color && { color }]}>{name}</Text>
      {arrow && (
        <Icon
          name={arrow}
          size={18}
          color={isOpen ? themeColors.label_gray : colors.drawerMenuItemText}
        />
      )}
    </Touch>
  );
}

/**
 * A missing list and an empty one both count as no groups.
 */
const hasGroups = ({ groupData }: MenuGroup) => !!groupData?.length;

/** The brand's categories. */
export function MenuItems(host: BlockProps) {
  const { navigation, closeModal } = host;
  const { selectedApp } = useBrandState();
  const menu = useBrandMenu();

  const open = (entry: MenuGroup) => {
    const { name, link } = entry;
    const { HOME_PAGE } = ADOBE_PAGE_NAME;
    buttonClick(name, HOME_PAGE, ADOBE_PAGE_CHANNEL.HOME, { menuNav: name });
    closeModal?.();
    reportClick("home_page", name);
    CTMenuEvent({ l1: name }, selectedApp);
    // Without groups there is nothing to show in a category tab, so the link alone decides. This
    // path returns before the `closeMenu` at the end.
    if (!hasGroups(entry)) {
      handleAEMNavigation(navigation, link);
      return;
    }
    // Only the name is put in capitals, so the constant must be written in capitals to match. The
    // blog shares its opener with order tracking and passes its own title and link.
    if (name.toUpperCase() === AppConstants.TITLE_BLOG) {
      openOrderTrackingScreen(navigation, name, link);
    } else {
      // A group without a tab of its own leads to the first one.
      const tab = Math.max(tabGroups(menu).indexOf(entry), 0);
      // `indexOf` compares by identity, so the tab is found only if `tabGroups` returns the menu's
      // own objects and not copies. The third group gives `[2]`; one that isn't found gives -1,
      // which `Math.max` raises to 0.
      NavigationService.navigate(navigation, ROUTE_NAMES.TAB_CATEGORY, [tab]);
    }
    // A modal host was already closed above, before navigating, so only the drawer is left to
    // close.
    if (!closeModal) closeMenu(host);
  };

  return (
    <View>
      {menu.map((entry) => (
        <ItemView
          key={entry.name}
          name={entry.name}
          color={getColor(entry, selectedApp)}
          arrow={hasGroups(entry) && "IC_NEXT_LARGE"}
          onItemClick={() => open(entry)}
        />
      ))}
      {selectedApp === "dv" && <PersonalizeView {...host} />}
    </View>
  );
}

/** Store mode has no personalised products. */
function PersonalizeView({ navigation, closeModal }: BlockProps) {
  const { colors, fonts } = useAppTheme();
  const styles = itemsStyles(colors, fonts);
  // The brand may have no store data yet; the empty object then leaves `enabled` undefined.
  const { enabled } = useHyperlocalState().brandStoreData.dv ?? {};
  const [isOpen, setIsOpen] = useState(false);
  // Compared with `false` and not just negated: while `enabled` is undefined the mode isn't known,
  // and the entry stays hidden. The return must stay below the hooks, which React needs in the
  // same order at each render.
  if (enabled !== false) return null;
  return (
    <>
      <ItemView
        name="Personalize"
        arrow={isOpen ? "IC_DOWN" : "IC_NEXT_LARGE"}
        isOpen={isOpen}
        onItemClick={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <Touch
          style={styles.inner}
          onPress={() => {
            closeModal?.();
            NavigationService.navigate(navigation, ROUTE_NAMES.MONOGRAM_LANDING_PAGE);
          }}
        >
          <Text style={styles.innerName}>{UIStrings.MONOGRAM}</Text>
        </Touch>
      )}
    </>
  );
}
