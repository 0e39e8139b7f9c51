/*
 * Lists the rows of one delivery group and handles what is pressed in them. Opening a product goes
 * straight to navigation, while wishing and removing only set a question; the row is changed once
 * the shopper answers it in the modal. The quick view and the question are single states of the
 * list, so no more than one of each is open at a time.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { CTPriceDrop } from "../../analytics/crm/products";
import { adobeClickProduct } from "../../analytics/pages/clicks";
import { ADOBE_STRING_CONSTANTS } from "../../analytics/pages/vocabulary";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import type { ShopId } from "../../config/brandKeys";
import { UIStrings } from "../../config/uiStrings";
import { openMonogramPDPScreen, openPDPScreen } from "../../navigation/openers";
import { ROUTE_NAMES } from "../../navigation/routes";
import { navigationRef } from "../../navigation/service";
import { useAppDispatch } from "../../store/accessors";
import { setTemporaryStoreId } from "../../store/brandSlice";
import { checkPriceDropLabel } from "../../utils/prices";
import { shopOf } from "../../utils/product";
import { BagRow } from "./BagRow";
import { clickInBag, reportPress } from "./bagReports";
import type { CartItem, ItemizedDiscount } from "./cartRecords";
import { DeleteCartItemModal } from "./DeleteCartItemModal";
import { isMonogram } from "./MadeForYou";
import { QuickViewModal } from "./QuickViewModal";
import { putBack, removeRow, rowKey, wishRow } from "./rowChanges";
import { bagStyles } from "./styles";

/**
 * kind decides two things: express rows name their store in changes, and backInStock rows get a
 * button that puts them back.
 */
type Props = {
  rows: readonly CartItem[];
  kind: "standard" | "express" | "backInStock";
  discounts: readonly ItemizedDiscount[];
};

/** Reports the price drops with which the list opens. */
function useDropReports(rows: readonly CartItem[]) {
  // A ref and not state, since setting it needs no redraw.
  const isDone = useRef(false);
  useEffect(() => {
    // The effect runs again whenever rows is another array. Without this check the same drops
    // would be reported again.
    if (isDone.current) return;
    // Set even for an empty list, so rows that arrive later aren't reported.
    isDone.current = true;
    for (const row of rows) if (checkPriceDropLabel(row.priceDrop)) CTPriceDrop(row);
  }, [rows]);
}

/** The rows of one way of delivery. */
export function BagRows({ rows, kind, discounts }: Props) {
  const dispatch = useAppDispatch();
  const [viewed, setViewed] = useState<CartItem | null>(null);
  // Holds the row together with the button that was pressed; null means that no modal is open.
  const [question, setQuestion] = useState<{ row: CartItem; isWish: boolean } | null>(null);
  useDropReports(rows);

  const openProduct = (row: CartItem) => {
    const shop = shopOf(row);
    // Goes first, so the shop is already in the store when the product page is opened.
    dispatch(setTemporaryStoreId(shop as ShopId));
    const open = isMonogram(row) ? openMonogramPDPScreen : openPDPScreen;
    open(navigationRef, row.id_product, shop);
    const { CART_SCREEN } = ROUTE_NAMES;
    // The position counts from 0, so the first row of this list is reported as 0.
    adobeClickProduct(row, CART_SCREEN, ADOBE_STRING_CONSTANTS.CART, rows.indexOf(row));
  };
  // Reported when the question is asked, not when it is answered: a shopper who closes the modal
  // has been counted all the same.
  const askToWish = (row: CartItem) => {
    reportPress("wishlist cta", [row], "wishlist");
    clickInBag("wishlist");
    setQuestion({ row, isWish: true });
  };
  const askToRemove = (row: CartItem) => {
    reportPress("remove cta", [row], "removeCart");
    setQuestion({ row, isWish: false });
  };

  return (
    <View style={bagStyles.white}>
      {rows.map((row) => (
        <View key={rowKey(row)}>
          <BagRow
            row={row}
            rows={rows}
            isFromStore={kind === "express"}
            discounts={discounts}
            onPicture={() => setViewed(row)}
            onProduct={() => openProduct(row)}
            onWish={() => askToWish(row)}
            onRemove={() => askToRemove(row)}
          />
          {kind === "backInStock" && (
            <ButtonHighlight
              label={UIStrings.ADD_TO_BAG}
              onPress={() => putBack(row)}
              style={bagStyles.wideButton}
              textStyle={bagStyles.wideButtonText}
            />
          )}
          <View style={[bagStyles.line, { marginTop: 11, marginHorizontal: 13 }]} />
        </View>
      ))}
      {viewed && (
        <QuickViewModal
          row={viewed}
          onClose={() => setViewed(null)}
          onProduct={() => openProduct(viewed)}
        />
      )}
      {question && (
        <DeleteCartItemModal
          {...question}
          onWish={() => wishRow(question.row)}
          onRemove={() => removeRow(question.row)}
          onClose={() => setQuestion(null)}
        />
      )}
    </View>
  );
}
