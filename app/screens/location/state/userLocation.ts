import { useEffect } from "react";
import { API_CONSTANTS } from "../../../api/constants";
import { placeAt } from "../../../api/maps";
import { asSent, maybe, recordOf, text } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { inStoreChoice } from "../../../api/standard";
import { AppConstants } from "../../../config/appConstants";
import { currentPosition } from "../../../platform/location";
import { useHyperlocalState } from "../../../store/accessors";
import { dispatch, getState } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";
import {
  type ExpressDeliveryAddress,
  setExpressDeliveryAddress,
  setRegion,
} from "../../../store/signIn/coreUserSlice";
import { positionOf } from "../../../utils/device/location";
import { logError } from "../../../utils/logging/log";

const coordinatesReader = recordOf({
  latitude: asSent,
  longitude: asSent,
  postcode: asSent,
  city: text,
  regionId: text,
});

/** The address that is the shopper's default, or to which the last order went. */
export async function getDefaultOrLastOrderDeveliveryAddress() {
  const answer = await dispatch(
    customerRequest<ExpressDeliveryAddress | undefined>({
      slice: "HyperlocalSlice",
      thunk: "getDefaultOrLastOrderDeveliveryAddress",
      call: () => postDataApi(API_CONSTANTS.COORDINATES),
      reader: maybe(coordinatesReader),
    }),
  );
  return (answer?.success && answer.results) || undefined;
}

const storeRegion = (region = "") => dispatch(setRegion({ region }));

export const storeExpressDeliveryAddress = (expressDeliveryAddress: ExpressDeliveryAddress) =>
  dispatch(setExpressDeliveryAddress({ expressDeliveryAddress }));

/** The region in which the phone is. */
async function getUserLocation() {
  try {
    // Seldom needed, and it brings the adapters of all permissions with it.
    const { requestLocationPermission } = await import("../../../platform/permissions");
    if (!(await requestLocationPermission())) return;
    const place = await placeAt(await currentPosition());
    if (place && !inStoreChoice(getState())) storeRegion(place.regionId);
  } catch (error) {
    logError(error, "StoreLocatorCollection", "findMyCoordinates");
  }
}

/** Stock, prices and delivery promises hold for a region: that of the chosen store, else the shopper's own. */
export async function handleUserLocationFetchAndLoginFlow() {
  const state = getState();
  const choice = inStoreChoice(state);
  if (choice) {
    storeRegion(choice.store?.regionId || AppConstants.DEFAULT_REGION_ID);
    return;
  }
  const { isLoggedIn, expressDeliveryAddress } = state.CoreUserReducer;
  if (positionOf(expressDeliveryAddress) || !isLoggedIn) return;

  const address = await getDefaultOrLastOrderDeveliveryAddress();
  if (address) storeExpressDeliveryAddress(address);
  if (address?.regionId) storeRegion(address.regionId);
  else await getUserLocation();
}

/** Keeps the region in step with the store choices. */
export function UserLocation() {
  const { brandStoreData } = useHyperlocalState();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choices only trigger
  useEffect(() => void handleUserLocationFetchAndLoginFlow(), [brandStoreData]);
  return null;
}
