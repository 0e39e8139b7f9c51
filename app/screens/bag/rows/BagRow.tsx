/*
 * Draws one row of the bag with its picture, texts, pickers and buttons. The size and quantity on
 * show come from `wantedOf`, which gets the row together with its entry in `chosen`, so the
 * component keeps no state of its own. The pickers report to `chooseSize` and `chooseQuantity`,
 * which pass the change on to `rowChanges`; the other presses go to the callbacks of the caller. A
 * wanted quantity of 0 marks a row on its way out: it is dimmed and takes no touches.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { LinearGradientView } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { Label } from "../../../components/texts/Label";
import { UIStrings } from "../../../config/uiStrings";
import { useCartActionsState, useCartState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { checkBrandRemoved } from "../../../utils/brands";
import { showSizeText } from "../../../utils/catalogue/facets";
import { checkPriceDropLabel, rupeesOrZero } from "../../../utils/catalogue/prices";
import { shopOf } from "../../../utils/catalogue/product";
import { isSameId, toId } from "../../../utils/ids";
import { htmlDecode } from "../../../utils/text/texts";
import { PENDING } from "../commonStyles";
import { analyticsPress } from "../state/bagReports";
import type { CartItem, ItemizedDiscount } from "../state/cartRecords";
import { isMonogram, pictureOf } from "../state/cartRecords";
import { handleChangeQuantity, handleChangeSize, rowKey, wantedOf } from "../state/rowChanges";
import { IntroductoryOfferTag, MadeForYou } from "./MadeForYou";
import { QuantityPicker, SizePicker } from "./Pickers";
import { PriceLine } from "./PriceLine";
import { RenderTimeText } from "./RenderTimeText";
import { RowActions } from "./RowActions";
import { bagProductStyles } from "./styles";

/**
 * Counts the letters kept, without the dots: a name of 35 stays whole, one of 36 becomes 35
 * letters and three dots.
 */
const NAME_LENGTH = 35;
/** From this many pieces on the stock isn't worth a word. */
const PLENTY = 10;

/**
 * Expects a name that is already decoded and trimmed. Cutting first could split an entity such as
 * `&amp;` in the middle, and would count it as five letters.
 */
const shortName = (name: string) =>
  name.length > NAME_LENGTH ? `${name.slice(0, NAME_LENGTH)}...` : name;

type Props = {
  row: CartItem;
  /** The other rows of its list. */
  rows: readonly CartItem[];
  /** A store or an express delivery brings the row, so its changes are sent with the store's id. */
  isFast: boolean;
  /**
   * May cover the whole bag; the row looks up its own entry.
   */
  itemsDiscount: readonly ItemizedDiscount[];
  onPicture: () => void;
  /**
   * Can't be called while `checkBrandRemoved` holds for the shop of the row. `onPicture` has no
   * such limit.
   */
  onProduct: () => void;
  onWish: () => void;
  onRemove: () => void;
};

