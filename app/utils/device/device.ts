import { AppConstants } from "../../config/appConstants";
import { getUniqueId, PLATFORM } from "../../platform/device";
import { isOnline } from "../../platform/network";
import { md5Hex } from "../storage/crypto";

export const isAndroid = () => PLATFORM === "android";
export const isIOS = () => PLATFORM === "ios";

export const getuniqueIdValue = () => getUniqueId();
export const isInternetConnected = async () => isOnline();

/** What the registration of a device is signed with. */
export const createHash = (body?: object | null) =>
  body ? md5Hex(JSON.stringify(body)) : AppConstants.DEFAULT_FCM_TOKEN;
