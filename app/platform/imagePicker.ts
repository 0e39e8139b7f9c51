import { launchCameraAsync, launchImageLibraryAsync } from "expo-image-picker";
import type { PickedFile } from "./fileParts";

export type PickedImage = PickedFile & { fileSize?: number };

/** The picture that the shopper took or chose; "cancelled" when they left it at that. */
export async function pickImage(
  from: "camera" | "gallery",
): Promise<PickedImage | "cancelled" | undefined> {
  const launch = from === "camera" ? launchCameraAsync : launchImageLibraryAsync;
  const { canceled, assets } = await launch({ mediaTypes: "images", quality: 0.7 });
  if (canceled) return "cancelled";
  const [asset] = assets;
  if (!asset?.uri) return undefined;
  const { uri, mimeType, fileName, fileSize } = asset;
  return { uri, type: mimeType, fileName: fileName ?? uri.split("/").pop(), fileSize };
}
