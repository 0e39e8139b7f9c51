/*
 * Shows the size picker and the two buying buttons, and routes a press to adding, buying, the bag
 * or one of two modals. A press first asks whether a size is chosen and, for the add button, then
 * whether that size is sold out. `open` holds the name of the modal on view, so the two can't show
 * together. `buyNowClicked` remembers which button led to the size modal, so that confirming there
 * carries on with the same purpose.
 */
import { useEffect, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { isSoldOut, type ProductSize } from "../../../utils/catalogue/product";
import { NotifySizeModal } from "../notify/NotifySizeModal";
import { usePage } from "../page";
import { addToCartAnalytic } from "../reports";
import { AddToBagButton, BuyNowButton } from "./AddToBagButton";
import { SizePicker } from "./SizePicker";
import { SizeSelectorModal } from "./SizeSelectorModal";
import { stickyFooterStyles as styles } from "./styles";
import { useIsInBag } from "./useIsInBag";

/** How long further presses are ignored. */
const BURST = 3000;
/** How long after opening the bag the button offers to add another piece. */
const SEEN = 2000;

export type FooterProps = { isBusy: boolean; onBuyNow: (size: ProductSize) => void };

/** The bar from which the product is bought. */
export function StickyFooter({ isBusy, onBuyNow }: FooterProps) {
  const { pdpData, _onAddtoBag, setplayBackgroundAudio } = usePage();
  const { productSize, selectedUserSize } = usePDPState();
  const [open, setOpen] = useState<"sizes" | "notify">();
  const [buyNowClicked, setBuyNowClicked] = useState(false);
  // The size with which the shopper went to the bag. The button then adds it again, though it is there.
  const [seen, setSeen] = useState<string>();
  // `seen` holds a single size name. If M was seen, M can be added again, while L in the bag still
  // shows the way to the bag.
  const isCartAddded =
    useIsInBag(pdpData.ProductID, selectedUserSize.Name) && seen !== selectedUserSize.Name;
  // Time of the last add or move to the bag. It starts at 0, so the first press is far outside the
  // burst.
  const last = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this the timer could still set state after the footer is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const handleAddClick = () => {
    last.current = Date.now();
    if (isCartAddded) {
      openCartScreen(navigationRef);
      // SEEN is shorter than BURST: the timer fires at 2000 ms and the button takes presses again
      // from 3000 ms, so the next one adds.
      timer.current = setTimeout(() => setSeen(selectedUserSize.Name), SEEN);
    } else {
      _onAddtoBag(selectedUserSize as ProductSize);
    }
  };
  const isChosen = !!selectedUserSize.ID;
  // With a size chosen, that one counts; without, the whole list must be sold out. `every` is true
  // for an empty list, hence the length check: a product without sizes isn't called sold out, its
  // buttons are just disabled.
  const isOut =
    productSize.length > 0 && (isChosen ? [selectedUserSize] : productSize).every(isSoldOut);
  const handleAddToBagClick = () => {
    // Opening a modal doesn't start the burst, since `last` is set in `handleAddClick`.
    if (Date.now() - last.current < BURST) return;
    addToCartAnalytic(pdpData);
    setBuyNowClicked(false);
    if (!isChosen) setOpen("sizes");
    else if (isOut) setOpen("notify");
    else handleAddClick();
  };
  // The size modal may hand over the size it confirmed; a direct press passes nothing and takes
  // the selected one.
  const buy = (size = selectedUserSize as ProductSize) => {
    setplayBackgroundAudio();
    onBuyNow(size);
  };
  // Needs no stock check, because the button isn't rendered while `isOut` holds.
  const handleBuyNowClick = () => {
    addToCartAnalytic(pdpData);
    setBuyNowClicked(true);
    if (isChosen) buy();
    else setOpen("sizes");
  };
  const offer = isOut ? UIStrings.NOTIFY_ME : UIStrings.ADD_TO_BAG;
  // Takes no argument, so whatever the modals pass to their callbacks has no effect.
  const close = () => setOpen(undefined);
  return (
    <View style={styles.footerContainer}>
      <SizePicker />
      <View style={styles.buttonContainer1}>
        <AddToBagButton
          label={isCartAddded ? UIStrings.GO_TO_BAG : offer}
          isCartAddded={isCartAddded}
          isBusy={isBusy}
          disabled={isBusy || productSize.length === 0}
          onPress={handleAddToBagClick}
        />
        {isBusy && <ActivityIndicator style={StyleSheet.absoluteFill} color={themeColors.black} />}
      </View>
      {!isOut && (
        <View style={[styles.buttonContainer1, styles.buyNowContainer]}>
          <BuyNowButton disabled={isBusy || productSize.length === 0} onPress={handleBuyNowClick} />
        </View>
      )}
      <SizeSelectorModal
        isVisible={open === "sizes"}
        onClose={close}
        purpose={buyNowClicked ? "buyNow" : "add"}
        isCartAddded={isCartAddded}
        onConfirm={buyNowClicked ? buy : handleAddClick}
      />
      <NotifySizeModal
        visibility={open === "notify"}
        onChangeVisibility={close}
        productDetail={pdpData}
        outOfStockAttrId={selectedUserSize.ID}
        size={selectedUserSize.Name}
      />
    </View>
  );
}
