import { Platform } from "react-native";

const ASKS_SINCE = 33; // Android 13

/**
 * Expo's packages queue their questions, as Android shows one at a time. That of React Native 0.86 would get between
 * them, and none would be answered again until the next start.
 */
export async function requestNotificationPermission() {
  if (Number(Platform.Version) < ASKS_SINCE) return;
  const { requestNotificationPermissionsAsync } = await import("expo-audio");
  await requestNotificationPermissionsAsync().catch(() => {});
}
