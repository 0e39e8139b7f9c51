/*
 * Renders the side sheet in which a shopper picks filter values, drops them again, and applies or
 * clears them. Two sets of filters matter: state.filters holds the pending choice, which
 * list.choose changes, and state.query.filters holds what the list was last asked for. The apply
 * button passes the pending set to applyFilters, while clearing asks first and then passes
 * NO_FILTERS. The caller controls visibility and the open facet; the panel itself keeps the search
 * texts and whether the question is open.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Dialog } from "../../components/Dialog";
import { Icon } from "../../components/Icon";
import { IconButton } from "../../components/IconButton";
import { SideSheet } from "../../components/Sheet";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { whenIdle } from "../../platform/idle";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { showToast } from "../../utils/toast";
import { BrandButton } from "./BrandButton";
import { CountLine } from "./CountLine";
import { FilterValues } from "./FilterValues";
import { type Facet, facetOf, valueText } from "./facets";
import { countFilters, getAllSelectedFilters, isChosen, NO_FILTERS, withoutValue } from "./filters";
import { applyFilters, useList, useListPage } from "./listContext";
import { describeFilters, listPressed } from "./reports";

/** The apply buttons of two brands have a colour of their own. */
const APPLY_COLORS: Partial<Record<string, string>> = {
  nq: themeColors.nq_green,
  tlm: themeColors.tlm_navy_blue,
};

type Props = {
  visible: boolean;
  /** The facet to open at. */
  facet?: string;
  /**
   * The caller keeps the open facet, so a press on a row takes effect only once the new name comes
   * back through facet.
   */
  onSelect: (facet: string) => void;
  onClose: () => void;
};

/** Everything by which a list can be filtered. Choices wait here until they are applied. */
export function FilterPanel({ visible, facet, onSelect, onClose }: Props) {
  const { list, about } = useListPage();
  const { colors, fonts, selectedApp } = useBrandTheme();
  const facets = useList((state) => state.facets);
  const filters = useList((state) => state.filters);
  const applied = useList((state) => state.query.filters);
  // Search texts by facet name. They are kept here because FilterValues is keyed by the facet's
  // name and mounts afresh at each switch, which would lose a text held inside it.
  const [searches, setSearches] = useState<Record<string, string>>({});
  const [isAsking, setIsAsking] = useState(false);
  // An unknown or absent name falls back to the first facet. With no facets at all this is
  // undefined, and the values side stays empty.
  const shown = facetOf(facets, facet ?? "") ?? facets[0];
  // Describing the filters and sending the report both wait for idle time, so neither holds up the
  // response to the press.
  const report = (name: string, now = filters) =>
    whenIdle(() => listPressed(name, about, describeFilters(now, facets)));

  const apply = () => {
    onClose();
    // Both sets count. With nothing pending but two applied filters the sum is 0 + 2, so the empty
    // set is still applied and lifts them; only 0 + 0 ends in the message and leaves the list
    // alone.
    if (countFilters(filters) + countFilters(applied) === 0) {
      return showToast("No Filters Selected", "error");
    }
    listPressed("apply filter", about, describeFilters(filters, facets));
    applyFilters(list, filters);
  };
  const clear = () => {
    setIsAsking(false);
    onClose();
    // The names are worked out from the pending set at the press; only the sending waits for idle
    // time.
    const { filterName } = describeFilters(filters, facets);
    whenIdle(() => listPressed("filter clear", about, { filterName, filterValue: "" }));
    applyFilters(list, NO_FILTERS);
  };
  // Changes the pending choice alone; the query stays as it is until apply. The reduced set is
  // passed to report explicitly, because filters in this render still contains the removed value.
  const remove = (from: string, key: string) => {
    const rest = withoutValue(filters, from, key);
    list.choose(rest);
    report("filter clear", rest);
  };
  return (
    <SideSheet visible={visible} onClose={onClose} side="start">
      <View style={styles.panel}>
        <View style={styles.header}>
          <IconButton icon="IC_CROSS" size={18} label="Close" onPress={onClose} />
          <Text role="heading" style={[styles.title, { fontFamily: fonts.font2 }]}>
            {UIStrings.FILTER}
          </Text>
        </View>
        <Selection onRemove={remove} onClear={() => setIsAsking(true)} />
        <View style={styles.body}>
          <ScrollView style={[styles.facets, { backgroundColor: colors.plpFilterBg }]}>
            {facets.map((one) => (
              <FacetRow
                key={one.name}
                facet={one}
                isShown={one === shown}
                onPress={() => onSelect(one.name)}
              />
            ))}
          </ScrollView>
          <View style={styles.values}>
            {shown && (
              <FilterValues
                key={shown.name}
                facet={shown}
                filters={filters}
                onChange={list.choose}
                search={searches[shown.name] ?? ""}
                onSearch={(text) => setSearches({ ...searches, [shown.name]: text })}
              />
            )}
          </View>
        </View>
        <BrandButton
          label={UIStrings.APPLY}
          color={APPLY_COLORS[selectedApp ?? ""]}
          onPress={apply}
        />
      </View>
      <ClearQuestion
        visible={isAsking}
        onClear={clear}
        onCancel={() => {
          // Only the question closes here; the panel and the pending choice remain.
          setIsAsking(false);
          report("filter cancel");
        }}
      />
    </SideSheet>
  );
}

