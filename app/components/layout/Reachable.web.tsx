/*
 * Draws a view that browsers make inert, and screen readers pass over, while `when` is false.
 */
import { StyleSheet, View } from "react-native";
import type { ReachableProps } from "./Reachable";

/** `aria-hidden` alone would leave it to the keyboard. */
export function Reachable({ when, style, ...props }: ReachableProps) {
  // Made anew on drawing, so React runs it again and `inert` follows `when`. On detaching it gets
  // null.
  const setInert = (frame: View | null) => {
    if (frame) (frame as unknown as HTMLElement).inert = !when;
  };
  return <View {...props} ref={setInert} aria-hidden={!when} style={[styles.fill, style]} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
