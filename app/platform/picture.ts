import { Image } from "expo-image";

/** Fetches a picture that will soon be shown. */
export const fetchPicture = (address: string) => void Image.prefetch(address);

/** Width to height of a picture. Rejects when it can't be had. */
export async function measurePicture(address: string) {
  const picture = await Image.loadAsync(address);
  const ratio = picture.width / picture.height;
  picture.release();
  return ratio;
}
