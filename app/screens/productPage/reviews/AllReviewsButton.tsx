/*
 * Draws the button that leads to the full set of reviews, in a look picked by the app that the
 * product page state names. Three apps share one highlighted button whose styles come from a
 * table, one app has a button component of its own, and other values get the plain view-more
 * button. Label and press handler are the same in each branch, so what a press does is up to the
 * caller.
 */
import { ViewMoreButtonView } from "../../../cms/widgets/parts/ViewMoreButtonView";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { ButtonKLV } from "../../../components/buttons/ButtonKLV";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { pdpRatingsReviewsStyles as styles } from "./ratingStyles";

/** Outlined buttons; their text turns white while pressed. */
const OUTLINED = {
  tlm: [styles.buttonTlm, styles.buttonTlmText, themeColors.tlm_navy_blue],
  znr: [styles.buttonZNR, styles.buttonZNRText, themeColors.ql_black],
  ql: [styles.buttonQL, styles.buttonQLText, themeColors.ql_orange_dark],
} as const;

/** Leads to all reviews, in the look of the product's brand. */
export function AllReviewsButton({ onPress }: { onPress: () => void }) {
  const { selectedPdpApp } = usePDPState();
  const label = UIStrings.ALL_REVIEW;
  switch (selectedPdpApp) {
    case "tlm":
    case "znr":
    case "ql": {
      // The case labels narrow the app to the keys of the table, so this lookup can't miss. A new
      // outlined app needs both a table row and a case label.
      const [style, textStyle, underlayColor] = OUTLINED[selectedPdpApp];
      const look = { style, textStyle, underlayColor, underlayTextColor: themeColors.white };
      return <ButtonHighlight label={label} onPress={onPress} {...look} />;
    }
    case "klv":
      return (
        <ButtonKLV
          label={label}
          onPress={onPress}
          mode="outlined"
          buttonColor={themeColors.klv_navy_blue}
          buttonTextColor={themeColors.klv_navy_blue}
          containerStyle={styles.buttonKlvContainer}
          buttonStyle={styles.buttonKlvView}
          textStyle={styles.buttonKlvText}
        />
      );
    // Takes every other value, undefined included, so some button is drawn in any case.
    default:
      return <ViewMoreButtonView text={label} onPress={onPress} style={styles.button} />;
  }
}
