/*
 * Offers the facets marked as quick filters as rows of chips among the products. A chip changes
 * the same waiting `filters` that the filter panel shows, so a choice begun here can be finished
 * there and the other way round. The button below the rows applies that choice; "Select All" only
 * fills it, while "Clear All" empties and applies it at once. Whether all were selected and how
 * many facets were last applied from here are kept in the list state, not in the component.
 */
import { FlatList, Text, View } from "react-native";
import { CTQuickFilters } from "../../../analytics/crm/browsing";
import type { FacetBucket } from "../../../api/productLists";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { Touch } from "../../../components/buttons/Touch";
import { Label } from "../../../components/texts/Label";
import { AppConstants } from "../../../config/appConstants";
import { PLP_CONSTANTS } from "../../../config/plpConstants";
import { UIStrings } from "../../../config/uiStrings";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { sortFilterSize } from "../../../utils/catalogue/facets";
import { applyFilters, useList, useListPage } from "../listContext";
import { listClicked } from "../reports";
import { type FacetEntry, valueText } from "../state/facets";
import {
  type AppliedFilters,
  countFilters,
  isChosen,
  NO_FILTERS,
  toggled,
  withValue,
} from "../state/filters";

/** So many values of a facet show. The panel has the others. */
const MOST = 10;

/** Filters between the products. Choices wait until they are applied, here or in the panel. */
export function PLPQuickFilter() {
  const { list } = useListPage();
  const { colors, fonts, selectedApp, selectedBrand, selectedStoreId } = useBrandTheme();
  const styles = plpQuickFilterStyles(colors, fonts, selectedApp);
  const displayNames = useList((state) => state.displayNames);
  const filters = useList((state) => state.filters);
  const isSelectAll = useList((state) => state.isSelectAll);
  const prevFilterLen = useList((state) => state.prevFilterLen);
  const isFilterSelected = countFilters(filters) > 0;
  // Price is chosen as a range and has no values to press, so it is left out even if it is marked
  // as quick.
  const quick = displayNames.filter(
    ({ quickFilter, name }) => quickFilter && name !== UIStrings.PRICE,
  );
  // Has to stay below the hooks, which must run in the same order whether or not there are quick
  // facets.
  if (quick.length === 0) return null;
  // The cast lets `includes` take an id that isn't in the constant's own type, including an
  // undefined one.
  const hasSelectAll = !(AppConstants.CRO_BRANDS as readonly unknown[]).includes(selectedStoreId);

  // Starts from `NO_FILTERS`, so waiting choices in facets that aren't quick are dropped. It goes
  // through the full `buckets`, and therefore also picks values beyond the ten that a row shows.
  // Nothing reaches the list until the choice is applied.
  const selectAllFilter = () => {
    list.setQuickFilters({ isSelectAll: true });
    list.choose(
      quick.reduce(
        (chosen, { name, buckets }) =>
          buckets.reduce((all, bucket) => withValue(all, name, bucket), chosen),
        NO_FILTERS,
      ),
    );
  };
  // The one way from here to the list, for applying and for clearing. The report names the facets
  // joined by commas, without their values; after a clear there are no names in it.
  const onSelected = (chosen: AppliedFilters) => {
    listClicked(`${Object.keys(chosen).join()} size filter`);
    CTQuickFilters(chosen, selectedApp);
    applyFilters(list, chosen);
  };
  const clearAll = () => {
    list.setQuickFilters({ isSelectAll: false });
    onSelected(NO_FILTERS);
  };
  const apply = () => {
    // Counts facets, not values: three sizes and one colour give 2. A number above zero keeps the
    // apply button in place after the last chip is switched off, so that the empty choice can be
    // applied as well. Applying it sets this to 0, and the button goes.
    list.setQuickFilters({ prevFilterLen: Object.keys(filters).length });
    onSelected(filters);
  };
  // `isSelectAll` alone isn't enough for "Clear All": once the chips have been switched off one by
  // one, the offer is "Select All" again. For the brands in `CRO_BRANDS` that second offer is
  // false, and no link is drawn.
  const select =
    isSelectAll && isFilterSelected
      ? { label: "Clear All", press: clearAll }
      : hasSelectAll && { label: "Select All", press: selectAllFilter };
  return (
    <View style={styles.mainContainer}>
      {select && (
        <Touch onPress={select.press} hitSlop={12} style={styles.selectAllTouch}>
          <Label style={selectedBrand?.brand_style.plp.selectAllText}>{select.label}</Label>
        </Touch>
      )}
      {quick.map((facet) => (
        <QuickFacet key={facet.name} facet={facet} />
      ))}
      {(prevFilterLen > 0 || isFilterSelected) && (
        <BrandButton
          label={UIStrings.VIEW_PRODUCTS}
          color={selectedApp === "klv" ? themeColors.klv_navy_blue : undefined}
          onPress={apply}
        />
      )}
    </View>
  );
}

