import { useEffect, useEffectEvent } from "react";

// A signal and no state: a page scrolls sixty times a second, and only playing videos care.
const listeners = new Set<() => void>();

/** For the scroll handler of a page. */
export function pageScrolled() {
  for (const listener of listeners) listener();
}

/** Tells a widget that the shopper scrolls the page, for it to pause its video. */
export function usePageScroll(onScroll: () => void) {
  const listener = useEffectEvent(onScroll);
  useEffect(() => {
    const call = () => listener();
    listeners.add(call);
    return () => void listeners.delete(call);
  }, []);
}
