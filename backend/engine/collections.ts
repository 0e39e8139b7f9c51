/*
 * Serves the products behind a collection id, and tells which of several collections have any. An
 * id is first tried as an editor's pick through `picked`; only if that yields no list is it
 * treated as a category and handed to `search`. Both ways end in `hitsOf`, so the cards get the
 * same data.
 */
import { Hono } from "hono";
import { catalogue } from "../catalogue/catalogue";
import { reelProducts } from "../cms/features/reels";
import { lookProducts } from "../cms/looks";
import { ok } from "../http/envelope";
import { brandOf } from "./brandOf";
import { hitsOf } from "./hits";
import { search } from "./search";

/** A collection's id is a category's, or that of products which an editor picked. */
const picked = (id: number) => lookProducts(id) ?? reelProducts(id);

export const collections = new Hono()
  // Every kind of page has a route of its own.
  .on(["GET", "POST"], "/products/:page/collection", async (c) => {
    // Query values are strings and JSON ones may be numbers, so each field is converted below
    // before use.
    const asked = c.req.method === "GET" ? c.req.query() : await c.req.json();
    const categoryId = Number(asked.categoryId) || 0;
    const offset = Number(asked.offset) || 0;
    // A missing, zero or unreadable limit becomes 6, and 500 becomes 100.
    const limit = Math.min(100, Number(asked.limit) || 6);
    const own = picked(categoryId);
    if (own) {
      // Picks are paged here by slicing, while `total` keeps the full length; a category is paged
      // inside `search`.
      const { hits, ...labels } = hitsOf(own.slice(offset, offset + limit));
      const typed = hits.map((hit) => ({ ...hit, type: "look" }));
      return c.json(ok({ products: { total: own.length, hits: typed, ...labels } }));
    }
    // The category's own brand goes before the one asked for, which only serves ids that name no
    // category.
    const { total, products, aggregations } = search({
      brand: catalogue.category(categoryId)?.brand ?? brandOf(asked.brand, asked.shopId),
      categoryId,
      fp: `${asked.fp ?? ""}`,
      sorting: `${asked.sorting ?? ""}`,
      offset,
      limit,
    });
    return c.json(ok({ products: { total, ...hitsOf(products) }, aggregations }));
  })
  .get("/collection/lookbook/count", (c) => {
    const ids = (c.req.query("categoryId") ?? "").split(",").map(Number);
    // Ids that are unknown or have no products drop out of the answer.
    const filled = ids.filter((id) => (picked(id) ?? catalogue.category(id)?.products)?.length);
    return c.json(ok({ collections: filled.map((CategoryID) => ({ CategoryID })) }));
  });