/**
 * One row of chips for a facet. It reads the waiting filters itself, so chips changed in the panel
 * or by "Select All" light up here too.
 */
function QuickFacet({ facet }: { facet: FacetEntry }) {
  const { list, openFilters } = useListPage();
  const { colors, fonts, selectedApp, selectedBrand } = useBrandTheme();
  const styles = plpQuickFilterStyles(colors, fonts, selectedApp);
  const filters = useList((state) => state.filters);
  const { name, displayName, buckets } = facet;
  // Only sizes are sorted; other facets keep the order of their buckets.
  const values = name === PLP_CONSTANTS.SIZE ? sortFilterSize(buckets, selectedApp) : buckets;
  const chip = (value: FacetBucket) => {
    const isActive = isChosen(filters, name, value.key);
    return (
      <Touch
        aria-selected={isActive}
        onPress={() => list.choose(toggled(filters, name, value))}
        style={[styles.sectionField, isActive && styles.sectionFieldActive]}
      >
        <Label style={[styles.fitTitle, isActive && { color: colors.plpQuickFilterTextActive }]}>
          {valueText(name, value)}
        </Label>
      </Touch>
    );
  };
  // Ends a row that has more than ten values. It opens the filter panel at this same facet, where
  // the waiting choice carries on.
  const more = (
    <Touch onPress={() => openFilters(name)} style={styles.moreBtnContainer}>
      <Label style={styles.moreBtnText}>{UIStrings.MORE}</Label>
      <Text allowFontScaling={false} style={styles.moreBtnPlus}>
        {UIStrings.PLUS}
      </Text>
    </Touch>
  );
  return (
    <View style={styles.row}>
      <Text
        numberOfLines={1}
        style={[selectedBrand?.brand_style.plp.quickFilterLabel, styles.sectionLabelView]}
      >
        {displayName}
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={values.filter(({ key }) => key).slice(0, MOST)}
        extraData={filters}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => chip(item)}
        ListFooterComponent={values.length > MOST ? more : null}
        contentContainerStyle={styles.sectionContainer}
        style={styles.sectionScrollView}
      />
    </View>
  );
}

/**
 * The styles depend on the brand's colours and fonts and on its key, so a caller passes all three.
 * Both components above do so with the same values.
 */
const plpQuickFilterStyles = sheet((colors: BrandColors, fonts: BrandFonts, brandKey?: string) => {
  // These brands get pills: a radius of 20 is more than half the least chip height of 36. "dv"
  // gets square corners, and the others a radius of 4.
  const isRound = brandKey === "bn" || brandKey === "znr";
  // Shared by the chips and the "more" label. `as const` keeps "uppercase" a literal type, as a
  // plain string wouldn't fit a text style.
  const text = {
    fontFamily: fonts.font2,
    fontSize: 12,
    lineHeight: 14 * 1.5,
    textTransform: "uppercase",
    color: colors.plpQuickFilterText,
  } as const;
  // The plus sign sits in a circle, since its radius of 15 is half of its width and height of 30.
  // Changing one of these means changing the others.
  return {
    mainContainer: {
      marginBottom: 20,
      paddingVertical: 12,
      backgroundColor: colors.plpQuickFilterBg,
    },
    row: { flexDirection: "row", alignItems: "center", minHeight: 50 },
    sectionField: {
      alignItems: "center",
      justifyContent: "center",
      minWidth: 44,
      minHeight: 36,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: isRound ? 20 : brandKey === "dv" ? 0 : 4,
      borderColor: colors.plpQuickFilterBorder,
      backgroundColor: colors.plpQuickFilterBack,
    },
    sectionFieldActive: {
      borderColor: colors.plpQuickFilterBorderActive,
      backgroundColor: colors.plpQuickFilterBackActive,
    },
    fitTitle: text,
    sectionLabelView: {
      width: 78,
      marginStart: 16,
      color: brandKey === "bn" ? colors.backgroundColor : colors.activecolor,
    },
    sectionScrollView: { flex: 1 },
    sectionContainer: { alignItems: "center", gap: 8, paddingEnd: 16 },
    moreBtnContainer: { flexDirection: "row", alignItems: "center", gap: 6 },
    moreBtnText: text,
    moreBtnPlus: {
      width: 30,
      height: 30,
      borderRadius: 15,
      overflow: "hidden",
      fontSize: 22,
      lineHeight: 28,
      textAlign: "center",
      color: colors.plpQuickFilterMorePlus,
      backgroundColor: colors.plpQuickFilterMorePlusBg,
    },
    selectAllTouch: { alignSelf: "flex-end", marginEnd: 16 },
  };
});
