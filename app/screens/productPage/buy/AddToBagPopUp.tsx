import { StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../../components/ButtonHighlight";
import { Icon } from "../../../components/Icon";
import { IconButton } from "../../../components/IconButton";
import { Overlay } from "../../../components/Overlay";
import { Picture } from "../../../components/Picture";
import { Touch } from "../../../components/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";

/** The pop-up is gone by then. */
const CLOSED = 150;

type Props = {
  isvisible: boolean;
  productImage?: { imageUri?: string; Name?: string };
  onClose: () => void;
};

/** Says that the product is in the bag, and leads there. */
export function AddToBagPopUp({ isvisible, productImage = {}, onClose }: Props) {
  const { selectedPdpApp } = usePDPState();
  const { colors } = usePdpTheme();
  const [background, color] =
    selectedPdpApp === "bn"
      ? [themeColors.bnbag, themeColors.white]
      : selectedPdpApp === "znr"
        ? [themeColors.primary, themeColors.white]
        : [colors.selected, colors.primary];
  const openBag = () => {
    onClose();
    setTimeout(() => openCartScreen(navigationRef), CLOSED);
  };
  return (
    <Overlay visible={isvisible} onClose={onClose}>
      <View role="dialog" aria-modal aria-label={UIStrings.ADDED_TO_CART} style={styles.card}>
        <View style={styles.picture}>
          {productImage.imageUri ? (
            <Picture source={productImage.imageUri} style={styles.fill} />
          ) : (
            <Icon name="IC_BAG" size={40} color={themeColors.textGray2} />
          )}
        </View>
        <View style={styles.texts}>
          <Text style={styles.name}>{productImage.Name}</Text>
          <View style={styles.added}>
            <Icon name="IC_TICK" size={14} color={themeColors.greenshade} />
            <Text style={styles.addedText}>{UIStrings.ADDED_TO_CART}</Text>
          </View>
          <ButtonHighlight
            label={UIStrings.VIEW_CART}
            onPress={openBag}
            style={[styles.button, { backgroundColor: background }]}
            textStyle={[styles.buttonText, { color }]}
          />
          <Touch onPress={onClose} style={styles.goOn}>
            <Text style={styles.goOnText}>{`${UIStrings.CONTINUE_SHOPPING_POPUP} >`}</Text>
          </Touch>
        </View>
        <IconButton
          icon="IC_CROSS"
          label="Close"
          size={16}
          onPress={onClose}
          style={styles.close}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: 14,
    width: "90%",
    padding: 14,
    borderRadius: 7,
    backgroundColor: themeColors.white,
    boxShadow: "0px 2px 8px rgba(0, 0, 0, 0.2)",
  },
  picture: {
    width: W * 0.3,
    aspectRatio: 0.75,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: themeColors.faintGray,
  },
  fill: { width: "100%", height: "100%" },
  texts: { flex: 1, gap: 8 },
  name: {
    width: "85%",
    fontFamily: themeFonts.interBold,
    fontSize: 16,
    lineHeight: 21,
    color: themeColors.black,
  },
  added: { flexDirection: "row", alignItems: "center", gap: 4 },
  addedText: { fontFamily: themeFonts.interBold, fontSize: 10, color: themeColors.greenshade },
  button: { marginTop: "auto", minHeight: 38, justifyContent: "center", borderRadius: 10 },
  buttonText: { fontFamily: themeFonts.interBold, fontSize: 12 },
  goOn: { alignItems: "center", paddingVertical: 6 },
  goOnText: {
    fontFamily: themeFonts.interBold,
    fontSize: 11,
    color: themeColors.black,
    textDecorationLine: "underline",
  },
  close: { position: "absolute", top: 0, end: 0 },
});
