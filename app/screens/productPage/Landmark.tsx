/*
 * Wraps a section in a view and, at each layout, hands the page's locate its ref and whether it
 * has any height.
 */
import { type ReactNode, useRef } from "react";
import { View } from "react-native";
import { type Position, usePage } from "./page";

type Props = { position: Position; children: ReactNode };

/** A part of the page to which others lead. */
export function Landmark({ position, children }: Props) {
  const { locate } = usePage();
  const part = useRef<View>(null);
  // Without collapsable={false} Android may flatten this view away, leaving the ref nothing to
  // measure.
  return (
    <View
      ref={part}
      collapsable={false}
      onLayout={({ nativeEvent }) => locate(position, part, nativeEvent.layout.height > 0)}
    >
      {children}
    </View>
  );
}
