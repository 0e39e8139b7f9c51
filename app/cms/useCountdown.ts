import { useEffect, useEffectEvent, useState } from "react";
import { useIsOnTopPage } from "../components/layout/useIsInView";
import { DAY, MINUTE, msToTime, toTime } from "../utils/text/times";

type Dates = { startDate?: string; endDate?: string };

/**
 * Milliseconds until an offer's start, then until its end, and nothing after that. Whole minutes on all but the last
 * day: no counter shows seconds there, and none has to be drawn for them.
 */
function timeLeft({ startDate, endDate }: Dates) {
  const now = Date.now();
  const start = toTime(startDate);
  const left = (now < start ? start : toTime(endDate)) - now;
  if (!(left >= 0)) return undefined;
  return left < DAY ? left : left - (left % MINUTE);
}

/** The time left, kept up while its page is on top; nothing once it is over, which `onEnd` is then told. */
export function useCountdown({ startDate, endDate }: Dates, onEnd?: () => void) {
  const isOnTop = useIsOnTopPage();
  const [left, setLeft] = useState(() => timeLeft({ startDate, endDate }));
  const ended = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (!isOnTop) return;
    const tick = () => {
      const left = timeLeft({ startDate, endDate });
      setLeft(left);
      if (left !== undefined) return;
      clearInterval(timer);
      ended();
    };
    const timer = setInterval(tick, 1000);
    tick();
    return () => clearInterval(timer);
  }, [startDate, endDate, isOnTop]);
  return left === undefined ? undefined : msToTime(left);
}
