/*
 * Shows the picture and name of one row with a question and two buttons. The dialog has no state
 * and is open for as long as it is mounted, so the caller has to unmount it in `onClose`.
 * `onSelectWishlist` changes the first button alone: after the heart it keeps the row in the bag
 * and merely closes, after the bin it removes the row. The second button moves the row to the
 * wishlist in both cases.
 */
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { ListButton } from "../../../components/buttons/ListButton";
import { Picture } from "../../../components/media/Picture";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { htmlDecode } from "../../../utils/text/texts";
import { LINE } from "../commonStyles";
import type { CartItem } from "../state/cartRecords";
import { bagProductStyles } from "./styles";

type Props = {
  row: CartItem;
  /** The heart was pressed, not the bin. */
  onSelectWishlist: boolean;
  onWish: () => void;
  onRemove: () => void;
  /**
   * Called by the cross, by the modal itself and after either action, so it must not undo or
   * repeat what `onWish` and `onRemove` did.
   */
  onClose: () => void;
};

/** Asks whether a row shall leave the bag, and offers to keep it in the wishlist. */
export function DeleteCartItemModal({ row, onSelectWishlist, onWish, onRemove, onClose }: Props) {
  // Builds a press handler; nothing runs until the press. The action goes first, so a caller that
  // forgets its row in `onClose` still has it when the action starts. The action isn't awaited, so
  // the dialog closes while a request may still be running.
  const then = (action: () => void) => () => {
    action();
    onClose();
  };
  return (
    <ModalView visibility title="" isCommon removeCloseIcon onChangeVisibility={onClose}>
      <IconButton
        icon="IC_CROSS"
        label="Close"
        size={18}
        color={themeColors.darkGrey}
        onPress={onClose}
        style={styles.close}
      />
      <View style={styles.question}>
        <Picture
          source={getProductImagePath(row.id_product, row.id_image, row.image_extension)}
          fit="stretch"
          style={bagProductStyles().productImageCartDelete}
        />
        <View style={styles.texts}>
          <Text style={styles.text}>{UIStrings.ARE_YOU_SURE}</Text>
          <Text style={styles.text}>
            <Text style={styles.name}>{htmlDecode(row.name)}</Text>
            {UIStrings.FROM_BAG}
          </Text>
        </View>
      </View>
      <View style={LINE} />
      <View style={styles.buttons}>
        <ListButton
          buttonText={onSelectWishlist ? UIStrings.KEEP_IN_BAG : UIStrings.REMOVE}
          onPress={onSelectWishlist ? onClose : then(onRemove)}
          containerStyle={styles.button}
        />
        <ListButton
          buttonText={UIStrings.WISHLIST_REMOVE}
          mode="filled"
          onPress={then(onWish)}
          containerStyle={styles.button}
        />
      </View>
    </ModalView>
  );
}

/**
 * `name` sets no more than the font, as a nested `Text` inherits size and color from the one
 * around it. The buttons share the width equally, and `minHeight` lets a label of two lines grow.
 */
const styles = StyleSheet.create({
  close: { alignSelf: "flex-end", marginTop: -15 },
  question: { flexDirection: "row", gap: 16, marginHorizontal: 15, marginBottom: 20 },
  texts: { flex: 1, gap: 8 },
  text: {
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.textBlack,
  },
  name: { fontFamily: themeFonts.heebo_bold },
  buttons: { flexDirection: "row", gap: 12, margin: 15, marginTop: 20 },
  button: { flex: 1, minHeight: 44, justifyContent: "center" },
});
