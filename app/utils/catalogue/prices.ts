import type { InferOutput } from "valibot";
import { amount, flag, recordOf } from "../../api/reading";
import { UIStrings } from "../../config/uiStrings";
import { logError } from "../logging/log";
import { type Instant, isNowBetween } from "../text/times";
import type { Priced, ProductSize } from "./product";

/** Prices as texts in the Indian way, as they are shown. */
export type PriceInfo = {
  sellingPrice: string;
  price: string;
  /** Percent; false without a discount that is on now. */
  discount: number | false;
  isShowDiscountedPrice: boolean;
};

const formats = new Map<number, Intl.NumberFormat>();
function formatted(amount: number, minimumFractionDigits: number) {
  let format = formats.get(minimumFractionDigits);
  if (!format) {
    const maximumFractionDigits = Math.max(minimumFractionDigits, 3);
    format = new Intl.NumberFormat("en-IN", { minimumFractionDigits, maximumFractionDigits });
    formats.set(minimumFractionDigits, format); // making one takes long
  }
  return format.format(amount);
}

/**
 * Whole amounts get the given number of decimals, others at least two. A negative number cuts the decimals off.
 * What isn't a number stays as it is.
 */
export function toIndianCurrency(amount?: number | string | null, decimals = 0): string {
  if (!amount) return "0";
  const value = Number(amount);
  if (Number.isNaN(value)) {
    logError(`No amount: ${amount}`, "toIndianCurrency");
    return String(amount);
  }
  if (value === 0) return "0";
  if (Number.isInteger(value)) return formatted(value, Math.max(decimals, 0));
  return decimals < 0 ? formatted(Math.trunc(value), 0) : formatted(value, 2);
}

/** "₹ 1,299", with decimals as in `toIndianCurrency`. A missing amount is "₹ 0". */
export const rupeesOrZero = (amount?: number | string | null, decimals = 0) =>
  `${UIStrings.INR} ${toIndianCurrency(amount, decimals)}`;

/** Whether now is between both. A missing end means no limit. */
export const checkValidity = (start?: Instant | null, end?: Instant | null) =>
  !start || !end || isNowBetween(start, end);

const isShowDiscountedPrice = (price: number, sellingPrice: number, discount?: number | false) =>
  !!discount && sellingPrice < price;

type PricedProduct = Priced & { Sizes?: ProductSize[] | null };

const priceSource = (product: PricedProduct, sizes: unknown): Priced =>
  (Array.isArray(sizes) && sizes[0]) ||
  (product.Sizes?.find(({ IsDefault }) => Number(IsDefault) === 1) ??
    product.Sizes?.[0] ??
    product);

const rounded = (amount?: number | string) => Math.round(Number(amount) || 0);

/** The price of the chosen size, else of the product's usual one. */
export function calculatePrice(
  product?: PricedProduct | null,
  sizes: unknown = [],
  decimals = 0,
): PriceInfo | null {
  if (!product) return null;
  const { Price, SellingPrice = Price, Discount } = priceSource(product, sizes);
  const isLive =
    !!Discount?.StartDate &&
    !!Discount.EndDate &&
    checkValidity(Discount.StartDate, Discount.EndDate);
  const price = rounded(Price);
  const sellingPrice = isLive ? rounded(SellingPrice) : price;
  const discount = isLive && Math.floor(Number(Discount.Amount) || 0);
  return {
    sellingPrice: toIndianCurrency(sellingPrice, decimals),
    price: toIndianCurrency(price, decimals),
    discount,
    isShowDiscountedPrice: isShowDiscountedPrice(price, sellingPrice, discount),
  };
}

export const priceDropReader = recordOf({
  priceAlready: amount,
  priceDiff: amount,
  priceFlag: flag,
  priceLatest: amount,
});
export type PriceDrop = InferOutput<typeof priceDropReader>;

/** A drop worth a badge: five percent or more. */
export const checkPriceDropLabel = (drop?: PriceDrop | null) =>
  !!drop?.priceFlag &&
  Number(drop.priceDiff) >= Number(drop.priceAlready) * 0.05 &&
  Number(drop.priceLatest) < Number(drop.priceAlready);

/** For bills: "₹ 1,299", and "₹ –" while the amount is unknown. */
export const rupeesOrDash = (amount?: number, sign: string = UIStrings.INR) =>
  `${sign} ${amount === undefined ? "–" : toIndianCurrency(amount)}`;
