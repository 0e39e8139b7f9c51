import { resetIsNavigated } from "../store/brandSlice";
import { UNREGISTERED } from "../store/coreSlice";
import { registerDevice } from "../store/device";
import { dispatch, getState } from "../store/holder";
import { performLogout } from "../store/logout";
import { SessionApi } from "../store/session";
import { sharedSessionApi } from "../store/sharedLogin";
import { readSharedUserData } from "../store/sharedRecord";
import { logError } from "../utils/log";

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

/** Follows what the maker's other apps on this phone say: who is signed in there is signed in here. */
export async function verifyUserPresence(userIdentity?: string) {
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
