import * as v from "valibot";
import { AppConstants } from "../config/appConstants";
import { getAppBrandConfig } from "../config/environment";
import { send } from "./httpClient";
import { listOf, maybe, numeric, requiredListOf, text, textOrEmpty } from "./reading";

// The map service's look-ups. Each rejects when the service can't be asked or read; finding nothing is no failure.

export type Position = { latitude: number | string; longitude: number | string };

const TIMEOUT = 15000;

/** Goes past the app's HTTP core: the service gets none of our headers, and the call log doesn't get its key. */
async function ask<Answer>(query: string, value: string, reader: v.GenericSchema<unknown, Answer>) {
  const key = getAppBrandConfig().GoogleAPIKey;
  const url = `${query}${encodeURIComponent(value)}&key=${encodeURIComponent(key)}`;
  const { data } = await send<{ status?: string } | null>(
    { url, method: "get", headers: {} },
    TIMEOUT,
  ).catch(({ message }: Error) => {
    throw new Error(`The map service can't be reached: ${message}`);
  });
  const status = data?.status ?? "OK";
  if (!["OK", "ZERO_RESULTS", "NOT_FOUND"].includes(status)) {
    throw new Error(`The map service says ${status}`);
  }
  return v.parse(reader, data);
}

const geometry = v.pipe(
  v.looseObject({ location: v.looseObject({ lat: numeric, lng: numeric }) }),
  v.transform(({ location }) => ({ latitude: location.lat, longitude: location.lng })),
);

const geocodingReader = v.looseObject({
  results: requiredListOf(
    v.looseObject({
      formatted_address: textOrEmpty,
      address_components: listOf(
        v.looseObject({ long_name: textOrEmpty, short_name: textOrEmpty, types: listOf(text) }),
      ),
      geometry: maybe(geometry),
    }),
  ),
});

/** What the service knows about a pincode, or about "latitude,longitude". */
export async function geocode(address: string) {
  const [found] = (await ask(AppConstants.PLACES_URL, address, geocodingReader)).results;
  if (!found) return undefined;
  const part = (type: string) => found.address_components.find(({ types }) => types.includes(type));
  return {
    address: found.formatted_address,
    area: part("sublocality")?.long_name,
    city: part("locality")?.long_name,
    state: part("administrative_area_level_1")?.long_name,
    regionId: part("administrative_area_level_1")?.short_name,
    country: part("country")?.long_name,
    countryCode: part("country")?.short_name,
    pincode: part("postal_code")?.long_name,
    position: found.geometry,
  };
}

export type NamedPlace = NonNullable<Awaited<ReturnType<typeof geocode>>>;

export const placeAt = ({ latitude, longitude }: Position) => geocode(`${latitude},${longitude}`);

/** For reports, which do without the names when there are none. */
export const locationStoreData = async (position: Position): Promise<Partial<NamedPlace>> =>
  (await placeAt(position)) ?? {};

const predictionsReader = v.looseObject({
  predictions: requiredListOf(
    v.looseObject({
      description: text,
      place_id: text,
      structured_formatting: maybe(v.looseObject({ main_text: textOrEmpty })),
    }),
  ),
});

/** A suggestion stands in one list with saved addresses, so its fields bear their names. `city` is the description. */
type PlaceSuggestion = {
  address1: string;
  city: string;
  placeId: string;
  /** Keeps the description where a look-up of the place changes the other fields. */
  item: { description: string };
};

export async function suggestPlaces(typed: string): Promise<PlaceSuggestion[]> {
  const { predictions } = await ask(AppConstants.PLACE_AUTOCOMPLETE, typed, predictionsReader);
  return predictions.map(({ description, place_id, structured_formatting }) => ({
    address1: structured_formatting?.main_text ?? "",
    city: description,
    placeId: place_id,
    item: { description },
  }));
}

const detailsReader = v.looseObject({ result: maybe(v.looseObject({ geometry })) });

/** The position of a suggestion. */
export const getSelectedPlace = async (placeId: string) =>
  (await ask(AppConstants.PLACES_ID, placeId, detailsReader)).result?.geometry;
