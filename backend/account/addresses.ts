/*
 * Keeps a customer's delivery addresses and tells the place of a pincode. placeOf looks up the
 * first two digits and is the basis for the rest: an address is accepted only where it finds a
 * state, and missing city and state fields are filled from it. Routes that change the list call
 * settleDefault afterwards, which leaves one default address as long as there are any.
 */
import { Hono } from "hono";
import type { AddressRequest, SavedAddress } from "../../app/screens/location/state/addressSlice";
import { type Asker, byCustomer, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { type Customer, newId } from "../state";

type State = { id_state: number; state: string; regionId: string };
/**
 * Keyed by the first two digits of a pincode. An area that is not in here is treated as an unknown
 * pincode, so no address can be saved there. Each key needs its partner in CITIES, or the city
 * comes out empty.
 */
const STATES: Record<string, State> = {
  "11": { id_state: 10, state: "Delhi", regionId: "DL" },
  "30": { id_state: 29, state: "Rajasthan", regionId: "RJ" },
  "38": { id_state: 12, state: "Gujarat", regionId: "GJ" },
  "40": { id_state: 21, state: "Maharashtra", regionId: "MH" },
  "41": { id_state: 21, state: "Maharashtra", regionId: "MH" },
  "50": { id_state: 32, state: "Telangana", regionId: "TS" },
  "56": { id_state: 17, state: "Karnataka", regionId: "KA" },
  "60": { id_state: 31, state: "Tamil Nadu", regionId: "TN" },
  "70": { id_state: 36, state: "West Bengal", regionId: "WB" },
};
/** The first two digits name the city too, in these examples. */
const CITIES: Record<string, string> = {
  "11": "New Delhi",
  "30": "Jaipur",
  "38": "Ahmedabad",
  "40": "Mumbai",
  "41": "Pune",
  "50": "Hyderabad",
  "56": "Bengaluru",
  "60": "Chennai",
  "70": "Kolkata",
};

/**
 * Takes six digits that don't begin with 0 and returns undefined for anything else, or for an area
 * without a state. "411001" has the area "41" and gives Maharashtra, Pune and id_city 41.
 */
export function placeOf(pincode: unknown) {
  const area = /^[1-9]\d{5}$/.test(String(pincode)) ? String(pincode).slice(0, 2) : "";
  const state = STATES[area];
  return state && { ...state, city: CITIES[area] ?? "", id_city: Number(area), id_country: 110 };
}

/**
 * Turns a request into an address, or undefined when the pincode is unknown or the first name or
 * first address line is blank. What the customer sent wins over what the pincode tells. Each call
 * takes a new id, for an update as well.
 */
function savedAddress(request: Fields & Partial<AddressRequest>): SavedAddress | undefined {
  const place = placeOf(request.postCode);
  const text = (value: unknown) => String(value ?? "").trim();
  if (!place || !text(request.firstName) || !text(request.address1)) return undefined;
  return {
    id_address: newId(),
    alias: text(request.alias),
    firstname: text(request.firstName),
    lastname: text(request.lastName),
    phone_mobile: text(request.mobile),
    postcode: text(request.postCode),
    city: text(request.city) || place.city,
    id_city: Number(request.cityId) || place.id_city,
    state: text(request.state) || place.state,
    id_state: Number(request.stateId) || place.id_state,
    country: "India",
    id_country: place.id_country,
    address1: text(request.address1),
    address2: text(request.address2),
    address3: text(request.address3),
    address4: text(request.address4),
    landmark: text(request.landmark),
    address_type: text(request.addressType),
    default_address: Number(request.defaultAddress) ? 1 : 0,
    latitude: Number(request.latitude) || 0,
    longitude: Number(request.longitude) || 0,
    latlong_verified: Number(request.latlongVerified) ? 1 : 0,
    address_verified: Number(request.addressVerified) ? 1 : 0,
  };
}

/**
 * Both sides are compared as text, so it doesn't matter whether the id comes as a number or a
 * string.
 */
const isAt = (id: unknown) => (address: SavedAddress) => String(address.id_address) === String(id);

/** Keeps exactly one default as long as there is an address. */
function settleDefault({ addresses }: Customer, chosen?: SavedAddress) {
  // A newly saved address wins if it asks to be the default; otherwise the present default stays,
  // and failing that the first in the list steps in. An empty list gives undefined, and the loop
  // has nothing to do.
  const first = chosen?.default_address
    ? chosen
    : (addresses.find(({ default_address }) => default_address) ?? addresses[0]);
  // Compares by identity, so the chosen address must be the very object in the list, not a copy.
  // When C is added as default beside A, A goes to 0 and C to 1.
  for (const address of addresses) address.default_address = address === first ? 1 : 0;
}

export const addresses = new Hono<Asker>()
  .get("/location/cityState", (c) => {
    const place = placeOf(c.req.query("postcode"));
    return c.json(place ? ok([place]) : refuse("PINCODE_NO_RESULTS"));
  })
  .post("/address", byCustomer, (c) => {
    // The region is added to copies, so it never ends up in the saved addresses.
    const addresses = c.var.customer.addresses.map((address) => ({
      ...address,
      region: placeOf(address.postcode)?.regionId,
    }));
    return c.json(ok([{ totalSavedAddress: addresses.length, addresses }]));
  })
  .post("/address/add", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const address = savedAddress(fields);
    if (!address) return c.json(refuse("INVALID_ADDRESS"));
    customer.addresses.push(address);
    // Must follow the push. A customer's first address becomes the default here even if it was
    // sent with 0.
    settleDefault(customer, address);
    return c.json(ok([{ addressId: address.id_address }]));
  })
  .post("/address/update", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const at = customer.addresses.findIndex(isAt(fields.addressId));
    const address = savedAddress(fields);
    // Both checks come before the write, so a bad request leaves the old address in place.
    if (at < 0 || !address) return c.json(refuse("INVALID_ADDRESS"));
    // The address keeps its position but not its id, which is why the answer carries newAddressId;
    // the old id finds nothing from now on.
    customer.addresses[at] = address;
    settleDefault(customer, address);
    return c.json(ok([address], { newAddressId: address.id_address }));
  })
  .post("/address/delete", byCustomer, (c) => {
    const { customer, fields } = c.var;
    customer.addresses = customer.addresses.filter((address) => !isAt(fields.addressId)(address));
    // If the default was deleted, the first address that remains takes over. An unknown id deletes
    // nothing.
    settleDefault(customer);
    return c.json(ok([]));
  })
  .post("/location/coordinates", byCustomer, (c) => {
    const address = c.var.customer.addresses.find(({ default_address }) => default_address);
    return c.json(ok(address && { ...address, regionId: placeOf(address.postcode)?.regionId }));
  });
