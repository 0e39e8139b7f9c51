/*
 * A grey block that fades in and out until the real content replaces it.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { themeColors } from "../../theme/palette";
import { MovingView } from "../layout/MovingView";

/**
 * Alternating makes one full pulse 1.4 seconds. It stands last in the style list, so a caller's
 * style can't override it.
 */
const pulse = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
  animationDuration: "700ms",
  animationIterationCount: "infinite",
  animationDirection: "alternate",
} as const;

/** Holds the place of something that is on its way. */
export const Shimmer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <MovingView
    aria-hidden
    style={[{ backgroundColor: themeColors.faintGray, borderRadius: 4 }, style, pulse]}
  />
);
