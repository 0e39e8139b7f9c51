/*
 * Answers for a browser what the phone's system would tell: the bundle id follows from the build's
 * brand, and the device id is made once and kept in localStorage.
 */
import { version } from "../../package.json";
import type { BrandName } from "../config/brandKeys";
import { BrandTable } from "../config/brands";
import { SETTINGS } from "../config/settings";

// The browser shows what the Android app does.
export const PLATFORM: "android" | "ios" = "android";

export const getBundleId = () =>
  BrandTable[SETTINGS.buildBrand.toUpperCase() as BrandName]?.bundleId ?? "";

export const getAppVersion = () => version;

export async function getUniqueId() {
  const known = localStorage.getItem("deviceId");
  if (known) return known;
  // Eight bytes give 16 hex digits; without the padding, 10 would become "a" instead of "0a".
  const made = [...crypto.getRandomValues(new Uint8Array(8))]
    .map((byte) => byte.toString(16).padStart(2, "0"))
    .join("");
  localStorage.setItem("deviceId", made);
  return made;
}
