import { ScrollView, StyleSheet, View } from "react-native";
import { IconButton } from "../../../components/IconButton";
import { BottomSheet } from "../../../components/Sheet";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { PDPSizeSelector } from "../sizes/PDPSizeSelector";
import { BuyButton } from "./BuyButton";

type Props = {
  isVisible: boolean;
  onClose: () => void;
  label: string;
  /** Only called with a size chosen. */
  onConfirm: () => void;
};

/** Asks for the size without which nothing can be bought. */
export function SizeSelectorModal({ isVisible, onClose, label, onConfirm }: Props) {
  const { selectedUserSize } = usePDPState();
  const isChosen = !!selectedUserSize.ID;
  const confirm = () => {
    if (!isChosen) return; // the prompt above the sizes says what is missing
    onClose();
    onConfirm();
  };
  const header = (
    <View aria-label={UIStrings.SIZE_SELECT} style={styles.header}>
      <IconButton icon="IC_CROSS" label="Close" onPress={onClose} />
    </View>
  );
  return (
    <BottomSheet visible={isVisible} onClose={onClose} header={header}>
      <ScrollView>
        <PDPSizeSelector isInSheet />
      </ScrollView>
      <BuyButton
        label={label}
        isFilled
        onPress={confirm}
        style={[styles.button, !isChosen && styles.waiting]}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "flex-end" },
  button: { marginHorizontal: 20, marginVertical: 14 },
  waiting: { opacity: 0.5 },
});
