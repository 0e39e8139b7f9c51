import { Hono } from "hono";
import { catalogue } from "../catalogue/catalogue";
import { ok } from "../envelope";
import { brandOf } from "./brandOf";
import { hitsOf } from "./hits";
import { search } from "./search";

/** The products of a collection, for every kind of page that has a route of its own. Its id is a category's. */
export const collections = new Hono().on(
  ["GET", "POST"],
  "/products/:page/collection",
  async (c) => {
    const asked = c.req.method === "GET" ? c.req.query() : await c.req.json();
    const categoryId = Number(asked.categoryId) || 0;
    const { total, products, aggregations } = search({
      brand: catalogue.category(categoryId)?.brand ?? brandOf(asked.brand, asked.shopId),
      categoryId,
      fp: `${asked.fp ?? ""}`,
      sorting: `${asked.sorting ?? ""}`,
      offset: Number(asked.offset) || 0,
      limit: Math.min(100, Number(asked.limit) || 6),
    });
    return c.json(ok({ products: { total, ...hitsOf(products) }, aggregations }));
  },
);
