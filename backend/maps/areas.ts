/*
 * Stands in for a map service with a fixed table of areas and some plane geometry. Each row is
 * completed once, at loading, with the city, state and region of its pincode. Other code can then
 * look up areas by distance or by pincode, and ask whether a point lies within a rough outline of
 * the country.
 */
import { AppConstants } from "../../app/config/appConstants";
import { placeOf } from "../account/addresses";

type Row = readonly [name: string, pincode: number, street: string, lat: number, lng: number];
export type Point = { lat: number; lng: number };

const area = ([name, pincode, street, lat, lng]: Row) => {
  // A pincode without a known place gives empty texts, so the fields are always there.
  const { city = "", state = "", regionId = "" } = placeOf(pincode) ?? {};
  // One pincode shares its id with the app's default address, so both mean the same place. The
  // other ids come from the pincode alone, so a pincode may stand in the tables only once.
  const placeId =
    pincode === 560001 ? AppConstants.DEFAULT_ADDRESS_DATA.placeId : `area-${pincode}`;
  return { name, pincode, street, lat, lng, city, state, regionId, placeId };
};

export type Area = ReturnType<typeof area>;

/** Where the brands have stores. */
export const SHOPPING_AREAS = (
  [
    ["Indiranagar", 560038, "100 Feet Road", 12.9719, 77.6412],
    ["Jayanagar", 560041, "11th Main Road", 12.925, 77.5938],
    ["Koramangala", 560095, "80 Feet Road", 12.9352, 77.6245],
    ["Bandra West", 400050, "Linking Road", 19.0596, 72.8295],
    ["Colaba", 400005, "Causeway", 18.9067, 72.8147],
    ["Connaught Place", 110001, "Inner Circle", 28.6315, 77.2167],
    ["Saket", 110017, "Press Enclave Marg", 28.5245, 77.2066],
    ["T. Nagar", 600017, "Usman Road", 13.0418, 80.2341],
    ["Banjara Hills", 500034, "Road No. 2", 17.4126, 78.4482],
    ["Park Street", 700016, "Camac Street", 22.5535, 88.3518],
    ["Navrangpura", 380009, "C. G. Road", 23.0365, 72.5611],
    ["C-Scheme", 302001, "M. I. Road", 26.9124, 75.7873],
    ["Koregaon Park", 411001, "North Main Road", 18.5362, 73.8939],
  ] satisfies Row[]
).map(area);

/** All that the map knows by name. */
export const AREAS = SHOPPING_AREAS.concat(
  (
    [
      ["Ashok Nagar", 560001, "M. G. Road", 12.9756, 77.6066],
      ["Bellandur", 560103, "Outer Ring Road", 12.9352, 77.6946],
      ["Malleshwaram", 560003, "Sampige Road", 13.0031, 77.5643],
      ["Andheri East", 400069, "Sahar Road", 19.1136, 72.8697],
      ["Dwarka", 110075, "Sector 10 Road", 28.5823, 77.05],
      ["Adyar", 600020, "Lattice Bridge Road", 13.0012, 80.2565],
    ] satisfies Row[]
  ).map(area),
);

/**
 * A degree of latitude is about 111 km, and one of longitude shrinks with the cosine of the
 * latitude. Indiranagar to Koramangala: 0.0367 and 0.0167 × 0.974 degrees, together 0.0401, or
 * about 4.5 km. The earth is taken as flat, which is good enough for comparing places nearby.
 */
export const kilometres = (one: Point, other: Point) =>
  111 *
  Math.hypot(one.lat - other.lat, (one.lng - other.lng) * Math.cos((one.lat * Math.PI) / 180));

/**
 * Sorts a copy, as the shared lists must keep their order.
 */
export const nearestFirst = <Place extends Point>(places: readonly Place[], to: Point) =>
  [...places].sort((a, b) => kilometres(to, a) - kilometres(to, b));

/** The area of a pincode, or that with the closest one in its city. */
export const areaOfPincode = (pincode: unknown) =>
  AREAS.filter(({ city }) => city === placeOf(pincode)?.city).sort(
    (a, b) => Math.abs(a.pincode - Number(pincode)) - Math.abs(b.pincode - Number(pincode)),
  )[0];

/** The border of India, roughly. */
// biome-ignore format: a drawing
export const INDIA: readonly Point[] = ([
  [35, 74], [35.5, 77.5], [32.5, 79], [30.2, 81], [28.8, 80.1], [27.3, 84], [26.4, 88], [28, 88.6], [26.8, 89.8],
  [27, 92], [29.2, 95], [28, 97.2], [26, 95], [22, 93], [24, 91.5], [25.2, 92], [26, 88.6], [21.6, 89],
  [21.3, 87], [19.5, 85.5], [16.4, 82.2], [15.6, 80.3], [13, 80.5], [10.3, 79.9], [8, 77.5], [10, 76.1],
  [15.5, 73.6], [18.7, 72.6], [21.2, 72.5], [20.7, 70.9], [22.3, 68.9], [23.8, 68.3], [24.4, 71], [27.3, 69.6],
  [28, 71.9], [31, 74.6], [32.5, 74.7],
] as const).map(([lat, lng]) => ({ lat, lng }));

/** From inside, a line to the east crosses the border an odd number of times. */
export const isInIndia = ({ lat, lng }: Point) =>
  INDIA.filter((to, at) => {
    // For the first corner, at(-1) gives the last one, which closes the outline.
    const from = INDIA.at(at - 1) ?? to;
    // The longitude at which this side reaches the point's latitude. A level side would divide by
    // zero, but the first half of the next condition rules it out.
    const crossing = from.lng + ((lat - from.lat) / (to.lat - from.lat)) * (to.lng - from.lng);
    // Both ends are compared alike, so a corner exactly at this latitude isn't counted twice. For
    // 12.97, 77.64 two sides span the latitude, at about 74.7 and 80.5. Only the second lies to
    // the east: one crossing, so inside.
    return from.lat > lat !== to.lat > lat && lng < crossing;
  }).length %
    2 ===
  1;
