import { useEffect, useState } from "react";

/**
 * For work of which only the newest counts, for each key apart: `const begin = turnTaker()`. Each piece of work calls
 * `const isNewest = begin(key)`, and later asks `isNewest()`.
 */
export function turnTaker<Key = void>() {
  const last = new Map<Key, symbol>();
  return (key: Key) => {
    const turn = Symbol();
    last.set(key, turn);
    return () => last.get(key) === turn;
  };
}

/** The same for a view's look-ups. Once the view has gone, none of them is the newest. */
export function useNewest() {
  const [begin] = useState(() => turnTaker());
  useEffect(() => () => void begin(), [begin]);
  return begin;
}
