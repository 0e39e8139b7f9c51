/*
 * Answers geocoding, autocomplete, place details and map tiles from the local list of areas, in
 * the JSON shapes that a caller of the map service reads. A coordinate goes through placeAt and a
 * pincode through placeOfPincode; both end in result, so a place found either way has the same
 * form. Autocomplete hands out an area's placeId, and the details route takes that id back and
 * gives the full address. Nothing is stored between requests.
 */
import { Hono } from "hono";
import {
  AREAS,
  type Area,
  areaOfPincode,
  isInIndia,
  kilometres,
  nearestFirst,
  type Point,
} from "./areas";
import { tile } from "./tiles";

const ABROAD = [
  { city: "Kathmandu", country: "Nepal", code: "NP", lat: 27.7, lng: 85.3 },
  { city: "Colombo", country: "Sri Lanka", code: "LK", lat: 6.9, lng: 79.9 },
  { city: "Dhaka", country: "Bangladesh", code: "BD", lat: 23.8, lng: 90.4 },
  { city: "Multan", country: "Pakistan", code: "PK", lat: 30.2, lng: 71.5 },
];

/**
 * Without a short name the long one serves for both, as with a city; a country passes its code.
 */
const part = (type: string, long_name: string, short_name = long_name) => ({
  types: [type, "political"],
  long_name,
  short_name,
});
const IN_INDIA = part("country", "India", "IN");

const result = (formatted_address: string, { lat, lng }: Point, ...parts: object[]) => ({
  formatted_address,
  address_components: parts,
  geometry: { location: { lat, lng } },
});

const inArea = ({ street, name, city, state, regionId }: Area, pincode: number, at: Point) =>
  result(
    `${street}, ${name}, ${city}, ${state} ${pincode}, India`,
    at,
    part("sublocality", name),
    part("locality", city),
    part("administrative_area_level_1", state, regionId),
    IN_INDIA,
    part("postal_code", String(pincode)),
  );

/** Around an area each ring has the next pincode. No order reaches the countryside, and the sea has no name. */
function placeAt(at: Point) {
  // Abroad only the nearest of the four cities counts, and only within 500 km. Beyond that there
  // is no result, which the route reports as ZERO_RESULTS.
  if (!isInIndia(at)) {
    const [near] = nearestFirst(ABROAD, at);
    if (!near || kilometres(at, near) > 500) return undefined;
    const { city, country, code } = near;
    return result(
      `${city}, ${country}`,
      at,
      part("locality", city),
      part("country", country, code),
    );
  }
  const [near] = nearestFirst(AREAS, at);
  // NaN makes the comparison below false, so an empty list of areas ends at the unnamed road too.
  const way = near ? kilometres(at, near) : Number.NaN;
  // Rings are 1.2 km wide: a point 5 km from an area at 560001 gets floor(4.17) = 4 and so 560005.
  // Below 60 km the addition stays at 49 or less.
  if (near && way < 60) return inArea(near, near.pincode + Math.floor(way / 1.2), at);
  // The same point gives the same pincode again: 23 by 80 is 1840, which leaves 841 and makes
  // 480841.
  const pincode = String(480000 + (Math.floor(at.lat * at.lng) % 999));
  return result(`Unnamed Road, ${pincode}, India`, at, IN_INDIA, part("postal_code", pincode));
}

function placeOfPincode(pincode: number) {
  const area = areaOfPincode(pincode);
  return area && inArea(area, pincode, area);
}

const described = ({ name, city, state }: Area) => `${name}, ${city}, ${state}, India`;
const prediction = (main_text: string, description: string, place_id: string) => ({
  description,
  place_id,
  structured_formatting: { main_text },
});

/** By the beginning of a name or a pincode; a whole address finds the area that it names. */
function predictions(typed: string) {
  const text = typed
    .trim()
    .toLowerCase()
    .replace(/ban?ga?lore/, "bengaluru");
  // The space before both texts makes a match start at a word, so "nagar" is found inside an
  // address but "agar" is not. Empty input leaves just the space, which fits every area, and the
  // first five are offered.
  const isBegun = (area: Area) =>
    ` ${described(area)} ${area.pincode}`.toLowerCase().includes(` ${text}`);
  const isNamed = ({ name, street }: Area) =>
    [name, street].some((word) => text.includes(word.toLowerCase()));
  // These are tried in order and the first list with anything in it wins; results are not mixed.
  const found = [
    AREAS.filter(isBegun),
    AREAS.filter(isNamed),
    [areaOfPincode(/\d{6}/.exec(text)?.[0])],
  ]
    .map((areas) => areas.filter((area) => area !== undefined))
    .find((areas) => areas.length > 0);
  return (found ?? [])
    .slice(0, 5)
    .map((area) => prediction(area.name, described(area), area.placeId));
}

const status = (found: unknown) => (found ? "OK" : "ZERO_RESULTS");

/** Answers as the map service does. */
export const maps = new Hono()
  .get("/api/geocode/json", (c) => {
    // "12.9,77.6" gives two numbers and is a position; "560001" leaves lng undefined and is a
    // pincode.
    const [first = 0, lng] = (c.req.query("address") ?? "").split(",").map(Number);
    const found = lng === undefined ? placeOfPincode(first) : placeAt({ lat: first, lng });
    return c.json({ status: status(found), results: found ? [found] : [] });
  })
  .get("/api/place/autocomplete/json", (c) => {
    const found = predictions(c.req.query("input") ?? "");
    return c.json({ status: status(found.length), predictions: found });
  })
  .get("/api/place/details/json", (c) => {
    const area = AREAS.find(({ placeId }) => placeId === c.req.query("place_id"));
    return c.json(
      area ? { status: "OK", result: inArea(area, area.pincode, area) } : { status: "NOT_FOUND" },
    );
  })
  .get("/tiles/:z{\\d+}/:x{\\d+}/:y{\\d+\\.svg}", (c) => {
    // The y parameter still ends in ".svg". parseInt stops at the dot, where Number would give
    // NaN.
    const { z, x, y } = c.req.param();
    return c.body(tile(Number(z), Number(x), Number.parseInt(y, 10)), 200, {
      "Content-Type": "image/svg+xml",
      "Cache-Control": "public, max-age=604800",
    });
  });