type FacetRowProps = { facet: Facet; isShown: boolean; onPress: () => void };

function FacetRow({ facet, isShown, onPress }: FacetRowProps) {
  const { colors, fonts } = useBrandTheme();
  // These are the pending filters, so the badge follows a choice before it is applied.
  const filters = useList((state) => state.filters);
  // Counts the facet's values that are chosen: two of five give "2". If the facet has an entry in
  // filters but none of its keys is among the buckets, the count is 0 and the badge is drawn
  // without a number.
  const count = facet.buckets.filter(({ key }) => isChosen(filters, facet.name, key)).length;
  const color = isShown ? colors.selectedDisplayClr : colors.unselectedTextColor;
  return (
    <Touch
      role="tab"
      aria-selected={isShown}
      onPress={onPress}
      style={[
        styles.facet,
        { backgroundColor: isShown ? colors.selectedBgClr : colors.plpFilterBg },
      ]}
    >
      <Text
        numberOfLines={1}
        style={[styles.facetName, { color, fontFamily: isShown ? fonts.font1 : fonts.font2 }]}
      >
        {facet.displayName}
      </Text>
      {!!filters[facet.name] && (
        <View style={[styles.badge, { backgroundColor: colors.filterSelectBackground }]}>
          <Text
            style={[styles.badgeText, { fontFamily: fonts.font2, color: colors.filterSelectText }]}
          >
            {count || ""}
          </Text>
        </View>
      )}
    </Touch>
  );
}

/**
 * onRemove takes the facet as well as the key, since the key alone does not tell under which facet
 * the value was chosen.
 */
type SelectionProps = { onRemove: (facet: string, key: string) => void; onClear: () => void };

