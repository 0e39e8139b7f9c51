/*
 * Shows the recommended size with a face, a text and a button that opens the size service. The
 * recommendation comes from the store and adviceLook turns it, together with the stock and the
 * current choice, into wording and a kind of button. Pressing the button reports the click and
 * opens the modal, whose visibility is held here.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { CTFindMySize, CTPrimeAiRecomSize } from "../../../analytics/crm/products";
import { Touch } from "../../../components/buttons/Touch";
import { Shimmer } from "../../../components/loading/Shimmer";
import { Picture } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import { usePDPState, usePrimeAiState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { usePage } from "../page";
import { pageClick, useCommonAnalytics } from "../reports";
import { adviceLook } from "./adviceLook";
import { FindMySizeModal } from "./FindMySizeModal";
import { pdpSizeSelectorStyles } from "./styles";

const { HAPPY_SMILEY, SAD_SMILEY, PRIME_AI_BLACK_TAPE } = AppConstants;
/**
 * The keys are the faces adviceLook can answer with, so a new face there needs its picture here.
 */
const FACES = { happy: HAPPY_SMILEY, sad: SAD_SMILEY, tape: PRIME_AI_BLACK_TAPE };

/** Which size would fit, and the way to find out. It stands above the sizes, so its place is held while it is on its way. */
export function SizeAdvice({ willBeAsked }: { willBeAsked: boolean }) {
  const commonAnalytics = useCommonAnalytics();
  const { positions } = usePage();
  const { pdpData, productSize, selectedUserSize, selectedPdpApp } = usePDPState();
  const { primeAiRecomSize, primeAiSizeOutOfStock, isLoading } = usePrimeAiState();
  const { colors, pdp_style } = usePdpTheme();
  const [isAsking, setAsking] = useState(false);
  const styles = pdpSizeSelectorStyles(colors);
  // The caller's flag covers the time before the request for advice has begun, when isLoading
  // isn't set yet. Once neither holds and there is still no recommendation, the place is given up.
  if (!primeAiRecomSize)
    return isLoading || willBeAsked ? <Shimmer style={styles.primeAiAwaited} /> : null;

  const { face, text, note, label, linkName, isValid } = adviceLook({
    advice: primeAiRecomSize,
    isOut: primeAiSizeOutOfStock,
    sizes: productSize,
    chosen: selectedUserSize.Name,
    hasSimilar: !!positions.viewSimilarPosition,
  });
  // This brand takes the text colour of its buy now button; the others use white.
  const isGravell = selectedPdpApp === BrandConstants.BRAND_KEY_GRAVELL;
  const color = isGravell ? colors.pdpBuyNowTextColor : themeColors.white;
  const ask = () => {
    commonAnalytics(pdpData, "find my size cta");
    // Whether the advice is valid decides which of the two events is sent, in step with the label
    // and link name from the same look.
    (isValid ? CTPrimeAiRecomSize : CTFindMySize)(pdpData);
    setAsking(true);
    pageClick(linkName);
  };
  return (
    <View>
      <View style={styles.primeAiMain}>
        <Picture source={FACES[face]} fit="contain" style={styles.imageStyle} />
        <Text style={styles.primeAiView}>{text}</Text>
        <View style={styles.btnViewStyle}>
          <Touch onPress={ask} hitSlop={6} style={styles.buttonStyle}>
            <Text style={[pdp_style.stickyFooter.btnBuyNowText, { color }]}>{label}</Text>
          </Touch>
        </View>
      </View>
      {!!note && (
        <View style={styles.primeCheckView}>
          <Text style={styles.primeCheckText}>{note}</Text>
        </View>
      )}
      <FindMySizeModal visibility={isAsking} onChangeVisibility={setAsking} />
    </View>
  );
}
