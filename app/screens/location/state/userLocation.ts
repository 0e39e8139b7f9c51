import { useEffect } from "react";
import { API_CONSTANTS } from "../../../api/constants";
import { type Position, placeAt } from "../../../api/maps";
import { asSent, maybe, recordOf, text } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { inStoreChoice } from "../../../api/standard";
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

async function phonePosition() {
  // Seldom needed, and it brings the adapters of all permissions with it.
  const { requestLocationPermission } = await import("../../../platform/permissions");
  return (await requestLocationPermission()) ? currentPosition() : undefined;
}

/** Stores the region of a position; without one, that in which the phone is. */
async function locateRegion(known?: Position) {
  try {
    const position = known ?? (await phonePosition());
    const place = position && (await placeAt(position));
    if (place) storeRegion(place.regionId);
  } catch (error) {
    logError(error, "StoreLocatorCollection", "findMyCoordinates");
  }
}

/** Keeps where express orders go, and the region that this lies in. */
export async function storeExpressDeliveryAddress(address: ExpressDeliveryAddress) {
  dispatch(setExpressDeliveryAddress({ expressDeliveryAddress: address }));
  const region = address.regionId || address.region;
  if (region) storeRegion(region);
  else await locateRegion(positionOf(address));
}

/** Finds out where a customer is, unless that is known or a chosen store's region counts. */
export async function handleUserLocationFetchAndLoginFlow() {
  const state = getState();
  const { isLoggedIn, expressDeliveryAddress } = state.CoreUserReducer;
  if (inStoreChoice(state) || !isLoggedIn || positionOf(expressDeliveryAddress)) return;
  const address = await getDefaultOrLastOrderDeveliveryAddress();
  await (address ? storeExpressDeliveryAddress(address) : locateRegion());
}

/** Once a store is left, the shopper's own region must be known. */
export function UserLocation() {
  const { brandStoreData } = useHyperlocalState();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choices only trigger
  useEffect(() => void handleUserLocationFetchAndLoginFlow(), [brandStoreData]);
  return null;
}
