import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from "expo-web-browser";
import { PLATFORM } from "./device";

/** Android gives a link that names no browser to the app that its host vouches for: this one. */
async function browserPackage() {
  if (PLATFORM !== "android") return undefined;
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  return preferredBrowserPackage ?? browserPackages[0];
}

/** Shows a web page in a browser tab over the app. Unlike `openUrl`, it never hands the app its own links back. */
export async function openBrowserTab(url: string) {
  await openBrowserAsync(url, { browserPackage: await browserPackage() });
}
