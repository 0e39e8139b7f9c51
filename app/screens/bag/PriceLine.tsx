import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { toIndianCurrency } from "../../utils/prices";
import type { CartItem } from "./cartRecords";

const rupees = (amount?: number | string) => `${UIStrings.INR} ${toIndianCurrency(amount, -1)}`;

type Props = {
  row: CartItem;
  /** In the quick view: larger, and the paid price shows whatever the discount says. */
  isLarge?: boolean;
  /** Stands after the prices. */
  children?: ReactNode;
};

/** What a row costs: the list price, struck through when less is paid, that price, and the percentage saved. */
export function PriceLine({ row, isLarge = false, children }: Props) {
  const { mrpproductPrice, totalproductprice = 0 } = row;
  const percent = Math.floor(Number(row.reduction_percent) || 0);
  const isReduced = Number(row.reduction_percent) > 0;
  const isLess =
    (isLarge || isReduced) && Number(mrpproductPrice ?? 0) !== Number(totalproductprice);
  const size = isLarge && styles.large;
  return (
    <View style={styles.line}>
      <Text style={[isLess ? styles.old : styles.paid, size]}>{rupees(mrpproductPrice)}</Text>
      {isLess && <Text style={[styles.paid, size]}>{rupees(totalproductprice)}</Text>}
      {isReduced && (
        <Text style={[styles.discount, size]}>{`${percent}% ${isLarge ? "Off" : "OFF"}`}</Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 10 },
  old: {
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    textDecorationLine: "line-through",
    color: themeColors.textGray2,
  },
  paid: { fontFamily: themeFonts.heebo_bold, fontSize: 12, color: themeColors.textBlack },
  discount: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.lightred },
  large: { fontSize: 18 },
});
