/*
 * Keeps the wishlist of each customer and serves it in pages. A wish stores little more than the
 * product number and the monogram; itemOf looks up the rest in the catalogue on each read, so the
 * answers follow the catalogue. Changes replace customer.wishlist with a new array, and new wishes
 * go in front.
 */
import { Hono } from "hono";
import type { WishlistItem } from "../../app/screens/wishlist/state/productWishlistSlice";
import { monogramIn } from "../bag/monogram";
import { priceDropOf } from "../bag/pricing";
import { catalogue } from "../catalogue/catalogue";
import { productRecord, sellingPrice } from "../catalogue/record";
import { type Asker, byCustomer, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import type { Customer } from "../state";

/** What a customer wishes: a product, the monogram on it, and what it cost then. */
export type Wish = { productId: number; monogram: Record<string, string>; price?: number };

const wishOf = (fields: Fields): Wish => ({
  productId: Number(fields.productId),
  monogram: monogramIn(fields),
});

/**
 * Gives an array of one item or none, so that flatMap leaves out wishes whose product is no longer
 * in the catalogue.
 */
function itemOf({ productId, monogram, price }: Wish, server: string): WishlistItem[] {
  const product = catalogue.byId(productId);
  if (!product) return [];
  const _source = { ...productRecord(product), personalisation: product.personal?.kind };
  const now = sellingPrice(product);
  // A wish without a price is compared with today's price, so both sides are equal and there is no
  // drop.
  const priceDrop = priceDropOf({ price: price ?? now }, now);
  const SellingFast = product.sold15 >= 20;
  // A monogram picture gets the server's origin only if its path starts with a slash; a full
  // address stays as it is.
  return [
    {
      id_product: product.id,
      id_shop: product.shopId,
      productDetails: { _id: product.id, _source, priceDrop, SellingFast },
      ...monogram,
      monogram_imageurl: monogram.monogram_imageurl?.replace(/^\//, `${server}/`),
    },
  ];
}

const isWished = ({ wishlist }: Customer, id: number) =>
  wishlist.some(({ productId }) => productId === id);

function drop(customer: Customer, ids: readonly number[]) {
  customer.wishlist = customer.wishlist.filter(({ productId }) => !ids.includes(productId));
}

/** The innerwear line is sold by its parent's shop. */
const shopOf = ({ productId }: Wish) => {
  const shop = catalogue.byId(productId)?.shopId;
  return shop === 17 ? 6 : shop;
};

export const wishlist = new Hono<Asker>()
  .post("/wishlist", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const shop = Number(fields.brandShopId) || 0;
    const size = Number(fields.numOfRecords) || 10;
    // Pages count from 1, and a missing or zero number takes the default. Page 3 with 10 records
    // starts at (3 - 1) * 10 = 20.
    const first = ((Number(fields.pageNo) || 1) - 1) * size;
    // Shop 0 stands for all shops. The filter comes before the slice, so that pages and the total
    // count the same wishes.
    const wishes = customer.wishlist.filter((wish) => !shop || shopOf(wish) === shop);
    const page = wishes.slice(first, first + size).flatMap((wish) => itemOf(wish, origin(c)));
    return c.json(ok(page, { totalwishlistitems: wishes.length }));
  })
  .post("/wishlist/add", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const wish = wishOf(fields);
    if (!catalogue.byId(wish.productId)) return c.json(refuse("NOT_FOUND"));
    if (isWished(customer, wish.productId)) {
      if (fields.wishlistOperation !== "update") {
        return c.json(refuse("PRODUCT_ALREADY_EXIST_IN_WISHLIST"));
      }
      // An update that says nothing of a monogram leaves the stored one.
      const stored = customer.wishlist.find(({ productId }) => productId === wish.productId);
      if (stored && !wish.monogram.monogram_initials) wish.monogram = stored.monogram;
      // The stored monogram has to be read before this. Dropping the old wish keeps one per
      // product, and the updated one moves to the top.
      drop(customer, [wish.productId]);
    }
    customer.wishlist = [wish, ...customer.wishlist];
    return c.json(ok({}));
  })
  .post("/wishlist/delete", byCustomer, (c) => {
    // Takes one number or several: "12,40" becomes [12, 40]. Numbers that aren't wished change
    // nothing.
    drop(c.var.customer, String(c.var.fields.productId).split(",").map(Number));
    return c.json(ok({}));
  })
  .post("/cart/moveToWishlist", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const wishes = (Array.isArray(fields.products) ? fields.products : []).map(wishOf);
    // Unknown and already wished products are passed over silently, where /wishlist/add refuses
    // them.
    const added = wishes.filter(
      ({ productId }) => catalogue.byId(productId) && !isWished(customer, productId),
    );
    customer.wishlist = [...added, ...customer.wishlist];
    return c.json(ok({}));
  });
