import { useEffect } from "react";

const answers = new Map<string, unknown>();

/**
 * A long page drops what is far out of view. When it returns it must have its height at once, or the page jumps: what
 * was answered last on the subject shows until the new answer has come.
 */
export function useLastAnswer<Answer>(subject: string, answer: Answer | undefined) {
  useEffect(() => {
    if (answer) answers.set(subject, answer);
  }, [subject, answer]);
  return answer ?? (answers.get(subject) as Answer | undefined);
}
