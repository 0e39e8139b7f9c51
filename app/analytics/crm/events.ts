/*
 * Turns an event key, a brand and named values into a CRM call. A reporter made by brandEvent maps
 * its details to values, renames them for the brand and passes them to send, which adds the
 * installed app and lets cleverTapFunction pick the account by that same brand.
 */
import { PLATFORM } from "../../platform/device";
import type { Fields } from "../../platform/sdks/interfaces";
import { reporter } from "../reporter";
import { cleverTapFunction, installedApp } from "./engine";
import { ofBrand, ofMaker, plain, type Values } from "./names";
import { CLEVERTAP_EVENT_NAME } from "./vocabulary";

export const report = reporter("enableCT");

/**
 * Null and undefined differ further on: cleverTapFunction turns undefined into an empty string,
 * while null reaches cleverTapCrossBrandCall and there means the selected brand.
 */
export type Brand = string | null | undefined;
export type EventKey = keyof typeof CLEVERTAP_EVENT_NAME;

export const Source = PLATFORM;
/**
 * Worked out once on loading. In the app with all brands the value is undefined, and filterObject
 * drops it.
 */
export const InstalledApp = plain({ InstalledApp: installedApp });

export const send = (event: EventKey, brand: Brand, properties: Fields, productId?: unknown) =>
  cleverTapFunction(
    CLEVERTAP_EVENT_NAME[event],
    { ...properties, ...InstalledApp },
    brand,
    productId,
  );

/** An event whose properties bear the brand's name. Its report takes the brand as the last detail. */
export const brandEvent = <Details extends unknown[]>(
  operation: string,
  event: EventKey,
  values: (...details: Details) => Values,
) =>
  report(operation, (...all: [...Details, brand: Brand]) => {
    // Callers must pass a brand, even an undefined one, or the last real detail would be taken for
    // it.
    const brand = all.at(-1) as Brand;
    send(event, brand, ofBrand(brand, values(...(all.slice(0, -1) as Details))));
  });

/** An event whose properties bear the maker's name. */
export const sendOfMaker = (event: EventKey, brand: Brand, values: Values) =>
  send(event, brand, ofMaker(values));
