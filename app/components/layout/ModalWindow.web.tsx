import { Modal, type ModalProps } from "react-native";
import { FadeIn } from "./FadeIn";

/**
 * Closes at once: while a browser's modal fades out, it still takes presses, and the focus of whatever has opened
 * over it.
 */
export const ModalWindow = ({ children, ...props }: ModalProps) => (
  <Modal transparent {...props}>
    <FadeIn>{children}</FadeIn>
  </Modal>
);
