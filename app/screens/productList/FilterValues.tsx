/*
 * Lists the values of one facet for the filter panel, as check boxes, colour rings or a price
 * range. It holds no filters: a press builds a new set from the filters prop and hands it to
 * onChange, and the search text is the parent's as well. Its only state is whether a long list is
 * unfolded. Values are sorted first, then searched, then cut.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import type { FacetBucket } from "../../api/productLists";
import { Checkbox, RadioCheckbox } from "../../components/Checkbox";
import { Input } from "../../components/Input";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { COLOR, type Facet, PRICE, SIZE, sortedValues, valueText } from "./facets";
import { type AppliedFilters, isChosen, toggled, withFacet } from "./filters";
import { PriceRange } from "./PriceRange";

/** So many values show until all are asked for. */
const FEW = 10;

/** Where shoppers can search among the values. */
const SEARCHABLE = [SIZE, COLOR];

type Props = {
  facet: Facet;
  filters: AppliedFilters;
  onChange: (filters: AppliedFilters) => void;
  /** What is searched for among these values. */
  search: string;
  onSearch: (text: string) => void;
};

/** The values of the facet that the panel shows. */
export function FilterValues({ facet, filters, onChange, search, onSearch }: Props) {
  const { fonts, selectedApp } = useBrandTheme();
  const [isAll, setIsAll] = useState(false);
  const { name, buckets } = facet;

  // The price has a range in place of a list. A new range is passed as the facet's single key,
  // which is why the first key is enough for chosen. Returning here is allowed since the hooks are
  // above.
  if (name === PRICE) {
    return (
      <PriceRange
        bounds={buckets[0] ?? { key: "" }}
        chosen={Object.keys(filters[name] ?? {})[0]}
        onChange={(key) => onChange(withFacet(filters, name, { [key]: {} }))}
      />
    );
  }

  const values = sortedValues(facet, selectedApp);
  // Blanks around the word are dropped, so " Na " searches for "na" and finds "Navy"; blanks alone
  // count as no search.
  const word = search.trim().toLowerCase();
  const found = word
    ? values.filter((value) => valueText(name, value).toLowerCase().includes(word))
    : values;
  // Of 25 values ten show at first and 25 once unfolded. A search shows all its matches, even 14
  // of them, and the button to unfold is hidden meanwhile.
  const shown = word || isAll ? found : found.slice(0, FEW);
  const [more, less] =
    name === COLOR
      ? [UIStrings.MORE_COLORS, UIStrings.LESS_COLORS]
      : [UIStrings.SHOW_MORE, UIStrings.SHOW_LESS];
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.values}>
      {SEARCHABLE.includes(name) && (
        <Input
          role="searchbox"
          placeholder={UIStrings.SEARCH}
          value={search}
          onChangeText={onSearch}
          style={styles.search}
        />
      )}
      {shown.map((value) => (
        <Value
          key={value.key}
          facet={name}
          value={value}
          isChecked={isChosen(filters, name, value.key)}
          onPress={() => onChange(toggled(filters, name, value))}
        />
      ))}
      {!word && values.length > FEW && (
        <Touch onPress={() => setIsAll(!isAll)} style={styles.more}>
          <Text style={[styles.moreText, { fontFamily: fonts.font1 }]}>{isAll ? less : more}</Text>
        </Touch>
      )}
    </ScrollView>
  );
}

type ValueProps = { facet: string; value: FacetBucket; isChecked: boolean; onPress: () => void };

/**
 * The whole row can be pressed, but for assistive technology only the box or ring counts: the row
 * is marked as not accessible and the visible text is hidden, so that the label is not read twice.
 * A colour's key itself serves as the ring's background colour.
 */
function Value({ facet, value, isChecked, onPress }: ValueProps) {
  const { colors, fonts, selectedApp } = useBrandTheme();
  const text = valueText(facet, value);
  // A count of 0 or none leaves the text alone: "Red (12)", but just "Red".
  const label = value.doc_count ? `${text} (${value.doc_count})` : text;
  return (
    <Touch accessible={false} role="none" onPress={onPress} style={styles.value}>
      {facet === COLOR ? (
        <View style={[styles.ring, isChecked && styles.ringChecked]}>
          <RadioCheckbox
            bgColor={value.key}
            isChecked={isChecked}
            label={label}
            onPress={onPress}
          />
        </View>
      ) : (
        <Checkbox
          isChecked={isChecked}
          label={label}
          onPress={onPress}
          backgroundColor={colors.applyBgClr}
          fill={colors.plpFillClr}
          selectedApp={selectedApp}
        />
      )}
      <Text
        aria-hidden
        numberOfLines={2}
        style={[styles.text, { fontFamily: isChecked ? fonts.font1 : fonts.font2 }]}
      >
        {label}
      </Text>
    </Touch>
  );
}

/**
 * The ring is 26 by 26 with a radius of 13, hence a circle.
 */
const styles = StyleSheet.create({
  values: { paddingHorizontal: 14, paddingTop: 14, paddingBottom: 50 },
  search: { marginBottom: 8 },
  value: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: themeColors.black },
  ring: {
    width: 26,
    height: 26,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 13,
    borderColor: themeColors.lightGray2,
  },
  ringChecked: { borderColor: themeColors.black },
  more: { minHeight: 44, justifyContent: "center", alignSelf: "flex-start" },
  moreText: { fontSize: 12, textDecorationLine: "underline", color: themeColors.black },
});
