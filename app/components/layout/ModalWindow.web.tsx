import { Modal, type ModalProps } from "react-native";
import { type MovingStyle, MovingView } from "./MovingView";

const fadeIn: MovingStyle = {
  flex: 1,
  animationName: { from: { opacity: 0 } },
  animationDuration: "250ms",
};

/**
 * Closes at once: while a browser's modal fades out, it still takes presses, and the focus of whatever has opened
 * over it.
 */
export const ModalWindow = ({ children, ...props }: ModalProps) => (
  <Modal transparent {...props}>
    <MovingView style={fadeIn}>{children}</MovingView>
  </Modal>
);
