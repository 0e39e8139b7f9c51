import { UIStrings } from "../../../config/uiStrings";
import { isEmail, isMobile } from "../../../utils/text/inputs";

/** What is wrong with the contacts that the shopper left. Of "either" one is enough, but what is given must be right. */
export function contactErrors(email: string, mobile: string, wanted: "either" | "both") {
  const isEnough = wanted === "either" && !!(email || mobile);
  const check = (text: string, isRight: (text: string) => boolean, none: string, wrong: string) => {
    if (!text) return isEnough ? "" : none;
    return isRight(text) ? "" : wrong;
  };
  return {
    email: check(email, isEmail, UIStrings.NOTIFY_EMAIL, UIStrings.NOTIFY_EMAILID),
    mobile: check(mobile, isMobile, UIStrings.NOTIFY_NUMBER, UIStrings.NOTIFY_MOBILE),
  };
}
