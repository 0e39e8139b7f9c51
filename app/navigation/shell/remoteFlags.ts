/*
 * Fetches the remote flags and acts on them. The service switches go to the store first; then at
 * most one of three things is handled, in this order: a forced re-login, maintenance, an update.
 * Flags that could log out or lock out a shopper count only when they really came from the remote
 * source. A failure at any step is logged and goes no further.
 */
import { AppConstants } from "../../config/appConstants";
import { type AlertButton, systemAlert } from "../../platform/alert";
import { getAppVersion, PLATFORM } from "../../platform/device";
import { exitApp } from "../../platform/exitApp";
import { openUrl } from "../../platform/links";
import { type Flag, type Flags, fetchFlags } from "../../platform/remoteFlags";
import { dispatch, getState } from "../../store/holder";
import { setAnalyticsFlags, setVtrFlag } from "../../store/session/coreSlice";
import { performLogout } from "../../store/signIn/logout";
import { logError } from "../../utils/logging/log";

const EXIT_AFTER = 1000;

/**
 * Flag values are text. A missing flag counts as off.
 */
const isTrue = (flag?: Flag) => flag?.value === AppConstants.TRUE;
/**
 * Drops a flag that holds only a default, so that a built-in value can't trigger what the callers
 * guard with this.
 */
const remote = (flag?: Flag) => (flag?.source === AppConstants.REMOTE ? flag : undefined);

/** Whether the first version is older. The third part doesn't count: it changes nothing that a shopper must have. */
export function isOlder(version: string, than: string) {
  // Parts are compared as numbers: 3.9 is older than 3.10, though not as text. A missing part is
  // 0, so "4" equals "4.0". A part that isn't a number makes every comparison false, hence "not
  // older".
  const [major = 0, minor = 0] = version.split(".").map(Number);
  const [otherMajor = 0, otherMinor = 0] = than.split(".").map(Number);
  return major < otherMajor || (major === otherMajor && minor < otherMinor);
}

/** A dialog that comes back after each press, so that the app can't be used. */
function block(title: string, message: string, button: AlertButton) {
  // The button's own action runs first, then the same dialog is shown again, with no way out.
  const again = () => {
    button.onPress?.();
    block(title, message, button);
  };
  systemAlert(title, message, [{ ...button, onPress: again }]);
}

/**
 * Anchored at the start, so the address must begin with one of these schemes. An empty address
 * fails as well.
 */
const STORE_ADDRESS = /^(https|market|itms-apps):\/\//i;

function offerUpdate(flags: Flags, own: (name: string) => Flag | undefined) {
  const offered = remote(own("storeAppVersion"))?.value;
  const installed = getAppVersion();
  // forceUpdate is needed for either dialog, also for the one that can be cancelled.
  if (!offered || !isOlder(installed, offered) || !isTrue(own("forceUpdate"))) return;

  const openStore = () => {
    // This flag is named after the platform alone, without the prefix that own adds.
    const address = flags[PLATFORM]?.value ?? "";
    if (STORE_ADDRESS.test(address)) openUrl(address);
  };
  const threshold = own("minVerThreshold")?.value;
  const { UPDATE_NEEDED, UPDATE_AVAILABLE, UPDATE_NOW, CANCEL_S } = AppConstants;
  // With 3.9.0 installed and 3.11.0 offered, a threshold of 3.10 blocks the app, while 3.9 or none
  // leaves a dialog with a cancel button.
  if (threshold && isOlder(installed, threshold)) {
    const update = () => {
      openStore();
      // Leaves time for the store to open before the app goes away.
      setTimeout(exitApp, EXIT_AFTER);
    };
    const message = own("forceUpdateTitle")?.value ?? "";
    block(UPDATE_NEEDED, message, { text: UPDATE_NOW, onPress: update });
  } else {
    systemAlert(UPDATE_AVAILABLE, own("updateTitle")?.value ?? "", [
      { text: CANCEL_S },
      { text: UPDATE_NOW, onPress: openStore },
    ]);
  }
}

async function apply(flags: Flags) {
  dispatch(
    setAnalyticsFlags({
      enableGA4: isTrue(flags.GA_Enabled),
      enableAppsFlyer: isTrue(flags.AF_Enabled),
      enableAdobe: isTrue(flags.Adobe_Enabled),
      enableCT: isTrue(flags.CT_Enabled),
    }),
  );
  dispatch(setVtrFlag(isTrue(remote(flags.VTR_Enabled))));

  const prefix = PLATFORM === "ios" ? "Ios" : "Android";
  const own = (name: string) => flags[`${prefix}_${name}`];
  // Once this flag is on, maintenance and updates are skipped, whether or not the number matches.
  if (isTrue(remote(flags.Relogin_Required))) {
    const mobile = remote(flags.User_Cred)?.value;
    // Logs out only the shopper whose number is named. An empty flag matches nobody, not even a
    // guest without a number.
    if (mobile && mobile === getState().CoreUserReducer.userDetail.mobileNo) {
      await dispatch(performLogout());
    }
  } else if (isTrue(remote(own("maintanceMode")))) {
    const message = own("maintanceTitle")?.value ?? "";
    block(AppConstants.UNDER_MAINTANENCE, message, { text: AppConstants.OK });
  } else {
    offerUpdate(flags, own);
  }
}

/** Reads the flags that switch services on and off, lock the app for maintenance or ask for an update. */
export async function fetchRemoteData() {
  try {
    await apply(await fetchFlags());
  } catch (error) {
    logError(error, "fetchRemoteData");
  }
}
