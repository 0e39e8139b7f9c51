/*
 * Makes up the stores of a brand from the shopping areas and answers the app's searches for them.
 * A request first settles which brands are meant, then storesOf builds their stores afresh, and
 * either one store is picked by id or search narrows them by place before the remaining filters
 * apply. As nothing is kept, a store's id and details depend on the order of SHOPPING_AREAS and
 * BRANDS, and reordering either gives existing stores other ids.
 */
import { Hono } from "hono";
import { BrandConstants } from "../../app/config/brandConstants";
import { BRANDS, type BrandKey } from "../../app/config/brandKeys";
import { storeCategoriesData } from "../../app/config/selectionLists";
import { isExpressReached } from "../bag/delivery";
import { type Asker, byDevice, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { areaOfPincode, kilometres, nearestFirst, SHOPPING_AREAS } from "./areas";

/** How far a store delivers, and how far people go to one. */
const REACH = { delivery: 25, visit: 60 };

/** Not every brand is in every area, and not every store has all numbers and services. */
function storesOf(brand: BrandKey, server: string) {
  const categories = storeCategoriesData.find((row) => row.brand === brand)?.gender ?? [];
  // The first area has a store of every brand. Elsewhere a brand skips one area in four, shifted
  // by its index: brand 0 skips areas 3, 7 and 11, brand 1 skips 2, 6 and 10. The i given to map
  // counts the areas that are left, not the original ones.
  return SHOPPING_AREAS.filter((_, i) => i === 0 || (i + BRANDS.indexOf(brand)) % 4 !== 3).map(
    ({ name, pincode, street, city, lat, lng }, i) => {
      const delivers = isExpressReached(pincode);
      const own = i % 3 === 1 ? categories.slice(0, 1) : categories;
      // "Men + Women" finds stores that have both, and names nothing of its own.
      const ranges = own.filter(({ category }) => category !== "Men + Women");
      // The third brand (index 2) and i = 4 make storeId 205. Ids of two brands stay apart as long
      // as no brand has more than 100 stores.
      return {
        storeId: BRANDS.indexOf(brand) * 100 + i + 1,
        id_brand: BrandConstants.ID_BRAND_MAPPING[brand],
        store_name: `${BrandConstants.BRAND_TITLE_BY_KEY[brand]} ${name}`,
        address: `${12 + i * 7}, ${street}, ${name}, ${city}`,
        city,
        pincode,
        latitude: lat,
        longitude: lng,
        phone_number: i % 5 === 4 ? "0" : `080${4_000_0000 + pincode}`,
        whatsapp_number: [`9845${pincode}`, "NA", `9900${pincode}`, "0"][i % 4],
        store_manager_contact: `9731${pincode}`,
        open_timings: "10:30 AM",
        closing_time: "9:30 PM",
        store_image: `${server}/images/scene/${brand}/store/men/16x9/${i}.webp`,
        gender: i % 6 === 5 ? "0" : ranges.map(({ category }) => category).join(", "),
        express_delivery: delivers ? 1 : 0,
        is_express_delivery_flag: delivers,
        ...(delivers && {
          deliveryType: "express/storemode",
          timeLineMsg: "Order now, get it tomorrow",
        }),
        categories: own.map(({ value }) => value),
        services: [delivers && "expressshipping_1", i % 2 === 0 && "alteration_1"].filter(Boolean),
        lat,
        lng,
      };
    },
  );
}

type Store = ReturnType<typeof storesOf>[number];

/**
 * An absent or empty field becomes an empty list, which the filters below read as no restriction.
 * Spaces around commas are kept.
 */
const listed = (text: unknown) => (text ? String(text).split(",") : []);

/** Near the position or the pincode, else with the word in their address. The home page's block asks by word. */
function search(all: Store[], fields: Fields) {
  const { latitude, longitude, pincode, searchWord, isStoreMode } = fields;
  const word = String(searchWord ?? "")
    .trim()
    .toLowerCase();
  // In mode 3 a word beats the position and the pincode that were sent along.
  const isByWord = isStoreMode === 3 && word;
  // A latitude that is missing, zero or not a number gives no position, and the pincode decides
  // instead.
  const position = Number(latitude) &&
    !isByWord && { lat: Number(latitude), lng: Number(longitude) };
  const at = position || areaOfPincode(isByWord ? word : pincode || word);
  // With no place to measure from, the word is looked for in the addresses; without a word either,
  // nothing is found.
  if (!at) return word ? all.filter(({ address }) => address.toLowerCase().includes(word)) : [];
  const reach = isStoreMode === 1 ? REACH.delivery : REACH.visit;
  return nearestFirst(all, at).filter((store) => kilometres(at, store) <= reach);
}

export const stores = new Hono<Asker>()
  .post("/location/store", byDevice, (c) => {
    const { fields } = c.var;
    const shop = BrandConstants.BRAND_ID_MAPPING[Number(c.req.header("shopid"))];
    // The brand in the body goes before the one in the header. Matching both against BRANDS drops
    // unknown names, and "bn" steps in below when none is left.
    const brand = [fields.brand, shop].flatMap((name) => BRANDS.filter((key) => key === name))[0];
    // After an order, the stores of all its brands are asked for.
    const ordered = BRANDS.filter((key) =>
      listed(fields.brandShopIds).includes(String(BrandConstants.ID_BRAND_MAPPING[key])),
    );
    const all = (ordered.length > 0 ? ordered : [brand ?? "bn"]).flatMap((key) =>
      storesOf(key, origin(c)),
    );
    // An id is looked up only among the stores of the chosen brands, and place and filters play no
    // part.
    if (fields.storeId) {
      const found = all.filter(({ storeId }) => storeId === Number(fields.storeId));
      return c.json(found.length > 0 ? ok(found) : refuse("STORE_NOT_FOUND"));
    }
    const categories = listed(fields.category);
    // One shared category is enough, but all the services asked for must be there. Express
    // delivery is demanded only in mode 1.
    const fits = (store: Store) =>
      (fields.isStoreMode !== 1 || store.express_delivery) &&
      (categories.length === 0 || categories.some((value) => store.categories.includes(value))) &&
      listed(fields.services).every((value) => store.services.includes(value));
    return c.json(ok(search(all, fields).filter(fits)));
  })
  .post("/location/store/call", byDevice, (c) =>
    c.json(/^[6-9]\d{9}$/.test(String(c.var.fields.mobile)) ? ok([]) : refuse("INVALID_MOBILE")),
  );
