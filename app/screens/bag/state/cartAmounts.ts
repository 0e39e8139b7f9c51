import { UIStrings } from "../../../config/uiStrings";
import type { CartResponse } from "./cartRecords";

/** Undefined for what is no amount: unknown is never 0. */
function amountOf(value: unknown) {
  const amount = typeof value === "string" && value.trim() ? Number(value) : value;
  return typeof amount === "number" && Number.isFinite(amount) && amount >= 0 ? amount : undefined;
}

/** Unknown as soon as one of them is. */
function sumOf(values: readonly unknown[] = [], cut = (amount: number) => amount) {
  const amounts = values.flatMap((value) => amountOf(value) ?? []);
  if (amounts.length < values.length) return undefined;
  return amounts.reduce((total, amount) => total + cut(amount), 0);
}

/**
 * Every line of a cart's bill, in rupees. `payable` is the back end's own sum, never that of the lines. The checkout's
 * own bill starts from another total, and counts whole rupees of each coupon.
 */
export function cartAmounts(reply?: CartResponse | null, isCheckout = false) {
  const cart = reply?.results?.[0];
  const { coupons, loyalty, credits } = reply?.discountDetails ?? {};
  const taken = (list: typeof loyalty) =>
    list?.map(({ amount_tax_incl, actual_discount }) => amount_tax_incl ?? actual_discount);
  const named = (word: string) =>
    cart?.discounts
      ?.filter(({ offer_name }) => offer_name?.includes(word))
      .map(({ actual_discount }) => actual_discount);
  /** What one brand's points or credits take off; undefined while they aren't applied. */
  const ofShop = (list: typeof loyalty) => (shop: number) => {
    const own = list?.filter(({ shop_id }) => Number(shop_id) === shop);
    return own?.length ? sumOf(taken(own)) : undefined;
  };

  return {
    bagTotal: amountOf((isCheckout ? cart?.totalcartvalue : undefined) ?? cart?.totalmrp),
    productSavings: amountOf(cart?.totalproductdiscount),
    couponSavings: sumOf(taken(coupons), isCheckout ? Math.trunc : undefined),
    vouchers: sumOf(reply?.appliedEGV?.map(({ redeemAmount }) => redeemAmount || 0)),
    shipping: amountOf(cart?.shipping_charges),
    loyalty: sumOf(named(UIStrings.LOYALITY_DISCOUNT)),
    credits: sumOf(named(UIStrings.CREDITS)),
    payable: amountOf(cart?.finalcartvalue),
    loyaltyOf: ofShop(loyalty),
    creditsOf: ofShop(credits),
  };
}
