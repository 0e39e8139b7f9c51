import { API_CONSTANTS } from "../../api/constants";
import { readCredentials, storeCredentials } from "../../platform/credentialBridge";
import type { UserInfo } from "../../screens/account/state/profileSlice";
import { toId } from "../../utils/ids";
import { logError } from "../../utils/logging/log";
import { decryptText, encryptText } from "../../utils/storage/crypto";
import { getState } from "../holder";
import type { LoginRecord } from "./coreUserSlice";

/** Who is signed in, as the maker's apps on one phone tell each other. */
export type SharedUserData = {
  loggedInApps: string[];
  defaultCtidentity: string;
  capillaryUserId: number | string;
  /** 0: the shopper signed out. */
  customerId: number;
  rcsid: string;
  secure_key: number | string;
  session_id: number | string;
  deviceId: string;
  deviceToken: string;
};

const isTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((item) => typeof item === "string");

/** Reads what another app wrote. Undefined unless it is such a record: its session is about to be taken over. */
export function readSharedUserData(cipherText?: string | null): SharedUserData | undefined {
  if (!cipherText) return undefined;
  try {
    const record = JSON.parse(decryptText(cipherText, API_CONSTANTS.AWS_DECRYPT_SECRET_KEY));
    const isValid =
      isTexts(record?.loggedInApps) &&
      /^\d+$/.test(String(record.customerId)) &&
      typeof record.deviceId === "string" &&
      typeof record.deviceToken === "string";
    return isValid ? { ...record, customerId: toId(record.customerId) } : undefined;
  } catch (error) {
    logError(error, "sharedRecord", "readSharedUserData");
  }
}

/** The record that the maker's apps on this phone wrote last. */
export async function getFromNative() {
  try {
    return readSharedUserData(await readCredentials());
  } catch (error) {
    logError(error, "sharedRecord", "getFromNative");
  }
}

type Sharing = { userData?: LoginRecord; userInfo?: UserInfo; reset?: boolean };

/** Tells the maker's other apps who signed in, or with `reset` that nobody is signed in any more. */
export async function shareUserData({ userData = {}, userInfo = {}, reset = false }: Sharing) {
  const { BrandReducer, CoreReducers } = getState();
  const apps = new Set(reset ? [] : (await getFromNative())?.loggedInApps);
  if (!reset && BrandReducer.selectedApp) apps.add(BrandReducer.selectedApp);
  const login = reset ? {} : userData;
  const profile = reset ? {} : userInfo;
  const record: SharedUserData = {
    loggedInApps: [...apps],
    defaultCtidentity: String(login.capillary_user_id || login.email || ""),
    capillaryUserId: (login.capillaryUserId as number | undefined) ?? 0,
    customerId: toId(login.customerId),
    rcsid: (login.rcsid as string | undefined) ?? "",
    secure_key: profile.secure_key ?? 0,
    session_id: profile.session_id ?? 0,
    deviceId: CoreReducers.deviceId,
    deviceToken: CoreReducers.deviceData.deviceToken,
  };
  try {
    await storeCredentials(
      encryptText(JSON.stringify(record), API_CONSTANTS.AWS_DECRYPT_SECRET_KEY),
    );
  } catch (error) {
    logError(error, "shareUserData", "Failed to share user data");
  }
}
