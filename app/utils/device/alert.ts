import { UIStrings } from "../../config/uiStrings";
import { systemAlert } from "../../platform/alert";
import { isEmpty } from "../text/texts";

/** For texts from a back end, which may still be codes. Says nothing without a text. */
export function showAlert(message?: string | null, title = "") {
  if (typeof message !== "string" || isEmpty(message)) return;
  systemAlert(title, message.replaceAll("_", " "), [{ text: UIStrings.OK }]);
}
