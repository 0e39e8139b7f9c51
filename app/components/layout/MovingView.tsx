import type { StyleProp, ViewProps, ViewStyle } from "react-native";
import Animated, {
  type CSSAnimationProperties,
  type CSSTransitionProperties,
} from "react-native-reanimated";
import { useIsOnTopPage } from "./useIsInView";

export type MovingStyle = ViewStyle &
  Partial<CSSAnimationProperties<ViewStyle> & CSSTransitionProperties<ViewStyle>>;
export type MovingViewProps = Omit<ViewProps, "style"> & { style?: StyleProp<MovingStyle> };

/**
 * A view whose style may hold CSS animations and transitions. They run apart from the app's own work, but each frame is
 * work for the phone: under another page an animation rests.
 */
export function MovingView({ style, ...props }: MovingViewProps) {
  const isOnTop = useIsOnTopPage();
  return <Animated.View {...props} style={isOnTop ? style : [style, RESTING]} />;
}

const RESTING = { animationPlayState: "paused" } as const;
