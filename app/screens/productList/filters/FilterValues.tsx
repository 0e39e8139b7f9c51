/*
 * Shows the values of one facet and turns a press or a typed price into a new set of filters,
 * which goes up through `onChange`; the choice itself isn't kept here. Price takes a branch of its
 * own, with fields and a slider. Other facets become a list of rows, narrowed by the search text
 * or cut to the first few, with a look picked by facet name. The search text belongs to the
 * caller, while the unfolding of a long list is local state and starts anew with each mount.
 */
import { useState } from "react";
import { ScrollView, Text, View } from "react-native";
import type { FacetBucket } from "../../../api/productLists";
import { Touch } from "../../../components/buttons/Touch";
import { Checkbox, RadioCheckbox } from "../../../components/inputs/Checkbox";
import { Input } from "../../../components/inputs/Input";
import { PLP_CONSTANTS } from "../../../config/plpConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { type FacetEntry, sortFilters, valueText } from "../state/facets";
import { type AppliedFilters, isChosen, toggled, withFacet } from "../state/filters";
import { type filterStyle, useFilterStyles } from "../styles";
import { PriceRange } from "./PriceRange";

const { SIZE, COLOR_HEX } = PLP_CONSTANTS;

/** So many values show until all are asked for. */
const FEW = 10;

/**
 * The style names are keys into `frame`, so a look can name only a style that `filterStyle`
 * returns.
 */
type Look = {
  /** Only long lists of values can be searched. */
  search?: keyof ReturnType<typeof filterStyle>;
  list: keyof ReturnType<typeof filterStyle>;
  cta: keyof ReturnType<typeof filterStyle>;
  more: string;
  less: string;
  textTransform?: "uppercase" | "capitalize";
};

const USUAL: Look = {
  list: "renderDefaultScrollView",
  cta: "renderDefaultCtaContainer",
  more: UIStrings.SHOW_MORE,
  less: UIStrings.SHOW_LESS,
  textTransform: "capitalize",
};
/**
 * A facet without an entry gives undefined here, so the reader must fall back to `USUAL`. Colours
 * set no `textTransform`, and their names show in the case in which `valueText` gives them.
 */
const LOOKS: Partial<Record<string, Look>> = {
  [SIZE]: {
    ...USUAL,
    search: "renderDefaultSearchContainer",
    cta: "renderSizeCtaContainer",
    textTransform: "uppercase",
  },
  [COLOR_HEX]: {
    search: "renderColorsSearchContainer",
    list: "renderColorsSearchScrollView",
    cta: "renderColorCtaContainer",
    more: UIStrings.MORE_COLORS,
    less: UIStrings.LESS_COLORS,
  },
};

type Props = {
  facet: FacetEntry;
  filters: AppliedFilters;
  onChange: (filters: AppliedFilters) => void;
  /** What is searched for among these values. */
  search: string;
  onSearch: (text: string) => void;
};

/** The values of the facet that the panel shows. */
export function FilterValues({ facet, filters, onChange, search, onSearch }: Props) {
  const { selectedApp, styles, frame } = useFilterStyles();
  // Counts only while nothing is searched for. It keeps its value during a search, so clearing the
  // text brings back the list as folded or unfolded as before.
  const [isAll, setIsAll] = useState(false);
  const { name, buckets } = facet;

  // The first price bucket carries the bounds, and the only key read from the filter is the chosen
  // range. Without a bucket the bounds count as 0 to 0, and `PriceRange` then draws its fields but
  // no slider. The hooks stand above this return, so their order stays the same for each facet.
  if (name === UIStrings.PRICE) {
    return (
      // A number keyboard has no key that closes it; a press beside the fields does.
      <ScrollView keyboardShouldPersistTaps="handled">
        <PriceRange
          bounds={buckets[0] ?? { key: "" }}
          chosen={Object.keys(filters[name] ?? {})[0]}
          onPriceChange={(key) => onChange(withFacet(filters, name, { [key]: {} }))}
        />
      </ScrollView>
    );
  }

  const look = LOOKS[name] ?? USUAL;
  // Sorting comes before the cut, so the values of a folded list are the first ones in this order.
  const values = sortFilters(facet, selectedApp);
  // Typing " Blue " searches for "blue", and spaces alone count as no search. The field itself
  // still shows the raw text.
  const word = search.trim().toLowerCase();
  const found = word
    ? values.filter((value) => valueText(name, value).toLowerCase().includes(word))
    : values;
  // A search shows all its matches. Of 14 values, 10 show with a button for the rest; a word that
  // matches 12 of them shows all 12 and no button.
  const shown = word || isAll ? found : found.slice(0, FEW);
  return (
    <>
      {look.search && (
        <View style={frame[look.search]}>
          <Input
            role="searchbox"
            placeholder={UIStrings.SEARCH}
            value={search}
            onChangeText={onSearch}
          />
        </View>
      )}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={frame[look.list]}>
        {shown.map((value) => (
          <Value
            key={value.key}
            facet={name}
            value={value}
            textTransform={look.textTransform}
            isChecked={isChosen(filters, name, value.key)}
            onPress={() => onChange(toggled(filters, name, value))}
          />
        ))}
        {!word && values.length > FEW && (
          <Touch onPress={() => setIsAll(!isAll)} hitSlop={12} style={frame[look.cta]}>
            <Text style={[styles.defaultText, { fontSize: 12 }]}>
              {isAll ? look.less : look.more}
            </Text>
          </Touch>
        )}
      </ScrollView>
    </>
  );
}

type ValueProps = {
  facet: string;
  value: FacetBucket;
  textTransform: Look["textTransform"];
  isChecked: boolean;
  onPress: () => void;
};

/**
 * The row and the control inside it share one `onPress`, so a press on the text works as well as
 * one on the box. The row and its text are kept from screen readers, which leaves them the control
 * with the same label.
 */
function Value({ facet, value, textTransform, isChecked, onPress }: ValueProps) {
  const { colors, fonts } = useBrandTheme();
  const { selectedApp, styles } = useFilterStyles();
  const isColour = facet === COLOR_HEX;
  const text = valueText(facet, value);
  // A count of 12 gives "Blue (12)"; a count that is zero or absent leaves the bare text.
  const label = value.doc_count ? `${text} (${value.doc_count})` : text;
  return (
    <Touch
      accessible={false}
      role="none"
      onPress={onPress}
      style={isColour ? styles.colorsContainer : styles.selectedDisplayName}
    >
      {isColour ? (
        <View style={[styles.colorRadio, isChecked && { borderColor: themeColors.black }]}>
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
        style={[
          styles.defaultText,
          { textTransform },
          isColour && { fontFamily: isChecked ? fonts.bold : fonts.font2 },
        ]}
      >
        {label}
      </Text>
    </Touch>
  );
}
