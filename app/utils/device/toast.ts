import { UIStrings } from "../../config/uiStrings";
import { type ToastType, toast } from "../../platform/toast";

/** A short notice. A failure without a text still tells that something went wrong. */
export function showToast(text?: string | null, type: ToastType = "success") {
  if (text) toast(type, text);
  else toast("error", UIStrings.SOMETHIN_WENT_GRONG);
}
