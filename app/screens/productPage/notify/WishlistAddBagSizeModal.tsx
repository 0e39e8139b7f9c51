/*
 * Lists the sizes of a product in a modal and sends a press one of two ways: a size in stock goes
 * to the caller, a sold-out one opens the notify modal for that size. The list's visibility
 * belongs to the owner, while the missed size is kept here. The owner must therefore keep this
 * component mounted after the list closes, or the notify modal would vanish with it.
 */
import { useState } from "react";
import { ScrollView, Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import { isInStock, type ProductRecord, type ProductSize } from "../../../utils/catalogue/product";
import { NotifySizeModal } from "./NotifySizeModal";
import { addToBagSizeModalStyles } from "./styles";

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  productData: ProductRecord;
  onSizeSelected: (product: ProductRecord, size: ProductSize) => void;
};

/** Where a list puts a product into the bag: which size? For one that is sold out, whom to tell. */
export function WishlistAddBagSizeModal({
  visibility,
  onChangeVisibility,
  productData,
  onSizeSelected,
}: Props) {
  // Serves both as the chosen size and as the open state of the notify modal; clearing it closes
  // that modal.
  const [missed, setMissed] = useState<ProductSize>();
  const styles = addToBagSizeModalStyles();
  const { Sizes = [] } = productData;
  // Also true for a product without sizes. With S sold out and M in stock it is false: the title
  // offers the bag and S is greyed without a mail icon, yet pressing S still leads to the notify
  // modal.
  const isOut = !Sizes.some(isInStock);
  const press = (size: ProductSize) => {
    // The list closes on either path, so that it does not stay open together with the notify
    // modal.
    onChangeVisibility(false);
    if (isInStock(size)) onSizeSelected(productData, size);
    else setMissed(size);
  };
  return (
    <>
      <ModalView
        visibility={visibility}
        onChangeVisibility={onChangeVisibility}
        title={isOut ? UIStrings.NOTIFY_ME : UIStrings.ADD_TO_BAG}
        titleStyle={styles.titleStyle}
        removeCloseIcon
      >
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.sizeContainer}
        >
          {Sizes.map((size) => {
            // Colour alone would not tell a screen reader that a size is gone, so the label below
            // says it in words.
            const isThere = isInStock(size);
            const name = showSizeText(size.Name);
            return (
              <Touch
                key={size.ID ?? size.Name}
                label={isThere ? name : `${name}, sold out`}
                onPress={() => press(size)}
                style={[styles.itemView, !isThere && styles.itemViewInactive]}
              >
                <Text style={[styles.itemText, !isThere && styles.itemTextInactive]}>{name}</Text>
                {isOut && <Icon name="IC_MAIL" size={18} color={themeColors.white} />}
              </Touch>
            );
          })}
        </ScrollView>
      </ModalView>
      <NotifySizeModal
        visibility={!!missed}
        onChangeVisibility={() => setMissed(undefined)}
        productDetail={productData}
        outOfStockAttrId={missed?.ID}
      />
    </>
  );
}
