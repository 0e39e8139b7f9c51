import { StyleSheet } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { text } from "../commonStyles";
import type { CartItem } from "../state/cartRecords";
import { deleteAllProducts, onBulkWishlistClick } from "../state/rowChanges";

type Props = { data: readonly CartItem[]; onClose: () => void };

/** The checkout takes no unavailable rows: they go to the wishlist, or away. */
export function MoveAllItems({ data, onClose }: Props) {
  const then = (action: (rows: readonly CartItem[]) => unknown) => () => {
    action(data);
    onClose();
  };
  return (
    <ModalView
      visibility
      isCommon
      title={UIStrings.BACK_IN_STOCK_UNAVAILABLE_ITEMS}
      titleStyle={styles.title}
      onChangeVisibility={onClose}
    >
      <ListButton
        buttonText={UIStrings.MOVE_ALL_TO_WISHLIST}
        mode="filled"
        onPress={then(onBulkWishlistClick)}
        containerStyle={styles.button}
      />
      <ListButton
        buttonText={UIStrings.REMOVE_ALL}
        mode="filled"
        onPress={then(deleteAllProducts)}
        containerStyle={styles.button}
      />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  title: { ...text(16, themeFonts.heebo_medium), lineHeight: 22 },
  button: { marginHorizontal: 20, marginVertical: 6 },
});
