/*
 * Draws the fit options as a row of segments and colours the one that the ratings name as the
 * highest. The data comes in from the caller, while the segment pressed last is the bar's own
 * state. If the caller allows explaining, the segments act as buttons and the chosen one can show
 * a tooltip; otherwise they are disabled and carry no button role.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { howItFitArr } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import type { ProductRatingsData } from "../state/pdpSlice";
import { ratingReviewStyles } from "./ratingStyles";

type Props = {
  data: ProductRatingsData;
  /** A press on the fit that most chose tells their share. */
  isExplained?: boolean;
};

/** How the product fits, from loose to tight, by what most reviewers say. */
export function FitBar({ data, isExplained = false }: Props) {
  const { highestRatedFit, percentageOfTruetoSize = 0 } = data;
  const { colors, fonts, pdp_style } = usePdpTheme();
  const { ratingHowFits, ratingHowFitsOption } = pdp_style.pdp;
  const styles = ratingReviewStyles(colors, fonts);
  // Holds the id of one segment at most. A second press on it clears the id, and a press on
  // another replaces it, so pressing a segment that isn't the chosen one also closes an open
  // tooltip.
  const [pressed, setPressed] = useState<string>();
  return (
    <View>
      <Text style={ratingHowFits}>{UIStrings.HOW_IT_FITS}</Text>
      <View style={styles.ratingHowFitsContainer}>
        {howItFitArr.map((fit) => {
          // The ids of the list have to be spelled just as the ratings spell the fit, because a
          // mismatch leaves the whole row unmarked.
          const isChosen = fit.id === highestRatedFit;
          // Some list entries may have no text. The "in" test then gives false, which React draws
          // as nothing, and the segment keeps its place in the row.
          return (
            <Touch
              key={fit.id}
              role={isExplained ? "button" : "none"}
              label={fit.id}
              aria-selected={isChosen}
              disabled={!isExplained}
              onPress={() => setPressed(pressed === fit.id ? undefined : fit.id)}
              style={isChosen ? styles.ratingHowFitsOptionActive : styles.ratingHowFitsOption}
            >
              <Text style={[ratingHowFitsOption, styles.ratingHowFitsOptionText]}>
                {"text" in fit && fit.text}
              </Text>
              {isChosen && pressed === fit.id && (
                <View style={styles.tooltipContainer}>
                  <Text style={styles.tooltipBackground}>{percentageOfTruetoSize}</Text>
                  <View style={styles.tooltipTriangle} />
                </View>
              )}
            </Touch>
          );
        })}
      </View>
    </View>
  );
}
