import { useEffect, useMemo, useState } from "react";

/** What a call gives, for one view alone. `load` gives nothing when it fails; another `load` is another question. */
export function useAnswer<Value>(load: () => Promise<Value | undefined>) {
  const [attempt, setAttempt] = useState(0);
  const question = useMemo(() => ({ load, attempt }), [load, attempt]);
  const [last, setLast] = useState<{ question: unknown; value?: Value }>();
  useEffect(() => {
    let isWanted = true;
    question.load().then((value) => isWanted && setLast({ question, value }));
    return () => {
      isWanted = false;
    };
  }, [question]);
  const answer = last?.question === question ? last : undefined;
  return {
    value: answer?.value,
    hasFailed: !!answer && answer.value === undefined,
    retry: () => setAttempt(attempt + 1),
  };
}
