/*
 * Draws the place search, the stores found for the place and the button that goes on with one of
 * them. The search lives in the `finder` handed down by the parent: typing and locating go up
 * through callbacks, while a picked suggestion goes straight to `_locationStoreApi`. What is kept
 * here is just the chosen id. The chosen store is looked up among the found ones at each render,
 * so when it drops out of the results, Proceed is disabled without any state being reset.
 */
import { useState } from "react";
import { ActivityIndicator, ScrollView, Text, View } from "react-native";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { Touch } from "../../../components/buttons/Touch";
import { RadioMark } from "../../../components/inputs/RadioMark";
import { ExpressDeliveryPilot } from "../../../components/product/ExpressDeliveryPilot";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { EnableInstructionModal, LocationEnableModal } from "../search/LocationEnableModal";
import { Search } from "../search/Search";
import { SearchableDropdown } from "../search/SearchableDropdown";
import type { StoreDetail } from "../state/stores";
import type { useStoreSearch } from "../state/useStoreSearch";
import { usePanelStyles } from "./styles";

type Props = {
  shopId: number;
  finder: ReturnType<typeof useStoreSearch>;
  /** It is chosen at first, if it is among those found. */
  currentStoreId?: number | string;
  /**
   * Stops Proceed and nothing else; the search and the list stay usable.
   */
  isBusy: boolean;
  onType: (text: string) => void;
  onLocateMe: () => void;
  onProceed: (store: StoreDetail) => void;
};

/** The chooser's first panel: a place, and the stores that deliver there. */
export function FindStore({ shopId, finder, currentStoreId, isBusy, ...on }: Props) {
  const styles = usePanelStyles(shopId);
  const { colors } = useBrandTheme(shopId);
  const { search, isSearching, _locationStoreApi } = finder;
  // `currentStoreId` counts for the first render only. The id outlives a new search, so a store
  // that turns up again is chosen again.
  const [chosenId, choose] = useState(currentStoreId);
  // A store without a name is left out of the list, and so also of the choice and of the counts
  // used below.
  const stores = finder.stores.filter(({ store_name }) => store_name);
  // Ids come as numbers or as strings, so 7 must match "7". The store is taken from this same
  // array, which lets the rows below be compared with it by identity.
  const chosen = stores.find(({ storeId }) => String(storeId) === String(chosenId));
  return (
    <View style={styles.panel}>
      <Text style={styles.heading}>{UIStrings.HYPERLOCAL_PLACEHOLDER}</Text>
      <Search
        shopId={shopId}
        placeholder={UIStrings.HYPERLOCAL_PLACEHOLDER_2}
        value={search.text}
        problem={search.problem}
        onChangeText={on.onType}
        onFocus={() => stores.length === 0 && !isSearching && search.lookUp()}
        onSubmitEditing={finder.repeat}
        onClear={() => finder.type("", false)}
        onLocateMe={on.onLocateMe}
      />
      <LocationEnableModal />
      <SearchableDropdown
        shopId={shopId}
        data={search.rows}
        maxHeight={stores.length === 1 ? 100 : 200}
        _onSubmit={(place) => _locationStoreApi(place)}
      />
      {isSearching && <ActivityIndicator color={colors.activecolor} style={styles.waiting} />}
      <ScrollView role="radiogroup" keyboardShouldPersistTaps="handled" style={styles.storeList}>
        {stores.map((store) => (
          <Touch
            key={store.storeId}
            role="radio"
            aria-checked={store === chosen}
            onPress={() => choose(store.storeId)}
            style={styles.choice}
          >
            <RadioMark isChosen={store === chosen} color={colors.pdpStylingTips} />
            <View style={styles.flexContainer}>
              <Text style={styles.findlocalStoreName}>{store.store_name}</Text>
              <Text numberOfLines={4} style={styles.findlocalStoreAddress}>
                {store.address}
              </Text>
              <ExpressDeliveryPilot storeDetail={store} shopId={shopId} isHyperLocal />
            </View>
          </Touch>
        ))}
      </ScrollView>
      <BrandButton
        shopId={shopId}
        label={UIStrings.PROCEED}
        disabled={!chosen || !!search.problem || isSearching || isBusy}
        onPress={() => chosen && on.onProceed(chosen)}
        style={styles.button}
      />
      <EnableInstructionModal />
    </View>
  );
}
