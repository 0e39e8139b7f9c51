import { useEffect, useEffectEvent, useState } from "react";
import { useAppDispatch } from "../accessors";
import type { AppThunk } from "../store";

/**
 * What a view asks for itself. Another `question` makes a new request, and only the answer to the present one shows.
 * Without a question nothing is asked. A request that gives nothing has failed.
 */
export function useOwnRequest<Answer>(
  question: object | undefined,
  request: AppThunk<Promise<Answer | undefined>>,
) {
  const dispatch = useAppDispatch();
  const [attempt, setAttempt] = useState(0);
  const asked = question && JSON.stringify([question, attempt]);
  const [last, setLast] = useState<{ asked: string; answer?: Answer }>();
  const ask = useEffectEvent(() => dispatch(request));
  useEffect(() => {
    if (!asked) return;
    let isWanted = true;
    ask().then((answer) => isWanted && setLast({ asked, answer }));
    return () => {
      isWanted = false;
      setLast(undefined); // a question that comes back is answered anew
    };
  }, [asked]);

  const isAnswered = last?.asked === asked;
  const answer = isAnswered ? last?.answer : undefined;
  let status: "loading" | "loaded" | "failed" = "loaded";
  if (asked && !answer) status = isAnswered ? "failed" : "loading";
  return { answer, status, retry: () => setAttempt((before) => before + 1) };
}
