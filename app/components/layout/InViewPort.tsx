import { useEffect, useEffectEvent, useRef } from "react";
import { Dimensions, View, type ViewProps } from "react-native";

type Props = ViewProps & {
  disabled?: boolean;
  /** Between two looks, in ms. */
  delay?: number;
  onChange?: (isVisible: boolean) => void;
};

/** What lies under the bars at the top and the bottom isn't seen. */
const BARS = 90;

/** A view that tells when it comes onto the screen and when it leaves. */
export function InViewPort({ disabled = false, delay = 300, onChange, ...view }: Props) {
  const box = useRef<View>(null);
  const changed = useEffectEvent((isVisible: boolean) => onChange?.(isVisible));
  useEffect(() => {
    if (disabled) return;
    let wasVisible = false;
    const look = () =>
      box.current?.measureInWindow((x, top, width, height) => {
        const screen = Dimensions.get("screen");
        const right = x + width;
        const isVisible =
          top + height > BARS && top <= screen.height - BARS && right > 0 && right <= screen.width;
        if (isVisible !== wasVisible) changed(isVisible);
        wasVisible = isVisible;
      });
    const timer = setInterval(look, delay);
    return () => clearInterval(timer);
  }, [disabled, delay]);
  return <View {...view} ref={box} collapsable={false} />;
}
