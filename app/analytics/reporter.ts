import { getReduxStore } from "../store/holder";
import { logError } from "../utils/logging/log";

type ServiceFlag = "enableCT" | "enableAdobe" | "enableAppsFlyer" | "enableGA4";

export const isOn = (name: ServiceFlag) => getReduxStore()?.getState().CoreReducers[name] === true;

/**
 * Makes a report out of what sends it. It goes out only while its service is switched on,
 * and no failure ever reaches the screen that reports.
 */
export const reporter =
  (service?: ServiceFlag) =>
  <Details extends unknown[]>(name: string, send: (...details: Details) => unknown) =>
  async (...details: Details): Promise<void> => {
    try {
      if (!service || isOn(service)) await send(...details);
    } catch (error) {
      logError(error, name);
    }
  };
