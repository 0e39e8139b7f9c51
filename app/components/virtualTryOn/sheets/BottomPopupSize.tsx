/*
 * Offers the neighbouring sizes of each garment in the outfit, one column per garment, above a
 * cart button. The place of a size in its list carries meaning: the middle one is the recommended
 * fit, with the tighter before it and the looser after. A press passes the size up together with
 * the garment's index, and the new outfit comes back through fitting. No choice is kept here.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Button, Chip, EDGE } from "../controls";
import type { Fitting } from "../state/fitting";
import { type Garment, isOnSale, NO_SIZE, sizeLabel } from "../state/outfit";
import { vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";
import { DarkPanel } from "./DarkPanel";

/**
 * Indexed by the place of a size among a garment's sizes, so those lists must run from tight to
 * loose and hold at most three. A garment with a single size is worded "Fit", though it stands at
 * place 0.
 */
const FIT_WORDS = ["Tight", "Fit", "Loose"];

type Props = {
  fitting: Fitting;
  /** The product's code and the sizes in which it is on sale. */
  itemCode: string;
  onSale?: readonly string[];
  /**
   * The index is the garment's place in the outfit: pressing "L" in the second column calls this
   * with "L" and 1.
   */
  onSizeClicked: (size: string, index: number) => void;
  onClickCart: () => void;
  onCrossPress: () => void;
};

/** A tighter and a looser size of each garment that the model wears. */
export function BottomPopupSize({
  fitting,
  itemCode,
  onSale,
  onSizeClicked,
  onClickCart,
  onCrossPress,
}: Props) {
  const { flow, sz, outfit } = fitting;
  // The invitation to try sizes appears once sz is known, or at once in a flow whose form has no
  // curves. Otherwise the header is the plain word "Size".
  const isPersonal = !!sz || !flow.form?.hasCurves;
  const header = (
    <Text style={[vtrStyles.label, isPersonal ? vtrStyles.orange : vtrStyles.onDark]}>
      {isPersonal ? "Try different sizes to see how you look" : "Size"}
    </Text>
  );
  return (
    <DarkPanel header={header} onCrossPress={onCrossPress}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.columns}
      >
        {outfit?.garments.map((garment, index) => (
          <Sizes
            key={garment.code || index}
            garment={garment}
            hasDivider={index > 0}
            isLingerie={flow.isLingerie}
            // The product's sizes say nothing about what is worn with it.
            onSale={garment.code === itemCode ? onSale : undefined}
            onPress={(size) => onSizeClicked(size, index)}
          />
        ))}
      </ScrollView>
      <Button title="Add Monogram" onPress={onClickCart} style={styles.button} />
    </DarkPanel>
  );
}

type SizesProps = Pick<Props, "onSale"> & {
  garment: Garment;
  hasDivider: boolean;
  isLingerie?: boolean;
  onPress: (size: string) => void;
};

/**
 * Draws one garment's column. The badge belongs to place 1, so a garment with one size has none.
 * NO_SIZE chips are disabled, but a size that is merely not on sale can still be pressed and
 * reaches the parent.
 */
function Sizes({
  garment: { caption, sizes, worn },
  hasDivider,
  isLingerie,
  onSale,
  onPress,
}: SizesProps) {
  // NO_SIZE is framed in the middle by rule, because indexOf would find the first of two such
  // entries. With S, M and L and a worn L this is 2; a worn size missing from the list gives -1
  // and marks no chip. The mark also needs the size to be on sale.
  const framed = worn === NO_SIZE ? 1 : sizes.indexOf(worn);
  return (
    <View role="radiogroup" aria-label={caption} style={styles.column}>
      <Text style={[vtrStyles.label, vtrStyles.onDark]}>{caption}</Text>
      <View style={[styles.options, hasDivider && styles.divided]}>
        {sizes.map((size, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the place is the fit, and "NA" may stand twice
          <View key={at} style={styles.option}>
            <View style={styles.badgeRoom}>
              {at === 1 && (
                <Text numberOfLines={1} style={[vtrStyles.label, styles.badge]}>
                  {size === NO_SIZE ? "No Recommendation" : "Recommended"}
                </Text>
              )}
            </View>
            <Chip
              isOnDark
              label={sizeLabel(size)}
              isChosen={at === framed && isOnSale(size, onSale)}
              disabled={size === NO_SIZE}
              onPress={() => onPress(size)}
            />
            <Text style={[vtrStyles.note, vtrStyles.faint]}>
              {isLingerie ? "Loose" : sizes.length > 1 ? FIT_WORDS[at] : "Fit"}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The badge room takes 140 - 2 * 45 = 50 points in the layout, the least width of an option, so a
 * long badge can overhang both sides while the chips stay evenly spaced. Change the three numbers
 * together.
 */
const styles = StyleSheet.create({
  columns: { flexGrow: 1, justifyContent: "center" },
  column: { alignItems: "center", gap: 4 },
  options: { flexDirection: "row", gap: 6, paddingHorizontal: 8 },
  divided: { borderStartWidth: StyleSheet.hairlineWidth, borderColor: vtrConfig.text_color_4 },
  option: { minWidth: 50, alignItems: "center", gap: 4 },
  // Wider than its chip, without pushing the neighbours away.
  badgeRoom: { width: 140, height: 18, marginHorizontal: -45, alignItems: "center" },
  badge: {
    overflow: "hidden",
    paddingHorizontal: 7,
    borderRadius: 9,
    fontSize: 10,
    lineHeight: 18,
    backgroundColor: vtrConfig.orange,
  },
  button: { marginHorizontal: EDGE },
});
