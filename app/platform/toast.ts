/*
 * Shows a message of one line through the toast library.
 */
import Toast from "react-native-toast-message";

export type ToastType = "success" | "error" | "warning";

export const toast = (type: ToastType, text1: string) => Toast.show({ type, text1 });
