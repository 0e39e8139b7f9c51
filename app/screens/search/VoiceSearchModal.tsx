/*
 * Turns speech into a search. Opening the sheet starts listening, and the end of listening closes
 * it and either submits the text after a pause or explains the problem.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet } from "react-native";
import { animationSources } from "../../assets/animations/registry";
import { Animation } from "../../components/media/Animation";
import { BottomSheet } from "../../components/overlays/Sheet";
import { listen, type SpeechProblem } from "../../platform/speech";
import { showToast } from "../../utils/device/toast";

/**
 * Milliseconds between closing the sheet and submitting.
 */
const PAUSE = 1000;
const PROBLEMS: Record<SpeechProblem, string> = {
  silence: "Sorry, we didn't hear you. Please try again.",
  failure: "Voice search isn't available right now.",
  refusal: "", // the shopper knows
};

type Props = {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
  handleSubmit: (text: string) => void;
};

/** Listens while it is open, and hands over what it understood. */
export function VoiceSearchModal({ modalVisible, setModalVisible, handleSubmit }: Props) {
  const submission = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Cancels a waiting submission on unmount only; closing the sheet must leave it running.
  useEffect(() => () => clearTimeout(submission.current), []);

  // An effect event sees the latest props without being a dependency, so a new `handleSubmit`
  // doesn't restart listening.
  const onOver = useEffectEvent((text: string, problem: SpeechProblem) => {
    setModalVisible(false);
    if (text) submission.current = setTimeout(() => handleSubmit(text), PAUSE);
    else if (PROBLEMS[problem]) showToast(PROBLEMS[problem], "warning");
  });
  // What `listen` returns is the effect's cleanup, so closing or unmounting the sheet stops the
  // recogniser.
  useEffect(() => (modalVisible ? listen("en-US", onOver) : undefined), [modalVisible]);

  return (
    <BottomSheet visible={modalVisible} onClose={() => setModalVisible(false)} style={styles.sheet}>
      <Animation source={animationSources.voice} style={styles.animation} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: "center",
    paddingHorizontal: 35,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  animation: { width: 150, height: 150, marginVertical: 35 },
});
