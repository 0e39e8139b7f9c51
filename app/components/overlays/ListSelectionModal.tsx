/*
 * Shows the entries as radio rows in the common sheet and marks the chosen one. A press hands the
 * entry to the owner and then asks for the sheet to be closed. The mark moves only when the owner
 * passes a new `selectedItem`.
 */
import { ScrollView, StyleSheet, Text } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Icon } from "../media/Icon";
import { ModalView } from "./ModalView";

/**
 * The `id` is both the React key and what the choice is known by, so it has to be unique within a
 * list.
 */
export type SelectionItem = { id: string | number; name: string };

type Props<Item> = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  title: string;
  dataArray?: readonly Item[];
  selectedItem?: SelectionItem | null;
  /**
   * Receives the entry in its full type, with whatever fields the owner's items have beyond `id`
   * and `name`.
   */
  onItemChange: (item: Item) => void;
};

/** A sheet from which one entry is chosen. Its owner keeps the choice. */
export function ListSelectionModal<Item extends SelectionItem>({
  dataArray = [],
  selectedItem,
  onItemChange,
  ...modal
}: Props<Item>) {
  const styles = listModalStyles;
  return (
    <ModalView {...modal} isCommon>
      <ScrollView role="radiogroup" bounces={false}>
        {dataArray.map((item) => {
          // A copy of an entry is marked as well, since only ids are compared. The comparison is
          // strict: 7 doesn't match "7". Without a `selectedItem` no row is marked.
          const isChosen = item.id === selectedItem?.id;
          return (
            <Touch
              key={item.id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => {
                // Runs for the row that is already chosen too, so the owner may get the same entry
                // again.
                onItemChange(item);
                modal.onChangeVisibility(false);
              }}
              style={[styles.listItemTouch, isChosen && styles.listItemTouchActive]}
            >
              <Text style={[styles.listItemText, isChosen && styles.listItemTextActive]}>
                {item.name}
              </Text>
              {isChosen && (
                <Icon name="IC_TICK" size={15} color={themeColors.white} style={styles.mark} />
              )}
            </Touch>
          );
        })}
      </ScrollView>
    </ModalView>
  );
}

const listModalStyles = StyleSheet.create({
  listItemTouch: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    paddingHorizontal: 20,
  },
  listItemTouchActive: { backgroundColor: themeColors.black3 },
  listItemText: { flex: 1, fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.black },
  listItemTextActive: { fontFamily: themeFonts.heebo_bold },
  mark: { borderRadius: 8, backgroundColor: themeColors.black },
});
