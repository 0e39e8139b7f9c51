/*
 * Draws two circles over each other, a full track and an arc whose dash length stands for the
 * share of value in maximum, with the children centred on top.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Circle, Svg } from "../../platform/svg";
import { themeColors } from "../../theme/palette";

type Props = {
  value: number;
  maximum: number;
  size?: number;
  strokeWidth?: number;
  color?: string;
  trackWidth?: number;
  trackColor?: string;
  /** Stands in the middle. */
  children?: ReactNode;
};

/** A ring that is filled from the top as far as the value goes. */
export function ProgressRing({
  value,
  maximum,
  size = 44,
  strokeWidth = 2,
  color = themeColors.black,
  trackWidth = 1,
  trackColor = themeColors.lightGray2,
  children,
}: Props) {
  // A stroke lies half outside its radius, so the thicker one is taken off: size 44 and stroke 2
  // give radius 21, and the outer edge at 22 just fits.
  const radius = (size - Math.max(strokeWidth, trackWidth)) / 2;
  const length = 2 * Math.PI * radius;
  // A maximum of 0 or less gives an empty ring; a value beyond the maximum gives a full one.
  const share = maximum > 0 ? Math.min(Math.max(value / maximum, 0), 1) : 0;
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: "none" };
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...circle} stroke={trackColor} strokeWidth={trackWidth} />
        <Circle
          {...circle}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeDasharray={[length * share, length]}
        />
      </Svg>
      {children}
    </View>
  );
}

/**
 * SVG circles start at three o'clock; the quarter turn back moves the start to the top.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center" },
  ring: { position: "absolute", transform: [{ rotate: "-90deg" }] },
});
