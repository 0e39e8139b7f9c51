/*
 * Draws a block whose opacity swings between 1 and 0.4 for as long as it is mounted; its size
 * comes from the caller's `style`.
 */
import { useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { themeColors } from "../theme/palette";

/** Holds the place of something that is on its way. */
export function Shimmer({ style }: { style?: StyleProp<ViewStyle> }) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    // -1 repeats without end and `true` runs every other round backwards, so it fades back in over
    // 700 ms instead of jumping to 1.
    opacity.set(withRepeat(withTiming(0.4, { duration: 700 }), -1, true));
  }, [opacity]);
  // Last in the style list, so an opacity from the caller has no effect, while colour and radius
  // can be replaced.
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      aria-hidden
      style={[{ backgroundColor: themeColors.faintGray, borderRadius: 4 }, style, pulse]}
    />
  );
}
