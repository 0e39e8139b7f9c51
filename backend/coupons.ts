/*
 * Decides which coupons hold for a bag, what they take off, and what to advertise on a product
 * page. Every answer is worked out from one constant table and the rows passed in, so nothing is
 * remembered between calls. A coupon counts only the rows of its own shop, both for its minimum
 * and for its discount.
 */
import { BrandConstants } from "../app/config/brandConstants";
import type { CartItem, CouponRecord } from "../app/screens/bag/cartRecords";
import type { EligiblePromotion } from "../app/screens/productPage/pdpSlice";
import { toIndianCurrency } from "../app/utils/prices";

type Coupon = {
  code: string;
  shop: number;
  percent: number;
  /** The least that the brand's products must cost together. */
  from: number;
};

/**
 * The position in this table makes the id, so add new coupons at the end: one put in the middle
 * shifts the ids of all that follow.
 */
const COUPONS: readonly Coupon[] = [
  { code: "BRENVIK10", shop: 2, percent: 10, from: 1999 },
  { code: "REGENT12", shop: 3, percent: 12, from: 4999 },
  { code: "CLUB10", shop: 5, percent: 10, from: 2499 },
  { code: "GUILD15", shop: 6, percent: 15, from: 2999 },
  { code: "BLOCK20", shop: 12, percent: 20, from: 2999 },
  { code: "COAST10", shop: 15, percent: 10, from: 3499 },
  { code: "SAIL15", shop: 32, percent: 15, from: 3999 },
  { code: "BRENVIK20", shop: 2, percent: 20, from: 5999 },
  { code: "CLUB25", shop: 5, percent: 25, from: 7999 },
  { code: "GUILD25", shop: 6, percent: 25, from: 6999 },
  { code: "BLOCK30", shop: 12, percent: 30, from: 5999 },
  { code: "COAST20", shop: 15, percent: 20, from: 7999 },
];

/**
 * id_shop may come as text, so it is made a number before the strict comparison.
 */
const rowsOf = ({ shop }: Coupon, rows: readonly CartItem[]) =>
  rows.filter(({ id_shop }) => Number(id_shop) === shop);
const sum = (rows: readonly CartItem[]) =>
  rows.reduce((total, { totalproductprice }) => total + Number(totalproductprice), 0);
/**
 * Rounds down to whole rupees: 12% of 4,999 is 599.88 and gives 599.
 */
const share = ({ percent }: Coupon, amount: number) => Math.floor((amount * percent) / 100);

/**
 * The minimum itself is enough. Rows of shop 2 that total 6,000 meet both BRENVIK10 and BRENVIK20,
 * which would save 600 and 1,200, so eligibleCoupons puts BRENVIK20 first.
 */
const holdsFor = (coupon: Coupon, rows: readonly CartItem[]) =>
  sum(rowsOf(coupon, rows)) >= coupon.from;

/**
 * BRENVIK10 gets 9000 and COAST20, the twelfth, 9011. It needs the very object from COUPONS, since
 * indexOf gives -1 for a copy.
 */
const idOf = (coupon: Coupon) => 9000 + COUPONS.indexOf(coupon);

/**
 * Gives undefined both for an unknown code and for a known one whose minimum is not reached, so
 * callers cannot tell the two apart.
 */
export const findCoupon = (code: unknown, rows: readonly CartItem[]) =>
  COUPONS.find(
    (coupon) => coupon.code === String(code).trim().toUpperCase() && holdsFor(coupon, rows),
  );

/** What a coupon takes off each row that it holds for. */
export const couponDiscounts = (codes: readonly string[], rows: readonly CartItem[]) =>
  codes.flatMap((code) => {
    // Checked anew on each call, so a code stops giving discounts once the bag falls below its
    // minimum.
    const coupon = findCoupon(code, rows);
    if (!coupon) return [];
    return rowsOf(coupon, rows).map(({ id_product_attribute, totalproductprice }) => ({
      id_product_attribute,
      couponFlag: 1,
      specific_coupon_id: idOf(coupon),
      a_shopid: coupon.shop,
      value_tax_incl: share(coupon, Number(totalproductprice)),
      code,
    }));
  });

const recordOf = (coupon: Coupon): CouponRecord => ({
  coupon_code: coupon.code,
  offer_name: `${coupon.percent}% off`,
  offer_description: `${coupon.percent}% off on ${BrandConstants.BRAND_NAME_MAPPING[coupon.shop]} purchases of ₹${toIndianCurrency(coupon.from)} and more`,
  offer_id: idOf(coupon),
  id_cart_rule: idOf(coupon),
  specific_coupon_id: idOf(coupon),
  promo_type_id: 1,
  shop_id: coupon.shop,
  is_partial: false,
});

/** The coupons that hold for the rows, the best one first. */
export const eligibleCoupons = (rows: readonly CartItem[]): CouponRecord[] =>
  COUPONS.filter((coupon) => holdsFor(coupon, rows))
    .map((coupon) => ({
      ...recordOf(coupon),
      cart_offer_savings: share(coupon, sum(rowsOf(coupon, rows))),
    }))
    .sort((one, other) => other.cart_offer_savings - one.cart_offer_savings)
    .map((coupon, at) => ({ ...coupon, best_offer: at === 0 ? 1 : 0 }));

/** What a brand offers on a product that costs so much. */
export const productCoupons = (shop: number, price: number): EligiblePromotion[] =>
  COUPONS.filter((coupon) => coupon.shop === shop).map((coupon) => {
    const offer = { ...recordOf(coupon), collection_url: "/c/new-arrivals" };
    if (price < coupon.from) return offer; // it takes more than this product
    const saving = share(coupon, price);
    // offer_name must follow the spread to replace the "12% off" from recordOf. REGENT12 on a
    // product of 5,000 saves 600 and leaves 4,400.
    return {
      ...offer,
      offer_name: "Get it for",
      product_offer_savings: saving,
      product_price: price - saving,
    };
  });
