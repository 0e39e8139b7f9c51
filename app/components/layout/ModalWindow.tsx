import { Modal, type ModalProps } from "react-native";
import { useIsOnTopPage } from "./useIsInView";

/** A window of its own over the app, which fades in and out. It steps aside for a page that a link opens. */
export function ModalWindow({ visible = true, ...props }: ModalProps) {
  const isOnTop = useIsOnTopPage();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      {...props}
      visible={visible && isOnTop}
    />
  );
}
