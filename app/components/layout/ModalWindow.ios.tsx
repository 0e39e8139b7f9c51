import { useEffect, useState } from "react";
import { Modal, type ModalProps } from "react-native";

/** Milliseconds until a window that closes is gone. */
const CLOSING = 500;
let closedAt = 0;

/** iOS opens no window while another one is closing, nor does it try again later. So this one waits. */
export function ModalWindow({ visible = true, ...props }: ModalProps) {
  const [isFree, setFree] = useState(false);
  useEffect(() => {
    if (!visible) return;
    const wait = closedAt + CLOSING - Date.now();
    const timer = wait > 0 && setTimeout(() => setFree(true), wait);
    if (!timer) setFree(true);
    return () => {
      if (timer) clearTimeout(timer);
      setFree(false);
      closedAt = Date.now();
    };
  }, [visible]);
  return <Modal transparent animationType="fade" {...props} visible={visible && isFree} />;
}