/** What is chosen so far, each with a way to drop it. */
function Selection({ onRemove, onClear }: SelectionProps) {
  const { colors, fonts, selectedApp } = useBrandTheme();
  const chips = useList((state) => state.filters);
  // The count line tells of the products already loaded, so it appears only when the query has
  // filters, and not merely because something is ticked.
  const isFiltered = useList((state) => countFilters(state.query.filters) > 0);
  const chosen = getAllSelectedFilters(chips);
  // Once the last chip is removed, the clear link goes too. Filters already applied can then still
  // be lifted with the apply button, which accepts an empty choice.
  if (chosen.length === 0) return null;
  const textTransform = selectedApp === "znr" || selectedApp === "ql" ? "capitalize" : "uppercase";
  return (
    <View style={styles.selection}>
      <View style={styles.line}>
        <View>{isFiltered && <CountLine />}</View>
        <Touch onPress={onClear} hitSlop={12}>
          <Text style={[styles.clearAll, { fontFamily: fonts.font1 }]}>{UIStrings.CLEAR_ALL}</Text>
        </Touch>
      </View>
      <ScrollView style={styles.chipArea} contentContainerStyle={styles.chips}>
        {chosen.map(({ facet, key, name }) => {
          // The text is built from the stored key and name, so a chip does not depend on the facet
          // still offering that value.
          const text = valueText(facet, { key, name });
          return (
            <Touch
              key={`${facet}:${key}`}
              label={`Remove ${text}`}
              onPress={() => onRemove(facet, key)}
              style={[styles.chip, { borderColor: colors.selectedBorder }]}
            >
              <Text style={[styles.chipText, { textTransform, fontFamily: fonts.font2 }]}>
                {text}
              </Text>
              <Icon name="IC_CROSS" size={10} />
            </Touch>
          );
        })}
      </ScrollView>
      <Text style={[styles.chipText, { fontFamily: fonts.font2 }]}>
        {`${chosen.length} ${UIStrings.SELECTED_FILTER}`}
      </Text>
    </View>
  );
}

type QuestionProps = { visible: boolean; onClear: () => void; onCancel: () => void };

/**
 * Closing the dialog in another way counts as cancelling, since onCancel serves as its onClose
 * too.
 */
function ClearQuestion({ visible, onClear, onCancel }: QuestionProps) {
  const { font2: fontFamily } = useBrandTheme().fonts;
  return (
    <Dialog visible={visible} onClose={onCancel} title={UIStrings.CLEAR_FILTERS}>
      <View style={styles.question}>
        <Text style={[styles.questionText, { fontFamily }]}>{UIStrings.FILTER_SELECTED}</Text>
        <View style={styles.answers}>
          <BrandButton label={UIStrings.CLEAR} onPress={onClear} style={styles.answer} />
          <Touch onPress={onCancel} style={[styles.answer, styles.cancel]}>
            <Text style={[styles.cancelText, { fontFamily }]}>{UIStrings.CANCEL}</Text>
          </Touch>
        </View>
      </View>
    </Dialog>
  );
}

/**
 * The facet column takes 42% of the width and the values the rest. The badge is 18 by 18 with a
 * radius of 9, which makes it round.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  header: { flexDirection: "row", alignItems: "center", paddingVertical: 4 },
  title: { fontSize: 16, textTransform: "uppercase", color: themeColors.black },
  body: {
    flex: 1,
    flexDirection: "row",
    borderTopWidth: 1,
    borderColor: themeColors.textGray4,
  },
  facets: { width: "42%", flexGrow: 0 },
  values: { flex: 1 },
  facet: {
    minHeight: 46,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingStart: 16,
  },
  facetName: { flex: 1, fontSize: 14 },
  badge: {
    width: 18,
    height: 18,
    marginStart: 5,
    marginEnd: 10,
    borderRadius: 9,
    alignItems: "center",
    justifyContent: "center",
  },
  badgeText: { fontSize: 11 },
  selection: { paddingHorizontal: 16, paddingBottom: 10, gap: 8 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  clearAll: { fontSize: 12, textTransform: "uppercase", textDecorationLine: "underline" },
  chipArea: { flexGrow: 0, maxHeight: 100 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 7 },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
  },
  chipText: { fontSize: 12, color: themeColors.black },
  question: { paddingHorizontal: 20, gap: 24 },
  questionText: { fontSize: 14, lineHeight: 20, color: themeColors.textBlack },
  answers: { flexDirection: "row", alignItems: "center", gap: 7 },
  answer: { flex: 1, marginHorizontal: 0 },
  cancel: { minHeight: 44, alignItems: "center", justifyContent: "center" },
  cancelText: {
    fontSize: 13,
    paddingBottom: 2,
    borderBottomWidth: 1.5,
    borderColor: themeColors.textOrange,
  },
});
