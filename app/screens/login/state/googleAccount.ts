/*
 * Signs in and out with Google and turns each failure into a plain result, so callers needn't
 * catch anything. Refusals and errors both end as `false`, and the shopper is told by a toast
 * unless they cancelled.
 */
import { SETTINGS } from "../../../config/settings";
import {
  type GoogleAccount,
  type GoogleRefusal,
  hasGoogleSignIn,
  leaveGoogle,
  requestGoogleAccount,
} from "../../../platform/googleAccount";
import { showToast } from "../../../utils/device/toast";
import { logError } from "../../../utils/logging/log";

/** Without a client id Google answers nobody. */
export const canUseGoogle = () => Boolean(SETTINGS.googleClientId) && hasGoogleSignIn();

/**
 * The `Record` type demands a text for each refusal; an empty one means that no toast is shown.
 */
const TEXTS: Record<GoogleRefusal, string> = {
  cancelled: "", // the shopper knows
  inProgress: "Sign In is in progress already",
  noPlayServices: "Play services not available or outdated",
};

export async function googleSignIn(): Promise<GoogleAccount | false> {
  try {
    const answer = await requestGoogleAccount(SETTINGS.googleClientId);
    if ("account" in answer) return answer.account;
    const text = TEXTS[answer.refusal];
    if (text) showToast(text, "error");
  } catch (error) {
    logError(error, "GoogleLoginUtils", "googleSignIn");
    showToast("Error occured in Google SignIn", "error");
  }
  return false;
}

/**
 * A failure is logged and goes no further, so leaving Google can't stop what the caller does next.
 */
export const googleSignOut = () =>
  leaveGoogle().catch((error) => logError(error, "GoogleLoginUtils", "googleSignOut"));
