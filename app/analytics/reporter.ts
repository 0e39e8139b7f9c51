import { getReduxStore } from "../store/holder";
import { logError } from "../utils/logging/log";

type Switch = "enableCT" | "enableAdobe" | "enableAppsFlyer" | "enableGA4";

export const isOn = (name: Switch) => getReduxStore()?.getState().CoreReducers[name] === true;

/**
 * Makes a report out of what sends it. It goes out only while its service is switched on,
 * and no failure ever reaches the screen that reports.
 */
export const reporter =
  (service?: Switch) =>
  <Details extends unknown[]>(name: string, send: (...details: Details) => unknown) =>
  async (...details: Details): Promise<void> => {
    try {
      if (!service || isOn(service)) await send(...details);
    } catch (error) {
      logError(error, name);
    }
  };
