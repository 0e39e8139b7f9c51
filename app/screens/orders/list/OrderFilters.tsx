/*
 * Shows the filters of the order list for brand, status and time of ordering, each a label that
 * opens a list of choices. The chosen values belong to the parent: a choice calls onChange with a
 * complete new set, and the label changes once that set comes back as filters. A Filter itself
 * remembers only whether its list is open.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import {
  ListSelectionModal,
  type SelectionItem,
} from "../../../components/overlays/ListSelectionModal";
import { filterOrderPlacedList, filterOrderStatusList } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { StoreList } from "../../account/state/brandLists";
import { orderStyles } from "../shared/styles";

/**
 * Each field holds the id of a choice, not the name that is shown.
 */
export type Filters = { brandShopId: number; orderStatus: string; dateFilter: string | number };

/**
 * These are ids too, so "Past 6 Months" must match an id from filterOrderPlacedList letter for
 * letter, or its label stands without a value.
 */
export const NO_FILTERS: Filters = { brandShopId: 0, orderStatus: "", dateFilter: "Past 6 Months" };

/**
 * Item is inferred from the choices, so onChoose gets the id in that list's own type and can put
 * it into Filters without a cast.
 */
type FilterProps<Item extends SelectionItem> = {
  label: string;
  title: string;
  choices: readonly Item[];
  chosen: SelectionItem["id"];
  onChoose: (item: Item) => void;
};

function Filter<Item extends SelectionItem>({
  label,
  title,
  choices,
  chosen,
  onChoose,
}: FilterProps<Item>) {
  const [isOpen, setOpen] = useState(false);
  // The comparison is strict: a chosen "7" doesn't find the id 7. With no match the label stands
  // alone and the list opens with nothing selected.
  const item = choices.find(({ id }) => id === chosen);
  return (
    <>
      <Touch onPress={() => setOpen(true)} style={styles.filter}>
        <Text style={[orderStyles.heading, styles.filterLabel]}>
          {label}
          <Text style={styles.filterValue}>{item?.name}</Text>
        </Text>
        <Icon name="IC_DOWN" size={14} />
      </Touch>
      <ListSelectionModal
        title={title}
        visibility={isOpen}
        onChangeVisibility={setOpen}
        dataArray={choices}
        selectedItem={item}
        onItemChange={onChoose}
      />
    </>
  );
}

/**
 * onChange gets all the fields, not just the changed one. Choosing brand 3 while brandShopId is 0
 * sends a copy with 3 and the same status and date; the old object is left untouched.
 */
type Props = { filters: Filters; onChange: (filters: Filters) => void };

export const OrderFilters = ({ filters, onChange }: Props) => (
  <View style={styles.filters}>
    <Filter
      label={`${UIStrings.BRAND}: `}
      title={UIStrings.BRAND}
      choices={StoreList}
      chosen={filters.brandShopId}
      onChoose={({ id }) => onChange({ ...filters, brandShopId: id })}
    />
    <Filter
      label={`${UIStrings.STATUS}: `}
      title={UIStrings.STATUS}
      choices={filterOrderStatusList}
      chosen={filters.orderStatus}
      onChoose={({ id }) => onChange({ ...filters, orderStatus: id })}
    />
    <Filter
      label={UIStrings.ORDER_PLACED_TITLE}
      title={UIStrings.FILTER_BY_YEAR}
      choices={filterOrderPlacedList()}
      chosen={filters.dateFilter}
      onChoose={({ id }) => onChange({ ...filters, dateFilter: id })}
    />
  </View>
);

const styles = StyleSheet.create({
  filters: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: 8,
    paddingHorizontal: 20,
    paddingVertical: 6,
  },
  filter: { flexDirection: "row", alignItems: "center", gap: 4, height: 36 },
  filterLabel: { fontSize: 13, color: themeColors.textGray2 },
  filterValue: { color: themeColors.textBlack },
});
