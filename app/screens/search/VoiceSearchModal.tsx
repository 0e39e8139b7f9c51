import { useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet } from "react-native";
import { animationSources } from "../../assets/animations/registry";
import { Animation } from "../../components/media/Animation";
import { BottomSheet } from "../../components/overlays/Sheet";
import { listen } from "../../platform/speech";

const PAUSE = 1000;

type Props = {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
  handleSubmit: (text: string) => void;
};

/** Listens while it is open, and hands over what it understood. */
export function VoiceSearchModal({ modalVisible, setModalVisible, handleSubmit }: Props) {
  const submission = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(submission.current), []);

  const onHeard = useEffectEvent(([text]: string[]) => {
    setModalVisible(false);
    if (text) submission.current = setTimeout(() => handleSubmit(text), PAUSE);
  });
  useEffect(() => (modalVisible ? listen("en-US", onHeard) : undefined), [modalVisible]);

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
