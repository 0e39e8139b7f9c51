/*
 * Works out which loyalty points and credits can be spent, and applies or removes these and
 * vouchers. The balance functions turn the account's cards into `Balance` entries, which the
 * screens hand back to the redemptions. Those pass a route and body to `redeem`, which goes
 * through `changePurchase`, so the cart is read anew afterwards, and a failure shows as a toast.
 * Applying a voucher differs: it is verified first, and the reason for a failure is returned to
 * the caller.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { Fields, HttpHeaders } from "../../../api/httpClient";
import { numeric } from "../../../api/reading";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { dispatch, getState } from "../../../store/holder";
import { underLoader } from "../../../store/requests/underLoader";
import { shopOf } from "../../../utils/catalogue/product";
import { isGRIWProduct } from "../../../utils/catalogue/subBrand";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { getUserCreditApi } from "../../account/state/creditCalls";
import type { CreditCard } from "../../account/state/creditSlice";
import { getPromotionsLoyaltyApi } from "../../account/state/loyaltyCalls";
import type { LoyaltyCard } from "../../account/state/loyaltySlice";
import { cartAmounts } from "../../bag/state/cartAmounts";
import type { AppliedVoucher, CartItem } from "../../bag/state/cartRecords";
import { paymentCall } from "./mainCalls";
import { changePurchase, type PricedPurchase } from "./purchase";

/** One brand's points or credits. */
export type Balance = {
  shopId: number;
  brand: string;
  /**
   * Not always the worth in rupees: 140 loyalty points may be worth 70. For credits the two are
   * equal.
   */
  points: number;
  rupees: number;
  /** It can be spent just now. */
  isOffered: boolean;
};

/** The brands whose points buy something. */
const LOYALTY_SHOPS = [6, 3, 2, 5];

/**
 * Neither request is awaited or returned, so callers can't tell from here when the balances have
 * arrived.
 */
export function getCheckoutCreditLoyalty() {
  const { customerId, cartId } = getState().CoreUserReducer;
  dispatch(getUserCreditApi(customerId, false));
  dispatch(getPromotionsLoyaltyApi(customerId, cartId, false));
}

/** The points of the brands among the rows. Innerwear takes none. */
export function loyaltyBalances(
  list: readonly LoyaltyCard[],
  rows: readonly CartItem[],
): Balance[] {
  const shops = rows.filter((row) => !isGRIWProduct(row)).map(shopOf);
  // A card needs a listed shop and a row of that shop. Shop 1 is dropped even when the cart has
  // its products, and shop 2 is dropped when it has none. Amounts that don't convert become NaN,
  // which fails the last filter just as 0 does.
  return list
    .filter(({ shop_id }) => LOYALTY_SHOPS.includes(shop_id) && shops.includes(shop_id))
    .map((card) => ({
      shopId: card.shop_id,
      brand: card.brand ?? card.brandTitle,
      points: Number(card.loyalty_point),
      rupees: Number(card.loyalty_point_value),
      isOffered: Number(card.offer_status) === 1,
    }))
    .filter(({ points, rupees }) => points > 0 && rupees > 0);
}

export const creditBalances = (list: readonly CreditCard[]): Balance[] =>
  list
    .map(({ shop_id: shopId, brandTitle: brand, a_points }) => {
      // One credit is one rupee, so "120" gives 120 for both. NaN and 0 are filtered out below.
      const points = Number(a_points);
      return { shopId, brand, points, rupees: points, isOffered: true };
    })
    .filter(({ points }) => points > 0);

async function redeem(
  purchase: PricedPurchase,
  route: string,
  body: Fields,
  headers?: HttpHeaders,
) {
  const answer = await changePurchase(purchase, () => paymentCall(route, body, { headers }));
  // Null, from a missing answer or a running payment, counts as a failure too.
  if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
}

type Redemption = (purchase: PricedPurchase, balances: readonly Balance[]) => Promise<void>;
const brand = BrandConstants.BRAND_KEY_ULMORA;
const shopsOf = (balances: readonly Balance[]) => balances.map(({ shopId }) => shopId);

/**
 * The field named `points` carries the rupees: 140 points worth 70 rupees are sent as 70.
 */
export const applyLoyaltyPoint: Redemption = (purchase, balances) =>
  redeem(purchase, API_CONSTANTS.APPLY_LOYALTY_POINT_CHECKOUT, {
    brandLoyalty: balances.map(({ shopId, rupees }) => ({ shopId, points: rupees })),
    brand,
    buyNow: purchase.buyNow,
  });

/**
 * Unlike the other redemptions, this one sends its own `shopid` header and no `buyNow`.
 */
export const deleteLoyaltyPoint: Redemption = (purchase, balances) =>
  redeem(
    purchase,
    API_CONSTANTS.DELETE_LOYATY_POINTS,
    { brandIds: shopsOf(balances), brand },
    { shopid: 1 },
  );

/**
 * Here the points themselves are sent, and the shop's id goes under `brandId`.
 */
export const applyCreditPoint: Redemption = (purchase, balances) =>
  redeem(purchase, API_CONSTANTS.APPLY_CREDIT_POINT_CHECKOUT, {
    brandCredits: balances.map(({ shopId, points }) => ({ brandId: shopId, points })),
    buyNow: purchase.buyNow,
  });

export const deleteCreditPoint: Redemption = (purchase, balances) =>
  redeem(purchase, API_CONSTANTS.DELETE_CREDIT_POINTS, {
    brandIds: shopsOf(balances),
    buyNow: purchase.buyNow,
  });

type Voucher = { gcnumber: string; gcpin: string };
/**
 * Requires a first entry with a balance, which the code below relies on when it reads
 * `results[0]`.
 */
const balanceReader = v.looseTuple([v.looseObject({ balance: numeric })]);

/** Checks the voucher and pays with it as much as it can. Gives the reason when that fails. */
export async function applyVoucher(purchase: PricedPurchase, voucher: Voucher) {
  const body = { ...voucher, buyNow: purchase.buyNow };
  // Taken before the voucher is verified, from the cart that the caller holds.
  const { payable } = cartAmounts(purchase.cart);
  if (payable === undefined) return UIStrings.MSG_SOMETHING_WENT_WRONG;
  if (purchase.cart?.appliedEGV?.some(({ cardNumber }) => cardNumber === voucher.gcnumber)) {
    return UIStrings.EGV_IN_USE;
  }
  const answer = await dispatch(
    underLoader(async () => {
      const verified = await paymentCall(API_CONSTANTS.VERIFY_EGV, body, { reader: balanceReader });
      // A failed check becomes the answer, so its message is the reason returned below and nothing
      // is applied.
      if (!verified?.success || !verified.results) return verified;
      // A balance of 500 against 300 payable applies 300; a balance of 200 applies 200.
      const apply_amount = Math.min(verified.results[0].balance, payable);
      return changePurchase(purchase, () =>
        paymentCall(API_CONSTANTS.APPLY_EGV, { ...body, apply_amount }),
      );
    }),
  );
  // Success returns undefined, so a failure needs a text: an empty message is replaced by the
  // general one.
  if (!answer?.success) return parseErrfromList(answer?.msg) || UIStrings.MSG_SOMETHING_WENT_WRONG;
  showToast(UIStrings.EGV_APPLIED);
}

export const removeEGVPointApi = (purchase: PricedPurchase, voucher: AppliedVoucher) =>
  redeem(purchase, API_CONSTANTS.REMOVE_EGV, {
    offerId: voucher.offerId,
    gcnumber: voucher.cardNumber,
    brandShopId: voucher.shopId,
    buyNow: purchase.buyNow,
  });
