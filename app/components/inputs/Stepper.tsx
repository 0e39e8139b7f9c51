/*
 * Lays out steps in equal columns and derives the look of each from its index against `position`:
 * done below it, on when equal, pending above. Each column but the last also draws the line to its
 * right-hand neighbour, filled by as much as `position` has passed it. Nothing is stored here, so
 * the owner moves the stepper by passing another `position`.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import type { ControlDrawing } from "../media/BannerVideo";

/**
 * The label is also the React key, so no two steps may share one.
 */
type Step = { label: string; icon?: ControlDrawing };

type Props = {
  steps: readonly Step[];
  /** The step that is on. A fraction draws the line on towards the next one. */
  position: number;
  /** Of the step that is on. */
  color?: string;
  /** Of a disc. */
  size?: number;
  /** Makes the steps that are done pressable. */
  onPress?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** Steps side by side, joined by lines: discs with pictures, or with numbers. */
export function Stepper({
  steps,
  position,
  color = themeColors.orderStepperGreen,
  size = 30,
  onPress,
  style,
}: Props) {
  // One picture is enough to give the whole row the thinner lines and smaller labels. A step
  // without its own picture still shows its number.
  const hasPictures = steps.some(({ icon }) => icon);
  const line = (at: number) => {
    // The part of the line behind this step that is done. At position 1.5 the line after step 0 is
    // full, the one after step 1 is half filled and later ones are empty.
    const done = Math.min(Math.max(position - at, 0), 1);
    return (
      <View style={[styles.line, !hasPictures && styles.numberedLine, { top: size / 2 }]}>
        <View style={[styles.done, { width: `${done * 100}%` }]} />
      </View>
    );
  };
  return (
    <View role="list" style={[styles.row, style]}>
      {steps.map(({ label, icon: Drawing }, at) => {
        // At a fraction no step is on: 1.5 makes steps 0 and 1 done and leaves step 2 pending.
        const isDone = at < position;
        const isOn = at === position;
        const accent = isDone ? themeColors.orderStepperBlack : isOn ? color : PENDING;
        // A step that is on is filled only if it has a picture. With a number it keeps the white
        // disc, and `color` goes to the ring and the digit.
        const isFilled = isDone || (isOn && !!Drawing);
        const ink = isFilled
          ? themeColors.white
          : isOn
            ? color
            : themeColors.orderStepperIconDisabled;
        // The line comes before the disc so that the disc is drawn over its end. It starts in the
        // middle of this column and is one column wide, which takes it to the middle of the next.
        return (
          <View key={label} role="listitem" aria-current={isOn && "step"} style={styles.step}>
            {at < steps.length - 1 && line(at)}
            <Touch
              label={label}
              disabled={!onPress || !isDone}
              onPress={() => onPress?.(at)}
              style={[
                styles.disc,
                { width: size, height: size, borderColor: accent },
                isFilled && { backgroundColor: accent },
              ]}
            >
              {Drawing ? (
                <Drawing width={size - 8} height={size - 8} fill={ink} />
              ) : (
                <Text style={[styles.number, { color: ink }]}>{at + 1}</Text>
              )}
            </Touch>
            <Text
              style={[
                styles.label,
                !hasPictures && styles.numberedLabel,
                (isDone || isOn) && [styles.reached, { color: accent }],
              ]}
            >
              {label}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const PENDING = themeColors.orderStepperBorder;

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  step: { flex: 1, alignItems: "center", gap: 6 },
  line: {
    position: "absolute",
    start: "50%",
    width: "100%",
    height: 1,
    backgroundColor: themeColors.textGray1,
  },
  numberedLine: { height: 2 },
  done: { height: "100%", backgroundColor: themeColors.orderStepperBlack },
  disc: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderRadius: 100,
    backgroundColor: themeColors.white,
  },
  number: { fontFamily: themeFonts.heebo, fontSize: 13 },
  label: {
    paddingHorizontal: 3,
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    textAlign: "center",
    color: themeColors.textGray1,
  },
  numberedLabel: { fontSize: 14 },
  reached: { fontFamily: themeFonts.heebo_medium },
});
