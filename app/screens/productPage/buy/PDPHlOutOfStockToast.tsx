import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../components/IconButton";
import { Toast } from "../../../components/Toast";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";

/** Tells, in store mode, that the chosen store has no size of the product. */
export function PDPHlOutOfStockToast({ isHyperlocalMode }: { isHyperlocalMode: boolean }) {
  const { isHyperlocalProductOutOfStock } = usePDPState();
  const { colors, fonts } = useAppTheme();
  const [isClosed, setClosed] = useState(false);
  return (
    <Toast
      show={isHyperlocalMode && isHyperlocalProductOutOfStock && !isClosed}
      containerStyle={[styles.box, { borderColor: colors.mainText }]}
    >
      <View style={styles.row}>
        <Text style={[styles.text, { fontFamily: fonts.pdpFreeDeliveryL2 }]}>
          {UIStrings.MSG_HL_OUT_OF_STOCK}
        </Text>
        <IconButton icon="IC_CROSS" label="Close" size={18} onPress={() => setClosed(true)} />
      </View>
    </Toast>
  );
}

const styles = StyleSheet.create({
  box: {
    position: "absolute",
    bottom: "10%",
    alignSelf: "center",
    width: "97%",
    paddingStart: 10,
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: themeColors.white,
  },
  row: { flexDirection: "row", alignItems: "center" },
  text: { flex: 1, fontSize: 12 },
});
