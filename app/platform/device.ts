/*
 * Tells which platform, app and device the code runs on; what the system doesn't know becomes an
 * empty string, never null.
 */
import * as Application from "expo-application";
import { Platform } from "react-native";

export const PLATFORM: "android" | "ios" = Platform.OS === "ios" ? "ios" : "android";

export const getBundleId = () => Application.applicationId ?? "";
export const getAppVersion = () => Application.nativeApplicationVersion ?? "";

export async function getUniqueId() {
  const id =
    PLATFORM === "ios" ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
  return id ?? "";
}
