/*
 * Shows a box that fades in, stays and fades out. The animation and a timer run side by side over
 * the same length; the timer's end removes the box and tells the owner. For another showing,
 * `show` has to turn false and then true.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import type { DimensionValue, StyleProp, ViewStyle } from "react-native";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { SpokenView } from "../texts/Spoken";

type Props = {
  show: boolean;
  position?: "top" | "bottom";
  /** From that edge. */
  positionPercent?: DimensionValue;
  toastBackground?: string;
  /** Takes the place of the usual box. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Milliseconds at full opacity; both fades come on top.
   */
  toastDuration?: number;
  setShow?: (show: false) => void;
  children?: ReactNode;
};

const FADE = 500;

/** A box that a screen shows for a while. For a plain text there is `showToast`. */
export function Toast({ show, toastDuration = 5000, setShow, ...box }: Props) {
  // Once gone, it waits for the owner to ask anew.
  const [isOver, setOver] = useState(false);
  // By default 2 * 500 + 5000 = 6000 ms.
  const whole = 2 * FADE + toastDuration;
  // Called with the latest `setShow`, so a new function from the owner doesn't restart the timer.
  const end = useEffectEvent(() => {
    setOver(true);
    setShow?.(false);
  });
  useEffect(() => {
    if (!show) return;
    const ending = setTimeout(() => end(), whole);
    return () => {
      clearTimeout(ending);
      // Runs when `show` or the length changes. Without it the box would stay hidden at the next
      // showing.
      setOver(false);
    };
  }, [show, whole]);
  if (!show || isOver) return null;
  const {
    position = "top",
    positionPercent = "10%",
    toastBackground = themeColors.white,
    containerStyle,
    children,
  } = box;
  // By default 500 of 6000 ms, about 8.3%: the box is fully visible from 8.3% to 91.7%.
  const share = (100 * FADE) / whole;
  const fade = {
    animationName: {
      from: { opacity: 0 },
      [`${share}%`]: { opacity: 1 },
      [`${100 - share}%`]: { opacity: 1 },
      to: { opacity: 0 },
    },
    animationDuration: `${whole}ms`,
    animationFillMode: "forwards",
  } as const;
  return (
    <SpokenView
      style={[
        containerStyle ?? toastStyles(position, positionPercent, toastBackground).container,
        fade,
      ]}
    >
      {children}
    </SpokenView>
  );
}

const toastStyles = sheet(
  (position: "top" | "bottom", offset: DimensionValue, backgroundColor: string) => ({
    container: {
      position: "absolute",
      [position]: offset,
      alignSelf: "center",
      width: "95%",
      padding: 10,
      borderRadius: 5,
      backgroundColor,
    },
  }),
);
