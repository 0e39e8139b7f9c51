import * as Updates from "expo-updates";

export type UpdatePackage = {
  /** It waits for the next start; any other is installed when the shopper comes back to the app. */
  isMandatory: boolean;
  bytes: number;
};

/** The newer scripts for this build, if there are any. Only signed ones count; the build knows the signer. */
export async function findUpdate(): Promise<UpdatePackage | null> {
  if (!Updates.isEnabled || __DEV__) return null;
  const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return null;
  // The publishing script writes both.
  const notes: { mandatory?: string; bytes?: string } =
    manifest && "metadata" in manifest ? manifest.metadata : {};
  return { isMandatory: notes.mandatory === "true", bytes: Number(notes.bytes ?? 0) };
}

export async function downloadUpdate() {
  await Updates.fetchUpdateAsync();
}

/** Starts the app anew with the downloaded scripts. */
export const restartWithUpdate = () => Updates.reloadAsync();
