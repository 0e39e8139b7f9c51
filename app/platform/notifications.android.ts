import { PermissionsAndroid, Platform } from "react-native";

const ASKS_SINCE = 33; // Android 13

export async function requestNotificationPermission() {
  if (Number(Platform.Version) < ASKS_SINCE) return;
  await PermissionsAndroid.request("android.permission.POST_NOTIFICATIONS").catch(() => {});
}
