/*
 * Lists the rows that the back end flags as cheaper, each with its former and its present price.
 * The rows come in whole and are filtered here, so a caller needn't sort them out first. Both
 * prices are read from the row's `priceDrop` record, not from the fields that hold what the row
 * costs.
 */
import { Text, View } from "react-native";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { UIStrings } from "../../../config/uiStrings";
import { getIconSrc } from "../../../utils/catalogue/images";
import { rupeesOrZero } from "../../../utils/catalogue/prices";
import { toId } from "../../../utils/ids";
import { htmlDecode } from "../../../utils/text/texts";
import type { CartItem } from "../state/cartRecords";
import { rowKey } from "../state/rowChanges";
import { priceDropStyles as styles } from "./styles";

/** Drops that the back end wants pointed out. */
const NOTED = 2;

/** Names what became cheaper since it was put into the bag. */
export function PriceDrop({ productList }: { productList: readonly CartItem[] }) {
  // The comparison is strict, so it needs the form that `toId` gives the flag. A row without a
  // `priceDrop` hands it undefined.
  const cheaper = productList.filter(({ priceDrop }) => toId(priceDrop?.priceFlag) === NOTED);
  // Otherwise the heading would stand above an empty list.
  if (cheaper.length === 0) return null;
  return (
    <View style={styles.messageNewContainer}>
      <View style={styles.flexRow}>
        <SvgUriView uri={getIconSrc("priceDrop_icon.svg")} width={21} height={16} />
        <Text style={styles.labelStyle}>{UIStrings.PRODUCT_LABEL_PRICE_DROP}</Text>
      </View>
      <Text style={[styles.detail1, styles.style2]}>{UIStrings.PRICE_DROP_ITEMS}</Text>
      {cheaper.map((row) => (
        <View key={rowKey(row)} style={styles.style3}>
          <Text style={styles.colorStyle}>↓</Text>
          <Text style={[styles.brandName, styles.style4]}>
            {htmlDecode(row.name)}
            <Text style={styles.detail1}>
              {" \nFrom "}
              <Text style={styles.past}>{rupeesOrZero(row.priceDrop?.priceAlready)}</Text>
              {"  to "}
              <Text style={styles.current}>{rupeesOrZero(row.priceDrop?.priceLatest)}</Text>
            </Text>
          </Text>
        </View>
      ))}
    </View>
  );
}
