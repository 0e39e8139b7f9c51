/*
 * Prices a cart by joining its lines with the catalogue as it is now, and shapes the result for
 * the app. Each line becomes a row with current price, stock and delivery; the rows that can be
 * bought are then reduced by the cart's offers, and what remains is payable. Nothing computed is
 * saved, so a change of price or stock shows at the next call. The offers do live on the cart,
 * separately for the whole bag and for buying at once, and reading them creates them when absent.
 */
import { BrandConstants } from "../../app/config/brandConstants";
import type { CartItem, CartRecord, CartResponse } from "../../app/screens/bag/state/cartRecords";
import { catalogue } from "../catalogue/catalogue";
import { choicesOf, productRecord } from "../catalogue/record";
import { stamp } from "../http/dates";
import type { Discount } from "../orders/order";
import type { BagLine, Cart, Offers } from "../state";
import { isBackInStock, soldOutOn } from "./backInStock";
import { appliedCoupons, couponDiscounts, type Reduction } from "./coupons";
import { arrival, deliveryOf, isExpressReached } from "./delivery";

/**
 * Compares the price kept on the line with today's. Kept at 1999 and now 1499, it gives flag 2 and
 * a difference of 500; a price that rose from 1499 to 1999 gives flag 0 and 0, not a negative
 * difference.
 */
export function priceDropOf({ price }: Pick<BagLine, "price">, now: number) {
  const priceDiff = price - now;
  return priceDiff > 0
    ? { priceFlag: 2, priceAlready: price, priceLatest: now, priceDiff }
    : { priceFlag: 0, priceAlready: price, priceLatest: now, priceDiff: 0 };
}

/** The line with today's price, stock and delivery. Nothing once the product is gone. */
function rowOf(line: BagLine, pincode: number): CartItem[] {
  const product = catalogue.byId(line.productId);
  const record = product && productRecord(product);
  const size = record?.Sizes.find(({ ID }) => ID === line.sizeId);
  // An empty list lets flatMap drop the row, while the line itself stays in the cart.
  if (!product || !record || !size) return [];
  const deliveryMode = deliveryOf(line, size.deliveryMode);
  const isFast = deliveryMode.deliveryType !== "standard";
  const soldOut = soldOutOn(product.id);
  // Standard delivery reaches every pincode, the others only the express cities. When this is
  // false the row gets no delivery text and counts as out of stock, so it isn't charged either.
  const isReached = !isFast || isExpressReached(pincode);
  return [
    {
      id_product: product.id,
      id_product_attribute: size.ID,
      id_cart_product: line.id,
      id_shop: product.shopId,
      ShopID: product.shopId,
      id_store: line.storeId,
      store_code: line.storeId ? `S${line.storeId}` : "",
      deliveryMode,
      timeline: {
        timeline: isReached ? arrival(deliveryMode.estimated_delivery) : "",
        pincode: pincode || undefined,
        estimated_delivery: deliveryMode.estimated_delivery,
        timelineCheckoutMsg: isReached ? arrival(deliveryMode.estimated_delivery) : "",
      },
      quantity: line.quantity,
      size: size.Name,
      availablesizes: record.Sizes.map(({ ID, Name, Quantity }) => ({ ID, Name, Quantity })),
      outofstock: size.Quantity > 0 && isReached && !line.isSoldOut ? 0 : 1,
      LastInStockOut: soldOut ? stamp(soldOut) : "",
      ProductCreateDate: stamp(line.addedOn),
      name: record.Name,
      brand: record.Features.Brand,
      id_image: record.Media.Images.find(({ SFO }) => SFO === 1)?.ID,
      image_extension: record.Media.Images[0]?.Extension,
      mrpproductPrice: size.Price * line.quantity,
      unitproductprice: size.SellingPrice,
      unitproductmrp: size.Price,
      buy_now: line.buyNow ? 1 : 0,
      totalproductprice: size.SellingPrice * line.quantity,
      totalproductmrp: size.Price * line.quantity,
      totalproductleveldiscount: (size.Price - size.SellingPrice) * line.quantity,
      reduction_percent: product.discount,
      is_discounted: product.discount > 0 ? 1 : 0,
      priceDrop: priceDropOf(line, size.SellingPrice),
      Media: record.Media,
      SellingFast: product.sold15 >= 20,
      personalisation: line.personalisation,
      ...line.monogram,
      ...choicesOf(record),
      category_name: record.DefaultCategoryName,
      categoryname: record.DefaultCategoryName,
      categoryid: record.DefaultCategoryID,
      default_categoryId: record.DefaultCategoryID,
      ParentCategoryName: record.ParentCategoryName,
      producttype: record.Features.ProductType,
      description: record.Description,
      linkrewrite: record.LinkRewrite,
      shopname: record.Features.Brand,
      color: record.Color,
      gender: record.Gender,
      stylecode: record.StyleCode,
      id: product.id,
    },
  ];
}

