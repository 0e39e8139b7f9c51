import { Modal, type ModalProps } from "react-native";
import { FadeIn } from "./FadeIn";
import { useIsOnTopPage } from "./useIsInView";

/**
 * Closes at once: while a modal of react-native-web 0.21 fades out, it still takes presses, and the focus of whatever
 * has opened over it. Under another page it would stay open unseen, and take them too.
 */
export function ModalWindow({ visible = true, children, ...props }: ModalProps) {
  const isOnTop = useIsOnTopPage();
  return (
    <Modal transparent {...props} visible={visible && isOnTop}>
      <FadeIn>{children}</FadeIn>
    </Modal>
  );
}
