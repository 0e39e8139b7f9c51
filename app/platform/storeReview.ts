import { isAvailableAsync, requestReview } from "expo-store-review";

/** Shows the app store's own sheet for a review. False where there is none. */
export async function showStoreReview() {
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
}
