import { Hono } from "hono";
import { BrandConstants } from "../../app/config/brandConstants";
import { catalogue } from "../catalogue/catalogue";
import { productRecord, sellingPrice } from "../catalogue/record";
import { type Asker, byDevice, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { emptyOrder, fillOrder } from "../orders/order";
import { pointsOf } from "../orders/points";
import {
  type BagLine,
  type Cart,
  type Customer,
  cartById,
  cartOwner,
  type Device,
  newId,
  openCart,
} from "../state";
import { isBackInStock } from "./backInStock";
import { eligibleCoupons, productCoupons } from "./coupons";
import { monogramIn } from "./monogram";
import { bagOf, offersOf, price, rowsOf, stockOf } from "./pricing";

/** The size as a new line; nothing when nobody sells it. */
function lineOf(fields: Fields): BagLine | undefined {
  const product = catalogue.byId(Number(fields.productId));
  const sizeId = Number(fields.productAttributeId);
  if (!product || !productRecord(product).Sizes.some(({ ID }) => ID === sizeId)) return;
  const monogram = monogramIn(fields);
  return {
    id: newId(),
    productId: product.id,
    sizeId,
    quantity: Math.max(1, Math.floor(Number(fields.quantity)) || 1),
    storeId: Number(fields.storeId) || 0,
    isStandard: false,
    personalisation: String(
      fields.personalization || (monogram.monogram_initials ? "MONOGRAM" : ""),
    ),
    monogram,
    addedOn: Date.now(),
    price: sellingPrice(product),
  };
}

/** Whether both would be one line: the same size, made in the same way, from the same store. */
const isSame = (one: BagLine) => (other: BagLine) =>
  one.sizeId === other.sizeId &&
  one.storeId === other.storeId &&
  one.personalisation === other.personalisation &&
  JSON.stringify(one.monogram) === JSON.stringify(other.monogram);

const stockFor = (line: BagLine) => rowsOf({ lines: [line] }).map(stockOf)[0] ?? 0;
const hasStock = (line: BagLine) => line.quantity <= stockFor(line);

/** The line to which more of the same is added. */
const sameIn = (bag: Cart, line: BagLine) =>
  bag.lines.find((other) => isSame(line)(other) && !isBackInStock(other));

/** Puts the line on top, or adds it to the same one. It replaces the same one if that is only back in stock. */
function add(bag: Cart, line: BagLine) {
  const same = sameIn(bag, line);
  const added = same ? { ...same, quantity: same.quantity + line.quantity, buyNow: false } : line;
  if (!hasStock(added)) return false;
  const isGone = isSame(line);
  bag.lines = same
    ? bag.lines.map((other) => (other === same ? added : other))
    : [line, ...bag.lines.filter((other) => !isGone(other))];
  return true;
}

/** Makes it the one line that is bought at once. An earlier such line stays in the bag, unless it is the same. */
function addForBuyNow(bag: Cart, line: BagLine) {
  const bought = { ...line, quantity: 1, buyNow: true };
  if (!hasStock(bought)) return false;
  const earlier = bag.lines.find(({ buyNow }) => buyNow);
  bag.lines = bag.lines.filter((other) => other !== earlier);
  if (earlier && !isSame(bought)(earlier)) add(bag, { ...earlier, buyNow: false });
  bag.lines = [bought, ...bag.lines];
  bag.offers = { bag: bag.offers?.bag };
  return true;
}

/** Changes the old line into the new one. Another line that is the same as the new one is dropped. */
function update(bag: Cart, line: BagLine, fields: Fields) {
  const oldSize = Number(fields.oldAttributeId);
  const byId = bag.lines.find(({ id }) => id === Number(fields.id_cart_product));
  const old =
    byId ??
    bag.lines.find(({ sizeId }) => sizeId === oldSize) ??
    bag.lines.find(({ sizeId }) => sizeId === line.sizeId);
  if (!old) return add(bag, line);
  const { id, storeId, isStandard, addedOn, price } = old;
  const updated = { ...line, id, storeId, isStandard, addedOn, price };
  if (!hasStock(updated)) return false;
  const isGone = isSame(updated);
  bag.lines = bag.lines
    .filter((other) => other === old || !isGone(other))
    .map((other) => (other === old ? updated : other));
  return true;
}

/** Sees that the bag holds the rows of an order, beside all else. Nothing changes when one is sold out. */
export function bringBack(bag: Cart, rows: readonly BagLine[]) {
  if (!rows.every(hasStock)) return false;
  for (const row of rows) {
    const quantity = row.quantity - (sameIn(bag, row)?.quantity ?? 0);
    if (quantity > 0) add(bag, { ...row, id: newId(), quantity, addedOn: Date.now() });
  }
  return true;
}

/** The guest's bag goes into that of the customer who signs in, as far as the stock reaches for both. */
export function takeOverBag(device: Device, customer: Customer) {
  const brought = cartById(device.cartId);
  const own = cartById(customer.cartId);
  device.cartId = 0;
  if (!own) customer.cartId = brought?.id ?? 0;
  else {
    for (const line of brought?.lines.toReversed() ?? []) {
      const left = stockFor(line) - (sameIn(own, line)?.quantity ?? 0);
      if (left > 0) add(own, { ...line, quantity: Math.min(line.quantity, left) });
    }
  }
}

/** The cart that the device shows. One that isn't its own can't be asked for. */
function cartOf(device: Device, { cartId }: Fields) {
  const own = cartById(cartOwner(device).cartId);
  if (Number(cartId) && Number(cartId) !== own?.id) return undefined;
  return own ?? openCart(device);
}

export const isBuyNow = ({ buyNow }: Fields) => ["1", "true"].includes(String(buyNow));

function answer(cart: Cart, fields: Fields) {
  const buyNow = isBuyNow(fields);
  if ("postcode" in fields) cart.pincode = Number(fields.postcode) || 0;
  const { bag, ...more } = bagOf(cart, buyNow);
  if (fields.page === "checkoutPayment") {
    offersOf(cart, buyNow).shown = Number(bag.finalcartvalue);
  } else if (!buyNow) {
    // The bag also offers what is back in stock; the checkout sells only what was asked for.
    const offered = rowsOf({ lines: cart.lines.filter(isBackInStock) }, cart.pincode);
    bag.products = [...(bag.products ?? []), ...offered];
  }
  return ok([bag], more);
}

type Handler = (cart: Cart, fields: Fields, asker: Asker["Variables"]) => object;

/** Answers for the device's cart. */
export const withCart = (handle: Handler) => (c: { var: Asker["Variables"]; json: Json }) => {
  const { device, fields } = c.var;
  const cart = cartOf(device, fields);
  return c.json(cart ? handle(cart, fields, c.var) : refuse("INVALID_CART_SESSION"));
};
type Json = (answer: object) => Response;

type Key = { productId?: unknown; productAttributeId?: unknown };
const isOf = (keys: readonly Key[]) => (line: BagLine) =>
  keys.some(
    (key) =>
      Number(key.productId) === line.productId && Number(key.productAttributeId) === line.sizeId,
  );

/** What the bag will earn if it is ordered as it is. */
function promisedPoints(cart: Cart) {
  const { bought, discounts } = price(cart, false);
  const rows = cart.lines.filter(({ id }) => bought.some((row) => row.id_cart_product === id));
  const points = new Map<string, number>();
  for (const piece of fillOrder(emptyOrder(0), { rows, discounts }).pieces) {
    const brand = BrandConstants.BRAND_NAME_MAPPING[piece.shopId] ?? "";
    points.set(brand, (points.get(brand) ?? 0) + pointsOf(piece));
  }
  const brandPoints = [...points]
    .map(([name, points]) => ({ name, points }))
    .filter(({ points }) => points > 0);
  const totalpoints = brandPoints.reduce((total, brand) => total + brand.points, 0);
  return { brandPoints, totalpoints };
}

export const cart = new Hono<Asker>()
  .post(
    "/cart",
    byDevice,
    withCart((cart, fields) =>
      // Who asks for a new cart wants to know its id.
      cart.lines.length > 0 || !Number(fields.cartId)
        ? answer(cart, fields)
        : { ...refuse("EMPTY_CART"), results: [] },
    ),
  )
  // "add" counts on top of what is there, "update" says what a line shall be.
  .post(
    "/cart/add",
    byDevice,
    withCart((cart, fields) => {
      const line = lineOf(fields);
      if (!line) return refuse("PRODUCT_NOT_FOUND");
      const put = isBuyNow(fields) ? addForBuyNow : add;
      const isDone =
        fields.cartOperation === "update" ? update(cart, line, fields) : put(cart, line);
      return isDone ? answer(cart, fields) : refuse("NOT_ENOUGH_STOCK");
    }),
  )
  .post(
    "/cart/delete",
    byDevice,
    withCart((cart, fields) => {
      const asked =
        cart.lines.find(({ id }) => id === Number(fields.id_cart_product)) ??
        cart.lines.find(isOf([fields]));
      cart.lines = cart.lines.filter((line) => line !== asked);
      return ok([]);
    }),
  )
  .post(
    "/cart/delete/bulk",
    byDevice,
    withCart((cart, fields) => {
      const keys = String(fields.productAndAttributeId ?? "")
        .split(",")
        .map((key) => {
          const [productId, productAttributeId] = key.trim().split("_");
          return { productId, productAttributeId };
        });
      const isAsked = isOf(keys);
      cart.lines = cart.lines.filter((line) => !isAsked(line));
      return ok([]);
    }),
  )
  // What a store or express delivery was to bring comes from the warehouse.
  .post(
    "/cart/moveToCart",
    byDevice,
    withCart((cart, fields) => {
      const isAsked = isOf(Array.isArray(fields.products) ? fields.products : []);
      cart.lines = cart.lines.map((line) =>
        isAsked(line) ? { ...line, storeId: 0, isStandard: true } : line,
      );
      return answer(cart, fields);
    }),
  )
  .post("/user/cartCount", byDevice, (c) => {
    const lines = cartById(cartOwner(c.var.device).cartId)?.lines ?? [];
    const productCount = lines.reduce((count, { quantity }) => count + quantity, 0);
    return c.json(ok({ cartMetaInfo: { productCount } }));
  })
  .post(
    "/product/cartLoyalty",
    byDevice,
    withCart((cart) => ok([promisedPoints(cart)])),
  )
  .get("/coupon/eligible", byDevice, (c) => {
    const { device, fields } = c.var;
    const product = catalogue.byId(Number(fields.productId));
    const cart = cartById(cartOwner(device).cartId);
    const eligiblePromotions = product
      ? productCoupons(product.shopId, sellingPrice(product))
      : eligibleCoupons(cart ? price(cart, isBuyNow(fields)).bought : []);
    return c.json(ok({ eligiblePromotions }));
  });
