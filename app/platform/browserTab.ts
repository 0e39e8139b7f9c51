import { openBrowserAsync } from "expo-web-browser";

/** Shows a web page in a browser tab over the app. Unlike `openUrl`, it never hands the app its own links back. */
export async function openBrowserTab(url: string) {
  await openBrowserAsync(url);
}
