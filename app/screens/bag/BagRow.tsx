/*
 * Draws one product of the bag with its picture, price, pickers and stock warning. Quantity and
 * size come from the row together with the change that the store holds for it, everything else
 * from the row alone. Size and quantity changes start here and go out through rowChanges, followed
 * by a report; the picture, product, wish and remove presses are left to the parent. A wanted
 * quantity of 0 means that the row is on its way out, so it stays visible but fades and takes no
 * touches.
 */
import { StyleSheet, Text, View } from "react-native";
import { LinearGradientView } from "../../components/Gradient";
import { Icon } from "../../components/Icon";
import { Picture } from "../../components/Picture";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { PLATFORM } from "../../platform/device";
import { useCartActionsState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { checkBrandRemoved } from "../../utils/brands";
import { isSameId, toId } from "../../utils/ids";
import { getProductImagePath } from "../../utils/images";
import { checkPriceDropLabel, toIndianCurrency } from "../../utils/prices";
import { shopOf } from "../../utils/product";
import { htmlDecode } from "../../utils/texts";
import { reportPress } from "./bagReports";
import type { CartItem, ItemizedDiscount } from "./cartRecords";
import { DeliveryTime } from "./DeliveryTime";
import { IntroductoryOfferTag, isMonogram, MadeForYou } from "./MadeForYou";
import { Picker, QuantityPicker } from "./Pickers";
import { PriceLine } from "./PriceLine";
import { RowActions } from "./RowActions";
import { changeQuantity, changeSize, rowKey, wantedOf } from "./rowChanges";
import { bagStyles } from "./styles";

/**
 * Counted without the dots, so a name of 40 characters is cut to 35 and shows 38 in all. One of
 * exactly 35 stays whole.
 */
const NAME_LENGTH = 35;
/** From this many pieces on the stock isn't worth a word. */
const PLENTY = 10;
const SIZE_WIDTH = PLATFORM === "ios" ? 110 : 120;

const shortName = (name: string) =>
  name.length > NAME_LENGTH ? `${name.slice(0, NAME_LENGTH)}...` : name;

/**
 * A monogram row prefers its own picture. Without one, as for other rows, the path is built from
 * the product and image ids.
 */
const pictureOf = (row: CartItem) =>
  (isMonogram(row) && row.monogram_imageurl) ||
  getProductImagePath(row.id_product, row.id_image, row.image_extension);

type Props = {
  row: CartItem;
  /** The other rows of its list. */
  rows: readonly CartItem[];
  /** It comes from a store, which its changes name. */
  isFromStore: boolean;
  discounts: readonly ItemizedDiscount[];
  onPicture: () => void;
  onProduct: () => void;
  onWish: () => void;
  onRemove: () => void;
};

export function BagRow({ row, rows, isFromStore, discounts, ...press }: Props) {
  // offered holds the row objects themselves, so includes matches by identity: a copy of a row
  // would count as not on offer and get its pickers back.
  const { chosen, offered } = useCartActionsState();
  // A row that is on offer only isn't in the bag, so there is nothing to change yet.
  const isFixed = offered.includes(row);
  const { quantity, size } = wantedOf(row, chosen[rowKey(row)]);
  // Zero is a removal in progress and not a number to show. The quantity below falls back to
  // row.quantity, so a row of 2 still reads 2 while it fades.
  const isLeaving = quantity === 0;
  // Sold-out sizes are dropped, and with them the row's own size if it has run out. The picker
  // appears only when at least two remain; otherwise the size is plain text.
  const sizes = (row.availablesizes ?? []).filter(({ Quantity }) => toId(Quantity) > 0);
  // Stock belongs to the wanted size, which may differ from the one in the row. With 9 pieces the
  // row says "9 left"; with 10, which is PLENTY, it says nothing.
  const stock = toId(sizes.find(({ Name }) => Name === size)?.Quantity);
  // Rows that don't come from a store send 0 with their changes.
  const storeId = isFromStore ? row.id_store : 0;
  // The list covers more than this row, so the id of the variant picks out its own entry.
  const discount = discounts.find(({ id_product_attribute }) =>
    isSameId(id_product_attribute, row.id_product_attribute),
  );
  // A price drop takes precedence, so a row that is also selling fast shows only that label. When
  // neither holds, the value is falsy and no ribbon is drawn.
  const label = checkPriceDropLabel(row.priceDrop)
    ? UIStrings.PRODUCT_LABEL_PRICE_DROP
    : row.SellingFast && UIStrings.PRODUCT_LABEL_SELLING_FAST;

  // The picker deals in names only, so the name is looked up again to get the whole option. A name
  // that isn't among the sizes in stock changes nothing.
  const chooseSize = (name: string) => {
    const option = sizes.find(({ Name }) => Name === name);
    if (option) changeSize(row, option, rows, storeId);
    reportPress("size cta", [row]);
  };
  // Monogram rows and rows on offer never get here, since their quantity is plain text.
  const chooseQuantity = (wanted: number) => {
    changeQuantity(row, wanted, storeId);
    reportPress("quantity cta", [row]);
  };

  return (
    <View
      pointerEvents={isLeaving ? "none" : "auto"}
      aria-busy={isLeaving}
      style={[styles.row, isLeaving && styles.leaving]}
    >
      <View style={styles.content}>
        <Touch label={`Quick view of ${row.name}`} onPress={press.onPicture}>
          <Picture source={pictureOf(row)} fit="stretch" style={bagStyles.picture} />
          {!!label && (
            <LinearGradientView colors={themeColors.darkOrangeGradient} style={styles.label}>
              <Text style={styles.labelText}>{label}</Text>
            </LinearGradientView>
          )}
        </Touch>
        <View style={styles.details}>
          <Touch disabled={checkBrandRemoved(shopOf(row))} onPress={press.onProduct}>
            <Text style={[bagStyles.brand, styles.besideActions]}>{htmlDecode(row.brand)}</Text>
            {!!row.name && (
              <Text style={[bagStyles.text, styles.besideActions, styles.name]}>
                {shortName(htmlDecode(row.name).trim())}
              </Text>
            )}
            <PriceLine row={row}>{isMonogram(row) && <IntroductoryOfferTag />}</PriceLine>
            {discount && (
              <Text style={styles.coupon}>
                {`${UIStrings.COUPON_DISCOUNT} ${UIStrings.INR} ${toIndianCurrency(discount.value_tax_incl, 2)}`}
              </Text>
            )}
          </Touch>
          <View style={styles.pickers}>
            {sizes.length > 1 && !isFixed ? (
              <Picker
                title={UIStrings.SIZE}
                value={size}
                choices={sizes.map(({ Name = "" }) => Name)}
                onChange={chooseSize}
                width={SIZE_WIDTH}
              />
            ) : (
              <Text style={styles.onlySize}>{size}</Text>
            )}
            {isMonogram(row) || isFixed ? (
              <Text style={bagStyles.text}>{`${UIStrings.QTY}: ${quantity || row.quantity}`}</Text>
            ) : (
              <QuantityPicker
                quantity={quantity || (row.quantity ?? 0)}
                stock={stock}
                onChange={chooseQuantity}
              />
            )}
            {stock > 0 && stock < PLENTY && (
              <View style={styles.left}>
                <Icon name="IC_WARNING" size={14} color={themeColors.vibrantOrange} />
                <Text style={styles.leftText}>{`${stock} left`}</Text>
              </View>
            )}
          </View>
          <MadeForYou row={row} />
        </View>
        <View style={styles.actions}>
          <RowActions onWish={press.onWish} onRemove={press.onRemove} />
        </View>
      </View>
      <DeliveryTime row={row} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 15 },
  leaving: { opacity: 0.4 },
  content: { flexDirection: "row", paddingStart: 13 },
  details: { flex: 1, marginStart: 12, marginEnd: 10 },
  /** The heart and the bin lie in the upper corner. */
  besideActions: { marginEnd: 40 },
  name: { marginVertical: 4 },
  label: { position: "absolute", top: 0, start: 0, paddingHorizontal: 5, paddingVertical: 2 },
  labelText: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 9,
    textTransform: "uppercase",
    color: themeColors.black,
  },
  coupon: {
    marginTop: 6,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 12,
    color: themeColors.darkgreen3,
  },
  pickers: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6, marginTop: 12 },
  onlySize: {
    minWidth: 60,
    fontFamily: themeFonts.heebo_bold,
    fontSize: 12,
    textTransform: "uppercase",
    color: themeColors.textBlack,
  },
  left: { flexDirection: "row", alignItems: "center", gap: 3 },
  leftText: { fontFamily: themeFonts.heebo, fontSize: 12, color: themeColors.vibrantOrange },
  actions: { position: "absolute", top: -8, end: 4 },
});
