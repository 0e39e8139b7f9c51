import { Alert } from "react-native";

export type AlertButton = { text: string; onPress?: () => void };

/** A system dialog that only its buttons close. */
export const systemAlert = (title: string, message: string, buttons: AlertButton[]) =>
  Alert.alert(title, message, buttons, { cancelable: false });
