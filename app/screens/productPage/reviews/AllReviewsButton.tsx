import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ViewMoreButtonView } from "../../../cms/widgets/ViewMoreButtonView";
import { ButtonHighlight } from "../../../components/ButtonHighlight";
import { ButtonKLV } from "../../../components/ButtonKLV";
import type { AnyBrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

const { ALL_REVIEW } = UIStrings;

type Look = {
  color: string;
  pressed: string;
  text: TextStyle;
  box: ViewStyle;
};
/** Outlined buttons; their text turns white while pressed. */
const OUTLINED: { [K in AnyBrandKey]?: Look } = {
  tlm: {
    color: themeColors.tlm_navy_blue,
    pressed: themeColors.tlm_navy_blue,
    text: { fontFamily: themeFonts.avenir_next_lt_pro_semibold, fontSize: 12 },
    box: { borderRadius: 5 },
  },
  znr: {
    color: themeColors.ql_black,
    pressed: themeColors.ql_black,
    text: { fontFamily: themeFonts.din_nextlt_pro_medium, fontSize: 14, lineHeight: 16 },
    box: { borderRadius: 30 },
  },
  ql: {
    color: themeColors.ql_orange_2,
    pressed: themeColors.ql_orange_dark,
    text: { fontFamily: themeFonts.roboto_condensed_regular, fontSize: 16, lineHeight: 24 },
    box: { borderRadius: 3 },
  },
};

/** Leads to all reviews, in the look of the product's brand. */
export function AllReviewsButton({ onPress }: { onPress: () => void }) {
  const { selectedPdpApp } = usePDPState();
  const look = selectedPdpApp && OUTLINED[selectedPdpApp];
  if (look) {
    return (
      <ButtonHighlight
        label={ALL_REVIEW}
        onPress={onPress}
        style={[styles.outlined, { borderColor: look.color }, look.box]}
        textStyle={[styles.text, { color: look.color }, look.text]}
        underlayColor={look.pressed}
        underlayTextColor={themeColors.white}
      />
    );
  }
  if (selectedPdpApp === "klv") {
    return (
      <ButtonKLV
        label={ALL_REVIEW}
        onPress={onPress}
        mode="outlined"
        buttonColor={themeColors.klv_navy_blue}
        buttonTextColor={themeColors.klv_navy_blue}
        containerStyle={styles.layered}
        buttonStyle={styles.layer}
        textStyle={[styles.text, { fontFamily: themeFonts.neue_plak_extended_black, fontSize: 12 }]}
      />
    );
  }
  return <ViewMoreButtonView text={ALL_REVIEW} onPress={onPress} style={styles.plain} />;
}

const styles = StyleSheet.create({
  outlined: {
    alignSelf: "center",
    marginVertical: 14,
    paddingHorizontal: 24,
    paddingVertical: 10,
    borderWidth: 1,
  },
  text: { textTransform: "uppercase" },
  layered: { alignSelf: "center", width: "50%", marginVertical: 14 },
  layer: { paddingVertical: 10 },
  plain: { alignSelf: "center", marginVertical: 14 },
});
