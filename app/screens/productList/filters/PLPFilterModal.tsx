/*
 * Lets a shopper pick facet values in a side sheet and puts them on the list in one go. Presses on
 * values and chips go through `list.choose` into the waiting `filters` of the list state, from
 * which the rows, chips and badges draw themselves. Only applying or clearing passes a choice to
 * `applyFilters`, and both also close the panel and send it back to its first facet. Closing it in
 * another way leaves the waiting choice alone. Clearing asks first, in a dialog of its own.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, ScrollView, Text, View, type ViewStyle } from "react-native";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { RetryLine } from "../../../components/loading/RetryLine";
import { Icon } from "../../../components/media/Icon";
import { Dialog } from "../../../components/overlays/Dialog";
import { SideSheet } from "../../../components/overlays/Sheet";
import { UIStrings } from "../../../config/uiStrings";
import { whenIdle } from "../../../platform/idle";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { capitalizeWords } from "../../../utils/text/texts";
import { CountLine } from "../list/CountLine";
import { applyFilters, useList, useListPage } from "../listContext";
import { getAdobeFilters, listPressed } from "../reports";
import { type FacetEntry, facetOf, valueText } from "../state/facets";
import {
  type AppliedFilters,
  countFilters,
  getAllSelectedFilters,
  isChosen,
  NO_FILTERS,
  withoutValue,
} from "../state/filters";
import { useFilterStyles } from "../styles";
import { FilterValues } from "./FilterValues";

/** Where the apply button hasn't the brand's usual colour. */
const APPLY_COLORS: Partial<Record<string, string | readonly string[]>> = {
  dv: [themeColors.gr_gold, themeColors.darkOrange],
  klv: themeColors.klv_navy_blue,
  nq: themeColors.nq_green,
  tlm: themeColors.tlm_navy_blue,
};

type Props = {
  visible: boolean;
  /** The facet to open at. */
  facet?: string;
  /**
   * Called without a facet, it makes the panel fall back to the first one.
   */
  onSelect: (facet?: string) => void;
  onClose: () => void;
};

