/*
 * Turns a stored cart into the record that the app shows. A line holds ids, choices and the price
 * at which it was added; rowOf joins it with the catalogue and the delivery, and bagOf adds
 * coupons and totals. Nothing is written back to the cart, so each call works out the bag afresh.
 * Rows that can't be bought stay visible but are left out of coupons and totals.
 */
import type { CartItem, CartRecord, CartResponse } from "../app/screens/bag/cartRecords";
import { catalogue } from "./catalogue/catalogue";
import { choicesOf, productRecord } from "./catalogue/record";
import { couponDiscounts } from "./coupons";
import { arrival, isExpressReached, STANDARD_DAYS } from "./delivery";
import type { BagLine, Cart } from "./state";

/**
 * The text is in UTC and ends at the seconds. An invalid time makes toISOString throw.
 */
const date = (time: number) => new Date(time).toISOString().slice(0, 19).replace("T", " ");

const DAY = 86_400_000;
/** Some products were sold out for a while, lately. */
const soldOutOn = (productId: number) => (productId % 7 === 0 ? Date.now() - 3 * DAY : undefined);

/**
 * Compares the price at adding with today's: 500 then and 450 now give flag 2 and a difference of
 * 50. A rise counts as no drop, with a difference of 0 instead of a negative one.
 */
function priceDropOf({ price }: BagLine, now: number) {
  const priceDiff = price - now;
  return priceDiff > 0
    ? { priceFlag: 2, priceAlready: price, priceLatest: now, priceDiff }
    : { priceFlag: 0, priceAlready: price, priceLatest: now, priceDiff: 0 };
}

function deliveryOf(line: BagLine, usual: { deliveryType: string; estimated_delivery: number }) {
  // A store wins over isStandard, so a line with both is still collected there.
  if (line.storeId) return { deliveryType: "storemode", estimated_delivery: 1 };
  return line.isStandard ? { deliveryType: "standard", estimated_delivery: STANDARD_DAYS } : usual;
}

/** The line with today's price, stock and delivery. Nothing once the product is gone. */
function rowOf(line: BagLine, pincode: number): CartItem[] {
  const product = catalogue.byId(line.productId);
  const record = product && productRecord(product);
  const size = record?.Sizes.find(({ ID }) => ID === line.sizeId);
  // A line also vanishes when the product is still there but no longer has this size. The cart
  // itself keeps the line; only the rows and totals go without it.
  if (!product || !record || !size) return [];
  const deliveryMode = deliveryOf(line, size.deliveryMode);
  const isFast = deliveryMode.deliveryType !== "standard";
  const soldOut = soldOutOn(product.id);
  // Standard delivery counts as reaching every pincode; the other modes depend on
  // isExpressReached. A row that isn't reached has an empty timeline and counts as out of stock,
  // however many pieces there are.
  const isReached = !isFast || isExpressReached(pincode);
  // unitproductprice is for one piece, the totals are for the whole line. With Price 1000,
  // SellingPrice 800 and quantity 2, totalproductmrp is 2000, totalproductprice 1600 and
  // totalproductleveldiscount 400. Fields written after the two spreads win over the same names in
  // them, so their order matters.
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
      },
      quantity: line.quantity,
      size: size.Name,
      availablesizes: record.Sizes.map(({ ID, Name, Quantity }) => ({ ID, Name, Quantity })),
      outofstock: size.Quantity > 0 && isReached ? 0 : 1,
      LastInStockOut: soldOut ? date(soldOut) : "",
      ProductCreateDate: date(line.addedOn),
      name: record.Name,
      brand: record.Features.Brand,
      id_image: record.Media.Images.find(({ SFO }) => SFO === 1)?.ID,
      image_extension: record.Media.Images[0]?.Extension,
      mrpproductPrice: size.Price * line.quantity,
      unitproductprice: size.SellingPrice,
      totalproductprice: size.SellingPrice * line.quantity,
      totalproductmrp: size.Price * line.quantity,
      totalproductleveldiscount: (size.Price - size.SellingPrice) * line.quantity,
      reduction_percent: product.discount,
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
 * An unknown size or quantity counts as 0, so such a row can't be bought.
 */
export const stockOf = ({ availablesizes, id_product_attribute }: CartItem) =>
  Number(availablesizes?.find(({ ID }) => ID === id_product_attribute)?.Quantity) || 0;

/**
 * outofstock only tells whether there is any stock. With 2 pieces left and 3 in the line it is 0,
 * and the second test catches that.
 */
const canBeBought = (row: CartItem) => row.outofstock === 0 && Number(row.quantity) <= stockOf(row);

export const rowsOf = ({ lines }: Cart, pincode = 0) =>
  lines.flatMap((line) => rowOf(line, pincode));

/** The bag and its totals. What can't be bought now costs nothing. */
export function bagOf(cart: Cart, pincode = 0): { bag: CartRecord } & Partial<CartResponse> {
  const products = rowsOf(cart, pincode);
  const bought = products.filter(canBeBought);
  // Coupons see only the rows that can be bought, so a sold-out row earns no discount that would
  // lower the price of the others.
  const itemizeddiscounts = couponDiscounts(cart.coupons, bought);
  const savingOn = (row: CartItem) =>
    itemizeddiscounts
      .filter(({ id_product_attribute }) => id_product_attribute === row.id_product_attribute)
      .reduce((total, { value_tax_incl }) => total + value_tax_incl, 0);
  // A coupon can have an entry for each of several rows. They are summed by code: entries of 50
  // and 30 for one code become a single discount of 80.
  const savings = new Map<string, number>();
  for (const { code, value_tax_incl } of itemizeddiscounts) {
    savings.set(code, (savings.get(code) ?? 0) + value_tax_incl);
  }
  const discounts = [...savings].map(([offer_name, actual_discount]) => ({
    offer_name,
    actual_discount,
    amount_tax_incl: actual_discount,
  }));
  const totaldiscount = discounts.reduce(
    (total, { actual_discount }) => total + actual_discount,
    0,
  );
  const totalmrp = sum(bought, "mrpproductPrice");
  const totalprice = sum(bought, "totalproductprice");
  // With a totalmrp of 2000, a totalprice of 1600 and coupons worth 100, totalproductdiscount is
  // 400 and finalcartvalue 1500. totalcartvalue stays 1600, as it is the value before coupons.
  return {
    bag: {
      id_cart: cart.id,
      products: products.map((row) => ({
        ...row,
        price_after_discounts: Number(row.totalproductprice) - savingOn(row),
      })),
      totalmrp,
      totalproductdiscount: totalmrp - totalprice,
      totalprice,
      totaldiscount,
      totalcartvalue: totalprice,
      finalcartvalue: totalprice - totaldiscount,
      shipping_charges: 0,
      discounts,
      itemizeddiscounts,
    },
    discountDetails: { coupons: discounts, loyalty: [], credits: [] },
    appliedEGV: [],
  };
}
