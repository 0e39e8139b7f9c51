type Recogniser = {
  lang: string;
  onresult: ((event: { results: SpeechRecognitionResultList }) => void) | null;
  start: () => void;
  abort: () => void;
};
type Speaking = Partial<
  Record<"SpeechRecognition" | "webkitSpeechRecognition", new () => Recogniser>
>;

/** Browsers have it under one of two names, or not at all. */
function getRecogniser() {
  const { SpeechRecognition, webkitSpeechRecognition } = globalThis as Speaking;
  return SpeechRecognition ?? webkitSpeechRecognition;
}

export const canListen = () => Boolean(getRecogniser());

export function listen(locale: string, onHeard: (texts: string[]) => void): () => void {
  const Recogniser = getRecogniser();
  if (!Recogniser) return () => {};
  const recogniser = new Recogniser();
  recogniser.lang = locale;
  recogniser.onresult = ({ results }) =>
    onHeard(Array.from(results[0] ?? [], ({ transcript }) => transcript));
  recogniser.start();
  return () => {
    recogniser.onresult = null;
    recogniser.abort();
  };
}
