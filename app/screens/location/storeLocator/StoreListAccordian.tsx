/*
 * Shows how many stores were found beside a switch that folds the filter panel in and out. The
 * ticks themselves live with the caller: a press hands a whole new Filters value to
 * onFilterChange, and the boxes change only once that value comes back as a prop. Just the open or
 * closed state is kept here.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Checkbox } from "../../../components/inputs/Checkbox";
import { Icon } from "../../../components/media/Icon";
import { storeServicesData } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { categoriesOf, type Filters, isFiltered, NO_FILTERS } from "./filters";
import { useLocatorStyles } from "./locatorStyles";

type Props = {
  /** Left out while the answer is on its way. */
  count?: number;
  filters: Filters;
  /**
   * Gets the complete next value, not a difference, so the caller can store it as it is.
   */
  onFilterChange: (filters: Filters) => void;
};

/** How many stores were found, and the filters. It starts open when a link has ticked some. */
export function StoreListAccordian({ count, filters, onFilterChange }: Props) {
  const styles = useLocatorStyles();
  const { colors, selectedApp } = useBrandTheme();
  // The filters are read for the first render only. Later ticks, or clearing them, neither open
  // nor close the panel.
  const [isOpen, setOpen] = useState(isFiltered(filters));

  // Builds one checkbox row for either list. `kind` picks the list that is read and also the key
  // that is replaced, so ticking a service leaves the categories as they were. It is a plain
  // function called inside map, which is why the key sits on its outer View.
  const option = (kind: keyof Filters, value: string, label: string, icon?: IconName) => {
    const ticked = filters[kind];
    const isTicked = ticked.includes(value);
    // A new array is made, as the lists are readonly. With [a, b] ticked, pressing a gives [b],
    // and pressing it again gives [b, a].
    const toggled = isTicked ? ticked.filter((one) => one !== value) : [...ticked, value];
    return (
      <View key={value} style={styles.option}>
        <Checkbox
          text={label}
          textStyle={styles.filterText}
          isChecked={isTicked}
          backgroundColor={colors.applyBgClr}
          fill={colors.plpFillClr}
          onPress={() => onFilterChange({ ...filters, [kind]: toggled })}
        />
        {icon && <Icon name={icon} size={20} color={colors.activecolor} />}
      </View>
    );
  };
  // The count is compared with undefined rather than tested for truth, so that a count of 0 still
  // shows.
  return (
    <>
      <View style={styles.filterHead}>
        <Text style={styles.storeFound}>
          {count !== undefined &&
            `${count} ${count > 1 ? UIStrings.STORES_FOUND : UIStrings.STORE_FOUND}`}
        </Text>
        <Touch aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.row}>
          <Text style={styles.storeFound}>{UIStrings.FILTERS}</Text>
          <Icon
            name={isOpen ? "IC_FILTER_MINUS" : "IC_FILTER_ADD"}
            size={15}
            color={colors.storeFoundTextColor}
          />
        </Touch>
      </View>
      {isOpen && (
        <View style={styles.filterHeader}>
          <View style={styles.filterRow}>
            <Text style={styles.categoryFilter}>{UIStrings.CATEGORY}</Text>
            <Touch hitSlop={12} onPress={() => onFilterChange(NO_FILTERS)}>
              <Text style={[styles.categoryFilter, styles.clear]}>{UIStrings.CLEAR_FILTERS}</Text>
            </Touch>
          </View>
          <View style={styles.options}>
            {categoriesOf(selectedApp).map(({ value, category }) =>
              option("category", value, category),
            )}
          </View>
          <Text style={styles.categoryFilter}>{UIStrings.SEVICE}</Text>
          <View style={styles.options}>
            {storeServicesData.map(({ value, title, icon }) =>
              option("services", value, title, icon),
            )}
          </View>
        </View>
      )}
    </>
  );
}
