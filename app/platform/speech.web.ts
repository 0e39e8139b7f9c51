/*
 * Listens through the browser's own speech recognition and hands over one text or the reason why
 * there is none. Result, error and end all lead to `finish`, which stops the recogniser before it
 * calls back; the function that `listen` gives stops it without a call.
 */
import type { SpeechProblem } from "./speech";

type Recogniser = {
  lang: string;
  onresult: ((event: { results: SpeechRecognitionResultList }) => void) | null;
  onerror: ((event: { error: string }) => void) | null;
  onend: (() => void) | null;
  start: () => void;
  abort: () => void;
};
type Speaking = Partial<
  Record<"SpeechRecognition" | "webkitSpeechRecognition", new () => Recogniser>
>;

const PROBLEMS: Record<string, SpeechProblem> = {
  "no-speech": "silence",
  "not-allowed": "refusal",
};

/** Browsers have it under one of two names, or not at all. */
function getRecogniser() {
  const { SpeechRecognition, webkitSpeechRecognition } = globalThis as Speaking;
  return SpeechRecognition ?? webkitSpeechRecognition;
}

export const canListen = () => Boolean(getRecogniser());

export function listen(
  locale: string,
  onOver: (text: string, problem: SpeechProblem) => void,
): () => void {
  const Recogniser = getRecogniser();
  if (!Recogniser) return () => {};
  const recogniser = new Recogniser();
  const stop = () => {
    // The handlers go first, since aborting can itself raise an error or end event, which would
    // report a second time.
    recogniser.onresult = recogniser.onerror = recogniser.onend = null;
    recogniser.abort();
  };
  const finish = (problem: SpeechProblem, text = "") => {
    stop();
    onOver(text, problem);
  };
  recogniser.lang = locale;
  // "silence" goes along even with a transcript, so the caller has to look at the text first.
  recogniser.onresult = ({ results }) => finish("silence", results[0]?.[0]?.transcript);
  recogniser.onerror = ({ error }) => finish(PROBLEMS[error] ?? "failure");
  recogniser.onend = () => finish("silence");
  recogniser.start();
  return stop;
}
