import { requireOptionalNativeModule } from "expo";
import type { ExpoSpeechRecognitionModule } from "expo-speech-recognition";
import { withPermission } from "./permissions";

/** Why there is no text. */
export type SpeechProblem = "silence" | "failure" | "refusal";

// The package itself fails to load in an app that was built without it.
const recogniser =
  requireOptionalNativeModule<typeof ExpoSpeechRecognitionModule>("ExpoSpeechRecognition");

const PROBLEMS: Record<string, SpeechProblem> = {
  "no-speech": "silence",
  "speech-timeout": "silence",
};

export const canListen = () => recogniser?.isRecognitionAvailable() ?? false;

/** Tells once what the shopper said, or why there is no text, unless the function that it gives is called before. */
export function listen(
  locale: string,
  onOver: (text: string, problem: SpeechProblem) => void,
): () => void {
  if (!recogniser) return () => {};
  let isOver = false;
  const finish = (problem: SpeechProblem, text = "") => {
    if (!isOver) onOver(text, problem);
    isOver = true;
  };
  const subscriptions = [
    recogniser.addListener("result", ({ isFinal, results }) => {
      if (isFinal) finish("silence", results[0]?.transcript);
    }),
    recogniser.addListener("error", ({ error }) => finish(PROBLEMS[error] ?? "failure")),
    recogniser.addListener("end", () => finish("silence")),
  ];
  const check = () => recogniser.getPermissionsAsync();
  const ask = () => recogniser.requestPermissionsAsync();
  let isAllowed = false;
  withPermission("Microphone", [check, ask], () => {
    isAllowed = true;
    if (!isOver) recogniser.start({ lang: locale });
  }).then(() => {
    if (!isAllowed) finish("refusal");
  });
  return () => {
    isOver = true;
    for (const subscription of subscriptions) subscription.remove();
    recogniser.abort();
  };
}
