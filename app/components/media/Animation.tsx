import LottieView from "lottie-react-native";
import type { StyleProp, ViewStyle } from "react-native";
import type { AnimationDocument } from "../../assets/animations/document";

export type AnimationProps = {
  source?: AnimationDocument;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Told once, by an animation that doesn't loop. */
  onEnd?: () => void;
};

/** Plays a vector animation as soon as it shows. */
export const Animation = ({ source, loop = true, style, onEnd }: AnimationProps) =>
  source && (
    <LottieView
      source={source}
      autoPlay
      loop={loop}
      style={style}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onEnd?.();
      }}
    />
  );
