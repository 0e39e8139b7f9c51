import { masked } from "./mask";

// A shipped build writes nothing. Tests stay quiet too.
const writer =
  (method: "log" | "debug" | "info" | "warn" | "error") =>
  (...details: unknown[]): void => {
    if (process.env.NODE_ENV === "development") console[method](...details.map(masked));
  };

export const log = writer("log");
export const logDebug = writer("debug");
export const logInfo = writer("info");
export const logWarning = writer("warn");
/** The caught error first, then the slice or component, the function, and further details. */
export const logError = writer("error");
