import * as v from "valibot";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { asSent, maybe, numeric, requiredListOf, text } from "../../../api/reading";

const words = maybe(v.pipe(text, v.trim()));

const storeReader = v.looseObject({
  storeId: asSent,
  store_name: words,
  address: words,
  city: words,
  pincode: maybe(asSent),
  latitude: maybe(numeric),
  longitude: maybe(numeric),
  phone_number: words,
  whatsapp_number: words,
  open_timings: words,
  closing_time: words,
  store_image: words,
  express_delivery: maybe(v.number()),
  gender: words,
  timeLineMsg: words,
  deliveryType: words,
  deliveryTypeTag: words,
  deliveryTypeMsg: words,
});

export const storesReader = requiredListOf(storeReader);

/** A shop in a street, as the store search answers it. */
export type StoreDetail = v.InferOutput<typeof storeReader>;

/** What a search for stores is for; the back end calls it `isStoreMode`. */
export const STORE_SEARCH = { locator: 0, storeMode: 1, one: 3 } as const;

/** How reports name a store. */
export const storeKey = ({ storeId, store_name, pincode }: StoreDetail) =>
  [storeId, store_name, pincode].join("|");

/** How reports name the way in which a place was given. */
export function searchTypeOf(text: string, isLocated = false) {
  const { AREA_NAME, LOCATE_ME, PINCODE } = ADOBE_STRING_CONSTANTS;
  if (/\b\d{6}\b/.test(text)) return PINCODE;
  return isLocated ? LOCATE_ME : AREA_NAME;
}
