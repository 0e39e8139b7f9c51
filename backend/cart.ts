/*
 * Opens or returns the cart that belongs to the asking device, and counts the pieces in it, so a
 * line of 3 counts as 3.
 */
import { Hono } from "hono";
import { type Asker, byDevice } from "./asker";
import { ok, refuse } from "./envelope";
import { cartById, cartOwner, openCart } from "./state";

export const cart = new Hono<Asker>()
  // Cart 0 asks for a new one.
  .post("/cart", byDevice, (c) => {
    const { device, fields } = c.var;
    const asked = Number(fields.cartId) || 0;
    if (asked && asked !== cartOwner(device).cartId) return c.json(refuse("INVALID_CART_SESSION"));
    // Number 0, or one that isn't a number, skips the lookup; a cart that isn't found is replaced
    // by a new one.
    const { id, products } = (asked && cartById(asked)) || openCart(device);
    return c.json(ok([{ id_cart: id, products }]));
  })
  .post("/user/cartCount", byDevice, (c) => {
    const products = cartById(cartOwner(c.var.device).cartId)?.products ?? [];
    const productCount = products.reduce((count, { quantity }) => count + quantity, 0);
    return c.json(ok({ cartMetaInfo: { productCount } }));
  });
