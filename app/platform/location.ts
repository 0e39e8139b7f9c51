import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from "expo-location";
import { PLATFORM } from "./device";

/** iOS asks the shopper; Android only tells how things stand. */
export async function hasLocationPermission() {
  const ask =
    PLATFORM === "ios" ? requestForegroundPermissionsAsync : getForegroundPermissionsAsync;
  return (await ask()).granted;
}
