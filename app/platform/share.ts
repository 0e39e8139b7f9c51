import { Platform, Share } from "react-native";

export type Shared = { message: string; url: string; title: string };

/** Opens the share sheet and tells whether the shopper went through with it. */
export async function share({ message, url, title }: Shared) {
  // Android's sheet knows no URL of its own.
  const content =
    Platform.OS === "ios" ? { message, url, title } : { message: message + url, title };
  const { action } = await Share.share(content, { subject: title, dialogTitle: title });
  return action === Share.sharedAction;
}
