/*
 * Shows a toast with a closing cross while store mode is on, the PDP state marks the product as
 * out of stock there, and the shopper hasn't closed it.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { Toast } from "../../../components/overlays/Toast";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { PDPHlOutOfStockToastStyles } from "./styles";

/** Tells, in store mode, that the chosen store has no size of the product. */
export function PDPHlOutOfStockToast({ isHyperlocalMode }: { isHyperlocalMode: boolean }) {
  const { isHyperlocalProductOutOfStock } = usePDPState();
  const { colors, fonts } = useAppTheme();
  const styles = PDPHlOutOfStockToastStyles(fonts, colors);
  // Nothing sets this back to false. Once closed, the toast stays away while the component is
  // mounted, even if another store is chosen that lacks the product too; a fresh mount starts open
  // again.
  const [isClosed, setClosed] = useState(false);
  return (
    <Toast
      show={isHyperlocalMode && isHyperlocalProductOutOfStock && !isClosed}
      containerStyle={styles.ToastContainer}
    >
      <View style={styles.container}>
        <Text style={styles.contentText}>{UIStrings.MSG_HL_OUT_OF_STOCK}</Text>
        <View style={styles.closeContainer}>
          <IconButton
            icon="IC_CROSS"
            label="Close"
            size={18}
            area={35}
            onPress={() => setClosed(true)}
          />
        </View>
      </View>
    </Toast>
  );
}
