import { API_CONSTANTS } from "../api/constants";
import { send } from "../api/httpClient";
import type { RemoteConfig } from "../config/appConfig";
import { setRequiredAwsConfig } from "../config/configSlice";
import { GET_BUILD_MODE } from "../config/environment";
import { SERVER } from "../config/hosts";
import { secureStorage } from "../platform/secureStorage";
import { dispatch } from "../store/holder";
import { logError } from "../utils/logging/log";
import { decryptText } from "../utils/storage/crypto";

const STORED_AS = "awsSecretDetails";
const REQUEST_TIMEOUT = 15000;

/** What every device says before it is registered. */
const HEADERS = {
  shopid: "35",
  deviceid: "111",
  devicetype: "app",
  hash: "111",
  "Content-Type": "application/json",
};
const BODY = {
  isVisualSearch: 0,
  geoLocation: { latitude: 343, longitude: 343 },
  fcmToken: "111",
  version: 1.2,
  validateHash: false,
};

async function readStored(): Promise<RemoteConfig | null> {
  try {
    return JSON.parse((await secureStorage.read(STORED_AS)) ?? "null");
  } catch {
    return null; // unreadable is as good as absent: it will be fetched anew
  }
}

/** Puts the configuration into the store: the stored one of the last hour, else a new one. Says whether there is one. */
export async function initAwsDetails(): Promise<boolean> {
  const stored = await readStored();
  // Without its sign: the phone's clock may have been ahead when this was stored.
  const age = Math.abs(Date.now() - (stored?.lastFetchedTimestamp ?? 0));
  if (stored && age < API_CONSTANTS.AWS_FETCH_TIMEOUT && stored.awsEnv === GET_BUILD_MODE()) {
    return dispatch(setRequiredAwsConfig(stored));
  }
  return getAwsDetails();
}

/** Fetches, stores and applies a new configuration. Goes past the HTTP core, which sends nothing before there is one. */
async function getAwsDetails(): Promise<boolean> {
  try {
    const mode = GET_BUILD_MODE();
    const { data: answer } = await send<{ success?: boolean; results?: { results?: string[] } }>(
      {
        url: SERVER + API_CONSTANTS.AWS_SECRET_DETAILS,
        method: "post",
        headers: HEADERS,
        data: BODY,
      },
      REQUEST_TIMEOUT,
    );
    const cipherText = answer.results?.results?.[0];
    if (answer.success !== true || !cipherText) return false;

    // The record is JSON within JSON.
    const plain = decryptText(cipherText, API_CONSTANTS.AWS_DECRYPT_SECRET_KEY);
    const record: RemoteConfig = JSON.parse(JSON.parse(plain));
    // Without this address no call is sent: the app would stay empty for as long as the record is kept.
    if (!record.AppConfig?.APIBaseUrl) return false;

    const stamped = { ...record, lastFetchedTimestamp: Date.now(), awsEnv: mode };
    dispatch(setRequiredAwsConfig(stamped));
    await secureStorage.write(STORED_AS, JSON.stringify(stamped)).catch((error) => {
      logError(error, "remoteConfig", "store"); // it serves this run all the same
    });
    return true;
  } catch (error) {
    logError(error, "getAwsDetails");
    return false;
  }
}
