/*
 * Sells the previewed product with its design, and decides what the bag button says and does. It
 * compares the bag's rows with the design and the chosen size, and offers to add, to update or to
 * open the bag. Adding and buying both need a size; without one the size dialog opens instead.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useSelector } from "react-redux";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import type { RootState } from "../../../store/store";
import { themeColors } from "../../../theme/palette";
import { isSoldOut, type ProductSize } from "../../../utils/catalogue/product";
import { AddToBagButton, BuyNowButton } from "../../productPage/buy/AddToBagButton";
import { SizePicker } from "../../productPage/buy/SizePicker";
import { SizeSelectorModal } from "../../productPage/buy/SizeSelectorModal";
import type { FooterProps } from "../../productPage/buy/StickyFooter";
import { stickyFooterStyles as styles } from "../../productPage/buy/styles";
import { usePage } from "../../productPage/page";
import { setSelectedUserSize } from "../../productPage/state/pdpSlice";
import { useDesign } from "./design";
import { rowFor } from "./fields";

/** The bar from which the product is bought with its monogram. */
export function PreviewImageStickyFooter({ isBusy, onBuyNow }: FooterProps) {
  const dispatch = useAppDispatch();
  const { _onAddtoBag } = usePage();
  const { productSize, selectedUserSize: size } = usePDPState();
  // An empty bag has no first entry, so this may be undefined, which `rowFor` treats as no rows.
  const rows = useSelector(({ CartReducers }: RootState) => CartReducers.cartData[0]?.products);
  // Without a chosen size no row can match, so the button offers to add. With RK in navy in the
  // bag and gold in the preview, the same size finds a row without this design: "UPDATE CART".
  // Another size finds none and offers to add again.
  const { row, hasDesign } = rowFor(rows, useDesign().params, size.Name);
  const [isAsking, setAsking] = useState(false);

  // The size that came along may have sold out.
  const isGone = !!size.ID && isSoldOut(size);
  // Clearing the choice leaves no ID, so `isGone` turns false and the effect comes to rest.
  useEffect(() => {
    if (isGone) dispatch(setSelectedUserSize({}));
  }, [dispatch, isGone]);

  // Wraps an action into a press handler. When the size is missing, only the wish to ask is
  // recorded, not the action that was pressed.
  const withSize = (action: (size: ProductSize) => void) => () =>
    size.ID ? action(size as ProductSize) : setAsking(true);
  const disabled = isBusy || productSize.length === 0;
  // Opening the bag skips `withSize`, because `hasDesign` already implies a size that matched a
  // row. Buy now ignores the bag's rows and needs just the size.
  return (
    <View style={styles.footerContainer}>
      <SizePicker />
      <View style={styles.buttonContainer1}>
        <AddToBagButton
          label={hasDesign ? UIStrings.GO_TO_BAG : row ? "UPDATE CART" : UIStrings.ADD_TO_BAG}
          isCartAddded={hasDesign}
          isBusy={isBusy}
          disabled={disabled}
          onPress={hasDesign ? () => openCartScreen(navigationRef) : withSize(_onAddtoBag)}
        />
        {isBusy && <ActivityIndicator style={StyleSheet.absoluteFill} color={themeColors.black} />}
      </View>
      <View style={[styles.buttonContainer1, styles.buyNowContainer]}>
        <BuyNowButton disabled={disabled} onPress={withSize(onBuyNow)} />
      </View>
      <SizeSelectorModal purpose="choose" isVisible={isAsking} onClose={() => setAsking(false)} />
    </View>
  );
}
