import { Image } from "expo-image";

/** Fetches a picture that will soon be shown. */
export const fetchPicture = (address: string) => void Image.prefetch(address);
