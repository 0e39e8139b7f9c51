/*
 * Provides a compact drop-down for choosing a value of a bag row, and a version of it for
 * quantities. The drop-down does the opening and choosing, while its own text is made invisible
 * and a label drawn on top shows title and value. The chosen value is owned by the parent: a
 * choice is passed to onChange, and the label changes when a new value comes back as a prop.
 */
import { useIsFocused } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { DropDown } from "../../components/DropDown";
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { useBrandState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

const { BRAND_KEY_GRAVELL, BRAND_KEY_DRAVEMONT, BRAND_KEY_BRENVIK } = BrandConstants;
/**
 * Backgrounds for the chosen entry, by brand. A brand not listed here falls back to green in
 * Picker.
 */
const HIGHLIGHTS: Record<string, string> = {
  [BRAND_KEY_GRAVELL]: themeColors.gr_gold_dim,
  [BRAND_KEY_DRAVEMONT]: themeColors.dv_old_gold,
  [BRAND_KEY_BRENVIK]: themeColors.bn_yellow,
};

type Props = {
  title: string;
  value: string;
  /** With fewer than two there is nothing to choose. */
  choices: readonly string[];
  onChange: (value: string) => void;
  /**
   * Width of the closed box. The open list is as wide but never below 80, so a box of 60 still
   * opens a list of 80.
   */
  width: number;
};

/** "Size: M" in a box that opens the list of choices. */
export function Picker({ title, value, choices, onChange, width }: Props) {
  const { selectedApp = "" } = useBrandState();
  const isFocused = useIsFocused();
  const highlight = HIGHLIGHTS[selectedApp] ?? themeColors.nq_green;
  // Goes by the colour and not by the brand: the chosen text turns white on the fallback green and
  // stays dark on the other highlights.
  const isWhite = highlight === themeColors.nq_green;
  // The visible label lies over the field, so it must let touches through or the list could not be
  // opened. It is hidden from screen readers because the invisible placeholder carries the same
  // words.
  return (
    <View style={[styles.box, { width }]}>
      <DropDown
        // A list that is still open closes with the screen.
        key={String(isFocused)}
        data={choices.map((choice) => ({ label: choice, value: choice }))}
        placeholder={`${title}: ${value}`}
        onChange={onChange}
        style={styles.field}
        placeholderStyle={styles.hidden}
        textStyle={styles.hidden}
        listStyle={[styles.list, { width: Math.max(width, 80) }]}
        renderItem={({ label }) => {
          const isChosen = label === value;
          return (
            <View style={[styles.item, isChosen && { backgroundColor: highlight }]}>
              <Text style={[styles.itemText, isChosen && isWhite && styles.white]}>{label}</Text>
            </View>
          );
        }}
      />
      <View pointerEvents="none" aria-hidden style={styles.shown}>
        <Text numberOfLines={1} style={styles.title}>
          {title}: <Text style={styles.value}>{value}</Text>
        </Text>
      </View>
    </View>
  );
}

/**
 * Upper limit for the quantities offered. A stock of 3 gives "1" to "3", a stock of 12 stops at
 * "5", and a stock of 0 gives an empty list.
 */
const MOST = 5;

export const QuantityPicker = ({
  quantity,
  stock,
  onChange,
}: {
  /**
   * May be above the highest choice, for example 7. It still shows in the box, but then no entry
   * in the list is highlighted.
   */
  quantity: number;
  stock: number;
  /**
   * Picker works with text, so the choice is turned back into a number before it arrives here.
   */
  onChange: (quantity: number) => void;
}) => (
  <Picker
    title={UIStrings.QTY}
    value={String(quantity)}
    choices={Array.from({ length: Math.min(MOST, stock) }, (_, i) => String(i + 1))}
    onChange={(value) => onChange(Number(value))}
    width={80}
  />
);

const styles = StyleSheet.create({
  box: { height: 30 },
  field: {
    height: 30,
    minHeight: 30,
    paddingHorizontal: 6,
    borderColor: themeColors.lightGray2,
    borderRadius: 4,
  },
  hidden: { opacity: 0 },
  shown: {
    position: "absolute",
    inset: 0,
    justifyContent: "center",
    paddingStart: 8,
    paddingEnd: 22,
  },
  title: { fontFamily: themeFonts.heebo, fontSize: 12, color: themeColors.textGray2 },
  value: { fontFamily: themeFonts.heebo_bold, color: themeColors.textBlack },
  list: { boxShadow: "0px 2px 4px rgba(0, 0, 0, 0.25)" },
  item: { paddingVertical: 12, paddingStart: 12 },
  itemText: {
    fontFamily: themeFonts.oswaldMedium,
    fontSize: 14,
    lineHeight: 21,
    color: themeColors.textBlack,
  },
  white: { color: themeColors.white },
});
