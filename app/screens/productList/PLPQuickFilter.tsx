/*
 * Offers the facets marked for quick filtering as rows of chips amid the products. A tap changes
 * only the pending filters of the shared list state; the query keeps its own filters until
 * applyFilters is called with the pending ones. The block compares the two sets to decide which
 * buttons to show. QuickFacet draws one row and hands over to the filter panel when a facet has
 * more values than fit.
 */
import { FlatList, StyleSheet, Text, View } from "react-native";
import { CTQuickFilters } from "../../analytics/crm/browsing";
import type { FacetBucket } from "../../api/productLists";
import { Touch } from "../../components/Touch";
import { AppConstants } from "../../config/appConstants";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { sortFilterSize } from "../../utils/facets";
import { BrandButton } from "./BrandButton";
import { type Facet, PRICE, SIZE, valueText } from "./facets";
import { countFilters, isChosen, NO_FILTERS, toggled, withValue } from "./filters";
import { applyFilters, useList, useListPage } from "./listContext";
import { listClicked } from "./reports";

/** So many values of a facet show. The panel has the others. */
const MOST = 10;

/** Filters between the products. Choices wait until they are applied, here or in the panel. */
export function PLPQuickFilter() {
  const { list } = useListPage();
  const { colors, selectedApp, selectedBrand, selectedStoreId } = useBrandTheme();
  const facets = useList((state) => state.facets);
  const filters = useList((state) => state.filters);
  // This looks at the filters of the query, not the pending ones. The button to view products
  // therefore stays after the last chip is switched off, so that the emptied choice can still be
  // applied.
  const isApplied = useList((state) => countFilters(state.query.filters) > 0);
  const isAnyChosen = countFilters(filters) > 0;
  // Price is left out even when it is marked as a quick filter.
  const quick = facets.filter(({ quickFilter, name }) => quickFilter && name !== PRICE);
  // The length check matters because every() is true for an empty array: without it, a list with
  // no quick facets would count as fully chosen and show "Clear All".
  const areAllChosen =
    quick.length > 0 &&
    quick.every(({ name, buckets }) => buckets.every(({ key }) => isChosen(filters, name, key)));
  const hasSelectAll = !(AppConstants.CRO_BRANDS as readonly unknown[]).includes(selectedStoreId);

  // Both reduces pass one filters object along, starting from the pending filters, so choices in
  // other facets survive. With sizes S and M and the colour red, three values are added in turn,
  // but list.choose is called once with the final result.
  const chooseAll = () =>
    list.choose(
      quick.reduce(
        (chosen, { name, buckets }) =>
          buckets.reduce((all, bucket) => withValue(all, name, bucket), chosen),
        filters,
      ),
    );
  // Clearing takes effect at once if the query has filters. If the choices were only pending,
  // emptying them is enough and the query is left alone.
  const clear = () => {
    if (isApplied) applyFilters(list, NO_FILTERS);
    else list.choose(NO_FILTERS);
  };
  // Both reports are sent before the filters are applied. The first joins the names of the
  // filtered facets with commas, so keys a and b give "a,b size filter".
  const apply = () => {
    listClicked(`${Object.keys(filters).join()} size filter`);
    CTQuickFilters(filters, selectedApp);
    applyFilters(list, filters);
  };
  // "Clear All" is offered for every store once all values are chosen, while "Select All" depends
  // on hasSelectAll. For stores in CRO_BRANDS the result is false until then, and no button is
  // drawn.
  const select = areAllChosen
    ? { label: "Clear All", press: clear }
    : hasSelectAll && { label: "Select All", press: chooseAll };
  return (
    <View style={[styles.block, { backgroundColor: colors.plpQuickFilterBg }]}>
      {select && (
        <Touch onPress={select.press} hitSlop={12} style={styles.select}>
          <Text style={selectedBrand?.brand_style.plp.selectAllText}>{select.label}</Text>
        </Touch>
      )}
      {quick.map((facet) => (
        <QuickFacet key={facet.name} facet={facet} />
      ))}
      {(isApplied || isAnyChosen) && (
        <BrandButton label={UIStrings.VIEW_PRODUCTS} onPress={apply} />
      )}
    </View>
  );
}

