import { type RefObject, useRef, useState } from "react";
import type { ScrollView, View } from "react-native";
import type { Position } from "./page";

/** Where on the page the parts lie to which others lead. */
export function usePositions() {
  const scrollViewRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  const parts = useRef<Partial<Record<Position, RefObject<View | null>>>>({});
  const [positions, setPositions] = useState<Partial<Record<Position, boolean>>>({});

  /** A part without content isn't there. */
  const locate = (position: Position, part: RefObject<View | null>, isThere: boolean) => {
    parts.current[position] = part;
    setPositions((all) =>
      (all[position] ?? false) === isThere ? all : { ...all, [position]: isThere },
    );
  };
  /** What lies above a part may have grown since it was laid out, so it is measured only now. */
  const scrollTo = (position: Position) => {
    if (!contentRef.current) return;
    parts.current[position]?.current?.measureLayout(contentRef.current, (_x, y) =>
      scrollViewRef.current?.scrollTo({ y, animated: true }),
    );
  };
  return { scrollViewRef, contentRef, positions, locate, scrollTo };
}
