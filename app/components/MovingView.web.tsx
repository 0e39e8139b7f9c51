import { StyleSheet, View, type ViewStyle } from "react-native";
import type { MovingViewProps } from "./MovingView";

/** The browser moves it by itself. */
export function MovingView({ style, ...props }: MovingViewProps) {
  const { animationName, ...rest } = StyleSheet.flatten(style) ?? {};
  // Only a style sheet can hold keyframes, under another name.
  const { moved } = StyleSheet.create({
    moved: { animationKeyframes: animationName } as ViewStyle,
  });
  return <View {...props} style={[rest as ViewStyle, moved]} />;
}
