/*
 * Shows the same groupData twice on one scrolling page: first as headers that unfold to their
 * items, then as picture banners. The position of the unfolded header is the only state. Presses
 * on the items, the banners and the link at the top all end in follow, which hands the target to
 * handleAEMNavigation. Headers only fold and unfold, so an entry's own link is reached through its
 * banner.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { API_CONSTANTS } from "../../../../api/constants";
import { Touch } from "../../../../components/buttons/Touch";
import { Icon } from "../../../../components/media/Icon";
import { Picture } from "../../../../components/media/Picture";
import { AppConstants } from "../../../../config/appConstants";
import { UIStrings } from "../../../../config/uiStrings";
import { useBrandState } from "../../../../store/accessors";
import { useAppTheme } from "../../../../theme/brandTheme";
import { getCDNImage } from "../../../../utils/catalogue/images";
import { handleAEMNavigation } from "../../../linkRouter";
import type { MenuGroup } from "../../../menu";
import { collectionTab } from "./styles";

/** Gravell's collections: a list that unfolds, and a banner for each. */
export function CollectionTab({ group }: { group: MenuGroup }) {
  const navigation = useNavigation();
  const { selectedApp = "" } = useBrandState();
  const { colors, fonts } = useAppTheme();
  const styles = collectionTab(colors, fonts);
  // One number, so opening a header folds the one before it. Undefined means that none is open; 0
  // couldn't, as it is the first header.
  const [opened, setOpened] = useState<number>();
  const { name, link, groupData = [] } = group;
  const follow = (target?: string) => handleAEMNavigation(navigation, target);
  // The file name is derived from the shown name: Summer Edit gives m_summer_edit before the PNG
  // ending, under the selected brand's path. Renaming a collection therefore asks for another
  // picture.
  const pictureOf = (collection: string) => {
    const file = `m_${collection.toLowerCase().replace(" ", "_")}${AppConstants.PNG}`;
    return getCDNImage(`/${selectedApp}/${API_CONSTANTS.COLLECTIONS}/${file}`);
  };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Touch style={styles.link} hitSlop={10} onPress={() => follow(link)}>
        <Text style={styles.linkText}>{`${UIStrings.SHOP_ALL} ${name}`}</Text>
      </Touch>
      {groupData.map(({ groupName, itemsData = [] }, at) => {
        const isOpen = at === opened;
        return (
          <View key={groupName}>
            <Touch
              aria-expanded={isOpen}
              style={styles.header}
              onPress={() => setOpened(isOpen ? undefined : at)}
            >
              <Text style={styles.title}>{groupName}</Text>
              <Icon name="IC_NEXT_LARGE" size={18} style={isOpen && styles.open} />
            </Touch>
            {isOpen &&
              itemsData.map((item) => (
                <Touch
                  key={item.name}
                  style={styles.row}
                  onPress={() => {
                    // Folds the list before leaving, so it isn't found open if this page is still
                    // mounted on the way back.
                    setOpened(undefined);
                    follow(item.link);
                  }}
                >
                  <Text style={styles.rowText}>{item.name}</Text>
                </Touch>
              ))}
          </View>
        );
      })}
      {groupData.map(({ groupName, link: target }) => (
        <Touch key={groupName} style={styles.banner} onPress={() => follow(target)}>
          <Picture source={pictureOf(groupName)} fit="stretch" style={styles.picture} />
          <Text style={styles.bannerTitle}>{groupName}</Text>
        </Touch>
      ))}
    </ScrollView>
  );
}
