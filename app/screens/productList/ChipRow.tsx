/*
 * Shows a horizontal row of quick filter chips for one facet, either categories or sizes. KINDS
 * decides for each facet which values appear and in what order; ChipRow reads the facets and the
 * current query's filters from the list context, and a press toggles one value and applies the
 * result. It starts from the query's filters, so choices that still wait in the filter panel are
 * not carried along. Without values nothing is rendered, heading included.
 */
import { FlatList, StyleSheet, Text, View } from "react-native";
import type { FacetBucket } from "../../api/productLists";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { sortFilterSize } from "../../utils/facets";
import { byKey, CATEGORY, facetOf, SIZE, valueText } from "./facets";
import { isChosen, toggled } from "./filters";
import { applyFilters, useList, useListPage } from "./listContext";
import { listClicked } from "./reports";

/** So many values are offered at most. */
const MOST = 10;

type Kind = {
  /** What the app's own event calls a press. */
  click: string;
  shown: (buckets: FacetBucket[], brandKey?: string) => FacetBucket[];
};

const KINDS = {
  [CATEGORY]: {
    click: "category",
    // Sorts a copy, because sort works in place and the buckets belong to the list's state.
    // Sorting comes before the cut, so the ten are the first by key, except for klv, which keeps
    // the order received.
    shown: (buckets, brandKey) =>
      (brandKey === "klv" ? buckets : [...buckets].sort(byKey)).slice(0, MOST),
  },
  [SIZE]: {
    click: "size",
    // Here the cut comes first: of 14 sizes the first ten as received remain, and only those are
    // put in order.
    shown: (buckets, brandKey) => sortFilterSize(buckets.slice(0, MOST), brandKey),
  },
} satisfies Record<string, Kind>;

type Props = {
  facet: keyof typeof KINDS;
  heading: string;
  /** A value that the link to the list named. */
  named?: string;
};

/** A facet's values above the products. A press filters at once. */
function ChipRow({ facet, heading, named }: Props) {
  const { list } = useListPage();
  const { colors, fonts, selectedApp } = useBrandTheme();
  const filters = useList((state) => state.query.filters);
  // The fallback sits outside the selector, so the selector itself returns the state's own array
  // or undefined, not a fresh array each time.
  const buckets = useList((state) => facetOf(state.facets, facet)?.buckets) ?? [];
  const { click, shown }: Kind = KINDS[facet];
  const values = shown(buckets, selectedApp);
  // Comes after the hooks, so that the same hooks run at each render.
  if (values.length === 0) return null;

  const press = (value: FacetBucket) => {
    // The event names the keys chosen before this press: with a and b chosen it starts with "a,b".
    listClicked(`${Object.keys(filters[facet] ?? {}).join()} ${click}`);
    applyFilters(list, toggled(filters, facet, value));
  };
  const textTransform = selectedApp === "znr" ? "capitalize" : "uppercase";
  return (
    <View style={styles.section}>
      <Text style={[styles.heading, { textTransform, fontFamily: fonts.font1 }]}>{heading}</Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={values}
        keyExtractor={({ key }) => key}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => {
          // Later styles win, so a value that is both named by the link and chosen gets the active
          // text colour.
          const isActive = isChosen(filters, facet, item.key);
          return (
            <Touch
              aria-pressed={isActive}
              onPress={() => press(item)}
              style={[
                styles.chip,
                isActive && {
                  backgroundColor: colors.plpQuickFilterBackActive,
                  borderColor: colors.plpQuickFilterBorderActive,
                },
              ]}
            >
              <Text
                style={[
                  styles.text,
                  { fontFamily: fonts.font2 },
                  item.key === named && { color: colors.plpQuickFilterBackActive },
                  isActive && { color: colors.plpQuickFilterTextActive },
                ]}
              >
                {valueText(facet, item)}
              </Text>
            </Touch>
          );
        }}
      />
    </View>
  );
}

export const CategoryChips = () => <ChipRow facet={CATEGORY} heading={UIStrings.SELECT_CATEGORY} />;

type SizeProps = { isFootwear: boolean; named?: string };
export const SizeChips = ({ isFootwear, named }: SizeProps) => (
  <ChipRow
    facet={SIZE}
    heading={isFootwear ? UIStrings.SELECT_SIZE_UK : UIStrings.SELECT_SIZE}
    named={named}
  />
);

const styles = StyleSheet.create({
  section: { paddingTop: 14, gap: 10 },
  heading: { marginHorizontal: 20, fontSize: 13 },
  row: { paddingHorizontal: 20, gap: 8 },
  chip: {
    minWidth: 44,
    minHeight: 40,
    paddingHorizontal: 14,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 4,
    borderColor: "#bbbbbb",
  },
  text: { fontSize: 13 },
});
