import { useRef, useState } from "react";

/** Runs work that must not start again before it is over: further presses do nothing. */
export function useOnce() {
  const running = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const once = async (work: () => Promise<unknown>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await work();
    } finally {
      running.current = false;
      setBusy(false);
    }
  };
  return [once, isBusy] as const;
}
