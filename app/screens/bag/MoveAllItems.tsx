/*
 * Asks in a sheet what to do with all unavailable rows at once. Either button applies its action
 * to the full list and closes the sheet; dismissing it changes no rows.
 */
import { StyleSheet } from "react-native";
import { ListButton } from "../../components/ListButton";
import { ModalView } from "../../components/ModalView";
import { UIStrings } from "../../config/uiStrings";
import type { CartItem } from "./cartRecords";
import { removeRows, wishRows } from "./rowChanges";

type Props = { rows: readonly CartItem[]; onClose: () => void };

/** The checkout takes no unavailable rows: they go to the wishlist, or away. */
export function MoveAllItems({ rows, onClose }: Props) {
  // Builds a press handler, so then(wishRows) runs nothing while rendering. On a press the action
  // gets the rows first and the sheet closes right after, without waiting for a promise the action
  // may return.
  const then = (action: (rows: readonly CartItem[]) => unknown) => () => {
    action(rows);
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
        onPress={then(wishRows)}
        containerStyle={styles.button}
      />
      <ListButton
        buttonText={UIStrings.REMOVE_ALL}
        mode="filled"
        onPress={then(removeRows)}
        containerStyle={styles.button}
      />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, lineHeight: 22, textTransform: "none" },
  button: { marginHorizontal: 20, marginVertical: 6 },
});
