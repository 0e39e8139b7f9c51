/*
 * Offers the values of one facet as a row of chips above the products. The chips come from the
 * aggregations of the list's state and their marks from its applied filters, so the row has no
 * state of its own: a press applies new filters to the list, and the row renders again from what
 * the list then holds. The three exported selectors differ only in facet, texts and the value
 * preselected by a link.
 */
import { FlatList, Text, View } from "react-native";
import type { FacetBucket } from "../../../api/productLists";
import { Touch } from "../../../components/buttons/Touch";
import { PLP_CONSTANTS } from "../../../config/plpConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { sortFilterSize } from "../../../utils/catalogue/facets";
import { applyFilters, useList, useListPage } from "../listContext";
import { listClicked } from "../reports";
import { bucketsIn, sortBuckets, valueText } from "../state/facets";
import { isChosen, toggled } from "../state/filters";
import { useFilterStyles } from "../styles";

const { CATEGORY, FIT, SIZE } = PLP_CONSTANTS;

/** So many values are offered at most. */
const MOST = 10;

/** Which values of a facet are offered, in which order. */
const SHOWN = {
  // Sorted first and cut afterwards, so of 12 values the ten that come first in sorted order
  // remain. For klv the order of the answer is kept.
  [CATEGORY]: (buckets: FacetBucket[], brandKey?: string) =>
    (brandKey === "klv" ? buckets : sortBuckets(buckets)).slice(0, MOST),
  // Cut first and sorted afterwards: of 12 values the last two of the answer never show, wherever
  // they would sort.
  [FIT]: (buckets: FacetBucket[]) => sortBuckets(buckets.slice(0, MOST)),
  // Cut like the fits, then put in the brand's order of sizes.
  [SIZE]: (buckets: FacetBucket[], brandKey?: string) =>
    sortFilterSize(buckets.slice(0, MOST), brandKey),
};

type Props = {
  facet: keyof typeof SHOWN;
  heading: string;
  /** What the app's own event calls a press. */
  click: string;
  /** A value that the link to the list named. */
  selected?: string;
};

/** A facet's values above the products. A press filters at once. */
function FacetSelector({ facet, heading, click, selected }: Props) {
  const { list } = useListPage();
  const { colors } = useBrandTheme();
  const { selectedApp, styles } = useFilterStyles();
  const filters = useList((state) => state.query.appliedFilters);
  // A facet that the answer doesn't have counts as one without values, which hides the whole row.
  const buckets = useList((state) => bucketsIn(state.aggregations, facet)) ?? [];
  const values = SHOWN[facet](buckets, selectedApp);
  // Has to stay below the hooks, which must run in the same order whether or not there are values.
  if (values.length === 0) return null;

  const press = (value: FacetBucket) => {
    listClicked(`${Object.keys(filters[facet] ?? {}).join()} ${click}`);
    // Starts from all applied filters, so choices in other facets stay. Pressing a chosen value
    // takes it out again.
    applyFilters(list, toggled(filters, facet, value));
  };
  const active = {
    backgroundColor: colors.plpQuickFilterBackActive,
    borderColor: colors.plpQuickFilterBorderActive,
  };
  return (
    <View style={styles.selectMainContainer}>
      <Text style={styles.selectFilterTitle}>{heading}</Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={values}
        keyExtractor={({ key }) => key}
        contentContainerStyle={styles.selectListContainer}
        renderItem={({ item }) => {
          // A chosen value gets fill, border and text colour; one that the link named gets only a
          // text colour. When both hold, the later entry in the style array wins, so the text
          // stays readable as chosen.
          const isActive = isChosen(filters, facet, item.key);
          return (
            <Touch
              aria-selected={isActive}
              onPress={() => press(item)}
              style={[styles.selectFilterView, isActive && active]}
            >
              <Text
                style={[
                  styles.selectFilterText,
                  item.key === selected && { color: colors.plpQuickFilterBackActive },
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

export const PLPCategorySelector = () => (
  <FacetSelector facet={CATEGORY} heading={UIStrings.SELECT_CATEGORY} click="category" />
);

export const PLPFitSelector = ({ selectedFit }: { selectedFit?: string }) => (
  <FacetSelector facet={FIT} heading={UIStrings.SELECT_FIT} click="fit" selected={selectedFit} />
);

type SizeProps = { isFootwear: boolean; selectedSize?: string };
/**
 * Footwear changes only the heading, to the one for UK sizes; the values are the same facet.
 */
export const PLPSizeSelector = ({ isFootwear, selectedSize }: SizeProps) => (
  <FacetSelector
    facet={SIZE}
    heading={isFootwear ? UIStrings.SELECT_SIZE_UK : UIStrings.SELECT_SIZE}
    click="size"
    selected={selectedSize}
  />
);
