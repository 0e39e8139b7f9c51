import { Modal, type ModalProps } from "react-native";

/** A window of its own over the app, which fades in and out. */
export const ModalWindow = (props: ModalProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="fade"
    {...props}
  />
);
