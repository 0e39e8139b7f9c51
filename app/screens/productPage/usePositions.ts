import { type RefObject, useRef, useState } from "react";
import type { ScrollView, View } from "react-native";
import type { Position } from "./page";

/** In milliseconds. Later the shopper may have gone on by keys or a screen reader, which aren't noticed. */
const FOLLOWS = 5000;

/** Where on the page the parts lie to which others lead. */
export function usePositions() {
  const scrollViewRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  const parts = useRef<Partial<Record<Position, RefObject<View | null>>>>({});
  const goal = useRef<{ position: Position; until: number; y?: number }>(undefined);
  const [positions, setPositions] = useState<Partial<Record<Position, boolean>>>({});

  /** A part without content isn't there. */
  const locate = (position: Position, part: RefObject<View | null>, isThere: boolean) => {
    parts.current[position] = part;
    setPositions((all) =>
      (all[position] ?? false) === isThere ? all : { ...all, [position]: isThere },
    );
  };
  /** What lies above a part may grow on the way to it, or soon after: it is measured whenever the page changes. */
  const approach = () => {
    const to = goal.current;
    if (!to || Date.now() > to.until || !contentRef.current) return;
    parts.current[to.position]?.current?.measureLayout(contentRef.current, (_x, y) => {
      if (to !== goal.current || to.y === y) return;
      to.y = y;
      scrollViewRef.current?.scrollTo({ y, animated: true });
    });
  };
  const scrollTo = (position: Position) => {
    goal.current = { position, until: Date.now() + FOLLOWS };
    approach();
  };
  const letGo = () => {
    goal.current = undefined;
  };
  /** For the scroll view. Whoever moves the page by hand isn't pulled back. */
  const guide = { onContentSizeChange: approach, onTouchStart: letGo, onWheel: letGo };
  return { scrollViewRef, contentRef, positions, locate, scrollTo, guide };
}
