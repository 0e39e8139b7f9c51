import type { ReactNode } from "react";
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { OldPrice } from "../../../components/texts/OldPrice";
import { rupeesOrZero } from "../../../utils/catalogue/prices";
import type { CartItem } from "../state/cartRecords";

const wholeRupees = (amount?: number | string) => rupeesOrZero(amount, -1);

type Props = {
  row: Pick<CartItem, "mrpproductPrice" | "totalproductprice" | "reduction_percent">;
  /** The sheet of the section, which has the looks of the three prices. */
  styles: Record<"sellingPrice" | "costPrice" | "discountPrice", StyleProp<TextStyle>>;
  style: StyleProp<ViewStyle>;
  /** In the quick view the paid price shows whatever the discount says. */
  isQuickView?: boolean;
  /** Stands after the prices. */
  children?: ReactNode;
};

/** What a row costs: the list price, struck through when less is paid, that price, and the percentage saved. */
export function PriceLine({ row, styles, style, isQuickView = false, children }: Props) {
  const { mrpproductPrice = 0, totalproductprice = 0 } = row;
  const percent = Math.floor(Number(row.reduction_percent) || 0);
  const isReduced = Number(row.reduction_percent) > 0;
  const isLess =
    (isQuickView || isReduced) && Number(mrpproductPrice) !== Number(totalproductprice);
  return (
    <View style={style}>
      {isLess && <OldPrice price={wholeRupees(mrpproductPrice)} style={styles.sellingPrice} />}
      <Text style={styles.costPrice}>
        {wholeRupees(isLess ? totalproductprice : mrpproductPrice)}
      </Text>
      {isReduced && (
        <Text style={styles.discountPrice}>{`${percent}% ${isQuickView ? "Off" : "OFF"}`}</Text>
      )}
      {children}
    </View>
  );
}
