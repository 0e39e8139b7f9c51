import { PLATFORM } from "./device";

/** iOS asks the shopper; Android only tells how things stand. */
export async function hasLocationPermission() {
  const location = await import("expo-location");
  const ask =
    PLATFORM === "ios"
      ? location.requestForegroundPermissionsAsync
      : location.getForegroundPermissionsAsync;
  return (await ask()).granted;
}

/** Where the phone is. Rejects when there is no telling. */
export async function currentPosition() {
  const { Accuracy, getCurrentPositionAsync } = await import("expo-location");
  return (await getCurrentPositionAsync({ accuracy: Accuracy.High })).coords;
}
