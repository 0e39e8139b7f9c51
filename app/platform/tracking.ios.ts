/*
 * Asks for leave to track; a failed request ends as quietly as a refusal.
 */
import { requestTrackingPermissionsAsync } from "expo-tracking-transparency";

export async function requestTrackingPermission() {
  await requestTrackingPermissionsAsync().catch(() => {});
}
