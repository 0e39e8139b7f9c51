import { type RefObject, useRef, useState } from "react";
import type { ScrollView, View } from "react-native";
import type { Position } from "./page";

/** Where on the page the parts lie to which others lead. */
export function usePositions() {
  const scrollViewRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  const parts = useRef<Partial<Record<Position, RefObject<View | null>>>>({});
  const goal = useRef<{ position: Position; y?: number }>(undefined);
  const [positions, setPositions] = useState<Partial<Record<Position, boolean>>>({});

  /** A part without content isn't there. */
  const locate = (position: Position, part: RefObject<View | null>, isThere: boolean) => {
    parts.current[position] = part;
    setPositions((all) =>
      (all[position] ?? false) === isThere ? all : { ...all, [position]: isThere },
    );
  };
  /** What lies above a part may grow at any time, also on the way to it: it is measured whenever the page changes. */
  const approach = () => {
    const to = goal.current;
    if (!to || !contentRef.current) return;
    parts.current[to.position]?.current?.measureLayout(contentRef.current, (_x, y) => {
      if (to !== goal.current || to.y === y) return;
      to.y = y;
      scrollViewRef.current?.scrollTo({ y, animated: true });
    });
  };
  const scrollTo = (position: Position) => {
    goal.current = { position };
    approach();
  };
  const letGo = () => {
    goal.current = undefined;
  };
  /** For the scroll view. Whoever moves the page by hand isn't pulled back. */
  const guide = { onContentSizeChange: approach, onTouchStart: letGo, onWheel: letGo };
  return { scrollViewRef, contentRef, positions, locate, scrollTo, guide };
}
