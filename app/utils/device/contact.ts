/*
 * Hands phone numbers, greetings and addresses to other apps, and texts to the clipboard. A failed
 * opening is caught in the function that tried it and ends as a toast, a log entry or a returned
 * false, so callers needn't catch it.
 */
import { SETTINGS } from "../../config/settings";
import { UIStrings } from "../../config/uiStrings";
import { copyText } from "../../platform/clipboard";
import { PLATFORM } from "../../platform/device";
import { canOpenUrl, openUrl } from "../../platform/links";
import { getBrandNameByKey } from "../brands";
import { logError, logInfo } from "../logging/log";
import { isWebAddress } from "../text/links";
import { showToast } from "./toast";

export async function initiateWhatsApp(phoneNumber: number | string, brandKey?: string) {
  const number = String(phoneNumber);
  // The country code is added below, so the number must come without it: 9876543210 passes, while
  // 919876543210 has 12 characters and stops here.
  if (number.length !== 10) {
    showToast("Phone number is not valid", "error");
    return;
  }
  const greeting = `Hi, I am interested in what's new at ${getBrandNameByKey(brandKey) || "Mallora"}`;
  // For 9876543210 this gives 919876543210 on iOS and +919876543210 elsewhere.
  const phone = `${PLATFORM === "ios" ? "" : "+"}91${number}`;
  try {
    await openUrl(`whatsapp://send?text=${encodeURIComponent(greeting)}&phone=${phone}`);
    logInfo("WhatsApp Opened");
  } catch {
    showToast("Make sure Whatsapp installed on your device", "error");
  }
}

export async function callNumber(phoneNumber: number | string) {
  const dialer = `tel:${phoneNumber}`;
  try {
    // A device that can't open the link gets the toast; a rejection from either call is only
    // logged.
    if (await canOpenUrl(dialer)) await openUrl(dialer);
    else showToast("Phone number is not available", "error");
  } catch (error) {
    logError(error, "callNumber", "callNumber");
  }
}

export async function copyTextToClipboard(value: unknown) {
  try {
    await copyText(String(value));
    showToast("Copied");
  } catch {
    // The shopper sees that nothing was copied.
  }
}

/** Opens a page outside the app, and says whether it did. An address of another kind could start something. */
export async function openWebPage(address: string) {
  try {
    // A refused address returns false without a log entry, a failed opening returns false with
    // one.
    if (!isWebAddress(address)) return false;
    await openUrl(address);
    return true;
  } catch (error) {
    logError(error, "openWebPage", "openWebPage");
    return false;
  }
}

export const supportChatLink = `${SETTINGS.supportChatUrl}/send/?phone=${SETTINGS.supportChatNumber}&text=Hi&type=phone_number&app_absent=0`;

/** Hands one of our own links to the app that takes it: chat, dialer or mail. */
export async function openLink(url: string) {
  try {
    await openUrl(url);
  } catch (error) {
    logError(error, "openLink");
    showToast(UIStrings.PLEASE_TRY_AGAIN_LATER, "error");
  }
}
