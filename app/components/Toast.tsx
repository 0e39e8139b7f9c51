/*
 * Fades a box in when `show` turns true, holds it, fades it out and then removes it, all by two
 * timers started together. At the end it hides itself through `isOver` and tells the owner through
 * `setShow`. `show` has to go back to false before the same toast can appear again.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import type { DimensionValue, StyleProp, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { themeColors } from "../theme/palette";

type Props = {
  show: boolean;
  position?: "top" | "bottom";
  /** From that edge. */
  positionPercent?: DimensionValue;
  toastBackground?: string;
  /** Takes the place of the usual box. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Milliseconds at full opacity, not counting the fades.
   */
  toastDuration?: number;
  setShow?: (show: false) => void;
  children?: ReactNode;
};

/**
 * Milliseconds, for fading in and for fading out.
 */
const FADE = 500;

/** A box that a screen shows for a while. For a plain text there is `showToast`. */
export function Toast({ show, toastDuration = 5000, setShow, ...box }: Props) {
  // Once gone, it waits for the owner to ask anew.
  const [isOver, setOver] = useState(false);
  const opacity = useSharedValue(0);
  // As an effect event it calls the latest `setShow` without being a dependency, so a new function
  // on each render doesn't restart the timers. Without a `setShow`, `isOver` alone keeps the box
  // away while `show` stays true.
  const end = useEffectEvent(() => {
    setOver(true);
    setShow?.(false);
  });
  useEffect(() => {
    if (!show) return;
    // A rerun may find the opacity of an earlier run, so the fade starts from 0 again.
    opacity.set(0);
    opacity.set(withTiming(1, { duration: FADE }));
    // Both delays count from the start: by default the fade out begins at 500 + 5000 = 5500 ms and
    // the box goes at 6000.
    const fading = setTimeout(
      () => opacity.set(withTiming(0, { duration: FADE })),
      FADE + toastDuration,
    );
    const ending = setTimeout(() => end(), 2 * FADE + toastDuration);
    // Runs when `show` or the duration changes and on unmount. The timers must go, or an old run
    // would end a newer toast early; resetting `isOver` readies it for the next one.
    return () => {
      clearTimeout(fading);
      clearTimeout(ending);
      setOver(false);
    };
  }, [show, toastDuration, opacity]);
  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  if (!show || isOver) return null;
  const {
    position = "top",
    positionPercent = "10%",
    toastBackground = themeColors.white,
    containerStyle,
    children,
  } = box;
  // `position` becomes the key, so the percentage is set as `top` or `bottom`. With a
  // `containerStyle` none of this applies, including `toastBackground`.
  const usual: ViewStyle = {
    position: "absolute",
    [position]: positionPercent,
    alignSelf: "center",
    width: "95%",
    padding: 10,
    borderRadius: 5,
    backgroundColor: toastBackground,
  };
  return (
    <Animated.View accessible role="alert" style={[containerStyle ?? usual, faded]}>
      {children}
    </Animated.View>
  );
}
