/*
 * Draws the time left of an offer as a row of three progress rings. useCountdown supplies the
 * parts of that time and is handed onTimerEnds; the rings are worked out from its result on each
 * render, with no state kept here. While it gives no result, nothing is drawn.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { ProgressRing } from "../../../components/loading/ProgressRing";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { DAY, numberPad, toTime } from "../../../utils/text/times";
import { useCountdown } from "../../useCountdown";

/**
 * What a caller may change about the look. The three style props are applied after the built-in
 * styles, so they win: a colour in numberTextStyle beats textColor.
 */
export type CounterLook = {
  /** Of a ring. */
  size?: number;
  /**
   * The active values go to the ring's progress, the inactive ones to the track.
   */
  activeStrokeWidth?: number;
  activeStrokeColor?: string;
  inActiveStrokeWidth?: number;
  inActiveStrokeColor?: string;
  textColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  numberTextStyle?: StyleProp<TextStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
};

type Props = CounterLook & { startDate?: string; endDate?: string; onTimerEnds?: () => void };

/** How long an offer still runs, in rings: days while there are any, seconds on the last. */
export function MultipleCounter({
  startDate,
  endDate,
  onTimerEnds,
  size = 44,
  activeStrokeWidth = 2,
  activeStrokeColor = themeColors.dv_old_gold,
  inActiveStrokeWidth = 1,
  inActiveStrokeColor = "#DDDDDD",
  textColor = themeColors.textBlack3,
  containerStyle,
  numberTextStyle,
  labelTextStyle,
}: Props) {
  const left = useCountdown({ startDate, endDate }, onTimerEnds);
  if (!left) return null;
  const { days, hrs, min, sec } = left;
  // A full Days ring stands for the whole length of the offer. For one that runs 10 days with 4
  // left, the ring shows 4 of 10. Should the length come out as 0 or NaN, the days left take its
  // place and the ring is full.
  const wholeDays = Math.floor((toTime(endDate) - toTime(startDate)) / DAY) || days;
  // Days and Sec exclude each other, so there are three rings either way: Days, Hours and Min
  // while days is above 0, then Hours, Min and Sec.
  const rings = [
    ...(days > 0 ? [{ title: "Days", value: days, maximum: wholeDays }] : []),
    { title: "Hours", value: hrs, maximum: 24 },
    { title: "Min", value: min, maximum: 60 },
    ...(days > 0 ? [] : [{ title: "Sec", value: sec, maximum: 60 }]),
  ];
  // The row is one accessible element, read out as a single label such as "2 Days 5 Hours 7 Min"
  // instead of ring by ring. The label uses the plain values, while the rings show them through
  // numberPad.
  return (
    <View
      accessible
      role="timer"
      aria-label={rings.map(({ title, value }) => `${value} ${title}`).join(" ")}
      style={[styles.row, containerStyle]}
    >
      {rings.map(({ title, value, maximum }) => (
        <ProgressRing
          key={title}
          value={value}
          maximum={maximum}
          size={size}
          strokeWidth={activeStrokeWidth}
          color={activeStrokeColor}
          trackWidth={inActiveStrokeWidth}
          trackColor={inActiveStrokeColor}
        >
          <Text style={[styles.number, { color: textColor }, numberTextStyle]}>
            {numberPad(value)}
          </Text>
          <Text style={[styles.label, { color: textColor }, labelTextStyle]}>{title}</Text>
        </ProgressRing>
      ))}
    </View>
  );
}

/**
 * Number and label are 17 + 9 = 26 high together, which fits inside the default ring of 44.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  number: { fontFamily: themeFonts.opensans_bold, fontSize: 14, lineHeight: 17 },
  label: { fontFamily: themeFonts.openSansRegular, fontSize: 7, lineHeight: 9 },
});
