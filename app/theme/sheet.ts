import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { onResize } from "./metrics";

type Entries = Record<string, ViewStyle | TextStyle | ImageStyle>;
type Input = object | string | number | boolean | null | undefined;

interface Branch<S> {
  sheet?: S;
  next: Map<Input, Branch<S>>;
}

/**
 * Makes a function that builds a style sheet once for each set of arguments and then hands out the same one.
 * Pass tables and flags, never a list index or an object made while drawing: each new value is kept.
 */
export function sheet<A extends Input[], S extends Entries>(build: (...inputs: A) => S & Entries) {
  let root: Branch<S> = { next: new Map() };
  onResize(() => {
    root = { next: new Map() };
  });
  return (...inputs: A): S => {
    let branch = root;
    for (const input of inputs) {
      let next = branch.next.get(input);
      if (!next) {
        next = { next: new Map() };
        branch.next.set(input, next);
      }
      branch = next;
    }
    branch.sheet ??= StyleSheet.create(build(...inputs)) as S;
    return branch.sheet;
  };
}
