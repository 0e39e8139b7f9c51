/*
 * Lists the found stores in a scrolling box, with a row for each one. A press on a row or on its
 * arrow runs the same `open`, which reports the click first and then moves to the store's page,
 * taking the store and the CMS story along as route parameters.
 */
import { ScrollView, Text, View } from "react-native";
import { ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import type { AemComponent } from "../../../utils/cms";
import { type StoreDetail, searchTypeOf, storeKey } from "../state/stores";
import { useLocatorStyles } from "./locatorStyles";
import { adobeClick } from "./reports";
import { OpeningHours, StoreNumbers } from "./StoreFacts";

type Props = {
  storeData: readonly StoreDetail[];
  /**
   * Needed only for the report, where searchTypeOf turns it into the kind of search.
   */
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
    // The whole store is passed, not just its id.
    NavigationService.navigate(navigationRef, ROUTE_NAMES.STORE_DETAILS, { item, bottomStory });
  };
  // Taps are handled while the keyboard is up, so the first one opens a store instead of just
  // closing the keyboard. The express icon needs exactly the number 1: neither true nor the text
  // "1" would show it. The arrow is labelled with the store's name, or with the general text when
  // that name is null or undefined.
  return (
    <ScrollView
      nestedScrollEnabled
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.storeContainer}
    >
      {storeData.map((store) => (
        // Screen readers open it by the arrow: one button can't hold the others.
        <Touch
          key={store.storeId}
          role="none"
          accessible={false}
          tabIndex={-1}
          onPress={() => open(store)}
          style={styles.storeNearest}
        >
          <View style={styles.flexContainer}>
            <Text style={styles.localStoreName}>{store.store_name}</Text>
            <Text style={styles.text}>{store.address}</Text>
            <StoreNumbers store={store} textStyle={styles.shopPhone} />
            <OpeningHours store={store} textStyle={styles.shopTime} />
            {store.express_delivery === 1 && <Icon name="IC_EXPRESS" size={28} />}
          </View>
          <IconButton
            icon="IC_NEXT_LARGE"
            label={store.store_name ?? UIStrings.STORE_DETAILS}
            size={20}
            area={45}
            onPress={() => open(store)}
          />
        </Touch>
      ))}
    </ScrollView>
  );
}
