import { useState } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { Icon } from "../../../components/Icon";
import { ModalView } from "../../../components/ModalView";
import { Touch } from "../../../components/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { isInStock, type ProductRecord, type ProductSize, shopOf } from "../../../utils/product";
import { sizeText } from "../sizes/sizeRules";
import { NotifySizeModal } from "./NotifySizeModal";

/** The picker is gone by then. */
const CLOSED = 500;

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
  productData: product,
  onSizeSelected,
}: Props) {
  const [missed, setMissed] = useState<ProductSize>();
  const { Sizes = [] } = product;
  const isOut = !Sizes.some(isInStock);
  const press = (size: ProductSize) => {
    onChangeVisibility(false);
    if (isInStock(size)) onSizeSelected(product, size);
    else setTimeout(() => setMissed(size), CLOSED);
  };
  return (
    <>
      <ModalView
        visibility={visibility}
        onChangeVisibility={onChangeVisibility}
        title={isOut ? UIStrings.NOTIFY_ME : UIStrings.ADD_TO_BAG}
        removeCloseIcon
      >
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {Sizes.map((size) => {
            const isThere = isInStock(size);
            const name = sizeText(size.Name);
            return (
              <Touch
                key={size.ID ?? size.Name}
                label={isThere ? name : `${name}, sold out`}
                onPress={() => press(size)}
                style={[styles.size, !isThere && styles.soldOut]}
              >
                <Text style={[styles.name, !isThere && styles.nameSoldOut]}>{name}</Text>
                {isOut && <Icon name="IC_MAIL" size={18} color={themeColors.white} />}
              </Touch>
            );
          })}
        </ScrollView>
      </ModalView>
      <NotifySizeModal
        visibility={!!missed}
        onChangeVisibility={() => setMissed(undefined)}
        productId={product.ProductID}
        attributeId={missed?.ID}
        shopId={shopOf(product)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingBottom: 10, gap: 10 },
  size: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minWidth: 60,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: themeColors.black,
    backgroundColor: themeColors.white,
  },
  soldOut: { borderWidth: 0, backgroundColor: themeColors.textGray1 },
  name: { fontFamily: themeFonts.heebo_medium, fontSize: 14, color: themeColors.textBlack2 },
  nameSoldOut: { color: themeColors.white },
});
