import { PLATFORM } from "./device";

const TIMEOUT = 15000;

/** iOS asks the shopper; Android only tells how things stand. */
export async function hasLocationPermission() {
  const location = await import("expo-location");
  const ask =
    PLATFORM === "ios"
      ? location.requestForegroundPermissionsAsync
      : location.getForegroundPermissionsAsync;
  return (await ask()).granted;
}

/** Where the phone is. Rejects when there is no telling; indoors the phone would search for ever. */
export async function currentPosition() {
  const { Accuracy, getCurrentPositionAsync } = await import("expo-location");
  return new Promise<{ latitude: number; longitude: number }>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("No position in time")), TIMEOUT);
    getCurrentPositionAsync({ accuracy: Accuracy.High })
      .then(({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }), reject)
      .finally(() => clearTimeout(timer));
  });
}
