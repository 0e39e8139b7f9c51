import { useRef, useState } from "react";
import type { LayoutRectangle, ScrollView } from "react-native";
import type { Position } from "./page";

/** Where on the page the parts lie to which others lead. */
export function usePositions() {
  const scrollViewRef = useRef<ScrollView>(null);
  const offsets = useRef<Partial<Record<Position, number>>>({});
  const [positions, setPositions] = useState<Partial<Record<Position, boolean>>>({});

  /** A part without content isn't there. */
  const measure = (position: Position, { y, height }: LayoutRectangle) => {
    offsets.current[position] = y;
    const isThere = height > 0;
    setPositions((all) =>
      (all[position] ?? false) === isThere ? all : { ...all, [position]: isThere },
    );
  };
  const scrollTo = (position: Position) => {
    const y = offsets.current[position];
    if (y !== undefined) scrollViewRef.current?.scrollTo({ y, animated: true });
  };
  return { scrollViewRef, positions, measure, scrollTo };
}