const sum = (rows: readonly CartItem[], field: "mrpproductPrice" | "totalproductprice") =>
  rows.reduce((total, row) => total + Number(row[field]), 0);

/**
 * A size that isn't listed gives NaN, which becomes 0.
 */
export const stockOf = ({ availablesizes, id_product_attribute }: CartItem) =>
  Number(availablesizes?.find(({ ID }) => ID === id_product_attribute)?.Quantity) || 0;

/**
 * Being in stock isn't enough: a line of 3 with 2 left has outofstock 0 and still can't be bought.
 * It is all or nothing, so the 2 aren't sold in part.
 */
export const canBeBought = (row: CartItem) =>
  row.outofstock === 0 && Number(row.quantity) <= stockOf(row);

/**
 * Without a pincode, 0 stands for an unknown one, and express delivery then counts as possible.
 */
export const rowsOf = ({ lines }: Pick<Cart, "lines">, pincode = 0) =>
  lines.flatMap((line) => rowOf(line, pincode));

/** What is to be paid for: the bag, or the line that is bought at once. */
export const linesOf = ({ lines }: Cart, buyNow: boolean) =>
  lines.filter((line) => (!buyNow || line.buyNow) && !isBackInStock(line));

/**
 * Gives the object that is kept on the cart, not a copy, so changes to it last. The bag and the
 * purchase at once have separate offers, and a coupon put on one doesn't touch the other.
 */
export function offersOf(cart: Cart, buyNow: boolean): Offers {
  const variant = buyNow ? "buyNow" : "bag";
  cart.offers ??= {};
  cart.offers[variant] ??= { coupons: [], loyalty: {}, credits: {}, egv: {} };
  return cart.offers[variant];
}

const total = (discounts: readonly Discount[]) =>
  discounts.reduce((all, { amount }) => all + amount, 0);

/** Coupons come off first, then points, credits and vouchers, each only as far as something is left to pay. */
function discountsOn(rows: readonly CartItem[], offers: Offers) {
  const discounts: Reduction[] = couponDiscounts(offers.coupons, rows);
  // Reads the discounts anew at each call, so whatever was pushed before lowers what is left. With
  // rows of 1999 from shop 2 and a coupon of 199, loyalty of 500 leaves 1300, and credits of 2000
  // are cut to 1300. Without a shop it covers the whole purchase.
  const left = (shop?: number) =>
    sum(
      rows.filter(({ id_shop }) => !shop || id_shop === shop),
      "totalproductprice",
    ) - total(discounts.filter(({ shopId }) => !shop || shopId === shop));

  for (const kind of ["loyalty", "credits"] as const) {
    for (const [shop, most] of Object.entries(offers[kind])) {
      discounts.push({ kind, shopId: Number(shop), amount: Math.min(most, left(Number(shop))) });
    }
  }
  // Vouchers have no shopId, so what is left for a single shop wouldn't count them. They have to
  // come after the points and credits for that reason, and each is capped by the whole amount
  // still open.
  for (const [code, most] of Object.entries(offers.egv)) {
    discounts.push({ kind: "egv", code, amount: Math.min(most, left()) });
  }
  // Offers that found nothing left to reduce were pushed with 0 and go away here.
  return discounts.filter(({ amount }) => amount > 0);
}

