/*
 * Draws the app's moving waiting marks without any image file: three beating dots for "common", a
 * turning ring for the other kinds. The plate takes its size from the caller and the ring scales
 * with it, while the dots keep theirs.
 */
import { StyleSheet, View } from "react-native";
import { themeColors } from "../../theme/palette";
import { type MovingStyle, MovingView } from "../layout/MovingView";

/** The maker's own, for what all brands share, Brenvik's, and that of all other brands. */
export type LoaderKind = "common" | "bn" | "brand";

/**
 * One side differs in colour from the other three; without that the turning of a round ring
 * couldn't be seen.
 */
const RINGS = {
  bn: { borderColor: "#ffdf00", borderTopColor: "#0e3051" },
  brand: { borderColor: themeColors.faintGray, borderTopColor: themeColors.black },
};
const DOTS = ["#c59a37", "#161618", "#c59a37"];

/**
 * Both ends look alike and the speed is even, so the repeat has no visible seam.
 */
const turn: MovingStyle = {
  animationName: {
    from: { transform: [{ rotate: "0deg" }] },
    to: { transform: [{ rotate: "360deg" }] },
  },
  animationDuration: "900ms",
  animationTimingFunction: "linear",
  animationIterationCount: "infinite",
};
/**
 * Dots 0, 1 and 2 start at 0, 200 and 400 ms, which makes a wave. Growing and shrinking again
 * takes 800 ms.
 */
const beat = (index: number): MovingStyle => ({
  animationName: { from: { transform: [{ scale: 0.6 }] }, to: { transform: [{ scale: 1.2 }] } },
  animationDuration: "400ms",
  animationDelay: `${index * 200}ms`,
  animationIterationCount: "infinite",
  animationDirection: "alternate",
});

/** A moving mark on a white plate, so that it shows on every page. */
export const LoaderMark = ({ kind, size }: { kind: LoaderKind; size: number }) => (
  <View style={[styles.plate, { width: size, height: size, borderRadius: size / 2 }]}>
    {kind === "common" ? (
      [...DOTS.entries()].map(([index, backgroundColor]) => (
        <MovingView key={index} style={[styles.dot, { backgroundColor }, beat(index)]} />
      ))
    ) : (
      <MovingView style={[styles.ring, RINGS[kind], turn]} />
    )}
  </View>
);

/**
 * Three dots of 8 with two gaps of 4 take 32, the same as the ring's 64% of a plate of 50.
 */
const styles = StyleSheet.create({
  plate: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    backgroundColor: themeColors.white,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  ring: { width: "64%", height: "64%", borderWidth: 4, borderRadius: 50 },
});