export function BagRow({ row, rows, isFast, itemsDiscount, ...press }: Props) {
  const { chosen } = useCartActionsState();
  // `includes` compares objects, so `row` must be the very object from this list. A copy of it
  // would get its pickers back.
  const { offered } = useCartState();
  const styles = bagProductStyles();
  // A row of `offered` isn't in the bag until the shopper adds it again, so there is nothing to change yet.
  const isFixed = offered.includes(row);
  // Everything below that depends on the size or the quantity has to use these two and not the
  // fields of the row, or the pickers would jump back while a change is pending.
  const { quantity, size } = wantedOf(row, chosen[rowKey(row)]);
  const isLeaving = quantity === 0;
  // A row that is leaving keeps its old number on show: with 3 in the bag and 0 wanted, the dimmed
  // row still says 3.
  const pieces = quantity || (row.quantity ?? 0);
  // Sizes without stock aren't offered. If a single size is left, it is shown as plain text
  // instead of a picker.
  const sizes = (row.availablesizes ?? []).filter(({ Quantity }) => toId(Quantity) > 0);
  // Follows the wanted size, so the limit of the quantity picker changes along with the size. A
  // size that was filtered out counts as 0, and then no "left" note appears; the note is for 1 to
  // 9 pieces.
  const stock = toId(sizes.find(({ Name }) => Name === size)?.Quantity);
  // 0 stands for the warehouse. Both changes below send this id.
  const storeId = isFast ? row.id_store : 0;
  // Matched by size alone, so two rows of one size, which differ in `id_cart_product`, show the
  // same discount.
  const discount = itemsDiscount.find(({ id_product_attribute }) =>
    isSameId(id_product_attribute, row.id_product_attribute),
  );
  // A price drop goes before "selling fast". `SellingFast` may be the number 0, which would then
  // be the label itself; the `!!` in the markup keeps React Native from rendering it as bare text
  // outside a `Text`.
  const label = checkPriceDropLabel(row.priceDrop)
    ? UIStrings.PRODUCT_LABEL_PRICE_DROP
    : row.SellingFast && UIStrings.PRODUCT_LABEL_SELLING_FAST;

  const chooseSize = (name: string) => {
    // The picker gives back a name, but the change needs the whole entry. A name that isn't among
    // the sizes changes nothing, though the press is still reported.
    const option = sizes.find(({ Name }) => Name === name);
    if (option) handleChangeSize(row, option, rows, storeId);
    analyticsPress("size cta", [row]);
  };
  // Takes the new total and not the difference: going from 2 to 3 pieces passes 3.
  const chooseQuantity = (wanted: number) => {
    handleChangeQuantity(row, wanted, storeId);
    analyticsPress("quantity cta", [row]);
  };

  // While the row is leaving, `pointerEvents` blocks everything inside it, the remove button
  // included, so a second change can't be started from here.
  return (
    <View
      pointerEvents={isLeaving ? "none" : "auto"}
      aria-busy={isLeaving}
      style={isLeaving && PENDING}
    >
      <View style={styles.rowViewContainer}>
        <Touch label={`Quick view of ${row.name}`} onPress={press.onPicture}>
          <Picture source={pictureOf(row)} fit="stretch" style={styles.productImage} />
          {!!label && (
            <LinearGradientView colors={themeColors.darkOrangeGradient} style={styles.label}>
              <Text style={styles.labelText}>{label}</Text>
            </LinearGradientView>
          )}
        </Touch>
        <View style={{ flex: 1 }}>
          <Touch disabled={checkBrandRemoved(shopOf(row))} onPress={press.onProduct}>
            <Text style={styles.title}>{htmlDecode(row.brand)}</Text>
            {!!row.name && (
              <Text style={[styles.productDescription, styles.name]}>
                {shortName(htmlDecode(row.name).trim())}
              </Text>
            )}
            <PriceLine row={row} styles={styles} style={styles.priceContainer}>
              {isMonogram(row) && <IntroductoryOfferTag />}
            </PriceLine>
            {discount && (
              <Text style={styles.couponApplied}>
                {`${UIStrings.COUPON_DISCOUNT} ${rupeesOrZero(discount.value_tax_incl, 2)}`}
              </Text>
            )}
          </Touch>
          <View style={styles.lpPicker}>
            {sizes.length > 1 && !isFixed ? (
              <SizePicker
                value={size}
                choices={sizes.map(({ Name = "" }) => Name)}
                onChange={chooseSize}
              />
            ) : (
              <View style={styles.freesizeContainer}>
                <Label style={styles.freeSize}>{showSizeText(size)}</Label>
              </View>
            )}
            {isMonogram(row) || isFixed ? (
              <View style={[styles.qtyContainer, { width: 65 }]}>
                <Label style={styles.sizeTitle}>
                  {UIStrings.QTY}: <Text style={styles.sizeSelectedTitle}>{pieces}</Text>
                </Label>
              </View>
            ) : (
              <QuantityPicker quantity={pieces} stock={stock} onChange={chooseQuantity} />
            )}
            {stock > 0 && stock < PLENTY && (
              <View style={styles.sizeLeftContainer}>
                <Icon name="IC_WARNING" size={14} color={themeColors.textFailed} />
                <Text style={styles.sizeLeft}>{` ${stock} left`}</Text>
              </View>
            )}
          </View>
          <MadeForYou row={row} />
        </View>
        <RowActions
          size={35}
          onWish={press.onWish}
          onRemove={press.onRemove}
          style={styles.subContainer}
        />
      </View>
      {!!row.timeline?.timeline && (
        <View style={styles.rowContainer}>
          {isFast && <Icon name="IC_PDP_DELIVERY" size={22} />}
          <RenderTimeText row={row} />
        </View>
      )}
    </View>
  );
}
