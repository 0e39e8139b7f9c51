import type { StyleProp, ViewProps, ViewStyle } from "react-native";
import Animated, {
  type CSSAnimationProperties,
  type CSSTransitionProperties,
} from "react-native-reanimated";

export type MovingStyle = ViewStyle &
  Partial<CSSAnimationProperties<ViewStyle> & CSSTransitionProperties<ViewStyle>>;
export type MovingViewProps = Omit<ViewProps, "style"> & { style?: StyleProp<MovingStyle> };

/** A view whose style may hold CSS animations and transitions. They run apart from the app's own work. */
export const MovingView = (props: MovingViewProps) => <Animated.View {...props} />;