/**
 * One labelled row of chips for a facet. It reads the pending filters itself, so a chip shows as
 * active as soon as it is tapped, before the choice is applied.
 */
function QuickFacet({ facet }: { facet: Facet }) {
  const { list, openFilters } = useListPage();
  const { colors, fonts, selectedApp, selectedBrand } = useBrandTheme();
  const filters = useList((state) => state.filters);
  const { name, displayName, buckets } = facet;
  // Sizes are sorted before the row is cut to MOST values, so the chips shown are the first in
  // sorted order. Other facets keep the order they arrive in.
  const values = name === SIZE ? sortFilterSize(buckets, selectedApp) : buckets;
  const chip = (value: FacetBucket) => {
    const isActive = isChosen(filters, name, value.key);
    return (
      <Touch
        aria-pressed={isActive}
        onPress={() => list.choose(toggled(filters, name, value))}
        style={[
          styles.chip,
          { borderRadius: RADII[selectedApp ?? ""] ?? 4 },
          isActive
            ? {
                backgroundColor: colors.plpQuickFilterBackActive,
                borderColor: colors.plpQuickFilterBorderActive,
              }
            : {
                backgroundColor: colors.plpQuickFilterBack,
                borderColor: colors.plpQuickFilterBorder,
              },
        ]}
      >
        <Text
          style={[
            styles.text,
            { fontFamily: fonts.font2 },
            { color: isActive ? colors.plpQuickFilterTextActive : colors.plpQuickFilterText },
          ]}
        >
          {valueText(name, value)}
        </Text>
      </Touch>
    );
  };
  // Stands at the end of the strip when the facet has more than MOST values: with 14, ten chips
  // show and this follows. It passes the facet's name on, so the panel knows which facet was asked
  // for.
  const more = (
    <Touch onPress={() => openFilters(name)} style={styles.more}>
      <Text style={[styles.text, { fontFamily: fonts.font2, color: colors.plpQuickFilterText }]}>
        {UIStrings.MORE}
      </Text>
      <View style={[styles.plus, { backgroundColor: colors.plpQuickFilterMorePlusBg }]}>
        <Text style={[styles.plusText, { color: colors.plpQuickFilterMorePlus }]}>
          {UIStrings.PLUS}
        </Text>
      </View>
    </Touch>
  );
  return (
    <View style={styles.facet}>
      <Text
        numberOfLines={1}
        style={[
          selectedBrand?.brand_style.plp.quickFilterLabel,
          styles.label,
          { color: colors.plpQuickFilterText },
        ]}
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
        contentContainerStyle={styles.chips}
        style={styles.strip}
      />
    </View>
  );
}

/**
 * Corner radius of a chip by app; others get 4. The lookup falls back with ??, which lets the 0 of
 * dv through, where || would turn it into 4.
 */
const RADII: Partial<Record<string, number>> = { bn: 20, znr: 20, dv: 0 };

const styles = StyleSheet.create({
  block: { marginBottom: 20, paddingVertical: 12 },
  select: { alignSelf: "flex-end", marginEnd: 16 },
  facet: { flexDirection: "row", alignItems: "center", minHeight: 50 },
  label: { width: 78, marginStart: 16 },
  strip: { flex: 1 },
  chips: { alignItems: "center", gap: 8, paddingEnd: 16 },
  chip: {
    minWidth: 44,
    minHeight: 36,
    paddingHorizontal: 12,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
  },
  text: { fontSize: 12, lineHeight: 18, textTransform: "uppercase" },
  more: { flexDirection: "row", alignItems: "center", gap: 6 },
  plus: { width: 30, height: 30, borderRadius: 15, alignItems: "center", justifyContent: "center" },
  plusText: { fontSize: 22, lineHeight: 26 },
});
