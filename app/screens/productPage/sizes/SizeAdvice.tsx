import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { CTFindMySize, CTPrimeAiRecomSize } from "../../../analytics/crm/products";
import { Picture } from "../../../components/Picture";
import { Touch } from "../../../components/Touch";
import { AppConstants } from "../../../config/appConstants";
import { usePDPState, usePrimeAiState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { commonAnalytics, pageClick } from "../reports";
import { adviceLook } from "./adviceLook";
import { FindMySizeModal } from "./FindMySizeModal";

const { HAPPY_SMILEY, SAD_SMILEY, PRIME_AI_BLACK_TAPE } = AppConstants;
const FACES = { happy: HAPPY_SMILEY, sad: SAD_SMILEY, tape: PRIME_AI_BLACK_TAPE };

/** Which size would fit, and the way to find out. */
export function SizeAdvice() {
  const { pdpData: product, productSize, selectedUserSize } = usePDPState();
  const { primeAiRecomSize: advice, primeAiSizeOutOfStock: isOut } = usePrimeAiState();
  const { colors } = usePdpTheme();
  const [isAsking, setAsking] = useState(false);
  if (!advice) return null;

  const { face, text, note, label, isValid } = adviceLook(
    advice,
    isOut,
    productSize,
    selectedUserSize.Name,
  );
  const ask = () => {
    commonAnalytics(product, "find my size cta");
    (isValid ? CTPrimeAiRecomSize : CTFindMySize)(product);
    setAsking(true);
    pageClick(label);
  };
  return (
    <View>
      <View style={[styles.card, { backgroundColor: colors.primeAiWidgetColor }]}>
        <Picture source={FACES[face]} fit="contain" style={styles.face} />
        <Text style={styles.text}>{text}</Text>
        <Touch
          onPress={ask}
          style={[styles.button, { backgroundColor: colors.primeAiButtonColor }]}
        >
          <Text style={styles.label}>{label}</Text>
        </Touch>
      </View>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <FindMySizeModal visibility={isAsking} onChangeVisibility={setAsking} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 10, padding: 10, borderRadius: 8 },
  face: { width: 35, height: 35 },
  text: {
    flex: 1,
    fontFamily: themeFonts.opensans_bold,
    fontSize: 12,
    lineHeight: 17,
    color: themeColors.black,
  },
  button: { minHeight: 36, justifyContent: "center", paddingHorizontal: 12, borderRadius: 3 },
  label: { fontFamily: themeFonts.opensans_bold, fontSize: 12, color: themeColors.white },
  note: {
    marginTop: 6,
    fontFamily: themeFonts.openSansRegular,
    fontSize: 11,
    lineHeight: 16,
    color: themeColors.blue1,
  },
});
