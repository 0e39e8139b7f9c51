import { useEffect, useEffectEvent, useState } from "react";
import { msToTime, toTime } from "../utils/text/times";

type Dates = { startDate?: string; endDate?: string };

/** What an offer is counted down to: its start, then its end. Nothing after that. */
function countdownTarget({ startDate, endDate }: Dates, now = Date.now()) {
  const start = toTime(startDate);
  const end = toTime(endDate);
  if (now < start) return start;
  return now <= end ? end : undefined;
}

/** The time left, new every second; nothing once it is over, which `onEnd` is then told. */
export function useCountdown({ startDate, endDate }: Dates, onEnd?: () => void) {
  const [now, setNow] = useState(Date.now);
  const ended = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const tick = () => {
      setNow(Date.now());
      if (countdownTarget({ startDate, endDate }) !== undefined) return;
      clearInterval(timer);
      ended();
    };
    const timer = setInterval(tick, 1000);
    tick();
    return () => clearInterval(timer);
  }, [startDate, endDate]);
  const target = countdownTarget({ startDate, endDate }, now);
  return target === undefined ? undefined : msToTime(Math.max(target - now, 0));
}
