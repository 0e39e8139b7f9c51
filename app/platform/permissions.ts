import type { PermissionResponse } from "expo";
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from "expo-image-picker";
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from "expo-location";
import { Linking, Platform } from "react-native";
import { logError, logInfo } from "../utils/logging/log";
import { systemAlert } from "./alert";

async function askForLocation() {
  try {
    if ((await getForegroundPermissionsAsync()).granted) return true;
    return (await requestForegroundPermissionsAsync()).granted;
  } catch (error) {
    logError(error, "permissions", "requestLocationPermission");
    return false;
  }
}

let asked: Promise<boolean> | undefined;

/**
 * Whether the position may be read; asks the shopper if they haven't said yet. Whoever wants to know meanwhile waits
 * for the same answer: on an iPhone, expo-location 57 gives it to the last question only.
 */
export function requestLocationPermission() {
  asked ??= askForLocation().finally(() => {
    asked = undefined;
  });
  return asked;
}

/** Sends the shopper to the settings: once refused for good, the phone no longer asks. */
function showPermissionSettingsModal(name = "") {
  systemAlert(
    `${name} Permission`,
    `${name} permission is blocked in the device settings.\n    Allow the app to access ${name.toLowerCase()} from settings.`,
    [{ text: "Goto Settings", onPress: () => Linking.openSettings() }],
  );
}

type Question = () => Promise<PermissionResponse>;

/** Acts once the shopper has agreed. */
export async function withPermission(
  name: string,
  [check, ask]: [Question, Question],
  action: () => void,
) {
  try {
    const { granted, canAskAgain } = await check();
    if (!granted && !canAskAgain) return showPermissionSettingsModal(name);
    if (granted || (await ask()).granted) action();
  } catch (error) {
    logInfo(error, "permissions", name);
  }
}

export const requestCameraPermission = (action: () => void) =>
  withPermission("Camera", [getCameraPermissionsAsync, requestCameraPermissionsAsync], action);

/** On Android the system's own picker hands over the chosen pictures only, and needs no permission. */
export const requestGalleryPermission = async (action: () => void) =>
  Platform.OS === "ios"
    ? withPermission(
        "Photos",
        [getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync],
        action,
      )
    : action();
