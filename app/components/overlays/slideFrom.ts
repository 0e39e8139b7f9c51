import type { ViewStyle } from "react-native";
import type { MovingStyle } from "../layout/MovingView";

/** Lets a `MovingView` slide from `place` to where it belongs when it is mounted. */
export const slideFrom = (place: ViewStyle["transform"]): MovingStyle => ({
  animationName: { from: { transform: place }, to: { transform: [] } },
  animationDuration: "300ms",
});
