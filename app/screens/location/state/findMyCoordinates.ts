/*
 * Works out a place and a postcode for the hyperlocal state. With the permission, the phone's
 * position goes from `findMyCoordinates` to `fetchPlaceData`, which looks up its place and stores
 * it. Both steps read through the cache, so a repeat within the hour can do without the device and
 * the map service.
 */
import { CTUsersLocation } from "../../../analytics/crm/delivery";
import { type Position, placeAt } from "../../../api/maps";
import { AppConstants } from "../../../config/appConstants";
import { currentPosition } from "../../../platform/location";
import { requestLocationPermission } from "../../../platform/permissions";
import { getSavedAddress } from "../../../store/requests/sharedRequests";
import type { AppThunk } from "../../../store/store";
import { positionOf } from "../../../utils/device/location";
import { logError } from "../../../utils/logging/log";
import { CacheHelper } from "../../../utils/storage/cache";
import { setCTUserLocation, setLocatedPostCode, setLocationPlaces } from "./hyperlocalSlice";

const AN_HOUR = 3600;

/**
 * `void` turns a caught error into undefined, which the callers test for.
 */
const logged = (error: unknown) => void logError(error, "HyperlocalSlice", "findMyCoordinates");

/**
 * `load` runs only on a null or undefined entry; when it rejects, nothing is saved, and the next
 * call tries again.
 */
const cached = async <Value>(key: string, load: () => Promise<Value>) =>
  (await CacheHelper.getCache<Value>(key)) ?? CacheHelper.saveCache(key, await load(), AN_HOUR);

const fetchPlaceData =
  (position: Position): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const key = `fetchPlaceData_${position.latitude}_${position.longitude}`;
    const place = await cached(key, () => placeAt(position)).catch(logged);
    if (!place) return;
    const { pincode, address, regionId, city, state } = place;
    dispatch(setLocationPlaces({ post_code: pincode, address, regionId, ...place.position }));
    // The slice ignores this while a brand's store is on; otherwise an unknown pincode clears the
    // postcode.
    dispatch(setLocatedPostCode(pincode ?? ""));
    const { hyperlocalReducer, BrandReducer } = getState();
    // Read after the look-up. The flag goes false below, so later runs don't report the town until
    // it is set again.
    if (!hyperlocalReducer.ctUserLocationCall) return;
    CTUsersLocation(city, state, BrandReducer.selectedApp);
    dispatch(setCTUserLocation(false));
  };

async function defaultPostcode(customerId: number) {
  const addresses = (await getSavedAddress({ customerId }))?.results?.[0]?.addresses;
  return addresses?.find(({ default_address }) => default_address === 1)?.postcode;
}

/** Finds the shopper's place: where the phone is, else by their default address, else a fixed one. */
export const findMyCoordinates = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (await requestLocationPermission()) {
    const locate = async () => positionOf(await currentPosition());
    const position = await cached("findMyCoordinates", locate).catch(logged);
    // With the permission but no position, the fixed place below is used; the default address
    // isn't tried.
    if (position) return dispatch(fetchPlaceData(position));
  } else {
    const { isLoggedIn, customerId } = getState().CoreUserReducer;
    const postcode = isLoggedIn && (await defaultPostcode(customerId));
    // Sets the postcode alone; `locationPlaces` stays as it was.
    if (postcode) return void dispatch(setLocatedPostCode(postcode));
  }
  dispatch(setLocationPlaces(AppConstants.DEFAULT_ADDRESS_DATA));
};
