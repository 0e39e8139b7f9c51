import { ScrollView, Text, View } from "react-native";
import { ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import type { AemComponent } from "../../../utils/cms";
import { type StoreDetail, searchTypeOf, storeKey } from "../state/stores";
import { adobeClick } from "./reports";
import { ExpressService, OpeningHours, StoreNumbers } from "./StoreFacts";
import { useLocatorStyles } from "./styles";

type Props = {
  storeData: readonly StoreDetail[];
  searchValue: string;
  /** Handed on to a store's page. */
  bottomStory?: AemComponent;
};

/** The stores that were found. */
export function StoreLocation({ storeData, searchValue, bottomStory }: Props) {
  const styles = useLocatorStyles();
  const open = (item: StoreDetail) => {
    adobeClick("address click", ADOBE_PAGE_NAME.SEARCH_STORE_PAGE, {
      storeSearchType: searchTypeOf(searchValue),
      storeDetails: storeKey(item),
    });
    NavigationService.navigate(navigationRef, ROUTE_NAMES.STORE_DETAILS, { item, bottomStory });
  };
  return (
    <ScrollView
      nestedScrollEnabled
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.storeContainer}
    >
      {storeData.map((store) => (
        <View key={store.storeId} style={styles.storeNearest}>
          <Touch onPress={() => open(store)} style={styles.row}>
            <View style={styles.flexContainer}>
              <Text style={styles.localStoreName}>{store.store_name}</Text>
              <Text style={styles.text}>{store.address}</Text>
              <OpeningHours store={store} />
              <ExpressService store={store} />
            </View>
            <Icon name="IC_NEXT_LARGE" size={20} />
          </Touch>
          <View style={styles.options}>
            <StoreNumbers store={store} />
          </View>
        </View>
      ))}
    </ScrollView>
  );
}
