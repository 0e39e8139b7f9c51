/*
 * Draws the gray section for rows that can't be bought: a heading with actions for the whole list,
 * then the rows with a veiled picture, a price and a notice to press. It does no sorting and no
 * stock check of its own; the caller hands in rows already picked out. The presses go out to the
 * functions of `rowChanges` or to `onNotify`, and what they change comes back through `chosen` in
 * the cart actions state, which fades a row while an entry stands under its key.
 */
import { StyleSheet, Text, View } from "react-native";
import { Picture } from "../../components/Picture";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { useCartActionsState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { getProductImagePath } from "../../utils/images";
import { htmlDecode } from "../../utils/texts";
import type { CartItem } from "./cartRecords";
import { PriceLine } from "./PriceLine";
import { RowActions } from "./RowActions";
import { removeRow, removeRows, rowKey, wishRows, wishUnavailableRow } from "./rowChanges";
import { bagStyles } from "./styles";

/**
 * `onNotify` gets the whole row, so the caller can tell which product and size the shopper asked
 * about.
 */
type Props = { rows: readonly CartItem[]; onNotify: (row: CartItem) => void };

/** What can't be bought now. */
export function UnavailableItems({ rows, onNotify }: Props) {
  // There are no pickers here, so a truthy entry under `rowKey(row)` fades the row, whatever size
  // or quantity it holds. The same key identifies the row in the list.
  const { chosen } = useCartActionsState();
  // This has to stay below the hook, which must run on every render. Without it an empty list
  // would still show the heading, with buttons that have nothing to act on.
  if (rows.length === 0) return null;
  return (
    <View style={styles.section}>
      <View style={[bagStyles.apart, styles.header]}>
        <Text role="heading" style={bagStyles.heading}>
          {UIStrings.UNAVAILABLE_ITEMS}
        </Text>
        <RowActions isRow onWish={() => wishRows(rows)} onRemove={() => removeRows(rows)} />
      </View>
      <View style={bagStyles.line} />
      {rows.map((row) => (
        <View key={rowKey(row)} style={chosen[rowKey(row)] && styles.leaving}>
          <View style={styles.row}>
            <Picture
              source={getProductImagePath(row.id_product, row.id_image, row.image_extension)}
              fit="stretch"
              style={bagStyles.picture}
            >
              <View style={styles.veil} />
            </Picture>
            <View style={styles.details}>
              <Text style={bagStyles.brand}>{htmlDecode(row.brand)}</Text>
              <PriceLine row={row} />
              <Touch onPress={() => onNotify(row)} style={styles.notice}>
                <Text style={bagStyles.text}>{UIStrings.ITEM_OUT_OF_STOCK}</Text>
                <Text style={[bagStyles.text, styles.notify]}>
                  {UIStrings.NOTIFYME_WHEN_AVALIBLE}
                </Text>
              </Touch>
            </View>
            <RowActions onWish={() => wishUnavailableRow(row)} onRemove={() => removeRow(row)} />
          </View>
          <View style={bagStyles.line} />
        </View>
      ))}
    </View>
  );
}

/**
 * `veil` fills the picture and lies half transparent over it. In `details` the automatic top
 * margin of `notice` takes up the spare height, so the notice sits at the bottom of the row, level
 * with the end of the picture when the texts are short.
 */
const styles = StyleSheet.create({
  section: { marginTop: 20, backgroundColor: themeColors.screenBgGray },
  header: { paddingStart: 15, paddingEnd: 4 },
  row: { flexDirection: "row", gap: 10, paddingVertical: 15, paddingStart: 13, paddingEnd: 4 },
  leaving: { opacity: 0.4 },
  veil: { flex: 1, opacity: 0.5, backgroundColor: themeColors.grey },
  details: { flex: 1, gap: 8 },
  notice: {
    marginTop: "auto",
    padding: 12,
    borderRadius: 10,
    backgroundColor: themeColors.white,
  },
  notify: { color: themeColors.failed, textDecorationLine: "underline" },
});
