import { useEffect, useState } from "react";

/** A text that goes away by itself. Showing it again starts its time anew. */
export function usePassingText(time: number) {
  const [shown, show] = useState<{ text: string }>();
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => show(undefined), time);
    return () => clearTimeout(timer);
  }, [shown, time]);
  return [shown?.text, show] as const;
}
