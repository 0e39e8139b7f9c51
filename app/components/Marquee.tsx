/*
 * Measures its window and its content, then moves the content from just past the right edge to
 * just past the left, endlessly. Both widths arrive through `onLayout` and feed one effect, which
 * restarts the run whenever a width or the speed changes.
 */
import { type ReactNode, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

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
  const x = useSharedValue(0);
  useEffect(() => {
    // Both widths are 0 until layout has reported them; until then there is no distance to cover.
    if (!room || !length) return;
    // Set before the animation starts, since each repetition begins again from the value found
    // here.
    x.set(room);
    // In milliseconds: a window of 300 and content of 100 make 400 points, which at 40 a second
    // take 10000.
    const duration = ((room + length) / speed) * 1000;
    // -1 repeats without end, and linear easing keeps the speed even across the window.
    x.set(withRepeat(withTiming(-length, { duration, easing: Easing.linear }), -1));
    // Stops the old run before a new one starts, and on unmount.
    return () => cancelAnimation(x);
  }, [x, room, length, speed]);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      style={[styles.window, style]}
    >
      <Animated.View
        onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
        style={[styles.content, moved]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: "hidden" },
  // Its own width, not that of the window.
  content: { alignSelf: "flex-start", flexDirection: "row", flexShrink: 0 },
});
