/*
 * Turns a fixed table of offers into coupons, tests them against the rows of a bag and works out
 * what they take off. A coupon counts only the rows of its own shop and holds once their total
 * reaches its minimum. A typed code is looked up first, the codes that may stand together are
 * settled next, and reductions are then made row by row; later those reductions are gathered back
 * into one record for each coupon. Nothing about a bag is kept here, so callers pass in the codes
 * and rows each time.
 */
import { BrandConstants } from "../../app/config/brandConstants";
import type { BrandKey } from "../../app/config/brandKeys";
import { BRAND_DOMAINS } from "../../app/config/hosts";
import type { CartItem, CouponRecord } from "../../app/screens/bag/state/cartRecords";
import type { EligiblePromotion } from "../../app/screens/productPage/state/pdpSlice";
import { toIndianCurrency } from "../../app/utils/catalogue/prices";
import type { Discount } from "../orders/order";

type Coupon = {
  id: number;
  code: string;
  shop: number;
  percent: number;
  /** The least that the brand's products must cost together. */
  from: number;
};

/** A discount, and what it came from. */
export type Reduction = Discount & { code?: string; couponId?: number; lineId?: unknown };

const { BRAND_ID_MAPPING, BRAND_NAME_MAPPING, BRAND_NAME_SHOP_ID_MAPPING } = BrandConstants;

/**
 * A row's place gives its coupon the id 9000 plus the index, so the twelve rows run from 9000 to
 * 9011. New rows belong at the end, since one in the middle would shift the ids after it. Two rows
 * of one shop need different percents, or their codes would be the same.
 */
const OFFERS: readonly [shop: number, percent: number, from: number][] = [
  [2, 10, 1999],
  [3, 12, 4999],
  [5, 10, 2499],
  [6, 15, 2999],
  [12, 20, 2999],
  [15, 10, 3499],
  [32, 15, 3999],
  [2, 20, 5999],
  [5, 25, 7999],
  [6, 25, 6999],
  [12, 30, 5999],
  [15, 20, 7999],
];

/** A code begins with its brand's abbreviation: BNSAVE10. */
const COUPONS: readonly Coupon[] = OFFERS.map(([shop, percent, from], at) => ({
  id: 9000 + at,
  code: `${BRAND_ID_MAPPING[shop]?.toUpperCase()}SAVE${percent}`,
  shop,
  percent,
  from,
}));

export const EMPLOYEE = "EMPLOYEE";

/** The offer for employees is one coupon of each brand. */
const FOR_EMPLOYEES: readonly Coupon[] = Object.values(BRAND_NAME_SHOP_ID_MAPPING).map((shop) => ({
  id: 9100 + Number(shop),
  code: EMPLOYEE,
  shop: Number(shop),
  percent: 30,
  from: 1,
}));

const ALL = [...COUPONS, ...FOR_EMPLOYEES];

const rowsOf = ({ shop }: Coupon, rows: readonly CartItem[]) =>
  rows.filter(({ id_shop }) => Number(id_shop) === shop);
const sum = (rows: readonly CartItem[]) =>
  rows.reduce((total, { totalproductprice }) => total + Number(totalproductprice), 0);
const share = ({ percent }: Coupon, amount: number) => Math.floor((amount * percent) / 100);

/**
 * The minimum is inclusive: 1999 is enough for an offer from 1999. Rows of an absent brand sum to
 * 0, so the employees' minimum of 1 keeps their coupon from holding for it.
 */
const holdsFor = (coupon: Coupon, rows: readonly CartItem[]) =>
  sum(rowsOf(coupon, rows)) >= coupon.from;

/**
 * Spaces around the code and its case don't matter. An unknown code and a bag below the minimum
 * both give undefined. As several coupons share the code EMPLOYEE, it gives the first one whose
 * brand has rows that cost enough.
 */
export const findCoupon = (code: unknown, rows: readonly CartItem[]) =>
  ALL.find((coupon) => coupon.code === String(code).trim().toUpperCase() && holdsFor(coupon, rows));

/** The codes that hold once this one is applied: one of each brand, or the employee's alone. */
export const codesWith = ({ code, shop }: Coupon, codes: readonly string[]) => [
  ...COUPONS.filter(
    (other) => code !== EMPLOYEE && other.shop !== shop && codes.includes(other.code),
  ).map((other) => other.code),
  code,
];

/** What a coupon takes off each row that it holds for. */
export const couponDiscounts = (codes: readonly string[], rows: readonly CartItem[]): Reduction[] =>
  ALL.filter((coupon) => codes.includes(coupon.code) && holdsFor(coupon, rows)).flatMap((coupon) =>
    rowsOf(coupon, rows).map((row) => ({
      kind: "coupons",
      amount: share(coupon, Number(row.totalproductprice)),
      shopId: coupon.shop,
      sizeId: Number(row.id_product_attribute),
      lineId: row.id_cart_product,
      couponId: coupon.id,
      code: coupon.code,
    })),
  );

