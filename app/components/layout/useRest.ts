import { useEffect, useEffectEvent, useRef } from "react";

/** react-native-web 0.21 doesn't tell when scrolling ends; a pause this long does. */
const IDLE = 120;
/**
 * On Android, React Native 0.86 doesn't tell when the system takes a drag over, such as for Back. This pause ends one.
 */
const LOST = 5000;

type ScrollTo = { nativeEvent: { contentOffset: { x: number } } };

/**
 * Tells where a list that scrolls sideways has come to rest. `isLost`: the finger was never seen to let go, so the list
 * may rest between two items. The `ScrollView` takes `scrollProps`.
 */
export function useRest(onRest: (x: number, isLost: boolean) => void) {
  const isHeld = useRef(false);
  /** How far the list is scrolled; undefined once it rests. */
  const offset = useRef<number>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const rest = useEffectEvent(() => {
    const isLost = isHeld.current;
    const x = offset.current;
    isHeld.current = false;
    offset.current = undefined;
    if (x !== undefined) onRest(x, isLost);
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  const restSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => rest(), isHeld.current ? LOST : IDLE);
  };
  const hold = (held: boolean) => () => {
    isHeld.current = held;
    restSoon();
  };

  const scrollProps = {
    scrollEventThrottle: 16,
    onTouchStart: hold(true),
    onTouchEnd: hold(false),
    onTouchCancel: hold(false),
    onScrollBeginDrag: hold(true),
    onScrollEndDrag: hold(false),
    onScroll({ nativeEvent }: ScrollTo) {
      offset.current = nativeEvent.contentOffset.x;
      restSoon();
    },
  };
  return { isHeld, scrollProps };
}
