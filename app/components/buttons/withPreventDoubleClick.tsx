import { type ComponentType, useRef } from "react";

type Press = { onPress?: () => void };

/** A pressable that takes only the first press of a burst. The burst is over once nothing was pressed for `quiet` ms. */
export function withPreventDoubleClick<Props extends object>(
  Pressable: ComponentType<Props>,
  quiet = 300,
) {
  function Guarded({ onPress, ...rest }: Omit<Props, "onPress"> & Press) {
    const lastPress = useRef(Number.NEGATIVE_INFINITY);
    const press = () => {
      const now = Date.now();
      const isFirst = now - lastPress.current >= quiet;
      lastPress.current = now;
      if (isFirst) onPress?.();
    };
    return <Pressable {...(rest as unknown as Props)} onPress={press} />;
  }
  Guarded.displayName = `withPreventDoubleClick(${Pressable.displayName || Pressable.name})`;
  return Guarded;
}
