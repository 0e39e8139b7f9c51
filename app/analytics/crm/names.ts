/*
 * Renames the keys used in code to the property names the CRM accounts know. One generic renamer,
 * given a table and a way to form the name, yields all the forms; the values pass through
 * untouched.
 */
import { CLEVERTAP_COMMON_NAME, CLEVERTAP_KEY_NAME } from "./vocabulary";

/**
 * For the brand "gr" a name "City" becomes "City GR"; without a brand it stays "City", just as
 * plain gives it.
 */
const getBrandKeyName = (name: string, brand?: string | null) =>
  brand ? `${name} ${brand.toUpperCase()}` : name;
const getCentralKeyName = (name: string) => `${name} DORVANE`;

export type Values = Partial<Record<keyof typeof CLEVERTAP_KEY_NAME, unknown>>;
type CommonValues = Partial<Record<keyof typeof CLEVERTAP_COMMON_NAME, unknown>>;

/**
 * A key with an undefined value is renamed too; dropping empties is left to filterObject. The key
 * must be in the table, or the property would be named after undefined.
 */
const named =
  <K extends string>(table: Readonly<Record<K, string>>, form = (name: string) => name) =>
  (values: Partial<Record<K, unknown>>) =>
    Object.fromEntries(
      Object.entries(values).map(([key, value]) => [form(table[key as K]), value]),
    );

// The CRM accounts know each property in one of four forms, which differ from event to event.

export const ofBrand = (brand: string | null | undefined, values: Values) =>
  named(CLEVERTAP_KEY_NAME, (name) => getBrandKeyName(name, brand))(values);
export const ofMaker: (values: Values) => Record<string, unknown> = named(
  CLEVERTAP_KEY_NAME,
  getCentralKeyName,
);
export const plain: (values: Values) => Record<string, unknown> = named(CLEVERTAP_KEY_NAME);
export const common: (values: CommonValues) => Record<string, unknown> =
  named(CLEVERTAP_COMMON_NAME);

/** The phone's date as 31/12/2026 and its time as 18:45. */
export function dateAndTime() {
  // Both values come from one instant, so they can't fall on either side of midnight. The fixed
  // locale keeps their form the same whatever language the phone uses.
  const now = new Date();
  return {
    Date: now.toLocaleDateString("en-GB"),
    Time: now.toLocaleTimeString("en-GB", { hour: "2-digit", minute: "2-digit" }),
  };
}
