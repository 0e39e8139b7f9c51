import { Linking } from "react-native";

/** `npx expo run:…` starts the app by a link that is meant for a development client. It would open the home page anew. */
const isOfTools = (url: string) => url.includes("://expo-development-client/");

/** The link that launched the app, if one did. */
export async function getLaunchLink() {
  const url = await Linking.getInitialURL();
  return url && !isOfTools(url) ? url : null;
}

export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener("url", ({ url }) => {
    if (!isOfTools(url)) listener(url);
  });
  return () => subscription.remove();
}

export const canOpenUrl = (url: string) => Linking.canOpenURL(url).catch(() => false);
export const openUrl = (url: string) => Linking.openURL(url);

/** The system's page about this app, where permissions are given back. */
export const openSettings: (() => void) | undefined = () => void Linking.openSettings();
