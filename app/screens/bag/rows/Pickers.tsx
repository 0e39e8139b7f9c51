/*
 * Shows a row's size or its quantity in a box that opens a list of choices. Both exported pickers
 * fill in one private component, which works with strings; the quantity one turns its numbers into
 * strings and the choice back into a number. Nothing chosen is kept here: the box shows the new
 * value once the parent passes it down.
 */
import { Text } from "react-native";
import { DropDown } from "../../../components/inputs/DropDown";
import { Label } from "../../../components/texts/Label";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import { bagProductStyles } from "./styles";

const { BRAND_KEY_GRAVELL, BRAND_KEY_DRAVEMONT, BRAND_KEY_BRENVIK } = BrandConstants;
/**
 * Colour of the chosen line, by brand key. A brand that isn't listed gets the green that `Picker`
 * falls back to.
 */
const HIGHLIGHTS: Record<string, string> = {
  [BRAND_KEY_GRAVELL]: themeColors.gr_gold_dim,
  [BRAND_KEY_DRAVEMONT]: themeColors.dv_old_gold,
  [BRAND_KEY_BRENVIK]: themeColors.bn_yellow,
};

type Props = {
  value: string;
  choices: readonly string[];
  onChange: (value: string) => void;
};
type LookProps = { title: string; style: "sizeContainer" | "qtyContainer" };

/** "Size: M" in a box that opens the list of choices. */
function Picker({ title, style, value, choices, onChange }: Props & LookProps) {
  const { selectedApp = "" } = useBrandState();
  const styles = bagProductStyles();
  const highlight = HIGHLIGHTS[selectedApp] ?? themeColors.nq_green;
  // White text goes with the green alone. With another highlight this is false, which a style
  // array ignores.
  const onHighlight = highlight === themeColors.nq_green && { color: themeColors.white };
  return (
    <DropDown
      data={choices.map((choice) => ({ label: showSizeText(choice), value: choice }))}
      value={value}
      placeholder={`${title}: ${showSizeText(value)}`}
      onChange={(choice) => choice !== value && onChange(choice)}
      style={[{ minHeight: 0, paddingHorizontal: 5 }, styles[style]]}
      listStyle={styles.pickerContainerStyle}
      activeColor={highlight}
      renderItem={({ label }, isChosen) => (
        <Text style={[styles.dropDownText, isChosen && onHighlight]}>{label}</Text>
      )}
    >
      <Label numberOfLines={1} style={[styles.sizeTitle, { flex: 1 }]}>
        {title}: <Text style={styles.sizeSelectedTitle}>{showSizeText(value)}</Text>
      </Label>
    </DropDown>
  );
}

export const SizePicker = (props: Props) => (
  <Picker {...props} title={UIStrings.SIZE} style="sizeContainer" />
);

const MOST = 5;

type QuantityProps = { quantity: number; stock: number; onChange: (quantity: number) => void };

/**
 * A stock of 3 offers 1 to 3, a stock of 8 stops at 5, and none at all gives an empty list. The
 * box still shows the present quantity when that isn't among the choices.
 */
export const QuantityPicker = ({ quantity, stock, onChange }: QuantityProps) => (
  <Picker
    title={UIStrings.QTY}
    style="qtyContainer"
    value={String(quantity)}
    choices={Array.from({ length: Math.min(MOST, stock) }, (_, i) => String(i + 1))}
    onChange={(value) => onChange(Number(value))}
  />
);