/** Everything by which a list can be filtered. Choices wait here until they are applied. */
export function PLPFilterModal({ visible, facet, onSelect, onClose }: Props) {
  const { list, about } = useListPage();
  const { selectedApp, styles, frame } = useFilterStyles();
  const displayNames = useList((state) => state.displayNames);
  const settings = useList((state) => state.settings);
  // The waiting choice, which may differ from the applied one below until the button is pressed.
  const filters = useList((state) => state.filters);
  const appliedFilters = useList((state) => state.query.appliedFilters);
  // The panel stays mounted while it is hidden, so this hangs on `visible` and runs at each
  // opening, not just once.
  useEffect(() => {
    if (visible) list.retrySettings();
  }, [list, visible]);
  // One text for each facet name. `FilterValues` is mounted anew when the facet changes, so a text
  // held there would be lost on the way to another facet and back.
  const [searches, setSearches] = useState<Record<string, string>>({});
  const [isAsking, setIsAsking] = useState(false);
  // When `facetOf` finds nothing the first facet shows. With no facets at all this is undefined,
  // and the value side stays blank.
  const shown = facetOf(displayNames, facet ?? "") ?? displayNames[0];
  // The report waits for an idle moment, but `now` is fixed at the call. It defaults to the
  // filters of this render, so a caller that has just changed them must pass the new ones itself.
  const report = (name: string, now = filters) =>
    whenIdle(() => listPressed(name, about, getAdobeFilters(now, displayNames)));

  /** The panel opens at its first facet again, as the facets of the new list may be others. */
  const applyAndClose = (chosen: AppliedFilters) => {
    // In `ListControls` this and `onClose` each change the panel by a function of its current
    // state, so both take effect: the panel ends up closed and without a facet.
    onSelect(undefined);
    onClose();
    applyFilters(list, chosen);
  };
  const onApplyClick = () => {
    // Applying does nothing only if both counts are zero. With two filters applied and none chosen
    // the sum is 2, so the empty choice goes through and takes those two off.
    if (countFilters(filters) + countFilters(appliedFilters) === 0) {
      onClose();
      return showToast("No Filters Selected", "error");
    }
    listPressed("apply filter", about, getAdobeFilters(filters, displayNames));
    applyAndClose(filters);
  };
  // Unlike removing a single chip, this reaches the list at once. The facet names are read before
  // the choice is emptied, and the report carries them without their values.
  const clear = () => {
    setIsAsking(false);
    const { filterName } = getAdobeFilters(filters, displayNames);
    whenIdle(() => listPressed("filter clear", about, { filterName, filterValue: "" }));
    applyAndClose(NO_FILTERS);
  };
  // Drops one value from the waiting choice. The list keeps its products until the rest is
  // applied.
  const remove = (from: string, key: string) => {
    const rest = withoutValue(filters, from, key);
    list.choose(rest);
    // `filters` still holds the removed value in this render, hence the explicit `rest`.
    report("filter clear", rest);
  };
  return (
    <SideSheet visible={visible} onClose={onClose} side="start">
      <View style={frame.renderHeaderView}>
        <View style={styles.statusBar}>
          <IconButton icon="IC_CROSS" size={18} label="Close" onPress={onClose} />
          <Text role="heading" style={styles.filterText}>
            {UIStrings.FILTER}
          </Text>
        </View>
        <Selection onRemove={remove} onClear={() => setIsAsking(true)} />
        <View style={frame.renderSectionView}>
          {displayNames.length === 0 && settings !== "ready" ? (
            <View style={styles.renderScreenView}>
              {settings === "failed" ? (
                <RetryLine onRetry={list.retrySettings} text={UIStrings.FILTERS_DID_NOT_COME} />
              ) : (
                <ActivityIndicator color={themeColors.black} style={{ padding: 24 }} />
              )}
            </View>
          ) : (
            <>
              <ScrollView keyboardShouldPersistTaps="handled" style={styles.renderSection}>
                {displayNames.map((one) => (
                  <FacetRow
                    key={one.name}
                    facet={one}
                    isShown={one === shown}
                    onPress={() => onSelect(one.name)}
                  />
                ))}
              </ScrollView>
              <View style={styles.renderScreenView}>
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
            </>
          )}
        </View>
        <BrandButton
          label={UIStrings.APPLY}
          color={APPLY_COLORS[selectedApp ?? ""]}
          onPress={onApplyClick}
        />
      </View>
      <ClearQuestion
        visible={isAsking}
        onClear={clear}
        onCancel={() => {
          // Runs for the cancel button and also when the dialog is closed, so both are reported as
          // a cancel. The choice stays as it was.
          setIsAsking(false);
          report("filter cancel");
        }}
      />
    </SideSheet>
  );
}

/** How many of a facet's values are chosen, of those that this list still has. */
const getDispCount = ({ name, buckets }: FacetEntry, filters: AppliedFilters) =>
  buckets.filter(({ key }) => isChosen(filters, name, key)).length;

type FacetRowProps = { facet: FacetEntry; isShown: boolean; onPress: () => void };

/**
 * The badge appears as soon as the facet has an entry in the waiting filters. Its number covers
 * just the values that are among the current buckets: with three chosen and one gone from the list
 * it says 2. When none of them is left the badge is blank, not 0.
 */
function FacetRow({ facet, isShown, onPress }: FacetRowProps) {
  const { colors, selectedApp, selectedBrand } = useBrandTheme();
  const { common, homepage } = selectedBrand?.brand_style ?? {};
  const { styles, frame } = useFilterStyles();
  const filters = useList((state) => state.filters);
  // For "klv" the shown facet is marked by colours alone, without the heavier font.
  const isBold = isShown && selectedApp !== "klv";
  const color = isShown ? colors.selectedDisplayClr : homepage?.filterColor.color;
  // The badge turns to its selected colours along with the row, except for "tlm", which keeps the
  // plain ones throughout.
  const badge =
    isShown && selectedApp !== "tlm"
      ? {
          backgroundColor: selectedApp === "klv" ? themeColors.white : themeColors.black,
          color: common?.filterOnSelect.color,
        }
      : { backgroundColor: colors.filterSelectBackground, color: colors.filterSelectText };
  return (
    <Touch
      role="tab"
      aria-selected={isShown}
      onPress={onPress}
      style={[frame.renderSectionContainer, isShown && { backgroundColor: colors.selectedBgClr }]}
    >
      <Text
        numberOfLines={1}
        style={[
          styles.displayName,
          common?.plpText,
          isBold && common?.plpTextFontWeight,
          { color },
        ]}
      >
        {facet.displayName}
      </Text>
      {!!filters[facet.name] && (
        <View style={[frame.displayLabel, { backgroundColor: badge.backgroundColor }]}>
          <Text style={{ fontSize: 11, color: badge.color }}>
            {getDispCount(facet, filters) || ""}
          </Text>
        </View>
      )}
    </Touch>
  );
}

