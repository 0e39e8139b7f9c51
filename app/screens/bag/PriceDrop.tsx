/*
 * Draws a box that lists the bag rows whose price has dropped, each with its former and its latest
 * price. Which rows count is decided by a flag in the row's data; the two prices are shown but not
 * compared here.
 */
import { StyleSheet, Text, View } from "react-native";
import { SvgUriView } from "../../components/SvgUriView";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";
import { toId } from "../../utils/ids";
import { getIconSrc } from "../../utils/images";
import { toIndianCurrency } from "../../utils/prices";
import { htmlDecode } from "../../utils/texts";
import type { CartItem } from "./cartRecords";
import { rowKey } from "./rowChanges";
import { bagStyles } from "./styles";

/**
 * Takes an amount as number or text, or none at all, and leaves the formatting of each to
 * toIndianCurrency.
 */
const rupees = (amount?: number | string) => `${UIStrings.INR} ${toIndianCurrency(amount)}`;
/** Drops that the back end wants pointed out. */
const NOTED = 2;

/** Names what became cheaper since it was put into the bag. */
export function PriceDrop({ rows }: { rows: readonly CartItem[] }) {
  // The flag goes through toId first because the comparison is strict: a "2" that came as text
  // would not equal the number 2. A row without priceDrop is handled by the optional chaining
  // instead of throwing.
  const cheaper = rows.filter(({ priceDrop }) => toId(priceDrop?.priceFlag) === NOTED);
  // Without this check the heading and the introduction would stand over an empty list.
  if (cheaper.length === 0) return null;
  return (
    <View style={styles.box}>
      <View style={[bagStyles.row, styles.title]}>
        <SvgUriView uri={getIconSrc("priceDrop_icon.svg")} width={21} height={16} />
        <Text style={[bagStyles.text, styles.green]}>{UIStrings.PRODUCT_LABEL_PRICE_DROP}</Text>
      </View>
      <Text style={bagStyles.text}>{UIStrings.PRICE_DROP_ITEMS}</Text>
      {cheaper.map((row) => (
        <View key={rowKey(row)} style={styles.entry}>
          <Text style={styles.green}>↓</Text>
          <Text style={[bagStyles.strong, styles.name]}>
            {htmlDecode(row.name)}
            <Text style={bagStyles.text}>
              {` \nFrom ${rupees(row.priceDrop?.priceAlready)}  to ${rupees(row.priceDrop?.priceLatest)}`}
            </Text>
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 20,
    marginHorizontal: 10,
    padding: 12,
    gap: 8,
    borderRadius: 5,
    backgroundColor: themeColors.white,
  },
  title: { gap: 8 },
  green: { color: themeColors.brightgreen },
  entry: { flexDirection: "row", gap: 10 },
  name: { flex: 1 },
});
