/*
 * Lists the rows that are sold out, with actions for each of them and for all together. The pair
 * beside the heading passes the whole list to the bulk changes, while a row's own pair passes that
 * row alone; both act at once, with no question in between. Rows being changed are marked through
 * shared cart state, not through state held here. The reminder is left to the parent.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { useCartActionsState } from "../../../store/accessors";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { htmlDecode } from "../../../utils/text/texts";
import { PENDING, row as sideBySide } from "../commonStyles";
import type { CartItem } from "../state/cartRecords";
import {
  deleteAllProducts,
  deleteCartAPI,
  onBulkWishlistClick,
  rowKey,
  wishUnavailable,
} from "../state/rowChanges";
import { PriceLine } from "./PriceLine";
import { RowActions } from "./RowActions";
import { unavailableItemsStyles } from "./styles";

type Props = {
  /**
   * Taken as it comes: nothing here checks that a row is really unavailable.
   */
  data: readonly CartItem[];
  /** Has the shopper told when the product is back. */
  setReminder: (row: CartItem) => void;
};

/** What can't be bought now. */
export function UnavailableItems({ data, setReminder }: Props) {
  // An entry under a row's key gives that row the `PENDING` look, so the shopper sees that
  // something is under way with it.
  const { chosen } = useCartActionsState();
  const styles = unavailableItemsStyles();
  // Has to stay below the hook call, since React needs the same hooks in each render. An empty
  // list then shows no heading and no bulk buttons.
  if (data.length === 0) return null;
  return (
    <View style={styles.container}>
      <View style={styles.subContainer}>
        <Text role="heading" style={styles.headText}>
          {UIStrings.UNAVAILABLE_ITEMS}
        </Text>
        <RowActions
          onWish={() => onBulkWishlistClick(data)}
          onRemove={() => deleteAllProducts(data)}
          style={sideBySide}
        />
      </View>
      <View style={styles.line} />
      {data.map((row) => (
        <View key={rowKey(row)} style={chosen[rowKey(row)] && PENDING}>
          <View style={styles.rowItemView}>
            <Picture
              source={getProductImagePath(row.id_product, row.id_image, row.image_extension)}
              fit="stretch"
              label={htmlDecode(row.name)}
              style={styles.rowImageView}
            >
              <View style={styles.transparent} />
            </Picture>
            <View style={{ flex: 1 }}>
              <Text style={styles.title}>{htmlDecode(row.brand)}</Text>
              <PriceLine row={row} styles={styles} style={styles.rowDetailView} />
              <Touch onPress={() => setReminder(row)} style={styles.stock}>
                <Text style={styles.rowStockText}>{UIStrings.ITEM_OUT_OF_STOCK}</Text>
                <Text style={styles.rowNotifyText}>{UIStrings.NOTIFYME_WHEN_AVALIBLE}</Text>
              </Touch>
            </View>
            <RowActions
              onWish={() => wishUnavailable(row)}
              onRemove={() => deleteCartAPI(row, { isUnavailable: true })}
              style={styles.wishContainer}
            />
          </View>
          <View style={styles.line} />
        </View>
      ))}
    </View>
  );
}
