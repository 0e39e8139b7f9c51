/*
 * Offers two ways to clear a whole group of rows at once, in a dialog that is visible for as long
 * as it is mounted. A press hands the rows to the chosen change and then calls `onClose`. The
 * component keeps no state of its own, so it goes away once the parent stops rendering it.
 */
import { StyleSheet, View } from "react-native";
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
  // Builds a press handler around one of the two changes. What the action returns isn't awaited,
  // so the dialog closes at once, before the outcome of a change that takes time is known.
  const then = (action: (rows: readonly CartItem[]) => unknown) => () => {
    action(data);
    onClose();
  };
  return (
    <ModalView
      visibility
      isCommon
      dim={0.7}
      title={UIStrings.BACK_IN_STOCK_UNAVAILABLE_ITEMS}
      titleStyle={styles.title}
      onChangeVisibility={onClose}
    >
      <View style={styles.optionContainer}>
        <ListButton
          buttonText={UIStrings.MOVE_ALL_TO_WISHLIST}
          mode="filled"
          onPress={then(onBulkWishlistClick)}
          containerStyle={styles.option}
          buttonStyle={styles.optionText}
        />
        <ListButton
          buttonText={UIStrings.REMOVE_ALL}
          mode="filled"
          onPress={then(deleteAllProducts)}
          containerStyle={styles.option}
          buttonStyle={styles.optionText}
        />
      </View>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  title: { ...text(16, themeFonts.oswaldRegular), lineHeight: 24, textTransform: "uppercase" },
  optionContainer: { flexDirection: "row", justifyContent: "center", gap: 10, padding: 10 },
  option: { height: 32, justifyContent: "center", paddingVertical: 0, paddingHorizontal: 12 },
  optionText: { fontSize: 12 },
});
