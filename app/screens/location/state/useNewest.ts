import { useCallback, useEffect, useRef } from "react";

/**
 * For look-ups of which only the newest counts. Each call begins a turn, and gives the question whether it is still
 * the last one; none is once the screen has gone.
 */
export function useNewest() {
  const last = useRef(0);
  const begin = useCallback(() => {
    last.current += 1;
    const mine = last.current;
    return () => mine === last.current;
  }, []);
  useEffect(() => () => void begin(), [begin]);
  return begin;
}
