import { geocode, type NamedPlace, placeAt } from "../../../api/maps";
import { currentPosition } from "../../../platform/location";
import { dispatch } from "../../../store/holder";
import { positionOf } from "../../../utils/device/location";
import { logError } from "../../../utils/logging/log";
import { getMessage } from "../../../utils/text/messages";
import { getDeliveryPincodeApi } from "../state/deliveryAddressCalls";
import { isSuggestion, type Place, PROBLEMS, resolvePlace } from "../state/places";

/** A place, or what is wrong with it. */
type Outcome = { place?: Place; problem?: string };

const linesOf = (named?: NamedPlace): Place => ({
  address1: named?.address,
  city: named?.city,
  state: named?.state,
  country: named?.country,
  postcode: named?.pincode,
  region: named?.regionId,
});

const logged = (error: unknown) => void logError(error, "ExpressChangeLocation");

/** Where the phone is. */
export async function getCurrLocation(): Promise<Outcome> {
  const position = await currentPosition().catch(logged);
  if (!position) return { problem: PROBLEMS.noPosition };
  const named = await placeAt(position).catch(logged);
  return named ? { place: { ...linesOf(named), ...position } } : { problem: PROBLEMS.noMap };
}

/** A suggestion lacks all but its name, and a saved address may lack its position. */
async function completed({ isSaved, ...place }: Place): Promise<Place> {
  if (isSuggestion(place)) {
    const { named, latitude, longitude } = await resolvePlace(place);
    return { ...place, ...linesOf(named), latitude, longitude };
  }
  if (positionOf(place) || !place.postcode) return place;
  const named = await geocode(String(place.postcode));
  return { ...place, ...linesOf(named), ...named?.position };
}

/** The place as it is to be kept, if orders reach it. It may still lack its city. */
export async function servedPlace(picked: Place): Promise<Outcome> {
  const place = await completed(picked).catch(logged);
  if (!place) return { problem: PROBLEMS.noMap };
  if (!place.postcode) return { problem: PROBLEMS.notFound };
  const query = { pincode: place.postcode, storeCode: "", customerId: "" } as const;
  const answer = await dispatch(getDeliveryPincodeApi(query));
  if (!answer?.success) return { problem: getMessage(answer?.msg) || PROBLEMS.noAnswer };
  return { place, problem: place.city ? "" : PROBLEMS.notFound };
}
