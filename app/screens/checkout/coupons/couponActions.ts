/*
 * Sends coupon changes for a purchase to the back end, and turns each answer into texts for the
 * shopper and a report for analytics. A typed code is first made into a small coupon by
 * applyTypedCode and then takes the same way through couponActions as a listed one. Refusals are
 * returned as `error`, not thrown. The small readers at the top are shared with the rows, so both
 * sides agree on what counts as applied or as an employee offer.
 */
import { adobeClickPopUp } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ADOBE_PAGE_NAME, EVENT_NAME } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { getState } from "../../../store/holder";
import { toIndianCurrency } from "../../../utils/catalogue/prices";
import { toId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/text/messages";
import { couponOperations } from "../../bag/state/bagCalls";
import type { CartResponse, CouponRecord } from "../../bag/state/cartRecords";
import { changePurchase, type PricedPurchase } from "../../payment/state/purchase";

/**
 * Partial because a typed code yields a coupon with four fields only, so readers must cope with
 * any field missing.
 */
export type Coupon = Partial<CouponRecord>;

/** What the shopper is told of an operation. */
export type CouponOutcome = { error?: string; notice?: string; note?: string };

const { BRAND_ID_MAPPING, BRAND_NAME_SHOP_ID_MAPPING, EMPLOYEE_PROMO_ID } = BrandConstants;
const ENTER = UIStrings.ENTER.toLowerCase();

export const isEmployeeOffer = ({ promo_type_id }: Coupon) =>
  toId(promo_type_id) === EMPLOYEE_PROMO_ID;
/**
 * An unknown shop gives an empty string, which keeps "undefined" out of the report labels.
 */
export const brandKeyOf = ({ shop_id }: Coupon) => BRAND_ID_MAPPING[toId(shop_id)] ?? "";
/**
 * An empty list stands in for a missing cart or missing discount details, so callers can search
 * and map without checks.
 */
export const appliedIn = (cart?: CartResponse) => cart?.discountDetails?.coupons ?? [];

/** The coupons of a shop, or with 0 of all, as the sheet groups them. */
export function couponLists(all: readonly CouponRecord[] = [], shop = 0) {
  // With shop 0 the first test already passes, so nothing is filtered out.
  const own = all.filter(({ shop_id }) => !shop || toId(shop_id) === shop);
  // The comparisons are strict: a coupon with best_offer 1 goes to `best` whatever is_partial
  // says, and one whose flags match none of the values lands in no group.
  const others = own.filter(({ best_offer }) => best_offer === 0);
  return {
    best: own.filter(({ best_offer }) => best_offer === 1),
    available: others.filter(({ is_partial }) => is_partial === false),
    partial: others.filter(({ is_partial }) => is_partial === true),
  };
}

function adobeCouponStatus(linkName: string, values: Record<string, string>) {
  // The page is looked up when the report is made, so after a request it is the page current at
  // that moment.
  const { pageName, channel } = getCurrentPage(getState().CoreReducers.currentRouteName);
  adobeClickPopUp(ADOBE_PAGE_NAME.COUPON_AND_PROMOTIONS, pageName, channel, values, linkName);
}

const reportRefusal = (linkName: string, invalidCouponCode: string) =>
  adobeCouponStatus(linkName, { [EVENT_NAME.EVENTS_AMP]: EVENT_NAME.EVENT_20, invalidCouponCode });

/** Applies a coupon or takes it off. */
export async function couponActions(
  purchase: PricedPurchase,
  coupon: Coupon,
  action: "apply" | "enter" | "remove",
): Promise<CouponOutcome> {
  const isRemove = action === "remove";
  const linkName = { apply: UIStrings.APPLY, enter: ENTER, remove: "remove coupon" }[action];
  // An employee offer is sent with the specific ids of all coupons in the cart, any other coupon
  // with just its own.
  const parts = isEmployeeOffer(coupon) ? appliedIn(purchase.cart) : [coupon];
  // Cart and customer ids are read when changePurchase runs the callback, not when the button is
  // pressed. For the offer id, offer_id goes before id_cart_rule, the same order by which
  // CouponRow finds a coupon in the cart.
  const answer = await changePurchase(purchase, () => {
    const { cartId, customerId } = getState().CoreUserReducer;
    return couponOperations({
      route: isRemove ? API_CONSTANTS.COUPON_REMOVE_PROMO : API_CONSTANTS.COUPON_APPLY_PROMO,
      cartId,
      customerId,
      brandId: coupon.shop_id ?? 0,
      promocode: coupon.coupon_code ?? "",
      offerId: coupon.offer_id ?? coupon.id_cart_rule,
      buyNow: purchase.buyNow,
      specificCouponIds: parts.map(({ specific_coupon_id }) => specific_coupon_id ?? ""),
    });
  });
  // No answer and a refusing answer end alike. When no message can be read from it, the shopper
  // gets the general text.
  if (!answer?.success) {
    const message = parseErrfromList(answer?.msg);
    reportRefusal(linkName, `${coupon.coupon_code}-${brandKeyOf(coupon)}-${message}`);
    return { error: message || UIStrings.SOMETHIN_WENT_GRONG };
  }

  const label = `${coupon.offer_name ?? ""}-${brandKeyOf(coupon)}`;
  const applied = { [EVENT_NAME.EVENTS_AMP]: EVENT_NAME.EVENT_19, appliedCouponCode: label };
  // A removal spreads `false`, which adds nothing, so only an applied coupon carries the event and
  // the applied code.
  adobeCouponStatus(linkName, { ...(!isRemove && applied), couponDetails: label });

  const { preCoupon, postCoupon } = answer.payableAmount ?? {};
  // Both amounts are cut to whole rupees first: 1000.40 and 679.20 give 1000 - 679 = 321, and
  // 500.20 and 500.90 count as no change. A missing amount gives NaN, which fails both comparisons
  // below, so there is no note.
  const drop = Math.trunc(Number(preCoupon)) - Math.trunc(Number(postCoupon));
  const same = drop === 0 ? UIStrings.CART_VALUE_NOCHANGE : undefined;
  const note = drop < 0 ? UIStrings.CART_VALUE_INCREASE : same;
  if (isRemove) return { note };
  // The coupon's own saving goes first. A typed code has none, so the drop is used instead, with 0
  // for NaN or for an amount that rose.
  const saved = coupon.cart_offer_savings || Math.max(drop || 0, 0);
  return { note, notice: `Coupon applied! ₹${toIndianCurrency(saved)} Off on your purchase` };
}

/** A typed code names its brand by how it begins. */
export async function applyTypedCode(
  purchase: PricedPurchase,
  code: string,
): Promise<CouponOutcome> {
  // A code this short is reported and refused without asking the back end.
  if (code.length < 2) {
    reportRefusal(ENTER, ` ${code}-NA-${UIStrings.TOAST_PROMOTIONS}`);
    return { error: UIStrings.TOAST_PROMOTIONS };
  }
  const brands = Object.keys(BRAND_NAME_SHOP_ID_MAPPING);
  // The comparison minds upper and lower case, so the code must arrive in the case of the
  // abbreviations. BNSAVE10 begins with BN and gets that brand's shop id, while SAVE10 begins with
  // none and is refused.
  const brand = brands.find((abbreviation) => code.startsWith(abbreviation));
  if (!brand) {
    reportRefusal(ENTER, `${code}-NA-${UIStrings.COUPON_NOT_FOUND}`);
    return { error: UIStrings.ADD_PREFIX.replace("{brandList}", brands.join("/")) };
  }
  const shop_id = String(BRAND_NAME_SHOP_ID_MAPPING[brand]);
  return couponActions(
    purchase,
    { shop_id, coupon_code: code, offer_name: code, offer_id: 1 },
    "enter",
  );
}
