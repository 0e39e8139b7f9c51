/*
 * Draws a two-coloured bar showing how the votes are split between two sides. While the campaign
 * is on and its dates are valid, an effect dispatches `getGameInfo` with both bar colours; the
 * answer arrives through the game info state, where the results are looked up by those same
 * colours. `sharesOf` turns the two entries into numbers or falls back to an even split, so the
 * bar can be drawn before an answer is there.
 */
import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import { getGameInfo } from "../../../screens/home/state/homeThunks";
import { useAppDispatch, useGameInfoState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { type AemComponent, checkValidity } from "../../../utils/cms";
import { BannerText } from "../parts/BannerText";
import { isCampaignOn } from "./HomeTwoImageContainer";

type Side = { color?: string; textColor?: string; share: number };

type Props = {
  data: AemComponent & {
    barColor1?: string;
    barColor2?: string;
    textColor1?: string;
    textColor2?: string;
  };
};

/** Nothing is known while a share is missing, or when nobody has chosen yet. */
export function sharesOf(first?: number | string, second?: number | string) {
  // A missing share becomes NaN instead of 0, which keeps "not known" apart from "nobody chose
  // this side".
  const shares = [first, second].map((share) => Number(share ?? Number.NaN));
  // Examples: "70" and 30 give [70, 30]; 70 and undefined give [50, 50]; 0 and 0 give [50, 50]; 0
  // and 100 stay as they are. The numbers are used as percentages of the bar's width, so they must
  // already be on that scale.
  return shares.some(Number.isNaN) || shares.every((share) => share === 0) ? [50, 50] : shares;
}

/** Who will win? One bar in the colours of both sides, divided as the shoppers are. */
export function ChartPredictor({ data }: Props) {
  const dispatch = useAppDispatch();
  const { gameInfo } = useGameInfoState();
  const {
    title,
    barColor1 = "",
    barColor2 = "",
    textColor1,
    textColor2,
    startDate,
    endDate,
  } = data;
  const isOn = isCampaignOn(data);
  // Stricter than `isOn`: with dates that don't hold, nothing is requested, but the bar still
  // shows what the state has.
  const isAsked = isOn && checkValidity(startDate, endDate);
  useEffect(() => {
    if (isAsked) dispatch(getGameInfo(barColor1, barColor2));
  }, [dispatch, isAsked, barColor1, barColor2]);
  // Must stay below the effect, as hooks have to run in the same order on each render.
  if (!isOn) return null;
  const s = chartPredictorStyles;

  const { success, results } = gameInfo;
  // Without `success` both lookups are skipped, which yields the even split. `sharesOf` returns
  // two numbers in each case, so the defaults of 50 don't come into play at run time.
  const [first = 50, second = 50] = sharesOf(
    success ? results?.[barColor1] : undefined,
    success ? results?.[barColor2] : undefined,
  );
  const sides: Side[] = [
    { color: barColor1, textColor: textColor1, share: first },
    { color: barColor2, textColor: textColor2, share: second },
  ];
  // With 70 and 30 the container takes the second colour, and the first bar gets round corners
  // that let this colour show behind them. With 30 and 70 it is the other way round. At 50 and 50
  // neither is larger, so the seam stays straight. A share of 0 has no width and also drops its
  // label.
  return (
    <View style={s.mainContainer}>
      <BannerText isHeading style={s.title}>
        {title}
      </BannerText>
      {/* The larger share lies on the other's colour with round ends. */}
      <View style={[s.container, { backgroundColor: first > second ? barColor2 : barColor1 }]}>
        {sides.map(({ color, textColor, share }) => (
          <View
            key={color}
            style={[
              s.bar,
              { width: `${share}%`, backgroundColor: color },
              share > Math.min(first, second) && s.larger,
            ]}
          >
            {share > 0 && <Text style={[s.share, { color: textColor }]}>{share}%</Text>}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The container clips its square bars to its own round corners, so only the larger bar needs a
 * radius, and the same one of 6.
 */
const chartPredictorStyles = StyleSheet.create({
  mainContainer: { alignItems: "center", marginVertical: 20, marginHorizontal: 20, gap: 12 },
  title: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 16,
    textAlign: "center",
    textTransform: "uppercase",
    color: themeColors.textBlack,
  },
  container: {
    alignSelf: "stretch",
    flexDirection: "row",
    height: 40,
    borderRadius: 6,
    overflow: "hidden",
    boxShadow: "0px 2px 3.84px rgba(0, 0, 0, 0.35)",
  },
  bar: { alignItems: "center", justifyContent: "center" },
  larger: { borderRadius: 6 },
  share: { fontFamily: themeFonts.heebo_medium, fontSize: 14 },
});
