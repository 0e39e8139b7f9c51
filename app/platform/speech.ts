import { requireOptionalNativeModule } from "expo";
import type { ExpoSpeechRecognitionModule } from "expo-speech-recognition";
import { withPermission } from "./permissions";

// The package itself fails to load in an app that was built without it.
const recogniser =
  requireOptionalNativeModule<typeof ExpoSpeechRecognitionModule>("ExpoSpeechRecognition");

export const canListen = () => recogniser?.isRecognitionAvailable() ?? false;

/** Passes on what the shopper says, the best guess first, until the function that it gives is called. */
export function listen(locale: string, onHeard: (texts: string[]) => void): () => void {
  if (!recogniser) return () => {};
  let isOver = false;
  const subscription = recogniser.addListener("result", ({ isFinal, results }) => {
    if (isFinal) onHeard(results.map(({ transcript }) => transcript));
  });
  const check = () => recogniser.getPermissionsAsync();
  const ask = () => recogniser.requestPermissionsAsync();
  withPermission("Microphone", [check, ask], () => {
    if (!isOver) recogniser.start({ lang: locale });
  });
  return () => {
    isOver = true;
    subscription.remove();
    recogniser.abort();
  };
}