/**
 * The facet goes along with the key, because a key says nothing about which facet it was chosen
 * in.
 */
type SelectionProps = { onRemove: (facet: string, key: string) => void; onClear: () => void };

/** What is chosen so far, each with a way to drop it. */
function Selection({ onRemove, onClear }: SelectionProps) {
  const { colors } = useBrandTheme();
  const { styles, frame } = useFilterStyles();
  const filters = useList((state) => state.filters);
  // The count line depends on applied filters. Chips that merely wait to be applied don't bring it
  // up.
  const isFiltered = useList((state) => countFilters(state.query.appliedFilters) > 0);
  const chips = getAllSelectedFilters(filters);
  // Without chips the whole block goes, "clear all" included. Filters that are still applied then
  // come off through the apply button.
  if (chips.length === 0) return null;
  return (
    <>
      <View style={styles.clearStatus}>
        <View>{isFiltered && <CountLine />}</View>
        <Touch onPress={onClear} hitSlop={12}>
          <Text style={styles.clearAll}>{UIStrings.CLEAR_ALL}</Text>
        </Touch>
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={frame.renderHeaderMainScrollContainer}
        contentContainerStyle={frame.renderHeaderContianer}
      >
        {chips.map(({ facet, key, name }) => {
          // The same `valueText` names the rows in `FilterValues`, so chip and row agree except
          // for letter case and the count. The React key below joins facet and key, as two facets
          // may have a value with the same key.
          const text = valueText(facet, { key, name });
          return (
            <Touch
              key={`${facet}:${key}`}
              label={`Remove ${text}`}
              onPress={() => onRemove(facet, key)}
              style={[styles.selectedFilter, frame.renderHeaderSelectedContainer]}
            >
              <Text style={styles.selectedFilterFont}>{capitalizeWords(text)}</Text>
              <Icon
                name="IC_CROSS"
                size={10}
                color={colors.selectedBorder}
                style={frame.selectedFilterCloseIcon}
              />
            </Touch>
          );
        })}
      </ScrollView>
      <Text
        style={[styles.filterCounts, styles.selectedCount]}
      >{`${chips.length} ${UIStrings.SELECTED_FILTER}`}</Text>
    </>
  );
}

/**
 * `onCancel` serves both the button and the closing of the dialog.
 */
type QuestionProps = { visible: boolean; onClear: () => void; onCancel: () => void };

/**
 * These stand last in the button's style list, so they win over `clearButton`. A brand without an
 * entry keeps the fill and corners from the styles before it.
 */
const CLEAR_FILLS: Partial<Record<string, ViewStyle>> = {
  bn: { backgroundColor: themeColors.bn_yellow },
  dv: { backgroundColor: themeColors.gr_gold },
  klv: { backgroundColor: themeColors.klv_navy_blue },
  nq: { backgroundColor: themeColors.nq_green },
  ql: { backgroundColor: themeColors.ql_orange, borderRadius: 8 },
  tlm: { backgroundColor: themeColors.tlm_navy_blue },
  znr: { backgroundColor: themeColors.znr_black, borderRadius: 25 },
};

function ClearQuestion({ visible, onClear, onCancel }: QuestionProps) {
  const { selectedApp = "", styles, frame } = useFilterStyles();
  return (
    <Dialog visible={visible} onClose={onCancel} title={UIStrings.CLEAR_FILTERS}>
      <View style={frame.renderClearModalMainContainer}>
        <Text style={styles.clearFilterText}>{UIStrings.FILTER_SELECTED}</Text>
        <View style={frame.renderClearModalContainer}>
          <Touch
            onPress={onClear}
            style={[
              frame.renderClearModalCtaContainer,
              frame.clearButton,
              CLEAR_FILLS[selectedApp],
            ]}
          >
            <Text style={[styles.clearText, selectedApp === "bn" && { color: themeColors.black }]}>
              {UIStrings.CLEAR}
            </Text>
          </Touch>
          <Touch onPress={onCancel} style={frame.renderClearModalCtaContainer}>
            <Text style={styles.cancelText}>{UIStrings.CANCEL}</Text>
          </Touch>
        </View>
      </View>
    </Dialog>
  );
}