const recordOf = ({ id, code, shop, percent, from }: Coupon): CouponRecord => ({
  coupon_code: code,
  offer_name: `${percent}% off`,
  offer_description:
    code === EMPLOYEE
      ? `${percent}% off all brands for the employees of our group`
      : `${percent}% off on ${BRAND_NAME_MAPPING[shop]} purchases of ₹${toIndianCurrency(from)} and more`,
  offer_id: id,
  id_cart_rule: id,
  specific_coupon_id: id,
  promo_type_id: code === EMPLOYEE ? BrandConstants.EMPLOYEE_PROMO_ID : 1,
  shop_id: shop,
  is_partial: false,
});

/** A list of the coupon's terms, or an empty one. */
export function termsOf(code: unknown, shop: number) {
  // A brand's code is enough by itself, but EMPLOYEE needs the shop to tell its coupons apart.
  // Shop 0 takes the first of them, whose description names no brand anyway.
  const coupon =
    COUPONS.find((one) => one.code === code) ??
    FOR_EMPLOYEES.find((one) => one.code === code && (!shop || one.shop === shop));
  if (!coupon) return [];
  const { offer_name, offer_description } = recordOf(coupon);
  const terms = [
    `${offer_description}.`,
    ...(code === EMPLOYEE
      ? ["It needs a verified Vantiro ID.", "It can't be combined with any coupon."]
      : [
          "Only this brand's products count, and only they are reduced.",
          "One coupon holds for each brand in your bag.",
        ]),
    "For a returned item you get back what you paid after the discount.",
  ];
  return [{ tc_title: offer_name, tc_content: terms.join("||") }];
}

export const appliedCoupons = (discounts: readonly Reduction[]) =>
  ALL.flatMap((coupon) => {
    // Matches by id, because adding up by the shared code EMPLOYEE would mix the savings of
    // several brands.
    const saved = discounts
      .filter(({ couponId }) => couponId === coupon.id)
      .reduce((total, { amount }) => total + amount, 0);
    const amounts = { actual_discount: saved, amount_tax_incl: saved, cart_offer_savings: saved };
    return saved > 0 ? [{ ...recordOf(coupon), ...amounts }] : [];
  });

/** A coupon of a brand in the bag that asks for more. */
function partial(coupon: Coupon, rows: readonly CartItem[]): CouponRecord {
  // Above 0 as long as the coupon doesn't hold: an offer from 1999 with rows of 1500 lacks 499.
  const lacking = toIndianCurrency(coupon.from - sum(rowsOf(coupon, rows)));
  const message = `Add ${BRAND_NAME_MAPPING[coupon.shop]} products worth ₹${lacking}`;
  const shop_now_link = `https://www.${BRAND_DOMAINS[BRAND_ID_MAPPING[coupon.shop] as BrandKey]}/c/new-arrivals`;
  return {
    ...recordOf(coupon),
    best_offer: 0,
    is_partial: true,
    partial_coupon_message: "Your bag doesn't qualify yet",
    partial_cart_message: [{ message, shop_now_link }],
  };
}

/** The coupons that hold for the rows, the best one first; then the employee's offer, and those within reach. */
export function eligibleCoupons(rows: readonly CartItem[]): CouponRecord[] {
  const ofBag = COUPONS.filter((coupon) => rowsOf(coupon, rows).length > 0);
  const forEmployees = findCoupon(EMPLOYEE, rows);
  // Uses the same rounding by row as the real reduction. At 10 percent, rows of 1999 and 1505 save
  // 199 and 150, which is 349, while their sum would give 350.
  const saving = (coupon: Coupon) =>
    couponDiscounts([coupon.code], rows).reduce((total, { amount }) => total + amount, 0);
  // The best offer is marked by its place, so this has to follow the sorting. One row of 6000 from
  // shop 2 saves 1200 with the 20 percent coupon and 600 with the 10 percent one, so the former
  // leads.
  return [
    ...ofBag
      .filter((coupon) => holdsFor(coupon, rows))
      .map((coupon) => ({ ...recordOf(coupon), cart_offer_savings: saving(coupon) }))
      .sort((one, other) => other.cart_offer_savings - one.cart_offer_savings)
      .map((coupon, at) => ({ ...coupon, best_offer: at === 0 ? 1 : 0 })),
    ...(forEmployees ? [{ ...recordOf(forEmployees), best_offer: 0 }] : []),
    ...ofBag.filter((coupon) => !holdsFor(coupon, rows)).map((coupon) => partial(coupon, rows)),
  ];
}

/** What a brand offers on a product that costs so much. */
export const productCoupons = (shop: number, price: number): EligiblePromotion[] =>
  COUPONS.filter((coupon) => coupon.shop === shop).map((coupon) => {
    const offer = { ...recordOf(coupon), collection_url: "/c/allproducts" };
    if (price < coupon.from) return offer; // it takes more than this product
    // For shop 2 at a price of 1999, 10 percent is 199.9, rounded down to 199, which leaves 1800.
    const saving = share(coupon, price);
    return {
      ...offer,
      offer_name: "Get it for",
      product_offer_savings: saving,
      product_price: price - saving,
    };
  });
