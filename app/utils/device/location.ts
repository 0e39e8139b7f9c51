import { hasLocationPermission } from "../../platform/location";

/** True when the permission is missing. */
export const checkLocPermission = async () => !(await hasLocationPermission());

type Anywhere = { latitude?: unknown; longitude?: unknown };

/** The position of a record as numbers. Back ends write 0 or nothing for "unknown". */
export function positionOf(record?: Anywhere) {
  const [latitude, longitude] = [Number(record?.latitude), Number(record?.longitude)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}
