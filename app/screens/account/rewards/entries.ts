import type { BrandRecord } from "../../../config/brands";
import { UIStrings } from "../../../config/uiStrings";
import { toIndianCurrency } from "../../../utils/catalogue/prices";
import { BrandList, StoreList } from "../state/brandLists";
import type { LoyaltyBand, LoyaltyCard } from "../state/loyaltySlice";

/** The filter's choices: all brands, and each one that has the offer. */
export const brandOptions = (offer: keyof Pick<BrandRecord, "credits" | "loyalityPoints">) =>
  StoreList.filter(({ id }) => !id || BrandList.some((it) => it.shop_id === id && it[offer]));

/** The label, sign and amount of a history entry. Its type decides the sign, not the amount's own. */
export function signed(type: string, amount?: number, decimals = 0) {
  const isCredit = !!type && UIStrings.CREDITS.includes(type);
  return {
    isCredit,
    label: isCredit ? UIStrings.CREDIT : UIStrings.DEBIT,
    sign: isCredit ? "+" : "-",
    amount: toIndianCurrency(amount && Math.abs(amount), decimals),
  };
}

/** How much of the tier's purchases are made, from 0 to 100. */
export function tierProgress(slab: LoyaltyCard["slab_info"], threshold: readonly LoyaltyBand[]) {
  const tier = slab?.current_slab.toLowerCase();
  const max = threshold.find(({ band_name }) => band_name.toLowerCase() === tier)?.max;
  const percentage = Math.round((Number(slab?.lifetime_purchases) / Number(max)) * 100);
  return Math.min(Math.max(percentage || 0, 0), 100);
}
