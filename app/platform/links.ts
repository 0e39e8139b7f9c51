import { Linking } from "react-native";

/** The link that launched the app, if one did. */
export const getLaunchLink = () => Linking.getInitialURL();

export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}

export const canOpenUrl = (url: string) => Linking.canOpenURL(url).catch(() => false);
export const openUrl = (url: string) => Linking.openURL(url);

/** The system's page about this app, where permissions are given back. */
export const openSettings: (() => void) | undefined = () => void Linking.openSettings();
