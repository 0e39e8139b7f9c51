/*
 * Answers two questions about places from one fixed table of areas: which shops of a brand match a
 * pincode or a word, and which area is nearest to a position or a pincode. Shops aren't stored
 * anywhere; `storesOf` derives them from the table on each request, so a brand keeps the same ids
 * and addresses. Both routes take the city of a pincode from `placeOf`.
 */
import { Hono } from "hono";
import { BrandConstants } from "../app/config/brandConstants";
import { BRANDS, type BrandKey } from "../app/config/brandKeys";
import { placeOf } from "./addresses";
import { type Asker, byDevice } from "./asker";
import { ok } from "./envelope";

/**
 * Rows are unpacked by position in several places, so a new field belongs at the end.
 */
type Area = readonly [name: string, pincode: number, street: string, lat: number, lng: number];

/**
 * The order of the rows matters. A row's index decides which brands have a shop there: the first
 * brand skips indexes 3, 7 and 11. Ids and street numbers count the rows that are left, so that
 * brand has ids 1 to 10, and a row added in the middle would renumber the shops after it.
 */
const AREAS: readonly Area[] = [
  ["Indiranagar", 560038, "100 Feet Road", 12.9719, 77.6412],
  ["Jayanagar", 560041, "11th Main Road", 12.925, 77.5938],
  ["Koramangala", 560095, "80 Feet Road", 12.9352, 77.6245],
  ["Bandra West", 400050, "Linking Road", 19.0596, 72.8295],
  ["Colaba", 400005, "Causeway", 18.9067, 72.8147],
  ["Connaught Place", 110001, "Inner Circle", 28.6315, 77.2167],
  ["Saket", 110017, "Press Enclave Marg", 28.5245, 77.2066],
  ["T. Nagar", 600017, "Usman Road", 13.0418, 80.2341],
  ["Banjara Hills", 500034, "Road No. 2", 17.4126, 78.4482],
  ["Park Street", 700016, "Park Street", 22.5535, 88.3518],
  ["Navrangpura", 380009, "C. G. Road", 23.0365, 72.5611],
  ["C-Scheme", 302001, "M. I. Road", 26.9124, 75.7873],
  ["Koregaon Park", 411001, "North Main Road", 18.5362, 73.8939],
];

/** Not every brand is in every area. */
const storesOf = (brand: BrandKey) =>
  AREAS.filter((_, i) => (i + BRANDS.indexOf(brand)) % 4 !== 3).map(
    ([area, pincode, street, latitude, longitude], i) => ({
      storeId: BRANDS.indexOf(brand) * 100 + i + 1,
      store_name: `${BrandConstants.BRAND_TITLE_BY_KEY[brand]} ${area}`,
      address: `${12 + i * 7}, ${street}, ${area}, ${placeOf(pincode)?.city}`,
      city: placeOf(pincode)?.city ?? "",
      pincode,
      latitude,
      longitude,
      phone_number: `080${String(4_000_0000 + pincode)}`,
      open_timings: "10:30 AM",
      closing_time: "9:30 PM",
      store_image: `/images/scene/${brand}/store/men/16x9/${i}.webp`,
      express_delivery: i % 2,
    }),
  );

/** Nearest by pincode; pincodes of one city are close to each other. */
export const stores = new Hono<Asker>().post("/location/store", byDevice, (c) => {
  const { searchWord, pincode, brand } = c.var.fields;
  // A search word goes before the pincode, and an empty one gives way to it.
  const asked = String(searchWord || pincode || "")
    .trim()
    .toLowerCase();
  const all = storesOf(BRANDS.find((key) => key === brand) ?? "bn");
  // A known pincode finds the shops of its city, sorted by the difference of the pincodes: for
  // 560038, the shop at 560041 (3) comes before the one at 560095 (57). Other text is looked up in
  // the whole address, which includes the area and the city.
  const found = placeOf(asked)
    ? all
        .filter((store) => store.city === placeOf(asked)?.city)
        .sort((a, b) => Math.abs(a.pincode - +asked) - Math.abs(b.pincode - +asked))
    : all.filter((store) => store.address.toLowerCase().includes(asked));
  // Every address contains the empty string, so without this check an empty question would list
  // all shops of the brand.
  return c.json(ok(asked ? found : []));
});

/** Names places as the map service does: by a position or a pincode. */
export const maps = new Hono().get("/api/geocode/json", (c) => {
  // "12.97,77.64" gives two numbers, a position; "560038" gives one and leaves `second` undefined,
  // which makes `distance` compare pincodes.
  const [first = 0, second] = (c.req.query("address") ?? "").split(",").map(Number);
  // Pincode steps or plain degrees: good enough to rank the areas, but not a length in kilometres.
  const distance = ([, pincode, , lat, lng]: Area) =>
    second === undefined ? Math.abs(pincode - first) : Math.hypot(lat - first, lng - second);
  // Sorts a copy, because the order of `AREAS` decides the ids of the shops.
  const [nearest] = [...AREAS].sort((a, b) => distance(a) - distance(b));
  if (!nearest) return c.json({ results: [] });
  const [area, pincode, street, lat, lng] = nearest;
  const { city = "", state = "", regionId = "" } = placeOf(pincode) ?? {};
  const part = (type: string, long_name: string, short_name = long_name) => ({
    types: [type],
    long_name,
    short_name,
  });
  return c.json({
    results: [
      {
        formatted_address: `${street}, ${area}, ${city}, ${state} ${pincode}, India`,
        address_components: [
          part("postal_code", String(pincode)),
          part("locality", city),
          part("administrative_area_level_1", state, regionId),
          part("country", "India", "IN"),
        ],
        geometry: { location: { lat, lng } },
      },
    ],
  });
});
