import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/Touch";
import { howItFitArr } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import type { ProductRatingsData } from "../pdpSlice";

type Props = {
  data: ProductRatingsData;
  /** A press on the fit that most chose tells their share. */
  isExplained?: boolean;
};

/** How the product fits, from loose to tight, by what most reviewers say. */
export function FitBar({ data, isExplained = false }: Props) {
  const { highestRatedFit, percentageOfTruetoSize = 0 } = data;
  const { colors, pdp_style } = usePdpTheme();
  const { ratingHowFits, ratingHowFitsOption } = pdp_style.pdp;
  const [pressed, setPressed] = useState<string>();
  return (
    <View>
      <Text style={ratingHowFits}>{UIStrings.HOW_IT_FITS}</Text>
      <View style={styles.row}>
        {howItFitArr.map((fit) => {
          const isChosen = fit.id === highestRatedFit;
          return (
            <Touch
              key={fit.id}
              role={isExplained ? "button" : "none"}
              label={fit.id}
              aria-selected={isChosen}
              disabled={!isExplained}
              onPress={() => setPressed(pressed === fit.id ? undefined : fit.id)}
              style={styles.fit}
            >
              <View style={[styles.bar, isChosen && { backgroundColor: colors.pdpRatingStar }]} />
              <Text
                style={[
                  styles.text,
                  { color: colors.ratingHowFitsOptionText },
                  ratingHowFitsOption,
                ]}
              >
                {"text" in fit && fit.text}
              </Text>
              {isChosen && pressed === fit.id && (
                <View style={styles.bubble}>
                  <Text style={styles.share}>{percentageOfTruetoSize}</Text>
                  <View style={styles.tip} />
                </View>
              )}
            </Touch>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 3, paddingTop: 6 },
  fit: { flex: 1, minHeight: 30 },
  bar: { height: 5, marginBottom: 5, backgroundColor: themeColors.lightGray2 },
  text: { textAlign: "center" },
  bubble: { position: "absolute", bottom: 28, alignSelf: "center", alignItems: "center" },
  share: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 5,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 12,
    color: themeColors.white,
    backgroundColor: themeColors.black,
  },
  tip: {
    borderTopWidth: 10,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopColor: themeColors.black,
    borderLeftColor: themeColors.transparent,
    borderRightColor: themeColors.transparent,
  },
});
