import { getSelectedPlace, type NamedPlace, placeAt } from "../../../api/maps";
import { UIStrings } from "../../../config/uiStrings";
import { positionOf } from "../../../utils/device/location";
import type { LocationPlace } from "./hyperlocalSlice";

/** Whatever a shopper can name a place by: a saved address, a suggestion, or where the phone is. */
export type Place = {
  isSaved?: boolean;
  id_address?: number | string;
  placeId?: string;
  /** What the map service answered for a suggestion. */
  item?: { description: string };
  /** The whole address in one text, where it doesn't come in lines. */
  address?: string;
  firstname?: string;
  lastname?: string;
  phone_mobile?: string;
  address1?: string;
  address2?: string;
  address3?: string;
  address4?: string;
  city?: string;
  state?: string;
  country?: string;
  postcode?: number | string;
  region?: string;
  latitude?: number | string;
  longitude?: number | string;
};

/** Why a search shows nothing. */
export const PROBLEMS = {
  notChosen: "Please search for your place, and choose it from the list.",
  notFound: UIStrings.LOCATION_ADDRESS_ERROR,
  noStore: UIStrings.LOCATION_STORE_ERROR,
  noMap: "We can't look up places right now. Please try again.",
  noAnswer: UIStrings.SOMETHIN_WENT_GRONG,
  noPosition: "We couldn't tell where you are. Please search for your place.",
};

/** A suggestion that hasn't been looked up yet. */
export const isSuggestion = ({ placeId, country }: Place) => Boolean(placeId) && !country;

/** The parts that there are. */
export const listed = (...parts: unknown[]) => parts.filter(Boolean).join(", ");

/** A place in one short line. */
export function getAddress(place: Place) {
  const { placeId, item, address1, address2, city, state, country, postcode } = place;
  if (placeId && item?.description) return item.description;
  // What the map service writes as an address ends in the country.
  if (address1) return listed(address1, !address1.endsWith(`, ${country}`) && country);
  return listed(address2, city, state, country, postcode);
}

/** What the search for stores calls a place. */
export function searchWordOf(place: Place) {
  const { isSaved, address, address1, address2, city, state, country } = place;
  return isSaved ? listed(address1, address2, city, state, country) : city || address || "";
}

/** Where the shopper was found to be, as a place to search for. */
export const placeOfLocation = ({
  address,
  latitude,
  longitude,
  placeId,
}: LocationPlace): Place => ({
  address,
  latitude,
  longitude,
  placeId,
});

export const matchingAddresses = (saved: readonly Place[], text: string) =>
  saved.filter(({ address1, address2, address3, address4, city, state, country, postcode }) =>
    [address1, address2, address3, address4, city, state, country, String(postcode)].includes(text),
  );

/** Position, pincode and region of a place; the map service is asked for what isn't known. Rejects when it fails. */
export async function resolvePlace(place: Place) {
  const isKnown = place.isSaved || Boolean(place.postcode && place.region);
  const position =
    place.placeId && !isKnown ? await getSelectedPlace(place.placeId) : positionOf(place);
  const named: NamedPlace | undefined = position && !isKnown ? await placeAt(position) : undefined;
  return {
    ...position,
    postcode: named?.pincode ?? place.postcode,
    region: named?.regionId ?? place.region,
    named,
  };
}