/** What a purchase costs where the cart goes. What can't be bought now costs nothing. */
export function price(cart: Cart, buyNow: boolean, pincode = cart.pincode) {
  const rows = rowsOf({ lines: linesOf(cart, buyNow) }, pincode);
  // Offers see only these rows, so a product that is sold out doesn't help a coupon to reach its
  // minimum. The app still gets all rows to show.
  const bought = rows.filter(canBeBought);
  const discounts = discountsOn(bought, offersOf(cart, buyNow));
  const payable = sum(bought, "totalproductprice") - total(discounts);
  return { rows, bought, discounts, payable };
}

/**
 * Coupons are missing on purpose of the type: they go under their own code, and the check of the
 * kind in bagOf rules them out before this is read.
 */
const NAMES = { loyalty: "Loyalty Discount", credits: "Credits", egv: "Gift Voucher" };

/** The purchase as the app is told of it. */
export function bagOf(cart: Cart, buyNow: boolean): { bag: CartRecord } & Partial<CartResponse> {
  const { rows, bought, discounts, payable } = price(cart, buyNow);
  const of = (kind: Discount["kind"]) => discounts.filter((one) => one.kind === kind);
  const redeemed = (kind: "loyalty" | "credits") =>
    of(kind).map(({ shopId, amount }) => ({
      shop_id: shopId,
      actual_discount: amount,
      amount_tax_incl: amount,
    }));
  // Reductions come one for each row; this joins them into one record for each coupon.
  const coupons = appliedCoupons(of("coupons"));
  // Goes by line and not by size, as one size can stand in two lines, such as one from a store and
  // one not.
  const savingOn = (row: CartItem) =>
    total(of("coupons").filter(({ lineId }) => lineId === row.id_cart_product));
  const totalmrp = sum(bought, "mrpproductPrice");
  const totalprice = sum(bought, "totalproductprice");

  // With a list price of 2499, a selling price of 1999 and a coupon of 199, totalproductdiscount
  // is 500, totaldiscount 199 and finalcartvalue 1800. A row's price_after_discounts takes off
  // coupons only; points, credits and vouchers show in the totals.
  return {
    bag: {
      id_cart: cart.id,
      products: rows.map((row) => ({
        ...row,
        price_after_discounts: Number(row.totalproductprice) - savingOn(row),
      })),
      totalmrp,
      totalproductdiscount: totalmrp - totalprice,
      totalprice,
      totaldiscount: total(discounts),
      totalcartvalue: totalmrp,
      finalcartvalue: payable,
      shipping_charges: 0,
      discounts: [
        ...coupons.map(({ specific_coupon_id, coupon_code, actual_discount }) => ({
          specific_coupon_id,
          coupon_code,
          offer_name: coupon_code,
          actual_discount,
        })),
        ...discounts.flatMap(({ kind, amount }) =>
          kind === "coupons" ? [] : [{ offer_name: NAMES[kind], actual_discount: amount }],
        ),
      ],
      cartDiscounts: coupons.map(({ specific_coupon_id, coupon_code }) => ({
        specific_coupon_id,
        coupon_code,
      })),
      itemizeddiscounts: of("coupons").map(({ sizeId, shopId, couponId, amount }) => ({
        id_product_attribute: sizeId,
        couponFlag: 1,
        specific_coupon_id: couponId,
        a_shopid: shopId,
        value_tax_incl: amount,
      })),
    },
    discountDetails: { coupons, loyalty: redeemed("loyalty"), credits: redeemed("credits") },
    appliedEGV: of("egv").map(({ code = "", amount }) => ({
      offerId: Number(code.slice(-4)),
      offerName: NAMES.egv,
      cardNumber: code,
      shopId: BrandConstants.BRAND_ID_ULMORA,
      redeemAmount: amount,
    })),
  };
}
