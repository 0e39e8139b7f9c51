/*
 * Lists rows with their actions, and keeps which row is being viewed and which one the shopper is
 * being asked about. Neither heart nor bin changes the bag: each reports the press and opens a
 * dialog, whose answers then start the move or the deletion. The button of a row that is back in
 * stock skips that dialog. The rows themselves come from the parent, so one leaves the list when a
 * new list is passed down.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { CTPriceDrop } from "../../../analytics/crm/products";
import { adobeClickProduct } from "../../../analytics/pages/clicks";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import type { ShopId } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { openMonogramPDPScreen, openPDPScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { navigationRef } from "../../../navigation/service";
import { useAppDispatch } from "../../../store/accessors";
import { setTemporaryStoreId } from "../../../store/brand/brandSlice";
import { checkPriceDropLabel } from "../../../utils/catalogue/prices";
import { shopOf } from "../../../utils/catalogue/product";
import { analyticsPress, clickInBag } from "../state/bagReports";
import type { CartItem, ItemizedDiscount } from "../state/cartRecords";
import { isMonogram } from "../state/cartRecords";
import { addBack, deleteCartAPI, onWishlistClick, rowKey } from "../state/rowChanges";
import { BagRow } from "./BagRow";
import { DeleteCartItemModal } from "./DeleteCartItemModal";
import { QuickViewModal } from "./QuickViewModal";
import { bagProductStyles } from "./styles";

type Props = {
  shoppingCartData: readonly CartItem[];
  /**
   * "express" marks the rows as fast and "backInStock" puts a button under each; "standard" does
   * neither.
   */
  productsType: "standard" | "express" | "backInStock";
  itemsDiscount: readonly ItemizedDiscount[];
};

/** Reports the price drops with which the list opens. */
function useDropReports(rows: readonly CartItem[]) {
  // A ref outlives the renders without causing one. It starts anew when the list is mounted again.
  const isDone = useRef(false);
  useEffect(() => {
    // The effect runs again for each new `rows` array, and without this a change of quantity could
    // report the same drops twice. Rows that arrive after the first run go unreported.
    if (isDone.current) return;
    isDone.current = true;
    for (const row of rows) if (checkPriceDropLabel(row.priceDrop)) CTPriceDrop(row);
  }, [rows]);
}

/** The rows of one way of delivery. */
export function ShoppingBagProduct({ shoppingCartData: rows, productsType, itemsDiscount }: Props) {
  const dispatch = useAppDispatch();
  const styles = bagProductStyles();
  // Holds the row object, not its key, so the quick view goes on showing the row as it was when
  // opened.
  const [viewed, setViewed] = useState<CartItem | null>(null);
  // Undefined while no question is open. `onSelectWishlist` tells the dialog whether the heart or
  // the bin was pressed.
  const [question, setQuestion] = useState<{ row: CartItem; onSelectWishlist: boolean }>();
  useDropReports(rows);

  // Opens the product's page, from the row itself or from the quick view, and reports the click.
  const onProductClick = (row: CartItem) => {
    const shop = shopOf(row);
    // Dispatched before the page opens, so the store already has the row's shop by then. The cast
    // checks nothing at run time.
    dispatch(setTemporaryStoreId(shop as ShopId));
    const open = isMonogram(row) ? openMonogramPDPScreen : openPDPScreen;
    open(navigationRef, row.id_product, shop);
    const { CART_SCREEN } = ROUTE_NAMES;
    // The position counts from 0 and is found by identity: an object that is no longer in `rows`
    // gives -1.
    adobeClickProduct(row, CART_SCREEN, ADOBE_STRING_CONSTANTS.CART, rows.indexOf(row));
  };
  // Reports the press itself; whatever the shopper answers comes after it.
  const askToWish = (row: CartItem) => {
    analyticsPress("wishlist cta", [row], "wishlist");
    clickInBag("wishlist");
    setQuestion({ row, onSelectWishlist: true });
  };
  const askToRemove = (row: CartItem) => {
    analyticsPress("remove cta", [row], "removeCart");
    setQuestion({ row, onSelectWishlist: false });
  };

  return (
    <View style={styles.container}>
      {rows.map((row) => (
        <View key={rowKey(row)}>
          <BagRow
            row={row}
            rows={rows}
            isFast={productsType === "express"}
            itemsDiscount={itemsDiscount}
            onPicture={() => setViewed(row)}
            onProduct={() => onProductClick(row)}
            onWish={() => askToWish(row)}
            onRemove={() => askToRemove(row)}
          />
          {productsType === "backInStock" && (
            <ButtonHighlight
              label={UIStrings.ADD_TO_BAG}
              onPress={() => addBack(row)}
              style={styles.bagTouch}
              textStyle={styles.bagText}
            />
          )}
          <View style={styles.line} />
        </View>
      ))}
      {viewed && (
        <QuickViewModal
          item={viewed}
          onClose={() => setViewed(null)}
          onProductClick={() => onProductClick(viewed)}
        />
      )}
      {question && (
        <DeleteCartItemModal
          {...question}
          onWish={() => onWishlistClick(question.row)}
          onRemove={() => deleteCartAPI(question.row)}
          onClose={() => setQuestion(undefined)}
        />
      )}
    </View>
  );
}
