/*
 * Tells whether the location permission is missing, and turns a position into address fields with
 * one request to the map service. The two are independent: the look-up doesn't check the
 * permission.
 */
import { apiClient } from "../api/http";
import { AppConstants } from "../config/appConstants";
import { getAppBrandConfig } from "../config/environment";
import { hasLocationPermission } from "../platform/location";

/** True when the permission is missing. */
export const checkLocPermission = async () => !(await hasLocationPermission());

type AddressPart = { long_name: string; short_name: string; types: string[] };
type Geocoding = {
  results?: {
    formatted_address?: string;
    address_components?: AddressPart[];
    geometry?: { location?: { lat: number; lng: number } };
  }[];
};
export type Position = { latitude: number | string; longitude: number | string };

/** The address of a position. Rejects when the service can't be asked. */
export async function locationStoreData({ latitude, longitude }: Position) {
  const key = getAppBrandConfig().GoogleAPIKey;
  const answer = await apiClient.get<Geocoding>(
    `${AppConstants.PLACES_URL}${latitude},${longitude}&key=${key}`,
  );
  // An empty answer becomes a rejection, so callers can tell it from a position without a known
  // address.
  if (!answer) throw new Error("The map service can't be reached");
  // Only the first result counts. With an empty list, every field below is undefined and nothing
  // throws.
  const place = answer.data.results?.[0];
  // A component can carry several types, so one with "locality" among them gives the city.
  const part = (type: string) =>
    place?.address_components?.find(({ types }) => types.includes(type));
  return {
    address: place?.formatted_address,
    city: part("locality")?.long_name,
    state: part("administrative_area_level_1")?.long_name,
    pincode: part("postal_code")?.short_name,
    latitude: place?.geometry?.location?.lat,
    longitude: place?.geometry?.location?.lng,
  };
}
