/*
 * Shows the name of the chosen brand as a button that opens a list of brands, and hands the ID of
 * the one picked to the owner. The choice itself lives with the owner, who must pass the new
 * `value` back for the name to change. Only whether the list is open is kept here.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { StoreList } from "../../screens/account/state/brandLists";
import { Touch } from "../buttons/Touch";
import { Icon } from "../media/Icon";
import { ListSelectionModal } from "../overlays/ListSelectionModal";
import { pageStyles } from "./styles";

type Props = {
  /** A shop's id; 0 for all brands. */
  value: number;
  onChange: (shopId: number) => void;
  options?: typeof StoreList;
  onOpen?: () => void;
};

/** Names the brand to which a list is narrowed, and lets the shopper choose another. */
export function BrandFilter({ value, onChange, options = StoreList, onOpen }: Props) {
  const [isOpen, setOpen] = useState(false);
  // `value` has to be the ID of one of the `options`, as the name and the marked item come from
  // the match.
  const chosen = options.find(({ id }) => id === value);
  const open = () => {
    // Runs on each press, before the list is asked to open; closing the list doesn't call it.
    onOpen?.();
    setOpen(true);
  };
  return (
    <View style={pageStyles.row}>
      <Text style={pageStyles.label}>{`${UIStrings.BRAND}:`}</Text>
      <Touch label={`${UIStrings.BRAND}: ${chosen?.name}`} onPress={open} style={styles.choice}>
        <Text style={[pageStyles.heading, styles.name]}>{chosen?.name}</Text>
        <Icon name="IC_DOWN" size={18} />
      </Touch>
      <ListSelectionModal
        title={UIStrings.BRAND}
        visibility={isOpen}
        onChangeVisibility={setOpen}
        dataArray={options}
        selectedItem={chosen}
        onItemChange={({ id }) => onChange(id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 4 },
  name: { fontSize: 13 },
});
