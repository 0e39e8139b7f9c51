import { useEffect, useState } from "react";

/**
 * For work of which only the newest counts, for each key apart. What it makes begins a turn, and gives the question
 * whether that is still the last one.
 */
export function turnTaker<Key = void>() {
  const last = new Map<Key, symbol>();
  return (key: Key) => {
    const turn = Symbol();
    last.set(key, turn);
    return () => last.get(key) === turn;
  };
}

/** The turns of a view's look-ups. None is the last one once the view has gone. */
export function useNewest() {
  const [begin] = useState(() => turnTaker());
  useEffect(() => () => void begin(), [begin]);
  return begin;
}
