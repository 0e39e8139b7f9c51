/*
 * Finds stores near a place and shows them as a count, a list and a map, between the brand's own
 * content. Typed text goes to the search hook, which offers suggestions; choosing one, submitting
 * the field or changing a filter asks for stores. The filters live in the locator and are turned
 * into query fields both for the hook and for the reports. The outer component only reads the
 * route and the brand and decides when the locator has to be built anew.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator, ScrollView, Text, View } from "react-native";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { DiscoverOverlayQL } from "../../cms/namedWidgets/home";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useBrandState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { EnableInstructionModal, LocationEnableModal } from "./search/LocationEnableModal";
import { Search } from "./search/Search";
import { SearchableDropdown } from "./search/SearchableDropdown";
import { STORE_SEARCH } from "./state/stores";
import { SHORTEST_SEARCH } from "./state/usePlaceSearch";
import { useStoreSearch } from "./state/useStoreSearch";
import { HeroSlides, Promotion, useLocatorContent } from "./storeLocator/cmsContent";
import { asQuery, extractCategoryData, type Filters, isFiltered } from "./storeLocator/filters";
import { LookingGift } from "./storeLocator/LookingGift";
import { useLocatorStyles } from "./storeLocator/locatorStyles";
import { adobeClick, CHANNEL } from "./storeLocator/reports";
import { StoreListAccordian } from "./storeLocator/StoreListAccordian";
import { StoreLocation } from "./storeLocator/StoreLocation";
import { StoreMap } from "./storeLocator/StoreMap";

/**
 * Does two jobs: it is the text shown to the shopper, and it is compared with the search's problem
 * to recognise a search that ended without stores.
 */
const NO_STORE = "We found no store here. Please try another place, or fewer filters.";

/** The store locator. It starts afresh for another brand, link or search word. */
export function FindMyNearestStore({ route }: ScreenProps<typeof ROUTE_NAMES.NEAREST_STORE>) {
  const { selectedApp, selectedStoreId } = useBrandState();
  const styles = useLocatorStyles();
  // These values are joined with the brand into the locator's key, so a change in any of them
  // mounts a new one. That is why the locator can read its filters from the link and open its
  // search just once.
  const { urlValue, item } = route.params ?? {};
  return (
    <View style={styles.page}>
      <HomeTitle shopId={selectedStoreId} />
      <Locator
        key={[selectedApp, urlValue, item].join()}
        brand={selectedApp}
        url={urlValue}
        item={item}
      />
      <EnableInstructionModal />
    </View>
  );
}

function Locator({ brand, url, item }: { brand?: string; url?: string; item?: string }) {
  const styles = useLocatorStyles();
  const { slides, promotion, gifts, bottomStory } = useLocatorContent(brand);
  // Passed as a function, so the link is read on the first render only and later ticks aren't
  // overwritten by it.
  const [filters, setFilters] = useState(() => extractCategoryData(url, brand));
  const finder = useStoreSearch(
    { brand, isStoreMode: STORE_SEARCH.locator, ...asQuery(filters) },
    NO_STORE,
  );
  // The count below has three outcomes. Three stores after a finished search give 3, no stores
  // with the NO_STORE problem give 0, and no stores with another problem or none at all give
  // undefined, so a failure isn't presented as zero stores.
  const { search, stores, asked, _locationStoreApi } = finder;
  // A search that is under way, was given up or has failed has counted none.
  const isCounted = !finder.isSearching && (stores.length > 0 || search.problem === NO_STORE);
  const page = useRef<ScrollView>(null);
  // A ref and not state, because the position is only needed when the field gets focus and a new
  // measurement shouldn't cause a render.
  const searchTop = useRef(0);

  // Handles typing, the clear button and the search word from the route alike. The text is passed
  // on even when it is too short, so the field shows it, and the flag tells the finder whether it
  // is long enough to search with.
  const type = (text: string) => {
    const isLongEnough = text.length >= SHORTEST_SEARCH;
    finder.type(text, isLongEnough);
    if (!isLongEnough) search.lookUp(""); // offers the saved addresses
  };
  const reportFilters = (ticked: Filters) => {
    const { category, services } = asQuery(ticked);
    // Unticking the last filter leaves nothing to name, so no click is sent.
    if (isFiltered(ticked)) adobeClick(`${category} ${services}`);
  };
  // Runs once for each mounted locator. Filters that came with the link are reported as if they
  // had been ticked, and a search word from the route is treated as typed, which brings up its
  // suggestions.
  const open = useEffectEvent(() => {
    const pageType = `${brand}-${ADOBE_PAGE_NAME.STORE_SEARCH_PAGE}`;
    adobeLoadCommon(ADOBE_PAGE_NAME.SEARCH_STORE_PAGE, CHANNEL, { pageType });
    reportFilters(filters);
    if (item) type(item);
  });
  useEffect(() => open(), []);

  const onFilterChange = (changed: Filters) => {
    setFilters(changed);
    reportFilters(changed);
    // Without a text there is no place to search, so the filters are only kept; they reach the
    // next search through the query given to the hook.
    if (!search.text) return;
    // The last place asked for is reused with its coordinates only while the field still shows its
    // address. If the shopper has typed something else since, the bare text is sent, because the
    // old coordinates would belong to another place.
    const place = asked?.address === search.text ? asked : { address: search.text };
    // The new filters are passed along because the hook still has those of the current render.
    // With a filter ticked, the pincode is blanked so that stores beyond it can match; with none,
    // the spread adds nothing and the place keeps its own.
    _locationStoreApi(place, { ...asQuery(changed), ...(isFiltered(changed) && { pincode: "" }) });
  };

  return (
    <ScrollView ref={page} keyboardShouldPersistTaps="handled">
      {slides.length > 0 && <HeroSlides slides={slides} />}
      <View
        style={styles.searchBlock}
        onLayout={({ nativeEvent }) => {
          // The height of the content above depends on the slides, so the position is measured
          // again on each layout.
          searchTop.current = nativeEvent.layout.y;
        }}
      >
        <Text role="heading" style={styles.findAStore}>
          {UIStrings.FIND_A_STORE}
        </Text>
        <Text style={styles.addressTemp}>{UIStrings.NEAR_ME_SOTRE}</Text>
        <Text style={[styles.pincodeTemplate, !!search.problem && styles.wrong]}>
          {UIStrings.PINCODE_CITY}
        </Text>
        <Search
          placeholder={UIStrings.ADDRESS_PLACEHOLDER}
          value={search.text}
          problem={search.problem}
          onChangeText={type}
          onSubmitEditing={finder.repeat}
          onClear={() => type("")}
          containerStyle={styles.searchBorder}
          onFocus={() => {
            // The suggestions need room above the keyboard.
            page.current?.scrollTo({ y: searchTop.current });
            search.lookUp();
          }}
        />
        <LocationEnableModal onScreen="StoreLocator" />
        {!!search.text && (
          <SearchableDropdown data={search.rows} _onSubmit={(one) => _locationStoreApi(one)} />
        )}
        {finder.isSearching && (
          <ActivityIndicator color={themeColors.black} style={styles.waiting} />
        )}
      </View>
      <StoreListAccordian
        count={isCounted ? stores.length : undefined}
        filters={filters}
        onFilterChange={onFilterChange}
      />
      <StoreLocation storeData={stores} searchValue={search.text} bottomStory={bottomStory} />
      <StoreMap stores={stores} />
      {promotion && <Promotion data={promotion} />}
      <LookingGift data={gifts} />
      {brand === "ql" && bottomStory && <DiscoverOverlayQL data={bottomStory} />}
    </ScrollView>
  );
}
