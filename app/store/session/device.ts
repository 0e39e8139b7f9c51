import { API_CONSTANTS } from "../../api/constants";
import { type ApiResponse, apiClient } from "../../api/http";
import { selectedShopId } from "../../api/standard";
import { AppConstants } from "../../config/appConstants";
import { GET_APP_BRAND_CONFIG, GET_APP_CONFIG } from "../../config/environment";
import { getUniqueId } from "../../platform/device";
import { setLatLongConfig, setShowSessionMap } from "../../screens/location/state/addressSlice";
import { createHash } from "../../utils/device/device";
import { logError } from "../../utils/logging/log";
import { randomHex } from "../../utils/storage/crypto";
import { runRequest } from "../requests/request";
import { setInitialLogin, setShowCaptcha } from "../signIn/loginSlice";
import type { AppThunk } from "../store";
import {
  type DeviceSessionResults,
  sessionReader,
  setCricketCampaign,
  setDeviceData,
  setDeviceId,
  setExpressDelivery,
  setymAuthToken,
  UNREGISTERED,
} from "./coreSlice";

/** The phone's own id and the brand of the app: each of the maker's apps is a device of its own. */
export const getUnqIdValue = async () =>
  `${await getUniqueId()}${GET_APP_BRAND_CONFIG()?.brandKey ?? ""}`;

export const fetchUniqueId = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    dispatch(setDeviceId(await getUnqIdValue()));
  } catch (error) {
    logError(error, "CoreSlice", "fetchUniqueId");
  }
};

/** Takes over what the back end switches on and off with each registration and session. */
export const storeSwitches =
  (results: DeviceSessionResults): AppThunk =>
  (dispatch) => {
    const popUp = (type: string) =>
      results.popUpConfiguration?.find((entry) => entry.type === type)?.app;
    dispatch(setInitialLogin(popUp("Close Button")));
    dispatch(setShowCaptcha(popUp("Captcha")));
    dispatch(setShowSessionMap(1));
    dispatch(setLatLongConfig(results.latlongConfiguration));
    // Goes to the chat service, so nothing that opens the session may be in it.
    dispatch(setymAuthToken(`${randomHex(8)}${Date.now()}`));
    dispatch(setExpressDelivery(results.expressDelivery ?? false));
    dispatch(setCricketCampaign(results.cricketCampaign ?? false));
  };

const register =
  (shopId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      runRequest<DeviceSessionResults>({
        slice: "CoreSlice",
        thunk: "registerDevice",
        reader: sessionReader,
        call: async () => {
          const deviceId = await getUnqIdValue();
          dispatch(setDeviceId(deviceId));
          // The hash is made of this very text, so the order of the fields counts.
          const body = {
            fcmToken: AppConstants.DEFAULT_FCM_TOKEN,
            validateHash: false,
            geoLocation: AppConstants.DEFAULT_GEO_LOCATION_DATA,
            deviceId,
            deviceType: API_CONSTANTS.APP,
            isVisualSearch: 0,
            version: AppConstants.APP_VERSION,
          };
          return apiClient.post<ApiResponse<DeviceSessionResults>>(
            GET_APP_CONFIG()?.APIBaseUrl ?? "",
            API_CONSTANTS.REGISTER_DEVICE,
            { shopId, hash: createHash(body) },
            null,
            body,
          );
        },
        onSuccess: (results, answer) => {
          dispatch(setDeviceData({ data: answer }));
          dispatch(storeSwitches(results));
        },
      }),
    );
  };

let registering: Promise<void> | undefined;

/** Makes the device known to the back end. Ends when its new token is stored, or when that failed. */
export const registerDevice =
  (shopId?: number): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const shop = shopId || selectedShopId(getState());
    // The start of the app and the choice of a brand may both ask for it.
    registering ??= dispatch(register(shop)).finally(() => {
      registering = undefined;
    });
    return registering;
  };

/** A start without a connection leaves the device unregistered; whoever needs it then asks here. Says whether it was already. */
export const ensureRegistered = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { deviceToken } = getState().CoreReducers.deviceData;
  if (deviceToken !== UNREGISTERED.deviceToken) return true;
  await dispatch(registerDevice());
  return false;
};
