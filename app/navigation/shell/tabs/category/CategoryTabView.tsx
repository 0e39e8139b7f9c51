/*
 * Draws one menu group as a page of two columns and sends the shopper on from it. CategoryTabView
 * holds the position of the chosen sub-group: the left column sets it through setItem, and the
 * right one gets the sub-group found there. A press at the left changes only what the right column
 * shows, while a press on an item or a ShopAll link goes through handleAEMNavigation. Both kinds
 * also report the menu names passed on the way. A group without sub-groups keeps its ShopAll link
 * and shows its own picture, if it has one, in place of the columns.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { CTMenuEvent } from "../../../../analytics/crm/browsing";
import { buttonClick } from "../../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../../analytics/pages/vocabulary";
import { Touch } from "../../../../components/buttons/Touch";
import { Picture } from "../../../../components/media/Picture";
import { AppConstants } from "../../../../config/appConstants";
import { UIStrings } from "../../../../config/uiStrings";
import { useBrandState } from "../../../../store/accessors";
import { useAppTheme } from "../../../../theme/brandTheme";
import { handleAEMNavigation } from "../../../linkRouter";
import { type MenuGroup, type MenuItem, type MenuSubGroup, pictureOf } from "../../../menu";
import { reportClick } from "../../../reports";
import { CatTabMenuL3Style, categoryTabViewStyle, catTabMenuL2Style } from "./styles";

/** Names the way through the menu to what was pressed. */
const reportMenu = (name: string, ...way: string[]) =>
  buttonClick(name, ADOBE_PAGE_NAME.CLP, ADOBE_PAGE_CHANNEL.CATEGORY, { menuNav: way.join(":") });

/**
 * way holds the menu names down to this link: [name] on the group's page, [category, groupName]
 * beneath a sub-group. It serves the report alone and has no part in where link leads.
 */
type ShopAllProps = { name: string; link?: string; way: string[]; inner?: boolean };

function ShopAll({ name, link, way, inner = false }: ShopAllProps) {
  const navigation = useNavigation();
  const { colors, fonts } = useAppTheme();
  const styles = categoryTabViewStyle(colors, fonts);
  const text = `${UIStrings.SHOP_ALL} ${name}`;
  const open = () => {
    handleAEMNavigation(navigation, link);
    reportMenu(text, ...way);
  };
  return (
    <Touch style={styles.shopAll} hitSlop={10} onPress={open}>
      <Text style={inner ? CatTabMenuL3Style(colors, fonts).shopAllText : styles.shopAllText}>
        {text}
      </Text>
      <View style={styles.underline} />
    </Touch>
  );
}

/** One group: its sub-groups at the left, the pictures of the chosen one at the right. */
export function CategoryTabView({ group }: { group: MenuGroup }) {
  const { colors, fonts } = useAppTheme();
  const styles = categoryTabViewStyle(colors, fonts);
  // Counts positions in the full groupData, the entry that the left column hides included.
  const [selected, setSelected] = useState(0);
  const { name, link, groupData = [] } = group;
  // Undefined when groupData is empty; this one value decides between the columns and the group's
  // picture.
  const subGroup = groupData[selected];
  const picture = pictureOf(group);
  return (
    <View style={styles.page}>
      {!subGroup && picture && <Picture source={picture} style={styles.picture} />}
      <ShopAll name={name} link={link} way={[name]} />
      <View style={styles.line} />
      {subGroup && (
        <View style={styles.columns}>
          <CategoryTabMenuL2
            data={groupData}
            selectedItem={selected}
            setItem={setSelected}
            category={name}
          />
          <CategoryTabMenuL3 key={selected} subGroup={subGroup} category={name} />
        </View>
      )}
    </View>
  );
}

type L2Props = {
  data: MenuSubGroup[];
  selectedItem: number;
  setItem: (position: number) => void;
  category: string;
};

/**
 * Keeps no choice of its own: selectedItem comes from CategoryTabView and changes go back through
 * setItem, so both columns follow the same number.
 */
function CategoryTabMenuL2({ data, selectedItem, setItem, category }: L2Props) {
  const { selectedApp } = useBrandState();
  const { colors, fonts } = useAppTheme();
  const styles = catTabMenuL2Style(colors, fonts);
  const choose = (position: number, groupName: string) => {
    reportClick("category_page", `${groupName} option`);
    CTMenuEvent({ l1: category, l2: groupName }, selectedApp);
    setItem(position);
    reportMenu(groupName, category, groupName);
  };
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.column}>
      {data.map(({ groupName = "" }, position) => {
        // The brands sell shirts under a menu entry of their own.
        if (groupName === UIStrings.SHIRTS) return null;
        // Returning null above, instead of filtering data first, keeps position equal to the index
        // in groupData: with the hidden entry at 1, the next one still hands 2 to setItem.
        const isActive = position === selectedItem;
        return (
          <Touch
            key={groupName}
            aria-selected={isActive}
            style={[styles.item, isActive && styles.active]}
            onPress={() => choose(position, groupName)}
          >
            <Text style={[styles.label, isActive && styles.activeLabel]}>{groupName}</Text>
          </Touch>
        );
      })}
      <View style={styles.end} />
    </ScrollView>
  );
}

type L3Props = { subGroup: MenuSubGroup; category: string };

/**
 * CategoryTabView keys this by the selected position, so another choice mounts it anew and its
 * scrolling starts at the top.
 */
function CategoryTabMenuL3({ subGroup, category }: L3Props) {
  const navigation = useNavigation();
  const { selectedApp } = useBrandState();
  const { colors, fonts } = useAppTheme();
  const styles = CatTabMenuL3Style(colors, fonts);
  // Without itemsData the grid stays empty and the sub-group's picture can stand as a banner.
  // Banner and ShopAll link both need groupName and link, and the link is also left out where the
  // lower-cased groupName equals SHOP_BY_AGE.
  const { groupName, link, itemsData = [] } = subGroup;
  const picture = pictureOf(subGroup);
  // Reports all three levels: Maxi under Dresses in Women gives a menuNav of Women:Dresses:Maxi,
  // where a press in the left column stops at two names.
  const open = ({ name, link: target }: MenuItem) => {
    reportClick("category_page", `${name} option`);
    CTMenuEvent({ l1: category, l2: groupName, l3: name }, selectedApp);
    handleAEMNavigation(navigation, target);
    reportMenu(name, category, groupName, name);
  };
  return (
    <ScrollView style={styles.area}>
      <View style={styles.grid}>
        {itemsData.map((item) => (
          <Touch key={item.name} style={styles.item} onPress={() => open(item)}>
            <Picture source={pictureOf(item)} style={styles.picture} />
            <Text style={styles.name}>{item.name}</Text>
          </Touch>
        ))}
      </View>
      {groupName && link && (
        <>
          <View style={styles.separator} />
          {itemsData.length === 0 && picture && <Picture source={picture} style={styles.banner} />}
          {groupName.toLowerCase() !== AppConstants.SHOP_BY_AGE && (
            <ShopAll inner name={groupName} link={link} way={[category, groupName]} />
          )}
        </>
      )}
    </ScrollView>
  );
}
