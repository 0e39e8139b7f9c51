import { API_CONSTANTS } from "../../api/constants";
import { postDataApi } from "../../api/requests";
import { AppConstants } from "../../config/appConstants";
import { getUserInfo } from "../../screens/account/state/profileCalls";
import type { UserInfo } from "../../screens/account/state/profileSlice";
import { dispatch, getState } from "../holder";
import { runRequest } from "../requests/request";
import { type DeviceSessionResults, sessionReader } from "../session/coreSlice";
import { getUnqIdValue } from "../session/device";
import { replaceLostCart, storeSession } from "../session/session";
import type { LoginRecord } from "./coreUserSlice";
import { successLoginUpdate } from "./login";
import { performLogout } from "./logout";
import type { SharedUserData } from "./sharedRecord";

const loginRecord = (user: UserInfo): LoginRecord => ({
  conversion_factor: 1,
  currency_code: "inr",
  country_code: "IN",
  fcm_token: AppConstants.DEFAULT_FCM_TOKEN,
  geo_location: AppConstants.DEFAULT_GEO_LOCATION_DATA,
  cartId: user.cartId,
  isLoggedIn: user.isLoggedIn,
  customerId: user.id_customer,
  firstName: user.firstname,
  capillary_user_id: user.capillary_user_id,
  lastName: user.lastname,
  mobileNo: user.customer_mobile,
  email: user.email,
  gender: user.gender,
  isGuest: 0,
  profileImage: user.profile_image,
  registeredBrands: user.registeredBrands,
});

/** Signs in whoever is signed in to another of the maker's apps on this phone. */
export async function sharedSessionApi(shared: SharedUserData, keepCart = false) {
  const { customerId, deviceId, deviceToken } = shared;
  const own = getState().CoreReducers.deviceId || (await getUnqIdValue());
  // The back end finds the session by the other app's device and moves it to this one.
  const adoption = {
    deviceid: deviceId,
    deviceId,
    devicetoken: deviceToken,
    deviceToken,
    newDeviceId: own,
  };
  const answer = await dispatch(
    runRequest<DeviceSessionResults>({
      slice: "CoreSlice",
      thunk: "sharedSessionApi",
      reader: sessionReader,
      call: () => postDataApi(API_CONSTANTS.CHECK_SESSION, { customerId, ...adoption }, adoption),
      onSuccess: (results) => dispatch(storeSession(results, keepCart)),
    }),
  );
  if (!answer?.success || !answer.results) {
    // Without an answer nothing is known about the other app's login.
    if (answer && getState().CoreUserReducer.isLoggedIn) await dispatch(performLogout());
    return null;
  }
  const profile = await dispatch(getUserInfo({ customerId }));
  const user = profile?.results?.[0];
  if (!user) return answer;
  await dispatch(successLoginUpdate(loginRecord(user)));
  if (!keepCart) await replaceLostCart(answer.results, customerId);
  return answer;
}
