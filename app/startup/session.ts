import { API_CONSTANTS } from "../api/constants";
import type { ApiResponse } from "../api/http";
import { observeApi } from "../api/observers";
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
      // A late answer may be about the session before this one.
      const isCurrent = headers.devicetoken === getState().CoreReducers.deviceData.deviceToken;
      if (isCurrent && isSessionLost(response?.data as ApiResponse | undefined)) SessionApi();
    },
  });

/** Registers the device, or has the back end renew its session. */
async function verifyDeviceSession(forceLogout = false) {
  const { BrandReducer, CoreReducers, CoreUserReducer } = getState();
  const { deviceToken } = CoreReducers.deviceData;
  if (!deviceToken || deviceToken === UNREGISTERED.deviceToken) {
    // It registers with its first brand, or for the first call that needs it.
    if (BrandReducer.selectedApp) await dispatch(registerDevice());
  } else if (forceLogout && CoreUserReducer.isLoggedIn) {
    await dispatch(performLogout(true));
  } else {
    await SessionApi();
  }
}

/** Logs the device out if the last run ended amid a sign-in. */
async function undoBrokenSignIn() {
  if (!(await signInMark.isSet())) return;
  await dispatch(performLogout(true));
  await signInMark.clear();
}

/**
 * Once at the start: renews the session, which outlives a run, and follows what the maker's other apps on this phone
 * say: who is signed in there is signed in here.
 */
export async function verifyUserPresence(userIdentity?: string) {
  const brandAtStart = getState().BrandReducer.selectedApp;
  await undoBrokenSignIn();
  const identity = readSharedUserData(userIdentity);
  const { selectedApp } = getState().BrandReducer;
  const { isLoggedIn, customerId } = getState().CoreUserReducer;
  const isSame = identity?.customerId === customerId;
  try {
    if (!identity) {
      // A link may have chosen a brand meanwhile, which renews the session too.
      if (selectedApp === brandAtStart) await verifyDeviceSession();
    } else if (identity.customerId === 0) await verifyDeviceSession(true);
    // Before a brand is chosen there is none to look for in `loggedInApps`: then it has to be the same customer.
    else if (isLoggedIn && (selectedApp ? identity.loggedInApps.includes(selectedApp) : isSame)) {
      if (isSame) await verifyDeviceSession();
    } else await sharedSessionApi(identity);
  } catch (error) {
    logError(error, "App", "verifyUserPresence");
    await verifyDeviceSession();
  }
}
