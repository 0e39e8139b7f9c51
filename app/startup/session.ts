import { API_CONSTANTS } from "../api/constants";
import type { ApiResponse } from "../api/http";
import { observeApi } from "../api/observers";
import { resetIsNavigated } from "../store/brand/brandSlice";
import { dispatch, getState } from "../store/holder";
import { UNREGISTERED } from "../store/session/coreSlice";
import { registerDevice } from "../store/session/device";
import { isSessionLost, SessionApi } from "../store/session/session";
import { performLogout } from "../store/signIn/logout";
import { sharedSessionApi } from "../store/signIn/sharedLogin";
import { readSharedUserData } from "../store/signIn/sharedRecord";
import { signInMark } from "../store/signIn/signInMark";
import { logError } from "../utils/logging/log";

/** Any call may be the first to hear that the back end has forgotten this device. Then its session is asked for anew. */
export const watchSession = () =>
  observeApi({
    finished({ route, headers, response }) {
      if (route === API_CONSTANTS.CHECK_SESSION) return;
      // What is late may mean the session before.
      const isOfToday = headers.devicetoken === getState().CoreReducers.deviceData.deviceToken;
      if (isOfToday && isSessionLost(response?.data as ApiResponse | undefined)) SessionApi();
    },
  });

/** Registers the device, or has the back end renew its session. */
async function verifyDeviceSession(forceLogout = false) {
  const { BrandReducer, CoreReducers, CoreUserReducer } = getState();
  const { shop_id } = BrandReducer.selectedBrandConfig;
  if (!shop_id) return;
  dispatch(resetIsNavigated());
  const { deviceToken } = CoreReducers.deviceData;
  if (!deviceToken || deviceToken === UNREGISTERED.deviceToken) {
    await dispatch(registerDevice(shop_id));
  } else if (forceLogout && CoreUserReducer.isLoggedIn) {
    await dispatch(performLogout(true));
  } else {
    await SessionApi();
  }
}

let undoing: Promise<void> | undefined;

/** Logs the device out if the last run ended amid a sign-in. The start and the choice of a brand may both ask. */
function undoBrokenSignIn() {
  const undo = async () => {
    if (!(await signInMark.isSet())) return;
    await dispatch(performLogout(true));
    await signInMark.clear();
  };
  undoing ??= undo().finally(() => {
    undoing = undefined;
  });
  return undoing;
}

/**
 * The session outlives a run; the choice of a brand and the back end's switches don't. Profile, bag and addresses
 * can be opened before a brand is chosen, so a known device asks for its session at once.
 */
export async function resumeSession() {
  await undoBrokenSignIn();
  const { BrandReducer, CoreReducers } = getState();
  const isKnown = CoreReducers.deviceData.deviceToken !== UNREGISTERED.deviceToken;
  // A link may have chosen one meanwhile, which asks too.
  if (isKnown && !BrandReducer.selectedApp) await SessionApi();
}

/** Follows what the maker's other apps on this phone say: who is signed in there is signed in here. */
export async function verifyUserPresence(userIdentity?: string) {
  await undoBrokenSignIn();
  const identity = readSharedUserData(userIdentity);
  const { selectedApp } = getState().BrandReducer;
  const { isLoggedIn, customerId } = getState().CoreUserReducer;
  try {
    if (!identity) await verifyDeviceSession();
    else if (identity.customerId === 0) await verifyDeviceSession(true);
    else if (isLoggedIn && selectedApp && identity.loggedInApps.includes(selectedApp)) {
      if (identity.customerId === customerId) await verifyDeviceSession();
    } else await sharedSessionApi(identity);
  } catch (error) {
    logError(error, "App", "verifyUserPresence");
    await verifyDeviceSession();
  }
}
