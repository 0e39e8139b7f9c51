/*
 * Moves its content across a clipped window at a steady speed, in an endless loop. The window and
 * the content each report their width on layout, and the animation starts once both are above
 * zero.
 */
import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { MovingView } from "../layout/MovingView";

type Props = {
  /** Points a second. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Runs its content from the end to the start, over and over. */
export function Marquee({ speed = 40, style, children }: Props) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  // The way is the window's width plus the content's: 300 and 500 points at speed 40 take 800 / 40
  // = 20 seconds, or "20000ms".
  const run = {
    animationName: {
      from: { transform: [{ translateX: room }] },
      to: { transform: [{ translateX: -length }] },
    },
    animationDuration: `${((room + length) / speed) * 1000}ms`,
    animationTimingFunction: "linear",
    animationIterationCount: "infinite",
  } as const;
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      style={[styles.window, style]}
    >
      <View style={styles.track}>
        <MovingView
          onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
          style={[styles.content, room > 0 && length > 0 && run]}
        >
          {children}
        </MovingView>
      </View>
    </View>
  );
}

/**
 * `alignSelf` keeps the content at its own width; stretched, it would measure as wide as the
 * track.
 */
const styles = StyleSheet.create({
  window: { overflow: "hidden" },
  // Phones would wrap a text at the window's edge.
  track: { width: 10000 },
  content: { alignSelf: "flex-start", flexDirection: "row" },
});
