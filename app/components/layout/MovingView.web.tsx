import { StyleSheet, View, type ViewStyle } from "react-native";
import type { MovingViewProps } from "./MovingView";

/** In keyframes, react-native-web 0.21 leaves a transform as it is: it has to be written as in CSS. */
function written({ transform, ...rest }: ViewStyle) {
  if (!Array.isArray(transform)) return { transform, ...rest };
  const steps = transform.flatMap((step) =>
    Object.entries(step).map(([name, value]) => {
      const isLength = name.startsWith("translate") && typeof value === "number";
      return `${name}(${value}${isLength ? "px" : ""})`;
    }),
  );
  return { ...rest, transform: steps.join(" ") || "none" };
}

/** The browser moves it by itself. */
export function MovingView({ style, ...props }: MovingViewProps) {
  const { animationName, ...rest } = StyleSheet.flatten(style) ?? {};
  const frames = Object.entries((animationName ?? {}) as Record<string, ViewStyle>);
  const animationKeyframes = Object.fromEntries(
    frames.map(([name, frame]) => [name, written(frame)]),
  );
  // In react-native-web 0.21 only a style sheet can hold keyframes, as `animationKeyframes`.
  const { moved } = StyleSheet.create({
    moved: (frames.length > 0 ? { animationKeyframes } : {}) as ViewStyle,
  });
  return <View {...props} style={[rest as ViewStyle, moved]} />;
}
