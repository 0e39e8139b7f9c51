/*
 * Answers one route that serves both product lists and recommendation rails. The page name
 * decides: those in `LISTS` go to `listFor`, which searches and counts facets; a page known to the
 * CMS gets the rails of its components; any other name gets the general rails of `railsFor`.
 * Fields of the body are unchecked input, so they pass through `number` and `text` or are
 * converted on the spot.
 */
import { Hono } from "hono";
import type { BrandKey } from "../../app/config/brandKeys";
import { isExpressReached } from "../bag/delivery";
import { catalogue } from "../catalogue/catalogue";
import { pageNamed } from "../cms/pageTable";
import { ok } from "../http/envelope";
import { AREAS, kilometres, nearestFirst } from "../maps/areas";
import { brandOf } from "./brandOf";
import { hitsOf } from "./hits";
import { railsFor, railsOfPage } from "./rails";
import { type Query, search } from "./search";

/** Pages that list products; every other page name asks for recommendations. */
const LISTS = ["", "monogram", "customization", "allproducts"];

/**
 * A page name without an entry gives undefined, which leaves `personal` unset in the search.
 */
const PERSONAL: Record<string, Query["personal"]> = {
  monogram: "MONOGRAM",
  customization: "CUSTOM SELECTION",
};

/** Where a search leads that finds nothing among the products. */
const DIRECT: [RegExp, string][] = [
  [/store|shop near/i, "/storelocator"],
  [/return|refund|exchange/i, "/commoncontent/exchange-policy"],
  [/order|tracking/i, "/myaccount/"],
  [/gift|voucher/i, "/terms-and-conditions/promotions"],
  [/offer|deal|sale/i, "/c/sale"],
];

/** Whether stores close to the place of delivery deliver within a day. */
function isExpressPlace({ latitude, longitude }: Record<string, unknown>) {
  const at = { lat: Number(latitude), lng: Number(longitude) };
  // Only the nearest area within 25 km is asked. If it isn't reached by express the answer is no,
  // even when another area in range would be.
  const near = nearestFirst(AREAS, at).find((area) => kilometres(at, area) < 25);
  return !!near && isExpressReached(near.pincode);
}

/**
 * Missing or unreadable numbers become 0, and anything but a string becomes "", so the search gets
 * the types it expects.
 */
const number = (value: unknown) => Number(value) || 0;
const text = (value: unknown) => (typeof value === "string" ? value : "");

function listFor(brand: BrandKey, body: Record<string, unknown>) {
  // Words from an address come joined: "shop-near-me" becomes "shop near me", which the patterns
  // of `DIRECT` can then match too.
  const searchWord = text(body.searchWord).replace(/[-_]/g, " ");
  const { total, products, aggregations } = search({
    brand,
    searchWord,
    categoryId: number(body.categoryId),
    categoryName: text(body.categoryName),
    personal: PERSONAL[text(body.pageName)],
    fp: text(body.fp),
    sorting: text(body.sorting),
    storeId: number(body.storeId),
    offset: number(body.offset),
    limit: Math.min(100, number(body.limit) || 32),
  });
  // Looked up only when nothing was found, and the first match wins: "return my order" leads to
  // the exchange policy, since returns stand before orders.
  const direct = total ? undefined : DIRECT.find(([word]) => word.test(searchWord));
  return {
    products: {
      total,
      ...hitsOf(products, { isLocal: !!body.storeId, isExpress: isExpressPlace(body) }),
      links: { directlink: direct ? [{ url: direct[1] }] : [] },
    },
    aggregations,
  };
}

/** Lists, searches and recommendations; the rails of a page of the CMS follow its components. */
export const fetchProducts = new Hono().post("/fetchProducts", async (c) => {
  const body: Record<string, unknown> = await c.req.json();
  const brand = brandOf(body.brand, body.shopId);
  const pageName = text(body.pageName);
  if (LISTS.includes(pageName)) return c.json(ok(listFor(brand, body)));
  const page = pageNamed(brand, pageName);
  // Used only for a CMS page that sets no categories itself. Without either, each rail falls back
  // to the source of its own strategy.
  const category = catalogue.category(number(body.categoryId));
  // For general rails, "12|34" asks for products similar to 12 and 34. The keys of `brandStoreIds`
  // limit the shops on the order page alone; elsewhere undefined means no limit.
  const products = page
    ? railsOfPage(brand, page.components(), {
        categories: page.categories ?? (category && [category.linkRewrite]),
        storeId: number(body.storeId),
      })
    : railsFor({
        brand,
        pageName,
        shops: pageName === "order" ? Object.keys(body.brandStoreIds ?? {}).map(Number) : undefined,
        productIds: `${body.productId ?? ""}`.split("|").map(number),
        categoryId: number(body.categoryId),
      });
  return c.json(ok({ products }, { rcs: `${brand}-${pageName}` }));
});
