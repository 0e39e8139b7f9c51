import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
} from "expo-image-picker";
import type { PickedFile } from "./fileParts";
import { answerOf } from "./systemWindow";

export type PickedImage = PickedFile & { fileSize?: number };

const SOURCES = {
  camera: { launch: launchCameraAsync, longest: 1000 },
  gallery: { launch: launchImageLibraryAsync, longest: 900 },
};
const QUALITY = 0.7;
/** Every phone and browser can show these, but not an iPhone's own format. */
const COMMON = ["image/jpeg", "image/png"];

/** Phones take pictures of many megabytes; nobody looks at them in that size. */
async function reduced({ uri, width, height }: ImagePickerAsset, longest: number) {
  const length = Math.min(Math.max(width, height), longest);
  const side = width > height ? { width: length } : { height: length };
  const picture = await ImageManipulator.manipulate(uri).resize(side).renderAsync();
  const file = await picture.saveAsync({
    compress: QUALITY,
    format: SaveFormat.JPEG,
    base64: true, // its length tells the file's size
  });
  return { uri: file.uri, fileSize: Math.ceil((file.base64 ?? "").length * 0.75) };
}

/** The picture that the shopper took or chose; "cancelled" when they left it at that. */
export async function pickImage(
  from: keyof typeof SOURCES,
): Promise<PickedImage | "cancelled" | undefined> {
  const { launch, longest } = SOURCES[from];
  const { canceled, assets } = await answerOf(launch({ mediaTypes: "images", quality: QUALITY }));
  if (canceled) return "cancelled";
  const [asset] = assets;
  if (!asset?.uri) return undefined;
  const name = asset.fileName ?? asset.uri.split("/").pop() ?? "picture";
  const isSmall = Math.max(asset.width, asset.height) <= longest;
  if (isSmall && COMMON.includes(asset.mimeType ?? "")) {
    return { uri: asset.uri, type: asset.mimeType, fileName: name, fileSize: asset.fileSize };
  }
  const fileName = `${name.replace(/\.\w+$/, "")}.jpg`;
  return { ...(await reduced(asset, longest)), type: "image/jpeg", fileName };
}
