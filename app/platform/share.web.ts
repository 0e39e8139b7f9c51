import { copyText } from "./clipboard";
import type { Shared } from "./share";
import { toast } from "./toast";

/** Many browsers have no share sheet; the text is then ready to be pasted anywhere. */
export async function share({ message, url, title }: Shared) {
  if (navigator.share) {
    await navigator.share({ text: message, url, title });
  } else {
    await copyText(message + url);
    toast("success", "Copied");
  }
  return true;
}
