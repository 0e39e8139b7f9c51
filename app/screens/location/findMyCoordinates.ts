/*
 * Asks for the location permission, turns the phone's position into a place and puts that place in
 * the store. A refusal ends it quietly and leaves the stored place as it was.
 */
import { currentPosition } from "../../platform/location";
import { requestLocationPermission } from "../../platform/permissions";
import type { AppThunk } from "../../store/store";
import { locationStoreData } from "../../utils/location";
import { logError } from "../../utils/log";
import { setLocationPlaces } from "./hyperlocalSlice";

/** Finds the shopper's place, if they let the app know where they are. */
export const findMyCoordinates = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!(await requestLocationPermission())) return;
  try {
    const { pincode, ...place } = await locationStoreData(await currentPosition());
    const { address, latitude, longitude } = place;
    // `pincode` is stored as `post_code`, and other fields of the answer are left behind.
    dispatch(setLocationPlaces({ post_code: pincode, address, latitude, longitude }));
  } catch (error) {
    logError(error, "HyperlocalSlice", "findMyCoordinates");
  }
};
