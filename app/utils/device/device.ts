import { AppConstants } from "../../config/appConstants";
import { PLATFORM } from "../../platform/device";
import { md5Hex } from "../storage/crypto";

export const isAndroid = () => PLATFORM === "android";

/** What the registration of a device is signed with. */
export const createHash = (body?: object | null) =>
  body ? md5Hex(JSON.stringify(body)) : AppConstants.DEFAULT_FCM_TOKEN;
