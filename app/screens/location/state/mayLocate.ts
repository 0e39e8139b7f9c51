import { requestLocationPermission } from "../../../platform/permissions";
import { dispatch } from "../../../store/holder";
import { startLocationModal, stopLocationModal } from "./locationModalSlice";

/** For "Locate Me": asks for the permission, and has the banner say so when it is missing. */
export async function mayLocate() {
  const isGranted = await requestLocationPermission();
  dispatch(isGranted ? stopLocationModal() : startLocationModal());
  return isGranted;
}
